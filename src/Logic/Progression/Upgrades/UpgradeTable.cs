/*
 * Indexes the content's upgrades by id and by hero and works out their prices in advance. The
 * constructor fills the arrays and groups from All; afterwards the lookups only read them.
 * UpgradesController shares one table among its instances until a reset.
 */
using Logic.Content;
using Logic.Core;

namespace Logic.Progression;

/// <summary>The upgrades of the content, each with its price and in its hero's order.</summary>
internal sealed class UpgradeTable
{
    private readonly UpgradeData?[] _byId = new UpgradeData?[StaticData.GetHighestID<UpgradeData>() + 1];
    private readonly BigNumber[] _costs;
    private readonly Dictionary<uint, UpgradeData[]> _byHero;

    public UpgradeTable()
    {
        _costs = new BigNumber[_byId.Length];
        foreach (var upgrade in All)
        {
            _byId[upgrade.id] = upgrade;
            // An upgrade whose hero is not in the content keeps the default cost. Otherwise a base
            // cost of 50 with attribute 2 gives 50 * 25 = 1250.
            if (StaticData.GetData<HeroData>(upgrade.heroId) is { } hero)
                _costs[upgrade.id] = (new BigNumber(hero.baseCost) * GetPriceFactor(upgrade.attribute)).Round();
        }
        // HeroUpgradeChain stops at the first upgrade whose level is not reached, so it relies on
        // this ascending order.
        _byHero = All.GroupBy(upgrade => upgrade.heroId)
            .ToDictionary(hero => hero.Key, hero => hero.OrderBy(upgrade => upgrade.heroLevelRequired).ToArray());
    }

    /// <summary>
    /// Filled before the constructor body runs, which already reads it.
    /// </summary>
    public UpgradeData[] All { get; } = StaticData.GetAllData<UpgradeData>();

    /// <summary>One more than the highest id.</summary>
    public int Length => _byId.Length;

    public UpgradeData? Find(uint id) => id < _byId.Length ? _byId[id] : null;
    public BigNumber GetCost(UpgradeData upgrade) => _costs[upgrade.id];
    public UpgradeData[] GetUpgradesOf(uint heroId) => _byHero.GetValueOrDefault(heroId) ?? [];

    private static int GetPriceFactor(byte attribute) => attribute switch
    {
        1 => 10,
        2 => 25,
        3 => 100,
        4 => 800,
        5 => 8000,
        6 => 40000,
        7 => 400000,
        _ => throw new InvalidDataException($"can't figure out what to do with attribute '{attribute}'"),
    };
}
