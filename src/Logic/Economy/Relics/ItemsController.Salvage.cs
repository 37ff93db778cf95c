using Logic.Core;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>Salvaged relics leave points, which players know as forge cores. Upgrades cost them.</summary>
public sealed partial class ItemsController
{
    public long GetTotalSalvagePoints() => _model.salvagePoints;

    /// <summary>What the relic is worth.</summary>
    public long GetSalvagePoints(ItemModel item) => (long)MathF.Ceiling(GetItemRarityMultiplier(item.rarity) * (item.level * 10));

    /// <param name="pointsToAdd">Below 0 to pay.</param>
    /// <returns>False, and nothing changes, when there are too few to pay or the amount is 0.</returns>
    public bool AddSalvagePoints(long pointsToAdd)
    {
        if (pointsToAdd == 0 || _model.salvagePoints + pointsToAdd < 0)
            return false;
        _model.salvagePoints += pointsToAdd;
        ItemEvents.SalvagePointAmountChanged(_model.salvagePoints);
        return true;
    }

    public bool DeductSalvagePoints(long pointsToDeduct) => AddSalvagePoints(-pointsToDeduct);

    public long GetJunkPileSalvagePoints() => GetJunk().Sum(GetSalvagePoints);
    public long GetUnslottedSalvagePoints() => GetUnequippedItemUIDs().Sum(uid => GetSalvagePoints(GetItem(uid)));

    /// <summary>Salvages a relic.</summary>
    public void DeleteItem(uint uid)
    {
        var item = GetItem(uid);
        int slot = Salvage(item);
        ItemEvents.ItemSalvaged(item, slot);
        Recalculate(slot);
    }

    public void SalvageAllJunk()
    {
        var junk = GetJunk();
        foreach (var item in junk)
            Salvage(item);
        if (junk.Length > 0)
            ItemEvents.AllJunkSalvaged();
    }

    private ItemModel[] GetJunk() => [.. _model.items.Values.Where(item => !IsItemEquipped(item))];

    /// <returns>The slot where it lay.</returns>
    private int Salvage(ItemModel item)
    {
        int slot = GetSlotFromItem(item.uid);
        _model.items.Remove(item.uid);
        _model.slots.Remove(slot);
        AddSalvagePoints(GetSalvagePoints(item));
        return slot;
    }
}
