using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Economy;

/// <summary>What the shop sells and grants. It is closed for now.</summary>
public sealed class ShopPurchaseController : BaseController
{
    public long GetItemRubyCost(string itemId) => 0;
    public bool CanAffordItem(string itemId) => false;
    public bool PurchaseItem(string itemID, bool save) => false;
    public void ProcessInAppPurchaseReward(string itemID) { }
    public OrderData? GetOrderForItemId(string itemId) => StaticData.GetData<OrderData>(order => order.itemId == itemId);
    public string GetPriceString(uint itemId) => "";
    public int GetOfflineGoldMultiplier() => 2;
    public bool BuyOfflineGoldMultiplier(BigNumber goldAmount) => false;
}
