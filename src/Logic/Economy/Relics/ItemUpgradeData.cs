using Logic.Core;

namespace Logic.Economy;

/// <summary>What the next upgrade of a relic costs and changes. The maps go by the place of the bonus, from 1 to 4.</summary>
/// <param name="upgradeCost">In salvage points.</param>
public readonly record struct ItemUpgradeData(
    string newLevelText,
    string newStatsText,
    long upgradeCost,
    uint levelsRaised,
    Dictionary<uint, uint> newDistribution,
    Dictionary<uint, BigNumber> newStats);
