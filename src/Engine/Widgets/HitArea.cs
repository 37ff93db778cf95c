using SkiaSharp;

namespace Engine.Widgets;

/// <summary>Nothing to see, but the pointer hits it.</summary>
public sealed class HitArea : Graphic
{
    public HitArea() => IsHitTarget = true;

    protected internal override void Draw(Painter painter, SKRect area) { }
}
