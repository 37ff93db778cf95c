/*
 * Plays the paths of rewarded videos and of the offer wall with simulated services, which a start
 * argument puts in place. The tests open a prompt, click through it and run the host past the
 * simulated waiting times, then read the rubies, the state of the ad controller and the background
 * mode. Videos and the wall can be taken offline or slowed down to reach the failures.
 * Controllers, loaders and kits are static, hence the collection "Logic".
 */
using Client.Popups;
using Client.Services;
using Engine.Hosts;
using GameScenes;
using Logic.Gameplay;

namespace Client.Tests.Services;

/// <summary>Watches simulated videos, and visits the simulated offer wall.</summary>
[Collection("Logic")]
public sealed class AdTests : IDisposable
{
    /// <summary>
    /// The argument is what makes the casts to the simulated videos and the simulated wall below
    /// succeed.
    /// </summary>
    private readonly GameScene _game = new(arguments: ["--simulate-services"]);

    /// <summary>
    /// Gives the loaders a second to fetch their first videos; later tests count on one being
    /// there.
    /// </summary>
    public AdTests() => Host.Run(1);

    private static double Rubies => Controllers.rubiesController.GetCurrentRubies();
    private static SimulatedVideos Videos => (SimulatedVideos)Kits.Videos;
    private HeadlessHost Host => _game.Host;

    /// <summary>
    /// An empty answer clicks nothing and so watches to the end. The other two name the button that
    /// is pressed during the video.
    /// </summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("Leave early", false)]
    [InlineData("Break it", false)]
    public void A_video_pays_only_when_it_was_seen_and_always_gives_the_game_back(string answer, bool pays)
    {
        Popup.ShowPermaRubyAdPrompt();
        Host.Run(0.2f);
        Assert.NotNull(Host.FindText("5+"));
        Host.Click("Yes");
        Host.Run(0.5f);
        Assert.True(Controllers.adController.IsShowingAd());
        Assert.True(SettingsController.IsBackgroundModeEnabled());
        if (answer.Length > 0)
            Host.Click(answer);
        // Runs the full length in each case, so that a video left early would also have had the
        // time to pay.
        Host.Run(SimulatedVideos.Seconds + 0.5f);

        Assert.Equal(pays, Rubies > 0);
        Assert.False(Controllers.adController.IsShowingAd());
        Assert.False(SettingsController.IsBackgroundModeEnabled());
        Assert.Equal(pays ? 4 : 5, Controllers.adController.GetNumPermaRubyAdsRemaining());
    }

    [Fact]
    public void A_video_that_never_comes_ends_the_waiting()
    {
        // Going offline comes first: the loaded video can still be shown and used up, but none can
        // be fetched to replace it. The prompt then has nothing to play.
        Videos.IsOnline = false;
        Videos.Show(AppLovinRewardedVideoLoader.offlineProgressVideoLoader.AdUnitId); // The one that is there already.
        Host.Run(0.1f);
        Host.Click("Leave early");
        Popup.ShowOfflineGoldAdPrompt(100);
        Host.Run(0.2f);
        Host.Click("Yes");
        Host.Run(1);
        Assert.NotNull(Host.FindText("There is no ad available"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_slow_video_is_waited_for_until_the_player_leaves(bool leaves)
    {
        // Loading starts anew once the ready video is used up. The waiting adds up to 55.2 s
        // before the player may leave and to 61.2 s at the end, so the 60 s run out between the
        // two.
        Videos.SecondsToLoad = 60;
        Videos.Show(AppLovinRewardedVideoLoader.defaultVideoLoader.AdUnitId); // The one that is there already.
        Host.Run(0.1f);
        Host.Click("Leave early");
        var prompt = Popup.ShowPermaRubyAdPrompt()!;
        Host.Run(0.2f);
        Host.Click("Yes");
        Host.Run(55);
        if (leaves)
            Host.Click(prompt.CloseButton.Object);
        Host.Run(6);
        Assert.Equal((!leaves, !leaves), (Controllers.adController.IsShowingAd(), SettingsController.IsBackgroundModeEnabled()));
    }

    [Fact]
    public void Each_place_waits_for_its_own_video_and_longer_after_each_failure()
    {
        var loader = AppLovinRewardedVideoLoader.defaultVideoLoader;
        Assert.True(loader.adReady);
        Videos.IsOnline = false;
        Videos.Show(loader.AdUnitId);
        Host.Run(0.1f);
        Host.Click("Leave early"); // Which loads the next one.
        Assert.True(AppLovinRewardedVideoLoader.offlineProgressVideoLoader.adReady);
        // Counted from the click, the loader has failed by 0.7 s, loads again at 2.6 s and has
        // failed again by 3.2 s. At 6.2 s it still waits, so the second pause is longer than the
        // first; being online again, it is ready by 7.7 s. Changing the pauses or the loading time
        // means changing these runs together.
        Host.Run(0.7f);
        Assert.False(loader.adLoading);
        Host.Run(1.9f);
        Assert.True(loader.adLoading);
        Host.Run(0.6f);
        Assert.False(loader.adLoading);
        Host.Run(3);
        Assert.False(loader.adLoading);
        Videos.IsOnline = true;
        Host.Run(1.5f);
        Assert.True(loader.adReady);
    }

    [Fact]
    public void What_the_offer_wall_credits_comes_as_rubies_a_little_later()
    {
        Popup.ShowOfferwallPrompt("offerwallShop");
        Host.Run(0.2f);
        Host.Click("Yes");
        Host.Run(0.5f);
        Host.Click("Press it (30)");
        // The credit is not there after 10 s and has arrived after 16 s. The wall's balance is
        // then back at zero, so the same 30 are not paid twice.
        Host.Run(10);
        Assert.Equal(0, Rubies);
        Host.Run(6);
        Assert.Equal(30, Rubies);
        Assert.Equal(0, ((SimulatedOfferwall)Kits.Offerwall).Balance);
        Assert.False(SettingsController.IsBackgroundModeEnabled());
    }

    [Fact]
    public void What_was_spent_is_paid_when_the_answer_is_lost()
    {
        var wall = (SimulatedOfferwall)Kits.Offerwall;
        wall.Balance = 30;
        // The checker is driven by hand here, apart from the one in the game.
        using var checker = new TapjoyBalanceChecker(1, 1);
        checker.Update(1);
        Host.Step(); // The balance is known, and being spent.
        // The order matters: the wall goes offline after the spending has begun and before its
        // answer. It comes back with a balance of 0, as if the spending had worked. From the
        // missing 30 the checker has to conclude that they were spent, and pay them.
        wall.IsOnline = false;
        Host.Step();
        (wall.IsOnline, wall.Balance) = (true, 0);
        checker.Update(1);
        Host.Run(0.2f);
        Assert.Equal(30, Rubies);
    }

    /// <summary>
    /// The rows stand on both sides of two limits. The divisor jumps there, so 524 rubies give
    /// about 499 and 525 only about 467.
    /// </summary>
    [Theory]
    [InlineData(524, 1.05)]
    [InlineData(525, 1.125)]
    [InlineData(5936, 1.225)]
    [InlineData(5937, 1.325)]
    public void Larger_rewards_were_cheaper_for_advertisers(int rubies, double divisor) =>
        Assert.Equal(rubies / divisor, TapjoyBalanceChecker.CalcRevenue(rubies));

    public void Dispose() => _game.Dispose();
}
