using Engine.Scenes;

namespace Client.Ui;

/// <summary>A round button for a setting, crossed out while the setting is off.</summary>
public sealed class CircleButtonView : ButtonView
{
    public SceneObject? _strikeThrough;

    public void ShowStrikeThrough(bool enabled)
    {
        if (_strikeThrough != null) _strikeThrough.Active = enabled;
    }
}
