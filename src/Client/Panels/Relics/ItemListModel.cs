/*
 * Feeds the list of the relics tab with the slots that are not equipment slots. An entry stands
 * for a slot and not for a relic, so the handlers only ask for visibility to be worked out again,
 * and IsEntryVisible then leaves out the empty slots.
 */
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Panels;

/// <summary>The junk pile: all relics for which there is no equipment slot.</summary>
public sealed class ItemListModel : ListModel
{
    public override uint[] GetIdsInList() => Controllers.itemsController.GetUnequippedSlotIDsAsUint();
    public override bool IsEntryVisible(uint id) => Controllers.itemsController.HasItemInSlot((int)id);
    public override int GetScrollId() => ScrollMemory.ITEMS_SCROLL_ID;
    public override TabButtonType GetTabType() => TabButtonType.RelicsTab;

    public override EntryController InitializeEntry(SceneObject entry, uint entryId)
    {
        // The entry must already carry an ItemEntryController, as ItemEntryTemplate gives it;
        // dragging is added here.
        var controller = entry.Require<ItemEntryController>();
        entry.Add<DraggableItemController>();
        controller.SetId(entryId);
        // The handlers below do not redraw an entry, so it must poll for changes to its slot.
        controller.EnableUpdatePolling();
        return controller;
    }

    protected override void AddListeners()
    {
        ItemEvents.ItemAdded += OnItemAdded;
        ItemEvents.ItemMoved += OnItemMoved;
        ItemEvents.ItemSalvaged += OnItemSalvaged;
        ItemEvents.AllJunkSalvaged += QueueVisibilityUpdate;
    }

    protected override void RemoveListeners()
    {
        // Mirrors AddListeners; an event left out here would go on calling this model.
        ItemEvents.ItemAdded -= OnItemAdded;
        ItemEvents.ItemMoved -= OnItemMoved;
        ItemEvents.ItemSalvaged -= OnItemSalvaged;
        ItemEvents.AllJunkSalvaged -= QueueVisibilityUpdate;
    }

    private void OnItemAdded(ItemModel item) => QueueVisibilityUpdate();
    private void OnItemMoved(ItemModel item, int from, int to) => QueueVisibilityUpdate();
    private void OnItemSalvaged(ItemModel item, int slot) => QueueVisibilityUpdate();
}
