namespace Logic.Economy;

/// <summary>A milestone that waits to be sent.</summary>
public sealed record EventEntry(string eventName, Dictionary<string, string>? eventParameters);
