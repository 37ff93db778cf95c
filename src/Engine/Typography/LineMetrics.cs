using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine.Typography;

/// <summary>Height of a line and where its letters stand, in the style's own font.</summary>
/// <param name="Spacing">Height as a multiple of what the font asks for.</param>
internal readonly record struct LineMetrics(float Height, float Baseline, float Spacing)
{
    /// <summary>Some fonts, Arabic ones above all, ask for twice the room that a line of text needs.</summary>
    private const float HighestLine = 1.5f;

    /// <summary>Numbers that tick ask again with each change.</summary>
    private static readonly ConcurrentDictionary<(SKTypeface, float Size, float LineHeight), LineMetrics> _known = [];

    public static LineMetrics Of(TextStyle style) =>
        _known.GetOrAdd((FontLibrary.Find(style), style.Size, style.LineHeight), static key => Measure(key.Item1, key.Size, key.LineHeight));

    private static LineMetrics Measure(SKTypeface face, float size, float lineHeight)
    {
        using var font = new SKFont(face, size);
        var metrics = font.Metrics;
        float letters = metrics.Descent - metrics.Ascent;
        float spacing = lineHeight * Math.Min(1, HighestLine * size / letters);
        float halfGap = (letters * (spacing - 1) + metrics.Leading) / 2;
        return new(letters + halfGap * 2, halfGap - metrics.Ascent, spacing);
    }
}
