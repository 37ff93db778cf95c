/*
 * Plays a user's input against widgets on a headless host: text fields, scrolling lists, labels,
 * buttons and the drawing order. Tests show objects, send keys, wheel or pointer moves, and let
 * the host Step or Run so that the widgets react before the result is read. Lists are mostly built
 * by ShowRowsToDrag, whose rows are higher in total than the window they are seen through. Pointer
 * positions are in pixels of the host's picture, with (568, 320) as the middle where shown objects
 * lie by default.
 */
using Engine.Animation;
using Engine.Hosts;
using Engine.Inputs;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Engine.Tests.Widgets;

public sealed class WidgetTests : IDisposable
{
    private readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_text_field_that_is_destroyed_lets_the_keyboard_go()
    {
        var field = new TextField();
        var item = _host.Show(new SceneObject("Field", field));
        field.Focus();
        item.Destroy();
        _host.Step();
        Assert.False(_host.Device.IsTakingText);
    }

    [Fact]
    public void A_text_field_edits_selects_copies_and_submits()
    {
        // The limit and the filter both come into play below: "<" is refused when typed, and
        // pasting stops at 12 characters.
        var field = new TextField { MaxLength = 12, Accepts = letter => letter != '<' };
        var said = new List<string>();
        field.Changed += text => said.Add(text);
        field.Submitted += text => said.Add("! " + text);
        var item = _host.Show(new SceneObject("Field", new Shape(), field) { Box = { Width = 200 } });
        // Nothing has the focus yet, so these letters must not turn up in the field later.
        _host.Type("nobody listens");
        _host.Click(item);
        Assert.True(field.IsTakingInput && _host.Device.IsTakingText);
        _host.Type("<Rose 👒");
        Assert.Equal("Rose 👒", field.Text);
        // Backspace takes the hat as one letter although it is two chars. The word selection then
        // reaches back over "Rose" and its space, and cutting leaves the field empty.
        _host.Tap(Key.Backspace);
        _host.Tap(Key.Left, Key.LeftShift, Key.LeftControl);
        _host.Tap(Key.X, Key.LeftControl);
        Assert.Equal(("", "Rose "), (field.Text, _host.Device.Clipboard));
        // Three pastes of five characters would make 15. The third is cut to two, giving "Rose
        // Rose Ro", which is exactly 12.
        _host.Tap(Key.V, Key.LeftControl);
        _host.Tap(Key.V, Key.LeftControl);
        _host.Tap(Key.V, Key.LeftControl);
        Assert.Equal("Rose Rose Ro", field.Text);
        _host.Tap(Key.Home);
        _host.Send(new InputEvent(InputKind.TextComposing, Text: "か"));
        _host.Step();
        _host.Tap(Key.Return); // Settles it in some input methods.
        // While a syllable is being composed, Return belongs to the input method. The open letters
        // stay out of Text and nothing is submitted.
        Assert.Equal("か", field.Composing);
        Assert.DoesNotContain(said, text => text.StartsWith('!'));
        Assert.Equal("Rose Rose Ro", field.Text);
        _host.Tap(Key.A, Key.LeftControl);
        // With everything selected, the typed letter replaces the whole text. Changed is raised
        // before Submitted, as the last two entries show.
        _host.Type("蚊");
        _host.Tap(Key.Return);
        Assert.Equal(["蚊", "! 蚊"], said[^2..]);
        // Setting Text from code raises no Changed, so the last entry is still the submission.
        field.Text = "silent";
        Assert.Equal("! 蚊", said[^1]);

        field.IsSecret = true;
        // Copying from a secret field leaves the clipboard as it was, with "Rose " from the cut
        // above. Pasting still works, replaces the selection and drops the line break.
        field.SelectAll();
        _host.Tap(Key.C, Key.LeftControl);
        Assert.Equal("Rose ", _host.Device.Clipboard);
        _host.Device.Clipboard = "a line\r\n";
        _host.Tap(Key.V, Key.LeftControl);
        Assert.Equal("a line", field.Text);
        // No Step follows: switching the object off must release the keyboard at once.
        item.Active = false;
        Assert.False(_host.Device.IsTakingText);
    }

    /// <summary>
    /// Three ways to leave a field with an open syllable: the window loses the focus, another field
    /// takes it, or the field is locked first and then left.
    /// </summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(false, true)]
    public void A_text_field_that_is_left_keeps_the_open_syllable_once(bool leavesWindow, bool isLocked)
    {
        TextField field = new(), next = new();
        _host.Show(new SceneObject("Field", new Shape(), field));
        _host.Show(new SceneObject("Next", new Shape(), next));
        field.Focus();
        _host.Type("안녕하세");
        Compose();
        field.Interactable = !isLocked;
        if (leavesWindow)
            _host.Loop.ChangeFocus(false);
        else
            next.Focus();
        // The field took over the open syllable when it was left. The same syllable arriving late
        // must neither be added twice nor land in the next field.
        _host.Type("요"); // Some systems settle it only now.
        Assert.Equal(("안녕하세요", "", ""), (field.Text, field.Composing, next.Text));

        Compose();
        _host.Type("요"); // The player types the same again.
        // Which field gets the new syllable depends on how the first was left, so both texts are
        // joined. Only one late arrival may be swallowed; this one is real typing and must count.
        Assert.Equal("안녕하세요요", field.Text + next.Text);

        void Compose()
        {
            _host.Send(new InputEvent(InputKind.TextComposing, Text: "요"));
            _host.Step();
        }
    }

    [Fact]
    public void A_text_wider_than_its_field_is_seen_where_it_is_typed()
    {
        // The text is far wider than 100. A press near the right edge puts the caret at the end
        // only if the field has moved its view along with the typing.
        var field = new TextField();
        var item = _host.Show(new SceneObject("Field", new Shape(), field) { Box = { Size = new(100, 30) } });
        field.Focus();
        _host.Type("Shall we meet at the old windmill?");
        _host.Render().Dispose();
        var area = _host.AreaOf(item);
        _host.MovePointer(new SKPoint(area.Right - 5, area.MidY));
        _host.Press();
        _host.Step();
        Assert.Equal(field.Text.Length, field.Caret);
    }

    /// <summary>
    /// The direction of the bar's value must not change how the list behaves: Scrolled counts from
    /// the top in both cases, while the bar starts at 0 or at 1.
    /// </summary>
    [Theory]
    [InlineData(ScrollZero.Start)]
    [InlineData(ScrollZero.End)]
    public void A_list_scrolls_by_wheel_drag_and_bar_and_masks_what_is_outside(ScrollZero zero)
    {
        var content = new SceneObject("Content", new Column());
        for (int i = 0; i < 20; i++)
            content.Children.Add(new($"Row {i}", new Shape(), new Button()) { Box = { Height = 50 } });
        var bar = new ScrollBar(zero);
        var area = new ScrollArea { Content = content, Bar = bar, CanDrag = true };
        var list = _host.Show(new SceneObject("List", new Shape(), new Mask(), area) { Box = { Size = new(200, 200) }, Children = { content } });
        _host.Show(new SceneObject("Bar", bar) { Box = { Size = new(10, 200), Offset = new(120, 0) } });
        _host.Step();
        Assert.Equal(zero == ScrollZero.Start ? 0 : 1, bar.Value);
        // Twenty rows of 50 make 1000, of which 200 are seen: a handle of 0.2 and a way of 800 to
        // scroll. Row 5 begins at 250 and is therefore masked at first.
        Assert.Equal(0.2f, bar.HandleSize);
        Assert.False(_host.IsVisible(_host.Find("Row 5")));

        _host.MovePointer(list);
        // Two notches of 60 each. Run gives the movement time to settle before the exact value is
        // compared.
        _host.TurnWheel(-2);
        _host.Run(1);
        Assert.Equal(120, area.Scrolled, 0.01f);
        Assert.True(_host.IsVisible(_host.Find("Row 5")));
        int clicks = 0;
        foreach (var item in content.Children)
            item.Get<Button>()!.Clicked += () => clicks++;
        _host.Press();
        // Moves 50 up from the middle of the list, so 120 becomes at least 170, and the release
        // may carry it a little further. A press that turned into a drag must not click the row.
        _host.MovePointer(new SKPoint(568, 270));
        _host.Step();
        _host.Release();
        _host.Step();
        Assert.Equal(0, clicks);
        Assert.InRange(area.Scrolled, 170, 200);

        // Where nothing can be dragged, a press counts wherever it ends on its button.
        _host.Run(3);
        area.CanDrag = false;
        float before = area.Scrolled;
        // Read after the long Run, when the throw has come to rest, so that the row is still there
        // when the pointer gets to it.
        var row = _host.AreaOf(content.Children[11]);
        _host.MovePointer(new SKPoint(row.Left + 5, row.MidY));
        _host.Press();
        _host.MovePointer(new SKPoint(row.Right - 5, row.MidY));
        _host.Release();
        _host.Step();
        Assert.Equal((1, before), (clicks, area.Scrolled));

        // Keys count while the pointer is over the list.
        foreach (var (key, scrolled) in (ReadOnlySpan<(Key, float)>)[(Key.Home, 0), (Key.Down, 60), (Key.End, 800), (Key.PageUp, 660), (Key.Up, 600), (Key.Home, 0), (Key.PageDown, 140), (Key.End, 800)])
        {
            // An arrow key moves by 60 and a page by 140, which is the window of 200 less one such
            // step. Results stay between 0 and 800.
            _host.Tap(key);
            _host.Run(1);
            Assert.Equal(scrolled, area.Scrolled, 0.01f);
        }

        // A click jumps, and the handle follows from there without delay.
        var track = _host.AreaOf(bar.Object);
        // The handle is 40 of the track's 200 high, leaving 160 to move in. Its middle jumps to
        // 50, so its top is at 30, and 30 / 160 * 800 = 150.
        _host.MovePointer(new SKPoint(track.MidX, track.Top + 50));
        _host.Press();
        _host.Step();
        Assert.Equal(150, area.Scrolled, 0.01f);
        // Four pixels further down make 34 / 160 * 800 = 170. The pointer is 80 beside the bar by
        // now, but a held handle goes on following.
        _host.MovePointer(new SKPoint(track.MidX + 80, track.Top + 54));
        _host.Step();
        Assert.Equal(170, area.Scrolled, 0.01f);
        _host.Release();
        _host.Step();

        // Sets the value at the far end, which is 1 or 0 depending on where the bar counts from,
        // and both must show the last row.
        bar.Value = zero == ScrollZero.Start ? 1 : 0;
        _host.Step();
        Assert.Equal(800, area.Scrolled);
        Assert.True(_host.IsVisible(_host.Find("Row 19")));
        // Leaves three rows, 150 high in a window of 200. Nothing remains to be scrolled, so the
        // position must fall back to 0.
        for (int i = 19; i > 2; i--)
            content.Children[i].Active = false;
        _host.Step();
        Assert.Equal(0, area.Scrolled);
    }

    [Fact]
    public void A_label_knows_the_link_under_the_pointer()
    {
        var label = new Label { Text = "Read the <link=terms>terms of use</link> first", IsHitTarget = true, Size = 20 };
        var item = _host.Show(new SceneObject("Label", label));
        // The middle of the label lies within the link's words, while 5 pixels from its left edge
        // is "Read", which has no link.
        _host.MovePointer(item);
        _host.Step();
        Assert.Equal("terms", label.LinkAt(_host.Stage.Pointer.World));
        var area = _host.AreaOf(item);
        _host.MovePointer(new SKPoint(area.Left + 5, area.MidY));
        _host.Step();
        Assert.Null(label.LinkAt(_host.Stage.Pointer.World));
    }

    [Fact]
    public void A_tap_that_stops_a_thrown_list_presses_nothing()
    {
        int clicks = 0;
        var area = ShowRowsToDrag(() => clicks++);
        Throw(70);
        // The first tap catches the moving list and is used up by that: no click, and the list
        // stays where it stopped. The second finds it at rest and clicks.
        Tap();
        float stopped = area.Scrolled;
        _host.Run(1);
        Assert.Equal((0, stopped), (clicks, area.Scrolled));
        Tap();
        Assert.Equal(1, clicks);

        // Pulls down, towards the start. After a tenth of a second the list has reached 0, so the
        // tap is not taken for a catch.
        Throw(-95);
        _host.Run(0.1f);
        Tap();
        Assert.Equal((2, 0), (clicks, area.Scrolled)); // At its end a list rests.

        Throw(70);
        // Hiding the list ends its throw, so the tap after showing it again counts as a click.
        area.Object.Active = false;
        area.Object.Active = true;
        Tap();
        Assert.Equal(3, clicks); // And when it is shown again.
        area.Scrolled = 0;

        Drag(70);
        // Holding still for 0.3 seconds lets the speed of the drag fade, so after the release the
        // list stays at the 70 it was dragged.
        _host.Run(0.3f);
        _host.Release();
        _host.Run(1);
        Assert.Equal(70, area.Scrolled, 1f); // Who rests before letting go throws nothing.

        void Throw(float way)
        {
            Drag(way);
            _host.Release();
            _host.Step();
        }

        // Upwards for a positive way, which raises Scrolled. The button stays down so that the
        // caller decides when to let go.
        void Drag(float way)
        {
            _host.MovePointer(new SKPoint(568, 320));
            _host.Press();
            _host.MovePointer(new SKPoint(568, 320 - way));
            _host.Step();
        }

        void Tap()
        {
            _host.Press();
            _host.Release();
            _host.Step();
        }
    }

    /// <summary>
    /// The same hand movement, 1000 pixels a second for 0.2 seconds, is seen through different
    /// rates of frames and pointer reports. The run after the release must come out similar.
    /// </summary>
    [Theory]
    [InlineData(10, 60)]
    [InlineData(60, 60)]
    [InlineData(60, 1000)]
    [InlineData(144, 60)]
    public void A_thrown_list_runs_as_far_whatever_the_frames_and_the_reports_of_the_hand(int frames, int reports)
    {
        const float Speed = 1000, Seconds = 0.2f;
        var area = ShowRowsToDrag(() => { });
        _host.MovePointer(new SKPoint(568, 400));
        _host.Press();
        int reported = 0;
        for (int frame = 1; frame <= Seconds * frames; frame++)
        {
            // Delivers the reports due by the end of this frame, compared by whole-number products
            // to avoid rounding. At 10 frames and 60 reports that is six a frame; at 144 frames
            // and 60 reports the first comes in frame 3, since 144 <= 3 * 60.
            for (; (reported + 1) * frames <= frame * reports; reported++)
                _host.MovePointer(new SKPoint(568, 400 - Speed * (reported + 1) / reports));
            _host.Step(1f / frames);
        }
        // Taken before the release, so that the range below measures the throw alone without the
        // drag.
        float dragged = area.Scrolled;
        _host.Release();
        _host.Run(3, 1f / frames);
        Assert.InRange(area.Scrolled - dragged, 150, 280);
    }

    [Fact]
    public void A_steady_frame_makes_no_garbage()
    {
        var number = new NumberLabel(new() { Size = 20 }, new(SKColors.White));
        _host.Show(new SceneObject("Number", number) { Box = { Size = new(100, 30) } });
        var clips = new ClipSet { new Clip("spin", 1, isLoop: true) { { "", Channel.ScaleX, (0, 1), (0.5f, -1), (1, 1) } } };
        _host.Show(new SceneObject("Coin", new Shape(), new Button(), new Animator(clips)) { Box = { Size = new(50, 50) } });
        _host.MovePointer(_host.Find("Coin"));
        _host.Step();
        // A first round lets one-time work such as compiling and filling caches happen outside the
        // measurement. The second shows the same numbers again and may make at most 1000 in 100
        // frames, so even 11 a frame would fail.
        PlayFrames();
        Assert.InRange(Garbage.Of(PlayFrames), 0, 1000);

        void PlayFrames()
        {
            for (int i = 0; i < 100; i++)
                Frame(i);
        }

        void Frame(int i)
        {
            number.SetNumber(i * 1000, "N0");
            // Steps the loop directly with an empty list of events, leaving the host's own input
            // helpers out of the measured frames.
            _host.Loop.Step(1 / 60.0, []);
        }
    }

    [Fact]
    public void Graphics_are_drawn_where_they_lie_in_order_tinted_and_faded()
    {
        _host.Stage.Add(new SceneObject("Back", new Shape { Color = SKColors.Red }) { Box = { Size = new(400, 400) } });
        // One unit is 100 pixels with Y pointing up, so (1, 1) lies at pixel (668, 220). Order 1
        // puts this shape on top although it is added before "Between" and lies at a different
        // depth.
        _host.Stage.Add(new SceneObject("Front", new Shape { Color = SKColors.Blue, Order = 1 }) { Box = { Size = new(100, 100) }, LocalPosition = new(1, 1, 5) });
        _host.Stage.Add(new SceneObject("Between", new Shape { Color = SKColors.Lime }) { Box = { Size = new(200, 200) }, LocalPosition = new(1, 1, -1) });
        _host.Show(new SceneObject("Faded", new Group { Alpha = 0.5f })
        {
            Box = { Anchors = Anchors.TopLeft, Size = new(20, 20) },
            Children = { new("White", new Shape()) { Box = { Anchors = Anchors.Fill } } },
        });
        using var picture = _host.Render();
        Assert.Equal(SKColors.Blue, picture.GetPixel(668, 220));
        Assert.Equal(SKColors.Lime, picture.GetPixel(608, 160));
        Assert.Equal(SKColors.Red, picture.GetPixel(400, 490));
        // White at half strength over the black background gives about 128. The pixel at (30, 10)
        // lies outside the 20 by 20 box and stays black.
        Assert.InRange(picture.GetPixel(10, 10).Green, 126, 129);
        Assert.Equal(SKColors.Black, picture.GetPixel(30, 10));
    }

    [Fact]
    public void A_list_that_is_held_stays_when_the_window_grows()
    {
        var area = ShowRowsToDrag(() => { });
        _host.MovePointer(new SKPoint(568, 320));
        _host.Press();
        _host.Step();
        // The window changes while the pointer is down, and the hand itself moves by a single
        // pixel. The new layout under the held pointer must not be taken for a drag.
        _host.Device.PixelSize = (1136, 740);
        _host.MovePointer(new SKPoint(568, 319));
        _host.Step();
        Assert.Equal(0, area.Scrolled);
    }

    /// <summary>
    /// Shows 1000 pixels of rows through a window of 200 and calls onClick for a click on any row.
    /// The Step at the end lets the list settle before the caller starts to drag.
    /// </summary>
    private ScrollArea ShowRowsToDrag(Action onClick)
    {
        var content = new SceneObject("Content", new Column());
        for (int i = 0; i < 20; i++)
        {
            var button = new Button();
            button.Clicked += onClick;
            content.Children.Add(new($"Row {i}", new Shape(), button) { Box = { Height = 50 } });
        }
        var area = new ScrollArea { Content = content, CanDrag = true };
        _host.Show(new SceneObject("List", new Shape(), new Mask(), area) { Box = { Size = new(200, 200) }, Children = { content } });
        _host.Step();
        return area;
    }
}
