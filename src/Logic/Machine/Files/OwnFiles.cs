using Logic.Core;

namespace Logic.Machine;

/// <summary>Files and folders that only their owner can open: a save holds the key to the player's clan, the server everybody's.</summary>
public static class OwnFiles
{
    private const UnixFileMode OwnerFile = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    /// <summary>A folder that is there already stays as open as it was.</summary>
    public static void CreateFolder(string path)
    {
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(path);
        else
            Directory.CreateDirectory(path, OwnerFile | UnixFileMode.UserExecute);
    }

    /// <summary>For a file that an earlier build has left open to all. Some disks know no modes.</summary>
    public static void Close(string path)
    {
        if (OperatingSystem.IsWindows())
            return;
        try
        {
            File.SetUnixFileMode(path, OwnerFile);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Write($"{path} stays as open as it was: {failure.Message}");
        }
    }

    /// <summary>For writing without a buffer. What was in the file is gone.</summary>
    public static FileStream Create(string path)
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, Share = FileShare.None, BufferSize = 0 };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = OwnerFile;
        // A file that is there already would keep its mode.
        File.Delete(path);
        return new FileStream(path, options);
    }
}
