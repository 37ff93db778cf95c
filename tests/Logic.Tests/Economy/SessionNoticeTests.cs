/*
 * Checks which notices a player gets between sessions and at the start of one. The class is itself
 * the notification handler: its constructor registers it with the platform, and whatever the
 * controller schedules arrives as "id: seconds" in a list. The tests on scheduling compare that
 * list, while the tests on the start of a session ask the controller for its prompts after calls
 * of Start and Update.
 */
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Tests.Economy;

public sealed class SessionNoticeTests : LogicTest, INotificationHandler
{
    private readonly List<string> _scheduled = [];

    public SessionNoticeTests() => Platform.SetNotificationsHandler(this);

    private static SessionNotificationsController Notices => Controllers.sessionNotificationsController;

    /// <summary>
    /// The delay of 85680 seconds is 23 hours and 48 minutes. It is the same before and after an
    /// ascension, and switching the gold notices off leaves nothing scheduled.
    /// </summary>
    [Theory]
    [InlineData(0, true, "1: 85680")]
    [InlineData(0, false, "")]
    [InlineData(1, true, "1: 85680")]
    public void Players_are_called_back_to_their_gold(double ascensions, bool wantsNotices, string scheduled)
    {
        var save = Play(new() { cbr = true, numAscensionsThisTranscension = ascensions });
        save.persistentVars.goldNotificationsEnabled = wantsNotices;
        Notices.ScheduleMobileNotifications();
        Assert.Equal(scheduled, string.Join(", ", _scheduled));
    }

    [Fact]
    public void The_next_mercenary_to_return_and_the_next_to_die_are_announced()
    {
        // With the gold notice switched off, the list holds only what the mercenaries cause.
        Play(new() { cbr = true, numAscensionsThisTranscension = 1 }).persistentVars.goldNotificationsEnabled = false;
        // The third mercenary has 300 seconds to live on a quest of 900, so it gives the notice of
        // death after 300. Of the others the quest of 600 seconds ends first, and the later ones
        // at 900 and 1200 get no notice of their own.
        foreach ((long timeToDie, int seconds) in new[] { (10_000L, 600), (10_000L, 1200), (300L, 900), (10_000L, 900) })
        {
            var mercenary = Controllers.mercenaryController.AddRandomMercenary();
            mercenary.timeToDie = timeToDie;
            Controllers.mercenaryController.StartQuest(mercenary, MercenaryController.REWARD_TYPE_RUBIES, 1, 0, seconds, 1);
        }
        Notices.ScheduleMobileNotifications();
        Assert.Equal(["3: 300", "2: 600"], _scheduled);
    }

    /// <summary>
    /// The email prompt needs a finished zone above 80: 81 brings it, 80 does not. Patch notes show
    /// up on the phone but not on the desktop, though the read patch "1" differs from the started
    /// "2" in each case.
    /// </summary>
    [Theory]
    [InlineData(DisplayKind.Desktop, 81, false, true)]
    [InlineData(DisplayKind.Desktop, 80, false, false)]
    [InlineData(DisplayKind.Phone, 81, true, true)]
    public void Each_session_starts_with_what_is_new(DisplayKind display, int zone, bool patchNotes, bool email)
    {
        Machine.Display = display;
        Play(new() { prevLoginTimestamp = 1, latestBuildLoaded = 116, highestFinishedZonePersist = zone, readPatchNumber = "1", hasViewedGrubhollowSite = true });
        int reminders = 0;
        UIEvents.NewPromptsAvailable += () => reminders++;
        Notices.Update();
        Notices.Start("2");
        Notices.Update();
        Notices.Update();
        // Three updates around one start add up to two reminders while the email prompt is open,
        // and to none without it.
        Assert.Equal((patchNotes, email, email ? 2 : 0), (Notices.ShowPatchNotes(), Notices.PromptEmailSubscription(), reminders));
        Notices.ClearEmailSubscriptionPrompt();
        Notices.Update();
        // Once the prompt is cleared, a further update must not remind again.
        Assert.Equal(email ? 2 : 0, reminders);
    }

    /// <summary>Not even after the first ascension, when the notices begin anew.</summary>
    [Fact]
    public void Nobody_is_told_what_is_new_in_the_version_that_they_began_with()
    {
        Machine.Display = DisplayKind.Phone;
        var save = Play(new());
        for (int start = 0; start < 2; start++)
        {
            Notices.Start("2");
            Notices.Update();
            Assert.False(Notices.ShowPatchNotes());
            // The same save object is played again, so the second round meets what the first start
            // has left in it.
            Play(save);
        }
    }

    void INotificationHandler.ShowNotification(string title, string message) { }

    /// <summary>
    /// Keeps the id and the delay only, as title, message and icon play no part in these tests.
    /// </summary>
    void INotificationHandler.ScheduleNotification(string title, string message, float secondsFromNow, int notificationId, string icon) =>
        _scheduled.Add($"{notificationId}: {secondsFromNow}");

    void INotificationHandler.CancelScheduledNotifications() { }
    void INotificationHandler.RequestNotificationPermission() { }
    bool INotificationHandler.AreNotificationsSupported() => true;
    bool INotificationHandler.AreNotificationsEnabled() => true;
    NotificationPermissions INotificationHandler.GetNotificationPermissions() => NotificationPermissions.Granted;
}
