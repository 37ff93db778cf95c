namespace Logic.Saves;

/// <summary>The relics by uid, and which slot holds which of them.</summary>
public sealed class ItemsModel : DynamicCollectionContainerModel
{
    public const uint MAX_SLOTS = 200;

    [Saved] public bool gotAscensionItem;
    [Saved] public uint equipmentSlots = 4;
    [Saved] public Random ascensionItemsRoller = new();
    [Saved] public Random guildItemsRoller = new();
    [Saved] public Random bonusZoneRoller = new();
    [Saved] public long salvagePoints;
    [Saved] public Dictionary<uint, ItemModel> items = [];
    [Saved] public Dictionary<int, uint> slots = [];
}
