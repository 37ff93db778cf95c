using System.Text;

namespace Logic.Machine;

/// <summary>
/// Replaces a file so that its path always holds either the old text or the new one, whole, even when the program
/// or the machine dies in between.
/// </summary>
public static class SafeFile
{
    /// <summary>Together two seconds, longer than a program that looks for viruses holds on to a save.</summary>
    private const int MaxTries = 40, PauseMS = 50;

    public static void Replace(string path, string text) => Replace(path, Encoding.UTF8.GetBytes(text));

    /// <summary>Returns when the new content is safely on the disk.</summary>
    public static void Replace(string path, byte[] content)
    {
        string newPath = path + ".new";
        OwnFiles.CreateFolder(Path.GetDirectoryName(Path.GetFullPath(path))!);
        try
        {
            using (var file = OwnFiles.Create(newPath))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            Move(newPath, path, overwrite: true);
        }
        catch
        {
            // Half a file would only fill the disk further.
            File.Delete(newPath);
            throw;
        }
    }

    /// <summary>Windows neither moves nor replaces a file while another program reads it, so this waits for its end.</summary>
    internal static void Move(string from, string to, bool overwrite = false)
    {
        for (int tries = 1; ; tries++)
        {
            try
            {
                File.Move(from, to, overwrite);
                return;
            }
            catch when (OperatingSystem.IsWindows() && tries < MaxTries)
            {
                Thread.Sleep(PauseMS);
            }
        }
    }
}
