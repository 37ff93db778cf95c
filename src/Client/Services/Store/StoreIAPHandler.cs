using System.Diagnostics;
using Client.Popups;
using Logic.Content;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.Services;

/// <summary>
/// Sells for real money through the store. The store closes a purchase only when its goods are in the written save;
/// until then it reports the purchase again with each start.
/// </summary>
public sealed class StoreIAPHandler : IInAppPurchaseHandler, IStoreListener
{
    private readonly Stopwatch _sw = new();
    private bool _initialized;

    /// <summary>Registers the products once it is known which ones there are.</summary>
    public static void Start()
    {
        if (Kits.Store.IsThere && Platform.CanConnectToPlatformServices())
            Controllers.AddInitListener(new StoreIAPHandler().OnControllersInitialized, true);
    }

    /// <summary>Null for what the store doesn't sell.</summary>
    public static StoreProduct? GetProduct(string? itemId) =>
        Kits.Store.Products.FirstOrDefault(product => product.Id == itemId && product.IsEnabled);

    public bool IsActive() => _initialized;
    public bool CanPurchaseAutoclickers() => false;

    public string GetPriceString(uint itemId)
    {
        var order = StaticData.GetData<OrderData>(itemId)!;
        return GetProduct(order.itemId)?.PriceText
            ?? $"{MiscTexts.dollarSign}{order.priceUsdCents / 100}.{order.priceUsdCents % 100:00}";
    }

    public void BeginPurchase(string itemId)
    {
        // Whoever can't save would lose what was paid.
        if (!_initialized || !Controllers.offersController.BeginPurchase(itemId))
        {
            Popup.ShowMessage(CTexts.cannot_complete_purchase_at_this_time);
            return;
        }
        Trace("Initializing purchases...");
        _sw.Restart();
        Kits.Store.Buy(itemId);
    }

    public void OnInitialized()
    {
        _initialized = true;
        Platform.SetInAppPurchaseHandler(this);
        Trace("IAP initialization successful");
        foreach (var product in Kits.Store.Products)
        {
            Trace($"Registered product: {product.Id} : {product.Title} -> {product.PriceText}");
            // Other displays have a service of their own for prices.
            if (Platform.IsMobileDisplay())
                PriceBook.RegisterMobileLocalizedPrice(product.Id, product.Price, product.Currency);
        }
    }

    public void OnInitializeFailed(string reason, string message) => Trace($"IAP initialization failed: {reason}, message={message}");

    public bool ProcessPurchase(string productId, string transactionId)
    {
        _sw.Stop();
        Trace("IAP successful!");
        bool isNew = !Controllers.shopPurchaseController.WasGranted(transactionId);
        // Once it is bought, an offer is no longer among those that can be found.
        var price = PurchaseReport.Find(productId);
        if (!Controllers.shopPurchaseController.ProcessInAppPurchaseReward(productId, transactionId))
            return false;
        if (isNew)
            price?.Send(transactionId);
        return true;
    }

    public void OnPurchaseFailed(string productId, PurchaseFailureReason reason)
    {
        _sw.Stop();
        // Without an answer the player may have paid all the same, and the store reports it later.
        if (reason is not (PurchaseFailureReason.TimedOut or PurchaseFailureReason.Unknown))
        {
            Controllers.offersController.EndPurchase(productId);
            SaveManager.Save(false); // A game that is killed now would give these goods for an older payment of the same product.
        }
        if (reason == PurchaseFailureReason.UserCancelled)
        {
            var product = GetProduct(productId);
            GameEvents.IAPCanceled(productId, product?.Price ?? 0, product?.Currency ?? "", _sw.ElapsedMilliseconds);
        }
        else
            Popup.ShowMessage(PTexts.purchase_failed_please_try_again_later);
    }

    private void OnControllersInitialized()
    {
        Controllers.RemoveInitListener(OnControllersInitialized);
        if (Controllers.offersController.AreOfferSKUsLoaded())
            InitializePurchses();
        else
            GameEvents.OfferSKUsLoaded += OnOfferSKUsLoaded;
    }

    private void OnOfferSKUsLoaded()
    {
        GameEvents.OfferSKUsLoaded -= OnOfferSKUsLoaded;
        InitializePurchses();
    }

    private void InitializePurchses()
    {
        var offers = Controllers.offersController;
        string[] productIds =
        [
            .. StaticData.GetAllData<OrderData>().Select(order => order.itemId),
            .. Controllers.autoClickController.GetSkinsForMoney().Select(skin => skin.itemId),
            .. offers.GetAvailableSKUs(),
            .. offers.GetLoadedOffers().Select(offer => offer.sku!), // Those in the save are there also when the list could not be loaded.
        ];
        Trace("registering products " + string.Join(", ", productIds));
        Kits.Store.Initialize([.. productIds.Distinct()], this);
    }

    private static void Trace(string message) => Log.Write("[StoreIAPHandler]:: " + message);
}
