using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>
/// Each mercenary has a hidden number of seconds to spend on quests. When they end on the way, the quest stands still
/// until somebody revives or buries him.
/// </summary>
public sealed partial class MercenaryController
{
    private const float ChanceToSurviveDay = 0.8f;

    public bool IsDead(MercenaryModel merc) => GetDeathMoment(merc) is { } death && Now >= death;

    /// <returns>In seconds from the start of the quest; 0 for one who will survive it.</returns>
    public long GetDeathTime(MercenaryModel merc) => merc.questResult;

    private static long? GetDeathMoment(MercenaryModel merc) =>
        merc.questResult > 0 ? merc.lastQuestStartTime + merc.questResult * 1000 : null;

    private static void GenerateDeathTime(MercenaryModel merc)
    {
        merc.timeToDie = 0;
        while (merc.roller.RandFloat() <= ChanceToSurviveDay)
            merc.timeToDie += TimeFormatter.SECONDS_IN_DAY;
        merc.timeToDie += merc.roller.Range(1, TimeFormatter.SECONDS_IN_DAY);
    }

    /// <returns>In rubies.</returns>
    public long GetReviveCost(MercenaryModel merc) => (long)(Math.Ceiling(Math.Pow(1.5, merc.level) + 10) * 10);

    /// <param name="useBonusLives">Pays with one of the mercenary's own lives instead of rubies.</param>
    /// <returns>False when the mercenary lives or the player can't pay.</returns>
    public bool Revive(MercenaryModel merc, bool useBonusLives)
    {
        if (!IsDead(merc))
            return false;
        if (useBonusLives ? merc.bonusLives <= 0 : !Controllers.shopPurchaseController.ReviveMercenary(GetReviveCost(merc)))
            return false;
        if (useBonusLives)
            merc.bonusLives--;
        HandleRevival(merc);
        // Rubies never go without what they have bought.
        if (!useBonusLives)
            SaveManager.Save(false);
        return true;
    }

    public bool ReviveMercWithCandyCane(MercenaryModel merc)
    {
        if (!IsDead(merc) || !Controllers.userDataController.ConsumeCandyCanes(1))
            return false;
        HandleRevival(merc);
        return true;
    }

    /// <summary>The quest goes on from the moment of death, and nothing more happens on it.</summary>
    private static void HandleRevival(MercenaryModel merc)
    {
        Save.totalMercenariesRevived++;
        merc.lastQuestStartTime = Now - merc.questResult * 1000;
        merc.questResult = 0;
        GenerateDeathTime(merc);
        // The end of the quest takes its duration off again.
        merc.timeToDie += merc.lastQuestDuration;
        Controllers.achievementsController.CheckAchievements(AchievementFlags.MERCENARIES);
        MercenaryEvents.MercenaryRevived(merc);
    }

    /// <summary>The buried mercenary leaves a coin.</summary>
    public void Bury(MercenaryModel merc)
    {
        if (!DeleteMercenaryFromSlot(merc.slotId))
            return;
        Save.totalMercenariesBuried++;
        Save.mercenaryCount--;
        if (merc.name == MercenaryNames.maleNames[MercenaryNames.maleNames.Count])
            Save.rushwickBuried++;
        Controllers.achievementsController.CheckAchievements(AchievementFlags.MERCENARIES);

        var monster = new MonsterModel
        {
            id = MonsterIds.CLICKABLE_REFERENCE,
            level = Controllers.userDataController.GetHighestAvailableZoneLevel(),
        };
        var coin = 10 * Controllers.userDataController.GetMonsterReward(monster);
        MercenaryEvents.MercenaryBuried(merc);
        Controllers.goldController.SpawnGoldCoinToCollect(coin);
    }
}
