using Logic.Core;

namespace Logic.Persistence;

/// <summary>Results of the latest clan raid fight.</summary>
public sealed class NewImmortalResults : Model
{
    [Saved] public int level;
    [Saved] public int result;
    [Saved] public int bonusResult;
    [Saved] public bool didBonusFight;
    [Saved] public long lastRaidStartDate;
    [Saved] public long lastTimeDamageSent;
    [Saved] public BigNumber lastDamageDealt;
    [Saved] public BigNumber mostDamageDealt;

    /// <summary>The end of the day for which the player has paid a fight that isn't over yet.</summary>
    [Saved] public long paidFightEndDate;
}
