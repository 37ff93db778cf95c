namespace TallowmereSdk;

/// <param name="Body">A text, or anything that is to become JSON.</param>
internal record FakeResponse(int Status = 200, object? Body = null, IReadOnlyDictionary<string, string>? Headers = null);
