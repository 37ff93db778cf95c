/*
 * Resolves names within the content folder beside the running program, independent of the current
 * directory, and tests whether they exist.
 */
namespace ContentCheck;

/// <summary>Pictures and sounds beside the program.</summary>
internal static class ContentFiles
{
    public static string GetPath(string file) => Path.Combine(AppContext.BaseDirectory, "content", file);
    public static bool Exists(string file) => File.Exists(GetPath(file));
    public static bool HasFolder(string folder) => Directory.Exists(GetPath(folder));
}
