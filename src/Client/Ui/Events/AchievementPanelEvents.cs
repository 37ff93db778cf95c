/*
 * Lets code that grants an achievement's reward tell listeners which one it was and where in the
 * world it was collected, without knowing them.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Core;

namespace Client.Ui;

/// <summary>Rewards of achievements.</summary>
public static class AchievementPanelEvents
{
    [AllowNull]
    public static AchievementRewardCollectedDelegate AchievementRewardCollected { get => _achievementRewardCollected.value; set => _achievementRewardCollected.value = value; }
    private static readonly EventWrapper<AchievementRewardCollectedDelegate> _achievementRewardCollected = new((_, _) => { });
}
