using Engine.Scenes;

namespace Client.Ui;

/// <summary>A round button for a setting, crossed out while the setting is off.</summary>
public sealed class CircleButtonView : ButtonView
{
    public SceneObject? _strikeThrough;

    /// <summary>Makes room for a sign that is drawn crossed out.</summary>
    public SceneObject? _sign;

    public void ShowStrikeThrough(bool enabled)
    {
        _strikeThrough?.Active = enabled;
        _sign?.Active = !enabled;
    }
}
