using SkiaSharp;

namespace Engine.Graphics;

/// <summary>How an image is read when it is drawn.</summary>
static class Sampling
{
    private const float Tolerance = 0.01f;

    private static readonly SKSamplingOptions _exact = new(SKFilterMode.Nearest), _smooth = new(SKFilterMode.Linear);

    /// <summary>A picture that is far finer than the screen needs its smaller copies, or it glitters.</summary>
    private static readonly SKSamplingOptions _reduced = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <param name="area">What the whole image covers.</param>
    public static SKSamplingOptions For(SKCanvas canvas, SKImage image, SKRect area)
    {
        var toScreen = canvas.TotalMatrix;
        float width = Math.Abs(area.Width * toScreen.ScaleX), height = Math.Abs(area.Height * toScreen.ScaleY);
        // Where each pixel of the image is one of the screen there is nothing to smooth, and weak graphics need half the time.
        if (toScreen is { SkewX: 0, SkewY: 0 }
            && Math.Abs(width - image.Width) < Tolerance && Math.Abs(height - image.Height) < Tolerance
            && IsWhole(area.Left * toScreen.ScaleX + toScreen.TransX) && IsWhole(area.Top * toScreen.ScaleY + toScreen.TransY))
            return _exact;
        return image.Width > width * 1.7f && toScreen.SkewX == 0 ? _reduced : _smooth;
    }

    private static bool IsWhole(float value) => Math.Abs(value - MathF.Round(value)) < Tolerance;
}
