using Client.App;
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

    /// <summary>So many pixels of a rendered picture's edge may be half empty, and paler: there an evening is half as dark.</summary>
    private const float FrayedEdge = 2;

    private SKImage? _sampled;
    private SKColor _soil;

    /// <summary>
    /// How far the ground goes on below that margin, in the colour that most of the picture's lowest line has.
    /// </summary>
    public float Below { get; init; }

    /// <summary>The parts meet, and never reach under each other: while a land fades in, that would show as a line.</summary>
    protected override void Draw(Painter painter, SKRect area)
    {
        if (Picture is not { IsReady: true } picture)
            return;
        float frayed = FrayedEdge * area.Width / picture.Image.Width;
        var whole = new SKRect(area.Left + frayed, area.Top, area.Right - frayed, area.Bottom - frayed);
        int saved = painter.Canvas.Save();
        painter.Canvas.ClipRect(whole);
        base.Draw(painter, area);
        painter.Canvas.RestoreToCount(saved);

        var left = whole with { Left = whole.Left - area.Width, Right = whole.Left };
        var right = whole with { Left = whole.Right, Right = whole.Right + area.Width };
        DrawBeside(painter, picture, area, left, whole.Left);
        DrawBeside(painter, picture, area, right, whole.Right);
        DrawBelow(painter, picture.Image, new SKRect(left.Left, whole.Bottom, right.Right, area.Bottom + Margin + Below));
    }

    /// <param name="mirror">Where the part and the picture meet.</param>
    private void DrawBeside(Painter painter, Picture picture, SKRect area, SKRect part, float mirror)
    {
        var canvas = painter.Canvas;
        if (canvas.QuickReject(part))
            return;
        var beside = ZoneAssets.GetBeside(picture);
        int saved = canvas.Save();
        canvas.ClipRect(part);
        canvas.Scale(-1, 1, mirror, 0);
        canvas.DrawImage((beside.IsReady ? beside : picture).Image, area, new SKSamplingOptions(SKFilterMode.Linear), painter.FillPicture(ShownColor.Alpha));
        canvas.RestoreToCount(saved);
    }

    /// <summary>Plain soil from the edge on: whatever the lowest line cuts, such as a flower, would grow stilts.</summary>
    private void DrawBelow(Painter painter, SKImage image, SKRect part)
    {
        if (painter.Canvas.QuickReject(part))
            return;
        var paint = painter.Fill(GetSoil(image));
        paint.IsAntialias = false;
        painter.Canvas.DrawRect(part, paint);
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
