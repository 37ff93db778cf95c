using Logic.Core;

namespace Logic.Persistence;

/// <summary>
/// The file of the running game. No frame waits for the disk, and beside it lies a copy of a save that was read back
/// whole, renewed every hour.
/// </summary>
internal sealed class SaveFile(string path)
{
    private static readonly TimeSpan _copyAge = TimeSpan.FromHours(1);

    private readonly string _copyPath = Path.ChangeExtension(path, ".copy.txt");

    // One write may still be on its way to the disk while the next begins.
    private readonly Task[] _writes = [Task.CompletedTask, Task.CompletedTask];
    private int _turn;

    /// <summary>The text of the save, empty when there is none.</summary>
    public string Read()
    {
        WaitFor(_writes[_turn]);
        return ReadText(path);
    }

    public string ReadCopy() => ReadText(_copyPath);

    /// <returns>A task that ends when the text is safely on the disk.</returns>
    public Task Write(string text)
    {
        var last = _writes[_turn];
        _turn = 1 - _turn;
        WaitFor(_writes[_turn]);
        var file = new SafeFile(path, $"{path}.new{_turn}", text);
        return _writes[_turn] = Task.Run(() =>
        {
            WaitFor(last);
            file.Finish();
            RenewCopy();
        });
    }

    /// <summary>Makes room for a good save.</summary>
    /// <returns>The new name of the damaged save, empty when there is none.</returns>
    public string KeepDamaged() => PutAside(path, "damaged");

    /// <summary>Makes room for another game. Of a save that is missing the copy is kept.</summary>
    public void KeepReplaced()
    {
        WaitFor(_writes[_turn]);
        PutAside(File.Exists(path) ? path : _copyPath, "replaced");
        // The next save renews the copy, which must not bring the replaced game back.
        if (File.Exists(_copyPath))
            File.SetLastWriteTimeUtc(_copyPath, DateTime.UnixEpoch);
    }

    private string PutAside(string file, string reason)
    {
        if (!File.Exists(file))
            return "";
        string folder = Path.GetDirectoryName(path)!;
        string stem = $"{Path.GetFileNameWithoutExtension(path)}.{reason}-{DateTime.Now:yyyy-MM-dd-HHmmss}", name = stem + ".txt";
        for (int i = 2; File.Exists(Path.Combine(folder, name)); i++)
            name = $"{stem}-{i}.txt";
        OwnFiles.Close(file);
        File.Move(file, Path.Combine(folder, name));
        return name;
    }

    private void RenewCopy()
    {
        if ((DateTime.UtcNow - File.GetLastWriteTimeUtc(_copyPath)).Duration() < _copyAge)
            return;
        try
        {
            string text = File.ReadAllText(path);
            if (SaveManager.SaveDataToJsonString(text) is not null)
                SafeFile.Replace(_copyPath, text);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // The save itself is written; the next one tries again.
            Log.WriteError("The copy of the save could not be renewed: " + failure.Message);
        }
    }

    private static string ReadText(string path) => File.Exists(path) ? File.ReadAllText(path) : "";

    /// <summary>Whether the write has failed is the business of whoever began it.</summary>
    private static void WaitFor(Task write) => Task.WhenAny(write).Wait();
}
