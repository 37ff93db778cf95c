/*
 * Turns purchase notices into stored records and events. A finished purchase comes in through
 * LogTallowmereSDKPurchase, for Steam by way of OnLogSteamPurchase, and RecordPurchaseAsync stores
 * it before sending events, because they carry the dollar amount of the stored record. A canceled
 * one is only an event, with its price looked up by SKU. Both use GetPriceProperties, so their
 * price fields have the same names.
 */
using Engine.Scenes;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using TallowmereSdk;

namespace Client.Services;

/// <summary>What was bought for real money, or nearly. Purchases go to the maker's books first.</summary>
public static partial class AnalyticsHandler
{
    private static void OnIAPCanceled(string itemId, decimal price, string currency, long elapsedMs)
    {
        // Null if neither an offer nor an order has this SKU; the event then goes out without
        // price and elapsed time.
        var properties = GetPricePropertiesFromSku(itemId);
        if (properties != null)
            properties["elapsed_time"] = elapsedMs;
        SendEvent("purchase_canceled", properties, immediately: true);
    }

    private static Dictionary<string, object?>? GetPricePropertiesFromSku(string itemId)
    {
        // Offers are asked first, so an SKU known to both gets the price of the offer.
        if (Controllers.offersController.GetOfferWithMatchingSKU(itemId) is { } offer)
            return GetPriceProperties(PriceBook.GetSkuPricing(offer));
        return Controllers.shopPurchaseController.GetOrderForItemId(itemId) is { } order
            ? GetPriceProperties(PriceBook.GetSkuPricing(order))
            : null;
    }

    /// <summary>Phones have the prices of their store.</summary>
    private static Dictionary<string, object?> GetPriceProperties(SkuPricing price) => new()
    {
        ["sku"] = price.sku,
        ["amount"] = Platform.IsMobileDisplay() ? price.mobileLocalizedPrice : price.chosenPrice,
        ["currency"] = Platform.IsMobileDisplay() ? price.mobileCurrencyCode : price.currencyCode,
    };

    private static void LogTallowmereSDKPurchase(SkuPricing price, ProductType kind, string transactionId, PaymentGateway gateway)
    {
        // Callers are event handlers that do not await, so the task is handed to the current
        // stage.
        if (Tallowmere.IsInitialized)
            Stage.Current.Tasks.Forget(RecordPurchaseAsync(price, kind, transactionId, gateway));
    }

    private static void OnLogSteamPurchase(SkuPricing price, SteamPurchaseType type, string transactionId) =>
        LogTallowmereSDKPurchase(price, type == SteamPurchaseType.Offer ? ProductType.Bundle : ProductType.General, transactionId, PaymentGateway.Steam);

    private static async Task RecordPurchaseAsync(SkuPricing price, ProductType kind, string transactionId, PaymentGateway gateway)
    {
        bool isPhone = Platform.IsMobileDisplay();
        var purchase = await Tallowmere.Purchases.StoreAsync(new()
        {
            Sku = price.sku ?? "",
            Price = isPhone ? new(price.mobileLocalizedPrice, price.mobileCurrencyCode!) : new(price.chosenPrice, price.currencyCode!),
            TransactionId = transactionId,
            PaymentGateway = gateway,
            ProductType = kind,
            PriceLocalizationId = price.localizationId,
        });
        var properties = GetPriceProperties(price);
        // Null if StoreAsync returned no purchase; the key is there all the same.
        properties["amount_usd"] = purchase?.PriceUsd.Amount;
        // The count must already include this purchase: 1 sends both events, 2 sends only the one
        // below.
        if (Controllers.userDataController.HasExactCountOfPurchasesRegistered(1))
            SendEvent("first_purchase_completed", properties);
        SendEvent("in_app_purchase_completed", properties, immediately: true);
    }
}
