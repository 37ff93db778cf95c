using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Saves;

/// <summary>Saves that players carry out of the game and into it.</summary>
public static partial class SaveManager
{
    public static SaveDataResult Export() => HandleExport(() =>
    {
        Controllers.userDataController.SetSaveOrigin();
        return Save(false);
    });

    public static SaveDataResult ExportDirectlyFromLocalSaveFile() => HandleExport(() => new(
        SaveDataResult.SUCCESS, "Data successfully exported from local save file.", Platform.LoadUserData()));

    /// <summary>Decodes a save text from outside. It changes nothing in the running game.</summary>
    /// <returns>Null when the text is no save.</returns>
    public static UserDataModel? Import(string? content)
    {
        // Chat programs like to break long texts with zero-width spaces.
        string? json = SaveDataToJsonString(content?.Replace("\u200B", ""));
        return StringFuncs.IsPotentialJSON(json) ? CreateFrom(json) : null;
    }

    /// <summary>The save of an earlier edition, null when there is none that can be read.</summary>
    public static UserDataModel? LoadFlashSave()
    {
        try
        {
            string? json = SaveDataToJsonString(Platform.LoadFlashSaveData());
            return json is null ? null : CreateFrom(json);
        }
        catch (Exception failure)
        {
            Log.Write("Error reading Flash save file: " + failure.Message + "\n" + failure.StackTrace);
            return null;
        }
    }

    private static SaveDataResult HandleExport(Func<SaveDataResult> getResult)
    {
        if (!Platform.IsSteamVersion())
            GameEvents.ExitFullscreen();
        var result = getResult();
        result.SetStatusMessage(Platform.ExportUserData(result.saveData));
        GameEvents.GameExported();
        return result;
    }
}
