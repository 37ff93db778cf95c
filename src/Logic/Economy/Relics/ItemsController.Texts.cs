using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Logic.Economy;

/// <summary>What the player reads about a relic.</summary>
public sealed partial class ItemsController
{
    // A rarity that does not exist answers 0 or nothing.

    public float GetItemRarityMultiplier(uint rarityId) => rarities.GetValueOrDefault(rarityId).multiplier;
    public uint GetItemRarityColor(uint rarityId) => rarities.GetValueOrDefault(rarityId).color;
    public uint GetItemRarityBGColor(uint rarityId) => rarities.GetValueOrDefault(rarityId).bgColor;
    public string GetItemRarityName(uint rarityId) => rarities.TryGetValue(rarityId, out var rarity) ? rarity.name : "";

    /// <summary>Names the relic, in the language of the moment, after its picture and its strongest bonus.</summary>
    public string GenerateItemName(ItemModel item)
    {
        GenerateImageId(item);
        string thing = StringFuncs.Localize(StaticData.GetData<ItemImageData>(item.imageId)?.name ?? "");
        string bonus = UCaseFirst(StringFuncs.Localize(StaticData.GetData<ItemBonusTypeData>(item.bonusType1)?.name ?? ""));
        // Translators may put thing and bonus the other way round.
        item.name = MiscTexts.s_of_s.Localize(thing, bonus).Replace("%1$s", thing).Replace("%2$s", bonus);
        return item.name;
    }

    public string UCaseFirst(string value) => value == "" ? "" : char.ToUpperInvariant(value[0]) + value[1..];

    public string GetTooltipHeaderText(ItemModel item) =>
        TextManager.Colorize(GenerateItemName(item), GetItemRarityColor(item.rarity));

    public string GetTooltipBodyText(ItemModel item) => GetLevelText(item) + GetStatsText(item);
    public string GetLevelText(ItemModel item) => GetLevelText(item.rarity, item.level);

    private string GetLevelText(uint rarity, uint level) =>
        $"{GetItemRarityName(rarity)}\n{LTexts.level_s.Localize(level)}\n\n";

    public string GetStatsText(ItemModel item)
    {
        List<string> lines = [];
        for (uint place = 1; place <= ItemBonus.MAX; place++)
        {
            var bonus = ItemBonus.Of(item, place);
            if (!bonus.IsEmpty)
                lines.Add(GetBonusText(item, bonus.Level, 0, GetAncientId(bonus.Type)));
        }
        return string.Join("\n\n", lines);
    }

    /// <summary>The levels of an ancient, and below what they do for the player.</summary>
    public string GetBonusText(ItemModel itemModel, BigNumber currentItemLevels, BigNumber addedItemLevels, uint ancientId)
    {
        if (StaticData.GetData<AncientData>(ancientId) is not { } ancient)
            return "";

        var levels = currentItemLevels + addedItemLevels;
        // A relic in the junk pile shows what it would add.
        bool isAtWork = GetSlotFromItem(itemModel.uid) <= _model.equipmentSlots;
        string effect = isAtWork
            ? Controllers.ancientsController.GetAncientBonusForItemLevels(ancientId, currentItemLevels, addedItemLevels)
            : Controllers.ancientsController.GetAncientBonusForItemLevels(ancientId, 0, levels);
        return PTexts.plus_s_levels_to_s.Localize(levels.ToFixed(2), StringFuncs.Localize(ancient.name)) + "\n"
            + TextManager.Colorize($" ({effect})", 0xAAAAAA);
    }

    private static uint GetAncientId(uint bonusType) => StaticData.GetData<ItemBonusTypeData>(bonusType)?.ancientId ?? 0;
}
