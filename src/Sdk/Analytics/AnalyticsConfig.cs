namespace TallowmereSdk;

public class AnalyticsConfig
{
    public bool Enabled { get; set; }
    public ulong? SteamId { get; set; }
    public string? DeviceGaid { get; set; }
    public string? DeviceIdfa { get; set; }
    public string? DeviceIdfv { get; set; }
    public string? DeviceAndroidId { get; set; }

    /// <summary>Who describes the device, if not <see cref="EngineDataCollector"/>.</summary>
    public IDataCollector? DataCollector { get; set; }

    public int MaxEventsPerRequest { get; set; } = 20;

    /// <summary>For how long no event must come before those that wait are sent.</summary>
    public TimeSpan FlushDebounceInterval { get; set; } = TimeSpan.FromSeconds(15);

    /// <summary>How often the server hears of a player of whom there is nothing to tell.</summary>
    public TimeSpan HeartbeatInterval { get; set; } = TimeSpan.FromMinutes(10);

    /// <summary>Where sessions are kept, if not with everything else.</summary>
    public IStorageDriver? StorageDriver { get; set; }
}
