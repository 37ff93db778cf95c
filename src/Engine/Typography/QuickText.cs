using SkiaSharp;
using Paragraph = Topten.RichTextKit.TextBlock;

namespace Engine.Typography;

/// <summary>
/// Places short texts with numbers without the layout library: counters change in every frame, and need neither
/// shaping nor line breaks.
/// </summary>
internal static class QuickText
{
    private const int Longest = 32;
    private const char First = ' ', Last = '~';

    private static readonly Dictionary<(string, int, float), LetterTable?> _tables = [];
    private static readonly SKTextBlobBuilder _builder = new();

    private sealed record LetterTable(SKFont Font, ushort[] Glyphs, float[] Advances);

    /// <param name="layout">Makes the full layout, for the rare text that is asked about its letters.</param>
    public static TextBlock? TryMake(string text, TextStyle style, LineMetrics line, float space, Func<Paragraph> layout)
    {
        if (!IsSimple(text, style) || TableOf(style) is not { } table)
            return null;
        Span<ushort> glyphs = stackalloc ushort[text.Length];
        Span<SKPoint> places = stackalloc SKPoint[text.Length];
        float width = 0;
        for (int i = 0; i < text.Length; i++)
        {
            glyphs[i] = table.Glyphs[text[i] - First];
            places[i] = new(width, line.Baseline);
            width += table.Advances[text[i] - First];
        }
        if (width > space && (style.Wraps || style.HasEllipsis))
            return null;
        float indent = TextLayout.Indent(style, space, width);
        foreach (ref var place in places)
            place.X += indent;
        _builder.AddPositionedRun(glyphs, table.Font, places);
        return new(text, new(width, line.Height, 1, false, default), [new(_builder.Build()!, null)], new Lazy<Paragraph>(layout));
    }

    private static bool IsSimple(string text, TextStyle style)
    {
        // What players write goes the long way, so that a caret stands exactly between the letters.
        if (!style.ReadsTags || style.IsSecret || text.Length > Longest)
            return false;
        bool hasDigit = false;
        foreach (char c in text)
        {
            if (c is < First or > Last or '<')
                return false;
            hasDigit |= char.IsAsciiDigit(c);
        }
        return hasDigit;
    }

    private static LetterTable? TableOf(TextStyle style)
    {
        var key = (style.Font.Family, style.Weight, style.Size);
        if (_tables.TryGetValue(key, out var table))
            return table;
        var font = TextLayout.MakeFont(FontLibrary.Find(style), style.Size);
        string letters = string.Concat(Enumerable.Range(First, Last - First + 1).Select(c => (char)c));
        ushort[] glyphs = font.GetGlyphs(letters);
        return _tables[key] = glyphs.Contains((ushort)0) ? null : new(font, glyphs, font.GetGlyphWidths(letters));
    }
}
