namespace TallowmereSdk;

/// <param name="Body">A text, or anything that is to become JSON.</param>
/// <param name="Pause">The answer comes when this has ended; at once without it.</param>
internal record FakeResponse(int Status = 200, object? Body = null, IReadOnlyDictionary<string, string>? Headers = null, Task? Pause = null);
