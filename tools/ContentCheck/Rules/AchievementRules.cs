/*
 * Checks that each achievement can be counted, reached, described and rewarded by the game. Check
 * first looks for the statistics that need at least one achievement, then tests the records one by
 * one, and finally compares the goals of achievements that share a statistic. Faults go to the
 * Findings passed in; a failed rule doesn't stop the ones after it.
 */
using Logic.Content;
using Logic.Core;
using Logic.Economy;

namespace ContentCheck.Rules;

internal static class AchievementRules
{
    /// <summary>
    /// Findings uses this name both for the path in the message and to look up the record's line.
    /// </summary>
    private const string Table = "achievements";

    /// <summary>What the game counts.</summary>
    private static readonly HashSet<string> _statistics =
    [
        "gold", "totalGold", "totalKills", "totalBossKills", "treasureChestsKilled", "totalClicks", "mostClicksPerSecond", "totalUpgrades",
        "totalHeroLevels", "maxDps", "mostCritsPerSecond", "numWorldResets", "numberOfTranscensions", "goldQuestsCompleted",
        "relicQuestsCompleted", "rubyQuestsCompleted", "skillQuestsCompleted", "heroSoulQuestsCompleted", "total5MinuteQuests",
        "totalMercenariesBuried", "totalMercenariesRevived", "rushwickBuried", "highestMercenaryLevelEver", "rarestMercenaryEver",
        "mercenaryCount", "highestFinishedZone", "transcendentHighestFinishedZone", "ancientSoulsTotal", "totalRelicsReceived", "tallowmereLogin",
    ];

    /// <summary>The statistics that the phones' game services hear of.</summary>
    private static readonly string[] _reported = ["highestFinishedZone", "totalClicks", "totalGold", "gold", "totalKills"];

    public static void Check(Findings findings)
    {
        var achievements = StaticData.GetAllData<AchievementData>();
        // A missing achievement has no record to point at, so the fault names the file alone.
        foreach (string statistic in _reported)
        {
            findings.Require(achievements.Any(achievement => achievement.checkFunction == statistic), "StaticData/achievements.json",
                $"there must be an achievement with the checkFunction {statistic}.");
        }

        foreach (var achievement in achievements)
        {
            void Require(bool isRight, string advice) => findings.Require(isRight, Table, achievement.id, advice);

            Require(_statistics.Contains(achievement.checkFunction),
                $"the game does not count \"{achievement.checkFunction}\"; it counts {string.Join(", ", _statistics)}.");
            Require(new BigNumber(achievement.checkParams) > 0, "checkParams must be the goal, a number above 0.");
            // A goal of 1 may go unmentioned; a goal of 50 needs the placeholder.
            Require(achievement.checkParams == "1" || achievement.description.Contains("%1"), "description must tell the goal, as %1.");
            // Applies to mercenaryCount alone: a goal above the limit could not be reached. A goal
            // equal to it passes.
            Require(achievement.checkFunction != "mercenaryCount" || new BigNumber(achievement.checkParams) <= MercenaryController.MAX_MERCENARIES,
                $"nobody can have more than {MercenaryController.MAX_MERCENARIES} mercenaries at a time.");
            Require(achievement.name.Length > 0 && achievement.description.Length > 0, "name and description must not be empty.");
            // An empty rewardFunction means no reward.
            Require(achievement.rewardFunction is "" or "addClickDamage" or "addSouls",
                $"there is no rewardFunction \"{achievement.rewardFunction}\"; use addClickDamage, addSouls or none.");
            // The "and" binds tighter than the "or": without a reward nothing more is asked, with
            // one both the placeholder and a positive amount are needed.
            Require(achievement.rewardFunction == "" || achievement.rewardText.Contains("%1") && new BigNumber(achievement.rewardParams) > 0,
                "a reward needs its amount in rewardParams and a rewardText with %1.");
        }

        // Goals are compared only within one statistic, since kills and gold have no common scale.
        foreach (var group in achievements.GroupBy(achievement => achievement.checkFunction))
        {
            // Pairs each achievement with its successor by id: ids 4, 7 and 9 give (4, 7) and (7,
            // 9). A group of one gives no pair.
            foreach ((var easier, var harder) in group.OrderBy(each => each.id).Zip(group.OrderBy(each => each.id).Skip(1)))
            {
                // Goals are text, so they are compared as numbers: as text "1000" would come
                // before "200". Equal goals are a fault too, laid to the later id.
                findings.Require(new BigNumber(easier.checkParams) < new BigNumber(harder.checkParams), Table, harder.id,
                    $"must ask for more than {easier.id}, the one before it.");
            }
        }
    }
}
