using Client.Popups;
using Client.Ui;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Panels;

/// <summary>A relic under way with the pointer. Let go where it was, or nowhere, it can be made better.</summary>
public sealed partial class ItemsPanel
{
    private bool _dragging;
    private PopupView? _parentPopup;

    /// <summary>The picture that follows the pointer.</summary>
    public ItemEntryController dragItem = null!;

    private bool IsInFront => _parentPopup != null ? Popup.GetTopMostPopup() == _parentPopup : Popup.GetNumOpenPopups() == 0;

    private void OnPickupItem(uint slotId)
    {
        AudioEvents.PlaySFX(SoundIds.RelicMoved);
        _dragging = dragItem.Object.Active = ItemEntryController.isItemBeingDragged = true;
        dragItem.SetId(slotId);
        UpdateItemDrag();
    }

    private void UpdateItemDrag()
    {
        if (!_dragging)
            return;
        if (IsInFront && Stage.Pointer.IsHeld())
        {
            var pointer = Stage.Pointer.World;
            dragItem.Object.Position = new(pointer.X, pointer.Y, dragItem.Object.Position.Z);
            return;
        }
        if (IsInFront)
            Drop();
        ReleaseDragItem();
    }

    private void Drop()
    {
        if (dragItem.itemModel is not { } relic)
            return;
        var slot = EngineFuncs.GetRaycastComponentsUnderMouse<ItemEntryController>().Find(entry => entry != dragItem);
        if (slot == null || slot.id == dragItem.id)
        {
            Popup.ShowItemUpgradePopup(relic);
            return;
        }
        Controllers.itemsController.MoveItem(relic.uid, (int)slot.id);
        AudioEvents.PlaySFX(SoundIds.RelicMoved);
    }

    private void ReleaseDragItem()
    {
        ItemPanelEvents.ReleaseItem(dragItem.id);
        _dragging = ItemEntryController.isItemBeingDragged = false;
        dragItem.SetId(0);
        dragItem.Object.Active = false;
    }
}
