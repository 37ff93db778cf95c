using System.Text;

namespace Logic.Persistence;

/// <summary>
/// Replaces a file so that its path always holds either the old text or the new one, whole, even when the program
/// or the machine dies in between.
/// </summary>
public sealed class SafeFile
{
    private readonly string _path;
    private readonly string _newPath;
    private readonly FileStream _file;

    /// <summary>
    /// Writes the text beside the file, which stays as it is until <see cref="Finish"/>. A full disk is found out here.
    /// </summary>
    public SafeFile(string path, string newPath, string text)
    {
        (_path, _newPath) = (path, newPath);
        OwnFiles.CreateFolder(Path.GetDirectoryName(Path.GetFullPath(path))!);
        _file = OwnFiles.Create(newPath);
        try
        {
            _file.Write(Encoding.UTF8.GetBytes(text));
        }
        catch
        {
            GiveUp();
            throw;
        }
    }

    public static void Replace(string path, string text) => new SafeFile(path, path + ".new", text).Finish();

    /// <summary>Waits for the disk, then puts the new text in the place of the old one.</summary>
    public void Finish()
    {
        try
        {
            _file.Flush(flushToDisk: true);
            _file.Dispose();
            File.Move(_newPath, _path, overwrite: true);
        }
        catch
        {
            GiveUp();
            throw;
        }
    }

    /// <summary>Half a file would only fill the disk further.</summary>
    private void GiveUp()
    {
        _file.Dispose();
        File.Delete(_newPath);
    }
}
