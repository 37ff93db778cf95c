/*
 * Holds one multicast listener per mouse button for a single phase, such as down, up or click.
 * UIEventHandler owns one of these per phase and offers each listener to them in turn until one
 * accepts its type. Pointer events are then routed by their button, and Destroy drops all
 * listeners.
 */
using Engine.Inputs;
using Engine.Scenes;

namespace Client.Ui;

/// <summary>Listeners for one phase of a press, kept apart by mouse button.</summary>
public sealed class ButtonEventHandler(UIEventType leftButtonEvent, UIEventType rightButtonEvent, UIEventType middleButtonEvent)
{
    /// <summary>
    /// Starts with an empty method rather than null; HasLeftListener relies on this to tell an
    /// untouched or emptied list from one with real listeners.
    /// </summary>
    private UIEventListener? _leftListener = DefaultBroadcaster;
    private UIEventListener? _rightListener = DefaultBroadcaster;
    private UIEventListener? _middleListener = DefaultBroadcaster;

    /// <summary>Somebody wants to know of the left button.</summary>
    public bool HasLeftListener => _leftListener != DefaultBroadcaster && _leftListener != null;

    /// <summary>False when the type belongs to another phase.</summary>
    public bool AddListener(UIEventType type, UIEventListener listener)
    {
        if (type == leftButtonEvent)
            _leftListener += listener;
        else if (type == rightButtonEvent)
            _rightListener += listener;
        else if (type == middleButtonEvent)
            _middleListener += listener;
        else
            return false;
        return true;
    }

    public bool RemoveListener(UIEventType type, UIEventListener listener)
    {
        // The result tells only whether the type belongs to this phase; it is true even if the
        // listener was never added.
        if (type == leftButtonEvent)
            _leftListener -= listener;
        else if (type == rightButtonEvent)
            _rightListener -= listener;
        else if (type == middleButtonEvent)
            _middleListener -= listener;
        else
            return false;
        return true;
    }

    /// <summary>
    /// The button picks the list, and the event type is the one given to the constructor for that
    /// button.
    /// </summary>
    public void HandleEvent(PointerEvent eventData, SceneObject target, UIEventHandler? handler)
    {
        switch (eventData.Button)
        {
            case PointerButton.Left:
                _leftListener?.Invoke(new(leftButtonEvent, target, handler, eventData));
                break;
            case PointerButton.Right:
                _rightListener?.Invoke(new(rightButtonEvent, target, handler, eventData));
                break;
            case PointerButton.Middle:
                _middleListener?.Invoke(new(middleButtonEvent, target, handler, eventData));
                break;
        }
    }

    /// <summary>For a controller's confirm button, which stands for a left click.</summary>
    public void HandleLeftClick(SceneObject target, UIEventHandler? handler) =>
        _leftListener?.Invoke(new(leftButtonEvent, target, handler, null));

    /// <summary>
    /// Null lists make later events do nothing, and HasLeftListener turns false.
    /// </summary>
    public void Destroy() => _leftListener = _rightListener = _middleListener = null;

    internal static void DefaultBroadcaster(UIEvent uiEvent) { }
}
