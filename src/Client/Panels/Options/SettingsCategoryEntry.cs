using Client.Ui;
using Engine.Scenes;

namespace Client.Panels;

/// <summary>A tab of the settings.</summary>
public sealed class SettingsCategoryEntry : Component
{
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

    private ButtonLook Look => Object.Require<ButtonLook>();
}
