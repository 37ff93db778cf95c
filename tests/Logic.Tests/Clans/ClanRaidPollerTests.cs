/*
 * Pins how often the clan raid poller asks the server and what it notifies the player of, on a
 * simulated clock. Wait moves the machine's and the server's clocks together and then calls the
 * poller's Update once, so a single long Wait is a single chance to poll. The class is its own
 * notification handler and collects titles in _notifications, which the second test compares as a
 * whole list, so a repeated notice fails it.
 */
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Tests.Clans;

public sealed class ClanRaidPollerTests : ClanServerTest, INotificationHandler
{
    private readonly List<string> _notifications = [];

    [Fact]
    public void It_asks_rarely_and_never_while_the_player_looks()
    {
        Found(Ada);
        Wait(TimeSpan.FromMinutes(15));
        int before = Machine.Requests.Count;
        for (int i = 0; i < 60; i++)
            Wait(TimeSpan.FromMinutes(1));
        // A poll sends five requests and is due every 15 minutes: 60 minutes give 4 polls, and 4 ×
        // 5 = 20.
        Assert.Equal(20, Machine.Requests.Count - before);

        Controllers.clanRaidPoller.LogClanUIOpen();
        Wait(TimeSpan.FromHours(1));
        Assert.Equal(20, Machine.Requests.Count - before);
        Controllers.clanRaidPoller.LogClanUIClosed();
        Wait(TimeSpan.FromMinutes(14));
        // The hour with the window open is not made up for at closing. A full quarter of an hour
        // passes first, then one poll brings 20 to 25.
        Assert.Equal(20, Machine.Requests.Count - before);
        Wait(TimeSpan.FromMinutes(1));
        Assert.Equal(25, Machine.Requests.Count - before);
    }

    [Fact]
    public void It_tells_once_that_the_titan_is_dead_and_that_the_day_ends()
    {
        Platform.SetNotificationsHandler(this);
        Ada.showNotifications = true;
        Found(Ada);
        Wait(TimeSpan.FromMinutes(15));
        Assert.False(Controllers.clanRaidPoller.HasPendingRaidRewards());

        var fight = FightModel.GetTitanModel(1, false, false);
        (fight.damageDone, fight.curLevel) = (1000, 2);
        Do(() => Clan.FinishRaid(fight));
        // Two chances to poll after the titan's death, of which only one may notify.
        Wait(TimeSpan.FromMinutes(15));
        Wait(TimeSpan.FromMinutes(15));
        Assert.Equal(["Collect your Legacy Raid rewards!"], _notifications);
        Assert.True(Controllers.clanRaidPoller.HasPendingLegacyRaidRewards());
        Assert.True(Controllers.clanRaidPoller.HasPendingRaidRewards());

        // Through the quarters of the last hour but one.
        Wait(TimeSpan.FromHours(10.25));
        for (int i = 0; i < 3; i++)
            Wait(TimeSpan.FromMinutes(15));
        Assert.Equal(["Collect your Legacy Raid rewards!", "Finish your raid!"], _notifications);

        // Another game on the same machine has earned nothing.
        TurnTo(Bob);
        Assert.False(Controllers.clanRaidPoller.HasPendingRaidRewards());
    }

    /// <summary>
    /// Keeps the title alone; the message goes unchecked.
    /// </summary>
    void INotificationHandler.ShowNotification(string title, string message) => _notifications.Add(title);
    bool INotificationHandler.AreNotificationsSupported() => true;
    bool INotificationHandler.AreNotificationsEnabled() => true;
    void INotificationHandler.RequestNotificationPermission() { }
    NotificationPermissions INotificationHandler.GetNotificationPermissions() => default;
    void INotificationHandler.ScheduleNotification(string title, string message, float secondsFromNow, int notificationId, string icon) { }
    void INotificationHandler.CancelScheduledNotifications() { }
}
