using Logic.Core;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>By how many levels relics raise ancients.</summary>
public sealed partial class ItemsController
{
    /// <summary>What all equipped relics give together, by bonus type.</summary>
    private readonly BigNumber[] _levelTotals;

    private bool _recalcLevels = true;

    public BigNumber GetAncientLevelsForBonusType(uint bonusTypeId)
    {
        if (_recalcLevels)
            AddUpLevels();
        return bonusTypeId < _levelTotals.Length ? _levelTotals[bonusTypeId] : 0;
    }

    private void AddUpLevels()
    {
        _recalcLevels = false;
        Array.Clear(_levelTotals);
        for (int slot = 1; slot <= _model.equipmentSlots; slot++)
        {
            if (GetItemInSlot(slot) is not { } item)
                continue;
            for (uint place = 1; place <= ItemBonus.MAX; place++)
            {
                var bonus = ItemBonus.Of(item, place);
                if (bonus.Type < _levelTotals.Length)
                    _levelTotals[bonus.Type] += bonus.Level;
            }
        }
        _levelTotals[0] = 0;
    }

    // A place that does not exist answers 0.

    public uint GetBonusType(ItemModel item, uint bonus) => IsPlace(bonus) ? ItemBonus.Of(item, bonus).Type : 0;
    public uint GetDistribution(ItemModel item, uint bonus) => IsPlace(bonus) ? ItemBonus.Of(item, bonus).Points : 0;
    public BigNumber GetBonusLevel(ItemModel item, uint bonus) => IsPlace(bonus) ? ItemBonus.Of(item, bonus).Level : 0;

    private static bool IsPlace(uint bonus) => bonus is >= 1 and <= ItemBonus.MAX;

    /// <summary>Works out the bonuses of all relics anew from their points.</summary>
    public void RecalculateStats()
    {
        foreach (var item in GetEquippedItems())
        {
            for (uint place = 1; place <= ItemBonus.MAX; place++)
            {
                var bonus = ItemBonus.Of(item, place);
                if (!bonus.IsEmpty)
                    bonus.Level = bonus.LevelFor(bonus.Points);
            }
        }
        _recalcLevels = true;
    }

    /// <summary>
    /// Old relics have levels in their bonuses but no points. They get the points that these levels are worth, and what
    /// is left of the relic's own level as far as it fits.
    /// </summary>
    public void MigrateItem(ItemModel item)
    {
        var room = new BigNumber[ItemBonus.MAX + 1];
        BigNumber given = 0;
        for (uint place = 1; place <= ItemBonus.MAX; place++)
        {
            var bonus = ItemBonus.Of(item, place);
            if (bonus.IsEmpty)
                continue;
            (var points, var cap) = GetPointsForOldLevel(ItemBonus.GetScaling(bonus.Type), bonus.Level);
            bonus.Points = points.ToUInt();
            room[place] = cap - points;
            given += points;
        }

        while (given < (double)item.level && Array.Exists(room, points => points > 0))
        {
            for (uint place = 1; place <= ItemBonus.MAX && given < (double)item.level; place++)
            {
                if (room[place] <= 0)
                    continue;
                ItemBonus.Of(item, place).Points++;
                room[place] -= 1;
                given += 1;
            }
        }
    }

    /// <returns>The least points for the level, and the most.</returns>
    private static (BigNumber Points, BigNumber Cap) GetPointsForOldLevel(string scaling, BigNumber level) => scaling switch
    {
        "linear" => (level, level),
        "quadratic" => ((level - 1).Pow(2), level.Pow(2)),
        "cubic" => ((level - 1).Pow(3), level.Pow(3)),
        _ => throw ItemBonus.UnknownScaling(scaling),
    };
}
