/*
 * Stands in where there is no experiments kit: calls finish at once and do nothing, gates are
 * closed and experiments give the caller's default.
 */
namespace Client.Services;

/// <summary>Everybody plays the same game.</summary>
public sealed class StatsigDummyBridge : IStatsigBridge
{
    public Task Init(string clientKey, string userId, string readyEventName, IReadOnlyDictionary<string, object> userFields) => Task.CompletedTask;
    public Task UpdatePlayer(string userId, IReadOnlyDictionary<string, object> userFields) => Task.CompletedTask;
    public Task Shutdown() => Task.CompletedTask;
    public void LogEvent(string eventName, string? value, IReadOnlyDictionary<string, string>? metadata) { }
    public bool CheckGate(string gateName) => false;
    /// <summary>
    /// True although nothing is loaded, so that callers who wait for readiness go on.
    /// </summary>
    public bool IsReady() => true;
    public T GetExperimentValue<T>(string experimentName, string variableName, T defaultValue) => defaultValue;
}
