using System.Diagnostics.CodeAnalysis;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.Popups;

/// <summary>Games that come from outside: a text, a file, the cloud.</summary>
public static class SaveImport
{
    /// <summary>Null when the text is no save.</summary>
    public static UserDataModel? GetUserDataFromSaveData(string saveData)
    {
        try
        {
            return SaveManager.Import(saveData);
        }
        catch (Exception failure)
        {
            Log.WriteError("A save from outside can't be read: " + failure);
            return null;
        }
    }

    /// <summary>Tells the player why, when this version can't go on with the game.</summary>
    public static bool ValidateUserDataModel([NotNullWhen(true)] UserDataModel? game)
    {
        string? complaint = FindFault(game);
        if (complaint != null)
            Popup.ShowMessage(complaint);
        return complaint == null && game != null;
    }

    /// <summary>The running game is replaced at once, unless the text is refused.</summary>
    public static void HandleSaveImport(string saveData)
    {
        var game = GetUserDataFromSaveData(saveData);
        if (ValidateUserDataModel(game))
            Controllers.Import(game);
    }

    /// <summary>For an error report. The text itself stays here: a save holds the key to the player's clan, a clipboard anything.</summary>
    public static string Describe(string? saveData) => $"The save text has {saveData?.Length ?? 0} characters.";

    private static string? FindFault(UserDataModel? game)
    {
        if (game is not { IsWhole: true })
            return ITexts.invalid_save_data;
        if (!Platform.IsDebugMode())
        {
            if (!Platform.IsMobileHardware() && game.saveOrigin == UserDataController.SAVE_ORIGIN_MOBILE_ID)
                return MTexts.mobile_saves_cannot_be_imported_into_this_version_of_the_game;
            if (Platform.IsMobileHardware() && game.saveOrigin == UserDataController.SAVE_ORIGIN_PC_ID)
                return YTexts.your_save_cannot_be_imported_into_this_version_of_the_game;
        }
        if (game.IsFromNewerBuild)
            return UTexts.update_the_game_to_load_this_save;
        return Controllers.userDataController.IsInWrongVersion(game) ? YTexts.your_save_cannot_be_imported_into_this_version_of_the_game : null;
    }
}
