/*
 * Checks the course of video ads and of the offerwall: when they may be shown, what they pay, and
 * that the game is restored afterwards. ShowAd accepts an ad, and the controller's Update starts
 * it once it is loaded and later cleans up after it, so tests call Update between the steps.
 * TestAd plays the part of the ad service. Waiting times are tested by moving the machine's clock
 * forward.
 */
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Tests.Economy;

public sealed class AdTests : LogicTest
{
    private const long Hour = TimeFormatter.MS_IN_HOUR;

    private readonly UserDataModel _save;

    public AdTests()
    {
        _save = Play(new() { highestFinishedZonePersist = 20, creationTimestamp = TestBridge.StartTime });
        // Videos have to be reported as available first; withdrawing this later ends a running ad.
        Ads.SetVideoAdsAvailable(true);
    }

    private static AdController Ads => Controllers.adController;

    /// <summary>
    /// Plays a video from start to end. The reward is reported twice on purpose, so totals in the
    /// tests also prove that it is paid once.
    /// </summary>
    private static TestAd Watch(AdRewardType type)
    {
        var ad = new TestAd(type);
        Assert.True(Ads.ShowAd(ad));
        Ads.Update();
        ad.EarnReward();
        ad.EarnReward();
        ad.MarkAdFinished();
        Ads.Update();
        return ad;
    }

    [Fact]
    public void A_watched_video_pays_once_and_gives_the_game_back()
    {
        Controllers.comboer.clickCombo = 7;
        // An ad that is not loaded is accepted but has to wait: the first Update must not start
        // it.
        var ad = new TestAd(AdRewardType.EventRubies) { IsLoaded = false };
        Ads.ShowAd(ad);
        Ads.Update();
        Assert.False(Ads.IsShowingAd());

        ad.IsLoaded = true;
        Ads.Update();
        Assert.True(Ads.IsShowingAd() && SettingsController.IsBackgroundModeEnabled());
        Assert.False(Controllers.audioController.music.CanPlayAudio());

        // Stands for a combo that runs out during the video. The 7 from before the ad has to come
        // back at its end.
        Controllers.comboer.clickCombo = 0;
        ad.EarnReward();
        ad.EarnReward();
        ad.MarkAdFinished();
        Ads.Update();
        // 25 rubies and one watched ad, although the reward was reported twice.
        Assert.Equal((25, 1, 7), (_save.rubies, _save.numAdsWatched, Controllers.comboer.clickCombo));
        AssertGameIsBack(ad);
    }

    [Theory]
    [InlineData("fails")]
    [InlineData("is canceled")]
    [InlineData("makes room for another")]
    [InlineData("loses its service")]
    public void An_ad_that_ends_badly_gives_the_game_back_too(string end)
    {
        var ad = new TestAd(AdRewardType.EventRubies);
        Ads.ShowAd(ad);
        Ads.Update();
        switch (end)
        {
            case "fails":
                ad.LogError("no picture");
                break;
            case "is canceled":
                ad.Cancel();
                break;
            case "makes room for another":
                // The newcomer is not loaded, so after the next Update no ad is showing and the
                // same final checks fit this case too.
                Ads.ShowAd(new TestAd(AdRewardType.BonusGold) { IsLoaded = false });
                break;
            default:
                Ads.SetVideoAdsAvailable(false);
                break;
        }
        Ads.Update();
        AssertGameIsBack(ad);
        // A reward reported after the ad has ended must pay nothing.
        if (end != "makes room for another")
            ad.EarnReward();
        // The timestamp stays 0, so a failed video does not use up the daily one.
        Assert.Equal((0, 0), (_save.rubies, _save.persistentVars.previousEventAdsTimestamp));
    }

    /// <summary>
    /// The end state shared by good and bad endings: the ad is disposed, background mode is off,
    /// and music and effects may play again. A way of ending an ad that misses one of these would
    /// leave the game silent or stuck in the background.
    /// </summary>
    private static void AssertGameIsBack(TestAd ad)
    {
        Assert.True(ad.IsDisposed);
        Assert.False(Ads.IsShowingAd() || SettingsController.IsBackgroundModeEnabled());
        Assert.True(Controllers.audioController.music.CanPlayAudio() && Controllers.audioController.sfx.CanPlayAudio());
    }

    [Fact]
    public void Five_ruby_videos_can_be_watched_in_a_row_and_come_back_by_the_hour()
    {
        for (int left = 5; left > 0; left--)
        {
            Assert.Equal(left, Ads.GetNumPermaRubyAdsRemaining());
            Watch(AdRewardType.PermaRubies);
        }
        // The sixth video is refused by the return value, not by an exception.
        Assert.False(Ads.ShowAd(new TestAd(AdRewardType.PermaRubies)));
        Machine.Milliseconds += Hour;
        Assert.Equal(1, Ads.GetNumPermaRubyAdsRemaining());
        // Videos come back one an hour, but waiting 100 hours does not save up more than five.
        Machine.Milliseconds += 100 * Hour;
        Assert.Equal(5, Ads.GetNumPermaRubyAdsRemaining());
    }

    [Fact]
    public void The_small_ruby_video_waits_behind_the_daily_one()
    {
        Assert.False(Ads.CanShowEventAdType(AdRewardType.MainScreenRubies));
        Watch(AdRewardType.EventRubies);
        Watch(AdRewardType.MainScreenRubies);
        // 25 rubies from the daily video and 10 from the small one.
        Assert.Equal(35, _save.rubies);
        Assert.False(Ads.CanShowEventAdType(AdRewardType.MainScreenRubies));
        Machine.Milliseconds += Hour;
        Assert.True(Ads.CanShowEventAdType(AdRewardType.MainScreenRubies));
        // A day after the daily video was watched it is ready again, and the small one has to step
        // back behind it, though its own hour is long over.
        Machine.Milliseconds += 23 * Hour;
        Assert.False(Ads.CanShowEventAdType(AdRewardType.MainScreenRubies));
    }

    [Fact]
    public void The_offerwall_pays_later()
    {
        Ads.MarkAdsInitialized();
        Ads.SetOfferwallAvailable(true);
        var ad = new TestAd(AdRewardType.OfferwallRubies);
        Ads.ShowAd(ad);
        Ads.Update();
        ad.EarnRewardLater();
        ad.MarkAdFinished();
        Ads.Update();
        // Closing the offerwall counts as opening it, not as watching a video, and pays nothing
        // yet.
        Assert.Equal((0, 1, 0), (_save.rubies, _save.numTimesOfferwallOpened, _save.numAdsWatched));
        Ads.GrantRewardFromAd(AdRewardType.OfferwallRubies, 80, 0);
        // Reads the stored save instead of the one in play, so the grant must have been saved at
        // once.
        Assert.Equal(80, SaveManager.Load(new()).rubies);
    }

    /// <summary>
    /// Without purchases, 3 ascensions are enough for the button in the game, and the explanation
    /// also comes up at 10 ascensions and the third start, but not at the fourth. A single purchase
    /// hides both. The shop shows the offerwall in all these cases once it is available.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, false, false)]
    [InlineData(3, 0, 1, true, false)]
    [InlineData(10, 0, 3, true, true)]
    [InlineData(10, 0, 4, true, false)]
    [InlineData(10, 1, 3, false, false)]
    public void Only_experienced_players_meet_the_offerwall_outside_of_the_shop(
        double ascensions, int purchases, long starts, bool hud, bool explanation)
    {
        (_save.numWorldResets, _save.totalInAppPurchases, _save.sessionCount) = (ascensions, purchases, starts);
        // The spending status is worked out anew here, after the save's fields were set.
        Ads.SetSpendingStatus();
        Assert.False(Ads.CanShowOfferwallInShop());
        Ads.SetOfferwallAvailable(true);
        // Outside of the shop the offerwall appears on odd calendar days only. The expectation
        // follows the day found, so the test holds on even days too.
        bool isOddDay = Ads.IsOddNumberedCalendarDay();
        Assert.Equal(
            (true, hud && isOddDay, explanation && isOddDay),
            (Ads.CanShowOfferwallInShop(), Ads.CanShowOfferwallOnHUD(), Ads.CanShowOfferwallExplanationPopup()));
    }
}
