/*
 * Has no products, and tells the listener of the failure before `Initialize` returns.
 */
namespace Client.Services;

sealed class NoStore : IStoreKit
{
    public bool IsThere => false;
    public IReadOnlyList<StoreProduct> Products => [];

    public void Initialize(IReadOnlyList<string> productIds, IStoreListener listener) => listener.OnInitializeFailed("PurchasingUnavailable", "There is no store.");
    public void Buy(string productId) { }
}
