namespace Engine.Inputs;

/// <summary>Hears when the pointer comes over its object or anything below, and when it leaves.</summary>
public interface IHoverTarget
{
    void PointerEntered(PointerEvent pointer);
    void PointerLeft(PointerEvent pointer);
}

/// <summary>
/// Hears of presses on its object, or on anything below that has no press target of its own.
/// A click is a press and a release over the same target.
/// </summary>
public interface IPressTarget
{
    void PointerPressed(PointerEvent pointer);

    /// <summary>Comes to the pressed target wherever the pointer is by then.</summary>
    void PointerReleased(PointerEvent pointer);

    void PointerClicked(PointerEvent pointer);
}

/// <summary>Hears when the pointer moves with a button held down. A drag takes the click from any other target below.</summary>
public interface IDragTarget
{
    /// <summary>Canvas pixels before a press becomes a drag: hands and fingers shake. Infinite where nothing can be dragged.</summary>
    float WayBeforeDrag => 12;

    /// <summary>Hears of a press before anything below does. True when the press was only meant to stop what still moves.</summary>
    bool TakesPress() => false;

    void DragStarted(PointerEvent pointer);
    void Dragged(PointerEvent pointer);
    void DragEnded(PointerEvent pointer);
}

public interface IWheelTarget
{
    void WheelTurned(PointerEvent pointer);
}

/// <summary>Hears when its object becomes the selected one, or no longer is.</summary>
public interface ISelectionTarget
{
    void Selected();
    void Deselected();
}

/// <summary>Something that the selection can come to with a game controller.</summary>
public interface IStop
{
    /// <summary>False while there is nothing to do with the object.</summary>
    bool IsStop { get; }
}

/// <summary>Hears the Return key or a controller's confirm button while its object is selected.</summary>
public interface ISubmitTarget
{
    void Submitted();
}

/// <summary>Takes typed text and keys while its object is selected.</summary>
public interface ITextTarget
{
    /// <summary>True when the event is used up.</summary>
    bool TakeText(InputEvent typed);
}
