namespace Client.Services;

/// <summary>The store that sells for real money.</summary>
public interface IStoreKit
{
    bool IsThere { get; }

    /// <summary>What the store has of the products it was asked for.</summary>
    IReadOnlyList<StoreProduct> Products { get; }

    void Initialize(IReadOnlyList<string> productIds, IStoreListener listener);

    /// <summary>Asks the player for the money. The listener hears how it ended, perhaps in a later run only.</summary>
    void Buy(string productId);
}
