using Engine.Graphics;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Screen;

/// <summary>
/// A picture that goes on beyond its edges: mirrored to both sides, but for its sun, moon and sights, for windows wider than the
/// land was drawn, and a little downwards, for a ground that trembles.
/// </summary>
class LandPicture : Sprite
{
    /// <summary>How far the picture goes on below, for a ground that trembles.</summary>
    private const float Margin = 16;

    /// <summary>Groups of a background's drawing that nobody should see twice.</summary>
    private const string Sun = "sun", Moon = "moon", Sights = "sights";

    private SKImage? _sampled;
    private SKColor _soil;

    /// <summary>
    /// How far the ground goes on below that margin, in the colour that most of the picture's lowest line has.
    /// </summary>
    public float Below { get; init; }

    /// <summary>The parts reach under each other by so many pixels of the screen: each lies on whole ones for itself.</summary>
    private const float Overlap = 4;

    /// <summary>So many pixels along a picture's edge may be half empty, and paler: there an evening is half as dark.</summary>
    private const float FrayedEdge = 2;

    protected override void Draw(Painter painter, SKRect area)
    {
        base.Draw(painter, area);
        if (Picture is not { } picture)
            return;
        float overlap = Overlap / painter.Density;
        DrawBelow(painter, picture.Image, area, overlap);
        DrawBeside(painter, picture, area, overlap - area.Width);
        DrawBeside(painter, picture, area, area.Width - overlap);
    }

    private void DrawBeside(Painter painter, Picture picture, SKRect area, float way)
    {
        area.Offset(way, 0);
        var canvas = painter.Canvas;
        if (canvas.QuickReject(area))
            return;
        var beside = picture.Without(Sun).Without(Moon).Without(Sights);
        int saved = canvas.Save();
        canvas.ClipRect(SKRect.Inflate(area, -FrayedEdge / painter.Density, 0));
        canvas.Scale(-1, 1, area.MidX, 0);
        canvas.DrawImage((beside.IsReady ? beside : picture).Image, area, new SKSamplingOptions(SKFilterMode.Linear), painter.FillPicture(ShownColor.Alpha));
        canvas.RestoreToCount(saved);
    }

    /// <summary>Plain soil from the edge on: whatever the lowest line cuts, such as a flower, would grow stilts.</summary>
    private void DrawBelow(Painter painter, SKImage image, SKRect area, float overlap)
    {
        var below = SKRect.Create(area.Left, area.Bottom - overlap, area.Width, Margin + Below);
        if (!painter.Canvas.QuickReject(below))
            painter.Canvas.DrawRect(below, painter.Fill(GetSoil(image)));
    }

    private SKColor GetSoil(SKImage image)
    {
        if (_sampled == image)
            return _soil;
        _sampled = image;
        using var line = new SKBitmap(image.Width, 1);
        image.ReadPixels(line.Info, line.GetPixels(), line.RowBytes, 0, image.Height - 1);
        return _soil = line.Pixels.CountBy(pixel => pixel).MaxBy(color => color.Value).Key;
    }
}
