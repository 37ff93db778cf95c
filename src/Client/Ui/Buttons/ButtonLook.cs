using System.Numerics;
using Engine.Graphics;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Ui;

/// <summary>
/// How a button answers: lighter under the pointer, its face goes down with the press, grey when it is off. Pressed
/// while off, it shakes its head. The colours that its texts have when it first shows are those of rest.
/// </summary>
public sealed class ButtonLook(string frame, SceneObject face) : Component, IPressTarget
{
    private const float PressDepth = 3;
    private const float ShakeTime = 0.25f;

    private static readonly Picture _off = UiPictures.Frame("button-disabled"), _chosen = UiPictures.Frame("button-selected");

    private readonly Picture _normal = UiPictures.Frame(frame);
    private readonly Picture _hovered = UiPictures.Frame(frame + "-hover"), _pressed = UiPictures.Frame(frame + "-pressed");
    private readonly List<(Label Label, SKColorF Color)> _texts = [];
    private SelectableState? _shown;
    private bool _shownChosen, _shownTooDear;
    private float _shaking;

    /// <summary>This button is the chosen one of several.</summary>
    public bool IsChosen { get; set; }

    /// <summary>The button is grey like one that is off, though it answers to a press.</summary>
    public bool IsTooDear { get; set; }

    /// <summary>Gives a text of the face another colour of rest.</summary>
    public void SetTextColor(Label? text, SKColorF color)
    {
        if (_texts.Count == 0)
            text?.Color = color; // Not created yet, as it is out of view. It will take the colour that it finds.
        for (int i = 0; i < _texts.Count; i++)
            if (_texts[i].Label == text)
                _texts[i] = (text, color);
        _shown = null;
    }

    public void PointerPressed(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Left && State == SelectableState.Disabled)
            _shaking = ShakeTime;
    }

    public void PointerReleased(PointerEvent pointer) { }
    public void PointerClicked(PointerEvent pointer) { }

    protected override void OnCreated()
    {
        foreach (var label in face.GetAllInChildren<Label>(withInactive: true))
            _texts.Add((label, label.Color));
    }

    protected override void OnLateUpdate()
    {
        var state = State;
        if (state != _shown || IsChosen != _shownChosen || IsTooDear != _shownTooDear)
            Show(state);
        if (_shaking <= 0)
            return;
        _shaking = Math.Max(0, _shaking - Time.UnscaledDelta);
        face.Shift = new Vector2(MathF.Sin(_shaking / ShakeTime * MathF.Tau * 2) * 4 * _shaking / ShakeTime, 0);
    }

    /// <summary>On phones, where nothing points, the engine's button rests and only knows whether it is off.</summary>
    private SelectableState State =>
        Object.Require<Button>() is var button && button.Enabled ? button.State
        : button.Interactable ? SelectableState.Normal
        : SelectableState.Disabled;

    private void Show(SelectableState state)
    {
        (_shown, _shownChosen, _shownTooDear) = (state, IsChosen, IsTooDear);
        bool isGrey = IsTooDear || state == SelectableState.Disabled;
        bool isDown = IsChosen || state == SelectableState.Pressed;
        Object.Require<Image>().Picture = IsChosen ? _chosen : isGrey ? _off : state switch
        {
            SelectableState.Pressed => _pressed,
            SelectableState.Hovered => _hovered,
            _ => _normal,
        };
        face.Shift = new Vector2(0, isDown ? -PressDepth : 0);
        SKColorF? forced = IsChosen ? Theme.TextInk : isGrey ? Theme.Text : null;
        foreach (var (label, color) in _texts)
            label.Color = forced ?? color;
    }
}
