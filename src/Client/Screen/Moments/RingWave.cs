using Engine.Widgets;
using SkiaSharp;

namespace Client.Screen;

/// <summary>A ring of light with an outline, so that it shows on every ground.</summary>
sealed class RingWave : Graphic
{
    private const float Width = 8;

    protected override void Draw(Painter painter, SKRect area)
    {
        painter.Canvas.DrawCircle(area.MidX, area.MidY, area.Width / 2, painter.Stroke(SKColors.White, Width));
        painter.Canvas.DrawCircle(area.MidX, area.MidY, area.Width / 2, painter.Stroke(ShownColor, Width * 0.65f));
    }
}
