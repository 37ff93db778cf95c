using Engine.Widgets;
using SkiaSharp;

namespace Client.Screen;

/// <summary>
/// A picture that goes on beyond its edges: mirrored to both sides, for windows wider than the land was drawn, and a little
/// downwards, for a ground that trembles.
/// </summary>
sealed class LandPicture : Sprite
{
    /// <summary>How far its lowest line goes on.</summary>
    public float Below { get; init; } = 16;

    /// <summary>The parts reach under each other, as each lies on whole pixels for itself.</summary>
    private const float Overlap = 1;

    protected override void Draw(Painter painter, SKRect area)
    {
        base.Draw(painter, area);
        if (Picture is { } picture)
            DrawBelow(painter, picture.Image, area);
        IsMirrored = true;
        DrawBeside(painter, area, Overlap - area.Width);
        DrawBeside(painter, area, area.Width - Overlap);
        IsMirrored = false;
    }

    private void DrawBeside(Painter painter, SKRect area, float way)
    {
        area.Offset(way, 0);
        if (!painter.Canvas.QuickReject(area))
            base.Draw(painter, area);
    }

    private void DrawBelow(Painter painter, SKImage image, SKRect area)
    {
        var below = SKRect.Create(area.Left, area.Bottom - Overlap, area.Width, Below);
        if (painter.Canvas.QuickReject(below))
            return;
        var lowestLine = SKRect.Create(0, image.Height - 1, image.Width, 1);
        painter.Canvas.DrawImage(image, lowestLine, below, new SKSamplingOptions(SKFilterMode.Nearest), painter.FillPicture(1));
    }
}
