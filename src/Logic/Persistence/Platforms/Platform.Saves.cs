/*
 * Gives the game static access to saves by passing each load, store and old-save query straight to
 * the bridge, without keeping a copy. Opening a folder goes through a replaceable delegate
 * instead.
 */
namespace Logic.Persistence;

public static partial class Platform
{
    /// <summary>Shows a folder in the client's own way, for instance after a notice.</summary>
    public static Action<string>? OpenDirectoryOverride { get; set; }

    public static string LoadUserData() => bridge.LoadUserData();
    public static void SaveUserData(string saveData) => bridge.SaveUserData(saveData);
    public static bool HasFlashSaveData() => bridge.HasFlashSaveData();
    public static string? LoadFlashSaveData() => bridge.GetFlashSaveData();

    public static string ExportUserData(string saveData) => throw new NotImplementedException();
    public static string ExportAscensionsCSV(string csvData) => throw new NotImplementedException();
    public static string ExportTranscensionsCSV(string csvData) => throw new NotImplementedException();

    /// <summary>
    /// The override is looked up at each call, so setting it works from the next call on, and null
    /// brings the default back.
    /// </summary>
    public static void OpenDirectory(string folder) => (OpenDirectoryOverride ?? OpenDirectoryDefault)(folder);

    public static void OpenDirectoryDefault(string folder) => throw new NotImplementedException();
}
