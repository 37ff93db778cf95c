/*
 * Strokes the outlines of all glyph groups before it fills any, so that no outline covers a
 * neighbour's letters. The two paints are kept per thread and made in Draw, because the
 * initializer of a thread-static field runs on one thread only.
 */
using SkiaSharp;

namespace Engine.Typography;

/// <summary>Draws placed glyphs: the outline first, then the letters.</summary>
internal static class TextPainter
{
    [ThreadStatic] private static SKPaint? _fill;
    [ThreadStatic] private static SKPaint? _stroke;

    public static void Draw(SKCanvas canvas, InkedGlyphs[] glyphs, float x, float y, in Ink ink, float alpha)
    {
        _fill ??= new SKPaint { IsAntialias = true };
        _stroke ??= new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round };
        // A half transparent letter must not show its own outline through itself.
        bool fadesAsOne = ink.OutlineWidth > 0 && alpha < 1;
        if (fadesAsOne)
        {
            // Only the alpha of this colour counts: Restore applies it once to the finished layer,
            // so the drawing below goes on with an alpha of 1.
            _fill.Color = SKColors.Black.WithAlpha((byte)(alpha * 255));
            canvas.SaveLayer(_fill);
            alpha = 1;
        }
        if (ink.OutlineWidth > 0)
        {
            // Half of a stroke lies inside the letter, where the filling is drawn over it, so an
            // outline of 2 needs a stroke of 4.
            _stroke.StrokeWidth = ink.OutlineWidth * 2;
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
