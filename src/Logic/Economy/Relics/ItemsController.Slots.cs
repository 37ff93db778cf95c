using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>Where relics lie. One that found no slot counts as junk.</summary>
public sealed partial class ItemsController
{
    private const int NoSlot = -1;

    public ItemModel? GetItemInSlot(int slotID) =>
        _model.slots.TryGetValue(slotID, out uint uid) ? _model.items.GetValueOrDefault(uid) : null;

    public bool HasItemInSlot(int slotId) => _model.slots.ContainsKey(slotId);

    /// <returns>-1 for a relic without a slot.</returns>
    public int GetSlotFromItem(uint itemUid)
    {
        foreach (var (slot, uid) in _model.slots)
        {
            if (uid == itemUid)
                return slot;
        }
        return NoSlot;
    }

    public bool IsEquipmentSlot(int slotID) => slotID is < 1 or > MAX_SLOTS
        ? throw new ArgumentException($"slotId has to be between 1 and {MAX_SLOTS}")
        : slotID <= _model.equipmentSlots;

    public bool IsItemEquipped(ItemModel item) => GetSlotFromItem(item.uid) is var slot and not NoSlot && IsEquipmentSlot(slot);

    public uint GetNumEquipmentSlots() => _model.equipmentSlots;
    public int[] GetEquippedSlotIDs() => [.. Enumerable.Range(1, (int)_model.equipmentSlots)];

    public int[] GetUnequippedSlotIDs() =>
        [.. Enumerable.Range((int)_model.equipmentSlots + 1, MAX_SLOTS - (int)_model.equipmentSlots)];

    public uint[] GetUnequippedSlotIDsAsUint() => [.. GetUnequippedSlotIDs().Select(slot => (uint)slot)];

    /// <summary>Every relic that has a slot, those in the junk pile too.</summary>
    public ItemModel[] GetEquippedItems() => [.. _model.items.Values.Where(item => HasSlot(item.uid))];

    /// <inheritdoc cref="GetEquippedItems"/>
    public uint[] GetEquippedItemsUIDs() => [.. _model.items.Keys.Where(HasSlot)];

    /// <summary>Every relic without a slot.</summary>
    public uint[] GetUnequippedItemUIDs() => [.. _model.items.Keys.Where(uid => !HasSlot(uid))];

    private bool HasSlot(uint uid) => GetSlotFromItem(uid) != NoSlot;

    public int GetNumFreeSlots() => MAX_SLOTS - _model.slots.Count;

    /// <returns>-1 when all are taken.</returns>
    public int GetFreeSlot(bool unequippedOnly)
    {
        for (int slot = unequippedOnly ? (int)_model.equipmentSlots + 1 : 1; slot <= MAX_SLOTS; slot++)
        {
            if (!HasItemInSlot(slot))
                return slot;
        }
        return NoSlot;
    }

    /// <summary>Takes in a new relic. Without a free slot it is salvaged at once.</summary>
    /// <returns>The relic's uid, or -1 when it was not kept.</returns>
    public int AddItem(ItemModel? item)
    {
        if (item is null)
            return -1;
        Controllers.userDataController.AdjustTotalRelicsReceived(1);
        Controllers.userDataController.AdjustRelicsReceivedThisTranscension(1);

        int slot = GetFreeSlot(false);
        if (slot == NoSlot)
        {
            AddSalvagePoints(GetSalvagePoints(item));
            return -1;
        }
        item.uid = _model.AppendToCollection("items", item, _model.items);
        ItemEvents.ItemAdded(item);
        MoveItem(item.uid, slot);
        Controllers.achievementsController.CheckAchievements(AchievementFlags.RELICS);
        return (int)item.uid;
    }

    /// <summary>Whether a new relic has found a slot.</summary>
    public bool IsKept(ItemModel item) => _model.items.GetValueOrDefault(item.uid) == item;

    /// <summary>The salvage points that those of the new relics have left that found no slot.</summary>
    public long GetPointsInsteadOf(IEnumerable<ItemModel> items) => items.Where(item => !IsKept(item)).Sum(GetSalvagePoints);

    /// <summary>The relic changes places with the one that lies there already.</summary>
    public void MoveItem(uint itemUID, int targetSlotID)
    {
        if (targetSlotID is < 1 or > MAX_SLOTS)
            throw new ArgumentException($"targetSlotId has to be between 1 and {MAX_SLOTS}");

        var item = GetItem(itemUID);
        int from = GetSlotFromItem(itemUID);
        if (from != NoSlot)
            _model.slots.Remove(from);
        if (from != NoSlot && _model.slots.TryGetValue(targetSlotID, out uint occupant))
            _model.slots[from] = occupant;
        _model.slots[targetSlotID] = itemUID;

        // Equipment slots are the lowest.
        Recalculate(from == NoSlot ? targetSlotID : Math.Min(from, targetSlotID));
        ItemEvents.ItemMoved(item, from, targetSlotID);
    }

    public void MoveUnslottedItems()
    {
        foreach (uint uid in GetUnequippedItemUIDs())
        {
            int slot = GetFreeSlot(false);
            if (slot == NoSlot)
                return;
            MoveItem(uid, slot);
        }
    }

    /// <summary>Works out anew what depends on relics. Only equipped ones have an effect.</summary>
    private void Recalculate(int changedSlot)
    {
        if (changedSlot < 1 || !IsEquipmentSlot(changedSlot))
            return;
        _recalcLevels = true;
        Controllers.attributes.Recalculate();
        Controllers.userDataController.UpdateCriticalHitMultiplier();
        Controllers.heroesController.RecalculateBaseCosts();
    }
}
