/*
 * Declares the questions about monster gold, treasure chests and bought hours; each method throws
 * NotImplementedException.
 */
using Logic.Core;
using Logic.Persistence;

namespace Logic.Gameplay;

public sealed partial class UserDataController
{
    public BigNumber GetMonsterReward(MonsterModel monster) => throw new NotImplementedException();
    public double GetTreasureChestChance(int zone) => throw new NotImplementedException();
    public BigNumber GetTreasureChestMultiplier() => throw new NotImplementedException();
    /// <summary>
    /// GetGoldOfRest asks for minimumGoldReward only when the hours were bought.
    /// </summary>
    public BigNumber GetPurchaseGoldAmount(double hours, bool minimumGoldReward, bool withFasterMonsterRespawn) => throw new NotImplementedException();
    public int GetInstakillStopZone() => throw new NotImplementedException();
}
