/*
 * Drives the account screens through a headless host with clicks, keys and a controller, and
 * checks what was sent, what is shown and how the screens closed. A test that needs the server
 * sets its answer with Answer before it opens a screen. It then acts and lets the host step, so
 * that the answer is taken in before the assertions. Answer, Open, Fill, Field and the Returned
 * list come from AccountTest.
 */
using Client.Account;
using Client.Popups;
using Client.Tests.Gamepads;
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using TallowmereSdk;

namespace Client.Tests.Account;

public sealed class AccountScreenTests : AccountTest
{
    [Fact]
    public void Signing_in_leads_back_to_the_game()
    {
        var server = Answer("/login", 200, "{\"token\":\"t1\"}");
        Open(QuellanScreen.Default);
        Fill("Email", " ann@example.org ");
        Fill("Password", " secret ");
        Host.Click("Submit");
        Host.Step();

        // Single also proves that one click sent one request. The address loses the spaces around
        // it, but the password keeps them, since they may belong to it.
        var sent = server.Recorded.Single().JsonBody!;
        Assert.Equal(("ann@example.org", " secret "), ((string)sent["email"]!, (string)sent["password"]!));
        Assert.NotEmpty((string)sent["device_name"]!);
        Assert.Equal("t1", Tallowmere.AuthToken);
        Assert.Equal([AuthMethod.ClassicLogin], Returned);
        Assert.Null(Host.Stage.Find("TallowmereQuellan"));
        Assert.False(Quellan.Instance.IsOpen);
    }

    [Fact]
    public void An_account_is_made_by_keys_alone()
    {
        var server = Answer("/register", 200, "{\"token\":\"t1\"}");
        Open(QuellanScreen.Login);
        // Two steps backwards from where the focus starts reach the button that leads to
        // registration.
        Host.Tap(Key.Tab, Key.LeftShift);
        Host.Tap(Key.Tab, Key.LeftShift);
        Host.Tap(Key.Return);
        Assert.Equal(QuellanScreen.Register, Quellan.Instance.Screen);

        // No field is clicked: the focus must start in the user name, and each Tab must lead on
        // through address, password and its repetition to the terms.
        foreach (string text in (string[])["Ann the 1st!", "ann@example.org", "secret", "secret"])
        {
            Host.Type(text);
            Host.Tap(Key.Tab);
        }
        Host.Tap(Key.Return); // Ticks the terms.
        Host.Tap(Key.Tab);
        Host.Tap(Key.Return);
        Host.Step();

        var sent = server.Recorded.Single().JsonBody!;
        // "Ann the 1st!" turns into "annthe1st": capitals become small, and spaces and the
        // exclamation mark are dropped.
        Assert.Equal(("annthe1st", "secret", true), ((string)sent["username"]!, (string)sent["password_confirmation"]!, (bool)sent["terms_of_service"]!));
        Assert.Contains(Host.VisibleTexts(), text => text.Contains("ann@example.org"));
        // The screen that names the address stays until it is confirmed; the closing is recorded
        // after that.
        Host.Tap(Key.Return);
        Host.Step();
        Assert.Equal([AuthMethod.ClassicRegister], Returned);
    }

    /// <summary>
    /// The server's own message is shown for 422, with its tags as plain text. The other statuses
    /// get fixed words, even when the body holds a message, as with 429 and 503. Status 0 plays a
    /// server that cannot be reached.
    /// </summary>
    [Theory]
    [InlineData(422, "{\"message\":\"That is no <b>address</b>.\"}", "That is no <b>address</b>.")]
    [InlineData(429, "{\"message\":\"Slow down\"}", "Please wait a moment before trying again.")]
    [InlineData(503, "{\"message\":\"Service Unavailable\"}", "Our servers are under maintenance. Please try again in a few seconds.")]
    [InlineData(500, "<html>", "An unexpected error occurred. Please try again later.")]
    [InlineData(0, "", "Could not connect to the server. Please check your internet connection and try again.")]
    [InlineData(401, "", "Your session has expired. Please log in again.")]
    public void A_refusal_is_put_into_words_and_what_was_typed_stays(int status, string body, string words)
    {
        Answer("/login", status, body);
        Open(QuellanScreen.Login);
        Fill("Email", "ann");
        // Return in the address field submits the form, although the password is empty.
        Host.Tap(Key.Return);
        Host.Step();
        Assert.Contains(words, Host.VisibleTexts());
        Assert.Equal("ann", Field("Email").Text);
        Assert.True(Field("Email").IsTakingInput);
    }

    [Fact]
    public void After_a_refused_click_one_can_type_on()
    {
        Answer("/login", 422, "{\"message\":\"No\"}");
        Open(QuellanScreen.Login);
        Fill("Password", "Secre");
        Host.Tap(Key.Tab);
        Host.Step();
        Host.MovePointer(Host.Find("Submit"));
        // Time passes while the button is held and again after it is released, so the answer can
        // arrive in between.
        Host.Press();
        Host.Run(0.1f);
        Host.Release();
        Host.Run(0.1f);
        // No field is clicked after the refusal. The "t" completes "Secre" only if the focus has
        // gone back to the password by itself.
        Host.Type("t");
        Assert.Equal("Secret", Field("Password").Text);
    }

    [Fact]
    public void After_a_refusal_a_controller_can_press_the_same_button_again()
    {
        var server = Answer("/login", 503);
        // The controller's input is handled by these components, so they have to be on the stage
        // before the hand acts.
        Host.Stage.Add(new SceneObject("Updater", new InputModeManager(), new InputChecker(), new ControllerNavigator()));
        Open(QuellanScreen.Login);
        var hand = new ControllerHand(Host);
        hand.Choose("Submit");
        hand.Press(GamepadButton.South);
        // The second request proves that the selection was still on the button after the refusal,
        // as the test does not choose it again.
        Assert.Equal(2, server.Recorded.Count());
    }

    [Fact]
    public void Whoever_has_not_opened_the_mail_is_told_so()
    {
        // The reason decides here, not the status alone: it leads to another screen, and the
        // message "No" is not shown.
        Answer("/login", 403, "{\"reason\":\"auth:email-not-verified\",\"message\":\"No\"}");
        Open(QuellanScreen.Login);
        Host.Click("Submit");
        Host.Step();
        Assert.Equal(QuellanScreen.VerifyEmail, Quellan.Instance.Screen);
        Assert.DoesNotContain("No", Host.VisibleTexts());
    }

    [Fact]
    public void A_forgotten_password_is_mailed_for()
    {
        Answer("/password/email", 200, "{\"message\":\"Look into your mails.\"}");
        Open(QuellanScreen.Login);
        Host.Click("Forgot");
        // The texts are compared whole, so "Back to Vellmoor" would not pass for "Back". The two
        // labels tell the inner screen from the one that leads out to the game.
        Assert.Contains("Back", Host.VisibleTexts());
        Host.Tap(Key.Escape);
        Assert.Contains("Back to Vellmoor", Host.VisibleTexts());

        Host.Click("Forgot");
        Host.Click("Submit");
        Host.Step();
        // Login was opened, yet the mailed answer leads to the default screen, which shows the
        // server's words.
        Assert.Equal(QuellanScreen.Default, Quellan.Instance.Screen);
        Assert.Contains("Look into your mails.", Host.VisibleTexts());
    }

    [Fact]
    public void While_the_server_thinks_nothing_is_sent_twice_and_one_may_leave()
    {
        // The answer is held back until this task is completed, which keeps the screen in its
        // waiting state for as long as the test needs.
        var pause = new TaskCompletionSource();
        var server = Answer("/login", 200, "{\"token\":\"t1\"}", pause.Task);
        Open(QuellanScreen.Login);
        Host.Tap(Key.Return);
        Assert.NotNull(Host.Stage.Find("Loading"));
        Assert.Null(Host.Stage.Find("Submit"));
        // This second Return must send nothing, as the count of requests at the end shows.
        Host.Tap(Key.Return);

        Host.MovePointer(Host.Find("Back"));
        // Back is pressed twice to show that leaving is reported once.
        for (int i = 0; i < 2; i++)
        {
            Host.Press();
            Host.Release();
        }
        Host.Step();
        // The answer comes after the player has left. It must not add a ClassicLogin to the None
        // that is already recorded.
        pause.SetResult();
        Host.Run(0.1f);
        Assert.Single(server.Recorded);
        Assert.Equal([AuthMethod.None], Returned);
    }

    [Fact]
    public void A_popup_below_is_left_alone()
    {
        // The popup is opened first and given a second to appear, so that it really lies below the
        // account screens.
        Host.Stage.Add(PopupRootTemplate.Build());
        Popup.ShowMessage("Options");
        Host.Run(1);
        Open(QuellanScreen.Login);
        // Tab and Escape must reach the account screen alone: the focus moves to its password, and
        // Escape closes it while the popup stays open.
        Host.Tap(Key.Tab);
        Assert.True(Field("Password").IsTakingInput);
        Host.Tap(Key.Escape);
        Host.Step();
        Assert.Equal([AuthMethod.None], Returned);
        Assert.Equal(1, Popup.GetNumOpenPopups());
        Assert.Contains("Options", Host.VisibleTexts());
    }

    [Fact]
    public void A_user_name_can_be_mended_in_its_middle()
    {
        Open(QuellanScreen.Register);
        // The caret goes from "an|" to "a|n". "B" is made small and gives "ab|n", then "c" gives
        // "abc|n". If rewriting the text sent the caret to the end, the result would be "abnc".
        Host.Type("an");
        Host.Tap(Key.Left);
        Host.Type("B");
        Host.Type("c");
        Assert.Equal("abcn", Field("Username").Text);
    }

    [Fact]
    public void A_password_can_be_looked_at()
    {
        Open(QuellanScreen.Login);
        Fill("Password", "secret");
        Assert.True(Field("Password").IsSecret);
        Host.Click("Eye");
        Assert.False(Field("Password").IsSecret);
        // Clicking the eye must not take the focus from the password.
        Assert.True(Field("Password").IsTakingInput);
    }

    [Fact]
    public void The_screens_follow_the_language()
    {
        Open(QuellanScreen.Login);
        // The language changes while the screen is open; one step is enough for its texts to
        // follow.
        Tallowmere.Locale = "de_DE";
        Host.Step();
        Assert.Contains("Anmelden", Host.VisibleTexts());
    }

    [Fact]
    public void The_screens_open_once_and_a_handler_can_keep_them_open()
    {
        var quellan = Quellan.Instance;
        // Closing what is not open throws, and so does opening a second time.
        Assert.Throws<InvalidOperationException>(quellan.Close);
        Open(QuellanScreen.Login);
        Assert.Throws<InvalidOperationException>(() => quellan.OpenOverlay(QuellanScreen.Login));

        quellan.Returning += Refuse;
        quellan.Close();
        Assert.True(quellan.IsOpen);
        // The handler has to go before the second Close, or it would cancel that one as well.
        quellan.Returning -= Refuse;
        quellan.Close();
        Assert.False(quellan.IsOpen);

        static void Refuse(object? sender, ReturningEventArgs e) => e.Cancel = true;
    }

    [Fact]
    public void As_a_scene_they_take_the_games_place_and_give_it_back()
    {
        var scenes = Host.Stage.Scenes;
        // The scene is registered with a factory because it is built anew when the account screens
        // give its place back.
        scenes.Register("game", () => new SceneObject("Game"));
        scenes.Load("game");
        Host.Step();

        Quellan.Instance.OpenSingle(QuellanScreen.Register);
        // OpenSingle replaces the running scene instead of lying over it, so the game must be gone
        // once the change is through.
        Host.Run(1.5f);
        Assert.Null(Host.Stage.Find("game"));
        Assert.NotNull(Host.Stage.Find("Username"));

        Quellan.Instance.Close();
        Host.Run(0.1f);
        Assert.NotNull(Host.Stage.Find("game"));
        Assert.Null(Host.Stage.Find("TallowmereQuellan"));
        Assert.Equal([AuthMethod.None], Returned);
    }
}
