namespace Engine.Inputs;

public enum InputKind
{
    PointerMoved,
    PointerPressed,
    PointerReleased,
    PointerLeft,
    Wheel,
    KeyPressed,
    KeyReleased,
    TextTyped,
    TextComposing,
}

public enum PointerButton { Left, Right, Middle }

/// <summary>
/// One thing the player did, in the order it happened. Input comes as events and is never polled,
/// so a click that begins and ends between two frames still counts.
/// </summary>
/// <param name="X">Pointer position in window pixels from the left; wheel steps for <see cref="InputKind.Wheel"/>.</param>
/// <param name="Y">Pointer position in window pixels from the top; wheel steps upwards for <see cref="InputKind.Wheel"/>.</param>
/// <param name="Text">What was typed or is being composed by an input method.</param>
/// <param name="IsRepeat">The key was already held; the system repeats it.</param>
public readonly record struct InputEvent(
    InputKind Kind,
    float X = 0,
    float Y = 0,
    PointerButton Button = PointerButton.Left,
    Key Key = Key.None,
    string Text = "",
    bool IsRepeat = false);
