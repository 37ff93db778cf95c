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

    /// <summary>
    /// The purchase has ended without goods. One that timed out, or failed for an unknown reason, can still be reported as paid.
    /// </summary>
    void OnPurchaseFailed(string productId, PurchaseFailureReason reason);
}
