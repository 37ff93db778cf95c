namespace Logic.Economy;

/// <summary>Milestones for attribution services. None is recorded yet.</summary>
public sealed class EventTracker
{
    public void LogEvent(string eventName, Dictionary<string, string>? values) { }
    public void Update() { }
}
