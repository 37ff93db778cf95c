using Engine.Scenes;

namespace Engine.Widgets;

/// <summary>
/// The user interface stands below a canvas: its box is the camera's view, local units are canvas pixels, and all of it
/// is drawn in the order of the tree, above the play field.
/// </summary>
public sealed class Canvas : Component
{
    /// <summary>Canvases with higher numbers are drawn above those with lower ones, and above graphics on the play field with lower ones.</summary>
    public int Order { get; set; } = 100;

    protected override void OnEnabled()
    {
        Stage.Layout.Canvases.Add(this);
        Fit();
    }

    protected override void OnDisabled() => Stage.Layout.Canvases.Remove(this);

    /// <summary>Fills the view again after the window or camera changed.</summary>
    internal void Fit()
    {
        var camera = Stage.Camera;
        Object.Scale = 1 / Camera.PixelsPerUnit;
        Object.LocalPosition = new(camera.Position, 0);
        Object.Box.Size = camera.CanvasSize;
    }
}
