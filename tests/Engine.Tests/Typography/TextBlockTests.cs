/*
 * Checks how text is turned into laid-out blocks: tags, links, line breaks, writing direction,
 * fonts, caret stops and the cache. The tests get a block from TextBlock.Get with a style and,
 * where it matters, a width and height, then ask it for its text, size, carets or areas. Where
 * only the look can tell, Render draws the block into a small bitmap and the test compares pixels.
 * Results depend on installed fonts, because the styles name font families and other scripts need
 * further fonts.
 */
using Engine.Typography;
using SkiaSharp;

namespace Engine.Tests.Typography;

public sealed class TextBlockTests
{
    private static readonly TextStyle _plain = new() { Size = 20 };
    private static readonly TextStyle _arabic = new() { Size = 20, Font = new("Noto Sans Arabic", "ar-sa") };

    /// <summary>
    /// A colour counts as a tag when written as hex digits, so "&lt;color=red&gt;" and "&lt;b&gt;"
    /// stay visible. A closing tag without an opening one vanishes, and a tag left open is still
    /// read. A Windows line end becomes a single "\n".
    /// </summary>
    [Theory]
    [InlineData("plain", "plain")]
    [InlineData("a <color=#FF0000>b <color=#00FF0080>c</color></color> d", "a b c d")]
    [InlineData("<link=terms>Terms</link>", "Terms")]
    [InlineData("3 < 5 > 2 <b>bold</b> <color=red>x", "3 < 5 > 2 <b>bold</b> <color=red>x")]
    [InlineData("</color>open <color=#112233>end", "open end")]
    [InlineData("two\r\nlines", "two\nlines")]
    [InlineData("<color=#112233></color>", "")]
    public void Reads_its_own_tags_and_no_others(string text, string shown) => Assert.Equal(shown, TextBlock.Get(text, _plain).Text);

    /// <summary>Half a second each. Where the time grew with the square of the length, these would hold up the run for many minutes.</summary>
    [Theory]
    [InlineData("a龍")]
    [InlineData("<")]
    [InlineData("a\tb ")]
    public void Long_texts_take_no_ages(string part)
    {
        // Repeats the part up to 150,000 characters, for example "a龍" 75,000 times. The one ">" at
        // the very end means that a search from each "<" for its closing sign would run through
        // the whole rest. The width of 500 brings line breaking into the test as well.
        string text = string.Concat(Enumerable.Repeat(part, 150_000 / part.Length)) + ">";
        Assert.Equal(text, TextBlock.Get(text, _plain, 500).Text);
    }

    [Fact]
    public void Shows_what_players_write_as_it_is()
    {
        const string text = "<color=#FF0000>me</color>";
        Assert.Equal(text, TextBlock.Get(text, _plain with { ReadsTags = false }).Text);
    }

    /// <summary>
    /// The isolate opened by U+2066 is closed by U+2069 only after the paragraph separator U+2029,
    /// so it spans two paragraphs. The separator makes the second line.
    /// </summary>
    [Fact]
    public void Signs_of_direction_do_no_harm() => Assert.Equal(2, TextBlock.Get("\u2066a\u2029\u2069", _plain).LineCount);

    [Fact]
    public void Colours_nested_stretches()
    {
        // Closing both tags leads back to the lime ink that Render uses for text without a colour.
        var colors = ColorsOf("<color=#FF0000>██ <color=#0000FF>██</color></color> ██");
        Assert.Equal([SKColors.Red, SKColors.Blue, SKColors.Lime], colors);
    }

    [Fact]
    public void Finds_the_link_under_a_point()
    {
        var block = TextBlock.Get("I accept the <link=terms>terms</link> and the <link=privacy>policy</link>.", _plain);
        // Looks the word up in the block's own text, where the tags are gone, and asks for the
        // link at the middle of its area. Single also demands that the word lies in one piece.
        string? At(string word)
        {
            var area = Assert.Single(block.AreasOf(block.Text.IndexOf(word, StringComparison.Ordinal), block.Text.IndexOf(word, StringComparison.Ordinal) + word.Length));
            return block.LinkAt(area.MidX, area.MidY);
        }
        Assert.Equal(["terms", "privacy", null], [At("terms"), At("policy"), At("accept")]);
        Assert.Null(block.LinkAt(-50, 5));
    }

    /// <summary>
    /// Both languages use the same code points for these letters but draw them differently. Equal
    /// pixels would mean that the language did not reach the choice of font.
    /// </summary>
    [Theory]
    [InlineData("ja-jp", "zh-cn")]
    [InlineData("zh-tw", "zh-cn")]
    public void Gives_Han_letters_the_shapes_of_the_language(string one, string other)
    {
        byte[] Pixels(string language) => Render(TextBlock.Get("直骨", _plain with { Size = 60, Font = new("Noto Sans", language) })).Bytes;
        Assert.NotEqual(Pixels(one), Pixels(other));
    }

    [Theory]
    [InlineData("Noto Sans", "en-us", "Übergröße Ęął ığŞ Țș ễộ Ж Я")]
    [InlineData("Noto Sans CJK SC", "zh-cn", "点击怪物 12")]
    [InlineData("Noto Sans CJK TC", "zh-tw", "點擊怪物 12")]
    [InlineData("Noto Sans CJK JP", "ja-jp", "クリックして倒す")]
    [InlineData("Noto Sans CJK KR", "ko-kr", "영웅을 고용")]
    [InlineData("Noto Sans Arabic", "ar-sa", "الأبطال Gold 12")]
    [InlineData("Noto Sans Thai", "th-th", "จ้างฮีโร่ Gold 12")]
    [InlineData("Noto Sans Devanagari", "hi-in", "नायकों Gold 12")]
    [InlineData("Noto Sans", "en-us", "→ ★ 😀 漢 한 ไทย عربي")]
    public void Has_a_glyph_for_every_letter(string family, string language, string text)
    {
        // Asked first, so that a missing font is named in the message instead of showing up as
        // missing glyphs. The last case mixes scripts and symbols under one family, so other fonts
        // have to help out.
        Assert.True(FontLibrary.Has(family), $"{family} is not installed");
        var block = TextBlock.Get(text, new TextStyle { Font = new(family, language) });
        Assert.Equal(0, block.CountMissingGlyphs());
    }

    [Fact]
    public void Starts_Arabic_at_the_right_and_keeps_its_numbers()
    {
        // The digits have the indices 4 to 6 and the last word 8 to 10, so caret 11 is the end of
        // the text. Caret 0 stands at 300, the right edge of the given width.
        var block = TextBlock.Get("ذهب 125 بطل", _arabic, 300);
        Assert.Equal(300, block.CaretAt(0).Left, 1f);
        Assert.True(block.CaretAt(5).Left < block.CaretAt(6).Left, "the digits of 125 run from left to right");
        Assert.True(block.CaretAt(11).Left < block.CaretAt(4).Left, "the last word stands at the left");
        // The text begins with a Latin letter, yet the line still runs from the right: the
        // direction does not follow the first letter here.
        block = TextBlock.Get("Rose: ذهب", _arabic, 300);
        Assert.True(block.CaretAt(1).Left > block.CaretAt(7).Left, "an English word at the beginning stands at the right");
    }

    [Theory]
    [InlineData("Noto Sans Arabic", "ar-sa")]
    [InlineData("Noto Sans Thai", "th-th")]
    public void Spaces_English_words_as_usual_in_fonts_that_lack_them(string family, string language) =>
        Assert.Equal(TextBlock.Get("Village", _plain).Width, TextBlock.Get("Village", _plain with { Font = new(family, language) }).Width, 0.1f);

    [Fact]
    public void Breaks_Thai_at_zero_width_spaces()
    {
        const string sentence = "จ้าง\u200Bฮีโร่\u200Bเอาชนะ\u200Bบอส\u200Bและ\u200Bรับ\u200Bทอง";
        var style = new TextStyle { Size = 20, Font = new("Noto Sans Thai", "th-th") };
        // Seven tenths of the unbroken width are too narrow for one line but enough for two.
        var block = TextBlock.Get(sentence, style, TextBlock.Get(sentence, style).Width * 0.7f);
        Assert.Equal(2, block.LineCount);
        // A caret whose top lies below 1 belongs to the second line. The character before the
        // first such index must be the zero-width space where the line was broken.
        int firstOfLine = Enumerable.Range(0, sentence.Length).First(i => block.CaretAt(i).Top > 1);
        Assert.Equal('\u200B', sentence[firstOfLine - 1]);
    }

    /// <summary>
    /// At a width of 110 the six words need three lines. A MaxLines of 0 sets no limit, and a limit
    /// that is not reached, as with "one two", leaves the text whole. The empty line in "a\n\nb"
    /// counts.
    /// </summary>
    [Theory]
    [InlineData("one two three four five six", true, false, 0, 3, false)]
    [InlineData("one two three four five six", false, false, 0, 1, false)]
    [InlineData("one two three four five six", false, true, 0, 1, true)]
    [InlineData("one two three four five six", true, true, 2, 2, true)]
    [InlineData("one two", true, true, 1, 1, false)]
    [InlineData("a\n\nb", true, false, 0, 3, false)]
    public void Breaks_and_cuts(string text, bool wraps, bool hasEllipsis, int maxLines, int lines, bool isTruncated)
    {
        var block = TextBlock.Get(text, _plain with { Wraps = wraps, HasEllipsis = hasEllipsis, MaxLines = maxLines }, 110);
        Assert.Equal((lines, isTruncated), (block.LineCount, block.IsTruncated));
        // With neither wrapping nor an ellipsis the text may run past the width, so there is no
        // bound to check.
        if (wraps || hasEllipsis)
            Assert.InRange(block.Width, 1, 110);
    }

    [Fact]
    public void Keeps_the_first_line_in_a_box_that_is_too_low() => Assert.Equal(1, TextBlock.Get("one two three", _plain, 50, 10).LineCount);

    [Theory]
    [InlineData("K\tthousand\nmany\tx")]
    [InlineData("كثير\t1,000\nألف\tx")]
    public void Puts_tabbed_cells_into_columns(string text)
    {
        var block = TextBlock.Get(text, _plain with { TabWidth = 100 });
        // The character after the first tab and the "x" that ends the second line must both start
        // at 100, however wide the cells before them are.
        Assert.Equal(100, block.CaretAt(text.IndexOf('\t') + 1).Left, 1f);
        Assert.Equal(100, block.CaretAt(block.Text.Length - 1).Left, 1f);
    }

    [Fact]
    public void Moves_the_caret_over_whole_letters()
    {
        const string text = "a👨‍👩‍👧é";
        var block = TextBlock.Get(text, _plain with { ReadsTags = false });
        var stops = new List<int> { 0 };
        while (stops[^1] < text.Length)
            stops.Add(block.NextCaret(stops[^1]));
        // The family is three surrogate pairs and two joiners, 3 * 2 + 2 = 8 chars, so the caret
        // goes from 1 straight to 9.
        Assert.Equal([0, 1, 9, text.Length], stops);
        Assert.Equal(1, block.PreviousCaret(9));
        // A point just right of a letter's edge belongs to that edge, and one far beyond the line
        // gives the end of the text.
        Assert.Equal(1, block.IndexAt(block.CaretAt(1).Left + 1, 5));
        Assert.Equal(text.Length, block.IndexAt(1000, 5));
    }

    [Theory]
    [InlineData(TextAlign.Left, 0)]
    [InlineData(TextAlign.Center, 50)]
    [InlineData(TextAlign.End, 100)]
    public void Shows_where_an_empty_text_would_begin(TextAlign align, float x)
    {
        var caret = TextBlock.Get("", _plain with { Align = align }, 100).CaretAt(0);
        Assert.Equal(x, caret.Left);
        // An empty text has no letters to measure, but its caret must be as high as a line with
        // text, or the cursor would jump at the first key.
        Assert.Equal(TextBlock.Get("x", _plain).Height, caret.Height, 0.1f);
    }

    /// <summary>Counters take a shorter way through the layout than other texts; nobody may see it.</summary>
    [Theory]
    [InlineData("1,250", TextAlign.Left)]
    [InlineData("99%", TextAlign.Center)]
    [InlineData("3e12", TextAlign.Right)]
    public void Draws_numbers_like_other_texts(string number, TextAlign align)
    {
        var style = _plain with { Align = align };
        var quick = TextBlock.Get(number, style, 100);
        // A number holds no tags, so switching them off may not change its look, and the two
        // blocks can be compared.
        var full = TextBlock.Get(number, style with { ReadsTags = false }, 100);
        Assert.Equal(full.Width, quick.Width, 0.1f);
        Assert.Equal(full.Height, quick.Height);
        // The largest difference in any colour byte of any pixel. Up to 20 of 255 passes, which
        // allows for slightly different smoothing of the edges.
        int difference = Render(full).Bytes.Zip(Render(quick).Bytes, (a, b) => Math.Abs(a - b)).Max();
        Assert.InRange(difference, 0, 20);
    }

    /// <summary>
    /// The second letter lies outside the basic plane and takes two chars, yet it must be as wide
    /// as one common Han letter.
    /// </summary>
    [Fact]
    public void Finds_a_font_for_rare_Chinese_letters() => Assert.Equal(TextBlock.Get("野", _plain).Width, TextBlock.Get("𠮷", _plain).Width, 0.1f);

    /// <summary>
    /// Three letters of different widths must become three equal dots, so the width tells nothing
    /// but their number.
    /// </summary>
    [Fact]
    public void Hides_a_secret() => Assert.Equal(TextBlock.Get("•••", _plain).Width, TextBlock.Get("aW漢", _plain with { IsSecret = true }).Width, 0.1f);

    [Fact]
    public void Says_once_that_a_font_is_missing()
    {
        var messages = new List<string>();
        FontLibrary.Log = messages.Add;
        var style = new TextStyle { Font = new("No Such Font") };
        Assert.True(TextBlock.Get("Hello", style).Width > 10);
        // Another weight makes this a different style with the same missing family, and it must
        // not bring a second message.
        TextBlock.Get("Hello again", style with { Weight = 700 });
        Assert.Contains("No Such Font", Assert.Single(messages));
    }

    [Fact]
    public void Forgets_texts_that_nobody_asks_for()
    {
        var kept = TextBlock.Get("kept 0", _plain);
        for (int i = 0; i < 3000; i++)
            TextBlock.Get($"text {i}", _plain);
        // After 3001 different texts the cache must have stayed within 1024. The block from the
        // beginning is still held here and must draw even if the cache has let it go.
        Assert.InRange(TextCache.Count, 1, 1024);
        Assert.Contains(Render(kept).Bytes, b => b != 0);
    }

    [Theory]
    [InlineData("\u0301")]
    [InlineData("\u0323")]
    public void Piles_no_accents_over_other_lines(string accent)
    {
        var block = TextBlock.Get("\no" + string.Concat(Enumerable.Repeat(accent, 30)), _plain);
        using var drawn = Render(block);
        // Two lines high, so a quarter of the height is half a line, turned into bytes by the row
        // length. The accents belong to the "o" on the second line. The upper half of the first
        // line must stay blank, and so must everything from half a line below the block, which is
        // five half lines down.
        int halfLine = (int)block.Height / 4 * drawn.RowBytes;
        Assert.Equal(-1, drawn.Bytes.AsSpan(0, halfLine).IndexOfAnyExcept((byte)0));
        Assert.Equal(-1, drawn.Bytes.AsSpan(5 * halfLine).IndexOfAnyExcept((byte)0));
    }

    private static SKColor[] ColorsOf(string text)
    {
        using var bitmap = Render(TextBlock.Get(text, _plain));
        // Reads one pixel row from left to right. Dropping pixels that are not fully opaque
        // removes gaps and smoothed edges, and Distinct keeps the colours in the order they first
        // appear.
        return [.. Enumerable.Range(0, bitmap.Width).Select(x => bitmap.GetPixel(x, 15)).Where(c => c.Alpha == 255).Distinct()];
    }

    /// <summary>
    /// The bitmap starts transparent, so any byte other than zero was drawn by the block. The
    /// caller owns the bitmap.
    /// </summary>
    private static SKBitmap Render(TextBlock block)
    {
        var bitmap = new SKBitmap(new SKImageInfo(160, 80, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        block.Draw(canvas, 0, 0, new Ink(SKColors.Lime));
        return bitmap;
    }
}
