using System.Text.Json;
using System.Text.Json.Serialization;
using Logic.Core;
using Logic.Machine;

namespace Logic.Content;

/// <summary>What differs from one deployment of the game to another: content/settings.jsonc, which explains itself.</summary>
public sealed class Deployment
{
    private static readonly JsonSerializerOptions _format = new(JsonSerializerDefaults.Web)
    {
        ReadCommentHandling = JsonCommentHandling.Skip,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    private static Deployment? _current;

    static Deployment() => FreshProcess.OnReset(() => _current = null);

    public static Deployment Current => _current ??= Load();

    public required Dictionary<string, string> Servers { get; init; }
    public required Dictionary<string, string> Links { get; init; }
    public required Dictionary<string, uint> DesktopStoreAddOns { get; init; }
    public required string AvatarGenerator { get; init; }
    public required string SupportEmail { get; init; }
    public required string PingAddress { get; init; }
    public required Dictionary<string, string?> AppStoreRedirect { get; init; }
    public required Dictionary<string, string?> GooglePlayRedirect { get; init; }
    public required string SaveSalt { get; init; }
    public required string SaveFillerAlphabet { get; init; }
    public required string EarlierEditionSave { get; init; }
    public required string AndroidHighestZoneLeaderboard { get; init; }
    public required Dictionary<string, string> AndroidAchievements { get; init; }

    /// <summary><c>--server ADDRESS</c> takes the place of every server.</summary>
    private static Deployment Load()
    {
        var deployment = JsonSerializer.Deserialize<Deployment>(Platform.GetFileContent("settings.jsonc"), _format)!;
        if (Platform.GetArg("server") is { Length: > 0 } server)
            foreach (string name in deployment.Servers.Keys)
                deployment.Servers[name] = server;
        return deployment;
    }
}
