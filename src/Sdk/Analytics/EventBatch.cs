namespace TallowmereSdk;

/// <summary>The body of a request. Without events it only says that the player is still there.</summary>
internal record EventBatch(DateTimeOffset Ts, IReadOnlyList<Event> Events, Session Session);
