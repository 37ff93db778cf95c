using Logic.Gameplay;

namespace Logic.Progression;

/// <summary>All achievements for one statistic, the easiest first.</summary>
public sealed class AchievementGroup(uint id, string checkFunction)
{
    private readonly List<uint> _achievementIds = [];

    /// <summary>The number of the group, from 1.</summary>
    public uint id { get; } = id;

    public string checkFunction { get; } = checkFunction;
    public int numAchievementsInGroup => _achievementIds.Count;

    private static AchievementsController Achievements => Controllers.achievementsController;

    public void AddAchievement(uint achievementId) => _achievementIds.Add(achievementId);
    public void Sort() => _achievementIds.Sort();

    public bool IsAchievementInGroup(uint achievementId) => _achievementIds.Contains(achievementId);

    /// <summary>-1 for an achievement of another group.</summary>
    public int GetIndexInGroup(uint achievementId) => _achievementIds.IndexOf(achievementId);

    public int GetNumAchievementsInGroupObtained() => _achievementIds.Count(Achievements.HasAchievement);
    public int GetNumAchievementsWithClaimedRewardsInGroup() => _achievementIds.Count(Achievements.HasClaimedAchievementReward);

    // When there is no such achievement, the answer is 0.

    public uint GetNextAchievementWithAvailableReward() => _achievementIds.Find(Achievements.IsAchievementRewardAvailable);
    public uint GetFirstAchievementId() => _achievementIds.FirstOrDefault();
    public uint GetFinalAchievementId() => _achievementIds.LastOrDefault();
    public uint GetLastUnearnedAchievementId() => _achievementIds.Find(achievement => !Achievements.HasAchievement(achievement));
}
