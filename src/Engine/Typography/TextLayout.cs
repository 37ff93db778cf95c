/*
 * Make turns a text into a TextBlock through QuickText where that gives an answer, and otherwise
 * through Read, Arrange and Collect. Read yields spans, Arrange lays them out as a paragraph,
 * Columns.Place sets the tabs, and Collect gathers the glyphs into blobs by colour. The order
 * matters: Arrange needs at least one span, and Collect copies glyph positions, which must be
 * final by then.
 */
using SkiaSharp;
using Topten.RichTextKit;
using Topten.RichTextKit.Utils;
using Paragraph = Topten.RichTextKit.TextBlock;

namespace Engine.Typography;

/// <summary>Turns a text into placed glyphs: tags, shaping, direction, line breaks, alignment and columns.</summary>
internal static class TextLayout
{
    public static TextBlock Make(string text, TextStyle style, float width, float height)
    {
        text = text.Replace("\r\n", "\n");
        // The layout fails on signs that isolate a direction when a line ends between them.
        for (char sign = '\u2066'; sign <= '\u2069'; sign++)
            text = text.Replace(sign, '\u200B');
        var line = LineMetrics.Of(style);
        bool hasFont = FontLibrary.Find(style).GlyphCount > 0;
        if (text.Length == 0 || !hasFont)
            return Empty(style, line, width);
        // Null sends the text down the full path below; the callback lets QuickText get a
        // paragraph from the same Arrange.
        if (QuickText.TryMake(text, style, line, width, () => Arrange(Read(text, style), style, line, width, height)) is { } quick)
            return quick;

        var spans = Read(text, style);
        if (spans.Count == 0)
            return Empty(style, line, width);
        var layout = Arrange(spans, style, line, width, height);
        float longest = layout.MeasuredWidth;
        // Tabs are widened after the layout, so its measured width gives way to the one that
        // Columns.Place returns.
        if (text.Contains('\t'))
            longest = Columns.Place(layout, style.TabWidth);
        var measures = new TextMeasures(longest, layout.MeasuredHeight, layout.LineCount, layout.MeasuredLength < layout.Length, default);
        return new(string.Concat(spans.Select(s => s.Text)), measures, Collect(layout, style.Size), new Lazy<Paragraph>(layout));
    }

    /// <summary>How far a line of some width stands from the left edge.</summary>
    public static float Indent(TextStyle style, float space, float width)
    {
        // Without a finite space there is no middle or right edge. In a space of 200, a line of 50
        // stands at 75 when centred and at 150 on the right.
        if (!float.IsFinite(space))
            return 0;
        return Side(style) switch { TextAlignment.Center => (space - width) / 2, TextAlignment.Right => space - width, _ => 0 };
    }

    private static List<TextSpan> Read(string text, TextStyle style) => style.ReadsTags ? TagReader.Read(text) : [new(text, null, null)];

    private static TextBlock Empty(TextStyle style, LineMetrics line, float width)
    {
        // A line of no width gives the caret's place: 0, half of the width or all of it.
        float x = Indent(style, width, 0);
        return new("", new(0, 0, 0, false, new(x, 0, x, line.Height)), [], new Lazy<Paragraph>(() => new Paragraph()));
    }

    private static Paragraph Arrange(List<TextSpan> spans, TextStyle style, LineMetrics line, float width, float height)
    {
        LayoutFonts.Language = style.Font.Language;
        // Text that does not wrap needs a width to be cut at, so this case gets MaxWidth below and
        // a single line, whatever MaxLines says.
        bool cutsOneLine = !style.Wraps && style.HasEllipsis;
        int lines = style.MaxLines > 0 ? style.MaxLines : int.MaxValue;
        if (cutsOneLine)
            lines = 1;
        // The 0.01 forgives rounding: with lines of 20, a height of 59.9 holds 3 and one of 59
        // holds 2. One line stays even when the height is less.
        if (float.IsFinite(height))
            lines = Math.Min(lines, Math.Max(1, (int)(height / line.Height + 0.01f)));
        // A right-to-left font sets the direction only if some span has such letters.
        var layout = new Paragraph
        {
            FontMapper = LayoutFonts.Instance,
            Alignment = Side(style),
            BaseDirection = style.Font.IsRightToLeft && spans.Any(s => HasRightToLeft(s.Text)) ? TextDirection.RTL
                // Columns keep their order, whatever stands in the first one.
                : spans.Any(s => s.Text.Contains('\t')) ? TextDirection.LTR
                : TextDirection.Auto,
            EllipsisEnabled = style.HasEllipsis,
            MaxLines = lines == int.MaxValue ? null : lines,
        };
        LongTexts.MakeRoom(layout, spans.Sum(span => span.Text.Length), new SpanStyle(style, spans[0], line.Spacing));
        // MaxWidth breaks or cuts lines, while RenderWidth only gives the alignment an edge, so
        // unwrapped lines may run past it. An infinite width sets neither.
        if (float.IsFinite(width))
        {
            if (style.Wraps || cutsOneLine)
                layout.MaxWidth = width;
            else
                layout.RenderWidth = width;
        }
        foreach (var span in spans)
            Add(layout, span, style, line.Spacing);
        layout.Layout();
        return layout;
    }

    /// <summary>Tabs get a stretch of their own, which is widened to the next column later.</summary>
    private static void Add(Paragraph layout, TextSpan span, TextStyle style, float spacing)
    {
        var plain = new SpanStyle(style, span, spacing);
        var latin = new SpanStyle(style with { Font = Font.Default }, span, style.LineHeight);
        // A text of a, two tabs and b gives three cells: both tabs are added, the empty cell
        // between them is not.
        string[] cells = span.Text.Split('\t');
        for (int i = 0; i < cells.Length; i++)
        {
            if (i > 0)
                layout.AddText("\t", new SpanStyle(style, span, spacing, isTab: true));
            if (cells[i].Length == 0)
                continue;
            foreach (var (text, isLacking) in LatinGaps.Split(cells[i], style))
                foreach (var piece in LongTexts.Split(text))
                    // From a string the library would read rare Chinese letters as others.
                    layout.AddText(new Slice<int>(Utf32Utils.ToUtf32(text[piece])), isLacking ? latin : plain);
        }
    }

    private static InkedGlyphs[] Collect(Paragraph layout, float size)
    {
        var result = new List<InkedGlyphs>();
        using var builder = new SKTextBlobBuilder();
        SKColor? color = null;
        bool hasGlyphs = false;
        foreach (var run in layout.Lines.SelectMany(l => l.Runs))
        {
            var style = (SpanStyle)run.Style;
            if (run.RunKind == FontRunKind.TrailingWhitespace || style.IsTab || run.Glyphs.Length == 0)
                continue;
            // Neighbouring runs of one colour share a blob: red, red, blue gives two. Null is a
            // colour too, the one left to the ink, so hasGlyphs has to tell whether the builder
            // holds anything.
            if (hasGlyphs && style.Ink != color)
                Finish();
            color = style.Ink;
            hasGlyphs = true;
            // Changes the run's own positions, so it has to come before the builder copies them.
            KeepInLine(run, size);
            using var font = MakeFont(run.Typeface, size);
            builder.AddPositionedRun(run.Glyphs.AsSpan(), font, run.GlyphPositions.AsSpan());
        }
        if (hasGlyphs)
            Finish();
        return [.. result];

        void Finish()
        {
            // Build empties the builder for the next colour, and answers null when it holds
            // nothing.
            if (builder.Build() is { } blob)
                result.Add(new(blob, color));
        }
    }

    /// <summary>Piles of accents would cover the lines above and below: those of others, in a chat.</summary>
    private static void KeepInLine(FontRun run, float size)
    {
        // Some Tibetan syllables reach almost as far.
        float baseline = run.Line.YCoord + run.Line.BaseLine, reach = 0.6f * size;
        // With a size of 20, a glyph's origin stays within 12 above or below the baseline.
        foreach (ref var place in run.GlyphPositions.AsSpan())
            place.Y = Math.Clamp(place.Y, baseline - reach, baseline + reach);
    }

    public static SKFont MakeFont(SKTypeface face, float size) =>
        new(face, size) { Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias, LinearMetrics = true };

    /// <summary>
    /// The last arm is for End, the mirror of Start.
    /// </summary>
    private static TextAlignment Side(TextStyle style) => style.Align switch
    {
        TextAlign.Center => TextAlignment.Center,
        TextAlign.Left => TextAlignment.Left,
        TextAlign.Right => TextAlignment.Right,
        TextAlign.Start => style.Font.IsRightToLeft ? TextAlignment.Right : TextAlignment.Left,
        _ => style.Font.IsRightToLeft ? TextAlignment.Left : TextAlignment.Right,
    };

    /// <summary>
    /// One character between the Hebrew and the Arabic Extended-A block is enough.
    /// </summary>
    private static bool HasRightToLeft(string text) => text.AsSpan().IndexOfAnyInRange('\u0590', '\u08FF') >= 0;
}
