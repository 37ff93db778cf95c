/*
 * Shows a picture of an autoclicker under the pointer while the button is held, and gives the
 * autoclicker away on release. StartDrag begins this when the tray raises its event; OnUpdate then
 * moves the picture and, in the first frame without a held pointer, looks for a receiver. Targets
 * under the pointer are asked before the monster area, and without a taker nothing is added.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>Carries an autoclicker with the pointer, from the tray to a hero, a skill or the monster.</summary>
public sealed class AutoclickerDragController : Component
{
    private const float PictureWidth = 56;

    private bool _dragging;

    /// <summary>Lets the pointer through to what lies below.</summary>
    public Sprite dragItem = null!;
    public MonsterHitController monsterHitArea = null!;

    protected override void OnStarted()
    {
        dragItem.Object.Active = false;
        AutoclickerDragEvents.StartDrag += StartDrag;
        AutoclickerDragEvents.DropAutoclicker += PlaceOn;
    }

    protected override void OnUpdate()
    {
        if (!_dragging)
            return;
        if (Stage.Pointer.IsHeld())
        {
            FollowPointer();
            return;
        }
        if (!IsTakenByTarget() && monsterHitArea.IsMouseWithinBounds())
            monsterHitArea.AddAutoclicker();
        // Cleared only after the targets were asked, because PlaceOn ignores a drop once _dragging
        // is false.
        _dragging = dragItem.Object.Active = false;
    }

    protected override void OnDestroyed()
    {
        AutoclickerDragEvents.StartDrag -= StartDrag;
        AutoclickerDragEvents.DropAutoclicker -= PlaceOn;
    }

    private void StartDrag()
    {
        var autoclickers = Controllers.autoClickController;
        // A start during a drag changes nothing, and with no free autoclicker there is none to
        // carry.
        if (_dragging || autoclickers.GetUnassignedAutoclickers() <= 0)
            return;
        _dragging = dragItem.Object.Active = true;
        dragItem.Picture = AutoclickerAssets.GetPicture(autoclickers.GetCurrentAutoclickerSkinId(), PictureWidth);
        // Placed at once, so that the picture doesn't first appear where the last drag ended.
        FollowPointer();
    }

    private void PlaceOn(AutoclickTarget target)
    {
        if (_dragging)
            target.AddAutoclicker();
    }

    /// <summary>The nearest target counts: a hero's button may lie above the monster.</summary>
    private bool IsTakenByTarget()
    {
        // A target that refuses the drop lets the search go on to the next item.
        foreach (var item in Stage.Pointer.FindAllAt(Stage.Pointer.Screen))
            if (item.Get<AutoclickTarget>()?.HandleDrop() == true)
                return true;
        return false;
    }

    private void FollowPointer()
    {
        var pointer = Stage.Pointer.World;
        // Only X and Y follow the pointer; the picture keeps its own depth.
        dragItem.Object.Position = new(pointer.X, pointer.Y, dragItem.Object.Position.Z);
    }
}
