/*
 * Covers the frame that popups share: stacking, closing, selection, the input context and the time
 * during which a new popup ignores presses. No GameScene is built here; the constructor sets up an
 * empty save, the game's input context and the popup root on the host of the base class. Many
 * tests depend on exact pauses: a popup marked with OpenedByItself refuses input for about half a
 * second, a question refuses a yes that comes too early, and what lies below a surprise is guarded
 * after it closes.
 */
using Client.Popups;
using Client.Ui;
using Engine.Inputs;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Saves;
using SkiaSharp;

namespace Client.Tests.Popups;

public sealed class PopupFrameTests : ClientTest
{
    /// <summary>
    /// Runs before each test. The GAME context lies at the bottom of the stack, so a count of 1
    /// means that no popup has added its own.
    /// </summary>
    public PopupFrameTests()
    {
        Play(new UserDataModel());
        InputContext.SetContext(GameContext.GAME);
        Host.Show(PopupRootTemplate.Build());
    }

    [Fact]
    public void Stacked_popups_close_one_by_one_and_only_the_top_one_reacts()
    {
        var answers = new List<string>();
        int behind = 0;
        // A hit area that fills the screen behind the popups counts the clicks that get through to
        // it.
        Host.Show(new SceneObject("Game", new HitArea()) { Box = { Anchors = Anchors.Fill } }).GetOrAdd<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => behind++);
        foreach (string question in new[] { "First?", "Second?" })
            Popup.ShowConfirmation(question, () => answers.Add(question));
        Host.Run(0.3f);

        // A point in the corner, beside both popups. The click must neither reach the game nor
        // close anything.
        Host.MovePointer(new SKPoint(20, 20));
        Host.Press();
        Host.Release();
        Host.Step();
        Assert.Equal((0, 2, GameContext.POPUP), (behind, Popup.GetNumOpenPopups(), InputContext.CurrentContext));

        Host.Tap(Key.Escape); // No.
        Assert.Null(Host.FindText("Second?"));
        // Answers the first question, now on top. The refused second one must not be among the
        // answers.
        Host.Agree();
        Assert.Equal(["First?"], answers);
        Assert.Equal((0, GameContext.GAME), (Popup.GetNumOpenPopups(), InputContext.CurrentContext));
        // The same click as before now reaches the game, so nothing invisible is left in its way.
        Host.MovePointer(new SKPoint(20, 20));
        Host.Press();
        Host.Release();
        Host.Step();
        Assert.Equal(1, behind);
    }

    /// <summary>
    /// Return presses the selected button, which is Yes for a harmless question and No for one that
    /// destroys progress.
    /// </summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void Return_says_yes_unless_that_destroys_something(bool destroysProgress, int expected)
    {
        int yes = 0;
        Popup.ShowConfirmation("Sure?", () => yes++, destroysProgress);
        Host.Run(0.6f);
        Host.Tap(Key.Return);
        Assert.Equal((expected, 0), (yes, Popup.GetNumOpenPopups()));

        Popup.ShowConfirmation("Sure?", () => yes++, destroysProgress);
        Host.Run(0.6f);
        Host.Tap(Key.Tab);
        Host.Tap(Key.Return);
        // Tab swaps the choice, so both rows end at 1: the harmless question had its yes before
        // and now gets a no, the destructive one gets its first yes here.
        Assert.Equal(1, yes);
    }

    [Fact]
    public void Return_presses_a_button_that_is_named_late_also_after_a_click_beside()
    {
        int pressed = 0;
        var button = new ButtonView();
        var popup = Popup.CreatePopup(Buttons.Primary("Go", button))!;
        Host.Run(0.3f);
        // The callback and the first selection are set when the popup is already open, and Return
        // must still find the button.
        button.SetCallback(() => pressed++);
        popup.FirstSelection = button.Object;
        Host.Tap(Key.Return);

        // A click on empty ground must not leave Return without a target. The second press brings
        // the count to 2.
        Host.MovePointer(new SKPoint(20, 20));
        Host.Press();
        Host.Release();
        Host.Step();
        Host.Tap(Key.Return);
        Assert.Equal(2, pressed);
    }

    [Fact]
    public void Who_was_typing_goes_on_when_the_message_is_closed()
    {
        var field = new TextField();
        Host.Show(new SceneObject("Field", field, new HitArea()));
        // The message opens while the field has the focus, so closing it has to give the focus
        // back.
        field.Submitted += _ => Popup.ShowMessage("Please wait.");
        field.Focus();
        Host.Tap(Key.Return);
        Host.Run(0.6f);

        // The first Return closes the message. The second is the repeat of a key held down and
        // arrives at the field again; if it submitted, another message would open.
        foreach (bool isRepeat in new[] { false, true })
        {
            Host.Send(new(InputKind.KeyPressed, Key: Key.Return, IsRepeat: isRepeat));
            Host.Run(0.6f);
        }
        // Typed without focusing again, so the letters arrive if the field got the focus back by
        // itself.
        Host.Type("Ada");
        Assert.Equal(("Ada", 0), (field.Text, Popup.GetNumOpenPopups()));
    }

    [Fact]
    public void One_question_is_answered_once()
    {
        int yes = 0;
        Popup.ShowConfirmation("Sure?", () => yes++);
        Host.Run(0.6f);
        Host.MovePointer(Host.Find("Button A"));
        // Two clicks and two presses of Return make four answers to one question. The first closes
        // it, and the other three must come to nothing.
        for (int i = 0; i < 2; i++)
        {
            Host.Press();
            Host.Release();
            Host.Send(new(InputKind.KeyPressed, Key: Key.Return));
            Host.Send(new(InputKind.KeyReleased, Key: Key.Return));
        }
        Host.Step(0.4f); // All of this waited in a frame that stalled.
        Assert.Equal((1, 0), (yes, Popup.GetNumOpenPopups()));
    }

    [Fact]
    public void A_double_click_never_answers_the_question_that_it_opened()
    {
        int yes = 0;
        Popup.ShowConfirmation("Sure?", () => yes++);
        Host.Step(2); // The frame stalls in which it opens.
        Host.Click("Button A");
        Host.Tap(Key.Return);
        // The time of the press decides, not that of the release: let go after 0.6 seconds, it
        // still does not count.
        Host.Press(); // Released in time, but begun too early.
        Host.Run(0.6f);
        Host.Release();
        Host.Step();
        Assert.Equal((0, 1), (yes, Popup.GetNumOpenPopups()));
        Host.Click("Button A");
        Assert.Equal(1, yes);

        Popup.ShowConfirmation("Sure?", () => yes++);
        Host.Step();
        // Button B, the no, is accepted after a single frame, unlike the yes above.
        Host.Click("Button B");
        Assert.Equal((1, 0), (yes, Popup.GetNumOpenPopups()));
    }

    /// <summary>
    /// Unlike a question that the player asked for, such a popup also holds back Escape. Half a
    /// second later the same click closes it.
    /// </summary>
    [Fact]
    public void A_popup_that_opens_by_itself_takes_no_press_at_first()
    {
        Popup.ShowMessage("Surprise")!.OpenedByItself();
        Host.Step();
        Host.Click("Button A");
        Host.Tap(Key.Return);
        Host.Tap(Key.Escape);
        Assert.Equal(1, Popup.GetNumOpenPopups());
        Host.Run(0.5f);
        Host.Click("Button A");
        Assert.Equal(0, Popup.GetNumOpenPopups());
    }

    [Fact]
    public void Who_clicks_on_as_in_a_fight_closes_no_trouble_unread()
    {
        // A click before the trouble appears marks the player as one who is clicking, which makes
        // the wait longer than half a second.
        Host.Click("Popups");
        SaveTrouble.Tell("The disk is full");
        Host.Step();
        ClickOn(seconds: 1);
        Assert.Equal(1, Popup.GetNumOpenPopups());
        // A pause of 0.45 seconds is enough to show that the clicking has stopped, and the next
        // click counts.
        Host.Run(0.45f);
        Host.Click("Button A");
        Assert.Equal(0, Popup.GetNumOpenPopups());

        SaveTrouble.Tell("The disk is full");
        // The wait has an upper bound: steady clicking does not close the popup within 1 second,
        // but does within 4.
        ClickOn(seconds: 4); // As a machine does all night.
        Assert.Equal(0, Popup.GetNumOpenPopups());

        void ClickOn(float seconds)
        {
            // Stops as soon as the button is gone, as there is nothing left to click then.
            for (float passed = 0; passed < seconds && Host.Stage.Find("Button A") != null; passed += 0.05f)
            {
                Host.Click("Button A");
                Host.Run(0.05f);
            }
        }
    }

    [Fact]
    public void Whoever_clicked_nothing_before_a_surprise_waits_half_a_second()
    {
        Popup.ShowMessage("Surprise")!.OpenedByItself();
        // The clicks come at about 0, 0.15, 0.3, 0.45 and 0.6 seconds. Only the last lies beyond
        // half a second and closes the popup; the earlier ones do not prolong the wait, as no
        // click came before the surprise.
        for (int i = 0; i < 5; i++)
        {
            Host.Click("Button A");
            Host.Run(0.15f);
        }
        Assert.Equal(0, Popup.GetNumOpenPopups());
    }

    [Fact]
    public void What_the_player_opens_from_a_surprise_reacts_at_once()
    {
        Popup.ShowNotification(new() { ButtonAText = "More", ButtonACallback = () => Popup.ShowMessage("Thank you") })!.OpenedByItself();
        Host.Run(0.6f);
        Host.Click("Button A");
        // The first click opened the thanks, this one closes them without any pause. The wait of a
        // surprise is not passed on to what the player opens from it.
        Host.Click("Button A");
        Assert.Equal(0, Popup.GetNumOpenPopups());
    }

    [Fact]
    public void One_press_too_many_on_a_surprise_answers_no_question_below()
    {
        int yes = 0;
        Popup.ShowConfirmation("Spend 500 rubies?", () => yes++);
        Popup.ShowMessage("Surprise")!.OpenedByItself();
        Host.Run(0.6f);
        // The first Return closes the surprise, the second comes 0.3 seconds later and meets the
        // question, which must not take it for a yes.
        for (int i = 0; i < 2; i++)
        {
            Host.Tap(Key.Return);
            Host.Run(0.3f);
        }
        Assert.Equal((0, 1), (yes, Popup.GetNumOpenPopups()));
        Host.Run(0.3f);
        // By now 0.9 seconds have passed since the surprise closed, and Return answers the
        // question.
        Host.Tap(Key.Return);
        Assert.Equal(1, yes);
    }

    [Fact]
    public void What_lay_below_a_surprise_reacts_to_fast_clicks_after_half_a_second()
    {
        Popup.ShowMessage("Thank you");
        Popup.ShowMessage("Surprise")!.OpenedByItself();
        Host.Run(0.6f);
        // The first click closes the surprise. Those 0.15, 0.3 and 0.45 seconds later are ignored,
        // and the one after 0.6 closes the message below, so fast clicks do not prolong this wait.
        for (int i = 0; i < 5; i++)
        {
            Host.Click("Button A");
            Host.Run(0.15f);
        }
        Assert.Equal(0, Popup.GetNumOpenPopups());
    }

    /// <summary>
    /// The field is tried both on the bare stage and inside a popup, since the focus returns to
    /// either once the surprise has closed.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void One_press_too_many_on_a_surprise_sends_nothing_half_written(bool isInPopup)
    {
        var sent = new List<string>();
        var field = new TextField();
        field.Submitted += sent.Add;
        var item = new SceneObject("Field", field, new HitArea());
        if (isInPopup)
            Popup.CreatePopup(item);
        else
            Host.Show(item);
        Host.Step();
        field.Focus();
        Host.Type("Night");
        Popup.ShowMessage("Surprise")!.OpenedByItself();
        Host.Run(0.6f);
        // The first Return closes the surprise. The second, 0.2 seconds later, would submit the
        // field with half a name.
        for (int i = 0; i < 2; i++)
        {
            Host.Tap(Key.Return);
            Host.Run(0.2f);
        }
        // Letters are accepted while Return is still held back, so no typing is lost.
        Host.Type(" Owls");
        Assert.Empty(sent);
        Host.Run(0.3f);
        // About 0.7 seconds after the surprise closed, Return submits the whole text once.
        Host.Tap(Key.Return);
        Assert.Equal(["Night Owls"], sent);
    }

    [Fact]
    public void Closing_all_leaves_those_that_must_be_read()
    {
        var error = Popup.ShowMessage("Your save is damaged")!;
        // The marked popup lies below the other one, so closing all has to skip it rather than
        // stop at it.
        error.doNotAutoClose = true;
        Popup.ShowMessage("Another");
        Popup.CloseAllPopups();
        Host.Step();
        Assert.Same(error, Popup.GetTopMostPopup());
        // One context belongs to the game, the other to the popup that stayed.
        Assert.Equal(2, InputContext.StackCount);
    }

    [Fact]
    public void A_lone_second_button_becomes_the_first()
    {
        int pressed = 0;
        // With button B alone, its text and callback move to button A. The closing rule of A then
        // applies to it, so the popup stays open after the press.
        Popup.ShowNotification(new() { ButtonBText = "Go", ButtonBCallback = () => pressed++, CloseOnButtonAInvoked = false });
        Host.Run(0.3f);
        Assert.Null(Host.Stage.Find("Button B"));
        Host.Click("Button A");
        Assert.Equal((1, 1), (pressed, Popup.GetNumOpenPopups()));
    }

    [Fact]
    public void Without_contents_nothing_opens()
    {
        Assert.Null(Popup.CreatePopup(null));
        // The refused popup must not leave an input context behind; the one that is counted is the
        // game's.
        Assert.Equal((0, 1), (Popup.GetNumOpenPopups(), InputContext.StackCount));
    }

    /// <summary>The cross may be refused, and the frame tells who listens when it closes.</summary>
    [Fact]
    public void The_cross_can_be_refused()
    {
        bool mayClose = false;
        int closed = 0;
        var popup = Popup.CreatePopup(new SceneObject("Clan", Labels.Title("Clan")))!;
        // The check is asked at each attempt, so changing the variable later is enough to allow
        // closing.
        popup.CloseButton.ClosePopupCheck = () => mayClose;
        popup.CloseButton.OnCloseClicked += () => closed++;
        Host.Run(0.3f);
        Host.Click("Close");
        // Escape goes through the same check as the cross. Neither raises OnCloseClicked while
        // closing is refused.
        Host.Tap(Key.Escape);
        Assert.Equal((0, 1), (closed, Popup.GetNumOpenPopups()));
        mayClose = true;
        Host.Click("Close");
        Assert.Equal((1, 0), (closed, Popup.GetNumOpenPopups()));
    }

    /// <summary>A tint without a ground of its own changes nothing.</summary>
    [Fact]
    public void Contents_can_give_their_frame_another_look()
    {
        // A colour without a sprite: the frame keeps its usual panel in white.
        var usual = Popup.CreatePopup(new SceneObject("Plain", new PopupStyleOverride { backgroundColor = SKColors.Red }))!;
        var parchment = UiPictures.Frame("tooltip");
        var styled = Popup.CreatePopup(new SceneObject("Letter", new PopupStyleOverride { backgroundSprite = parchment, closeButton = PopupStyleOverride.CloseButtonMode.Hide }))!;
        Assert.Equal((UiPictures.Frame("panel"), SKColors.White), (usual.background.Picture!, (SKColor)usual.background.Color));
        Assert.Equal((parchment, false), (styled.background.Picture!, styled.CloseButton.Object.Active));
    }

    [Fact]
    public void A_thousand_popups_leave_nothing_behind()
    {
        // Taken before the first popup, so that whatever a round leaves on the stage or on the
        // context stack shows up a thousandfold at the end.
        int before = CountObjects(Host.Stage.Root), contexts = InputContext.StackCount;
        for (int i = 0; i < 1000; i++)
        {
            // A question without a callback is allowed. Escape refuses it after one frame, so the
            // rounds need no pause.
            Popup.ShowConfirmation("Again?", null);
            Host.Step();
            Host.Tap(Key.Escape);
        }
        Host.Run(0.2f); // The picture of the last one fades.
        Assert.Equal((before, contexts, 0), (CountObjects(Host.Stage.Root), InputContext.StackCount, Popup.GetNumOpenPopups()));
    }

    /// <summary>
    /// Counts the object itself and everything below it: a parent with two childless children gives
    /// 3.
    /// </summary>
    private static int CountObjects(SceneObject item) => 1 + item.Children.Sum(CountObjects);
}
