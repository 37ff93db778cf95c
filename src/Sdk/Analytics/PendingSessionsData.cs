namespace TallowmereSdk;

/// <summary>How waiting sessions are stored.</summary>
internal record PendingSessionsData(int V, List<Session>? Sessions);
