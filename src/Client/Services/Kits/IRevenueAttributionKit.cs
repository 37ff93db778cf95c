namespace Client.Services;

/// <summary>The second service that asks where players come from. This one is told what they bring, too.</summary>
public interface IRevenueAttributionKit
{
    bool IsThere { get; }
    void Connect();
    void SendEvent(string name, string? value = null);
    void RecordTransaction(string sku, double price, string currency, string transactionId);

    /// <param name="impression">What a video has earned, as JSON.</param>
    void RecordImpression(string impression);
}
