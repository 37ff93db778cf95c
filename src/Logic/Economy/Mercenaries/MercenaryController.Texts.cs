/*
 * Puts quest rewards and mercenaries into words for the player. GetRewardAndChance splits a reward
 * into whole units and the chance of one more, and GetRewardDescriptionText picks the sentence for
 * the reward type. GetTooltip joins name, title, level and experience, and adds the reward text
 * while a quest is under way.
 */
using System.Globalization;
using Logic.Core;
using Logic.Saves;
using Logic.Texts;

namespace Logic.Economy;

/// <summary>What the player reads about quests.</summary>
public sealed partial class MercenaryController
{
    public QuestRewardAndChance GetRewardAndChance(MercenaryModel merc, int rewardType, float baseReward)
    {
        float total = GetTotalReward(merc, rewardType, baseReward);
        // The whole part is certain and the rest becomes the chance: 2.29 gives 2 units and 29
        // percent for a third.
        float guaranteed = MathF.Floor(total);
        // In decimals: 0.29 of a relic is 29 percent and not 28.99.
        decimal rest = NumericFuncs.Round((decimal)(total - guaranteed), 2);
        return new(guaranteed, (float)decimal.Floor(100 * rest));
    }

    /// <summary>The reward of the quest under way.</summary>
    public string GetRewardDescriptionText(MercenaryModel merc) => GetRewardDescriptionText(
        merc,
        merc.lastQuestRewardType,
        merc.lastQuestRewardType == REWARD_TYPE_GOLD ? merc.lastQuestGoldRewardQty : merc.lastQuestRewardQty);

    public string GetRewardDescriptionText(MercenaryModel merc, int rewardType, float baseReward)
    {
        (float sure, float chance) = GetRewardAndChance(merc, rewardType, baseReward);
        // Gold and souls don't use the split. Gold is shown as a shortened total, and souls as a
        // share with two decimals: level 3 with a base of 0.05 and a talent factor of 1.2 reads
        // 18.00. A type that is found neither here nor in rewardTypes gives an empty text.
        return rewardType switch
        {
            REWARD_TYPE_GOLD => PTexts.plus_s_gold.Localize(NumericFuncs.Shorten(GetTotalGoldReward(merc, baseReward))),
            REWARD_TYPE_SOULS => MiscTexts.s_perc_of_a_quick_ascension_worth_of_hero_souls.Localize(
                (merc.level * baseReward * 100 * GetTalentFactor(merc, BONUS_SOULS)).ToString("0.00", CultureInfo.InvariantCulture)),
            REWARD_TYPE_RELICS => sure == 0
                ? MiscTexts.s_perc_chance_of_a_relic.Localize(chance)
                : PTexts.plus_s_relic_and_s_perc_chance_of_another.Localize(sure, chance),
            REWARD_TYPE_SKILLS => DescribeSkills(sure, chance),
            REWARD_TYPE_RUBIES => DescribeRubies(sure, chance),
            _ => rewardTypes.TryGetValue(rewardType, out var reward)
                ? reward.gain.Localize(GetTotalReward(merc, rewardType, baseReward))
                : "",
        };
    }

    /// <summary>
    /// The certain part is a whole number, so 0 leaves only the chance to tell; from Skills on the
    /// chance is left out, as all are activated.
    /// </summary>
    private static string DescribeSkills(float sure, float chance) => sure switch
    {
        0 => MiscTexts.s_perc_chance_of_a_random_skill_activation.Localize(chance),
        >= Skills => ATexts.all_skills_activated,
        _ => PTexts.plus_s_skill_activations_and_s_perc_chance_of_another.Localize(sure, chance),
    };

    /// <summary>
    /// The first arm that fits wins, so the larger bound comes first: 150 reads as 150, 12 as the
    /// range 12 to 13, and 3 as 3 with the chance of another.
    /// </summary>
    private static string DescribeRubies(float sure, float chance) => sure switch
    {
        0 => MiscTexts.s_perc_chance_of_a_ruby.Localize(chance),
        > 100 => MiscTexts.s_rubies.Localize(sure),
        > 9 => MiscTexts.s_dash_s_rubies.Localize(sure, sure + 1),
        _ => PTexts.plus_s_rubies_and_s_perc_chance_of_another.Localize(sure, chance),
    };

    public void GetTooltip(MercenaryModel merc, out string header, out string body)
    {
        header = MiscTexts.s_the_s.Localize(merc.name, GetLevelTitle(merc)) + "\n";

        string rewards = merc.level == 1 ? NTexts.normal_quest_rewards : MiscTexts.s_x_quest_rewards.Localize(merc.level);
        // Experience is a fraction of the level: 0.509 shows as 50, and a negative value as 0.
        double percent = Math.Max(0, Math.Floor(merc.experience * 100));
        body = TextManager.Colorize(
            LTexts.lvl_dot_s_s.Localize(merc.level, rewards) + "\n"
                + MiscTexts.d_perc_of_the_way_to_lvl_s.Localize(percent, merc.level + 1) + "\n",
            0x33FF00);
        // A duration of 0 means that no quest is under way, and the fields of the last reward are
        // then not read.
        if (merc.lastQuestDuration != 0)
        {
            string reward = RTexts.reward_s.Localize(GetRewardDescriptionText(merc));
            body += TextManager.Colorize($"\n{OTexts.on_quest}\n{reward}\n", 0x00DDFF);
        }
    }
}
