namespace Client.Services;

/// <summary>How the game asks which variant of a feature this player has.</summary>
public interface IStatsigBridge
{
    /// <param name="readyEventName">Logged when the start is over, however it went.</param>
    Task Init(string clientKey, string userId, string readyEventName, IReadOnlyDictionary<string, object> userFields);

    Task UpdatePlayer(string userId, IReadOnlyDictionary<string, object> userFields);
    Task Shutdown();
    void LogEvent(string eventName, string? value, IReadOnlyDictionary<string, string>? metadata);
    bool CheckGate(string gateName);
    bool IsReady();
    T GetExperimentValue<T>(string experimentName, string variableName, T defaultValue);
}
