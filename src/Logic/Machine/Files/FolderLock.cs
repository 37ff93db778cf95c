namespace Logic.Machine;

/// <summary>Two games on one folder would overwrite each other's save, so the first keeps the second out.</summary>
public static class FolderLock
{
    private const int UsedOnWindows = unchecked((int)0x80070020);
    private const int UsedOnLinux = 11;
    private const int UsedOnMac = 35;

    /// <returns>
    /// To be held while the game runs; the system ends it with the program. Null when another game holds the folder.
    /// </returns>
    public static IDisposable? TryTake(string folder)
    {
        try
        {
            OwnFiles.CreateFolder(folder);
            return new FileStream(Path.Combine(folder, "running"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException failure) when (failure.HResult is UsedOnWindows or UsedOnLinux or UsedOnMac)
        {
            return null;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // Nobody can write into this folder. The game tells so when it saves.
            return new MemoryStream();
        }
    }
}
