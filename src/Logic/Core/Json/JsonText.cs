/*
 * Builds JSON text in a char array rented from the shared pool. Callers open and close brackets
 * and write keys and values in document order; the commas come from _needsComma, which Separate
 * checks before each item. Nothing checks that brackets match or that a key has a value, so that
 * is up to the caller. The append methods grow the array when it is full. Dispose hands it back to
 * the pool, so the text has to be used or copied before that.
 */
using System.Buffers;
using System.Globalization;

namespace Logic.Core;

/// <summary>
/// Writes JSON the way every build of the game has written it: whole doubles as "10.0", letters of all languages as
/// themselves. The library's own writer does neither.
/// </summary>
internal sealed class JsonText : IDisposable
{
    /// <summary>
    /// The characters that JSON forbids in a string as they are: the quote, the backslash and the
    /// control characters below 32.
    /// </summary>
    private static readonly SearchValues<char> _escaped =
        SearchValues.Create(['"', '\\', .. Enumerable.Range(0, 32).Select(c => (char)c)]);

    /// <summary>
    /// The pool may give a longer array with old content in it, so _length alone marks where the
    /// text ends.
    /// </summary>
    private char[] _text = ArrayPool<char>.Shared.Rent(16 * 1024);
    private int _length;
    private bool _needsComma;

    public void Open(char bracket)
    {
        Separate();
        Append(bracket);
        // The first item inside a bracket takes no comma. For [1,2] the flag is false before 1 and
        // true before 2, and Close leaves it true for whatever follows the bracket.
        _needsComma = false;
    }

    public void Close(char bracket)
    {
        Append(bracket);
        _needsComma = true;
    }

    public void Key(string name)
    {
        Text(name);
        Append(':');
        // Text has set the flag as after a value; without this line a comma would stand between
        // the colon and the value.
        _needsComma = false;
    }

    /// <summary>Writes a key that has its quotes and colon already.</summary>
    public void ReadyKey(string quoted)
    {
        Separate();
        Append(quoted);
        _needsComma = false;
    }

    public void Text(string text)
    {
        Separate();
        Append('"');
        ReadOnlySpan<char> rest = text;
        // Copies the run up to the next special character in one go, escapes that character and
        // goes on behind it. Text without special characters skips the loop.
        for (int plain; (plain = rest.IndexOfAny(_escaped)) >= 0; rest = rest[(plain + 1)..])
        {
            Append(rest[..plain]);
            AppendEscaped(rest[plain]);
        }
        Append(rest);
        Append('"');
    }

    public void Bool(bool value)
    {
        Separate();
        Append(value ? "true" : "false");
    }

    public void Whole<T>(T value) where T : ISpanFormattable
    {
        Separate();
        AppendNumber(value);
    }

    /// <summary>The shortest text that reads back as the same value. What JSON has no number for becomes a text.</summary>
    public void Real<T>(T value, bool isFinite) where T : ISpanFormattable
    {
        Separate();
        if (!isFinite)
            Append('"');
        // An offset stays right even if AppendNumber moves the text to a larger array. 10 is
        // written as "10" and gets ".0", while 2.5 and 1E+20 stay as they are.
        int start = _length;
        AppendNumber(value);
        if (!isFinite)
            Append('"');
        else if (!_text.AsSpan(start, _length - start).ContainsAny('.', 'E'))
            Append(".0");
    }

    /// <summary>The JSON written so far; it is gone with this writer.</summary>
    public ReadOnlyMemory<char> Written => _text.AsMemory(0, _length);

    /// <summary>
    /// Makes a string of its own, which outlives Dispose.
    /// </summary>
    public override string ToString() => Written.ToString();

    /// <summary>
    /// Call it once: an array returned twice could be rented to two users at a time.
    /// </summary>
    public void Dispose() => ArrayPool<char>.Shared.Return(_text);

    private void Separate()
    {
        if (_needsComma)
            Append(',');
        _needsComma = true;
    }

    private void AppendEscaped(char c)
    {
        switch (c)
        {
            case '"':
                Append("\\\"");
                break;
            case '\\':
                Append("\\\\");
                break;
            case '\n':
                Append("\\n");
                break;
            case '\r':
                Append("\\r");
                break;
            case '\t':
                Append("\\t");
                break;
            default:
                Append($"\\u{(int)c:x4}");
                break;
        }
    }

    private void AppendNumber<T>(T value) where T : ISpanFormattable
    {
        int written;
        // TryFormat returns false when the number does not fit into the rest of the array, so it
        // is tried again with more room.
        while (!value.TryFormat(_text.AsSpan(_length), out written, default, CultureInfo.InvariantCulture))
            Grow(_text.Length);
        _length += written;
    }

    private void Append(char c)
    {
        if (_length == _text.Length)
            Grow(1);
        _text[_length++] = c;
    }

    private void Append(ReadOnlySpan<char> text)
    {
        if (text.Length > _text.Length - _length)
            Grow(text.Length);
        text.CopyTo(_text.AsSpan(_length));
        _length += text.Length;
    }

    private void Grow(int more)
    {
        // At least doubling keeps the number of copies small. The old array goes back only after
        // its text has been copied.
        char[] larger = ArrayPool<char>.Shared.Rent(Math.Max(_text.Length * 2, _length + more));
        _text.AsSpan(0, _length).CopyTo(larger);
        ArrayPool<char>.Shared.Return(_text);
        _text = larger;
    }
}
