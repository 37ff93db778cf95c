/*
 * Answers for one player which gates are open and what an experiment's variables are set to;
 * callers bring a default for each variable, and `Kits.Experiments` is null without such a
 * service.
 */
namespace Client.Services;

/// <summary>Decides by player which variant of a feature is played.</summary>
public interface IExperimentsKit
{
    Task InitializeAsync(string clientKey, string userId, IReadOnlyDictionary<string, object> userFields, bool isDevelopment, TimeSpan timeout);
    Task UpdateUserAsync(string userId, IReadOnlyDictionary<string, object> userFields);
    Task ShutdownAsync();
    void LogEvent(string name, string? value, IReadOnlyDictionary<string, string>? details);
    bool CheckGate(string gate);
    T GetValue<T>(string experiment, string variable, T defaultValue);
}
