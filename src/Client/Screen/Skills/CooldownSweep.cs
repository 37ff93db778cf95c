using Engine.Widgets;
using SkiaSharp;

namespace Client.Screen;

/// <summary>A shadow over a skill's icon that withdraws clockwise, like the hand of a clock, while the skill recovers.</summary>
public sealed class CooldownSweep : Graphic
{
    private const float Radius = 11;

    private readonly SKRoundRect _shape = new();

    /// <summary>0 just after the skill was used, 1 when it is ready again.</summary>
    public float Done { get; set; }

    protected override void OnDestroyed() => _shape.Dispose();

    protected override void Draw(Painter painter, SKRect area)
    {
        float turned = 360 * Math.Clamp(Done, 0, 1);
        var canvas = painter.Canvas;
        int saved = canvas.Save();
        _shape.SetRect(area, Radius, Radius);
        canvas.ClipRoundRect(_shape, antialias: true);
        // Wider than the icon, so that its corners are covered.
        area.Inflate(area.Width / 4, area.Height / 4);
        canvas.DrawArc(area, turned - 90, 360 - turned, useCenter: true, painter.Fill(ShownColor));
        canvas.RestoreToCount(saved);
    }
}
