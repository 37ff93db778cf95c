using System.Globalization;
using Logic.Gameplay;

namespace Logic.Core;

/// <summary>The languages that the game is offered in, and the one that it is played in.</summary>
public static class LanguageManager
{
    internal const string DEFAULT_LANGUAGE = "en-us";

    // The language chooser lists them in this order.
    private static readonly LanguageData[] _languageData =
    [
        new("en-us", "English"),
        new("zh-cn", "中文", font: "Noto Sans CJK SC"),
        new("zh-tw", "繁體中文", font: "Noto Sans CJK TC"),
        new("de-de", "Deutsch"),
        new("ru-ru", "Русский"),
        new("ja-jp", "日本語", font: "Noto Sans CJK JP"),
        new("ko-kr", "한국어", font: "Noto Sans CJK KR"),
        new("es-es", "Español"),
        new("pt-br", "Português"),
        new("fr-fr", "Français"),
        new("ar-sa", "العربية", font: "Noto Sans Arabic"),
        new("tr-tr", "Türkçe"),
        new("id-id", "Bahasa Indonesia"),
        new("th-th", "ไทย", font: "Noto Sans Thai"),
        new("cs-cs", "čeština", "cs-CZ"),
        new("pl-pl", "Polski"),
        new("vi-vn", "Tiếng Việt"),
        new("hu-hu", "Magyar"),
        new("tl-ph", "Tagalog", "fil-PH"),
        new("ro-ro", "Română"),
        new("nl-nl", "Nederlands"),
        new("hi-in", "हिंदी", font: "Noto Sans Devanagari"),
        new("it-it", "Italiano"),
        new("no-no", "Norsk", "nb-NO"),
        new("sv-se", "Svenska"),
    ];

    private static bool _initialized;
    private static string _langCode = DEFAULT_LANGUAGE;

    static LanguageManager() => FreshProcess.OnReset(Clear);

    /// <summary>From now on the current language follows the player's choice.</summary>
    public static void Init()
    {
        if (_initialized)
            return;

        _initialized = true;
        GameEvents.LanguageChanged += OnLanguageSet;
        Controllers.AddInitListener(() => OnLanguageSet(Controllers.userDataController.GetLanguage()), true);
    }

    public static string[] GetRegisteredLanguages() => [.. _languageData.Select(language => language.langCode)];
    public static LanguageData[] GetAllLanguageData() => [.. _languageData];
    public static LanguageData? GetLanguageData(string langCode) => Array.Find(_languageData, language => language.langCode == langCode);
    public static string GetLocalizedLanguageName(string langCode) => GetLanguageData(langCode)?.localizedLanguageName ?? "";
    public static string GetFileNameForLanguage(string langCode) => GetLanguageData(langCode)?.file ?? "";

    /// <summary>English, and those whose translations are there.</summary>
    public static IEnumerable<LanguageData> GetSpokenLanguages() =>
        _languageData.Where(IsSpoken);

    /// <summary>The game's language for one of the system's, such as "de-AT"; null when it has none.</summary>
    public static string? FindSpoken(string systemLanguage)
    {
        string[] parts = systemLanguage.Split('-', '_');
        bool isTraditional = parts[0] == "zh" && Array.Exists(parts, part => part is "TW" or "HK" or "MO" or "Hant");
        string code = isTraditional ? "zh-tw" : parts[0].ToLowerInvariant();
        return Array.Find(_languageData, language => IsOf(language, code) && IsSpoken(language))?.langCode;
    }

    private static bool IsSpoken(LanguageData language) => language.langCode == DEFAULT_LANGUAGE || Localizer.HasTexts(language.langCode);

    private static bool IsOf(LanguageData language, string code) =>
        language.langCode == code
            || language.langCode.StartsWith(code + "-", StringComparison.Ordinal)
            || language.culture?.StartsWith(code + "-", StringComparison.Ordinal) == true;

    public static string GetLangCode() => _langCode;
    public static bool IsInEnglish() => !Controllers.initialized || _langCode == DEFAULT_LANGUAGE;
    public static bool IsInJapanese() => _langCode is "ja-jp" or "ja_jp";

    /// <summary>How players of the language write numbers and dates; as in English when the code names no language of the game.</summary>
    public static CultureInfo GetCulture(string? langCode)
    {
        var language = GetLanguageData(ToRegisteredSpelling(langCode)) ?? _languageData[0];
        try
        {
            return CultureInfo.GetCultureInfo(language.culture ?? language.langCode);
        }
        catch (CultureNotFoundException)
        {
            // The machine has no locale data at all.
            return CultureInfo.InvariantCulture;
        }
    }

    /// <summary>"de-de" for "de_DE".</summary>
    internal static string ToRegisteredSpelling(string? langCode) => (langCode ?? "").ToLowerInvariant().Replace('_', '-');

    private static void OnLanguageSet(string? langCode) =>
        _langCode = langCode is null or "" or "en_us" ? DEFAULT_LANGUAGE : langCode;

    private static void Clear()
    {
        _initialized = false;
        _langCode = DEFAULT_LANGUAGE;
    }
}
