/*
 * Names the player's files under the data folder and leaves reading and writing the save to a
 * SaveFile. Exports and CSV files take one path through SaveFile, which writes the text, opens the
 * folder and returns a localized line for the player. The earlier edition's save is found where
 * the deployment says, and is only read.
 */
using Logic.Content;
using Logic.Core;
using Logic.Machine;
using Logic.Texts;

namespace Logic.Saves;

/// <summary>The player's files: the save, exports, and the save of an earlier edition.</summary>
public sealed class DesktopSaveDataHandler(string dataFolder)
{
    private readonly SaveFile _save = new(Path.Combine(dataFolder, "playerSaveData.txt"));
    private readonly string _exportDirectory = Path.Combine(dataFolder, "export");
    private readonly string _csvDirectory = Path.Combine(dataFolder, "csv");

    private static string flashSaveFile => Deployment.Current.EarlierEditionSave;

    public string LoadUserData() => _save.Read();
    public string LoadSaveCopy() => _save.ReadCopy();
    public string KeepDamagedSave() => _save.KeepDamaged();
    public void KeepReplacedSave() => _save.KeepReplaced();
    public Task SaveUserData(string saveData) => _save.Write(saveData);

    public string ExportSaveData(string data, string fileName) => SaveFile(data, fileName, _exportDirectory);
    public string ExportCSV(string data, string fileName) => SaveFile(data, fileName, _csvDirectory);

    public bool HasFlashSaveData() => File.Exists(flashSaveFile);

    /// <summary>
    /// Null means that there is no file, so HasFlashSaveData need not be asked first.
    /// </summary>
    public string? GetFlashSaveData()
    {
        string path = flashSaveFile;
        if (!File.Exists(path))
        {
            Log.Write("Path " + path + " does not exist!");
            return null;
        }

        Log.Write("Found .sol file at " + path);
        return SharedObjectReader.ReadSave(File.ReadAllBytes(path));
    }

    private static string SaveFile(string text, string fileName, string directory)
    {
        string file = Path.Combine(directory, fileName);
        // The write comes first: if it throws, no folder opens and no message claims that the file
        // was saved.
        SafeFile.Replace(file, text);
        Platform.OpenDirectory(directory);
        return FTexts.file_saved_as_s.Localize(file);
    }
}
