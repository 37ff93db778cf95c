using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Texts;

namespace Client.Ui;

/// <summary>A box with a tick that follows a setting. It answers to the press, not to the release.</summary>
public sealed class CheckboxButtonView : Component, ISubmitTarget
{
    private Action? _clickCallback;
    private Func<bool>? _visibilityFunction;

    public SceneObject? _check;
    public Label? _label;

    /// <param name="isChecked">Asked in every frame; without it the box is ticked.</param>
    public void Setup(Action? clickCallback, Func<bool>? isChecked)
    {
        (_clickCallback, _visibilityFunction) = (clickCallback, isChecked);
        Refresh();
    }

    public void Refresh()
    {
        _check?.Active = _visibilityFunction?.Invoke() ?? true;
    }

    public void SetLabel(string text) => TextFuncs.SetText(_label, text);
    public void SetLabel(GameText text) => TextFuncs.SetText(_label, text);

    public void OnClickButton() => _clickCallback?.Invoke();

    /// <summary>The return key presses the box, too.</summary>
    public void Submitted() => OnClickButton();

    protected override void OnCreated()
    {
        Object.Add(new UIEventHandler()).AddListener(UIEventType.LeftButtonDown, _ => OnClickButton());
        UIFuncs.ShowFingerCursorOnMouseOver(this);
    }

    protected override void OnUpdate() => Refresh();
}
