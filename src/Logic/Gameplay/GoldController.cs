/*
 * Declares the gold operations, the bonus queries and the bonus durations as one sealed
 * controller. The constants can be read and the constructor called, while every method throws
 * NotImplementedException. Init and InitDebug are inherited from BaseController, where they do
 * nothing.
 */
using Logic.Core;
using Logic.Persistence;

namespace Logic.Gameplay;

public sealed class GoldController : BaseController
{
    public const long AD_BONUS_DURATION_HOURS = 4;
    /// <summary>
    /// The four hours above in milliseconds: 4 × 3,600,000 = 14,400,000. Both are separate
    /// literals, so changing one means changing the other.
    /// </summary>
    public const long AD_BONUS_DURATION_MS = 14_400_000;
    /// <summary>
    /// One day: 24 × 3,600,000 = 86,400,000, or six bonuses of four hours.
    /// </summary>
    public const long MAX_AD_BONUS_DURATION_MS = 86_400_000;

    public GoldController(UserDataModel userData) { }
    public BigNumber AddGold(BigNumber value) => throw new NotImplementedException();
    public bool DeductGold(BigNumber amtToDeduct) => throw new NotImplementedException();
    public void SetGold(BigNumber value) => throw new NotImplementedException();
    public BigNumber GetCurrentGold() => throw new NotImplementedException();
    public BigNumber GetTotalGold() => throw new NotImplementedException();
    public BigNumber GetHighestGold() => throw new NotImplementedException();
    public float GetGoldMultiplier() => throw new NotImplementedException();
    public void UpdateGoldPerSecond(float deltaTime) => throw new NotImplementedException();
    public BigNumber GetGoldAtSecond(int second) => throw new NotImplementedException();
    public BigNumber GetGoldInLastMinute() => throw new NotImplementedException();
    public void SpawnGoldCoinToCollect(BigNumber value) => throw new NotImplementedException();
    public void SpawnGoldFromMonsterToCollect(MonsterModel monsterModel) => throw new NotImplementedException();
    public bool IsAdBonusActive() => throw new NotImplementedException();
    public long GetAdBonusHours() => throw new NotImplementedException();
    public void StartAdBonus() => throw new NotImplementedException();
    public bool CanExtendAdBonusTime() => throw new NotImplementedException();
    public long GetAdBonusEndTime() => throw new NotImplementedException();
    public long GetTimeUntilAdBonusExpires() => throw new NotImplementedException();
    public long GetTimeUntilNextAdBonusAvailable() => throw new NotImplementedException();
}
