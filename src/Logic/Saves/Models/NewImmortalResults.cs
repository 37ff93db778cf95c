/*
 * Keeps the fight's outcome beside that of the bonus fight; didBonusFight tells whether
 * bonusResult has a fight behind it. Damage is a BigNumber.
 */
using Logic.Core;

namespace Logic.Saves;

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
}
