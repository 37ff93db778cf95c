/*
 * Presses buttons, check boxes and event handlers through the headless host and looks at what
 * comes of it: clicks, sounds, cursor, picture and scale. Most views are built by Buttons, shown
 * on the stage, and given a callback that raises the shared click count. Input that is sent by
 * hand is followed by a step before the result is read. Expected counts add up within a test, so
 * the order of its steps matters.
 */
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Tests.Ui;

public sealed class ButtonTests : ClientTest
{
    /// <summary>
    /// xUnit makes a new instance for each case, so this starts at 0 each time.
    /// </summary>
    private int _clicks;

    public ButtonTests() => Host.Stage.Add(new SceneObject("Input", new InputChecker()));

    [Fact]
    public void A_button_clicks_aloud_and_is_silent_when_it_is_off()
    {
        var view = new ButtonView().SetCallback(() => _clicks++);
        var button = Host.Show(Buttons.Primary("Buy", view, "Buy"));
        Host.Click(button);
        // Assert.Single also fails when there are two sounds, so one click has to give exactly
        // one.
        Assert.Equal((1, 1u), (_clicks, Assert.Single(Sounds)));
        Assert.True(UIFuncs.showPointerCursor);

        view.Disable();
        Host.Click(button);
        // Both counts keep their 1 from the first click: a button that is off adds neither a click
        // nor a sound.
        Assert.Equal((1, 1), (_clicks, Sounds.Count));

        // Sound 0 means silence: the next click raises the count to 2 while the sounds stay at 1.
        view.Enable().SetClickSound(0);
        Host.Click(button);
        Assert.Equal((2, 1), (_clicks, Sounds.Count));
    }

    [Fact]
    public void The_return_key_clicks_the_selected_button_unless_a_popup_lies_above()
    {
        var level = new LevelUpButtonView { entryId = 5, _levelCallback = () => _clicks++ };
        // This click counts 1 and leaves the button selected, which is what lets the return key
        // bring the count to 2.
        Host.Click(Host.Show(Buttons.LevelUp("Level", level)));
        Host.Tap(Key.Return);
        Assert.Equal(2, _clicks);

        var popup = Host.Show(new SceneObject("Popup"));
        OpenPopups.Add(popup);
        Host.Tap(Key.Return);
        Assert.Equal(2, _clicks);

        // Adds 10 rather than 1, so that the total tells which button answered: 2 + 10 = 12, where
        // the button below would have given 3.
        var inside = new ButtonView().SetCallback(() => _clicks += 10);
        popup.Children.Add(Buttons.Primary("Yes", inside, "Yes"));
        // The button in the popup has not been clicked, so it is selected by hand.
        Host.Stage.Selection.Select(inside.Object);
        Host.Tap(Key.Return);
        Assert.Equal(12, _clicks);
    }

    [Fact]
    public void Only_a_button_that_is_off_looks_like_it()
    {
        var view = new ButtonView().SetCallback(() => _clicks++);
        // The group stops the click, but the button itself is still on and has to keep its
        // picture.
        var group = new Group { IsInteractable = false };
        var button = Buttons.Primary("Buy", view, "Buy");
        Host.Show(new SceneObject("Blocked", group) { Children = { button } });
        var atRest = button.Require<Image>().Picture;
        Host.Click(button);
        Assert.Equal((0, atRest), (_clicks, button.Require<Image>().Picture));

        // The group is freed first, so that the change of picture can come only from Disable.
        group.IsInteractable = true;
        view.Disable();
        Host.Step();
        Assert.NotEqual(atRest, button.Require<Image>().Picture);
    }

    [Fact]
    public void A_button_switched_off_before_it_shows_stays_off()
    {
        var view = new ButtonView();
        var button = Buttons.Primary("Buy", view.SetCallback(() => _clicks++), "Buy");
        // Switched off before it is on the stage: being shown must not switch the button on again.
        view.Disable();
        Host.Click(Host.Show(button));
        Assert.Equal(0, _clicks);
    }

    [Fact]
    public void The_finger_cursor_shows_only_over_a_button_that_is_there_and_on()
    {
        var view = new ButtonView();
        var button = Host.Show(Buttons.Primary("Buy", view, "Buy"));
        Host.MovePointer(button);
        Host.Step();
        Assert.True(UIFuncs.showPointerCursor);
        // No step follows from here on, so Disable, Enable and Hide have to change the cursor
        // themselves and not leave it to the next frame.
        view.Disable();
        Assert.False(UIFuncs.showPointerCursor);
        view.Enable();
        Assert.True(UIFuncs.showPointerCursor);
        view.Hide();
        Assert.False(UIFuncs.showPointerCursor);
    }

    /// <summary>Level-ups of a button that is held for a time, or left with the pointer before the release.</summary>
    [Theory]
    [InlineData(0.4f, true, false, 1)]
    [InlineData(0.85f, true, false, 2)]
    [InlineData(3.05f, true, false, 15)]
    [InlineData(3.05f, false, false, 1)]
    [InlineData(0.3f, true, true, 0)]
    public void A_held_level_button_buys_faster_and_faster(float seconds, bool repeats, bool slidesOff, int levels)
    {
        var view = new LevelUpButtonView { entryId = 5, _longPressLevelingEnabled = repeats, _levelCallback = () => _clicks++ };
        var button = Host.Show(Buttons.LevelUp("Level", view));
        Host.MovePointer(button);
        Host.Press();
        // Steps of a millisecond keep the timing of the repeats exact. The press alone buys
        // nothing, as the case that slides off after 0.3 s shows. With repeats off, even 3.05 s
        // buy just 1 level, and with them 15.
        Host.Run(seconds, 0.001f);
        if (slidesOff)
            Host.MovePointer(new SkiaSharp.SKPoint(2, 2));
        Host.Release();
        Host.Step();
        Assert.Equal(levels, _clicks);
    }

    [Fact]
    public void A_box_answers_the_press_and_follows_its_setting()
    {
        bool isOn = false;
        var view = new CheckboxButtonView();
        var box = Host.Show(Buttons.Checkbox("Music", view, "Music"));
        Assert.True(view._check!.Active);
        // The mark is on when the box is built. Setup reads the setting at once, and as isOn is
        // false the mark goes off.
        view.Setup(() => isOn = !isOn, () => isOn);
        Assert.False(view._check.Active);
        Host.MovePointer(box);
        Host.Press();
        Host.Step();
        // There has been no release yet: a box changes on the press, unlike the buttons above.
        Assert.True(view._check.Active);
    }

    [Fact]
    public void On_the_phone_a_pressed_button_shrinks()
    {
        Machine.Display = DisplayKind.Phone;
        var button = Host.Show(Buttons.Primary("Buy", new ButtonView(), "Buy"));
        button.Box.Width = 40;
        Host.MovePointer(button);
        Host.Press();
        Host.Step();
        // The scale under the finger is compared to five decimals, but after the release it must
        // be exactly 1 again.
        Assert.Equal(0.9f, button.Scale, 5);
        Host.Release();
        Host.Step();
        Assert.Equal(1, button.Scale);
        Assert.Equal([1u], Sounds);
    }

    [Fact]
    public void Pointer_events_go_to_the_listeners_of_their_mouse_button()
    {
        var heard = new List<UIEventType>();
        var handler = new UIEventHandler();
        // A listener for each type makes the lists below complete: an event that should not come
        // would show up in them too.
        foreach (var type in Enum.GetValues<UIEventType>())
            Assert.Same(handler, handler.AddListener(type, e => heard.Add(e.eventType)));
        var item = Host.Show(new SceneObject("Item", handler, new HitArea()) { Box = { Size = new(50, 50) } });

        Host.Click(item, PointerButton.Right);
        Assert.Equal([UIEventType.MouseEnter, UIEventType.RightButtonDown, UIEventType.RightButtonUp, UIEventType.RightClick], heard);

        // The pointer still lies over the item, so no second MouseEnter comes. It leaves before
        // the release, and so the item hears neither LeftButtonUp nor LeftClick.
        heard.Clear();
        Host.Press();
        Host.MovePointer(new SkiaSharp.SKPoint(2, 2));
        Host.Release();
        Host.Step();
        Assert.Equal([UIEventType.LeftButtonDown, UIEventType.MouseExit], heard);
    }
}
