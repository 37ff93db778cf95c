using SkiaSharp;

namespace Engine.Typography;

/// <summary>
/// Fonts for one script often lack the Latin letters. These then take the default font as their own, since the layout
/// library spaces them like a typewriter where it finds a substitute by itself.
/// </summary>
internal static class LatinGaps
{
    private const char End = '\u0250';

    private static readonly Dictionary<(string, int), bool[]?> _gaps = [];

    /// <summary>Cuts a text into stretches that the font has, and stretches that it lacks.</summary>
    public static IEnumerable<(string Text, bool IsLacking)> Split(string text, TextStyle style)
    {
        if (Find(style) is not { } gaps)
        {
            yield return (text, false);
            yield break;
        }
        int start = 0;
        for (int i = 1; i <= text.Length; i++)
        {
            if (i < text.Length && IsGap(text[i]) == IsGap(text[start]))
                continue;
            yield return (text[start..i], IsGap(text[start]));
            start = i;
        }

        bool IsGap(char letter) => letter < End && gaps[letter];
    }

    /// <summary>Null when the font has all letters of English.</summary>
    private static bool[]? Find(TextStyle style)
    {
        var key = (style.Font.Family, style.Weight);
        lock (_gaps)
        {
            if (_gaps.TryGetValue(key, out bool[]? gaps))
                return gaps;
            using var font = new SKFont(FontLibrary.Find(style));
            if (!font.ContainsGlyphs("iw"))
                gaps = [.. Enumerable.Range(0, End).Select(letter => letter > ' ' && !font.ContainsGlyph(letter))];
            return _gaps[key] = gaps;
        }
    }
}
