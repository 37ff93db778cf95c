/*
 * Reports faults in the tables behind relics. Check compares the first bonus types with a fixed
 * list of ancients, then tests the scaling and the name of every bonus type. Last it makes sure
 * that each item type finds a picture at each rarity from 1 to 8.
 */
using Logic.Content;

namespace ContentCheck.Rules;

internal static class RelicRules
{
    private static readonly string[] _types = ["sword", "amulet", "ring", "helm", "gloves"];

    /// <summary>The ancient that bonus type 1, 2 and so on strengthens.</summary>
    private static readonly uint[] _strengthened =
        [5, 19, 17, 22, 31, 30, 28, 27, 26, 25, 24, 23, 18, 16, 15, 14, 13, 12, 11, 10, 9, 8, 6, 4, 3, 29, 21, 20];

    public static void Check(Findings findings)
    {
        // Ids start at 1 and the array at 0: bonus 1 belongs to ancient 5 and bonus 28 to ancient
        // 20. A bonus without a record gives null and fails the comparison.
        for (uint id = 1; id <= _strengthened.Length; id++)
        {
            uint ancient = _strengthened[id - 1];
            var bonus = StaticData.GetData<ItemBonusTypeData>(id);
            findings.Require(bonus?.ancientId == ancient, "itemBonusTypes", id, $"this bonus belongs to ancient {ancient}.");
        }
        foreach (var bonus in StaticData.GetAllData<ItemBonusTypeData>())
        {
            findings.Require(bonus.scaling is "linear" or "quadratic" or "cubic", "itemBonusTypes", bonus.id,
                $"the scaling \"{bonus.scaling}\" does not exist; use linear, quadratic or cubic.");
            // The length is tested first, because reading the first letter of an empty name would
            // throw. Only the whole first word counts: "The Hunt" fails, "Theft" passes.
            findings.Require(bonus.name.Length > 0 && char.IsUpper(bonus.name[0]) && bonus.name.Split(' ')[0] is not ("Of" or "The" or "A" or "An"),
                "itemBonusTypes", bonus.id, "name must read well after \"Sword of\": with a capital, and without \"of\", \"the\" or \"a\".");
        }

        findings.Require(StaticData.Exists<ItemImageData>(1), "itemImages", 1, "relics without a picture of their own use this one; add it.");
        foreach (string type in _types)
        {
            foreach (uint rarity in ContentRules.Range(1, 8))
            {
                // Both ends of the range belong to it, so a picture with minRarity 3 and maxRarity
                // 5 serves 3, 4 and 5. A gap between two records of the same type shows up as
                // null.
                bool hasImage = StaticData.GetData<ItemImageData>(image =>
                    image.itemType == type && image.minRarity <= rarity && rarity <= image.maxRarity) != null;
                findings.Require(hasImage, "StaticData/itemImages.json", $"a {type} of rarity {rarity} has no picture; widen a minRarity or maxRarity.");
            }
        }
    }
}
