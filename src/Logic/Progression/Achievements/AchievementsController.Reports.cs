/*
 * Sends the player's progress to the achievement list of the platform the game runs on.
 * ReportAchievements picks one platform, and each gets its own measure: Android the share of a
 * group's achievements obtained, iOS a statistic as a percentage of a fixed target, the desktop
 * store the raw statistic. All of it leaves through AchievementEvents, and nothing is remembered
 * between calls, so each call reports everything again.
 */
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Progression;

/// <summary>Tells the platform's own list of achievements how far the player has come.</summary>
public sealed partial class AchievementsController
{
    /// <summary>The desktop store's names for the statistics.</summary>
    private static readonly (string Stat, string CheckFunction)[] _desktopStoreStats =
    [
        ("highest_zone", "highestFinishedZone"), ("monsters_killed", "totalKills"), ("total_clicks", "totalClicks"),
        ("bosses_killed", "totalBossKills"), ("ascensions", "numWorldResets"), ("treasures", "treasureChestsKilled"),
        ("upgrades", "totalUpgrades"), ("hero_levels", "totalHeroLevels"), ("mercenaries_buried", "totalMercenariesBuried"),
        ("mercenaries_revived", "totalMercenariesRevived"), ("highest_mercenary", "highestMercenaryLevelEver"),
        ("rarest_mercenary", "rarestMercenaryEver"), ("mercenary_count", "mercenaryCount"), ("rushwicks_buried", "rushwickBuried"),
        ("gold_quests", "goldQuestsCompleted"), ("relic_quests", "relicQuestsCompleted"), ("ruby_quests", "rubyQuestsCompleted"),
        ("soul_quests", "heroSoulQuestsCompleted"), ("five_minute_quests", "total5MinuteQuests"), ("ancient_souls", "ancientSoulsTotal"),
        ("highest_transcendent_zone", "transcendentHighestFinishedZone"), ("transcensions", "numberOfTranscensions"),
    ];

    /// <summary>
    /// The first platform that matches wins, and on any other nothing is reported.
    /// </summary>
    public void ReportAchievements()
    {
        if (Platform.IsAndroid())
            ReportToAndroid();
        else if (Platform.IsIOS())
            ReportToIOS();
        else if (Platform.IsSteamVersion())
            ReportToDesktopStore();
    }

    private void ReportToAndroid()
    {
        // Counts achievements, not the statistic itself: 1 of 3 obtained gives 33.3, reported as
        // 33. A name without a group reports 0.
        foreach ((string checkFunction, string id) in Deployment.Current.AndroidAchievements)
            AchievementEvents.ReportAchievementProgress(id, Math.Floor(100 * GetAchievementProgressByPercentage(checkFunction)));
    }

    private void ReportToIOS()
    {
        // These targets stand apart from the goals in the content, so changing an achievement
        // there doesn't move them. A highest zone of 40 reports 40 percent.
        AchievementEvents.ReportAchievementProgress("zone_lord", ToPercentage(_userData.highestFinishedZonePersist, 100));
        AchievementEvents.ReportAchievementProgress("frenzied", ToPercentage(_userData.mostClicksPerSecond, 25));
        AchievementEvents.ReportAchievementProgress("loaded", ToPercentage(Controllers.goldController.GetHighestGold(), 1e15));
        AchievementEvents.ReportAchievementProgress("restarter", ToPercentage(_userData.numWorldResets, 1));
    }

    private void ReportToDesktopStore()
    {
        // Each check function in the table must be a key of _statistics, because an unknown one
        // throws and the stats after it go unreported.
        foreach ((string stat, string checkFunction) in _desktopStoreStats)
            AchievementEvents.ReportAchievementProgressByAmount(stat, GetResultByCheckFunction(checkFunction));
    }

    /// <summary>
    /// Divides while both are still BigNumbers, so a huge statistic is scaled down before it
    /// becomes a float. Past the target the result stays at the top: 50 of 25 gives 200, clamped to
    /// 100.
    /// </summary>
    private static double ToPercentage(BigNumber value, BigNumber max) => Math.Clamp((value / max).ToFloat() * 100, 0, 100);
}
