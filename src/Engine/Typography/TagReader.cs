using SkiaSharp;

namespace Engine.Typography;

/// <summary>A stretch of text in one colour (null: the text's own) that belongs to one link or none.</summary>
internal readonly record struct TextSpan(string Text, SKColor? Color, string? Link);

/// <summary>
/// Reads <c>&lt;color=#RRGGBB&gt;…&lt;/color&gt;</c> (also #RRGGBBAA) and <c>&lt;link=id&gt;…&lt;/link&gt;</c>, nested in any way.
/// Anything else in angle brackets is text.
/// </summary>
internal static class TagReader
{
    public static List<TextSpan> Read(string text)
    {
        var spans = new List<TextSpan>();
        var colors = new Stack<SKColor>();
        var links = new Stack<string>();
        int start = 0;
        for (int i = text.IndexOf('<'); i >= 0; i = text.IndexOf('<', i))
        {
            int end = text.IndexOf('>', i);
            if (end < 0) break;
            var tag = text.AsSpan(i + 1, end - i - 1);
            int before = i++;
            if (!IsTag(tag, colors, links, out var change)) continue;
            Add(start, before);
            change();
            start = i = end + 1;
        }
        Add(start, text.Length);
        return spans;

        void Add(int from, int to)
        {
            if (to > from) spans.Add(new(text[from..to], colors.Count > 0 ? colors.Peek() : null, links.Count > 0 ? links.Peek() : null));
        }
    }

    private static bool IsTag(ReadOnlySpan<char> tag, Stack<SKColor> colors, Stack<string> links, out Action change)
    {
        change = () => { };
        if (tag is "/color") change = () => colors.TryPop(out _);
        else if (tag is "/link") change = () => links.TryPop(out _);
        else if (tag.StartsWith("color=") && TryReadColor(tag[6..], out var color)) change = () => colors.Push(color);
        else if (tag.StartsWith("link="))
        {
            var id = tag[5..].Trim('"').ToString();
            change = () => links.Push(id);
        }
        else return false;
        return true;
    }

    private static bool TryReadColor(ReadOnlySpan<char> code, out SKColor color)
    {
        color = default;
        code = code.Trim('"');
        if (code.Length is not (7 or 9) || code[0] != '#' || !uint.TryParse(code[1..], System.Globalization.NumberStyles.AllowHexSpecifier, null, out uint value)) return false;
        color = code.Length == 7 ? new SKColor(value | 0xFF000000) : new SKColor((value >> 8) | (value << 24));
        return true;
    }
}
