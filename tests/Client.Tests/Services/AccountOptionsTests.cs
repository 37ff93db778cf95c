/*
 * Takes a player through the options menu and the newsletter popup with keys and clicks, against a
 * server that can be told to fail. OpenGame starts the game, the test acts through Game, and
 * WaitFor or WaitForText lets it go on until the server's answer shows. Popups lie on top of each
 * other, so a test closes the topmost with Escape and runs the game a little before it clicks on
 * what lies below.
 */
using Client.Account;
using Client.Popups;
using Engine.Inputs;
using Server.Hosting;
using TallowmereSdk;

namespace Client.Tests.Services;

public sealed class AccountOptionsTests : ServiceTest
{
    [Fact]
    public void A_player_makes_an_account_and_finds_the_cloud_saves()
    {
        OpenGame();
        Popup.ShowOptionsPopup();
        WaitForText("Login with Tallowmere");
        Game.Run(0.5f);
        Assert.Null(Game.FindText("Cloud Saves"));

        Game.Click("Auth");
        WaitFor(() => Game.Stage.Find("Login") is { Active: true });
        Game.Run(1.5f);
        Game.Click("Register");
        Game.Step();
        // Tab leads from field to field, so the order of the texts is the order of the form: name,
        // address, password and its repetition. The last Tab lands on the terms.
        foreach (string text in (string[])["ann", Email, Password, Password])
        {
            Game.Type(text);
            Game.Tap(Key.Tab);
        }
        Game.Tap(Key.Space); // The terms.
        Game.Tap(Key.Tab);
        Game.Tap(Key.Return);
        WaitFor(() => Quellan.Instance.Screen == QuellanScreen.VerifyEmail);
        Game.Tap(Key.Return);
        WaitForText("Do you want to send a new verification link"); // Once by itself, then whenever it is needed.
        Game.Run(0.5f);
        Popup.GetTopMostPopup()!.Escape();
        Game.Run(0.5f);
        Game.Click("CloudSaves");
        WaitForText("Do you want to send a new verification link");
        // Until this link is opened, the cloud saves answer with the question about the
        // verification. Afterwards the same click leads to the list.
        OpenMailedLink();

        // The menu asks anew.
        Game.Run(0.5f);
        Popup.GetTopMostPopup()!.Escape();
        Game.Run(0.5f);
        Game.Click("CloudSaves");
        WaitFor(() => Game.Stage.Find("SaveList") != null);
        Assert.NotNull(Tallowmere.AuthToken);
    }

    [Fact]
    public void Whoever_is_signed_in_stays_so_while_the_server_is_away()
    {
        OpenGame();
        Register();
        // Starts the game a second time, now with the session that Register has left behind.
        OpenGame();
        // Without a number of times the fault stays until Clear. The menu must go on showing the
        // account, and an error appears only when the player asks for the account.
        Server.Faults.Add("/profile", Faults.CutConnection);
        Popup.ShowOptionsPopup();
        WaitForText("Tallowmere Account");
        Game.Run(1);
        Assert.Null(Game.FindText("Login with Tallowmere"));

        Game.Click("Auth");
        WaitForText("Connection Error");
        Popup.GetTopMostPopup()!.Escape();
        Game.Run(0.5f);

        Server.Faults.Clear();
        Game.Click("Auth");
        WaitForText("Logout");
    }

    [Fact]
    public void Only_who_gets_the_newsletter_is_thanked()
    {
        OpenGame();
        Popup.ShowEmailSubscriptionPrompt();
        Game.Run(0.5f);
        Game.Send(new(InputKind.TextTyped, Text: "\"ann lee\"@example.org")); // In the same frame as the key.
        Game.Tap(Key.Return);
        WaitForText("Please enter a valid email address.");
        Popup.GetTopMostPopup()!.Escape();
        Game.Run(0.5f);

        // Selects the refused address, so that typing replaces it.
        Game.Tap(Key.A, Key.LeftControl);
        Game.Type(Email);
        // Cuts just the first request. The address stays in the field, and Submit can send it
        // again without typing.
        Server.Faults.Add("/survey", Faults.CutConnection, times: 1);
        Game.Tap(Key.Return);
        WaitForText("Connection Error");
        Popup.GetTopMostPopup()!.Escape();
        Game.Run(0.5f);

        Game.Click("Submit");
        WaitForText("Thanks for signing up!");
        // One open popup means that the thanks have replaced the form.
        Assert.Equal((Email, 1), (Player.GetSubscribedEmail(), Popup.GetNumOpenPopups()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_closes_the_newsletter_popup_is_thanked_for_the_address_on_its_way(bool opensItAgain)
    {
        OpenGame();
        // Delays the first request only, so that the form is closed before its answer comes.
        Server.Faults.Add("/survey", Faults.Slow(TimeSpan.FromSeconds(1)), times: 1);
        Popup.ShowEmailSubscriptionPrompt();
        Game.Run(0.5f);
        Game.Type(Email);
        Game.Tap(Key.Return);
        Popup.GetTopMostPopup()!.Escape();
        Game.Run(0.5f);

        if (opensItAgain)
        {
            Popup.ShowEmailSubscriptionPrompt();
            Game.Run(0.5f);
            // A second address sent after the first. The stored address must still be the first
            // one, with a single popup left open.
            Game.Type("bob@example.org");
            Game.Tap(Key.Return);
        }
        WaitForText("Thanks for signing up!");
        Assert.Equal((Email, 1), (Player.GetSubscribedEmail(), Popup.GetNumOpenPopups()));
    }
}
