/*
 * Carries saves and exports between the game and the installed bridge, and opens folders for the
 * player. Loading and saving pass straight through; the exports first get a file name from
 * GetFilename. The bridge writes the file and answers the message to show.
 */
using System.Diagnostics;
using Logic.Gameplay;
using Logic.Texts;

namespace Logic.Machine;

public static partial class Platform
{
    private const int OpenDirectoryDelayMS = 500;

    /// <summary>Shows a folder in the client's own way, for instance after a notice.</summary>
    public static Action<string>? OpenDirectoryOverride { get; set; }

    public static string LoadUserData() => bridge.LoadUserData();
    public static string LoadSaveCopy() => bridge.LoadSaveCopy();
    public static string KeepDamagedSave() => bridge.KeepDamagedSave();
    public static void KeepReplacedSave() => bridge.KeepReplacedSave();
    public static Task SaveUserData(string saveData) => bridge.SaveUserData(saveData);
    public static bool HasFlashSaveData() => bridge.HasFlashSaveData();
    public static string? LoadFlashSaveData() => bridge.GetFlashSaveData();

    /// <summary>
    /// The clan warning goes on a second line below the bridge's message.
    /// </summary>
    public static string ExportUserData(string saveData) =>
        bridge.ExportUserData(saveData, GetFilename("vellmoorSave", ".txt"))
        + "\n" + WTexts.warning_if_you_are_in_a_clan_do_not_share_this_save_game;

    public static string ExportAscensionsCSV(string csvData) =>
        bridge.ExportAscensionsCSV(csvData, GetFilename("ascensions", ".csv"));

    public static string ExportTranscensionsCSV(string csvData) =>
        bridge.ExportTranscensionsCSV(csvData, GetFilename("transcensions", ".csv"));

    public static void OpenDirectory(string folder) => (OpenDirectoryOverride ?? OpenDirectoryDefault)(folder);

    /// <summary>
    /// Returns at once and does its work on the thread pool after half a second. The task is
    /// discarded, so a caller learns neither of success nor of failure.
    /// </summary>
    public static void OpenDirectoryDefault(string folder) => _ = Task.Run(async () =>
    {
        await Task.Delay(OpenDirectoryDelayMS);
        try
        {
            // Opening a folder needs the shell; without UseShellExecute the path would be run as a
            // program.
            Process.Start(new ProcessStartInfo(folder) { UseShellExecute = true, Verb = "open" });
        }
        catch (Exception)
        {
            // There is no file manager here; the player has been told the file's name.
        }
    });

    /// <summary>
    /// With the setting on, an export at 14:07:09 ends in "_140709pm.csv" where the culture's
    /// marker is PM; two within one second share a name. With it off, the name is the same each
    /// time.
    /// </summary>
    private static string GetFilename(string baseName, string extension)
    {
        string stamp = Controllers.settingsController.ShouldAppendTimestampToFiles()
            ? DateTime.Now.ToString("_yyyy_MM_dd_HHmmsstt").ToLowerInvariant()
            : "";
        return baseName + stamp + extension;
    }
}
