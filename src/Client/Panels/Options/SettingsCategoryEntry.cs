/*
 * Makes a button act as a tab. A click runs the callback only while the tab is not chosen, whereas
 * Invoke runs it regardless; Select and Deselect change the look alone.
 */
using Client.Ui;
using Engine.Scenes;

namespace Client.Panels;

/// <summary>A tab of the settings.</summary>
public sealed class SettingsCategoryEntry : Component
{
    private const float SCALE_UP_SIZE = 1.08f;

    private Action? _callback;

    public ButtonView button = null!;

    public void SetCallback(Action callback)
    {
        _callback = callback;
        button.SetCallback(() =>
        {
            if (!Look.IsChosen)
                Invoke();
        });
    }

    public bool IsChosen => Look.IsChosen;

    public void SetLabel(string text) => button.SetText(text);
    public void Select() => Look.IsChosen = true;
    public void Deselect() => Look.IsChosen = false;
    public void Invoke() => _callback?.Invoke();

    protected override void OnCreated() => button
        .AddListener(UIEventType.MouseEnter, _ => Object.Scale = SCALE_UP_SIZE)
        .AddListener(UIEventType.MouseExit, _ => Object.Scale = 1);

    /// <summary>
    /// The chosen state is kept in the ButtonLook, which must be on the same object as this
    /// component.
    /// </summary>
    private ButtonLook Look => Object.Require<ButtonLook>();
}
