using System.ComponentModel;
using System.Diagnostics;

namespace Engine.Hosts;

/// <summary>Shows a web or mail address or a folder in the player's own program for it.</summary>
public static class AddressOpener
{
    /// <summary>False when the text is no such address, or when the system has no program for it.</summary>
    public static bool Open(string address)
    {
        if (!Directory.Exists(address))
        {
            // Anything else could run a program.
            if (!Uri.TryCreate(address, UriKind.Absolute, out var parsed) || parsed.Scheme is not ("https" or "http" or "mailto"))
                return false;
            address = parsed.AbsoluteUri;
        }
        try
        {
            // In spite of its name no shell reads the address: it is handed over as one argument.
            using var program = Process.Start(new ProcessStartInfo(address) { UseShellExecute = true });
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }
}
