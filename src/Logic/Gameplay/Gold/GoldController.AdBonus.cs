/*
 * Derives every answer about the bonus from one saved timestamp and the server clock, so no timer
 * has to run.
 */
using Logic.Machine;

namespace Logic.Gameplay;

/// <summary>For some hours after an advertisement monsters drop twice the gold. Further ones prolong it up to a day.</summary>
public sealed partial class GoldController
{
    public const long AD_BONUS_DURATION_HOURS = 4;
    public const long AD_BONUS_DURATION_MS = 14_400_000;
    public const long MAX_AD_BONUS_DURATION_MS = 86_400_000;

    /// <summary>
    /// Zero or negative once the bonus is over; callers that show a time clamp it.
    /// </summary>
    private long AdBonusMSLeft => GetAdBonusEndTime() - ServerTimeKeeper.instance.timestamp;

    public long GetAdBonusHours() => AD_BONUS_DURATION_HOURS;
    public long GetAdBonusEndTime() => _userData.lastAdBonusTimestamp + AD_BONUS_DURATION_MS;
    public bool IsAdBonusActive() => AdBonusMSLeft > 0;
    /// <summary>
    /// Looks at the time left before extending: 23 hours still allow another four, giving 27.
    /// </summary>
    public bool CanExtendAdBonusTime() => AdBonusMSLeft < MAX_AD_BONUS_DURATION_MS;
    public long GetTimeUntilAdBonusExpires() => Math.Max(AdBonusMSLeft, 0);
    public long GetTimeUntilNextAdBonusAvailable() => Math.Max(AdBonusMSLeft - MAX_AD_BONUS_DURATION_MS, 0);

    public void StartAdBonus() => _userData.lastAdBonusTimestamp = IsAdBonusActive()
        ? GetAdBonusEndTime()
        : ServerTimeKeeper.instance.timestamp;
}
