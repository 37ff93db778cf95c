/*
 * Checks purchases in the shop, paid with rubies or with money, and the timing of sales. Each test
 * starts with 10,000 rubies, and the events of a purchase are collected as texts, so one
 * comparison shows what was charged, granted and announced, and in which order. Where it matters
 * that a purchase survives, the test reads the save back through SaveManager instead of looking at
 * the model in memory.
 */
using Logic.Content;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Tests.Economy;

public sealed class ShopTests : LogicTest
{
    private UserDataModel _save;
    private readonly List<string> _events = [];

    public ShopTests()
    {
        _save = Play(new() { rubies = 10_000 });
        GameEvents.PurchasedItemWithRubies += (item, amount, price) => _events.Add($"{item} x{amount} for {price}");
        GameEvents.PurchasedItemWithMoney += (item, _) => _events.Add(item);
        GameEvents.FirstIAPCompleted += (item, _) => _events.Add("first");
        GameEvents.RevenueEarned += dollars => _events.Add($"${dollars}");
        UserDataEvents.InsufficientRubiesForTransaction += () => _events.Add("too few");
        UIEvents.ShowPurchaseConfirmation += text => _events.Add(text);
    }

    private static ShopPurchaseController Shop => Controllers.shopPurchaseController;
    private string Events => string.Join(", ", _events);

    /// <summary>
    /// The amount in the event need not be the number of goods: "3relics" is announced as x4, while
    /// the save holds three items afterwards.
    /// </summary>
    [Theory]
    [InlineData("3relics", 400, "3relics x4 for 400")]
    [InlineData("1autoclicker", 1000, "1autoclicker x1 for 1000")]
    [InlineData("2xdamage", 500, "2xdamage x1 for 500, You gained Double Damage!")]
    [InlineData("fastermonsterrespawn", 100, "fastermonsterrespawn x1 for 100")]
    [InlineData("hireMerc", 400, "hireMerc x1 for 400")]
    public void A_purchase_charges_and_grants_once_and_is_saved(string item, int cost, string events)
    {
        Assert.True(Shop.PurchaseItem(item, save: true));
        Assert.Equal(events, Events);
        // Loading into a new model proves that the purchase itself wrote the save, since nothing
        // else here asks for saving.
        var written = SaveManager.Load(new());
        Assert.Equal(10_000 - cost, written.rubies);
        Assert.True(item switch
        {
            "3relics" => written.items.items.Count == 3,
            "1autoclicker" => written.autoclickers == 1,
            "2xdamage" => written.paidForRubyMultiplier,
            "hireMerc" => written.mercenaries.mercenaries.Count == 1,
            _ => written.fasterMonsterRespawns == 100_000,
        });
    }

    /// <summary>
    /// Buying switches faster respawns on when there were none before. With some in stock, the
    /// player's own choice stays as it is.
    /// </summary>
    [Fact]
    public void The_first_faster_respawns_work_at_once_and_further_ones_leave_the_switch_alone()
    {
        var respawn = Controllers.fasterMonsterRespawnController;
        Shop.PurchaseItem("fastermonsterrespawn", save: false);
        Assert.True(respawn.UseFasterRespawn(1));
        respawn.ToggleFasterRespawn();
        // 99,999 respawns are still left from the first purchase, so this one must not undo the
        // toggle.
        Shop.PurchaseItem("fastermonsterrespawn", save: false);
        Assert.False(respawn.FasterRespawnIsActive);

        respawn.ToggleFasterRespawn();
        // By now 199,999 are in stock: 100,000 bought, one used and 100,000 bought. Asking for
        // 200,000 therefore goes beyond the stock, and after the next purchase the switch must be
        // on.
        respawn.UseFasterRespawn(200_000);
        Shop.PurchaseItem("fastermonsterrespawn", save: false);
        Assert.True(respawn.FasterRespawnIsActive);
    }

    [Theory]
    [InlineData("goldpack1", DisplayKind.Desktop)]
    [InlineData("nonsense", DisplayKind.Desktop)]
    [InlineData("", DisplayKind.Phone)]
    [InlineData("rubiespack240", DisplayKind.Desktop)]
    [InlineData("ruby", DisplayKind.Desktop)]
    [InlineData("autoclickerWemble", DisplayKind.Desktop)]
    [InlineData("autoclickerHalloween", DisplayKind.Phone)]
    [InlineData("2xdamage", DisplayKind.Desktop)]
    [InlineData("hireMerc", DisplayKind.Desktop)]
    public void What_brings_nothing_is_not_sold(string item, DisplayKind display)
    {
        Machine.Display = display;
        // These lines take the use out of goods that could otherwise be bought: double damage and
        // the Halloween skin are owned already, and five mercenaries are there before a sixth is
        // asked for.
        _save.paidForRubyMultiplier = true;
        _save.autoclickerSkins[AutoclickerSkinIds.HALLOWEEN_AUTOZARARID_ID] = true;
        for (int i = 0; i < 5; i++)
            Controllers.mercenaryController.AddRandomMercenary();
        Assert.False(Shop.PurchaseItem(item, save: true));
        // The empty text matters as much as the balance: a refusal of this kind does not even
        // report too few rubies.
        Assert.Equal((10_000, ""), (_save.rubies, Events));
    }

    [Fact]
    public void Whoever_lacks_rubies_is_told_so()
    {
        // The price rises with the number owned. The first autoclicker costs 1000, but with three
        // owned it takes 2500, so 2499 is one ruby short.
        _save.autoclickers = 3;
        _save.rubies = 2499;
        Assert.False(Shop.CanAffordItem("1autoclicker"));
        Assert.False(Shop.PurchaseItem("1autoclicker", save: true));
        Assert.Equal("too few", Events);
        _save.rubies++;
        Assert.True(Shop.PurchaseItem("1autoclicker", save: true));
    }

    [Fact]
    public void Offline_gold_can_be_tripled()
    {
        _save.gold = 100;
        Assert.False(Shop.BuyOfflineGoldMultiplier(0));
        // The 100 gold earned offline are already in the balance, so tripling adds another 200.
        // The price is 30 rubies, and 9970 also shows that the refused call for 0 gold cost
        // nothing.
        Assert.True(Shop.BuyOfflineGoldMultiplier(100));
        var written = SaveManager.Load(new());
        Assert.Equal((300, 9970), (written.gold, written.rubies));
    }

    /// <summary>
    /// The answer true tells the store that a purchase is settled. It may come only when the grant
    /// has been saved, and an id that was granted before is answered with true but brings no more
    /// rubies.
    /// </summary>
    [Fact]
    public void A_store_that_reports_a_purchase_again_gets_no_second_grant()
    {
        Machine.LateWriteFailure = new IOException("full");
        // The write fails, so the answer is false although the grant has been made in memory and
        // its events have been raised.
        Assert.False(Shop.ProcessInAppPurchaseReward("rubiespack240", "a"));
        Assert.Equal("$4.99, first, rubiespack240", Events);

        Machine.LateWriteFailure = null;
        Assert.True(Shop.ProcessInAppPurchaseReward("rubiespack240", "a"));
        // Only one pack of 240 has arrived after two reports: the repeated id "a" made up for the
        // missing save, not for a missing grant.
        Assert.Equal(10_240, _save.rubies);

        // The game is killed, and the store never heard the answer.
        Restart();
        // After the restart the clock and the content tables are set up before the loaded save is
        // played.
        ServerTimeKeeper.synchronize(null, "", TestBridge.StartTime, useLocal: false, null, 0);
        ContentTables.Load();
        _save = Play(SaveManager.Load(new()));
        Assert.True(Shop.ProcessInAppPurchaseReward("rubiespack240", "a"));
        Assert.Equal((10_240, 1), (_save.rubies, _save.totalInAppPurchases));
        // A new id is a new purchase, even of the same product, so the balance rises by 240 again.
        Assert.True(Shop.ProcessInAppPurchaseReward("rubiespack240", "b"));
        Assert.Equal(10_480, _save.rubies);
    }

    [Fact]
    public void A_purchase_that_nobody_knows_stays_open()
    {
        Assert.False(Shop.ProcessInAppPurchaseReward("gone", "a"));
        // No hash may be kept for an unknown product, or a later report of the same id would count
        // as already granted.
        Assert.Empty(_save.purchaseHashes);
    }

    [Theory]
    [InlineData("TIMELAPSE", true)]
    [InlineData("SoulPack1", true)]
    [InlineData("2xdamage", false)]
    public void Goods_are_described_with_what_they_bring_now(string item, bool hasAmount)
    {
        string description = Controllers.premiumItems.GetItemDescription(item)!;
        // The placeholder must be filled in or absent in each description. The colour tag marks
        // the amount, which double damage does not have.
        Assert.DoesNotContain("%1%", description);
        Assert.Equal(hasAmount, description.Contains("<color=#0066FF>"));
    }

    /// <summary>
    /// The wait depends on the number of earlier sales: 40 hours after none, 72 after one and 120
    /// after seven.
    /// </summary>
    [Theory]
    [InlineData(0, 40)]
    [InlineData(1, 72)]
    [InlineData(7, 120)]
    public void Sales_of_ones_own_come_after_longer_and_longer_waits(uint salesBefore, int hours)
    {
        var sales = new SalesController(new() { flashSalesEnabled = true, _numHistoricSales = salesBefore });
        sales.Setup();
        // Stops two seconds before the wait is over, so the first check must find no sale. The
        // next two seconds complete it, and the second check must add exactly one.
        Machine.Milliseconds += hours * TimeFormatter.MS_IN_HOUR - 2000;
        Controllers.userDataController.UpdateActiveTime(false);
        sales.DoCheckSale();
        Assert.Equal(salesBefore, sales.GetNumHistoricSales());
        Machine.Milliseconds += 2000;
        sales.DoCheckSale();
        Assert.Equal(salesBefore + 1, sales.GetNumHistoricSales());
    }
}
