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
        RespectNullableAnnotations = true,
    };

    private static readonly string[] _servers = ["saves", "clans", "payments", "statistics", "offers", "accounts", "website"];

    private static Deployment? _current;

    static Deployment() => FreshProcess.OnReset(() => _current = null);

    public static Deployment Current => _current ??= Load();

    /// <summary>The file could be read. No game can begin without it.</summary>
    public static bool IsLoaded => _current != null;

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

    /// <summary>
    /// What is wrong in the file, for whoever filled it in; null when nothing is. With a wrong address the game goes on
    /// without that server.
    /// </summary>
    public static string? FindFault()
    {
        try
        {
            if (Current.Servers.Keys.Except(_servers).FirstOrDefault() is { } stranger)
                return $"The game knows no server \"{stranger}\". Their names are {string.Join(", ", _servers)}.";
            return Current.Servers.Values.Where(server => server is { Length: > 0 }).Select(URLs.FindFault).FirstOrDefault(fault => fault != null);
        }
        catch (JsonException mistake)
        {
            return mistake.Message;
        }
    }

    /// <summary><c>--server ADDRESS</c> takes the place of every server but the one for statistics: src/Server has no survey to ask players for.</summary>
    private static Deployment Load()
    {
        var deployment = JsonSerializer.Deserialize<Deployment>(Platform.GetFileContent("settings.jsonc"), _format)!;
        if (Platform.GetArg("server") is { Length: > 0 } server)
            foreach (string name in _servers)
                deployment.Servers[name] = name == "statistics" ? "" : server;
        return deployment;
    }
}
