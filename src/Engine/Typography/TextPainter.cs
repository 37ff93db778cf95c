using SkiaSharp;

namespace Engine.Typography;

/// <summary>Draws placed glyphs: shadow first, then the outline, then the letters.</summary>
internal static class TextPainter
{
    [ThreadStatic] private static SKPaint? fill;
    [ThreadStatic] private static SKPaint? stroke;

    public static void Draw(SKCanvas canvas, InkedGlyphs[] glyphs, float x, float y, in Ink ink, float alpha)
    {
        fill ??= new SKPaint { IsAntialias = true };
        stroke ??= new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round };
        bool isLayered = ink.OutlineWidth > 0 || ink.Shadow.Alpha > 0;
        // A half transparent letter must not show its own outline or shadow through itself.
        bool fadesAsOne = isLayered && alpha < 1;
        if (fadesAsOne)
        {
            fill.Color = SKColors.Black.WithAlpha((byte)(alpha * 255));
            canvas.SaveLayer(fill);
            alpha = 1;
        }
        stroke.StrokeWidth = ink.OutlineWidth * 2;
        if (ink.Shadow.Alpha > 0)
        {
            fill.Color = stroke.Color = Fade(ink.Shadow, alpha);
            foreach (var part in glyphs)
            {
                if (ink.OutlineWidth > 0) canvas.DrawText(part.Blob, x + ink.ShadowOffset.X, y + ink.ShadowOffset.Y, stroke);
                canvas.DrawText(part.Blob, x + ink.ShadowOffset.X, y + ink.ShadowOffset.Y, fill);
            }
        }
        if (ink.OutlineWidth > 0)
        {
            stroke.Color = Fade(ink.Outline, alpha);
            foreach (var part in glyphs) canvas.DrawText(part.Blob, x, y, stroke);
        }
        foreach (var part in glyphs)
        {
            fill.Color = Fade(part.Color ?? ink.Color, alpha);
            canvas.DrawText(part.Blob, x, y, fill);
        }
        if (fadesAsOne) canvas.Restore();
    }

    private static SKColor Fade(SKColor color, float alpha) => alpha >= 1 ? color : color.WithAlpha((byte)(color.Alpha * alpha));
}
