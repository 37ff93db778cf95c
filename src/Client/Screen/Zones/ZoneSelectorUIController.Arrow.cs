/*
 * Decides whether the tutorial arrow shows, and animates it. Redraw calls UpdateArrow last, when
 * the zone levels and the buttons are up to date, and only a change of status starts or stops the
 * movement. ResetArrow forgets the status, so the next redraw decides afresh.
 */
using Client.Ui;
using Engine.Widgets;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>The arrow that shows new players the way to the next zone.</summary>
public sealed partial class ZoneSelectorUIController
{
    private const float Patience = 10;
    private const float Depth = 420;
    private const float RiseSeconds = 1.25f;

    /// <summary>
    /// OnStarted sets this before it subscribes to the events that can lead to StopArrow.
    /// </summary>
    private Tweens _tweens = null!;
    private ZoneTutorialArrowStatus _arrowStatus;

    public Image? arrow;

    private void UpdateArrow()
    {
        var status = CanShowArrow() ? ZoneTutorialArrowStatus.ShowArrow : ZoneTutorialArrowStatus.HideArrow;
        // Redraws come for many reasons; without this check each would start the animation and its
        // delay again.
        if (status == _arrowStatus)
            return;
        _arrowStatus = status;
        if (arrow == null)
            return;
        arrow.Object.Active = status == ZoneTutorialArrowStatus.ShowArrow;
        if (arrow.Object.Active)
            PointAtNextZone(arrow);
        else
            StopArrow();
    }

    /// <summary>The arrow shows until the first ascension, when the next zone is open and was never visited.</summary>
    private bool CanShowArrow() =>
        Controllers.initialized
        && Controllers.userDataController.GetNumWorldResets() == 0
        && _zoneLevel >= 1
        && _zoneLevel >= _highestFinishedZone
        && _zoneLevel < _highestAvailableZone
        && _highestZoneVisited < _highestAvailableZone;

    private void PointAtNextZone(Image pointer)
    {
        if (_buttons.Find(button => button.level == _zoneLevel + 1) is not { } next)
            return;
        var item = pointer.Object;
        // The button's position is taken over in scene terms and read back as a local one, because
        // the tweens work locally and the arrow has a different parent from the buttons.
        item.Position = next.Object.Position;
        // A scale of zero keeps the active arrow out of sight during the delay of 10 seconds. The
        // second tween has the same delay and brings it to full size just as the rise begins.
        item.LocalScale = new(0, 0, 1);
        var goal = item.LocalPosition;
        item.LocalPosition = goal with { Y = goal.Y - Depth };
        _tweens.ToLocalPosition(item, goal, RiseSeconds, Tweens.Y).SetEasing(Easing.BounceEaseOut).Repeat(int.MaxValue, yoyo: true).Delay(Patience);
        _tweens.ToLocalScale(item, new(1, 1, 1), 0.01f, Tweens.X | Tweens.Y).SetEasing(Easing.BounceEaseOut).Delay(Patience);
    }

    private void ResetArrow()
    {
        // This value equals neither outcome, so the next UpdateArrow is sure to act.
        _arrowStatus = ZoneTutorialArrowStatus.Unassigned;
        arrow?.Object.Active = false;
        StopArrow();
    }

    private void StopArrow() => _tweens.KillAllTweens(finishTween: false, executeCompletionCallback: false);
}
