/*
 * Draws a fan of alternating long and short rays in the colour of the graphic. The path is built
 * once at unit size and shared by all fans; Draw moves and scales the canvas to fit it to the box.
 */
using Engine.Widgets;
using SkiaSharp;

namespace Client.Screen;

/// <summary>Rays of light in all directions, from the middle to the edges of the box.</summary>
sealed class RayFan : Graphic
{
    private const int Rays = 14;

    /// <summary>Rays around a middle at 0, 1 long.</summary>
    private static readonly SKPath _rays = Build();

    protected override void Draw(Painter painter, SKRect area)
    {
        var canvas = painter.Canvas;
        int saved = canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        // Half the width alone sets the scale, so the fan stays round in a box that is not square.
        canvas.Scale(area.Width / 2);
        canvas.DrawPath(_rays, painter.Fill(ShownColor));
        canvas.RestoreToCount(saved);
    }

    private static SKPath Build()
    {
        using var path = new SKPathBuilder();
        for (int i = 0; i < Rays; i++)
        {
            // Even rays are about 15 degrees wide and full length, odd ones about 9 degrees and
            // 0.8 long. An even number of rays keeps them alternating where the circle closes.
            float angle = MathF.Tau * i / Rays, half = MathF.Tau / Rays * (i % 2 == 0 ? 0.3f : 0.17f), length = i % 2 == 0 ? 1 : 0.8f;
            path.MoveTo(0, 0);
            path.LineTo(MathF.Cos(angle - half) * length, MathF.Sin(angle - half) * length);
            path.LineTo(MathF.Cos(angle + half) * length, MathF.Sin(angle + half) * length);
            path.Close();
        }
        return path.Detach();
    }
}
