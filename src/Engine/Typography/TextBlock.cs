using SkiaSharp;

namespace Engine.Typography;

/// <summary>
/// A laid-out text: measured, drawn and asked what is where. It never changes, so views may keep it;
/// asking for the same text again is cheap. Points count from the block's top left corner, y down;
/// indexes count the characters of <see cref="Text"/>.
/// </summary>
public sealed class TextBlock
{
    /// <param name="width">The space that lines are broken and aligned in.</param>
    /// <param name="height">Lines below it are left out.</param>
    public static TextBlock Get(string text, TextStyle style, float width = float.PositiveInfinity, float height = float.PositiveInfinity) =>
        throw new NotImplementedException();

    /// <summary>What is shown, without tags.</summary>
    public string Text => throw new NotImplementedException();

    /// <summary>Width of the longest line, and height of all lines.</summary>
    public float Width => throw new NotImplementedException();
    public float Height => throw new NotImplementedException();
    public int LineCount => throw new NotImplementedException();
    public bool IsTruncated => throw new NotImplementedException();

    public void Draw(SKCanvas canvas, float x, float y, in Ink ink, float alpha = 1) => throw new NotImplementedException();

    /// <summary>Id of the link under a point.</summary>
    public string? LinkAt(float x, float y) => throw new NotImplementedException();

    /// <summary>The caret position nearest to a point.</summary>
    public int IndexAt(float x, float y) => throw new NotImplementedException();

    /// <summary>Where the caret stands before the character at an index; the rectangle has no width.</summary>
    public SKRect CaretAt(int index) => throw new NotImplementedException();

    /// <summary>The next place in reading order where a caret may stand: never inside an emoji or an accented letter.</summary>
    public int NextCaret(int index) => throw new NotImplementedException();
    public int PreviousCaret(int index) => throw new NotImplementedException();

    /// <summary>The areas to paint behind selected characters.</summary>
    public IReadOnlyList<SKRect> AreasOf(int start, int end) => throw new NotImplementedException();
}
