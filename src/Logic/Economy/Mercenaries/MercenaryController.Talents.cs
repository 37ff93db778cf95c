/*
 * Turns a mercenary's rarity and talent into the size of a bonus and into the words for it. The
 * rarity picks a multiplier, the talent a base value, GetTotalBonusStats multiplies the two, and
 * GetTalentFactor makes the product a factor. The tables come from static initializers that run
 * from top to bottom, so the multipliers must stand above the rarities, and the rarities above
 * their chances.
 */
using Logic.Core;
using Logic.Saves;
using Logic.Texts;

namespace Logic.Economy;

/// <summary>What sets mercenaries apart: how rare they are, and their talent.</summary>
public sealed partial class MercenaryController
{
    public const int BONUS_GOLD = 1;
    public const int BONUS_SOULS = 2;
    public const int BONUS_RUBIES = 3;
    public const int BONUS_SKILLS = 4;
    public const int BONUS_LIVES = 5;
    public const int BONUS_RECRUITMENT_SPEED = 6;

    /// <summary>
    /// Rarity 1 takes the first entry and rarity 8 the last; a relic rarity with a key outside 1 to
    /// 8 would make the type fail to initialize.
    /// </summary>
    private static readonly float[] _multipliers = [0.5f, 0.75f, 1, 2, 5, 20, 50, 200];

    /// <summary>A mercenary's rarity is as likely as a relic's.</summary>
    public static Dictionary<int, MercenaryRarity> rarities { get; } = ItemsController.rarities.ToDictionary(
        relic => (int)relic.Key,
        relic => new MercenaryRarity(
            (int)relic.Value.color, (int)relic.Value.bgColor, relic.Value.chance, _multipliers[relic.Key - 1], relic.Value.name));

    public static Dictionary<int, MercenaryStat> stats { get; } = new()
    {
        [BONUS_GOLD] = new(0.1f, PTexts.plus_s_gold_from_quests),
        [BONUS_SOULS] = new(0.1f, PTexts.plus_s_hero_souls_from_quests),
        [BONUS_RUBIES] = new(0.1f, PTexts.plus_s_rubies_from_quests),
        [BONUS_SKILLS] = new(0.1f, PTexts.plus_s_skills_activated_by_quests),
        [BONUS_LIVES] = new(0, ETexts.extra_lives_s),
        [BONUS_RECRUITMENT_SPEED] = new(0.1f, PTexts.plus_s_recruitment_quest_speed),
    };

    private static readonly Dictionary<int, uint> _rarityChances = rarities.ToDictionary(r => r.Key, r => r.Value.chance);

    /// <summary>
    /// Rarity 4 with the gold talent gives 2 * 0.1 = 0.2, shown as 20 percent. Extra lives give 0
    /// here, as their number stands in bonusLives.
    /// </summary>
    public float GetTotalBonusStats(MercenaryModel merc) => rarities[merc.rarity].multiplier * stats[merc.statId].baseValue;

    /// <summary>Always 0: nothing gives any.</summary>
    public float GetBonusSkills(MercenaryModel merc) => 0;

    /// <returns>1 for a mercenary with another talent.</returns>
    private float GetTalentFactor(MercenaryModel merc, int statId) => merc.statId == statId ? 1 + GetTotalBonusStats(merc) : 1;

    public string GetStatsDescriptionText(MercenaryModel merc) => stats[merc.statId].description.Localize(
        merc.statId == BONUS_LIVES ? merc.bonusLives : NumericFuncs.Round(GetTotalBonusStats(merc) * 100));

    public string GetLevelTitle(MercenaryModel merc)
    {
        // Levels above the last title count on from it: with 8 titles, level 10 is a demigod plus
        // 2.
        uint highest = (uint)MercenaryNames.titles.Count;
        return merc.level > highest
            ? DTexts.demigod_plus_s.Localize(merc.level - highest)
            : MercenaryNames.titles.GetValueOrDefault(merc.level);
    }
}
