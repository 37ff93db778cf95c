/*
 * Checks that Preferences survive being closed and opened again, and that a broken file or a full
 * disk leads to one message in the log instead of an exception. Each test works in a temporary
 * folder of its own.
 */
using Engine.Assets;

namespace Engine.Tests.Assets;

public sealed class PreferencesTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    private readonly List<string> _log = [];

    /// <summary>
    /// The folder "below" doesn't exist yet, so saving has to create it. The name hides
    /// System.IO.File, which is therefore written out in full here.
    /// </summary>
    private string File => Path.Combine(_folder, "below", "preferences.json");

    private Preferences Open() => new(File, _log.Add);

    [Fact]
    public void Keeps_texts_and_numbers()
    {
        using (var preferences = Open())
        {
            preferences.SetText("name", "Größe 漢 \"x\"");
            preferences.SetInt("windowWidth", -1136);
            preferences.SetInt("old", 1);
            preferences.Flush();
            // "old" is already on the disk after Flush, so the save on disposal has to take it out
            // again.
            preferences.Delete("old");
        }
        var again = Open();
        Assert.Equal(("Größe 漢 \"x\"", -1136, false), (again.GetText("name"), again.GetInt("windowWidth"), again.Has("old")));
        // A value of the other kind counts as missing and gives the fallback.
        Assert.Equal((7, "none", 0), (again.GetInt("missing", 7), again.GetText("windowWidth", "none"), again.GetInt("name")));
        Assert.Empty(_log);
    }

    /// <summary>
    /// One text breaks off inside a string; the other is complete but has the same name twice.
    /// </summary>
    [Theory]
    [InlineData("{ \"name\": \"")]
    [InlineData("{ \"name\": \"a\", \"name\": \"b\" }")]
    public void Starts_anew_from_a_broken_file(string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(File)!);
        System.IO.File.WriteAllText(File, text);
        Assert.Equal("", Open().GetText("name"));
        Assert.Single(_log);
    }

    [Fact]
    public void Says_that_the_disk_is_full()
    {
        Assert.SkipUnless(System.IO.File.Exists("/dev/full"), "Only Linux has a disk that is always full.");
        System.IO.File.WriteAllText(Path.Combine(_folder, "prefs"), "{\"kept\": 1}");
        // Saving writes to "prefs.new" first. The link sends that to a disk that is always full,
        // so the write fails before "prefs" is touched and the old 1 remains.
        System.IO.File.CreateSymbolicLink(Path.Combine(_folder, "prefs.new"), "/dev/full");

        using (var preferences = new Preferences(Path.Combine(_folder, "prefs"), _log.Add))
            preferences.SetInt("kept", 2);

        Assert.StartsWith("The preferences could not be saved", Assert.Single(_log));
        Assert.Equal(1, new Preferences(Path.Combine(_folder, "prefs"), _log.Add).GetInt("kept"));
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
