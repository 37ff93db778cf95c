/*
 * Records purchases and used coupons in the player's save. RecordInAppPurchase raises the total,
 * then asks Describe for a history entry. The total and the history can therefore differ, and
 * neither is worked out from the other.
 */
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>What the player bought for real money, and coupons.</summary>
public sealed partial class UserDataController
{
    public bool HasUsedCoupon(string code) => _userData.couponsUsed.Contains(code);
    public void LogCouponRedeemed(string code) => _userData.couponsUsed.Add(code);

    public int GetTotalInAppPurchases() => _userData.totalInAppPurchases;
    public bool HasExactCountOfPurchasesRegistered(int number) => number == _userData.totalInAppPurchases;

    public PurchaseModel[] GetPurchaseHistory() => [.. _userData.purchaseHistory.purchases];

    public void RecordInAppPurchase(string itemId)
    {
        // Counted and timed before the lookup, so an item that is neither offer nor order still
        // counts but gets no history entry.
        _userData.totalInAppPurchases++;
        _userData.lastPurchaseTime = Now;
        if (Describe(itemId) is not { } purchase)
            return;
        purchase.timeOfPurchase = Now;
        _userData.purchaseHistory.purchases.Add(purchase);
    }

    private static PurchaseModel? Describe(string itemId)
    {
        // Offers come first: an id that matches both an offer and an order is recorded as the
        // offer.
        if (Controllers.offersController.GetOfferWithMatchingSKU(itemId) is { } offer)
            return new() { id = offer.id, sku = offer.sku, priceUsdCents = offer.price };
        if (Controllers.shopPurchaseController.GetOrderForItemId(itemId) is { } order)
            return new() { id = "ruby" + order.id, sku = order.itemId, priceUsdCents = order.priceUsdCents };
        return null;
    }

    /// <summary>
    /// Drops each entry with this sku, but leaves totalInAppPurchases alone.
    /// </summary>
    public void RemoveFromPurchaseHistory(string sku) =>
        _userData.purchaseHistory.purchases.RemoveAll(purchase => purchase.sku == sku);

    /// <summary>
    /// An id without a record counts as 0, so its first call stores 1.
    /// </summary>
    public void IncrementPurchaseRecord(string id) =>
        _userData.purchaseRecord[id] = _userData.purchaseRecord.GetValueOrDefault(id) + 1;
}
