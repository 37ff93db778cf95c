/*
 * Collects achievement names and statistic values in the save until they are cleared, creating
 * each collection on first use. Adding either kind raises the same pending flag.
 */
namespace Logic.Gameplay;

/// <summary>Achievements and statistics that the desktop store has yet to hear of.</summary>
public sealed partial class UserDataController
{
    public void SetPendingSteamAchievement(string name)
    {
        _userData.isSteamPendingStatsOrAchievs = true;
        (_userData.steamPendingAchievements ??= []).Add(name);
    }

    public void ClearPendingSteamAchievement()
    {
        _userData.isSteamPendingStatsOrAchievs = false;
        _userData.steamPendingAchievements?.Clear();
    }

    /// <summary>
    /// Values are kept by name, so a later one replaces the earlier: progress 3 and then 5 leaves
    /// only 5.
    /// </summary>
    public void SetPendingSteamStat(string name, int progress)
    {
        _userData.isSteamPendingStatsOrAchievs = true;
        (_userData.steamPendingStats ??= [])[name] = progress;
    }

    public void ClearPendingSteamStat()
    {
        _userData.isSteamPendingStatsOrAchievs = false;
        _userData.steamPendingStats?.Clear();
    }
}
