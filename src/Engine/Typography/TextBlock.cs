using SkiaSharp;
using Topten.RichTextKit;
using Paragraph = Topten.RichTextKit.TextBlock;

namespace Engine.Typography;

/// <summary>
/// A laid-out text: measured, drawn and asked what is where. It never changes, so views may keep it;
/// asking for the same text again is cheap. Points count from the block's top left corner, y down;
/// indexes count the characters of <see cref="Text"/>.
/// </summary>
public sealed class TextBlock
{
    private readonly InkedGlyphs[] _glyphs;
    private readonly Lazy<Paragraph> _layout;
    private readonly SKRect _emptyCaret;

    internal TextBlock(string text, TextMeasures measures, InkedGlyphs[] glyphs, Lazy<Paragraph> layout)
    {
        Text = text;
        (Width, Height, LineCount, IsTruncated, _emptyCaret) = measures;
        _glyphs = glyphs;
        _layout = layout;
    }

    /// <param name="width">The space that lines are broken and aligned in.</param>
    /// <param name="height">Lines below it are left out; the first always stays.</param>
    public static TextBlock Get(string text, TextStyle style, float width = float.PositiveInfinity, float height = float.PositiveInfinity) =>
        TextCache.Get(text, style, width, height);

    /// <summary>What is shown, without tags.</summary>
    public string Text { get; }

    /// <summary>Width of the longest line, and height of all lines.</summary>
    public float Width { get; }
    public float Height { get; }
    public int LineCount { get; }
    public bool IsTruncated { get; }

    public void Draw(SKCanvas canvas, float x, float y, in Ink ink, float alpha = 1)
    {
        if (_glyphs.Length > 0 && alpha > 0)
            TextPainter.Draw(canvas, _glyphs, x, y, ink, alpha);
    }

    /// <summary>Id of the link under a point.</summary>
    public string? LinkAt(float x, float y)
    {
        int letter = _layout.Value.HitTest(x, y).OverCodePointIndex;
        if (letter < 0)
            return null;
        var run = _layout.Value.FontRuns.FirstOrDefault(r => letter >= r.Start && letter < r.End);
        return (run?.Style as SpanStyle)?.Link;
    }

    /// <summary>The caret position nearest to a point.</summary>
    public int IndexAt(float x, float y) =>
        Text.Length == 0 ? 0 : _layout.Value.CodePointToCharacterIndex(Math.Max(0, _layout.Value.HitTest(x, y).ClosestCodePointIndex));

    /// <summary>Where the caret stands before the character at an index; the rectangle has no width.</summary>
    public SKRect CaretAt(int index)
    {
        if (Text.Length == 0)
            return _emptyCaret;
        var area = _layout.Value.GetCaretInfo(new CaretPosition(LetterAt(index), false)).CaretRectangle;
        float x = (area.Left + area.Right) / 2;
        return new(x, area.Top, x, area.Bottom);
    }

    /// <summary>The next place in reading order where a caret may stand: never inside an emoji or an accented letter.</summary>
    public int NextCaret(int index) => MoveCaret(index, 1);
    public int PreviousCaret(int index) => MoveCaret(index, -1);

    /// <summary>The areas to paint behind selected characters.</summary>
    public IReadOnlyList<SKRect> AreasOf(int start, int end)
    {
        var areas = new List<SKRect>();
        if (Text.Length == 0)
            return areas;
        int from = LetterAt(start), to = LetterAt(end);
        foreach (var line in _layout.Value.Lines)
        {
            foreach (var run in line.Runs)
            {
                int first = Math.Max(from, run.Start), last = Math.Min(to, run.End);
                if (first >= last || run.RunKind == FontRunKind.Ellipsis)
                    continue;
                float a = run.GetXCoordOfCodePointIndex(first), b = run.GetXCoordOfCodePointIndex(last);
                areas.Add(new(Math.Min(a, b), line.YCoord, Math.Max(a, b), line.YCoord + line.Height));
            }
        }
        return areas;
    }

    /// <summary>Letters that no installed font has.</summary>
    internal int CountMissingGlyphs() =>
        _layout.Value.FontRuns.Where(r => r.RunKind == FontRunKind.Normal).Sum(r => r.Glyphs.AsSpan().Count((ushort)0));

    private int LetterAt(int index) => _layout.Value.CharacterToCodePointIndex(Math.Clamp(index, 0, Text.Length));

    private int MoveCaret(int index, int step)
    {
        if (Text.Length == 0)
            return 0;
        var places = _layout.Value.CaretIndicies;
        int letter = LetterAt(index);
        int next = step > 0 ? places.FirstOrDefault(p => p > letter, letter) : places.LastOrDefault(p => p < letter, 0);
        return _layout.Value.CodePointToCharacterIndex(next);
    }
}
