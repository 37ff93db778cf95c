using Logic.Core;
using Logic.Machine;

namespace Logic.Saves;

/// <summary>
/// The file of the running game. No frame waits for the disk, and beside it lies a copy of a save that was read back
/// whole, renewed every hour.
/// </summary>
internal sealed class SaveFile(string path)
{
    private static readonly TimeSpan _copyAge = TimeSpan.FromHours(1);

    private readonly string _copyPath = Path.ChangeExtension(path, ".copy.txt");

    private Task _write = Task.CompletedTask;
    private string? _newest;

    /// <summary>The text of the save, empty when there is none.</summary>
    public string Read()
    {
        WaitFor(_write);
        string text = ReadText(path);
        if (text.Length > 0)
            Log.Write("Loaded save from " + path);
        return text;
    }

    public string ReadCopy() => ReadText(_copyPath);

    /// <returns>A task that ends when the text, or a newer one, is safely on the disk.</returns>
    public Task Write(string text)
    {
        var last = _write;
        _newest = text;
        // A busy disk can keep even whoever opens a file waiting for seconds.
        return _write = Task.Run(async () =>
        {
            await Task.WhenAny(last);
            if (Interlocked.Exchange(ref _newest, null) is { } newest)
            {
                SafeFile.Replace(path, newest);
                Log.Write("Wrote save to " + path);
                RenewCopy();
            }
            else
            {
                // Where saves come faster than the disk takes them, one write stands for several.
                await last;
            }
        });
    }

    /// <summary>Makes room for a good save.</summary>
    /// <returns>The new name of the damaged save, empty when there is none.</returns>
    public string KeepDamaged()
    {
        WaitFor(_write);
        return File.Exists(path) ? PutAside(path, "damaged") : "";
    }

    /// <summary>To be called before another game is saved. Of a save that is missing the copy is kept.</summary>
    public void KeepReplaced()
    {
        WaitFor(_write);
        string played = File.Exists(path) ? path : _copyPath;
        if (!File.Exists(played))
            return;
        try
        {
            // The file itself stays until the other game takes its place: the program may die before.
            SafeFile.Replace(FindName("replaced"), File.ReadAllBytes(played)); // Bytes, as it may be damaged.
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // What can't be read can still be moved.
            PutAside(played, "replaced");
        }
        // The next save renews the copy, which must not bring the replaced game back.
        if (File.Exists(_copyPath))
            File.SetLastWriteTimeUtc(_copyPath, DateTime.UnixEpoch);
    }

    private string PutAside(string file, string reason)
    {
        string aside = FindName(reason);
        OwnFiles.Close(file);
        SafeFile.Move(file, aside);
        return Path.GetFileName(aside);
    }

    /// <summary>A path beside the save where nothing lies yet.</summary>
    private string FindName(string reason)
    {
        string stem = Path.ChangeExtension(path, $".{reason}-{DateTime.Now:yyyy-MM-dd-HHmmss}"), name = stem + ".txt";
        for (int i = 2; File.Exists(name); i++)
            name = $"{stem}-{i}.txt";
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
