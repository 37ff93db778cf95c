using Logic.Core;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>Each upgrade gives every bonus of a relic one more point, and the next one costs twice as much.</summary>
public sealed partial class ItemsController
{
    /// <summary>The price of the first upgrade, by the number of bonuses.</summary>
    private static readonly float[] _upgradeCosts = [0, 1, 1.3f, 1.6f, 2];

    public ItemUpgradeData GetUpgradeData(ItemModel itemModel)
    {
        Dictionary<uint, uint> points = [];
        Dictionary<uint, BigNumber> levels = [];
        string stats = "";
        for (uint place = 1; place <= ItemBonus.MAX; place++)
        {
            var bonus = ItemBonus.Of(itemModel, place);
            if (bonus.IsEmpty)
                continue;
            points[place] = bonus.Points + 1;
            levels[place] = bonus.LevelFor(bonus.Points + 1);
            stats += GetBonusText(itemModel, bonus.Level, levels[place] - bonus.Level, GetAncientId(bonus.Type)) + "\n\n";
        }
        uint raised = (uint)points.Count;
        return new(
            GetLevelText(itemModel.rarity, itemModel.level + raised),
            stats,
            (long)Math.Ceiling(_upgradeCosts[raised] * Math.Pow(2, itemModel.upgradeCount)),
            raised,
            points,
            levels);
    }

    /// <returns>False when there are too few salvage points.</returns>
    public bool Upgrade(ItemModel itemModel, ItemUpgradeData upgradeData)
    {
        if (!DeductSalvagePoints(upgradeData.upgradeCost))
            return false;

        foreach (var (place, points) in upgradeData.newDistribution)
        {
            var bonus = ItemBonus.Of(itemModel, place);
            bonus.Points = points;
            bonus.Level = upgradeData.newStats[place];
        }
        itemModel.upgradeCount++;
        itemModel.level += upgradeData.levelsRaised;
        ItemEvents.ItemUpgraded(itemModel);
        Recalculate(GetSlotFromItem(itemModel.uid));
        return true;
    }
}
