/*
 * Fills the places of three tracking services while none is connected, by swallowing what it is
 * told. `Kits` creates one instance for each of the three.
 */
namespace Client.Services;

/// <summary>Nobody asks where players come from, and nobody hears of crashes.</summary>
sealed class NoTracking : IAttributionKit, IRevenueAttributionKit, ICrashKit
{
    public bool IsThere => false;

    public void Initialize(string userId) { }
    public void Start() { }
    public void Stop() { }
    public void ObservePurchases() { }
    /// <summary>
    /// Answers within the call, so that a caller waiting for the data goes on with null.
    /// </summary>
    public void GetConversionData(Action<string?> done) => done(null);
    public void SendEvent(string name, IReadOnlyDictionary<string, string> values) { }
    public void LogAdRevenue(string network, double revenue, IReadOnlyDictionary<string, string> values) { }

    public void Connect() { }
    public void SendEvent(string name, string? value = null) { }
    public void RecordTransaction(string sku, double price, string currency, string transactionId) { }
    public void RecordImpression(string impression) { }

    /// <summary>
    /// Belongs to the crash kit; the `Start` without parameters belongs to the attribution kit.
    /// </summary>
    public void Start(string environment, string release) { }
    public void SetContext(string userId, IReadOnlyDictionary<string, string> tags) { }
}
