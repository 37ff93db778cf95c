using System.Buffers;
using System.Globalization;
using System.Text;
using Logic.Machine;

namespace Logic.Core;

/// <summary>The translations of the loaded language, found by the English text.</summary>
public static partial class Localizer
{
    private const int PLACEHOLDER_LENGTH = 2;

    private static readonly SearchValues<string> _placeholders = SearchValues.Create(["%s", "%d"], StringComparison.Ordinal);
    private static readonly JsonLocalizationReader _jsonReader = new();
    private static readonly BinaryLocalizationReader _binaryReader = new();
    private static readonly Dictionary<string, string?> _translations = [];
    private static readonly Dictionary<string, string> _information = [];
    private static readonly Dictionary<string, string> _files = [];

    static Localizer() => FreshProcess.OnReset(Clear);

    public static void RegisterLocalizationFile(string langCode, string path) => _files[langCode] = path;

    /// <summary>The code in its registered spelling, or English when there is no file for it.</summary>
    public static string ValidateLanguage(string? langCode)
    {
        string code = LanguageManager.ToRegisteredSpelling(langCode);
        return _files.ContainsKey(code) ? code : LanguageManager.DEFAULT_LANGUAGE;
    }

    public static void LoadJSONTranslation(string? langCode) => LoadTranslation(langCode, _jsonReader);

    public static void LoadBinaryTranslation(string? langCode) => LoadTranslation(langCode, _binaryReader);

    public static void LoadTranslation(string? langCode, ILocalizationReader reader)
    {
        string code = ValidateLanguage(langCode);
        _translations.Clear();
        _information.Clear();
        reader.Read(_files[code], _translations, _information);
    }

    /// <summary>A text without a translation, for those who look for gaps.</summary>
    internal static event Action<string>? LookedUpInVain;

    /// <summary>The language's file is more than an empty shell.</summary>
    public static bool HasTexts(string langCode)
    {
        if (!_files.TryGetValue(langCode, out string? file))
            return false;
        // The first lines tell. Reading the whole files of all languages would hold up the choice of one.
        using var content = Platform.OpenFile(file);
        Span<byte> start = stackalloc byte[64];
        return start[..content.ReadAtLeast(start, start.Length, throwOnEndOfStream: false)].Contains((byte)'"');
    }

    public static bool HasTranslation(string text) => _translations.ContainsKey(text);

    public static string GetTranslation(string text) => GetTranslation(text, text);

    public static string GetTranslation(string text, string defaultText) =>
        _translations.GetValueOrDefault(text) ?? defaultText;

    /// <summary>The loaded translations as a JSON object.</summary>
    public static string ToJSON() => JsonLocalizationReader.Write(_translations);

    internal static string GetText(string text, ReadOnlySpan<object?> values)
    {
        string key = Platform.IsMobileDisplay() ? ConvertTextForMobile(text) : text;
        if (_translations.Count > 0 && !_translations.ContainsKey(key))
            LookedUpInVain?.Invoke(key);
        return Fill(GetTranslation(key), values);
    }

    /// <summary>
    /// Puts the values in the places of the template, one after the other. What a value itself contains,
    /// such as a player's name with a "%s" in it, is shown as it is.
    /// </summary>
    private static string Fill(string template, ReadOnlySpan<object?> values)
    {
        int place = values.IsEmpty ? -1 : template.AsSpan().IndexOfAny(_placeholders);
        if (place < 0)
            return template;

        var filled = new StringBuilder(template.Length + 16);
        int written = 0;
        foreach (object? value in values)
        {
            filled.Append(template, written, place - written).Append(ToText(value));
            written = place + PLACEHOLDER_LENGTH;

            int distance = template.AsSpan(written).IndexOfAny(_placeholders);
            if (distance < 0)
                break;
            place = written + distance;
        }
        return filled.Append(template, written, template.Length - written).ToString();
    }

    private static string? ToText(object? value) => value switch
    {
        double number => NumberText.Of(number),
        IFormattable formattable => formattable.ToString(null, CultureInfo.InvariantCulture),
        _ => value?.ToString(),
    };

    private static void Clear()
    {
        _translations.Clear();
        _information.Clear();
        _files.Clear();
        LookedUpInVain = null;
    }
}
