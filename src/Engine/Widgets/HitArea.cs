using SkiaSharp;

namespace Engine.Widgets;

/// <summary>Nothing to see, but the pointer hits it.</summary>
public sealed class HitArea : Graphic
{
    public HitArea() => IsHitTarget = true;

    /// <summary>Counts as an ellipse instead of the whole box.</summary>
    public bool IsRound { get; set; }

    protected internal override void Draw(Painter painter, SKRect area) { }

    protected internal override bool IsHit(System.Numerics.Vector2 point, SKRect area)
    {
        if (!IsRound)
            return true;
        float x = (point.X - area.MidX) / (area.Width / 2), y = (point.Y - area.MidY) / (area.Height / 2);
        return x * x + y * y <= 1;
    }
}
