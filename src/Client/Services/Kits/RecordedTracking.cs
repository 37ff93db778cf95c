/*
 * Plays four tracking services at once, so that what the game tells any of them ends up in one
 * list, in the order of the calls. Nearly all methods turn their call into a short text and pass
 * it to `Record`, which keeps the line and logs it. Questions are answered from settable
 * properties or with the caller's own default, so experiments change nothing here.
 */
using System.Text.Json;
using Logic.Core;

namespace Client.Services;

/// <summary>Keeps what would be sent, and writes it into the log.</summary>
public sealed class RecordedTracking : IAttributionKit, IRevenueAttributionKit, ICrashKit, IExperimentsKit
{
    private readonly List<string> _records = [];

    /// <summary>The records in the order in which they were sent.</summary>
    public IReadOnlyList<string> Records => _records;

    /// <summary>What is known of where the player comes from, as JSON.</summary>
    public string? ConversionData { get; set; }

    /// <summary>Purchases can't be watched.</summary>
    public bool LacksPurchases { get; set; }

    public bool IsThere => true;

    public void Initialize(string userId) => Record("attribution ready");
    public void Start() => Record("attribution started");
    public void Stop() => Record("attribution stopped");
    /// <summary>
    /// The exception is thrown while the argument is worked out, so nothing is recorded in that
    /// case.
    /// </summary>
    public void ObservePurchases() => Record(LacksPurchases ? throw new InvalidOperationException("simulated: no purchases") : "purchases observed");
    public void GetConversionData(Action<string?> done) => done(ConversionData);
    public void SendEvent(string name, IReadOnlyDictionary<string, string> values) => Record(name, values);
    public void LogAdRevenue(string network, double revenue, IReadOnlyDictionary<string, string> values) => Record($"ad revenue {network}", revenue);

    public void Connect() => Record("connected");
    /// <summary>
    /// The value is joined on as plain text, without the JSON quotes that details get: "level" and
    /// "3" give `level 3`.
    /// </summary>
    public void SendEvent(string name, string? value = null) => Record(value == null ? name : $"{name} {value}");
    public void RecordTransaction(string sku, double price, string currency, string transactionId) => Record($"transaction {sku}", $"{price} {currency}");
    public void RecordImpression(string impression) => Record($"impression {impression}");

    public void Start(string environment, string release) => Record($"crash reports {environment} {release}");
    /// <summary>
    /// Only the names of the tags are recorded, not their values, and the user id is left out.
    /// </summary>
    public void SetContext(string userId, IReadOnlyDictionary<string, string> tags) => Record("crash context", tags.Keys);

    /// <summary>
    /// Done at once: the returned task is already completed, so the timeout plays no part.
    /// </summary>
    public Task InitializeAsync(string clientKey, string userId, IReadOnlyDictionary<string, object> userFields, bool isDevelopment, TimeSpan timeout)
    {
        Record("experiments ready", userFields.Keys);
        return Task.CompletedTask;
    }

    public Task UpdateUserAsync(string userId, IReadOnlyDictionary<string, object> userFields)
    {
        Record("experiments user", userFields.Keys);
        return Task.CompletedTask;
    }

    public Task ShutdownAsync() => Task.CompletedTask;
    public void LogEvent(string name, string? value, IReadOnlyDictionary<string, string>? details) => Record(name, details);
    public bool CheckGate(string gate) => false;
    /// <summary>
    /// The default comes back untouched, so the game plays as if no experiment were running.
    /// </summary>
    public T GetValue<T>(string experiment, string variable, T defaultValue) => defaultValue;

    /// <summary>
    /// Details are written as JSON by their runtime type: a collection of keys becomes `crash
    /// context ["a","b"]`, a number `ad revenue x 0.01`. Null details leave the text alone.
    /// </summary>
    private void Record(string what, object? details = null)
    {
        string line = details == null ? what : $"{what} {JsonSerializer.Serialize(details)}";
        _records.Add(line);
        Log.Write("Simulated: " + line);
    }
}
