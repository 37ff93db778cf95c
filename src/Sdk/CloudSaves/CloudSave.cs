using System.Globalization;
using System.Text.Json.Serialization;

namespace TallowmereSdk;

/// <summary>What the server knows of a save.</summary>
public record CloudSave
{
    public int Id { get; set; }
    [JsonIgnore] public TimeSpan PlayTime { get; set; }

    [JsonPropertyName("play_time")]
    public int PlayTimeSeconds
    {
        get => (int)PlayTime.TotalSeconds;
        set => PlayTime = TimeSpan.FromSeconds(value);
    }

    public GamePlatform Platform { get; set; }
    public string GameVersion { get; set; } = "";
    public string Filename { get; set; } = "";
    public int FileSize { get; set; }
    public Dictionary<string, object?> Metadata { get; set; } = [];
    public DateTime CreatedAt { get; set; }
    public DateTime UpdatedAt { get; set; }
    public DateTime? StartedPlayingAt { get; set; }

    /// <summary>A value that the game put there, converted when the server holds it in another form.</summary>
    public T GetMetadata<T>(string key, T defaultValue) => Metadata.GetValueOrDefault(key) switch
    {
        null => defaultValue,
        T value => value,
        var other => (T)Convert.ChangeType(other, typeof(T), CultureInfo.InvariantCulture),
    };
}
