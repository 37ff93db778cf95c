/*
 * Turns tagged text into spans in one pass, with one stack for open colours and one for open
 * links. Read looks for bracket pairs and lets Take change the stacks; each span gets the top of
 * both. What Take rejects stays in the running stretch as plain text.
 */
using System.Globalization;
using SkiaSharp;

namespace Engine.Typography;

/// <summary>A stretch of text in one colour (null: the text's own) that belongs to one link or none.</summary>
internal readonly record struct TextSpan(string Text, SKColor? Color, string? Link);

/// <summary>
/// Reads <c>&lt;color=#RRGGBB&gt;…&lt;/color&gt;</c> (also #RRGGBBAA) and <c>&lt;link=id&gt;…&lt;/link&gt;</c>, nested in any way.
/// Anything else in angle brackets is text.
/// </summary>
internal sealed class TagReader
{
    private readonly Stack<SKColor> _colors = [];
    private readonly Stack<string> _links = [];

    private SKColor? Color => _colors.Count > 0 ? _colors.Peek() : null;
    private string? Link => _links.Count > 0 ? _links.Peek() : null;

    public static List<TextSpan> Read(string text)
    {
        var spans = new List<TextSpan>();
        var reader = new TagReader();
        int start = 0;
        for (int i = text.IndexOf('<'); i >= 0; i = text.IndexOf('<', i))
        {
            int end = text.IndexOfAny(['<', '>'], i + 1);
            if (end < 0)
                break;
            // Taken before the tag changes the stacks, since the text in front of it still has the
            // old colour and link.
            var (color, link) = (reader.Color, reader.Link);
            if (text[end] == '<' || !reader.Take(text.AsSpan(i + 1, end - i - 1)))
            {
                // The start stays put, so the rejected part remains text. In "a<b<color=#FF0000>c"
                // the search goes on at the second bracket, giving "a<b" and a red "c".
                i = end;
                continue;
            }
            if (i > start)
                spans.Add(new(text[start..i], color, link));
            start = i = end + 1;
        }
        if (start < text.Length)
            spans.Add(new(text[start..], reader.Color, reader.Link));
        return spans;
    }

    /// <summary>False when the text is no tag.</summary>
    private bool Take(ReadOnlySpan<char> tag)
    {
        // A closing tag with nothing open is still swallowed.
        if (tag is "/color")
            _colors.TryPop(out _);
        else if (tag is "/link")
            _links.TryPop(out _);
        else if (tag.StartsWith("link="))
            _links.Push(tag[5..].Trim('"').ToString());
        else if (tag.StartsWith("color=") && TryReadColor(tag[6..].Trim('"'), out var color))
            _colors.Push(color);
        else
            return false;
        return true;
    }

    private static bool TryReadColor(ReadOnlySpan<char> code, out SKColor color)
    {
        color = default;
        if (code.Length is not (7 or 9) || code[0] != '#' || !uint.TryParse(code[1..], NumberStyles.AllowHexSpecifier, null, out uint value))
            return false;
        // SKColor wants alpha in the top byte: #11223380 becomes 0x80112233, and six digits get
        // full alpha.
        color = code.Length == 7 ? new SKColor(value | 0xFF000000) : new SKColor((value >> 8) | (value << 24));
        return true;
    }
}
