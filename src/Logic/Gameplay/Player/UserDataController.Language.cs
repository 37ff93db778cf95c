using System.Globalization;
using Logic.Core;

namespace Logic.Gameplay;

/// <summary>The language that the player chose.</summary>
public sealed partial class UserDataController
{
    public bool IsLanguageSet() => !string.IsNullOrEmpty(_userData.language);
    public string GetLanguage() => _userData.language ?? "";

    /// <summary>How the player's language writes numbers and dates.</summary>
    public CultureInfo GetPlayerCultureInfo() => LanguageManager.GetCulture(_userData.language);

    public void SetLanguage(string langCode)
    {
        if (langCode == _userData.language)
            return;
        _userData.language = langCode;
        RefreshLanguage();
    }

    /// <summary>Loads the translations once more, after another save has taken over.</summary>
    public void RefreshLanguage()
    {
        Localizer.LoadJSONTranslation(_userData.language);
        GameEvents.LanguageChanged(GetLanguage());
    }
}
