using SkiaSharp;

namespace Engine.Typography;

/// <summary>Height of a line and where its letters stand, in the style's own font.</summary>
internal readonly record struct LineMetrics(float Height, float Baseline)
{
    public static LineMetrics Of(TextStyle style)
    {
        using var font = new SKFont(FontLibrary.Find(style.Font.Family, style.Weight, style.IsItalic), style.Size);
        var metrics = font.Metrics;
        float letters = metrics.Descent - metrics.Ascent;
        float halfGap = (letters * (style.LineHeight - 1) + metrics.Leading) / 2;
        return new(letters + halfGap * 2, halfGap - metrics.Ascent);
    }
}
