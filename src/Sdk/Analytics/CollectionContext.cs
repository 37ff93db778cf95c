namespace TallowmereSdk;

/// <summary>What the game knows of the device, and the device does not.</summary>
public class CollectionContext
{
    public string GameLocale { get; set; } = "";
    public string? DeviceGaid { get; set; }
    public string? DeviceIdfa { get; set; }
    public string? DeviceIdfv { get; set; }
    public string? DeviceAndroidId { get; set; }
    public string? SteamId { get; set; }
}
