using Logic.Economy;
using Logic.Gameplay;

namespace Logic.Core;

/// <summary>Relics, by the number of their slot.</summary>
public sealed class ItemUpdates : RefreshTracker
{
    public const int UPDATE_ITEM = 1;

    public ItemUpdates() : base(new FlagHandler(ItemsController.MAX_SLOTS), UPDATE_ITEM)
    {
        ItemEvents.ItemMoved += (_, from, to) =>
        {
            UpdateSlot(from);
            UpdateSlot(to);
        };
        ItemEvents.ItemSalvaged += (_, slot) => UpdateSlot(slot);
        ItemEvents.AllJunkSalvaged += OnAllJunkSalvaged;
    }

    private void UpdateSlot(int slot)
    {
        // New relics come from no slot, and those that found no room never had one.
        if (slot >= 0)
            _flagHandler.AddFlags(slot, UPDATE_ITEM);
    }

    private void OnAllJunkSalvaged()
    {
        for (uint slot = Controllers.itemsController.GetNumEquipmentSlots() + 1; slot <= ItemsController.MAX_SLOTS; slot++)
            _flagHandler.AddFlags(slot, UPDATE_ITEM);
    }
}
