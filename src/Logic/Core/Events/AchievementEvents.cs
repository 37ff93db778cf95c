/*
 * Lets game code announce achievements and their progress without knowing who listens. Each
 * property passes reads and writes to its own static EventWrapper, built with an empty handler.
 * Listeners join with += and leave with -=, and raising is a plain call of the property. These are
 * properties and not C# events, so other classes can raise them, and a plain = replaces the
 * handlers already there.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Content;

namespace Logic.Core;

/// <summary>Achievements reached, and their progress for the platform's own list.</summary>
public static class AchievementEvents
{
    public delegate void AchievmentEventDelegate(AchievementData achievementData);
    public delegate void AchievmentProgressReportEventDelegate(string achievementId, double score);
    /// <summary>
    /// Takes the name of a stat where the delegate above takes an achievement's id. Both are
    /// strings and a double converts to BigNumber, so the compiler won't notice a mix-up.
    /// </summary>
    public delegate void AchievmentProgressReportByAmountEventDelegate(string achievementStat, BigNumber amount);

    /// <summary>
    /// Removing the last handler with -= yields null, so the setter has to accept null although the
    /// getter is declared without it.
    /// </summary>
    [AllowNull]
    public static AchievmentEventDelegate AchievementUnlocked { get => _onAchievementUnlocked.value; set => _onAchievementUnlocked.value = value; }
    private static readonly EventWrapper<AchievmentEventDelegate> _onAchievementUnlocked = new(_ => { });

    [AllowNull]
    public static AchievmentEventDelegate AchievementRewardCollected { get => _onAchievementRewardCollected.value; set => _onAchievementRewardCollected.value = value; }
    private static readonly EventWrapper<AchievmentEventDelegate> _onAchievementRewardCollected = new(_ => { });

    [AllowNull]
    public static AchievmentProgressReportEventDelegate ReportAchievementProgress { get => _onReportAchievementProgress.value; set => _onReportAchievementProgress.value = value; }
    private static readonly EventWrapper<AchievmentProgressReportEventDelegate> _onReportAchievementProgress = new((_, _) => { });

    [AllowNull]
    public static AchievmentProgressReportByAmountEventDelegate ReportAchievementProgressByAmount { get => _onReportAchievementProgressByAmount.value; set => _onReportAchievementProgressByAmount.value = value; }
    private static readonly EventWrapper<AchievmentProgressReportByAmountEventDelegate> _onReportAchievementProgressByAmount = new((_, _) => { });
}
