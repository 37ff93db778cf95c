/*
 * Keeps a line of text and a selection that runs between a resting anchor and the moving caret.
 * Insert and Delete both work by replacing that range, and leave anchor and caret together behind
 * what was put in. New text passes through Clean before Cut, so refused letters use up no room.
 */
using Engine.Typography;

namespace Engine.Widgets;

/// <summary>A line of text with a caret and a selection, and what the editing keys do to them.</summary>
internal sealed class TextEditor
{
    private int _anchor;

    public string Text { get; private set; } = "";
    public int Caret { get; private set; }
    public int MaxLength { get; set; } = int.MaxValue;
    public Func<char, bool>? Accepts { get; set; }

    /// <summary>Lays a text out; knows where a caret may stand.</summary>
    public Func<string, TextBlock> Block { get; set; } = static text => TextBlock.Get(text, new TextStyle { ReadsTags = false });

    public (int Start, int End) Range => (Math.Min(_anchor, Caret), Math.Max(_anchor, Caret));
    public string SelectedText => Text[Range.Start..Range.End];

    public void Replace(string text)
    {
        if (text == Text)
            return;
        Text = Cut(Clean(text), MaxLength);
        _anchor = Caret = Text.Length;
    }

    /// <summary>
    /// Takes the indexes unchecked, so both must lie within Text; start may be the larger, as Range
    /// sorts them.
    /// </summary>
    public void Select(int start, int end) => (_anchor, Caret) = (start, end);

    public void MoveTo(int index, bool keepsSelection)
    {
        Caret = Math.Clamp(index, 0, Text.Length);
        if (!keepsSelection)
            _anchor = Caret;
    }

    public void MoveBy(int step, bool byWord, bool keepsSelection)
    {
        var (start, end) = Range;
        if (start != end && !keepsSelection)
            MoveTo(step < 0 ? start : end, false);
        else
            MoveTo(Next(step, byWord), keepsSelection);
    }

    /// <summary>Puts text in the place of the selection.</summary>
    public void Insert(string text)
    {
        var (start, end) = Range;
        // Selected letters make room: with MaxLength 10 and 3 of 8 letters selected, 5 may come
        // in.
        text = Cut(Clean(text), MaxLength - (Text.Length - (end - start)));
        Text = Text[..start] + text + Text[end..];
        _anchor = Caret = start + text.Length;
    }

    public void Delete(int step, bool byWord)
    {
        // With nothing selected, the caret steps away from the anchor, and Insert removes what
        // lies between them.
        if (_anchor == Caret)
            Caret = Next(step, byWord);
        Insert("");
    }

    private int Next(int step, bool byWord)
    {
        int at = Caret;
        // By word, it stops where a letter follows a space: in "ab cd" it goes from 0 over 1 and 2
        // to 3, and back from 5 over 4 to 3.
        do
        {
            int next = step < 0 ? Block(Text).PreviousCaret(at) : Block(Text).NextCaret(at);
            if (next == at)
                break;
            at = next;
        }
        while (byWord && at > 0 && at < Text.Length && !(Text[at - 1] == ' ' && Text[at] != ' '));
        return at;
    }

    private string Clean(string text)
    {
        // Comes before the filter, which would drop line breaks as control characters and join the
        // words around them.
        text = text.ReplaceLineEndings(" ");
        return string.Concat(text.Where(letter => !char.IsControl(letter) && Accepts?.Invoke(letter) != false));
    }

    /// <summary>Never leaves half of a letter that takes two units.</summary>
    private static string Cut(string text, int length)
    {
        if (text.Length <= length)
            return text;
        length = Math.Max(0, length);
        if (length > 0 && char.IsHighSurrogate(text[length - 1]))
            length--;
        return text[..length];
    }
}
