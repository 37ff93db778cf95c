namespace TallowmereSdk;

/// <summary>What is to be kept in the cloud.</summary>
public record CloudSaveInfo
{
    public TimeSpan PlayTime { get; set; }
    public DateTimeOffset? StartedPlayingAt { get; set; }

    /// <summary>Whatever the game wants to know of a save without loading it.</summary>
    public Dictionary<string, object?> Metadata { get; set; } = [];

    public byte[] File { get; set; } = [];
    public string FileName { get; set; } = "";
}
