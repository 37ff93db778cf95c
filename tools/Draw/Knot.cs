using SkiaSharp;

namespace Draw;

/// <summary>A point that a curve runs through, softly or with a corner.</summary>
internal readonly record struct Knot(SKPoint Place, bool IsCorner = false);
