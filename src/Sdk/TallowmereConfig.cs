using System.Reflection;

namespace TallowmereSdk;

public class TallowmereConfig
{
    /// <summary>The game's name in the addresses of the services.</summary>
    public required string GameSlug { get; set; }

    /// <summary>What the SDK needs of the program that it runs in.</summary>
    public required TallowmereHost Host { get; set; }

    /// <summary>The services' address, ending in "/api".</summary>
    public string? Endpoint { get; set; }

    public string? GameVersion { get; set; } = Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3);
    public GamePlatform GamePlatform { get; set; } = GetCurrentPlatform();
    public GameStorefront? GameStorefront { get; set; }
    public string? Locale { get; set; }

    /// <summary>The game's own number for the player.</summary>
    public string? UserUid { get; set; }

    public AnalyticsConfig? Analytics { get; set; } = new();

    /// <summary>Where the token and the installation's number are kept, if not with the host.</summary>
    public IStorageDriver? StorageDriver { get; set; }

    public static GamePlatform GetCurrentPlatform() => GamePlatform.Desktop;

    /// <summary>The address that all requests of one service start from.</summary>
    internal string GetServiceUrl(string path)
    {
        if (string.IsNullOrWhiteSpace(GameSlug))
            throw new ArgumentException("Game slug is required.", nameof(GameSlug));
        if (string.IsNullOrWhiteSpace(Endpoint))
            throw new ArgumentException("Endpoint is required.", nameof(Endpoint));
        return $"{Endpoint}/games/{GameSlug}{path}";
    }
}
