using Engine.Inputs;
using Engine.Scenes;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>Whether keys and controllers come by a selectable, or only the pointer.</summary>
public enum Navigation { None, Automatic }

/// <summary>How a selectable shows that it is pointed at, pressed or refused.</summary>
public enum Transition { None, Tint, SwapPictures }

public enum SelectableState { Normal, Hovered, Pressed, Selected, Disabled }

/// <summary>Colours that are multiplied with the target graphic's own.</summary>
public sealed record StateColors(SKColorF Normal, SKColorF Hovered, SKColorF Pressed, SKColorF Selected, SKColorF Disabled)
{
    public static StateColors Default { get; } = new(
        SKColors.White, new SKColor(0xF2, 0xF2, 0xFF), new SKColor(0xC8, 0xC8, 0xD8), SKColors.White, new SKColor(0xD0, 0xD0, 0xD8));

    public SKColorF For(SelectableState state) => state switch
    {
        SelectableState.Hovered => Hovered,
        SelectableState.Pressed => Pressed,
        SelectableState.Selected => Selected,
        SelectableState.Disabled => Disabled,
        _ => Normal,
    };
}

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
    public StateColors Colors { get; set; } = StateColors.Default;

    /// <summary>Pictures for <see cref="Transition.SwapPictures"/>; where one is missing the normal one stays.</summary>
    public Dictionary<SelectableState, Graphics.Picture> Pictures { get; } = [];

    /// <summary>What shows the state; the first graphic of the object unless another is named.</summary>
    public Graphic? Target { get => field ??= IsAttached ? Object.Get<Graphic>() : null; set; }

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

    /// <summary>A tint eases in within a tenth of a second; pictures change at once.</summary>
    private void ShowState(float seconds)
    {
        if (Target is not { } target || Transition == Transition.None)
            return;
        var state = State;
        target.IsGrey = state == SelectableState.Disabled && Transition == Transition.Tint;
        if (Transition == Transition.Tint)
        {
            var goal = Colors.For(state);
            float part = Math.Min(1, seconds * 12);
            var now = target.Shade;
            target.Shade = Math.Abs(now.Red - goal.Red) + Math.Abs(now.Green - goal.Green) + Math.Abs(now.Blue - goal.Blue) + Math.Abs(now.Alpha - goal.Alpha) < 0.02f
                ? goal
                : new SKColorF(Ease(now.Red, goal.Red, part), Ease(now.Green, goal.Green, part), Ease(now.Blue, goal.Blue, part), Ease(now.Alpha, goal.Alpha, part));
        }
        else if (target is Image image && (Pictures.GetValueOrDefault(state) ?? Pictures.GetValueOrDefault(SelectableState.Normal)) is { } picture)
            image.Picture = picture;
    }

    private static float Ease(float from, float to, float part) => from + (to - from) * part;
}
