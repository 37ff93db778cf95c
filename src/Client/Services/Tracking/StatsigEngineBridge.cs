/*
 * Passes the calls of IStatsigBridge on to the experiments kit; its own additions are a time limit
 * for the start and an event that marks its end.
 */
using Logic.Machine;

namespace Client.Services;

/// <summary>Asks a service for experiments.</summary>
public sealed class StatsigEngineBridge(IExperimentsKit client) : IStatsigBridge
{
    /// <summary>
    /// Handed to the client, which is to keep to it; nothing here cuts the start short.
    /// </summary>
    private static readonly TimeSpan _timeout = TimeSpan.FromSeconds(5);

    public async Task Init(string clientKey, string userId, string readyEventName, IReadOnlyDictionary<string, object> userFields)
    {
        try
        {
            await client.InitializeAsync(clientKey, userId, userFields, Platform.IsDebugMode(), _timeout);
        }
        finally
        {
            // In finally, so the event is logged after a failure too. The exception still reaches
            // whoever awaits Init.
            client.LogEvent(readyEventName, null, null);
        }
    }

    public Task UpdatePlayer(string userId, IReadOnlyDictionary<string, object> userFields) => client.UpdateUserAsync(userId, userFields);
    public Task Shutdown() => client.ShutdownAsync();
    public void LogEvent(string eventName, string? value, IReadOnlyDictionary<string, string>? metadata) => client.LogEvent(eventName, value, metadata);
    public bool CheckGate(string gateName) => client.CheckGate(gateName);
    public bool IsReady() => true;
    public T GetExperimentValue<T>(string experimentName, string variableName, T defaultValue) => client.GetValue(experimentName, variableName, defaultValue);
}
