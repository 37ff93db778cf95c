/*
 * Registers commands that hand out currencies and rewards, reset counters or progress, and check
 * reward formulas. AddCurrencies binds the names; the handlers read arguments and then either call
 * a controller or write straight to the live save from GetUserData. Values that have a controller,
 * such as gold, souls and rubies, go through it, while plain counters such as candyCanes are
 * changed in the save itself. The checks print or log their results, and TestQuickAscension
 * borrows a save field while it runs.
 */
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.DevConsole;

public static partial class Commands
{
    private static void AddCurrencies()
    {
        Add("add", AddResource);
        Add("gold", Gold);
        Add("goldPurchase", GoldPurchase);
        Add("click", SuperClickDamage);
        Add("isPrimal", IsPrimal);
        Add("clearClickstormUsage", ClearClickstormUsage);
        Add("testEpic", TestEpic);
        Add("testConsumeRubyPurchase", TestConsumeRubyPurchase);
        Add("startSale", StartSale);
        Add("resetPwb", ResetPwb);
        Add("reset", Reset);
        Add("quickAscend", QuickAscend);
        Add("testQuickAscension", TestQuickAscension);
    }

    /// <summary>An amount of 0 takes away all gold, hero souls or rubies.</summary>
    private static void AddResource()
    {
        if (Args.Length < 2)
        {
            Print("Need to specify a resource and an amount");
            return;
        }
        // Parsed as a BigNumber because gold, souls and titanDamage take it whole; the other cases
        // narrow it to the type of their own counter.
        var amount = ReadBig(1);
        var save = GetUserData();
        var gold = Controllers.goldController;
        var souls = Controllers.heroSoulsController;
        var rubies = Controllers.rubiesController;
        switch (Args[0])
        {
            case "gold":
                // Clearing adds the negated balance and then goes on to the normal add, which
                // contributes 0. With 500 gold held, that is 500 - 500 + 0 = 0. Souls and rubies
                // follow the same pattern.
                if (amount == 0)
                    gold.AddGold(gold.GetCurrentGold() * -1);
                gold.AddGold(amount);
                break;
            case "soul":
                if (amount == 0)
                    souls.AddSouls(souls.GetCurrentHeroSouls() * -1, recalculateDamage: true, dispatchEvent: true);
                souls.AddSouls(amount, recalculateDamage: true, dispatchEvent: true);
                break;
            case "ruby":
                if (amount == 0)
                    rubies.AddRubies(-rubies.GetCurrentRubies(), RubiesOrigin.Console);
                rubies.AddRubies(amount.ToLong(), RubiesOrigin.Console);
                break;
            case "ac":
                Controllers.autoClickController.AddAutoclickers(amount.ToLong());
                break;
            case "as":
                Controllers.ancientSoulsController.AddAncientSouls(amount.ToLong());
                break;
            case "core":
                Controllers.itemsController.AddSalvagePoints(amount.ToLong());
                break;
            case "item":
                // Relics are granted one call at a time, so the amount becomes a loop count; 0 or
                // less grants none.
                for (int i = ToCount(amount); i > 0; i--)
                    Controllers.itemsController.OnGetAscensionItem();
                break;
            case "immortalSoul":
                save.immortalSouls += amount.ToLong();
                break;
            case "pendingIS":
                save.pendingImmortalSouls += amount.ToDouble();
                break;
            case "pendingRaidRubies":
                save.pendingRaidRubies += amount.ToLong();
                break;
            case "titanDamage":
                // This case replaces the stored value, while the others add to theirs.
                save.titanDamage = amount;
                break;
            case "candyCanes":
                save.candyCanes += amount.ToUInt();
                break;
            case "yulbrightPresent":
                save.unopenedYulbrightPresents += amount.ToUInt();
                break;
            default:
                Print("Adds stuff. Changes will not be saved to the server. Example:\n");
                Print("add gold` 2");
                // Returns here so that an unknown resource does not reach the shared "Added"
                // message below.
                return;
        }
        Print($"Added {amount} {Args[0]}");
    }

    private static void Gold()
    {
        // Prints the 60 per-second entries first and the controller's own last-minute figure after
        // them, so the two can be compared.
        for (int second = 0; second < 60; second++)
            Print($"{second}, {Controllers.goldController.GetGoldAtSecond(second)}");
        Print(Controllers.goldController.GetGoldInLastMinute());
    }

    private static void GoldPurchase() =>
        Print(Controllers.userDataController.GetPurchaseGoldAmount(8, minimumGoldReward: false, withFasterMonsterRespawn: false));

    private static void SuperClickDamage()
    {
        Controllers.userDataController.ToggleInstaKill();
        // The state is read back after the toggle, so the line shows the new setting.
        Print("instaClickKill: " + Controllers.userDataController.CanInstaClickKill());
    }

    private static void IsPrimal()
    {
        int level = Read<int>(0);
        var player = Controllers.userDataController;
        // The reward is printed even when the level is not primal, so read the number together
        // with the flag before it.
        Print($"{player.IsPrimalLevel(level)} would reward {player.GetPrimalHeroSoulRewards(level)} Hero Souls");
    }

    private static void ClearClickstormUsage()
    {
        var player = Controllers.userDataController;
        // The count is reset by adding its own negative: after 3 uses, AddClickstormUse(-3) brings
        // it to 0. The second message reads the count again instead of assuming that it worked.
        int used = player.GetClickstormsUsed();
        Print($"Clickstorm current count is {used} usage(s)");
        player.AddClickstormUse(-used);
        Print($"Clickstorm count reset. Its value now is set to {player.GetClickstormsUsed()} usage(s)");
    }

    private static void TestEpic()
    {
        // Each pass hands the reward to the shop controller directly, with no purchase made here.
        // The default is 30 passes.
        for (int i = ReadCount(0, 30); i > 0; i--)
            Controllers.shopPurchaseController.ProcessInAppPurchaseReward("heropack1");
    }

    private static void TestConsumeRubyPurchase() => Controllers.shopPurchaseController.ProcessInAppPurchaseReward("rubiespack240");

    /// <summary>
    /// The clock is in milliseconds and the sale end in seconds, hence the division. The sale ends
    /// 390 seconds, or 6.5 minutes, from now: a timestamp of 1,000,600 ms rounds to 1001 s and
    /// gives 1391.
    /// </summary>
    private static void StartSale() =>
        GetUserData().personalSales._saleEndTimestamp = (long)Math.Round(ServerTimeKeeper.instance.timestamp / 1000.0) + 390;

    private static void ResetPwb()
    {
        var saved = GetUserData().persistentVars;
        saved.pwbWon = saved.pwbPlayed = saved.pwbClosest = saved.plimsyCoins = saved.karma = 0;
        saved.plimsyCoinRequestDonationTimestamp = 0;
    }

    private static void Reset() => Controllers.ascensionController.Ascend(playSound: false);

    /// <summary>
    /// Only the argument 1 caps the zone; any other number lifts the cap. The ascension is applied
    /// once.
    /// </summary>
    private static void QuickAscend() => Controllers.ascensionController.QuickAscend(isZoneCapped: Read(0, 1) == 1, numTimesToApply: 1);

    /// <summary>Compares the reward of a quick ascension with how it was reckoned earlier.</summary>
    private static void TestQuickAscension()
    {
        var save = GetUserData();
        // Neither reward method takes a zone, so the loop writes each one into the save for them
        // to read. The player's real value is kept here and must be put back after the loop, or
        // the save would be left at zone 5000.
        int highest = save.highestFinishedZonePersist;
        for (int zone = 0; zone <= 5000; zone++)
        {
            save.highestFinishedZonePersist = zone;
            string old = Controllers.userDataController.GetOldGetPurchaseAscensionHeroSouls().ToString();
            string now = Controllers.heroSoulsController.GetPurchaseAscensionHeroSouls(isZoneCapped: true).ToString();
            // Mismatches go to the log and not to the console; silence means that all 5001 zones
            // agree.
            if (old != now)
                Core.Log.Write($"Mismatch on {zone}! Old: {old} New: {now}");
        }
        save.highestFinishedZonePersist = highest;
    }
}
