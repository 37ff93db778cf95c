using Engine.Assets;
using Logic.Core;

namespace Client.App;

/// <summary>Small facts that belong to this machine and not to the save, such as the size of the window.</summary>
public static class DevicePreferences
{
    private static Preferences? _current;

    static DevicePreferences() => FreshProcess.OnReset(() => _current = null);

    public static Preferences Current => _current ?? throw new InvalidOperationException("No preferences are opened: call DevicePreferences.Open first.");

    /// <summary>Where everything lies that the game keeps on this machine.</summary>
    public static string Folder { get; private set; } = "";

    /// <param name="folder">Where the file lies or will lie.</param>
    public static Preferences Open(string folder)
    {
        Folder = folder;
        return _current = new(Path.Combine(folder, "preferences.json"), line => Log.WriteError(line));
    }

    /// <returns>Empty when there is none.</returns>
    public static string Get(string key) => Current.GetText(key);

    /// <summary>Writes the text to the disk at once. An empty one is forgotten.</summary>
    public static void Keep(string key, string value)
    {
        if (value.Length > 0)
            Current.SetText(key, value);
        else
            Current.Delete(key);
        Current.Flush();
    }
}
