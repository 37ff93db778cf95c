using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// .NET ends the program at once where the system's culture library (ICU) is missing. The game can do without: it brings
/// its own texts.
/// </summary>
static class CultureData
{
    private const int NewestVersion = 99;
    private const int OldestVersion = 50;

    /// <summary>Must be called before anything else, as the first use of a culture decides.</summary>
    public static void GoWithoutLibrary()
    {
        if (OperatingSystem.IsLinux() && !HasLibrary())
            AppContext.SetSwitch("System.Globalization.Invariant", true);
    }

    private static bool HasLibrary()
    {
        if (NativeLibrary.TryLoad("libicuuc.so", out _))
            return true;
        for (int version = NewestVersion; version >= OldestVersion; version--)
            if (NativeLibrary.TryLoad("libicuuc.so." + version, out _))
                return true;
        return false;
    }
}
