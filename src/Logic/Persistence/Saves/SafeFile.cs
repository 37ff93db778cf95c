using System.Text;

namespace Logic.Persistence;

/// <summary>
/// Replaces a file so that its path always holds either the old text or the new one, whole, even when the program
/// or the machine dies in between.
/// </summary>
public static class SafeFile
{
    public static void Replace(string path, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        string newPath = path + ".new";
        using (var file = new FileStream(newPath, FileMode.Create, FileAccess.Write, FileShare.None))
        {
            file.Write(Encoding.UTF8.GetBytes(text));
            file.Flush(flushToDisk: true);
        }
        File.Move(newPath, path, overwrite: true);
    }
}
