using SkiaSharp;

namespace Engine.Typography;

/// <param name="EmptyCaret">Where the caret stands in a text without letters.</param>
internal readonly record struct TextMeasures(float Width, float Height, int LineCount, bool IsTruncated, SKRect EmptyCaret);
