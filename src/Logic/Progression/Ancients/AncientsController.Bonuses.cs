/*
 * Turns ancient levels into the bonuses that the rest of the rules read. A getter passes its fixed
 * id to GetAncientBonus, which adds the relic levels to the ancient's own and evaluates the
 * formula only when that sum differs from the cached one. The lookup array must be filled by
 * FindAncientsForCalculations before the first bonus is read, and again whenever ancients are
 * gained or given up, which ApplyChange does after purchases, level-ups and respecs.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>What each ancient does. Equipped relics raise it, even where the player doesn't have the ancient.</summary>
public sealed partial class AncientsController
{
    /// <summary>
    /// The ancients by id, the player's own or one of level 0: the rules ask for bonuses dozens of times in each step.
    /// </summary>
    private readonly AncientModel[] _ancientsForCalculations;

    /// <summary>
    /// The cache lies on the model and is keyed by the effective level, so a change of relics needs
    /// no reset. With level 10 and 2 from relics the key is 12; without the relics it is 10, which
    /// differs, and the value is calculated anew. The id indexes the array directly and must be
    /// below its length.
    /// </summary>
    public BigNumber GetAncientBonus(uint ancientId)
    {
        var ancient = _ancientsForCalculations[ancientId];
        var level = GetEffectiveLevel(ancient);
        if (ancient.cachedAncientEffectiveLevel != level)
        {
            ancient.cachedAncientValue = GetAncientBonusAmount(ancient);
            ancient.cachedAncientEffectiveLevel = level;
        }
        return ancient.cachedAncientValue;
    }

    /// <summary>To be called when a bonus has changed without a level, as outsiders can make it.</summary>
    public void ResetCachedAncientValues()
    {
        // Levels start at 0, so -1 matches none of them and the next read calculates the value
        // again.
        foreach (var ancient in _ancientsForCalculations)
            ancient.cachedAncientEffectiveLevel = -1;
    }

    /// <summary>
    /// Replaces each entry, since a purchase puts a model into the player's ancients and a respec
    /// removes them all. An old entry would go on giving the bonus of an ancient that is gone.
    /// </summary>
    private void FindAncientsForCalculations()
    {
        for (uint id = 0; id < _ancientsForCalculations.Length; id++)
            _ancientsForCalculations[id] = GetAncientByID(id);
    }

    /// <summary>The ancient's level with those that relics add.</summary>
    public BigNumber GetEffectiveLevel(AncientModel ancient) => ancient.level + GetLevelFromItems(ancient);

    /// <summary>
    /// Retired ancients and those without a relic bonus have type 0 and gain nothing from items.
    /// </summary>
    public BigNumber GetLevelFromItems(AncientModel ancient)
    {
        uint bonusType = _ancients.GetRelicBonusType(ancient.id);
        return bonusType == 0 ? 0 : Controllers.itemsController.GetAncientLevelsForBonusType(bonusType);
    }

    /// <summary>
    /// Bypasses the cache and neither reads nor updates it; GetAncientBonus calls this to refill
    /// it.
    /// </summary>
    public BigNumber GetAncientBonusAmount(AncientModel ancient) => GetBonusAmountForLevel(ancient, GetEffectiveLevel(ancient));

    /// <summary>
    /// Takes the level as given, without adding relics, so a caller can ask about a level that the
    /// ancient doesn't have.
    /// </summary>
    public BigNumber GetBonusAmountForLevel(AncientModel ancient, BigNumber level) =>
        ancient.Calc(level, ancient.levelAmountFormula, ancient.levelAmountParams);

    /// <summary>
    /// The numbers from here on are ancient ids of the content. They must stay in step with it, as
    /// a wrong id within the array would silently return another ancient's bonus.
    /// </summary>
    public BigNumber GetPrimalHeroSoulPercent() => GetAncientBonus(3);
    public BigNumber GetIdleGoldPercent() => GetAncientBonus(4);
    public BigNumber GetIdleDpsPercent() => GetAncientBonus(5);
    public BigNumber GetAscendGold() => GetAncientBonus(6);
    public BigNumber GetTreasureChestLifePercent() => GetAncientBonus(7);
    public BigNumber GetGoldPercent() => GetAncientBonus(8);
    public BigNumber GetTreasureChestGoldPercent() => GetAncientBonus(9);
    public BigNumber GetGoldenClicksPercent() => GetAncientBonus(10);
    public BigNumber GetHeroLevelCostPercent() => GetAncientBonus(11);
    public BigNumber GetTenXGoldChance() => GetAncientBonus(12);
    public BigNumber GetPrimalBossSpawnPercent() => GetAncientBonus(13);
    public BigNumber GetTreasureChestSpawnPercent() => GetAncientBonus(14);
    public BigNumber GetCriticalClickMultiplierPercent() => GetAncientBonus(15);
    public BigNumber GetDpsPercent() => GetAncientBonus(16);
    public BigNumber GetBossTimerSeconds() => GetAncientBonus(17);
    public BigNumber GetBossLifePercent() => GetAncientBonus(18);
    public BigNumber GetClickDamagePercent() => GetAncientBonus(19);
    public BigNumber GetSkillCooldownPercent() => GetAncientBonus(20);
    public BigNumber GetMonsterLevelRequirement() => GetAncientBonus(21);
    public BigNumber GetClickstormSeconds() => GetAncientBonus(22);
    public BigNumber GetSuperClicksSeconds() => GetAncientBonus(23);
    public BigNumber GetPowersurgeSeconds() => GetAncientBonus(24);
    public BigNumber GetLuckyStrikesSeconds() => GetAncientBonus(25);
    public BigNumber GetGoldenClicksSeconds() => GetAncientBonus(26);
    public BigNumber GetMetalDetectorSeconds() => GetAncientBonus(27);
    public BigNumber GetGildedDamageBonusPercent() => GetAncientBonus(28);
    public BigNumber GetComboClickPercent() => GetAncientBonus(29);
    public BigNumber GetStartingAscensionLevel() => GetAncientBonus(30);
    public BigNumber GetDoubleRubyPercent() => GetAncientBonus(31);
    public BigNumber GetIdleUnassignedAutoclickerBonusPercent() => GetAncientBonus(32);
}
