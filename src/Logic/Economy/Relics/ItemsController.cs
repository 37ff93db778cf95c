using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>
/// Relics. Those in the equipment slots, the first four, raise ancients; all others lie in the junk pile until they
/// are salvaged.
/// </summary>
public sealed partial class ItemsController : BaseController
{
    public const int MAX_SLOTS = (int)ItemsModel.MAX_SLOTS;

    private readonly ItemsModel _model;

    public ItemsController(ItemsModel itemsModel)
    {
        _model = itemsModel;
        _levelTotals = new BigNumber[StaticData.GetHighestID<ItemBonusTypeData>() + 1];
    }

    public int GetLength() => _model.items.Count;

    /// <summary>How many relics there are beyond those that can be equipped; below 0 when there are fewer.</summary>
    public int GetSalvageLength() => GetLength() - (int)_model.equipmentSlots;

    /// <exception cref="ArgumentException">The player has no such relic.</exception>
    public ItemModel GetItem(uint uid) => _model.items.TryGetValue(uid, out var item)
        ? item
        : throw new ArgumentException($"Item '{uid}' does not exist in inventory.");

    public uint GetHighestLevelItem() => _model.items.Values.Select(item => item.level).DefaultIfEmpty().Max();

    public bool HasNewItem()
    {
        foreach (var item in _model.items.Values)
        {
            if (item.isNew)
                return true;
        }
        return false;
    }

    public void MarkItemSeen(ItemModel item)
    {
        if (!item.isNew)
            return;
        item.isNew = false;
        ItemEvents.ItemNoLongerNew(item);
    }

    public bool CanSeeItemsInGame()
    {
        double ascensions = Controllers.userDataController.GetNumAscensionsThisTranscension();
        return GetLength() > 0 || ascensions >= 2 || ascensions == 1 && GetBonusItemZone() == NoZone;
    }
}
