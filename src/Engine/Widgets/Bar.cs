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

    protected internal override void Draw(Painter painter, SKRect area)
    {
        var canvas = painter.Canvas;
        float value = Math.Clamp(Value, 0, 1);
        float radius = area.Height / 2;
        canvas.DrawRoundRect(area, radius, radius, painter.Fill(Faded(TrackColor)));

        float end = area.Left + area.Width * value;
        if (value == 0)
            return;
        // Narrower than it is high, the filling would not stay inside the track's round end.
        var filled = new SKRect(area.Left, area.Top, Math.Max(end, area.Left + area.Height), area.Bottom);
        bool isShort = end < filled.Right;
        int saved = isShort ? canvas.Save() : -1;
        if (isShort)
            canvas.ClipRect(new SKRect(area.Left, area.Top, end, area.Bottom));
        canvas.DrawRoundRect(filled, radius, radius, painter.Fill(ShownColor));
        if (GleamColor.Alpha > 0)
        {
            var gleam = new SKRect(filled.Left + radius / 2, filled.Top + area.Height * 0.15f, filled.Right - radius / 2, filled.Top + area.Height * 0.4f);
            canvas.DrawRoundRect(gleam, gleam.Height / 2, gleam.Height / 2, painter.Fill(Faded(GleamColor)));
        }
        if (saved >= 0)
            canvas.RestoreToCount(saved);
    }
}
