/*
 * Reads the game's content files, passes saves on to the handler and exports data for the player.
 * Content paths are relative to _contentFolder, which ReadContent and OpenFile put in front.
 * Exports go to the clipboard through the host before the handler writes a file.
 */
using Logic.Texts;

namespace Logic.Machine;

public sealed partial class FileBridge
{
    public string GetFileContent(string filePath) => ReadContent(filePath) ?? "";
    /// <summary>
    /// ChangeExtension replaces an extension or adds a missing one, so "Zones" and "Zones.txt" both
    /// lead to Zones.json. A missing file gives null here, not the empty text of GetFileContent.
    /// </summary>
    public string? GetStaticDataJson(string fileName) => ReadContent(Path.Combine("StaticData", Path.ChangeExtension(fileName, ".json")));
    public string GetTranslationFilePath(string fileName) => Path.Combine("Translations", fileName + ".json");

    /// <summary>As for its text, a file that is missing counts as empty.</summary>
    public Stream OpenFile(string filePath)
    {
        string path = Path.Combine(_contentFolder, filePath);
        return File.Exists(path) ? File.OpenRead(path) : Stream.Null;
    }

    public string LoadUserData() => _handler.LoadUserData();
    public string LoadSaveCopy() => _handler.LoadSaveCopy();
    public string KeepDamagedSave() => _handler.KeepDamagedSave();
    public void KeepReplacedSave() => _handler.KeepReplacedSave();
    public Task SaveUserData(string saveData) => _handler.SaveUserData(saveData);
    public bool HasFlashSaveData() => _handler.HasFlashSaveData();
    public string? GetFlashSaveData() => _handler.GetFlashSaveData();

    public string ExportUserData(string saveData, string fileName)
    {
        // The clipboard comes first so that the save is still there when writing the file fails,
        // as the message in the catch block promises.
        _host.CopyToClipboard(saveData);
        try
        {
            return $"{_handler.ExportSaveData(saveData, fileName)}\n{GTexts.game_file_copied_to_system_clipboard}";
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return TTexts.the_save_is_in_the_clipboard_but_its_file_could_not_be_written_s.Localize(failure.Message);
        }
    }

    public string ExportAscensionsCSV(string csvData, string fileName) => ExportCSV(csvData, fileName);
    public string ExportTranscensionsCSV(string csvData, string fileName) => ExportCSV(csvData, fileName);

    private string ExportCSV(string csvData, string fileName)
    {
        _host.CopyToClipboard(csvData);
        // On a mobile display the clipboard is the only place the data goes.
        if (!IsMobileDisplay())
            _handler.ExportCSV(csvData, fileName);
        return GTexts.game_file_copied_to_system_clipboard;
    }

    private static string? ReadContent(string filePath)
    {
        string path = Path.Combine(_contentFolder, filePath);
        return File.Exists(path) ? File.ReadAllText(path) : null;
    }
}
