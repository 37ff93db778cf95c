/*
 * Moves a scroll area while its arrow is pressed. The button-down handler scrolls one step at once
 * and starts a clock; OnUpdate adds steady movement after a short wait, until the button is
 * released or the mouse leaves the arrow. OnLateUpdate hides the arrow when there is nothing to
 * scroll.
 */
using System.Numerics;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

public enum ScrollbarDirection { Up, Down }

/// <summary>An arrow beside a scroll bar: scrolls a step when it is pressed, and steadily while it is held.</summary>
public sealed class ScrollbarArrowController : Component
{
    /// <summary>
    /// Long enough for a short click to move the list by exactly one step.
    /// </summary>
    private const float SecondsBeforeGliding = 0.37f;
    private const float StepsPerSecond = 30;

    private bool _mouseDown;
    private float _elapsed;

    public Image? image;
    public ScrollBar? scrollbar;
    public ScrollArea? scrollRect;
    public ScrollbarDirection direction;
    public Vector2 _scrollDistancePerClick = new(0, 20);

    public void OnMouseDownArrow(UIEvent uiEvent)
    {
        (_mouseDown, _elapsed) = (true, 0);
        UpdateMovement(_scrollDistancePerClick);
    }

    public void OnMouseUpArrow(UIEvent uiEvent) => _mouseDown = false;

    /// <summary>
    /// The distance is given as positive; the direction decides its sign. Only Y counts.
    /// </summary>
    public void UpdateMovement(Vector2 distance)
    {
        if (scrollRect != null)
            scrollRect.Scrolled += direction == ScrollbarDirection.Down ? distance.Y : -distance.Y;
    }

    protected override void OnCreated() => Object.Add(new UIEventHandler())
        .AddListener(UIEventType.LeftButtonDown, OnMouseDownArrow)
        .AddListener(UIEventType.LeftButtonUp, OnMouseUpArrow)
        .AddListener(UIEventType.MouseExit, OnMouseUpArrow);

    protected override void OnUpdate()
    {
        if (!_mouseDown)
            return;
        _elapsed += Time.Delta;
        // Multiplied by the frame time so that the speed does not depend on the frame rate: 20
        // times 30 is 600 a second, or 10 in a frame of 1/60 second.
        if (_elapsed >= SecondsBeforeGliding)
            UpdateMovement(_scrollDistancePerClick * (StepsPerSecond * Time.Delta));
    }

    protected override void OnLateUpdate()
    {
        // False without a scroll bar, with an inactive one, or when the handle fills the whole
        // track because everything is in view.
        bool canScroll = scrollbar is { IsActive: true, HandleSize: < 1 };
        if (image == null || image.Enabled == canScroll)
            return;
        image.Enabled = canScroll;
        // A vanished arrow may not hear the release of the button, so the press ends here whenever
        // the arrow appears or disappears.
        _mouseDown = false;
    }
}
