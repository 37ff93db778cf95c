using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Progression;

/// <summary>Achievements. None can be earned yet.</summary>
public sealed class AchievementsController : BaseController
{
    public AchievementsController(UserDataModel userData) { }

    public void CheckAchievements(int achievementFlags) { }
    public void CheckAchievements() { }
    public void Update() { }
    public void ReportAchievements() { }
    public void GrantRewardFromAchievement(AchievementData achievementData) { }
    public int CollectAchievementReward(uint achievementId) => 0;
    public void ClearAchievement(uint achievementId) { }
    public bool HasUncollectedAchievements() => false;

    public bool HasAchievement(uint achievementId) => false;
    public bool IsAchievementRewardAvailable(uint achievementId) => false;
    public bool HasClaimedAchievementReward(uint achievementId) => false;
    public List<AchievementData> GetAchievements() => [];

    public int GetAchievementIconId(uint achievementId) => 0;
    public int GetAchievementIconId(AchievementData achievementData) => achievementData.iconId;
    public BigNumber GetAchievementProgress(AchievementData achievementData) => 0;
    public BigNumber GetAchievementGoal(AchievementData achievementData) => 0;
    public int GetTotalAchievementGroups() => 0;
    public int GetTotalAchievementsInGroup(uint groupId) => 0;
    public bool IsAchievementInGroup(uint achievementId, uint groupId) => false;
    public int GetTotalAchievementsObtainedInGroup(uint groupId) => 0;
    public int GetTotalAchievementsObtainedByFunction(string checkFunction) => 0;
    public double GetAchievementProgressByPercentage(string checkFunction) => 0;
    public BigNumber GetResultByCheckFunction(string checkFunction) => 0;
    public string GetProcessedName(AchievementData achievementData) => "";
    public string GetProcessedDescription(AchievementData achievementData) => "";
    public string GetProcessedRewardText(AchievementData achievementData) => "";
    public string GetTooltipText(AchievementData achievementData) => "";
    public string GetAchievementTooltipText(AchievementData achievementData) => "";
}
