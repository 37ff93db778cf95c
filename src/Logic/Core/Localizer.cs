namespace Logic.Core;

/// <summary>The translations of the loaded language, found by the English text.</summary>
public static class Localizer
{
    private static readonly Dictionary<string, string?> _translations = [];

    public static string GetTranslation(string text) => _translations.GetValueOrDefault(text) ?? text;

    internal static string GetText(string text, ReadOnlySpan<object?> values) => GetTranslation(text);
}
