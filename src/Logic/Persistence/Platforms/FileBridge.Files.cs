/*
 * Reads content files below the content folder and hands save data to the platform's handler.
 * Exports go through the handler too, and the host copies the same text to the clipboard.
 */
using Logic.Texts;

namespace Logic.Persistence;

public sealed partial class FileBridge
{
    /// <summary>
    /// A missing file reads as empty text here, while GetStaticDataJson answers null and OpenFile
    /// throws.
    /// </summary>
    public string GetFileContent(string filePath) => ReadContent(filePath) ?? "";
    /// <summary>
    /// Any extension is replaced, so "a.txt" reads StaticData/a.json.
    /// </summary>
    public string? GetStaticDataJson(string fileName) => ReadContent(Path.Combine("StaticData", Path.ChangeExtension(fileName, ".json")));
    /// <summary>
    /// Relative to the content folder, as GetFileContent and OpenFile expect it.
    /// </summary>
    public string GetTranslationFilePath(string fileName) => Path.Combine("Translations", fileName + ".json");
    public Stream OpenFile(string filePath) => File.OpenRead(Path.Combine(_contentFolder, filePath));

    public string LoadUserData() => _handler.LoadUserData();
    public void SaveUserData(string saveData) => _handler.SaveUserData(saveData);
    public bool HasFlashSaveData() => _handler.HasFlashSaveData();
    public string? GetFlashSaveData() => _handler.GetFlashSaveData();

    public string ExportUserData(string saveData, string fileName)
    {
        // The handler goes first, so if it throws, the clipboard keeps what it had.
        string message = _handler.ExportSaveData(saveData, fileName);
        _host.CopyToClipboard(saveData);
        return message;
    }

    public string ExportAscensionsCSV(string csvData, string fileName) => ExportCSV(csvData, fileName);
    public string ExportTranscensionsCSV(string csvData, string fileName) => ExportCSV(csvData, fileName);

    private string ExportCSV(string csvData, string fileName)
    {
        // On a mobile display no file is written, and the clipboard is the only way out.
        if (!IsMobileDisplay())
            _handler.ExportCSV(csvData, fileName);
        _host.CopyToClipboard(csvData);
        return GTexts.game_file_copied_to_system_clipboard;
    }

    private static string? ReadContent(string filePath)
    {
        string path = Path.Combine(_contentFolder, filePath);
        return File.Exists(path) ? File.ReadAllText(path) : null;
    }
}
