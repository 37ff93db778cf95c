using Engine.Graphics;
using Logic.Core;
using TallowmereSdk;

namespace Client.Services;

/// <summary>What the client of the maker's services finds in this game.</summary>
public static class SdkHost
{
    static SdkHost() => FreshProcess.OnReset(Tallowmere.ResetForTesting);

    /// <param name="folder">Where the game keeps its data.</param>
    public static TallowmereHost Create(string folder)
    {
        var machine = new SdkMachine();
        return new()
        {
            Preferences = machine,
            Device = machine,
            TokenPath = Path.Combine(folder, "account-token"),
            Log = line => Log.Write(line),
            DecodeImage = file => Picture.Decode("download", file),
        };
    }
}
