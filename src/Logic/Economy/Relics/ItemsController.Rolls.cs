using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Logic.Economy;

/// <summary>
/// What a new relic is like. All draws but that of its picture come from a saved generator, so a reload brings the same
/// relics again.
/// </summary>
public sealed partial class ItemsController
{
    private const float ZonesPerLevel = 25;

    private static readonly string[] _itemTypes = ["sword", "amulet", "ring", "helm", "gloves"];

    /// <summary>The weights of one bonus, two, three and four.</summary>
    private static readonly uint[] _bonusCountWeights = [6, 5, 4, 3];

    public static IReadOnlyDictionary<uint, ItemRarity> rarities { get; } = new Dictionary<uint, ItemRarity>
    {
        [1] = new(0.5f, 5000, 0xDDDDDD, 0x696969, CTexts.common),
        [2] = new(0.75f, 2000, 0x1EFF00, 0x0E7100, UTexts.uncommon),
        [3] = new(1, 800, 0x0080FF, 0x0055AA, RTexts.rare),
        [4] = new(1.25f, 300, 0xB048F8, 0x8A09E1, ETexts.epic),
        [5] = new(1.5f, 100, 0x77FF77, 0x00CC00, FTexts.fabled),
        [6] = new(1.75f, 25, 0xBBBBFF, 0x6F6FFF, MTexts.mythical),
        [7] = new(2.2f, 8, 0xFFFF00, 0xDDDD00, LTexts.legendary),
        [8] = new(2.6f, 1, 0xFF00FF, 0xBF00BF, TTexts.transcendent),
    };

    private static readonly Dictionary<uint, uint> _rarityChances = rarities.ToDictionary(r => r.Key, r => r.Value.chance);

    /// <summary>Draws a new relic, which is not yet the player's.</summary>
    /// <param name="basedOnHighestZonePersist">
    /// Whether the relic's level follows the best zone ever instead of that of this ascension.
    /// </param>
    public ItemModel GetNextAscensionItem(bool basedOnHighestZonePersist)
    {
        var roller = _model.ascensionItemsRoller;
        var item = new ItemModel
        {
            level = basedOnHighestZonePersist ? RollLevel(roller) : GetLevel(Controllers.userDataController.GetHighestFinishedZone()),
            rarity = roller.WeightedChoice(_rarityChances),
        };
        uint bonuses = item.level == 1 ? 1 : roller.WeightedChoice(GetBonusCountChances(item.level));
        RollBonusTypes(item, bonuses, roller);
        RollPoints(item, bonuses, roller);
        item.type = _itemTypes[roller.Range(1, _itemTypes.Length) - 1];
        GenerateItemName(item);
        return item;
    }

    private static uint GetLevel(int zone) => (uint)Math.Max(1, MathF.Ceiling(zone / ZonesPerLevel));

    private static uint RollLevel(Random roller)
    {
        float highest = GetLevel(Controllers.userDataController.GetHighestFinishedZonePersist());
        return (uint)roller.Range((float)Math.Ceiling(0.75 * highest), highest);
    }

    /// <summary>Every bonus needs a point of the level.</summary>
    private static Dictionary<uint, uint> GetBonusCountChances(uint level) =>
        _bonusCountWeights.Take((int)Math.Min(level, ItemBonus.MAX)).Index().ToDictionary(w => (uint)w.Index + 1, w => w.Item);

    private static void RollBonusTypes(ItemModel item, uint bonuses, Random roller)
    {
        // Retired ancients can't be raised any more.
        var types = StaticData.GetAllData<ItemBonusTypeData>()
            .Where(type => StaticData.GetData<AncientData>(type.ancientId) is { nonTranscendent: false })
            .ToDictionary(type => type.id, _ => 1u);
        for (uint place = 1; place <= bonuses; place++)
        {
            uint type = roller.WeightedChoice(types);
            types.Remove(type);
            ItemBonus.Of(item, place).Type = type;
        }
    }

    /// <summary>Shares the level out among the bonuses, the first getting most.</summary>
    private static void RollPoints(ItemModel item, uint bonuses, Random roller)
    {
        uint left = item.level;
        uint[] shares = new uint[bonuses];
        for (uint i = 1; i < bonuses; i++)
        {
            shares[i] = roller.Range(1, left - bonuses + i);
            left -= shares[i];
        }
        shares[0] = left;
        Array.Sort(shares);
        Array.Reverse(shares);

        for (uint place = 1; place <= bonuses; place++)
        {
            var bonus = ItemBonus.Of(item, place);
            bonus.Points = shares[place - 1];
            bonus.Level = bonus.LevelFor(bonus.Points);
        }
    }

    public void GenerateImageId(ItemModel item)
    {
        if (item.imageId != 0)
            return;
        var images = GetImagesForItemType(item.type ?? "", item.rarity);
        item.imageId = images.Count == 0 ? 1 : images[Rnd.ToInteger(images.Count)].id;
    }

    public List<ItemImageData> GetImagesForItemType(string itemType, uint rarity) =>
    [
        .. StaticData.GetAllData<ItemImageData>()
            .Where(image => image.itemType == itemType && image.minRarity <= rarity && rarity <= image.maxRarity),
    ];
}
