/*
 * Looks up a key in the dictionary of the current locale, then in the English one, and in the end
 * gives back the key itself. Setting Locale normalises the name, loads the closest file there is
 * and only then raises LocaleChanged, so listeners that call Get in answer to it see the new
 * texts. The one instance is made at its first use and dropped when FreshProcess resets.
 */
using System.Globalization;
using System.Text.Json;
using Logic.Core;
using Logic.Machine;

namespace Client.Account;

/// <summary>The texts of the account screens, from <c>content/Lang</c>. What a language lacks is shown in English.</summary>
public sealed class TranslationManager
{
    public const string FallbackLocale = "en";

    private static TranslationManager? _instance;

    private readonly Dictionary<string, string> _fallback;
    private Dictionary<string, string> _translations;
    private string _locale = FallbackLocale;

    static TranslationManager() => FreshProcess.OnReset(() => _instance = null);

    private TranslationManager()
    {
        _fallback = _translations = Load(FallbackLocale) ?? [];
        if (_fallback.Count == 0)
            Log.WriteError("The account screens have no texts for the locale en: Lang/en.json is missing.");
    }

    public event EventHandler? LocaleChanged;

    public static TranslationManager Instance => _instance ??= new();

    public string Locale
    {
        get => _locale;
        set
        {
            // The comparison comes after normalising, so "en_US" while "en-US" is set loads
            // nothing and raises no event.
            string locale = Normalize(value ?? FallbackLocale);
            if (locale == _locale)
                return;
            _locale = locale;
            _translations = LoadBest(locale);
            LocaleChanged?.Invoke(this, EventArgs.Empty);
        }
    }

    public bool IsRightToLeft => CultureInfo.GetCultureInfo(_locale).TextInfo.IsRightToLeft;

    /// <param name="key">The English text, or a name that begins with "@".</param>
    public string Get(string key)
    {
        if (_translations.TryGetValue(key, out string? text) || _fallback.TryGetValue(key, out text))
            return text;
        Log.Write($"No translation found for key '{key}' for locale '{_locale}'.");
        return key;
    }

    private static string Normalize(string locale)
    {
        locale = locale.Replace('_', '-');
        // Names with a private-use part skip the culture check, which could reject them and leave
        // only the language.
        if (locale.Contains("-x-"))
            return locale;
        try
        {
            return CultureInfo.GetCultureInfo(locale, predefinedOnly: true).Name;
        }
        catch (CultureNotFoundException)
        {
            string language = locale.Split('-')[0];
            Log.Write($"Locale '{locale}' is not a valid culture. Falling back to '{language}'.");
            return language;
        }
    }

    /// <summary>"zh-Hant-TW" is looked for first, then "zh-Hant", then "zh".</summary>
    private static Dictionary<string, string> LoadBest(string locale)
    {
        // Each round cuts off the last part. Without a hyphen LastIndexOf gives -1, Math.Max makes
        // it 0, and the empty name ends the loop.
        for (string name = locale; name.Length > 0; name = name[..Math.Max(0, name.LastIndexOf('-'))])
            if (Load(name) is { } translations)
                return translations;
        return Load(FallbackLocale) ?? [];
    }

    private static Dictionary<string, string>? Load(string name)
    {
        string json = Platform.GetFileContent(Path.Combine("Lang", name + ".json"));
        // Null stands for an absent or empty file and sends LoadBest on to the next shorter name.
        if (json.Length == 0)
            return null;
        try
        {
            if (JsonSerializer.Deserialize<Dictionary<string, string>>(json) is { } translations)
                return translations;
        }
        catch (JsonException)
        {
            // The line below tells of it.
        }
        Log.Write($"Failed to load translations '{name}'. Is the JSON file valid?");
        // An empty dictionary, unlike null, ends the search in LoadBest, so with an unreadable
        // file Get takes its texts from English.
        return [];
    }
}
