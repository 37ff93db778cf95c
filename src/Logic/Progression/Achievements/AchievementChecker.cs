using Logic.Content;
using Logic.Core;

namespace Logic.Progression;

/// <summary>Watches over one achievement.</summary>
public sealed class AchievementChecker(AchievementData achievementData, AchievementCheckFunc func, int flags)
{
    public readonly AchievementData achievementData = achievementData;
    public readonly BigNumber goal = new(achievementData.checkParams);

    /// <summary>Which of <see cref="AchievementFlags"/> the achievement's statistic belongs to.</summary>
    public readonly int flags = flags;

    public readonly AchievementCheckFunc func = func;
    public bool obtained;
    public bool collectedReward;

    public void Reset() => obtained = collectedReward = false;

    public BigNumber GetProgress() => func();

    /// <summary>The achievement is reached, and was not before.</summary>
    public bool EarnedAchievement() => !obtained && func() >= goal;
}
