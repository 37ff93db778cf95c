using Engine.Scenes;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>Shows how an object and all below it looked at a moment, also when it is gone.</summary>
public sealed class Snapshot : Graphic
{
    private readonly SKImage _picture;

    /// <summary>How far the snapshot reaches beyond the box, in canvas pixels: there may be a ribbon, for example.</summary>
    private readonly float _reach;

    /// <param name="item">An object that stands upright below a canvas.</param>
    public Snapshot(SceneObject item)
    {
        using var painter = new Painter();
        using var record = painter.Record(item);
        var area = record.CullRect;
        _reach = -area.Left / painter.Density;
        _picture = SKImage.FromPicture(record, new((int)MathF.Ceiling(area.Width), (int)MathF.Ceiling(area.Height)), SKMatrix.CreateTranslation(-area.Left, -area.Top));
    }

    protected internal override void Draw(Painter painter, SKRect area)
    {
        area.Inflate(_reach, _reach);
        painter.Canvas.DrawImage(_picture, area, new SKSamplingOptions(SKFilterMode.Linear), painter.FillPicture(ShownColor.Alpha));
    }

    protected override void OnDestroyed() => _picture.Dispose();
}
