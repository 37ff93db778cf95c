/*
 * Finds the static data of shop items by id or internal name, in an array read once at
 * construction, and builds their descriptions. The GetItemDescription overloads look the item up
 * first and pass it on, so an unknown id or name ends as a null text.
 */
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;

namespace Logic.Economy;

/// <summary>The goods of the ruby shop as the player reads about them.</summary>
public sealed class PremiumItems : BaseController
{
    /// <summary>
    /// Ids in the static data, by which GetItemDescription chooses how to work out the amount.
    /// </summary>
    private const uint QuickAscension = 4;
    private const uint Timelapse = 8;
    private const int AmountColor = 0x0066FF;

    private readonly PremiumItemData[] _items = StaticData.GetAllData<PremiumItemData>();

    public PremiumItemData? GetPremiumItemById(uint id) => Array.Find(_items, item => item.id == id);

    /// <param name="internalName">In any letter case.</param>
    public PremiumItemData? GetPremiumItemByInternalName(string? internalName) => string.IsNullOrEmpty(internalName)
        ? null
        : Array.Find(_items, item => item.internalName.Equals(internalName, StringComparison.OrdinalIgnoreCase));

    public PremiumItemData? GetTimelapseItem() => GetPremiumItemById(Timelapse);

    /// <summary>The description, with what the item would bring now where that varies.</summary>
    public string? GetItemDescription(PremiumItemData? item)
    {
        if (item is null)
            return null;
        string text = StringFuncs.Localize(item.description);
        BigNumber? amount = item.id switch
        {
            Timelapse => Controllers.userDataController.GetPurchaseGoldAmount(8, false, false),
            QuickAscension => Controllers.heroSoulsController.GetPurchaseAscensionHeroSouls(true),
            _ => null,
        };
        // Only an item with an amount gets its %1% replaced, by the shortened and coloured number;
        // any other text stays as localized.
        return amount is { } value ? text.Replace("%1%", TextManager.Colorize(NumericFuncs.Shorten(value), AmountColor)) : text;
    }

    public string? GetItemDescription(uint id) => GetItemDescription(GetPremiumItemById(id));
    public string? GetItemDescription(string internalName) => GetItemDescription(GetPremiumItemByInternalName(internalName));
}
