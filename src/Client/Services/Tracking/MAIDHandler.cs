using Logic.Core;
using Logic.Machine;

namespace Client.Services;

/// <summary>The number that phones give to advertisers. Nothing else has one, and there is nothing to report then.</summary>
public static class MAIDHandler
{
    private static readonly DataLoader _loader = new();

    /// <summary>Empty where there is none, or where the player keeps it.</summary>
    public static string RetrieveMAID() => "";

    /// <summary>To be called only for players who have agreed.</summary>
    public static void SendMAIDData(string advertisingId)
    {
        string name = Platform.IsAndroid() ? "gaid" : Platform.IsIOS() ? "idfa" : "";
        if (name.Length == 0)
            return;
        Log.Debug("Sending MAID request...");
        Dictionary<string, string?> parameters = new() { ["game"] = "Vellmoor", [name] = advertisingId };
        _loader.Load(URLs.MAID_URL, null, error => Log.Debug($"MAID report error:{error?.Message}"), parameters, "GET", 0);
    }
}
