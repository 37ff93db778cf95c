/*
 * Turns the pointer's place on the box into a value, on press and while dragging, and hands it to
 * the bar first and then to Changed.
 */
using Engine.Inputs;

namespace Engine.Widgets;

/// <summary>A value that the player drags. It shows on the <see cref="Bar"/> of the same object.</summary>
public sealed class Slider : Selectable, IDragTarget
{
    public event Action<float>? Changed;

    /// <summary>0 to 1. Setting it tells nobody.</summary>
    public float Value
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            if (IsAttached && Object.Get<Bar>() is { } bar)
                bar.Value = field;
        }
    }

    public float WayBeforeDrag => 0;

    public override void PointerPressed(PointerEvent pointer)
    {
        base.PointerPressed(pointer);
        Follow(pointer);
    }

    public void DragStarted(PointerEvent pointer) { }
    public void Dragged(PointerEvent pointer) => Follow(pointer);
    public void DragEnded(PointerEvent pointer) { }

    /// <summary>
    /// Runs the setter again, as a value set before the object was attached has not reached the
    /// bar.
    /// </summary>
    protected override void OnCreated() => Value = Value;

    private void Follow(PointerEvent pointer)
    {
        if (!IsInteractable)
            return;
        float knob = Object.Get<Bar>()?.KnobRadius ?? 0;
        // The knob's centre stays one radius inside either end: with width 200, radius 10 and x
        // 55, the value is 45 / 180 = 0.25.
        float value = Math.Clamp((Object.Box.PointAt(pointer.World).X - knob) / (Object.Box.Width - 2 * knob), 0, 1);
        if (value == Value)
            return;
        Value = value;
        Changed?.Invoke(value);
    }
}
