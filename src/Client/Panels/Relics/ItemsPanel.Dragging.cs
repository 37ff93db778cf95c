using System.Numerics;
using Client.Popups;
using Client.Ui;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Panels;

/// <summary>A relic under way with the pointer. Let go where it was, or nowhere, it can be made better.</summary>
public sealed partial class ItemsPanel
{
    /// <summary>The relic is carried beside the selection, so that what lies in the selected slot stays in view.</summary>
    private static readonly Vector3 _besideSelection = new(0.2f, 0.2f, 0);

    private bool _dragging, _isCarriedBySelection;
    private long _pickupFrame;
    private PopupView? _parentPopup;

    /// <summary>The picture that follows the pointer.</summary>
    public ItemEntryController dragItem = null!;

    private bool IsInFront => _parentPopup != null ? Popup.GetTopMostPopup() == _parentPopup : Popup.GetNumOpenPopups() == 0;

    private void OnPickupItem(uint slotId)
    {
        AudioEvents.PlaySFX(SoundIds.RelicMoved);
        _dragging = dragItem.Object.Active = ItemEntryController.isItemBeingDragged = true;
        dragItem.SetId(slotId);
        _isCarriedBySelection = InputModeManager.IsControllerMode;
        _pickupFrame = Time.Frame;
        UpdateItemDrag();
    }

    private void UpdateItemDrag()
    {
        if (!_dragging)
            return;
        if (_isCarriedBySelection)
        {
            CarryBySelection();
            return;
        }
        if (IsInFront && Stage.Pointer.IsHeld())
        {
            var pointer = Stage.Pointer.World;
            dragItem.Object.Position = new(pointer.X, pointer.Y, dragItem.Object.Position.Z);
            return;
        }
        if (IsInFront)
            DropOn(EngineFuncs.GetRaycastComponentsUnderMouse<ItemEntryController>().Find(entry => entry != dragItem));
        ReleaseDragItem();
    }

    /// <summary>The way of a game controller: the relic goes with the selection until the next press.</summary>
    private void CarryBySelection()
    {
        var selected = Stage.Selection.Current;
        bool isLetGo = ControllerInput.WentDown(ControllerAction.Submit) && Time.Frame > _pickupFrame;
        if (isLetGo && IsInFront && selected?.Get<ItemEntryController>() is { } slot)
            DropOn(slot);
        if (isLetGo || !IsInFront || !InputModeManager.IsControllerMode || ControllerInput.WentDown(ControllerAction.Cancel))
            ReleaseDragItem();
        else if (selected != null)
            dragItem.Object.Position = selected.Position + _besideSelection;
    }

    private void DropOn(ItemEntryController? slot)
    {
        if (dragItem.itemModel is not { } relic)
            return;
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
