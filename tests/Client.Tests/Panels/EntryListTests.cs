/*
 * Tests the entry lists with a small model of thirty numbers, of which those up to Last are
 * visible. ShowList puts the model and its content controller into a scroll area and steps once,
 * after which the tests change the model, queue an update and step again. Numbers and Number count
 * how often they are asked or updated, which shows when the list works and when it rests.
 */
using Client.Panels;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Tests.Panels;

public sealed class EntryListTests : ClientTest
{
    private readonly Numbers _model = new();
    private readonly ScrollArea _area = new();

    /// <summary>Shows the ids up to <see cref="Last"/>.</summary>
    private sealed class Numbers : ListModel
    {
        public uint Last { get; set; } = 1;
        public int Looks { get; private set; }

        /// <summary>
        /// With the flag off, queued updates are no longer carried out at once but gathered, which
        /// the test of the four looks a second relies on.
        /// </summary>
        public void LookSeldom() => updateVisibilityImmediately = false;

        public override uint[] GetIdsInList() => [.. Enumerable.Range(1, 30).Select(id => (uint)id)];
        public override bool IsEntryVisible(uint id) => id <= Last;
        /// <summary>
        /// Called when the list goes over its visibility, so the count tells how many times it has
        /// really looked, however often an update was queued.
        /// </summary>
        public override void ResetVisibilityValues() => Looks++;
        public override int GetScrollId() => ScrollMemory.HERO_SCROLL_ID;
        public override TabButtonType GetTabType() => TabButtonType.HeroesTab;

        public override EntryController InitializeEntry(SceneObject entry, uint entryId)
        {
            var number = entry.Require<Number>();
            // The id must be set here, before the entry is created, or OnCreated would record an
            // id that is not its own.
            number.SetId(entryId);
            return number;
        }
    }

    private sealed class Number : EntryController
    {
        public uint IdAtCreation { get; private set; }
        public int Updates { get; private set; }

        public override void ApplyUpdates() => Updates++;
        protected override void OnCreated() => IdAtCreation = id;

        public static EntryController Build()
        {
            var number = new Number();
            new SceneObject("Number", number, new EntryContentEnabler()) { Box = { Height = 100 } };
            return number;
        }
    }

    [Fact]
    public void Entries_come_to_life_bound_when_they_are_first_shown()
    {
        var list = ShowList();
        // Names count places from 0 while ids start at 1, so Number_1 is the entry with id 2. The
        // hidden entries already have their objects, only inactive.
        Assert.Equal(["Number_0", "Number_1", "Number_2"], list.Children.Take(3).Select(entry => entry.Name));
        Assert.Equal([true, false, false], list.Children.Take(3).Select(entry => entry.Active));

        _model.Last = 2;
        _model.QueueVisibilityUpdate();
        Host.Step();
        var second = list.Children[1].Require<Number>();
        Assert.Equal(2u, second.IdAtCreation);
        Assert.True(second.Updates > 0);
        // Two visible entries of 100 each: the hidden ones take up no room.
        Assert.Equal(200, list.Box.Height);
    }

    [Fact]
    public void Lists_that_change_all_the_time_look_four_times_a_second()
    {
        _model.LookSeldom();
        ShowList();
        // A second of rest, so that the next update is due at once and the following ones have to
        // wait.
        Host.Run(1);
        int before = _model.Looks;
        _model.QueueVisibilityUpdate();
        Host.Step();
        Assert.Equal(before + 1, _model.Looks);
        for (int frame = 0; frame < 60; frame++)
        {
            _model.QueueVisibilityUpdate();
            Host.Step();
        }
        // Sixty updates are queued, one in each step, yet only 4 or 5 looks are allowed, and the
        // immediate one above is among them.
        Assert.InRange(_model.Looks - before, 4, 5);
    }

    [Fact]
    public void Only_the_list_whose_entry_changed_its_height_is_laid_out()
    {
        ShowList();
        // Settles what showing the list has left to do, so that the counts below begin from rest.
        _model.QueueVisibilityUpdate();
        Host.Step();
        Assert.Equal(0, RebuildsAfter(() => EntryListContentController.RebuildLayout(TabButtonType.AncientsTab)));
        // An update that finds the same entries visible must not cost a layout. Only a changed
        // order or a call for this list's own tab may.
        Assert.Equal(0, RebuildsAfter(_model.QueueVisibilityUpdate));
        Assert.NotEqual(0, RebuildsAfter(() => EntryListContentController.RebuildLayout(TabButtonType.HeroesTab)));
        Assert.NotEqual(0, RebuildsAfter(() =>
        {
            _model.QueueEntryOrderChanged();
            _model.QueueVisibilityUpdate();
        }));
    }

    [Fact]
    public void A_list_opens_where_it_was_closed()
    {
        _model.Last = 30;
        var list = ShowList();
        // Thirty entries of 100 are 3000 high in an area of about 308, so 900 is well within reach
        // and is not cut short.
        _area.Scrolled = 900;
        Host.Step();
        list.Parent!.Parent!.Destroy();
        Host.Step();

        var area = new ScrollArea();
        // Model and area are both new and share only the scroll id with the destroyed list, so the
        // position can only have been remembered under that id.
        ShowList(new Numbers { Last = 30 }, area);
        Assert.Equal(900, area.Scrolled, 1f);
    }

    private SceneObject ShowList() => ShowList(_model, _area);

    private SceneObject ShowList(ListModel model, ScrollArea area)
    {
        var bar = new ScrollBar(ScrollZero.Start);
        var content = new SceneObject("Numbers", model, new EntryListContentController { entryPrefab = Number.Build, scrollbar = bar }, new Column());
        var list = ScrollLists.Build("List", area, bar, content);
        list.Box.Size = new(300, 308);
        Host.Show(list);
        Host.Step();
        return content;
    }

    private int RebuildsAfter(Action change)
    {
        // The layout is done in the step and not in the change itself, so the difference is taken
        // after stepping.
        int before = Host.Stage.Layout.Rebuilds;
        change();
        Host.Step();
        return Host.Stage.Layout.Rebuilds - before;
    }
}
