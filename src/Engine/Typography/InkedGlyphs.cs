using SkiaSharp;

namespace Engine.Typography;

/// <summary>Placed glyphs of one colour; null is the colour that the whole text is drawn in.</summary>
internal readonly record struct InkedGlyphs(SKTextBlob Blob, SKColor? Color);
