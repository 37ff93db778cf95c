using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Graphics;

internal static class Pixels
{
    private const uint Opaque = 0xFF000000;

    /// <summary>A picture of its own. One without transparent pixels is drawn several times faster, if it says so.</summary>
    public static SKImage ToImage(SKBitmap bitmap)
    {
        foreach (uint pixel in MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()))
            if (pixel < Opaque)
                return SKImage.FromBitmap(bitmap);
        return SKImage.FromPixelCopy(bitmap.Info.WithAlphaType(SKAlphaType.Opaque), bitmap.GetPixels(), bitmap.RowBytes);
    }

    /// <summary>The smallest rectangle that holds everything drawn within an area.</summary>
    public static SKRectI Visible(SKBitmap bitmap, SKRectI area)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        int left = area.Right, right = 0, top = area.Bottom, bottom = 0;
        for (int y = area.Top; y < area.Bottom; y++)
        {
            var row = pixels.Slice(y * bitmap.Width + area.Left, area.Width);
            int first = row.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;
            left = Math.Min(left, area.Left + first);
            right = Math.Max(right, area.Left + row.LastIndexOfAnyExcept(0u) + 1);
            top = Math.Min(top, y);
            bottom = y + 1;
        }
        return bottom == 0 ? SKRectI.Empty : new(left, top, right, bottom);
    }
}
