/*
 * Draws a filled plate, plain or with a vertical gradient, and then an edge over it. Draw borrows
 * the painter's shared paint, and GradientFor supplies a shader that is kept while the area stays
 * the same. OnColorChanged throws that shader away, so the next Draw that needs one builds it from
 * the new colours.
 */
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>A plain plate: filled, rounded, edged. Most of an interface needs no picture.</summary>
public sealed class Shape : Graphic
{
    private SKShader? _gradient;
    private SKRect _gradientArea;

    public Shape() => IsHitTarget = true;

    /// <summary>Colour at the bottom; <see cref="Graphic.Color"/> is then the one at the top.</summary>
    public SKColorF? BottomColor
    {
        get;
        set
        {
            field = value;
            OnColorChanged();
        }
    }

    public float Radius { get; set; }
    public SKColorF EdgeColor { get; set; }

    /// <summary>The edge is drawn inside the box.</summary>
    public float EdgeWidth { get; set; }

    protected override void OnColorChanged()
    {
        _gradient?.Dispose();
        _gradient = null;
    }

    protected internal override void Draw(Painter painter, SKRect area)
    {
        var paint = painter.Fill(ShownColor);
        if (BottomColor != null)
            paint.Shader = GradientFor(area);
        DrawPlate(painter.Canvas, area, Radius, paint);
        paint.Shader = null;
        if (EdgeWidth <= 0)
            return;
        // A stroke lies half on each side of its path, so the path moves in by half the width: an
        // edge of 4 on a radius of 10 runs 2 inside with radius 8, and its outer side meets the
        // box.
        area.Inflate(-EdgeWidth / 2, -EdgeWidth / 2);
        DrawPlate(painter.Canvas, area, Math.Max(0, Radius - EdgeWidth / 2), painter.Stroke(Faded(EdgeColor), EdgeWidth));
    }

    private static void DrawPlate(SKCanvas canvas, SKRect area, float radius, SKPaint paint)
    {
        // Fill and Stroke switch smoothing on; square corners are drawn without it.
        paint.IsAntialias = radius > 0;
        if (radius <= 0)
            canvas.DrawRect(area, paint);
        else
            canvas.DrawRoundRect(area, radius, radius, paint);
    }

    private SKShader GradientFor(SKRect area)
    {
        if (_gradient != null && _gradientArea == area)
            return _gradient;
        _gradient?.Dispose();
        _gradientArea = area;
        // The paint carries the opacity.
        var bottom = BottomColor!.Value;
        // Both colours are made opaque, so the alpha of BottomColor has no effect.
        SKColor[] colors =
        [
            (SKColor)ShownColor.WithAlpha(1),
            (SKColor)new SKColorF(bottom.Red * Shade.Red, bottom.Green * Shade.Green, bottom.Blue * Shade.Blue),
        ];
        return _gradient = SKShader.CreateLinearGradient(
            new SKPoint(0, area.Top), new SKPoint(0, area.Bottom), colors, SKShaderTileMode.Clamp);
    }
}
