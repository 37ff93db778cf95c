using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Panels;

/// <summary>
/// On the entry of a relic: a press picks the relic up. On a phone it must be held, so that a tap stays a tap. A game
/// controller picks it up with one press, and the next puts it down.
/// </summary>
public sealed class DraggableItemController : Component
{
    private const float SecondsToHold = 0.2f;

    /// <summary>0 while nothing is held.</summary>
    private float _pickupDelay;

    protected override void OnStarted() => Object.GetOrAdd<ButtonView>()
        .AddListener(UIEventType.LeftButtonDown, _ => Press())
        .AddListener(UIEventType.LeftClick, click =>
        {
            if (click.eventData == null && InputModeManager.IsControllerMode && !ItemEntryController.isItemBeingDragged)
                PickUp();
        });

    protected override void OnUpdate()
    {
        if (_pickupDelay <= 0)
            return;
        // Whoever scrolls the list has let go of the relic.
        bool isHeld = Stage.Pointer.IsPressing(Object);
        _pickupDelay = isHeld ? Math.Max(0, _pickupDelay - Time.Delta) : 0;
        if (!isHeld || _pickupDelay > 0)
            return;
        Stage.Pointer.KeepFromDragging();
        PickUp();
    }

    private void Press()
    {
        if (Platform.IsDesktopDisplay())
            PickUp();
        else
            _pickupDelay = SecondsToHold;
    }

    private void PickUp()
    {
        uint slot = Object.Require<EntryController>().id;
        if (Controllers.itemsController.HasItemInSlot((int)slot))
            ItemPanelEvents.PickupItem(slot);
    }
}
