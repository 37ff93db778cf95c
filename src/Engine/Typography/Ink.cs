using SkiaSharp;

namespace Engine.Typography;

/// <summary>Colours of a text. A colour tag in the text wins over <see cref="Color"/>.</summary>
public readonly record struct Ink(SKColor Color)
{
    public SKColor Outline { get; init; }

    /// <summary>How far the outline reaches beyond the letters, in canvas pixels; 0 for none.</summary>
    public float OutlineWidth { get; init; }
}
