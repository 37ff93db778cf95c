/*
 * Holds the price and kind of a bought item and reports them under one transaction id.
 * StoreIAPHandler calls Find before it grants the goods, since a bought offer can no longer be
 * found, and Send only afterwards, if the transaction is new. Find asks products, offers and skins
 * in turn and takes the first match.
 */
using Client.Ui;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using TallowmereSdk;

namespace Client.Services;

/// <summary>What the maker's books and the attribution service learn of a purchase.</summary>
sealed record PurchaseReport(SkuPricing Price, ProductType Kind)
{
    /// <summary>Null for an id that is neither a product nor an offer nor a skin.</summary>
    public static PurchaseReport? Find(string sku) =>
        Controllers.shopPurchaseController.GetOrderForItemId(sku) is { } order ? new(PriceBook.GetSkuPricing(order), ProductType.General)
        : Controllers.offersController.GetOfferWithMatchingSKU(sku) is { } offer ? new(PriceBook.GetSkuPricing(offer), ProductType.Bundle)
        : Controllers.autoClickController.GetAutoclickerWithItemId(sku) is { } skin ? new(PriceBook.GetSkuPricing(skin.itemId, skin.priceInCents), ProductType.General)
        : null;

    /// <summary>
    /// Without a known gateway nothing is sent at all, neither to the maker's books nor to the
    /// attribution service.
    /// </summary>
    public void Send(string transactionId)
    {
        if (GetGateway() is not { } gateway)
            return;
        TallowmereSDKEvents.LogPurchase(Price, Kind, transactionId, gateway);
        // Phones report the price that their store registered, other displays the one chosen in
        // PriceBook.
        var (amount, currency) = Platform.IsMobileDisplay() ? (Price.mobileLocalizedPrice, Price.mobileCurrencyCode) : (Price.chosenPrice, Price.currencyCode);
        // Skipped when there is no handler; the maker's books have their entry by then. A missing
        // currency is reported as USD.
        TenjinHandler.Instance?.LogPurchase(Price.sku ?? "", (double)amount, currency ?? "USD", transactionId);
    }

    /// <summary>
    /// Amazon is asked before Android, which would also match its apps. Desktop hardware counts as
    /// Steam.
    /// </summary>
    private static PaymentGateway? GetGateway() =>
        Platform.IsIOS() ? PaymentGateway.AppStore
        : Platform.bridge.IsAmazonApp() ? PaymentGateway.AmazonAppstore
        : Platform.IsAndroid() ? PaymentGateway.GooglePlay
        : Platform.IsDesktopHardware() ? PaymentGateway.Steam
        : null;
}
