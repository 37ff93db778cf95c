namespace Client.Services;

/// <summary>Whom the store tells about purchases.</summary>
public interface IStoreListener
{
    void OnInitialized();
    void OnInitializeFailed(string reason, string message);

    /// <summary>The player has paid.</summary>
    /// <param name="transactionId">The store's own for this purchase, the same each time it is reported.</param>
    /// <returns>True closes the purchase. Otherwise the store reports it again with the next start.</returns>
    bool ProcessPurchase(string productId, string transactionId);

    void OnPurchaseFailed(string productId, PurchaseFailureReason reason);
}
