namespace Logic.Core;

/// <param name="langCode">Language and country, as in "de-de".</param>
/// <param name="localizedLanguageName">The language's name in itself.</param>
/// <param name="culture">The real culture, where the language code does not name one.</param>
/// <param name="font">The family that has the language's letters.</param>
public sealed record LanguageData(string langCode, string localizedLanguageName, string? culture = null, string font = "Noto Sans")
{
    /// <summary>The name of the translation file, as in "de_DE".</summary>
    public string file => $"{langCode[..2]}_{langCode[3..].ToUpperInvariant()}";
}
