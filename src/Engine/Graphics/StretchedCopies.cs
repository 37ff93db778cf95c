using SkiaSharp;

namespace Engine.Graphics;

/// <summary>
/// A picture stretched between its borders to the sizes that are on view. Each is made once, as copying takes a tenth of
/// the time of stretching the picture again in every frame.
/// </summary>
internal sealed class StretchedCopies(Picture picture)
{
    private const int Many = 16;
    private const int LongUnused = 5000;

    private readonly Dictionary<(SKSizeI, float), (SKImage Image, long Used)> _copies = [];

    /// <param name="size">In real pixels.</param>
    /// <param name="density">Real pixels to a canvas pixel.</param>
    public SKImage Get(SKSizeI size, float density)
    {
        var key = (size, density);
        long now = Environment.TickCount64;
        if (!_copies.TryGetValue(key, out var copy))
        {
            if (_copies.Count >= Many)
                Drop(usedBefore: now - LongUnused);
            copy.Image = Make(size, density);
        }
        _copies[key] = (copy.Image, now);
        return copy.Image;
    }

    public void Clear() => Drop(usedBefore: long.MaxValue);

    private SKImage Make(SKSizeI size, float density)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        surface.Canvas.Scale(density);
        NineSlice.Draw(surface.Canvas, picture, SKRect.Create(size.Width / density, size.Height / density));
        return surface.Snapshot();
    }

    private void Drop(long usedBefore)
    {
        foreach (var (key, (image, used)) in _copies)
        {
            if (used >= usedBefore)
                continue;
            _copies.Remove(key);
            image.Dispose();
        }
    }
}
