/*
 * One purchase in PurchaseHistoryModel; the price is in US cents, so 499 means $4.99.
 */
using Logic.Core;

namespace Logic.Saves;

public sealed class PurchaseModel : Model
{
    [Saved] public uint priceUsdCents;
    [Saved] public long timeOfPurchase;
    [Saved] public string? id;
    [Saved] public string? sku;
}
