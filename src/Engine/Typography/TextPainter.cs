using SkiaSharp;

namespace Engine.Typography;

/// <summary>Draws placed glyphs: shadow first, then the outline, then the letters.</summary>
internal static class TextPainter
{
    [ThreadStatic] private static SKPaint? _fill;
    [ThreadStatic] private static SKPaint? _stroke;

    public static void Draw(SKCanvas canvas, InkedGlyphs[] glyphs, float x, float y, in Ink ink, float alpha)
    {
        _fill ??= new SKPaint { IsAntialias = true };
        _stroke ??= new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round };
        bool isLayered = ink.OutlineWidth > 0 || ink.Shadow.Alpha > 0;
        // A half transparent letter must not show its own outline or shadow through itself.
        bool fadesAsOne = isLayered && alpha < 1;
        if (fadesAsOne)
        {
            _fill.Color = SKColors.Black.WithAlpha((byte)(alpha * 255));
            canvas.SaveLayer(_fill);
            alpha = 1;
        }
        _stroke.StrokeWidth = ink.OutlineWidth * 2;
        if (ink.Shadow.Alpha > 0)
        {
            _fill.Color = _stroke.Color = Fade(ink.Shadow, alpha);
            foreach (var part in glyphs)
            {
                if (ink.OutlineWidth > 0)
                    canvas.DrawText(part.Blob, x + ink.ShadowOffset.X, y + ink.ShadowOffset.Y, _stroke);
                canvas.DrawText(part.Blob, x + ink.ShadowOffset.X, y + ink.ShadowOffset.Y, _fill);
            }
        }
        if (ink.OutlineWidth > 0)
        {
            _stroke.Color = Fade(ink.Outline, alpha);
            foreach (var part in glyphs)
                canvas.DrawText(part.Blob, x, y, _stroke);
        }
        foreach (var part in glyphs)
        {
            _fill.Color = Fade(part.Color ?? ink.Color, alpha);
            canvas.DrawText(part.Blob, x, y, _fill);
        }
        if (fadesAsOne)
            canvas.Restore();
    }

    private static SKColor Fade(SKColor color, float alpha) => alpha >= 1 ? color : color.WithAlpha((byte)(color.Alpha * alpha));
}
