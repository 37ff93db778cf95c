using Client.Account;
using Client.App;
using Client.Clans;
using Client.Popups;
using Client.Services;
using Client.Tests.Account;
using GameScenes;
using TallowmereSdk;

namespace Client.Tests;

/// <summary>The same as <see cref="PhoneFitTests"/> for clans and accounts, which need a server.</summary>
public sealed class PhoneServiceFitTests : AccountTest
{
    /// <summary>
    /// The name, address and balance give the account screens something to lay out; other requests
    /// get an empty object.
    /// </summary>
    private const string Profile = """{"data":{"username":"ann","email":"ann@example.org","points_balance":12345}}""";

    public static TheoryData<string> Languages => PhoneFitTests.Languages;

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_screen_of_the_clans_can_be_read_and_pressed(string language)
    {
        using var town = new ClanTown();
        town.FoundClan("bob", "cleo");
        town.Join(ClanTown.Player);
        // The player joins first and is then made master of the clan, so the screens are checked
        // as a master sees them.
        town.Do("ada", "changeGuildMaster", ("newGuildMasterUid", ClanTown.Player));
        // A long message and some damage, so that the chat and the raid are not shown empty.
        town.Do("bob", "sendGuildMessage", ("message", "Has anybody seen the titan today? It looks like an angry turnip."));
        town.Do("bob", "sendTitanDamage", ("damageDone", "120"), ("levelStarted", "1"), ("levelReached", "1"));
        using var game = new GameScene(save =>
        {
            // The save callback connects the town, so the connection stands before the game is
            // running.
            town.Connect();
            ClanTown.Settle(save);
            (save.language, save.newClanRaidClassId) = (language, 2);
        }, arguments: ["--display", "phone"]);
        game.Host.Device.PixelSize = PhoneFaults.SmallestWindow;
        Popup.ShowClanPopup();
        town.Wait(game.Host);
        var clans = game.Host.Stage.FindAll<ClanPanelController>().Single();
        var faults = new List<string>();
        // The screen for disabled clans is left out, as the clans are at work here.
        foreach (var screen in ClanSubpanels.All.Where(screen => screen.id != ClanSubpanelType.ClansDisabled))
        {
            clans.ShowPanelContent(screen.id);
            town.Wait(game.Host);
            game.Host.Run(0.3f, 0.1f);
            // The popup stays the same while its content changes, so the fault needs the id of the
            // screen to tell where it was found.
            faults.AddRange(PhoneFaults.FindInPopup(game.Host).Select(fault => $"{screen.id}: {fault}"));
        }
        PhoneFaults.AssertNone(faults);
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_form_of_the_account_can_be_read_and_pressed(string language)
    {
        using var game = OpenOnPhone(language);
        var faults = new List<string>();
        foreach (var screen in (QuellanScreen[])[QuellanScreen.Login, QuellanScreen.Register, QuellanScreen.PasswordReset, QuellanScreen.VerifyEmail])
        {
            Quellan.Instance.OpenOverlay(screen);
            game.Host.Run(1.5f, 0.1f);
            // The overlay is not one of the Popup windows, so it is found by its object name and
            // FindInPopup is not used. AddRange reads the faults before Close takes the form away.
            faults.AddRange(PhoneFaults.Find(game.Host, screen.ToString(), game.Host.Find("TallowmereQuellan")));
            Quellan.Instance.Close();
            // Time to close, so that the next form doesn't open over the last one.
            game.Host.Run(0.5f, 0.1f);
        }
        PhoneFaults.AssertNone(faults);
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_popup_of_the_account_can_be_read_and_pressed(string language)
    {
        using var game = OpenOnPhone(language);
        // One game serves these actions in turn; FindInPopups closes each popup before it calls
        // the next.
        Action[] popups =
        [
            () => Popup.ShowTallowmereAccountPopup(),
            () => Popup.ShowCloudSavesPopup(),
            () => Popup.ShowCloudSaveEnterNamePopup(_ => { }, "Sunday's game"),
            () => Popup.ShowRewardsHubPopup(),
            () => Popup.ShowPendingRewardsPopup(),
            () => Popup.ShowCodeRedemptionPopup(),
            AuthHandler.ShowVerifyEmailPrompt,
        ];
        PhoneFaults.AssertNone(PhoneFaults.FindInPopups(game.Host, popups));
    }

    private static GameScene OpenOnPhone(string language)
    {
        var game = new GameScene(save => save.language = language, arguments: ["--display", "phone"]);
        game.Host.Device.PixelSize = PhoneFaults.SmallestWindow;
        Tallowmere.Initialize(new() { GameSlug = "game", Endpoint = "http://server/api", Host = SdkHost.Create(DevicePreferences.Folder) });
        Tallowmere.Locale = language;
        // A profile request matches both patterns, and the narrower one stands first. The answers
        // are in place before AuthHandler starts, so its requests can be met by them.
        TallowmereHttpClient.Fake(("*/profile", new FakeResponse(200, Profile)), ("*", new FakeResponse(200, "{}")));
        AuthHandler.Init();
        AuthHandler.Setup();
        return game;
    }
}
