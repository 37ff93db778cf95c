/*
 * Tests signing in and out against a server whose answers can be broken, from the calls of
 * AuthHandler up to the popups. Listen registers callbacks that write each outcome into one list,
 * so the tests can check what a screen was told, in which order and how often. Requests run while
 * the game is stepped: WaitFor and Wait let it go on until an outcome is there. The token and the
 * user are static state that the tests also change directly.
 */
using Client.Account;
using Client.Popups;
using Client.Services;
using TallowmereSdk;

namespace Client.Tests.Services;

public sealed class AuthTests : ServiceTest
{
    /// <summary>
    /// The outcomes in the order in which they were told: a user's name, "nobody", "left", or the
    /// text of a message.
    /// </summary>
    private readonly List<string> _told = [];

    [Fact]
    public void A_screen_hears_of_each_outcome_that_it_asked_for()
    {
        OpenGame();
        Listen(); // Before there is a session: the first call asks by itself.
        WaitFor(() => _told.Count == 1);

        Register();
        AuthHandler.RetrieveUserProfile();
        WaitFor(() => _told.Count == 2);
        Assert.True(AuthHandler.IsLoggedIn());
        Wait(AuthHandler.RetrieveUserProfileAsync()); // A second login is told to who asks again.
        AuthHandler.Logout();
        WaitFor(() => _told.Count == 3);
        // The exact list also shows that the awaited call above told the screen nothing, though
        // the player was signed in.
        Assert.Equal(["nobody", "ann", "left"], _told);
        Assert.Null(AuthHandler.user);

        Listen();
        AuthHandler.RetrieveUserProfile();
        AuthHandler.RetrieveUserProfile();
        WaitFor(() => _told.Count == 5);
        Assert.Equal(["nobody", "nobody"], _told[3..]);
    }

    [Fact]
    public void The_end_of_an_old_session_does_not_end_the_new_one()
    {
        OpenGame();
        Register();
        Listen();
        WaitFor(() => AuthHandler.IsLoggedIn());
        string? token = Tallowmere.AuthToken;
        // The request leaves with the expired token, and the good one is back before the answer is
        // handled. The refusal then concerns a token that is no longer in use, and must not end
        // the session.
        Tallowmere.AuthToken = "expired";
        var refused = AuthHandler.RetrieveUserProfileAsync();
        Tallowmere.AuthToken = token;
        Wait(refused);
        Assert.True(AuthHandler.IsLoggedIn());

        // This fault stays for both of the next requests. Only what happens to the token meanwhile
        // differs: another token keeps the player signed in, no token signs the player out.
        Server.Faults.Add("/profile", global::Server.Hosting.Faults.Answer(500));
        var failed = AuthHandler.RetrieveUserProfileAsync();
        Tallowmere.AuthToken = "another";
        Wait(failed);
        Assert.True(AuthHandler.IsLoggedIn());

        failed = AuthHandler.RetrieveUserProfileAsync();
        Tallowmere.AuthToken = null; // The server has refused something else.
        Wait(failed);
        Assert.False(AuthHandler.IsLoggedIn());
    }

    [Fact]
    public void Whoever_leaves_an_account_that_the_server_has_left_already_hears_of_no_error()
    {
        OpenGame();
        Register();
        Listen();
        WaitFor(() => _told.Count == 1);
        // 401 says that the server knows no such session. For a logout that is as good as success,
        // so "left" is told and no message.
        Server.Faults.Add("/logout", global::Server.Hosting.Faults.Answer(401));
        AuthHandler.Logout();
        WaitFor(() => _told.Count == 2);
        Assert.Equal(["ann", "left"], _told);
    }

    [Fact]
    public void Whoever_closes_the_window_after_leaving_the_account_is_signed_out_even_if_the_server_is_gone()
    {
        OpenGame();
        Register();
        // Nobody waits for this logout. The connection is cut and the game closed at once, yet the
        // next start must find no session.
        AuthHandler.Logout();
        Server.Faults.Add("", global::Server.Hosting.Faults.CutConnection);
        CloseGame();
        Server.Faults.Clear();
        OpenGame();
        Assert.False(CloudBackupService.HasSession());
    }

    [Fact]
    public void The_account_is_shown_and_left_by_its_popup()
    {
        OpenGame();
        Register();
        Listen();
        WaitFor(() => _told.Count == 1);
        Popup.ShowTallowmereAccountPopup();
        WaitForText("0 pts.");
        AuthHandler.OpenEditProfileLink();
        Assert.StartsWith(Server.Address, Game.Device.Opened.Single());

        // The first logout fails with the server's own message, and the account popup stays open
        // for a second try. That one succeeds, closes the popup and removes the token.
        Server.Faults.Add("/logout", global::Server.Hosting.Faults.Answer(503, """{"message":"Back at noon."}"""), times: 1);
        Game.Run(0.5f);
        Game.Click("Logout");
        WaitForText("Back at noon.");
        Popup.GetTopMostPopup()!.Escape();
        Game.Run(0.1f);
        Game.Click("Logout");
        WaitFor(() => Popup.GetNumOpenPopups() == 0);
        Assert.Null(Tallowmere.AuthToken);
    }

    [Fact]
    public void The_server_is_read_in_the_players_language()
    {
        OpenGame();
        Player.SetLanguage("de-de");
        Quellan.Instance.OpenOverlay(QuellanScreen.Login);
        Game.Run(1.5f);
        // Sends the empty form. The reply has to be in German, as do the two further down, so each
        // request has to carry the language.
        Game.Click("Submit");
        WaitForText("Die E-Mail-Adresse oder das Passwort stimmt nicht.");

        Game.Click("Forgot");
        Game.Click("Email");
        Game.Type(Email);
        Game.Click("Submit");
        WaitForText("Wenn es zu dieser Adresse ein Konto gibt, ist eine Mail unterwegs.");
        Quellan.Instance.Close();

        Popup.ShowCodeRedemptionPopup();
        Game.Run(0.5f);
        CouponsHandler.RedeemCode("NONE");
        WaitForText("Diesen Code gibt es nicht.");
    }

    [Theory]
    [InlineData("https://example.org/a?b=c", true)]
    [InlineData("HTTPS://example.org", true)]
    [InlineData("http://127.0.0.1:8787/profile", true)]
    [InlineData("http://example.org", false)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("steam://run/1", false)]
    [InlineData(null, false)]
    public void Only_safe_links_of_a_server_open(string? link, bool isOpened)
    {
        Assert.Equal(isOpened, WebLinks.Open(link));
        // A refused link must not reach the device at all, whatever Open returns.
        Assert.Equal(isOpened ? 1 : 0, Host.Device.Opened.Count);
    }

    /// <summary>
    /// Init comes before Setup, so that each call starts over with the callbacks given here. The
    /// list itself is kept, which is why a later part of a test compares only the entries after
    /// those it already had.
    /// </summary>
    private void Listen()
    {
        AuthHandler.Init();
        AuthHandler.Setup(user => _told.Add(user.Username), _told.Add, () => _told.Add("nobody"), () => _told.Add("left"), _told.Add);
    }
}
