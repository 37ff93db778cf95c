/*
 * Checks the special offers from the server's answer to the granted purchase. The constructor
 * switches offers on before it plays a new save, then notes the loaded and cleared events. Load
 * forces a request and answers the newest one with JSON that is mostly built by Answer.
 * ProcessInAppPurchaseReward then plays the store's part and reports a payment. StartAgain
 * rebuilds the game from the written save, for purchases that outlive a restart.
 */
using Logic.Content;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Tests.Economy;

public sealed class OfferTests : LogicTest
{
    private const long StartSeconds = TestBridge.StartTime / 1000;

    private readonly UserDataModel _save;
    private readonly List<string> _events = [];

    public OfferTests()
    {
        Machine.HasOffers = true;
        _save = Play(new());
        GameEvents.NewOfferLoaded += () => _events.Add("loaded");
        GameEvents.OfferCleared += () => _events.Add("cleared");
        // The list of the store's products.
        Machine.Requests.Clear();
    }

    private static OffersController Offers => Controllers.offersController;

    /// <summary>
    /// Three dollar signs make triple braces the placeholders, so that single braces stay JSON. The
    /// spaces between the closing braces keep them from being read as part of a placeholder. By
    /// default the offer began 60 seconds ago and lasts an hour.
    /// </summary>
    private static string Answer(string rewards, string id = "1", long wait = 0, long start = StartSeconds - 60, string sku = "pack") =>
        $$$"""
        {"data":{"success":true,"nextOfferAvailable":{{{wait}}},"offer":{"price":499,"duration":3600,"startTime":{{{start}}},
        "id":"{{{id}}}","sku":"{{{sku}}}","name":"A pack","valueDescription":"Much","rewards":{{{rewards}}} } } }
        """;

    /// <summary>
    /// The request made by ForceOffer has to be the newest one, because the answer goes to the last
    /// in the list.
    /// </summary>
    private void Load(string answer)
    {
        Offers.ForceOffer();
        Machine.Requests[^1].Answer(answer);
    }

    [Fact]
    public void An_offer_comes_counts_down_sells_and_is_gone()
    {
        Offers.Update();
        Machine.Requests[^1].Answer(Answer("""{"ruby":1200,"3relics":1,"2xdamage":1,"timelapse":7,"titanFight":3}"""));
        // Accepting the offer sends a further request, for translations, which is now the last. A
        // text missing from the answer, such as Much, comes back unchanged.
        Machine.Requests[^1].Answer("""{"data":{"translatedText":{"A pack":"Ein Paket"}}}""");
        Assert.Equal(("Ein Paket", "Much"), (Offers.GetTranslation("A pack"), Offers.GetTranslation("Much")));
        Assert.True(Offers.HasActiveOffer());
        // 3,600 seconds of duration less the 60 that have already passed.
        Assert.Equal(3540, Offers.GetSecondsUntilCurrentOfferExpires());
        Assert.Null(Offers.GetOfferWithMatchingSKU("another product"));

        _save.paidForRubyMultiplier = true;
        // 1,200 rubies come from the offer itself, 300 replace three titan fights at 100 each, and
        // the remaining 500 replace the damage, which makes 2,000.
        Assert.True(Controllers.shopPurchaseController.ProcessInAppPurchaseReward("pack", "t"));
        // The player has bought the damage for rubies in the meantime, and has no titan to fight.
        Assert.Equal((2000, 3, 1), (_save.rubies, _save.items.items.Count, _save.totalInAppPurchases));
        Assert.Equal(7, Controllers.timelapseController.GetNumTimelapseHoursRecentlyPurchased());
        Assert.Equal((499u, "pack"), (_save.purchaseHistory.purchases[0].priceUsdCents, _save.purchaseHistory.purchases[0].sku));
        Assert.Equal(["loaded", "cleared"], _events);
        Assert.Contains("\"eventKey\":\"purchase\"", Machine.Requests[^1].Form["eventData"]);
        Assert.False(Offers.HasActiveOffer());
    }

    /// <summary>Neither can be saved up, and with the rubies the player buys them when they are of use.</summary>
    [Theory]
    [InlineData(false, false, 260)]
    [InlineData(true, false, 160)]
    [InlineData(true, true, 130)]
    public void Only_the_fight_and_the_quests_that_the_player_could_buy_now_are_not_paid_out(bool waitsForFight, bool hasSeenQuests, double rubies)
    {
        // A guild and a raid for today have to be loaded before a titan fight can be of use to the
        // player.
        Controllers.guildController.LoadGuildInfo(null);
        Machine.Requests[^1].Answer("""{"success":true,"result":{"guild":{},"user":{}}}""");
        Controllers.guildController.LoadTodaysLegacyRaidInfo(null);
        Machine.Requests[^1].Answer("""{"success":true,"result":{"raid":{"level":1}}}""");
        if (waitsForFight)
            _save.lastRaidTimestamp = TestBridge.StartTime;
        // Asking for the quests creates them, and only then is there something to replace.
        if (hasSeenQuests)
            Controllers.mercenaryController.GetAvailableQuests();
        Load(Answer("""{"titanFight":2,"rerollQuestsForMerc":2}"""));
        Assert.True(Controllers.shopPurchaseController.ProcessInAppPurchaseReward("pack", "t"));
        Assert.Equal(rubies, _save.rubies);
    }

    /// <summary>
    /// One reward that cannot be given rejects the whole offer, even next to a valid one such as
    /// 100 rubies.
    /// </summary>
    [Theory]
    [InlineData("{}")]
    [InlineData("""{"ruby":-5}""")]
    [InlineData("""{"ruby":100,"relic":1e9}""")]
    [InlineData("""{"ruby":100,"goldpack1":1}""")]
    [InlineData("""{"reviveMerc":1}""")]
    [InlineData("""{"relic":0.5}""")]
    [InlineData("""{"ruby":500}""", "rubiespack240")] // The buyer would get the 240 of the shop.
    public void What_nobody_can_give_is_never_offered(string rewards, string sku = "pack")
    {
        Load(Answer(rewards, sku: sku));
        Assert.Null(Offers.GetCurrentOffer());
        Assert.Empty(Offers.GetLoadedOffers());
    }

    /// <summary>
    /// 2.5 becoming 2 rules out rounding halves up, and 3.5 becoming 4 rules out cutting off the
    /// fraction.
    /// </summary>
    [Theory]
    [InlineData("2.5", 2)]
    [InlineData("3.5", 4)]
    public void Halves_are_rounded_to_the_even_number(string amount, double rubies)
    {
        Load(Answer($$"""{"ruby":{{amount}}}"""));
        Assert.True(Controllers.shopPurchaseController.ProcessInAppPurchaseReward("pack", "t"));
        Assert.Equal(rubies, _save.rubies);
    }

    [Fact]
    public void An_offer_being_bought_is_granted_as_it_was_however_late()
    {
        Load(Answer("""{"ruby":100}"""));
        Offers.BeginPurchase("pack");
        // Two hours are longer than the offer's one, so it has expired before the payment is
        // reported.
        Machine.Milliseconds += 2 * TimeFormatter.MS_IN_HOUR;

        var save = StartAgain();
        // The new offer has the same product but another id, and starts at the present moment. The
        // payment must still bring the 100 rubies of the old offer and leave the new one standing.
        Load(Answer("""{"ruby":7}""", id: "2", start: StartSeconds + 7200));
        Assert.True(Controllers.shopPurchaseController.ProcessInAppPurchaseReward("pack", "t"));
        Assert.Equal((100, "2"), (save.rubies, Offers.GetCurrentOffer()?.id));
        Assert.Empty(save.offers.offersBeingBought);
    }

    /// <summary>
    /// Each row puts something between the start of a purchase and its payment. Buying twice must
    /// pay twice, while cancelling takes back only one of the two. A reset or an import must carry
    /// over the waiting purchase.
    /// </summary>
    [Theory]
    [InlineData("buy it again", 200)]
    [InlineData("buy it again and cancel", 100)]
    [InlineData("reset", 100)]
    [InlineData("import a game from before", 100)]
    [InlineData("import a game that waits, too", 100)]
    public void A_payment_that_is_told_late_is_granted_whatever_happens_before(string meanwhile, double expected)
    {
        // Taken before the offer is loaded, so this game knows nothing of the purchase. The other
        // import row uses a game that contains the same purchase, which must not be granted or
        // kept twice.
        string before = SaveManager.GetSaveData();
        Load(Answer("""{"ruby":100}"""));
        Offers.BeginPurchase("pack");
        switch (meanwhile)
        {
            case "buy it again":
                Offers.BeginPurchase("pack");
                Assert.True(Controllers.shopPurchaseController.ProcessInAppPurchaseReward("pack", "second"));
                break;
            case "buy it again and cancel":
                Offers.BeginPurchase("pack");
                Offers.EndPurchase("pack");
                break;
            case "reset":
                SaveManager.Reset();
                break;
            default:
                Localizer.RegisterLocalizationFile("en-us", "english");
                Assert.True(Controllers.Import(SaveManager.Import(meanwhile.EndsWith("before") ? before : SaveManager.GetSaveData())!));
                break;
        }
        // StartAgain reads the save back, so it has to be completely written first.
        SaveManager.SaveAndWait();

        var save = StartAgain();
        Assert.True(Controllers.shopPurchaseController.ProcessInAppPurchaseReward("pack", "first"));
        Assert.Equal(expected, save.rubies);
        Assert.Empty(save.offers.offersBeingBought);
    }

    [Fact]
    public void An_offer_that_is_over_when_it_comes_is_kept_for_later()
    {
        // It began exactly as long ago as it lasts, so zero seconds left already counts as over.
        // An offer never shown must not enter the history either.
        Load(Answer("""{"ruby":100}""", start: StartSeconds - 3600));
        Assert.Null(Offers.GetCurrentOffer());
        Assert.Empty(_save.offers.offerHistory);
    }

    private UserDataModel StartAgain()
    {
        Restart();
        // The server time includes the milliseconds that the test has let pass. Otherwise the
        // restarted game would fall back to the starting time and expired offers would be valid
        // again. The clock and the tables are set up before the save is played.
        ServerTimeKeeper.synchronize(null, "", TestBridge.StartTime + Machine.Milliseconds, useLocal: false, null, 0);
        ContentTables.Load();
        return Play(SaveManager.Load(new()));
    }

    /// <summary>
    /// A wait of 60 seconds is taken as it is, 3,600 is cut to 300, and 0 also gives 300. One
    /// millisecond earlier nothing may be asked.
    /// </summary>
    [Theory]
    [InlineData(60, 60)]
    [InlineData(3600, 300)]
    [InlineData(0, 300)]
    public void The_server_is_asked_again_when_it_said_so_or_after_five_minutes(long wait, long expected)
    {
        Load($$$"""{"data":{"success":true,"nextOfferAvailable":{{{wait}}}}}""");
        int asked = Machine.Requests.Count;
        Machine.Milliseconds += expected * 1000 - 1;
        Offers.Update();
        Assert.Equal(asked, Machine.Requests.Count);
        Machine.Milliseconds++;
        Offers.Update();
        Assert.Equal(asked + 1, Machine.Requests.Count);
    }

    [Fact]
    public void A_silent_server_is_asked_four_times_and_then_left_alone()
    {
        Offers.Update();
        // The first three failures each bring a new request and the fourth brings none, which
        // makes four in all. The Update that follows must not start over.
        for (int i = 0; i < 4; i++)
            Machine.Requests[^1].Fail();
        Offers.Update();
        Assert.Equal(4, Machine.Requests.Count);
    }

    [Fact]
    public void Nothing_is_asked_before_the_listeners_are_ready()
    {
        var listener = new Listener();
        Offers.AddListener(listener);
        Offers.Update();
        Assert.Empty(Machine.Requests);
        listener.IsReadyNow = true;
        Offers.Update();
        var form = Assert.Single(Machine.Requests).Form;
        Assert.Equal(
            ("vellmoor", "desktop", """{"isSpender":"0","zone":"0","transcension":"0","ascension":"0"}""", "[]"),
            (form["gameId"], form["platform"], form["gameStateInfo"], form["purchaseHistory"]));
    }

    /// <summary>
    /// Holds back the first request until the test sets its flag.
    /// </summary>
    private sealed class Listener : IOffersListener
    {
        public bool IsReadyNow { get; set; }
        public bool IsReady() => IsReadyNow;
    }
}
