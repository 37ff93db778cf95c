using System.Text.Json.Serialization;

namespace TallowmereSdk;

/// <summary>Something that happened in the game.</summary>
public class Event(Session session, string name, DateTime timestamp, IReadOnlyDictionary<string, object?>? properties = null, Guid? id = null)
{
    private static readonly Dictionary<string, object?> _noProperties = [];

    /// <summary>The server recognises by this number an event that comes twice.</summary>
    public Guid Id { get; } = id ?? GuidV7.Generate();

    [JsonIgnore] public Session Session => session;
    public string Name => name;
    [JsonPropertyName("t")] public DateTime Timestamp => timestamp;
    public IReadOnlyDictionary<string, object?> Properties { get; } = properties ?? _noProperties;
}
