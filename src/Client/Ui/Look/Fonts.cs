using Engine.Typography;
using Logic.Core;

namespace Client.Ui;

/// <summary>The font of each language.</summary>
public static class Fonts
{
    private static readonly Dictionary<string, Font> fonts = [];

    static Fonts() => FreshProcess.OnReset(fonts.Clear);

    public static void SetFont(string? langCode, Font? font)
    {
        if (string.IsNullOrEmpty(langCode))
            throw new ArgumentException("Invalid language code");
        fonts[langCode] = font ?? throw new ArgumentException($"Invalid font for language code '{langCode}'");
    }

    /// <summary>
    /// Whether the language is written from right to left. Rows of a table begin at the right then, as their texts do.
    /// </summary>
    public static bool IsRightToLeft => GetFont(LanguageManager.GetLangCode())?.IsRightToLeft ?? false;

    /// <summary>Null for a language without a font of its own.</summary>
    public static Font? GetFont(string? langCode) => fonts.GetValueOrDefault(Localizer.ValidateLanguage(langCode).ToLowerInvariant());
}
