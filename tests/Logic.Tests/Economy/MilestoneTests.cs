/*
 * Checks which milestones the event tracker records for a given save and what is sent to the
 * server. Track plays the save, creates a tracker, lets the test act and joins the names of the
 * recorded events, so the expected texts fix both their number and their order. The last test uses
 * the tracker of Controllers instead and reads the requests that leave the machine.
 */
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Tests.Economy;

public sealed class MilestoneTests : LogicTest
{
    private const long Day = TimeFormatter.MS_IN_DAYS;

    /// <summary>
    /// Events recorded while the tracker is created are included, unless the play action clears
    /// them. With no action, they are the whole result.
    /// </summary>
    private static string Track(UserDataModel save, Action<EventTracker>? play = null)
    {
        Play(save);
        var tracker = new EventTracker();
        play?.Invoke(tracker);
        return string.Join(' ', tracker.GetEventEntries().Select(entry => entry.eventName));
    }

    /// <summary>
    /// The first number is the count of days played before today, so 4 leads to playedDay5. The
    /// second is the day of the game's life, which may run ahead when days were skipped.
    /// </summary>
    [Theory]
    [InlineData(1, 1, "")]
    [InlineData(1, 2, "playedDay2 combinedTwoDayPlayer")]
    [InlineData(3, 4, "combinedTwoDayPlayer")]
    [InlineData(4, 7, "playedDay5 returnedAfter7Days combinedTwoDayPlayer")]
    public void Days_are_counted(long daysPlayed, int today, string milestones)
    {
        // A new day has begun at noon.
        Machine.Milliseconds += 2 * TimeFormatter.MS_IN_HOUR;
        // On day 7 the creation moves back one more day, making seven full days for
        // returnedAfter7Days. The last day played is yesterday, except on day 1, where it lies
        // within today and no new day may be counted.
        var save = new UserDataModel
        {
            creationTimestamp = TestBridge.StartTime - (today - 1) * Day - (today == 7 ? Day : 0),
            lastUniqueDayPlayed = TestBridge.StartTime + TimeFormatter.MS_IN_HOUR - (today == 1 ? 0 : Day),
            numUniqueDaysPlayed = daysPlayed,
            sessionCount = 7,
        };
        Assert.Equal(milestones, Track(save));
    }

    [Fact]
    public void Every_new_zone_of_note_counts_once()
    {
        Machine.Display = DisplayKind.Phone;
        var save = new UserDataModel
        {
            creationTimestamp = TestBridge.StartTime,
            pretranscendentHighestFinishedZone = 9,
            highestFinishedZonePersist = 50,
            latestBuildLoaded = 116,
            sessionCount = 5,
            numAdsWatched = 1,
            privacyPolicyStatus = 9,
        };
        string milestones = Track(save, tracker =>
        {
            // Clearing the requests, the flag and the entries leaves only what the two zone
            // changes cause.
            Machine.Requests.Clear();
            save.combinedBeginner = false;
            tracker.ClearEventEntries();
            // The step from zone 9 to 55 passes several zones of note at once. Going to 30
            // afterwards must repeat no milestone and send no second request, or Assert.Single
            // fails.
            ZoneEvents.ZoneChanged(Controllers.zoneController.GetZoneByHeight(55, null));
            ZoneEvents.ZoneChanged(Controllers.zoneController.GetZoneByHeight(30, null));
            Assert.Single(Machine.Requests).Answer("""{"data":{"value":400}}""");
        });
        Assert.Equal("reachedZone10 reachedZone20 reachedZone30 reachedZone50 combinedBeginner midDeviceValue", milestones);
    }

    [Fact]
    public void Moments_of_play_count_until_they_are_past()
    {
        string milestones = Track(new() { creationTimestamp = TestBridge.StartTime, numAdsWatched = 5 }, _ =>
        {
            Controllers.goldController.AddGold(1000);
            Controllers.heroesController.LevelUpHero(Controllers.heroesController.GetHero(2), 1);
            GameEvents.AdWatched();
            // Two relics are granted, yet gotRelic is expected once.
            for (int i = 0; i < 2; i++)
                Controllers.itemsController.GrantAscensionItem();
            GameEvents.AdRevenueEarned(0.1234);
        });
        // The expected text ends in a space, so trimming it would break the comparison.
        Assert.Equal("leveledHero hiredSecondHero watchedAd5 gotRelic adRevenue ", milestones);
    }

    [Fact]
    public void Nothing_is_tracked_before_the_player_agrees()
    {
        // 90,061,000 ms are 25 hours, one minute and one second, or 1,501 whole minutes, the value
        // expected as label2.
        Play(new() { creationTimestamp = TestBridge.StartTime - 90_061_000, numberOfTranscensions = 2 });
        Machine.Requests.Clear();
        Controllers.tracker.LogInstall();
        Controllers.tracker.LogRevenue(99, "early");
        Assert.Empty(Machine.Requests);

        Controllers.userDataController.AcceptPrivacyPolicy();
        // Agreeing sends the install, but the revenue logged as early is dropped rather than kept
        // for later, since only one request goes out.
        Assert.Equal("gameInstall", Assert.Single(Machine.Requests).Form["cmd"]);
        Controllers.tracker.LogRevenue(99, "pack");
        var form = Machine.Requests[1].Form;
        Assert.Equal(
            ("VM1_Steam", "99", "2", "1501", "pack"),
            (form["gameName"], form["revenueCents"], form["label1"], form["label2"], form["label3"]));
    }
}
