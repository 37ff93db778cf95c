using Engine.Scenes;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>Shows how an object and all below it looked at a moment, also when they are gone.</summary>
public sealed class Snapshot : Graphic
{
    private readonly SKPicture _picture;
    private readonly float _density;

    /// <param name="item">Stands upright below a canvas.</param>
    public Snapshot(SceneObject item)
    {
        using var painter = new Painter();
        _picture = painter.Record(item);
        _density = painter.Density;
    }

    protected internal override void Draw(Painter painter, SKRect area)
    {
        var canvas = painter.Canvas;
        int saved = canvas.Save();
        canvas.Scale(1 / _density);
        canvas.DrawPicture(_picture, painter.FillPicture(ShownColor.Alpha));
        canvas.RestoreToCount(saved);
    }

    protected override void OnDestroyed() => _picture.Dispose();
}
