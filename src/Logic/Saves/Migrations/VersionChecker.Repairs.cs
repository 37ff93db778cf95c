using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Saves;

/// <summary>What is put right at every start.</summary>
public static partial class VersionChecker
{
    private const uint CurrentVersion = 7;

    private static long Now => ServerTimeKeeper.instance.timestamp;

    /// <summary>Counts, once for each save, the gilds that the player owns beyond those that zones gave.</summary>
    private static void CheckPurchasedGilds(UserDataModel save)
    {
        if (save.purchasedGilds != -1)
            return;
        int expected = Math.Max(0, save.highestFinishedZonePersist / 10 - 9)
            - Controllers.heroesController.GetNumberOfUncollectedEpicHeroes();
        long actual = save.heroCollection.heroes.Values.Sum(hero => hero.epicLevel);
        save.purchasedGilds = save.extraGildsAwarded = Math.Max(0, actual - expected);
        Log.Write($"expected gild count: {expected}");
        Log.Write($"actual gild count: {actual}");
        Log.Write($"purchase gild count: {save.purchasedGilds}");
    }

    private static void CheckOutsiders(UserDataModel save)
    {
        foreach (uint id in StaticData.GetAllIDs<OutsiderData>())
            save.outsiders.outsiders.TryAdd(id, new OutsiderModel { id = id, uid = id });
    }

    private static void CheckTitanDamage(UserDataModel save) =>
        save.titanDamage = BigNumber.Max(save.titanDamage, save.totalHeroSoulsFromAscensions);

    /// <summary>Older builds sold the two upgrades that stand for ascending and transcending.</summary>
    private static void RemoveAquiredAscensionAndTranscension(UserDataModel save) =>
        save.upgrades[UpgradeData.ASCENSION_ID] = save.upgrades[UpgradeData.ASCENSION2_ID] = false;

    /// <summary>The save keeps what all upgrades for gold bring together. That changes when one of them is tuned.</summary>
    private static void CheckGoldUpgrades(UserDataModel save)
    {
        save.goldMultiplier = 1;
        InvokeBoughtUpgrades("upgradeGoldFoundPercent");
    }

    private static void InvokeBoughtUpgrades(string function)
    {
        foreach (var upgrade in StaticData.GetAllData<UpgradeData>())
        {
            if (upgrade.upgradeFunction == function && Controllers.upgradesController.HasUpgrade(upgrade))
                Controllers.upgradesController.InvokeUpgrade(upgrade);
        }
    }

    private static void CheckGold(UserDataModel save) => save.gold = BigNumber.Max(save.gold, 0);

    /// <summary>Relics of older builds don't say how their level is shared out among their bonuses.</summary>
    private static void CheckItems(UserDataModel save)
    {
        for (int slot = 0; slot <= ItemsModel.MAX_SLOTS; slot++)
        {
            if (Controllers.itemsController.GetItemInSlot(slot) is { bonus1Distribution: 0 } item)
                Controllers.itemsController.MigrateItem(item);
        }
        Controllers.itemsController.RecalculateStats();
    }

    private static void CheckItems2(UserDataModel save)
    {
        save.items.equipmentSlots = 4;
        ValidateRandom(save.items.ascensionItemsRoller, Now);
        ValidateRandom(save.items.guildItemsRoller, Now);
        ValidateRandom(save.items.bonusZoneRoller, Now);
    }

    private static void CheckPrimalRoller(UserDataModel save) => ValidateRandom(save.primalNumberGenerator, Now);
    private static void CheckEpicRoller(UserDataModel save) => ValidateRandom(save.epicRoller, Now);
    private static void CheckChristmasRoller(UserDataModel save) => ValidateRandom(save.yulbrightRoller, Now + 333333);

    /// <summary>Asking for the generator seeds it.</summary>
    private static void CheckAncientRollerSeed() => Controllers.ancientsController.GetAncientsRoller();

    private static void ValidateRandom(Random rand, long defaultSeedBase)
    {
        if (!rand.IsSeeded)
            rand.SRand(Random.SafeSeed(defaultSeedBase));
    }

    /// <summary>The counter by which the oldest builds told their saves apart.</summary>
    private static void CheckVersion(UserDataModel save)
    {
        if (save.version is 2 or 3 or 4)
            EndSkills(save);
        save.version = Math.Max(save.version, CurrentVersion);
    }

    private static void EndSkills(UserDataModel save)
    {
        foreach (uint skill in save.skillCooldowns.Keys.ToArray())
            save.skillCooldowns[skill] = 0;
        save.skillFreeClicksEnd = save.skillDpsMultiplierEnd = save.skillCriticalClickChanceEnd = 0;
        save.skillGoldBonusEnd = save.skillWildGoldEnd = save.skillClickMultiplierEnd = 0;
    }
}
