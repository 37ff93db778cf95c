using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Economy;

/// <summary>Relics. None can be found yet.</summary>
public sealed class ItemsController : BaseController
{
    public const int MAX_SLOTS = (int)ItemsModel.MAX_SLOTS;

    public ItemsController(ItemsModel itemsModel) { }

    public ItemModel? GetItemInSlot(int slotID) => null;
    public bool HasItemInSlot(int slotId) => false;
    public int GetSlotFromItem(uint itemUid) => -1;
    public bool IsEquipmentSlot(int slotID) => slotID is < 1 or > MAX_SLOTS ? throw new ArgumentException($"slotId has to be between 1 and {MAX_SLOTS}") : slotID <= GetNumEquipmentSlots();
    public bool IsItemEquipped(ItemModel item) => false;
    public uint GetNumEquipmentSlots() => 4;
    public int GetLength() => 0;
    public int GetSalvageLength() => -4;
    public uint GetHighestLevelItem() => 0;
    public bool HasNewItem() => false;
    public void MarkItemSeen(ItemModel item) { }
    public bool CanSeeItemsInGame() => false;
    public BigNumber GetAncientLevelsForBonusType(uint bonusTypeId) => 0;
    public void RecalculateStats() { }
    public void MigrateItem(ItemModel item) { }

    public long GetTotalSalvagePoints() => 0;
    public bool AddSalvagePoints(long pointsToAdd) => false;
    public bool DeductSalvagePoints(long pointsToDeduct) => false;
    public void SalvageAllJunk() { }
    public long GetJunkPileSalvagePoints() => 0;

    public int GetBonusItemZone() => -1;
    public ItemModel? OnGetAscensionItem() => null;
    public void BuyAscensionItems(int amount, bool dispatchPurchaseEvents) { }
    public uint[] GetMostRecentItemPurchases() => [];
    public void ClearItemPurchaseLog() { }
    public void OnAscend() { }

    public int AddItem(ItemModel? item) => -1;
    public int GetFreeSlot(bool unequippedOnly) => -1;
    public void MoveItem(uint itemUID, int targetSlotID) { }
    public ItemModel GetItem(uint uid) => throw new ArgumentException($"Item '{uid}' does not exist in inventory.");
    public int[] GetEquippedSlotIDs() => [1, 2, 3, 4];
    public int[] GetUnequippedSlotIDs() => [];
    public uint[] GetUnequippedSlotIDsAsUint() => [];
    public ItemModel[] GetEquippedItems() => [];
    public uint[] GetEquippedItemsUIDs() => [];
    public uint[] GetUnequippedItemUIDs() => [];
    public long GetSalvagePoints(ItemModel item) => 0;
    public void DeleteItem(uint uid) { }
    public long GetUnslottedSalvagePoints() => 0;
    public void MoveUnslottedItems() { }
    public ItemModel? GrantAscensionItem() => null;
    public ItemModel? GetNextAscensionItem(bool basedOnHighestZonePersist) => null;

    public string GenerateItemName(ItemModel item) => item.name ?? "";
    public void GenerateImageId(ItemModel item) { }
    public uint GetBonusType(ItemModel item, uint bonus) => 0;
    public uint GetDistribution(ItemModel item, uint bonus) => 0;
    public BigNumber GetBonusLevel(ItemModel item, uint bonus) => 0;
    public float GetItemRarityMultiplier(uint rarityId) => 0;
    public string GetItemRarityName(uint rarityId) => "";
    public uint GetItemRarityColor(uint rarityId) => 0;
    public uint GetItemRarityBGColor(uint rarityId) => 0;
    public string GetTooltipHeaderText(ItemModel item) => "";
    public string GetTooltipBodyText(ItemModel item) => "";
    public string GetLevelText(ItemModel item) => "";
    public string GetStatsText(ItemModel item) => "";
    public string GetBonusText(ItemModel itemModel, BigNumber currentItemLevels, BigNumber addedItemLevels, uint ancientId) => "";
}
