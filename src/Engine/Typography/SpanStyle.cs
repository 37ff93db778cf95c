using SkiaSharp;
using Topten.RichTextKit;

namespace Engine.Typography;

/// <summary>The layout library's style of one stretch of text, with what it does not know about.</summary>
internal sealed class SpanStyle : Style
{
    public SpanStyle(TextStyle style, TextSpan span, float spacing, bool isTab = false)
    {
        FontFamily = style.Font.Family;
        FontSize = style.Size;
        FontWeight = style.Weight;
        LineHeight = spacing;
        // What is spaced alike is shaped as a whole and cut up again, which takes ages for a long table.
        LetterSpacing = isTab ? 0.001f : 0;
        if (style.IsSecret)
            ReplacementCharacter = '•';
        Ink = span.Color;
        Link = span.Link;
        IsTab = isTab;
    }

    public SKColor? Ink { get; }
    public string? Link { get; }
    public bool IsTab { get; }
}
