/*
 * Drives a HeadlessHost with made-up pointer and key events and checks who hears them: listeners
 * on the field, added to the stage, and on the canvas, put there by Show. Ear components write
 * what they hear into one shared list, and Take returns and empties it, so an assertion covers
 * just what came since the last Take. Hovering and the state of keys and buttons are brought up to
 * date by Step, so tests that send single events must step before looking.
 */
using System.Numerics;
using Engine.Hosts;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Engine.Tests.Inputs;

public sealed class PointerTests : IDisposable
{
    private readonly HeadlessHost _host = new();
    private readonly List<string> _heard = [];

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Listens for hovering and pressing at once, so that the shared list also shows the order
    /// between the two and between several objects.
    /// </summary>
    private sealed class Ear(List<string> heard, string name) : Component, IHoverTarget, IPressTarget
    {
        public void PointerEntered(PointerEvent pointer) => heard.Add(name + " in");
        public void PointerLeft(PointerEvent pointer) => heard.Add(name + " out");
        public void PointerPressed(PointerEvent pointer) => heard.Add($"{name} down {pointer.Button}");
        public void PointerReleased(PointerEvent pointer) => heard.Add($"{name} up {pointer.Button}");
        public void PointerClicked(PointerEvent pointer) => heard.Add($"{name} click {pointer.Button}");
    }

    /// <summary>
    /// Makes a square listener for the canvas, with x counted from the middle of the view to the
    /// middle of the square.
    /// </summary>
    private SceneObject Plate(string name, float x = 0, float size = 100) =>
        new(name, new Shape(), new Ear(_heard, name)) { Box = { Size = new(size, size), Offset = new(x, 0) } };

    private string Take()
    {
        string taken = string.Join(", ", _heard);
        _heard.Clear();
        return taken;
    }

    [Fact]
    public void A_click_goes_to_the_topmost_on_canvas_and_field_alike()
    {
        var monster = _host.Stage.Add(new SceneObject("Monster", new HitArea(), new Ear(_heard, "monster")) { Box = { Size = new(200, 200) } });
        // The order counts before the depth: the coin wins although Near lies closer to the
        // camera. Once the coin is gone, Near beats the monster by its z of -1.
        var coin = _host.Stage.Add(new SceneObject("Coin", new HitArea { Order = 1 }, new Ear(_heard, "coin")) { Box = { Size = new(20, 20) } });
        var near = _host.Stage.Add(new SceneObject("Near", new HitArea(), new Ear(_heard, "near")) { Box = { Size = new(50, 50) }, LocalPosition = new(0, 0, -1) });
        _host.Click(coin);
        Assert.Equal("coin in, coin down Left, coin up Left, coin click Left", Take());
        coin.Active = false;
        _host.Click(monster);
        Assert.Equal("near in, near down Left, near up Left, near click Left", Take());

        var popup = _host.Show(Plate("popup"));
        // The popup appears under the resting pointer, so it has been entered before the click.
        // Dropping that here is why the next line expects no "popup in".
        Take();
        _host.Click(monster, PointerButton.Right);
        Assert.Equal("popup down Right, popup up Right, popup click Right", Take());
        // The list runs from the top down, canvas before field, and leaves out the inactive coin.
        Assert.Equal([popup, near, monster], _host.Stage.Pointer.FindAllAt(_host.Stage.Pointer.Screen));
        // A group that does not block the pointer lets the click through its whole object, down to
        // the field.
        popup.Add(new Group { BlocksPointer = false });
        _host.Click(monster);
        Assert.EndsWith("near click Left", Take());
    }

    [Fact]
    public void A_click_needs_press_and_release_on_the_same_listener()
    {
        var left = _host.Show(Plate("left", -100));
        left.Children.Add(new SceneObject("Icon", new Shape()) { Box = { Size = new(20, 20), Offset = new(30, 0) } });
        var right = _host.Show(Plate("right", 100));
        _host.MovePointer(left);
        _host.Press();
        _host.MovePointer(right);
        _host.Release();
        _host.Step();
        // The release goes to the listener that was pressed, even though the pointer is over the
        // other one by then, and no click follows.
        Assert.Equal("left in, left down Left, left out, right in, left up Left", Take());

        _host.MovePointer(left);
        _host.Press();
        // The icon has no listener of its own, so press and release both belong to the plate
        // around it and make a click.
        _host.MovePointer(_host.Find("Icon"));
        _host.Release();
        _host.Step();
        Assert.EndsWith("left click Left", Take());
        // Both hold for the one frame in which the events were taken in; the next Step clears
        // them.
        Assert.True(_host.Stage.Pointer.WentDown() && _host.Stage.Pointer.WentUp());
        _host.Step();
        Assert.False(_host.Stage.Pointer.WentDown());
    }

    [Fact]
    public void Resting_pointer_notices_what_moves_away_or_is_hidden()
    {
        var item = _host.Show(Plate("item"));
        _host.MovePointer(item);
        _host.Step();
        // No pointer event is sent from here on: Step itself must look again at what lies under
        // the pointer.
        item.Box.Offset = new(300, 0);
        _host.Step();
        Assert.Equal("item in, item out", Take());
        item.Box.Offset = default;
        _host.Step();
        item.Active = false;
        _host.Step();
        Assert.False(_host.Stage.Pointer.IsOver(item));
    }

    [Fact]
    public void Resting_pointer_stays_where_it_is_when_the_window_grows_downwards()
    {
        _host.MovePointer(new SKPoint(300, 200));
        _host.Step();
        _host.Device.PixelSize = (1136, 740);
        // Events count from the top of the window, Pointer.Screen from the bottom. The pointer
        // stays 200 below the top, so in a window 740 high it is at 540.
        Assert.Equal(new Vector2(300, 540), _host.Stage.Pointer.Screen);
    }

    [Fact]
    public void A_listener_that_destroys_its_object_ends_the_click_quietly()
    {
        var button = new Button();
        var popup = _host.Show(new SceneObject("Popup", new Shape(), button) { Box = { Size = new(80, 80) } });
        // The object dies in the middle of its own click, so neither the rest of the click nor the
        // next frame may stumble over it.
        button.Clicked += popup.Destroy;
        _host.Click(popup);
        Assert.False(popup.Exists());
        _host.Step();
    }

    [Fact]
    public void Groups_and_switches_refuse_a_click_and_still_hide_what_is_behind()
    {
        int clicks = 0;
        var button = new Button();
        button.Clicked += () => clicks++;
        var behind = _host.Show(Plate("behind"));
        var panel = _host.Show(new SceneObject("Panel", new Group { IsInteractable = false })
        {
            Box = { Size = new(200, 200) },
            Children = { new("Button", new Shape(), button) { Box = { Size = new(90, 90) } } },
        });
        // The panel refuses the click for the button inside it, yet the click must not fall
        // through to the plate behind, which hears nothing up to the end.
        _host.Click("Button");
        Assert.Equal(0, clicks);
        panel.Get<Group>()!.IsInteractable = true;
        _host.Click("Button");
        Assert.Equal(1, clicks);
        // The click before has selected the button, so Return presses it.
        _host.Tap(Key.Return);
        Assert.Equal(2, clicks);
        button.Interactable = false;
        _host.Click("Button");
        Assert.Equal(2, clicks);
        Assert.Equal("", Take());
        Assert.True(behind.Exists());
    }

    [Fact]
    public void A_held_key_presses_the_selected_button_once()
    {
        int clicks = 0;
        var button = new Button();
        button.Clicked += () => clicks++;
        _host.Show(new SceneObject("Button", new Shape(), button) { Box = { Size = new(90, 90) } });
        _host.Click("Button");
        _host.Tap(Key.Return);
        _host.Send(new InputEvent(InputKind.KeyPressed, Key: Key.Return, IsRepeat: true));
        _host.Step();
        // One from the click and one from the tap; the repeat adds none.
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void The_letterbox_and_the_camera_agree_on_points()
    {
        _host.Device.PixelSize = (1136, 1000);
        var item = _host.Stage.Add(new SceneObject("Item", new HitArea(), new Ear(_heard, "item")) { Box = { Size = new(10, 10) }, LocalPosition = new(5.5f, 3, 0) });
        var area = _host.AreaOf(item);
        // A unit of the field is 100 pixels here: 568 + 5.5 x 100 = 1118 across and 500 - 3 x 100
        // = 200 down.
        Assert.Equal(1118, area.MidX, 0.01f);
        Assert.Equal(200, area.MidY, 0.01f);
        _host.Click(item);
        Assert.EndsWith("item click Left", Take());
        var camera = _host.Stage.Camera;
        camera.PixelRect = (0, 0, 1136, 500);
        // The camera shows 6.4 units in height whatever its rectangle, so 500 pixels make 78.125
        // to a unit and 1136 pixels make 14.54 units. Screen point (0, 0) is the lower left
        // corner, hence -3.2.
        Assert.Equal(14.54f, camera.Width, 0.01f);
        var world = camera.ScreenToWorld(new(0, 0));
        Assert.Equal(-3.2f, world.Y, 0.001f);
        Assert.Equal(0, camera.WorldToScreen(world).X, 0.01f);
    }

    [Fact]
    public void Nothing_is_hit_in_the_bars_beside_the_view()
    {
        _host.Device.PixelSize = (1336, 640);
        // The view of 1136 is centred in 1336 and ends at 1236. The plate's middle is at 668 + 600
        // = 1268, in the bar.
        _host.Click(_host.Show(Plate("parked", 600)));
        Assert.Empty(_heard);
    }

    [Fact]
    public void Keys_count_when_tapped_between_two_frames_and_all_is_let_go_with_the_focus()
    {
        var keyboard = _host.Stage.Keyboard;
        _host.Tap(Key.Digit1);
        // Press and release both came before the frame, and the key still counts as held for that
        // one frame, or quick taps would be lost.
        Assert.True(keyboard.IsHeld(Key.Digit1) && keyboard.WentDown(Key.Digit1));
        _host.Step();
        Assert.False(keyboard.IsHeld(Key.Digit1));
        _host.Send(new InputEvent(InputKind.KeyPressed, Key: Key.C));
        _host.Step();
        _host.Send(new InputEvent(InputKind.KeyPressed, Key: Key.C, IsRepeat: true));
        _host.Step();
        Assert.True(keyboard.IsHeld(Key.C));
        Assert.False(keyboard.WentDown(Key.C));
        _host.MovePointer(_host.Show(Plate("item")));
        _host.Press();
        _host.Step();
        Take();
        // Losing the focus takes effect without a Step. The pressed listener hears the release but
        // no click, so it is not left hanging.
        _host.Loop.ChangeFocus(false);
        Assert.False(keyboard.IsHeld(Key.C));
        Assert.False(_host.Stage.Pointer.IsHeld());
        Assert.Equal("item up Left", Take());
    }

    [Fact]
    public void Selection_finds_the_neighbour_in_a_direction()
    {
        SceneObject Key(string name, float x, float y) => new(name, new Shape(), new Button()) { Box = { Size = new(40, 40), Offset = new(x, y) } };
        // Offsets grow upwards. Right lies a little off the line but much nearer than Far right,
        // and so wins. Hidden is the one key below the middle, so moving down finds nothing.
        foreach (var key in new[] { Key("Middle", 0, 0), Key("Far right", 300, 0), Key("Right", 100, 20), Key("Up", 10, 100), Key("Hidden", 0, -100) })
            _host.Show(key);
        _host.Find("Hidden").Active = false;
        var selection = _host.Stage.Selection;
        selection.Select(_host.Find("Middle"));
        Assert.True(selection.Move(Direction.Right));
        Assert.Equal("Right", selection.Current!.Name);
        selection.Select(_host.Find("Middle"));
        Assert.False(selection.Move(Direction.Down));
        Assert.True(selection.Move(Direction.Up));
        Assert.Equal("Up", selection.Current!.Name);
        selection.Current.Active = false;
        Assert.Null(selection.Current);
    }
}
