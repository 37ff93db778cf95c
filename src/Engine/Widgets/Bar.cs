using SkiaSharp;

namespace Engine.Widgets;

/// <summary>A rounded track that is filled from the left by <see cref="Value"/>.</summary>
public sealed class Bar : Graphic
{
    public Bar() => IsHitTarget = true;

    /// <summary>0 to 1.</summary>
    public float Value { get; set; }

    public SKColorF TrackColor { get; set; } = new SKColor(0, 0, 0, 0x60);

    /// <summary>A lighter stripe in the upper half of the filling.</summary>
    public SKColorF GleamColor { get; set; }

    /// <summary>Height of the track; 0 fills the box.</summary>
    public float Thickness { get; set; }

    protected internal override void Draw(Painter painter, SKRect area)
    {
        var canvas = painter.Canvas;
        float value = Math.Clamp(Value, 0, 1);
        float thickness = Thickness > 0 ? Thickness : area.Height;
        var track = new SKRect(area.Left, area.MidY - thickness / 2, area.Right, area.MidY + thickness / 2);
        float radius = thickness / 2;
        canvas.DrawRoundRect(track, radius, radius, painter.Fill(Faded(TrackColor)));

        float end = track.Left + track.Width * value;
        if (value == 0)
            return;
        // Narrower than it is high, the filling would not stay inside the track's round end.
        var filled = new SKRect(track.Left, track.Top, Math.Max(end, track.Left + thickness), track.Bottom);
        bool isShort = end < filled.Right;
        int saved = isShort ? canvas.Save() : -1;
        if (isShort)
            canvas.ClipRect(new SKRect(track.Left, track.Top, end, track.Bottom));
        canvas.DrawRoundRect(filled, radius, radius, painter.Fill(ShownColor));
        if (GleamColor.Alpha > 0)
        {
            var gleam = new SKRect(filled.Left + radius / 2, filled.Top + thickness * 0.15f, filled.Right - radius / 2, filled.Top + thickness * 0.4f);
            canvas.DrawRoundRect(gleam, gleam.Height / 2, gleam.Height / 2, painter.Fill(Faded(GleamColor)));
        }
        if (saved >= 0)
            canvas.RestoreToCount(saved);
    }
}
