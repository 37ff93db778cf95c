using System.Diagnostics.CodeAnalysis;
using Logic.Gameplay;
using Logic.Persistence;
using Logic.Texts;

namespace Client.Popups;

/// <summary>A save from outside: does it fit into this game?</summary>
public static class SaveImport
{
    /// <summary>Tells the player why it doesn't.</summary>
    public static bool ValidateUserDataModel([NotNullWhen(true)] UserDataModel? save)
    {
        string? problem = FindProblem(save);
        if (problem != null)
            Popup.ShowMessage(problem);
        return problem == null && save != null;
    }

    public static void HandleSaveImport(string saveData)
    {
        var save = SaveManager.Import(saveData);
        if (ValidateUserDataModel(save))
            Controllers.Import(save);
    }

    /// <summary>For an error report. The text itself stays here: a save holds the key to the player's clan, a clipboard anything.</summary>
    public static string Describe(string? saveData) => $"The save text has {saveData?.Length ?? 0} characters.";

    private static string? FindProblem(UserDataModel? save)
    {
        if (save == null)
            return ITexts.invalid_save_data;
        bool isDesktop = Platform.IsDesktopDisplay();
        if (!Platform.IsDebugMode() && isDesktop && save.saveOrigin == UserDataController.SAVE_ORIGIN_MOBILE_ID)
            return MTexts.mobile_saves_cannot_be_imported_into_this_version_of_the_game;
        bool isFromDesktop = !Platform.IsDebugMode() && !isDesktop && save.saveOrigin == UserDataController.SAVE_ORIGIN_PC_ID;
        return isFromDesktop || Controllers.userDataController.IsInWrongVersion(save)
            ? YTexts.your_save_cannot_be_imported_into_this_version_of_the_game
            : null;
    }
}
