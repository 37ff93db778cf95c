using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

/// <summary>Makes a scrolling list as high as what it holds, as long as the view has room for that.</summary>
/// <param name="spareHeight">What the view needs above and below the list.</param>
public sealed class FitsContent(ScrollArea area, float spareHeight) : Component
{
    protected override void OnCreated() => Fit();
    protected override void OnLateUpdate() => Fit();

    private void Fit()
    {
        float height = Math.Min(area.Content!.Box.Height, Stage.Camera.CanvasSize.Y - spareHeight);
        Object.Box.Height = height;
        area.Bar!.Object.Active = height < area.Content.Box.Height;
    }
}
