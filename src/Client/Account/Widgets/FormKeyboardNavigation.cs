using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Account;

/// <summary>Tab goes through the controls of a form, Space presses them, Return sends it off.</summary>
public sealed class FormKeyboardNavigation : Component
{
    public Action SubmitPressed = null!;

    /// <summary>Frames what Tab has led to.</summary>
    public SceneObject FocusFrame = null!;

    private List<Selectable> _controls = [];
    private SceneObject? _returnTo;

    protected override void OnStarted()
    {
        _controls = Object.GetAllInChildren<Selectable>().FindAll(control => control.Navigation != Navigation.None);
        foreach (var field in _controls.OfType<TextField>())
            field.Submitted += _ => SubmitPressed();
        SelectAgain();
    }

    protected override void OnEnabled() => SelectAgain();

    protected override void OnUpdate()
    {
        if (Stage.Pointer.WentDown())
            FocusFrame.Active = false;
        var selected = Stage.Selection.Current;
        if (selected != null && (InputModeManager.IsControllerMode || selected.Get<TextField>() != null))
            _returnTo = selected;

        if (Stage.Keyboard.WentDown(Key.Tab))
            MoveFocus(Stage.Keyboard.IsShiftHeld ? -1 : 1);
        else if (Stage.Keyboard.WentDown(Key.Space) && selected?.Get<Button>() != null)
            Stage.Selection.Submit();
        else if (selected == null && Stage.Keyboard.WentDown(Key.Return))
            SubmitPressed();
    }

    /// <summary>One can type at once, also after a refusal. Only whoever uses the keys or a controller goes on from a button.</summary>
    private void SelectAgain() =>
        Stage.Selection.Select(FocusFrame.Active ? FocusFrame.Parent : _returnTo ?? _controls.FirstOrDefault()?.Object);

    private void MoveFocus(int step)
    {
        if (_controls.Count == 0)
            return;
        int now = _controls.FindIndex(control => control.Object == Stage.Selection.Current);
        if (now < 0 && step < 0)
            now = 0;
        var next = _controls[(now + step + _controls.Count) % _controls.Count].Object;
        Stage.Selection.Select(next);
        FocusFrame.SetParent(next);
        FocusFrame.Active = true;
    }
}
