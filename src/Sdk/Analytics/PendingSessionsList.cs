using System.Text.Json;

namespace TallowmereSdk;

/// <summary>The sessions that have something to send, in the order in which they came. Storage keeps them, but not their events.</summary>
internal sealed class PendingSessionsList(IStorageDriver storage)
{
    private const string StorageKey = "tallowmere_analytics_sessions";
    private const int FormatVersion = 2;

    private readonly List<Session> _sessions = [];

    public IReadOnlyList<Session> GetAll() => [.. _sessions];

    public void Add(Session session)
    {
        if (!_sessions.Contains(session))
            _sessions.Add(session);
    }

    public IReadOnlyList<Session> DequeueAll()
    {
        var sessions = GetAll();
        _sessions.Clear();
        return sessions;
    }

    public void Save() => storage.Set(StorageKey, Json.WriteWithNulls(new PendingSessionsData(FormatVersion, _sessions)));

    public void Restore()
    {
        foreach (var session in Read())
            Add(session);
    }

    private List<Session> Read()
    {
        if (storage.Get(StorageKey) is not { Length: > 0 } text)
            return [];
        try
        {
            return Json.Read<PendingSessionsData>(text) is { V: FormatVersion, Sessions: { } sessions } ? sessions : [];
        }
        catch (JsonException)
        {
            return []; // Somebody else wrote there.
        }
    }
}
