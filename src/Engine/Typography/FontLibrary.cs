using SkiaSharp;

namespace Engine.Typography;

/// <summary>Finds the system's fonts by family name. Looks only for what is asked for, so nothing is scanned at the start.</summary>
public static class FontLibrary
{
    private const string Emoji = "Noto Color Emoji";
    private const string Arabic = "Noto Sans Arabic";

    private static readonly Lock _gate = new();
    private static readonly Dictionary<(string, int), SKTypeface> _found = [];
    private static readonly Dictionary<(int, int, string), SKTypeface?> _substitutes = [];
    private static readonly HashSet<string> _missing = [];

    /// <summary>Takes one line for each family that the system lacks.</summary>
    public static Action<string> Log { get; set; } = Console.Error.WriteLine;

    public static bool Has(string family)
    {
        using var face = SKFontManager.Default.MatchFamily(family);
        return face != null;
    }

    /// <summary>The family in the wanted weight, or the system's own font when there is no such family.</summary>
    public static SKTypeface Find(string family, int weight = 400)
    {
        lock (_gate)
        {
            var key = (family, weight);
            if (_found.TryGetValue(key, out var face))
                return face;
            face = SKFontManager.Default.MatchFamily(family, Style(weight)) ?? Replace(family, weight);
            return _found[key] = face;
        }
    }

    internal static SKTypeface Find(TextStyle style) => Find(style.Font.Family, style.Weight);

    /// <summary>A font that has the letter when the wanted one lacks it, in the shape that the language writes; null when none has.</summary>
    internal static SKTypeface? FindFor(int letter, int weight, string language)
    {
        lock (_gate)
        {
            var key = (letter, weight, language);
            if (_substitutes.TryGetValue(key, out var face))
                return face;
            face = Preferred(letter) is { } family ? Find(family, weight) : null;
            if (face == null || !Contains(face, letter))
                face = SKFontManager.Default.MatchCharacter(null, Style(weight), [language], letter);
            return _substitutes[key] = face == null ? null : Same(face, weight);
        }
    }

    /// <summary>The family for emoji and Arabic, for which the system's own choice is a plain-looking font.</summary>
    private static string? Preferred(int letter) => letter switch
    {
        >= 0x1F000 => Emoji,
        >= 0x0600 and <= 0x08FF => Arabic,
        _ => null,
    };

    private static bool Contains(SKTypeface face, int letter)
    {
        using var font = new SKFont(face);
        return font.ContainsGlyph(letter);
    }

    /// <summary>One object for each face, as layouts and shapers are kept by it.</summary>
    private static SKTypeface Same(SKTypeface face, int weight)
    {
        var key = (face.FamilyName, weight);
        if (!_found.TryGetValue(key, out var known))
            _found[key] = known = face;
        return known;
    }

    private static SKTypeface Replace(string family, int weight)
    {
        if (_missing.Add(family))
            Log($"The font \"{family}\" is not installed; texts use the system's own font.");
        var style = Style(weight);
        return SKFontManager.Default.MatchFamily("sans-serif", style) ?? SKFontManager.Default.MatchCharacter(null, style, null, 'a') ?? SKTypeface.Default;
    }

    private static SKFontStyle Style(int weight) => new(weight, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
}
