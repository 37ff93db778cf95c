using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

/// <summary>The button of the game controller that does the same as what it stands beside. Others don't see it.</summary>
public sealed class ControllerGlyph : Component
{
    private string? _shown;

    public required ControllerAction action;
    /// <summary>The glyph hides while this object does.</summary>
    public SceneObject? beside;

    public SceneObject plate = null!;
    public Label name = null!;
    public ButtonShape shape = null!;

    protected override void OnCreated() => plate.Active = false;

    protected override void OnLateUpdate()
    {
        plate.Active = InputModeManager.IsControllerMode && beside is not { IsActiveInScene: false };
        if (!plate.Active || ControllerBindings.GetName(action) is var text && text == _shown)
            return;
        _shown = text;
        name.Text = shape.TryShow(text) ? "" : text;
    }
}
