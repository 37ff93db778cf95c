using Engine.Inputs;
using Engine.Scenes;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>Whether keys and controllers come by a selectable, or only the pointer.</summary>
public enum Navigation { None, Automatic }

/// <summary>How a selectable shows that it is pointed at, pressed or refused.</summary>
public enum Transition { None, Tint }

public enum SelectableState { Normal, Hovered, Pressed, Selected, Disabled }

/// <summary>Something that can be pointed at, selected and disabled. Buttons, fields and sliders are.</summary>
public abstract class Selectable : Component, IHoverTarget, IPressTarget, ISelectionTarget, IStop
{
    private bool _isHovered;
    private bool _isPressed;
    private bool _isSelected;

    /// <summary>
    /// When this is off, the selectable refuses the player and shows it. Below a group that is off it refuses, too, but
    /// looks as ever.
    /// </summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whether the player can use it, by its own switch and those of all groups above.</summary>
    public bool IsInteractable => Interactable && IsActive && Group.AllowsInteraction(Object);

    public Transition Transition { get; set; } = Transition.Tint;

    public Navigation Navigation { get; set; } = Navigation.Automatic;

    public bool IsStop => Navigation != Navigation.None;

    public SelectableState State =>
        !Interactable ? SelectableState.Disabled
        : !IsInteractable ? SelectableState.Normal
        : _isPressed ? SelectableState.Pressed
        : _isHovered ? SelectableState.Hovered
        : _isSelected ? SelectableState.Selected
        : SelectableState.Normal;

    public virtual void PointerEntered(PointerEvent pointer) => _isHovered = true;
    public virtual void PointerLeft(PointerEvent pointer) => _isHovered = false;

    public virtual void PointerPressed(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Left)
            _isPressed = true;
    }

    public virtual void PointerReleased(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Left)
            _isPressed = false;
    }

    public virtual void PointerClicked(PointerEvent pointer) { }
    public virtual void Selected() => _isSelected = true;
    public virtual void Deselected() => _isSelected = false;

    protected override void OnDisabled() => _isHovered = _isPressed = false;

    protected override void OnLateUpdate() => ShowState(Time.UnscaledDelta);

    /// <summary>The object's first graphic takes on a tint within a tenth of a second.</summary>
    private void ShowState(float seconds)
    {
        if (Transition == Transition.None || Object.Get<Graphic>() is not { } graphic)
            return;
        var state = State;
        graphic.IsGrey = state == SelectableState.Disabled;
        var goal = TintOf(state);
        float part = Math.Min(1, seconds * 12);
        var now = graphic.Shade;
        graphic.Shade = Math.Abs(now.Red - goal.Red) + Math.Abs(now.Green - goal.Green) + Math.Abs(now.Blue - goal.Blue) + Math.Abs(now.Alpha - goal.Alpha) < 0.02f
            ? goal
            : new SKColorF(Ease(now.Red, goal.Red, part), Ease(now.Green, goal.Green, part), Ease(now.Blue, goal.Blue, part), Ease(now.Alpha, goal.Alpha, part));
    }

    private static SKColorF TintOf(SelectableState state) => state switch
    {
        SelectableState.Hovered => new SKColor(0xF2, 0xF2, 0xFF),
        SelectableState.Pressed => new SKColor(0xC8, 0xC8, 0xD8),
        SelectableState.Disabled => new SKColor(0xD0, 0xD0, 0xD8),
        _ => SKColors.White,
    };

    private static float Ease(float from, float to, float part) => from + (to - from) * part;
}
