using Client.Services;
using Engine.Scenes;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Server.Hosting;
using TallowmereSdk;

namespace Client.Tests.Services;

/// <summary>What is told about players, and that nothing is told without their consent.</summary>
public sealed class TrackingTests : ServiceTest
{
    /// <summary>
    /// Filled by the subscription in Open, which is made only where analytics are on.
    /// </summary>
    private readonly List<string> _events = [];

    private static RecordedTracking Recorder => (RecordedTracking)Kits.Attribution;

    [Fact]
    public void Without_consent_nobody_hears_anything()
    {
        Open(consents: false);
        Game.Stage.Add(new SceneObject("Attribution", new AppsFlyerHandler()));
        Play();
        Assert.Empty(_events);
        Assert.Empty(Recorder.Records);
        Assert.Null(((SimulatedVideos)Kits.Videos).UserId);
    }

    [Fact]
    public void Attribution_goes_on_without_the_purchases()
    {
        Open(consents: true);
        // Set before the handler joins the stage, so that it already starts without the purchases.
        Recorder.LacksPurchases = true;
        Game.Stage.Add(new SceneObject("Attribution", new AppsFlyerHandler()));
        Game.Step();
        Assert.Contains("attribution started", Recorder.Records);
    }

    [Fact]
    public void The_maker_hears_of_moments_in_the_order_of_play()
    {
        Open(consents: true);
        Play();
        // Compares the full list, so an extra event fails as well as a missing one. The video
        // gives two lines, for loading and for starting, and the error that Play reports twice
        // gives one.
        Assert.Equal(
            [
                """zone_first_time_reached {"zone_level":20}""",
                """premium_currency_gained {"amount":7,"from":"Quests"}""",
                """ad_loaded {"load_duration":"1.50"}""",
                """ad_started {"sdk":"dummy","tracking_disabled":"True"}""",
                """player_ascended {"highest_finished_zone":0,"total_hero_souls":5,"current_ascension_number":1}""",
                """runtime_error {"error_thrown":"A hero stumbled. (InvalidOperationException)","discord_enabled":false,"steam_enabled":false}""",
            ],
            _events);
        AnalyticsHandler.Stop();
        Play();
        // The same moments once more add nothing to the six after Stop.
        Assert.Equal(6, _events.Count);
    }

    [Fact]
    public void The_log_tells_of_events_that_the_server_refuses()
    {
        Open(consents: true);
        List<string> log = [];
        // Has to come after Open, because OpenGame silences the log.
        Log.WriteError = message => log.Add($"{message}");
        Server.Faults.Add("v2/events", Faults.Answer(404, ""));
        AnalyticsHandler.SendEvent("probe", immediately: true);
        WaitFor(() => log.Contains("Analytics failed. Reason: HTTP error (404)"));
    }

    [Fact]
    public void A_purchase_is_in_the_makers_books_before_it_is_counted()
    {
        Open(consents: true);
        WaitFor(() => Platform.IsStoreOpen());
        // The first purchase queues two events with this ending, first_purchase_completed and
        // in_app_purchase_completed, the second only the latter. So 2 are expected after the first
        // round and 3 after the second.
        for (int i = 0; i < 2; i++)
        {
            Platform.inAppPurchases.BeginPurchase("rubiespack240");
            Game.Run(0.3f);
            Game.Click("Pay");
            int expected = 2 + i;
            WaitFor(() => _events.Count(name => name.Contains("purchase_completed")) == expected);
            // Holds in the second round too: attribution hears of a first purchase only once.
            Assert.Single(Recorder.Records, "first_ruby_purchase");
        }
        string[] purchases = [.. _events.Where(name => name.Contains("purchase_completed"))];
        Assert.StartsWith("""first_purchase_completed {"sku":"rubiespack240","amount":4.99,"currency":"USD","amount_usd":4.99""", purchases[0]);
        Assert.StartsWith("in_app_purchase_completed", purchases[1]);
        Assert.StartsWith("in_app_purchase_completed", purchases[2]);
        Assert.Contains(Recorder.Records, record => record.StartsWith("transaction rubiespack240") && record.Contains("4.99 USD"));
    }

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void Who_leaves_the_store_is_told_with_the_price(string display)
    {
        Open(consents: true, display);
        WaitFor(() => Platform.IsStoreOpen());
        Platform.inAppPurchases.BeginPurchase("rubiespack240");
        Game.Run(0.3f);
        Game.Click("Cancel");
        // Only the start is compared, up to the price and its currency; further properties may
        // follow.
        Assert.Contains(_events, name => name.StartsWith("""purchase_canceled {"sku":"rubiespack240","amount":4.99,"currency":"USD",""", StringComparison.Ordinal));
    }

    [Fact]
    public void Each_milestone_is_told_once()
    {
        Open(consents: true);
        // One zone can pass several milestones: 90 reaches none, 600 passes 100, 250 and 500, and
        // 2500 passes 1000 and 2000. For 700 and 2600 nothing new is left.
        foreach (int level in (int[])[90, 600, 700, 2500, 2600])
            ZoneEvents.NewHighestZoneFinished(new ZoneModel { level = level });
        // Cut at the quotation marks, a record has the name of its property in piece 1 and the
        // value in piece 3.
        Assert.Equal(["100", "250", "500", "1000", "2000"], Recorder.Records.Where(record => record.StartsWith("zone_milestone"))
            .Select(record => record.Split('"')[3]));
    }

    [Fact]
    public void A_new_game_has_not_agreed_yet()
    {
        Open(consents: true);
        Game.Stage.Add(new SceneObject("Attribution", new AppsFlyerHandler()));
        Game.Step();
        // The new save holds no consent, so attribution must stop at once, without another step of
        // the game.
        SaveManager.Reset();
        Assert.Equal("attribution stopped", Recorder.Records[^1]);
    }

    private static void Play()
    {
        ZoneEvents.ZoneChunkFirstTime(new ZoneModel { level = 20 });
        UserDataEvents.RubiesAdded(7, RubiesOrigin.Quests);
        GameEvents.VideoAdStarted("shop", new() { ["secondsSinceAdRequested"] = "1.50", ["sdkName"] = "dummy" });
        GameEvents.PlayerAscended(new UserDataModel { heroSouls = 5 });
        // The same error in two frames, as a fault that comes back with each frame would be
        // reported.
        for (int frame = 0; frame < 2; frame++)
            Stage.Current.Report("A hero stumbled.", new InvalidOperationException());
    }

    private void Open(bool consents, string display = "desktop")
    {
        string[] arguments = ["--simulate-services", "--display", display];
        // This first game is only there to take the answer. The second one starts with it, as a
        // player's later games do.
        OpenGame(arguments: arguments);
        if (consents)
            Player.AcceptPrivacyPolicy();
        else
            Player.RejectPrivacyPolicy();
        CloseGame();
        OpenGame(arguments: arguments);
        // Subscribed after the start, so events that were queued while the game opened are not in
        // the list.
        if (Tallowmere.Config.Analytics is { Enabled: true })
            Tallowmere.Analytics.EventQueued += (_, queued) => _events.Add($"{queued.Event.Name} {Json.Write(queued.Event.Properties)}");
    }
}
