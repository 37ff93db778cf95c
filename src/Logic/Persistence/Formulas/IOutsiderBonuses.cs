using Logic.Core;

namespace Logic.Persistence;

/// <summary>What the outsiders add to the formulas of the ancients, in percent.</summary>
public interface IOutsiderBonuses
{
    BigNumber GetIdleBonus();
    BigNumber GetKumaBonus();
    BigNumber GetAtmanBonus();
    BigNumber GetBubosBonus();
    BigNumber GetChronosBonus();
    BigNumber GetDoraBonus();
}
