/*
 * Checks what the rules ask of the machine beneath them: exports, notifications, the display,
 * purchases, the frame clock, content files, addresses and patch notes. Most tests go through the
 * static Platform, behind which LogicTest has installed Machine; some put a FileBridge in its
 * place or use one directly. FillIn starts afresh with edited settings, so that addresses are read
 * from them.
 */
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Tests.Machine;

public class PlatformTests : LogicTest
{
    /// <summary>
    /// The running game's save. Changing a setting here is how the tests speak for the player.
    /// </summary>
    private readonly UserDataModel _save;

    public PlatformTests() => _save = Play(new UserDataModel());

    [Fact]
    public void Exports_are_dated_when_the_player_wants_it()
    {
        _save.appendTimestampToFiles = false;
        Platform.ExportAscensionsCSV("");
        _save.appendTimestampToFiles = true;
        Platform.ExportTranscensionsCSV("");

        Assert.Contains("ascensions.csv", Machine.Exports);
        // Year, month and day, then six digits of time with am or pm.
        Assert.Matches(@"^transcensions_\d{4}_\d\d_\d\d_\d{6}[ap]m\.csv$", Machine.Exports.Keys.Last());
    }

    [Fact]
    public void Notifications_are_shown_to_players_who_want_them()
    {
        var handler = new Notifications();
        Platform.SetNotificationsHandler(handler);

        _save.showNotifications = false;
        Platform.ShowNotification("a", "");
        _save.showNotifications = true;
        Platform.ShowNotification("b", "");
        // Only the second one gets through; the first was refused by the setting.
        Assert.Equal(["b"], handler.Shown);

        Platform.ScheduleNotification("c", "", 1, 1, "");
        Assert.Equal(1, Platform.GetScheduledNotificationCount());
        // The handler below throws when it is told to cancel. The count has to fall to zero all
        // the same.
        Platform.CancelScheduledNotifications();
        Assert.Equal(0, Platform.GetScheduledNotificationCount());
    }

    [Theory]
    [InlineData("", false, false, true)]
    [InlineData("desktop", false, false, true)]
    [InlineData("web", false, true, true)]
    [InlineData("phone", true, false, false)]
    public void The_display_is_chosen_at_the_start(string display, bool isPhone, bool isWeb, bool offersEmail)
    {
        // Takes the place of the test machine, because here the launch arguments are to decide.
        Platform.Install(new FileBridge(new LaunchArguments("--debug", "--display", display), new HostServices()));

        // The last two stay true in every case: the option changes how the game is shown, not the
        // hardware or the debug mode. Without a value the display is that of a desktop.
        Assert.Equal(
            (isPhone, isWeb, offersEmail, true, true),
            (Platform.IsMobileDisplay(), Platform.IsWebDisplay(), Platform.CanShowEmailSubscriptionPopup(),
                Platform.IsDesktopHardware(), Platform.IsDebugMode()));
    }

    [Fact]
    public void What_stands_in_for_a_store_is_ready_but_sells_nothing()
    {
        Platform.SetInAppPurchaseHandler(null);
        // With no handler given there is still an object to ask, and it calls itself active. The
        // store opens only in debug mode.
        Assert.Equal((true, false), (Platform.inAppPurchases.IsActive(), Platform.IsStoreOpen()));
        Machine.Debug = true;
        Assert.True(Platform.IsStoreOpen());
    }

    [Fact]
    public void The_frame_clock_stands_still_within_a_frame()
    {
        long now = 5;
        // The clock reads the variable itself, so each new value of it moves the machine's time.
        var clock = new FrameClock(() => now);
        now = 20;
        Assert.Equal(5, clock.Milliseconds);
        clock.Refresh();
        Assert.Equal(20, clock.Milliseconds);
        now = 30;
        SettingsController.EnableBackgroundMode();
        // Background mode brings the clock up to date without a Refresh here. Otherwise the pause
        // would be counted from 20 instead of 30.
        Assert.Equal(30, clock.Milliseconds);
    }

    [Fact]
    public void Left_alone_the_frame_clock_goes_by_the_machine()
    {
        var clock = new FrameClock();
        Thread.Sleep(50);
        clock.Refresh();
        // The lower bound is a millisecond short of the sleep, for rounding; the upper one leaves
        // room for a very busy machine.
        Assert.InRange(clock.Milliseconds, 49, 30_000);
    }

    [Fact]
    public void A_missing_file_of_the_content_reads_as_nothing()
    {
        var bridge = new FileBridge(new LaunchArguments(), new HostServices());

        Assert.Equal("", bridge.GetFileContent(bridge.GetTranslationFilePath("xx_XX")));
        // Tables answer null where plain files answer with an empty text, so callers must tell the
        // two apart.
        Assert.Null(bridge.GetStaticDataJson("nothing.json"));
        // A file that exists, to show that the others are not empty merely because the bridge
        // looks in the wrong folder.
        Assert.NotEqual("", bridge.GetFileContent("settings.jsonc"));
    }

    [Fact]
    public void Addresses_come_from_the_deployment()
    {
        Assert.Equal(("", ""), (URLs.TIMESTAMP_URL, URLs.APP_STORE_URL));

        FillIn(settings => settings
            .Replace("\"saves\": \"\"", "\"saves\": \"https://saves.example/\"")
            .Replace("\"statistics\": \"\"", "\"statistics\": \"https://stats.example\"")
            .Replace("\"url\": \"\"", "\"url\": \"https://store.example/?id=1\""));

        // The address was filled in with a slash at its end, the one for statistics without. Both
        // must come out with exactly one.
        Assert.Equal("https://saves.example/timestamp.php", URLs.TIMESTAMP_URL);
        // The shop's address travels as a parameter, so its own colon, slashes and question mark
        // are escaped. Only the beginning is compared, as more parameters follow.
        Assert.StartsWith("https://stats.example/redirect.php?url=https%3A%2F%2Fstore.example%2F%3Fid%3D1&cmd=pageVisit&", URLs.APP_STORE_URL);
    }

    [Fact]
    public void A_friends_server_has_clans_but_no_survey()
    {
        Restart();
        Platform.Install(new FileBridge(new LaunchArguments("--server", "https://play.example"), new HostServices()));

        // The one address given at the launch leads to the clans in a folder of their own, while
        // the survey stays empty.
        Assert.Equal(("https://play.example/clans/", ""), (URLs.GUILD_URL, URLs.SURVEY_URL));
    }

    [Theory]
    [InlineData("\"clans\": \"\"", "\"clans\": \"https://play.example\"", null)]
    [InlineData("\"clans\": \"\"", "\"clans\": \"play.example\"", "\"play.example\" is no server's address")]
    [InlineData("\"clans\": \"\"", "\"clan\": \"\"", "knows no server \"clan\"")]
    [InlineData("\"clans\": \"\",", "\"clans\": \"\"", "invalid after a value")]
    [InlineData("\"supportEmail\": \"\"", "\"supportEmail\": null", "'supportEmail'")]
    public void Whoever_fills_in_the_settings_hears_of_a_mistake(string empty, string filled, string? fault)
    {
        // Replace does nothing if it doesn't find the text, so each case must match the settings
        // file to the letter, spaces included.
        FillIn(settings => settings.Replace(empty, filled));

        if (fault == null)
            Assert.Null(Deployment.FindFault());
        else
            Assert.Contains(fault, Deployment.FindFault());
    }

    [Fact]
    public void Addresses_that_the_settings_leave_out_are_empty()
    {
        // Two entries are removed together with their commas, which keeps the rest readable, and
        // one is null. All three must count as empty, not as mistakes.
        FillIn(settings => settings
            .Replace("\"clans\": \"\",", "")
            .Replace("\"website\": \"\"", "\"website\": null")
            .Replace("\"chat\": \"\",", ""));

        Assert.Null(Deployment.FindFault());
        Assert.Equal(("", "", ""), (URLs.GUILD_URL, URLs.PRIVACY_POLICY_URL, URLs.DISCORD_URL));
    }

    [Fact]
    public void Patch_notes_leave_out_what_is_for_other_platforms()
    {
        StaticData.BuildTable<PatchNotesData>(
            """[{"id": 1, "version": "", "date": "May", "notes": ["[Web] Faster", "[web][ios] Never", "", "[steam] Store", "All"]}]""",
            false, null, false);
        Machine.Display = DisplayKind.Web;

        // A note is shown if its tags fit the display, and the tag is cut off. Case doesn't
        // matter, a second tag for another platform rules the note out, and empty notes are
        // dropped.
        string[] expected = ["<color=#0066ff>v1.2.3 Patch Notes - May</color>\n\nFaster\n\nAll\n"];
        Assert.Equal(expected, PatchNotes.GetPatchNotes());
        // Asked again, because cutting off the tags must not change the outcome of a later call.
        Assert.Equal(expected, PatchNotes.GetPatchNotes());
    }

    /// <summary>
    /// Starts the process anew with a changed copy of the settings. Clock, tables and controllers
    /// are not set up again, so tests that use it can't count on a running game.
    /// </summary>
    private void FillIn(Func<string, string> change)
    {
        // Read before the restart, then laid over the file in Machine, which Restart installs
        // again.
        string settings = Platform.GetFileContent("settings.jsonc");
        Restart();
        Machine.Content["settings.jsonc"] = change(settings);
    }

    private sealed class Notifications : INotificationHandler
    {
        public List<string> Shown { get; } = [];

        public bool AreNotificationsSupported() => true;
        public bool AreNotificationsEnabled() => true;
        public void RequestNotificationPermission() { }
        public void ShowNotification(string title, string message) => Shown.Add(title);
        public void ScheduleNotification(string title, string message, float secondsFromNow, int notificationId, string icon) { }
        /// <summary>
        /// Throws on purpose, to show that a failing handler doesn't stop the cancelling.
        /// </summary>
        public void CancelScheduledNotifications() => throw new InvalidOperationException();
        public NotificationPermissions GetNotificationPermissions() => NotificationPermissions.Granted;
    }
}
