namespace Client.Services;

/// <summary>Finds out which advertisement has brought a player.</summary>
public interface IAttributionKit
{
    bool IsThere { get; }

    /// <summary>Nothing is sent before <see cref="Start"/>.</summary>
    void Initialize(string userId);

    void Start();
    void Stop();

    /// <summary>Lets the kit watch the store's purchases by itself.</summary>
    void ObservePurchases();

    /// <param name="done">Gets a JSON object; null when nothing is known.</param>
    void GetConversionData(Action<string?> done);

    void SendEvent(string name, IReadOnlyDictionary<string, string> values);

    /// <param name="revenue">In US dollars.</param>
    void LogAdRevenue(string network, double revenue, IReadOnlyDictionary<string, string> values);
}
