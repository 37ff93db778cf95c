/*
 * Holds the two lookup tables behind quest offers. RollQuest draws a duration key and a reward id,
 * and CalculateRewardQty joins the two rows into the base amount that the offer carries.
 * StartQuest later takes the seconds from questDurations, and FinishQuest takes the reward text
 * from rewardTypes.
 */
using Logic.Texts;

namespace Logic.Economy;

/// <param name="gain">The description with the amount in it, so that every language can join the two in its own way.</param>
public readonly record struct QuestRewardData(float baseReward, GameText description, GameText gain);

/// <param name="duration">In seconds.</param>
/// <param name="durationBonus">Short quests pay more for their time.</param>
public readonly record struct QuestDurationData(uint duration, float successChance, float durationBonus, GameText description);

/// <summary>What quests pay, and how long they take.</summary>
public sealed partial class MercenaryController
{
    /// <summary>
    /// No id may be 0, since ClearQuest writes 0 for a mercenary without a quest. Gold to rubies
    /// must stay adjacent, because RollQuest draws a number between those two.
    /// </summary>
    public const int REWARD_TYPE_MERCENARY = 1;
    public const int REWARD_TYPE_GOLD = 2;
    public const int REWARD_TYPE_SOULS = 3;
    public const int REWARD_TYPE_RELICS = 4;
    public const int REWARD_TYPE_SKILLS = 5;
    public const int REWARD_TYPE_RUBIES = 6;
    public const int REWARD_TYPE_YULBRIGHT = 7;

    private const float SecondsInDay = 86_400;

    /// <summary>
    /// The base amounts are the pay for one full day, so gold is 24 hours' worth.
    /// </summary>
    public static Dictionary<int, QuestRewardData> rewardTypes { get; } = new()
    {
        [REWARD_TYPE_MERCENARY] = new(1, NTexts.new_mercenary, PTexts.plus_s_new_mercenary),
        [REWARD_TYPE_GOLD] = new(24, GTexts.gold, PTexts.plus_s_gold),
        [REWARD_TYPE_SOULS] = new(0.1f, HTexts.hero_souls, PTexts.plus_s_hero_souls),
        [REWARD_TYPE_RELICS] = new(1, RTexts.relics, PTexts.plus_s_relics),
        [REWARD_TYPE_SKILLS] = new(1, RTexts.random_skill_activations, RTexts.random_skill_activation_excl),
        [REWARD_TYPE_RUBIES] = new(10, RTexts.rubies, PTexts.plus_s_rubies),
        [REWARD_TYPE_YULBRIGHT] = new(1, CTexts.yulbright_present, PTexts.plus_s_yulbright_present),
    };

    /// <summary>
    /// The keys must run from 1 without a gap, because RollQuest draws between 1 and the count. The
    /// chances follow 4 / (4 + days): one day gives 4 / 5 = 0.8, two days 4 / 6.
    /// </summary>
    public static Dictionary<int, QuestDurationData> questDurations { get; } = new()
    {
        [1] = new(300, 1152f / 1153, 3.2f, MiscTexts.x_5_minutes),
        [2] = new(900, 384f / 385, 2.75f, MiscTexts.x_15_minutes),
        [3] = new(1800, 192f / 193, 2.5f, MiscTexts.x_30_minutes),
        [4] = new(3600, 96f / 97, 2, MiscTexts.x_1_hour),
        [5] = new(7200, 48f / 49, 1.75f, MiscTexts.x_2_hours),
        [6] = new(14_400, 0.96f, 1.5f, MiscTexts.x_4_hours),
        [7] = new(28_800, 12f / 13, 1.25f, MiscTexts.x_8_hours),
        [8] = new(86_400, 0.8f, 1, MiscTexts.x_1_day),
        [9] = new(172_800, 2f / 3, 0.8f, MiscTexts.x_2_days),
    };

    /// <summary>The base amount, before the mercenary's level counts.</summary>
    public static float CalculateRewardQty(int rewardType, int durationId)
    {
        var quest = questDurations[durationId];
        // One hour for gold gives 24 * 3600 / 86400 * 2 = 2 hours of gold, twice what the time
        // alone would earn.
        return rewardTypes[rewardType].baseReward * quest.duration / SecondsInDay * quest.durationBonus;
    }
}
