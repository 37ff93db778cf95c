using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>
/// What real money has bought: rubies and autoclickers from the store, and offers. The goods and the store's number for
/// the purchase go into the same save, so a purchase that the store reports twice is granted once.
/// </summary>
public sealed partial class ShopPurchaseController
{
    private const int MostInOffer = 1000;
    private const int MostCurrencyInOffer = 1_000_000;

    private readonly Dictionary<string, int> _goodsOfLastOffer = [];

    public OrderData? GetOrderForItemId(string itemId) => StaticData.GetData<OrderData>(order => order.itemId == itemId);

    public string GetPriceString(uint itemId) =>
        StaticData.GetData<OrderData>(itemId) is { } order ? PriceBook.GetPriceString(order) ?? "" : "";

    /// <summary>How many of each good the last offer has brought, without what was paid out.</summary>
    public IReadOnlyDictionary<string, int> GetGoodsOfLastOffer() => _goodsOfLastOffer;

    /// <summary>Whether the store reports a purchase once more whose goods the player has.</summary>
    public bool WasGranted(string transactionId) => Save.purchaseHashes.ContainsKey(transactionId);

    /// <summary>Grants what the store has sold.</summary>
    /// <param name="transactionId">The store's own for this purchase; empty for a store that keeps none.</param>
    /// <returns>
    /// True when the goods are in the written save, and the store may close the purchase. Otherwise it has to report it
    /// again later.
    /// </returns>
    public bool ProcessInAppPurchaseReward(string itemID, string transactionId = "")
    {
        if (!WasGranted(transactionId))
        {
            Controllers.ClearSessionPurchaseHistory();
            var result = GrantPurchase(itemID);
            if (!result.itemConsumed)
            {
                Log.Write($"Nobody knows what was bought as '{itemID}'.");
                return false;
            }
            if (transactionId != "")
                Save.purchaseHashes[transactionId] = true;
            if (result.isIAP)
                AnnounceMoneyPurchase(result);
            else
                AnnounceRubyPurchase(result, GetItemRubyCost(itemID));
        }
        return SaveManager.SaveAndWait().status == SaveDataResult.SUCCESS;
    }

    private PurchaseResult GrantPurchase(string itemId)
    {
        var result = FindSkin(itemId) is { } skin ? SellSkin(skin) : ConsumeItem(itemId, 1, true);
        if (!result.itemConsumed)
            result = HandleIAPForOrders(itemId);
        return result.itemConsumed ? result : HandleOfferFromServer(itemId);
    }

    private static void AnnounceMoneyPurchase(PurchaseResult result)
    {
        if (Controllers.userDataController.GetTotalInAppPurchases() == 0)
            GameEvents.FirstIAPCompleted(result.itemId, result.numPurchased);
        Controllers.userDataController.RecordInAppPurchase(result.itemId);
        // Whoever shows or reports the purchase still has to find the offer.
        GameEvents.PurchasedItemWithMoney(result.itemId, result.numPurchased);
        Controllers.offersController.EndPurchase(result.itemId);
        AudioEvents.PlaySFX(SoundIds.LevelUp);
    }

    /// <summary>An autoclicker comes with a skin that is bought for money.</summary>
    private static PurchaseResult SellSkin(AutoZararidSkinData skin)
    {
        GrantReward(skin.itemId, 1);
        Controllers.autoClickController.AddIAPAutoclickers(1);
        GameEvents.RevenueEarned(skin.priceInCents / 100.0);
        return new(skin.itemId) { itemConsumed = true, isIAP = true };
    }

    private static PurchaseResult HandleIAPForOrders(string itemId)
    {
        var result = new PurchaseResult(itemId);
        if (Controllers.shopPurchaseController.GetOrderForItemId(itemId) is not { } order)
            return result;

        switch (order.purchaseType)
        {
            case IAPItemIds.RUBIES:
                Controllers.rubiesController.AddRubies(order.credits, RubiesOrigin.ShopPurchase);
                break;
            case IAPItemIds.AUTOTAPPER:
                Controllers.autoClickController.AddIAPAutoclickers(1);
                break;
        }
        Controllers.tracker.LogRevenue(order.priceUsdCents, itemId);
        GameEvents.RevenueEarned(order.priceUsdCents / 100.0);
        result.itemConsumed = result.isIAP = true;
        return result;
    }

    private PurchaseResult HandleOfferFromServer(string itemId)
    {
        var result = new PurchaseResult(itemId);
        if (Controllers.offersController.GetOfferWithMatchingSKU(itemId) is not { } offer)
            return result;

        _goodsOfLastOffer.Clear();
        foreach (var (reward, amount) in offer.rewards)
            _goodsOfLastOffer[reward] = GrantReward(reward, (int)Math.Round(amount));
        GameEvents.RevenueEarned(offer.price / 100.0);
        Controllers.offersController.LogOfferPurchased(offer.id ?? "");
        // By the time the store answers, another offer can be the current one.
        if (Controllers.offersController.GetCurrentOffer()?.id == offer.id)
            Controllers.offersController.ClearCurrentOffer();
        result.itemConsumed = result.isIAP = true;
        return result;
    }

    /// <summary>What has become of no use since the offer was made is paid out in rubies.</summary>
    /// <returns>How many were granted.</returns>
    private static int GrantReward(string itemId, int amount)
    {
        int useful = Math.Min(amount, Math.Max(0, GetRoomFor(itemId)));
        if (useful > 0)
            ConsumeItem(itemId, useful, false);
        if (useful < amount)
            Controllers.rubiesController.PurchaseRubies((amount - useful) * GetWorth(itemId), RubiesOrigin.OfferPurchase);
        return useful;
    }

    private static long GetWorth(string itemId) => FindSkin(itemId)?.mobileRubyPrice ?? _rubyCosts.GetValueOrDefault(itemId);

    /// <summary>What offers may hold.</summary>
    public static IEnumerable<string> OfferItems => _goods.Keys.Concat(AutoZararidSkinData.ForSale.Select(skin => skin.itemId));

    /// <summary>Whether all that an offer promises can be given. It comes from a server, which can be wrong.</summary>
    public static bool CanGrant(OfferModel offer) => offer.rewards.Count > 0 && offer.rewards.All(reward =>
    {
        bool isCurrency = reward.Key is IAPItemIds.RUBIES or RubyItemIds.HERO_SOUL_X_1;
        return OfferItems.Contains(reward.Key)
            && double.IsInteger(reward.Value) && reward.Value >= 1
            && reward.Value <= (isCurrency ? MostCurrencyInOffer : MostInOffer);
    });
}
