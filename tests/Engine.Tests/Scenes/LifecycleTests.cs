/*
 * Steps a headless stage frame by frame and checks when components get their callbacks, how
 * scenes, awaited work and failures fit into a frame, and what reparenting does to placement.
 * Witness components write their callbacks into one shared list. Take joins and empties that list,
 * so an assertion sees what has happened since the last Take. Adding an object or switching Active
 * shows its effect at once, while starting, updating, destroying and changing scenes wait for the
 * host's next Step.
 */
using System.Numerics;
using Engine.Hosts;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Engine.Tests.Scenes;

public sealed class LifecycleTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so the host and the list of calls start fresh
    /// and Dispose ends the host after it.
    /// </summary>
    private readonly HeadlessHost _host = new();
    private readonly List<string> _calls = [];

    public void Dispose() => _host.Dispose();

    private sealed class Witness(List<string> calls, string name = "") : Component
    {
        /// <summary>
        /// Read when the start callback runs, not at construction, so text set between Add and the
        /// first Step shows up in the record.
        /// </summary>
        public string Data = "";
        public Action<string>? Reaction;

        protected override void OnCreated() => Note("created");
        protected override void OnEnabled() => Note("enabled");
        protected override void OnStarted() => Note("started" + Data);
        protected override void OnUpdate() => Note("update");
        protected override void OnLateUpdate() => Note("late");
        protected override void OnDisabled() => Note("disabled");
        protected override void OnDestroyed() => Note("destroyed");
        protected override void OnFocusChanged(bool hasFocus) => Note($"focus {hasFocus}");

        /// <summary>
        /// Records before it reacts, so a reaction that throws still leaves its entry. The reaction
        /// gets the call without the name prefix and can compare it with plain words such as
        /// "update".
        /// </summary>
        private void Note(string call)
        {
            calls.Add(name + call);
            Reaction?.Invoke(call);
        }
    }

    private string Take()
    {
        string taken = string.Join(' ', _calls);
        _calls.Clear();
        return taken;
    }

    [Fact]
    public void Callbacks_come_in_order_and_start_sees_what_the_maker_handed_over()
    {
        var witness = new Witness(_calls);
        var item = _host.Stage.Add(new SceneObject("Item", witness));
        Assert.Equal("created enabled", Take());
        witness.Data = " with data";
        _host.Step();
        Assert.Equal("started with data update late", Take());

        // Switching off speaks at once, and the Step after it adds no update. Switching on again
        // brings "enabled" but no second "created" or "started".
        item.Active = false;
        _host.Step();
        Assert.Equal("disabled", Take());
        item.Active = true;
        _host.Step();
        Assert.Equal("enabled update late", Take());

        // Destroy only marks the object: it still exists, gets one more update and late update in
        // the next Step, and then goes.
        item.Destroy();
        Assert.True(item.Exists());
        _host.Step();
        Assert.Equal("update late disabled destroyed", Take());
        Assert.False(item.Exists());
        Assert.False(witness.Exists());
        Assert.Empty(_host.Stage.Root.Children);
    }

    /// <summary>
    /// The child is switched off itself, so adding it creates nothing. Switching it on under an
    /// inactive parent is still silent. When the parent comes back, the child is created before
    /// either of the two is enabled.
    /// </summary>
    [Fact]
    public void A_parent_switches_all_below_and_first_activation_creates()
    {
        var child = new SceneObject("Child", new Witness(_calls, "c-")) { Active = false };
        var parent = _host.Stage.Add(new SceneObject("Parent", new Witness(_calls, "p-")) { Children = { child } });
        Assert.Equal("p-created p-enabled", Take());
        parent.Active = false;
        child.Active = true;
        Assert.Equal("p-disabled", Take());
        parent.Active = true;
        Assert.Equal("c-created p-enabled c-enabled", Take());
        Assert.True(child.IsActiveInScene);

        // This switches off the component, not its object, so the child below goes on. The
        // parent's witness never saw a Step while enabled, hence no "p-started".
        parent.Get<Witness>()!.Enabled = false;
        _host.Step();
        Assert.Equal("p-disabled c-started c-update c-late", Take());
    }

    /// <summary>
    /// The first two moments strike inside Add, before any Step; the other three strike during the
    /// Step. In each case the object must be gone after that one Step.
    /// </summary>
    [Theory]
    [InlineData("created")]
    [InlineData("enabled")]
    [InlineData("started")]
    [InlineData("update")]
    [InlineData("late")]
    public void An_object_may_destroy_itself_in_any_callback(string moment)
    {
        var witness = new Witness(_calls);
        witness.Reaction = call =>
        {
            if (call == moment)
                witness.Object.Destroy();
        };
        var item = _host.Stage.Add(new SceneObject("Item", witness, new Witness(_calls, "other-")));
        _host.Step();
        Assert.True(item.IsDestroyed);
        // Compares whole entries, so "other-destroyed" is not counted here. The witness must be
        // destroyed exactly once although it asked for it in the middle of a callback.
        Assert.Equal(1, _calls.Count(call => call == "destroyed"));
        // Find gives the first match in the list. The component added last is therefore destroyed
        // first.
        Assert.Equal("other-destroyed", _calls.Find(call => call.EndsWith("destroyed", StringComparison.Ordinal)));
        Take();
        _host.Step();
        Assert.Equal("", Take());
    }

    /// <summary>
    /// The five failures are created, enabled, started, update and late. The record also shows that
    /// a Step goes through the objects phase by phase: both start before either updates.
    /// </summary>
    [Fact]
    public void One_failing_callback_is_reported_and_the_others_go_on()
    {
        _host.KeepsFailures = true;
        _host.Stage.Add(new SceneObject("Bad", new Witness(_calls, "bad-") { Reaction = _ => throw new InvalidOperationException("broken") }));
        _host.Stage.Add(new SceneObject("Good", new Witness(_calls)));
        _host.Step();
        Assert.Equal("bad-created bad-enabled created enabled bad-started started bad-update update bad-late late", Take());
        Assert.Equal(5, _host.Failures.Count);
        Assert.Contains("Bad", _host.Failures[0].Message);
    }

    [Fact]
    public void What_cannot_be_measured_or_drawn_leaves_the_rest_on_view()
    {
        _host.KeepsFailures = true;
        // The broken graphic is shown first, so the red shape comes after it and would suffer from
        // whatever state it left on the canvas.
        _host.Show(new SceneObject("Bad", new BrokenGraphic()));
        _host.Show(new SceneObject("Good", new Shape { Color = SKColors.Red }) { Box = { Anchors = Anchors.Fill } });
        using var picture = _host.Render();
        Assert.Equal(SKColors.Red, picture.GetPixel(100, 100));
        Assert.All(_host.Failures, failure => Assert.Contains("Bad", failure.Message));
        // With the list emptied, a second render must add nothing: a graphic that has failed is
        // not reported again.
        _host.Failures.Clear();
        _host.Render().Dispose();
        Assert.Empty(_host.Failures);
    }

    private sealed class BrokenGraphic : Graphic
    {
        protected internal override Vector2 GetNaturalSize(float availableWidth) => throw new InvalidOperationException("broken");

        /// <summary>
        /// Throws with a Save left open and an empty clip in force. Unless the caller restores the
        /// canvas, nothing drawn later would be visible.
        /// </summary>
        protected internal override void Draw(Painter painter, SKRect area)
        {
            painter.Canvas.Save();
            painter.Canvas.ClipRect(SKRect.Empty);
            throw new InvalidOperationException("broken");
        }
    }

    [Fact]
    public void What_an_update_creates_has_started_before_it_is_drawn()
    {
        var maker = new Witness(_calls, "m-");
        maker.Reaction = call =>
        {
            // Without the check for "New", each further update would add another object.
            if (call == "update" && _host.Stage.Find("New") == null)
                maker.Object.Children.Add(new SceneObject("New", new Witness(_calls)));
        };
        _host.Stage.Add(new SceneObject("Maker", maker));
        Take();
        _host.Step();
        // The new object starts between the update and late phases. It misses the update of the
        // frame that made it but takes part in its late update.
        Assert.Equal("m-started m-update created enabled started m-late late", Take());
    }

    [Fact]
    public void Scenes_replace_each_other_and_kept_objects_stay()
    {
        var scenes = _host.Stage.Scenes;
        scenes.Register("Start", () => new SceneObject("") { Children = { new("Lamp", new Witness(_calls, "lamp-")), new("Host", new Witness(_calls, "host-")) } });
        scenes.Register("Game", () => new SceneObject("") { Children = { new("Field") } });
        // Index 0 is the scene registered first, "Start".
        scenes.Load(0);
        _host.Step();
        scenes.Keep(_host.Find("Host"));
        Take();
        // Load only asks for the change: ActiveName stays "Start" until the Step. That Step
        // removes the lamp before the kept host gets its update.
        scenes.Load("Game");
        Assert.Equal("Start", scenes.ActiveName);
        _host.Step();
        Assert.Equal("Game", scenes.ActiveName);
        Assert.Equal("lamp-disabled lamp-destroyed host-update host-late", Take());
        Assert.Null(_host.Stage.Find("Lamp"));
        // Loading beside the active scene leaves "Field" in place, so it takes an Unload and a
        // Step to remove it.
        scenes.Load("Start", beside: true);
        _host.Step();
        Assert.NotNull(_host.Stage.Find("Field"));
        scenes.Unload("Game");
        _host.Step();
        Assert.Null(_host.Stage.Find("Field"));
    }

    [Fact]
    public async Task Awaited_work_comes_back_to_the_frame_and_ends_with_its_owner()
    {
        int thread = Environment.CurrentManagedThreadId, after = 0;
        var owner = new Witness([]);
        _host.Stage.Add(new SceneObject("Owner", owner));
        var work = Wait();
        var dropped = WaitForOwner();
        // Each round gives the pool thread a real millisecond and the stage 0.1 seconds. The delay
        // of 0.25 is counted in stage time, so it needs about three steps after the pool work is
        // done.
        while (!work.IsCompleted)
        {
            Thread.Sleep(1);
            _host.Step(0.1f);
        }
        Assert.Equal(thread, after);
        owner.Object.Destroy();
        // Two seconds are far less than the delay of 1000, so an empty task list means the wait
        // was dropped with its owner, not that it ran out. The dropped task never completes, so it
        // must not be awaited here.
        _host.Run(2);
        Assert.False(dropped.IsCompleted);
        Assert.Equal(0, _host.Stage.Tasks.Count);
        await work;

        async Task Wait()
        {
            await Task.Run(() => Thread.Sleep(5));
            await _host.Stage.Tasks.Delay(0.25f);
            after = Environment.CurrentManagedThreadId;
        }

        async Task WaitForOwner() => await _host.Stage.Tasks.Delay(1000, owner);
    }

    [Fact]
    public void Reparenting_keeps_the_world_or_the_local_placement()
    {
        // Turned by 90 degrees and doubled, the local (1, 0) becomes (0, 2), which added to (3, 1)
        // gives the world position (3, 3).
        var from = _host.Stage.Add(new SceneObject("From") { LocalPosition = new(3, 1, 0), Rotation = 90, Scale = 2 });
        var to = _host.Stage.Add(new SceneObject("To") { LocalPosition = new(-1, 0, 2), Scale = 0.5f });
        var item = new SceneObject("Item") { LocalPosition = new(1, 0, 0) };
        from.Children.Add(item);
        Assert.Equal(3, item.Position.X, 0.001f);
        Assert.Equal(3, item.Position.Y, 0.001f);
        // To keep the world scale of 2 under a parent of 0.5, the local scale becomes 2 / 0.5 = 4,
        // and the local X becomes (3 + 1) / 0.5 = 8.
        item.SetParent(to, keepWorld: true);
        Assert.Equal(3, item.Position.X, 0.001f);
        Assert.Equal(3, item.Position.Y, 0.001f);
        Assert.Equal(90, item.Angles.Z, 0.001f);
        Assert.Equal(4, item.Scale, 0.001f);
        // Without keepWorld the local values are carried over untouched, so the 4 and the 8 from
        // before remain and the world placement changes.
        item.SetParent(from);
        Assert.Equal(4, item.Scale, 0.001f);
        Assert.Equal(8, item.LocalPosition.X, 0.001f);
    }
}
