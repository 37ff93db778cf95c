/*
 * Declares the questions about primal bosses and the ways to add their souls; each method throws
 * NotImplementedException. Chances are doubles, while soul amounts are BigNumber.
 */
using Logic.Core;

namespace Logic.Gameplay;

public sealed partial class UserDataController
{
    public bool IsPrimalLevel(int level) => throw new NotImplementedException();
    /// <summary>
    /// The call with one argument binds to the overload above, so a caller has to pass the flag to
    /// reach this one.
    /// </summary>
    public bool IsPrimalLevel(int level, bool isFromTimelapse) => throw new NotImplementedException();
    public int GetLastPrimalLevelChecked() => throw new NotImplementedException();
    public double GetPrimalChance(int zone) => throw new NotImplementedException();
    public double GetUncappedPrimalChance(int zone) => throw new NotImplementedException();
    public double GetOldPrimalChance() => throw new NotImplementedException();
    public BigNumber GetPrimalHeroSoulRewards(int level) => throw new NotImplementedException();
    public BigNumber GetNonTranscendentPrimalHeroSoulRewards(int level) => throw new NotImplementedException();
    public BigNumber GetTranscendentPrimalHeroSoulRewards(int level) => throw new NotImplementedException();
    /// <summary>
    /// An int argument picks the overload above; only a long level lands here.
    /// </summary>
    public BigNumber GetTranscendentPrimalHeroSoulRewards(long level) => throw new NotImplementedException();
    public BigNumber GetTranscendentPrimalHeroSoulPercentCap() => throw new NotImplementedException();
    public long GetLastUncappedBossNumberBelow(long maxBossNumber) => throw new NotImplementedException();
    public BigNumber GetBasePrimalRewardsUpToBoss(int bossNumber) => throw new NotImplementedException();
    public void DoGetPrimalRewards(int level) => throw new NotImplementedException();
    /// <summary>
    /// Reward passes the souls and the primal kills of a whole walk in one call, between the two
    /// readings of GetCurrentPrimalSouls that give the gain.
    /// </summary>
    public void AddPrimalRewards(BigNumber rewards, long numKills) => throw new NotImplementedException();
    public void AddPrimalSouls(BigNumber amount) => throw new NotImplementedException();
    public BigNumber GetOldGetPurchaseAscensionHeroSouls() => throw new NotImplementedException();
}
