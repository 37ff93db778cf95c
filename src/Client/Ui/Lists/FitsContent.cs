using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

/// <summary>Makes a scrolling list as high as what it holds, as long as the view has room for that.</summary>
/// <param name="spareHeight">What the view needs above and below the list.</param>
public sealed class FitsContent(ScrollArea area, float spareHeight) : Component
{
    /// <summary>Room for the ribbon, the cross and the frame of a popup.</summary>
    private const float HeightAround = 150;

    /// <summary>What stands in a phone's popup and may be higher than a small phone.</summary>
    public static SceneObject Build(string name, SceneObject content)
    {
        const float BarWidth = 8;
        var area = new ScrollArea { Content = content, CanDrag = true, Bar = new ScrollBar(ScrollZero.Start) { Color = Theme.GoldEdge, TrackColor = Theme.Ink } };
        return new(name, new FitsContent(area, HeightAround))
        {
            Box = { Width = PopupSizes.FitWidth(float.MaxValue) },
            Children =
            {
                new("Viewport", new Mask { Radius = Theme.Radius }, area, new HitArea()) { Box = { Anchors = Anchors.Fill, Pivot = new(0, 1) }, Children = { content } },
                new("Bar", area.Bar) { Box = { Anchors = Anchors.RightEdge, Width = BarWidth, Margin = new Edges(0, 0, -BarWidth - 2, 0) } },
            },
        };
    }

    protected override void OnCreated() => Fit();
    protected override void OnLateUpdate() => Fit();

    private void Fit()
    {
        float height = Math.Min(area.Content!.Box.Height, Stage.Camera.CanvasSize.Y - spareHeight);
        Object.Box.Height = height;
        area.Bar!.Object.Active = height < area.Content.Box.Height;
    }
}
