using Client.Popups;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.App;

/// <summary>The first time, the game speaks the system's language if it can, and asks otherwise.</summary>
sealed class SetPlayerLanguage : StartupProcedure
{
    /// <summary>The last popup must have been gone for so many frames.</summary>
    private int _frameDelay = 3;

    protected override void OnStart()
    {
        var player = Controllers.userDataController;
        if (player.IsLanguageSet() || SaveManager.loadError)
            finished = true;
        else if (ChooseBySystem() is { } language)
        {
            player.SetLanguage(language);
            finished = true;
        }
        else
            Popup.ShowLanguageSelectPopup();
    }

    public override void Update()
    {
        if (Popup.GetNumOpenPopups() == 0)
            finished = --_frameDelay <= 0;
    }

    private static string? ChooseBySystem()
    {
        var wishes = Stage.Current.Device.Languages;
        // A system that names no language speaks plain English.
        if (wishes.Count == 0 || Platform.IsKidFriendlyModeEnabled() && !Platform.IsKidFriendlyTranslationEnabled())
            return LanguageManager.DEFAULT_LANGUAGE;
        return wishes.Select(LanguageManager.FindSpoken).FirstOrDefault(known => known != null);
    }
}
