/*
 * Keeps the entries of the equipment slots in step with the relics in them. Events only set a
 * flag; Refresh, which runs on enabling and in each update, then redraws the entries once, however
 * many events came in between.
 */
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Panels;

/// <summary>The relics that are at work.</summary>
public sealed class EquippedItemsController : Component
{
    private bool _updateItems;

    /// <summary>One entry for each equipment slot, in their order.</summary>
    public ItemEntryController[] items = [];

    protected override void OnCreated()
    {
        foreach (int slot in Controllers.itemsController.GetEquippedSlotIDs())
        {
            // Slot ids count from 1 and the array from 0, so slot 1 is items[0]. The array must be
            // filled before this runs.
            items[slot - 1].SetId((uint)slot);
            items[slot - 1].Object.GetOrAdd<DraggableItemController>();
        }
        ItemEvents.ItemMoved += OnItemMoved;
        ItemEvents.ItemSalvaged += OnItemSalvaged;
        ItemEvents.AllJunkSalvaged += QueueUpdate;
        Controllers.AddInitListener(QueueUpdate, false);
    }

    protected override void OnEnabled() => Refresh();
    protected override void OnUpdate() => Refresh();

    protected override void OnDestroyed()
    {
        ItemEvents.ItemMoved -= OnItemMoved;
        ItemEvents.ItemSalvaged -= OnItemSalvaged;
        ItemEvents.AllJunkSalvaged -= QueueUpdate;
        Controllers.RemoveInitListener(QueueUpdate);
    }

    private void Refresh()
    {
        if (!_updateItems)
            return;
        _updateItems = false;
        foreach (var item in items)
            item.UpdateItem();
    }

    private void OnItemMoved(ItemModel relic, int from, int to)
    {
        int slots = (int)Controllers.itemsController.GetNumEquipmentSlots();
        // With 4 equipment slots, a move from 9 to 3 needs a redraw and one from 9 to 7 does not.
        // The |= keeps a request that is already waiting.
        _updateItems |= from <= slots || to <= slots;
    }

    private void OnItemSalvaged(ItemModel relic, int slot) => QueueUpdate();
    private void QueueUpdate() => _updateItems = true;
}
