using SkiaSharp;

namespace Engine.Typography;

/// <summary>Height of a line and where its letters stand, in the style's own font.</summary>
/// <param name="Spacing">Height as a multiple of what the font asks for.</param>
internal readonly record struct LineMetrics(float Height, float Baseline, float Spacing)
{
    /// <summary>Some fonts, Arabic ones above all, ask for twice the room that a line of text needs.</summary>
    private const float HighestLine = 1.5f;

    public static LineMetrics Of(TextStyle style)
    {
        using var font = new SKFont(FontLibrary.Find(style), style.Size);
        var metrics = font.Metrics;
        float letters = metrics.Descent - metrics.Ascent;
        float spacing = style.LineHeight * Math.Min(1, HighestLine * style.Size / letters);
        float halfGap = (letters * (spacing - 1) + metrics.Leading) / 2;
        return new(letters + halfGap * 2, halfGap - metrics.Ascent, spacing);
    }
}
