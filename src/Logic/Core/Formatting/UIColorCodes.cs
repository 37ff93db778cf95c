/*
 * Holds text colours as "#RRGGBB" strings without an alpha part, one constant for each use. The
 * hex letters come in both cases, "#ffffff" beside "#FFFFFF", so a comparison of two codes has to
 * ignore case. Constants are copied into the code that uses them, so another assembly sees a
 * changed colour only after it is rebuilt. Several uses have equal values but are not linked, so a
 * change to one leaves the others as they are.
 */
namespace Logic.Core;

/// <summary>The colours of texts, by what the text says.</summary>
public static class UIColorCodes
{
    public const string ENTRY_UNAFFORDABLE = "#FF8844";
    public const string GLOBALHUD_GOLD_TOOLTIP_SUBTEXT = "#ffff00";
    public const string GLOBALHUD_RUBIES_TOOLTIP_SUBTEXT = "#FFB4FA";
    public const string GLOBALHUD_ENERGY_PLUS_ONE = "#66ffff";
    public const string GLOBALHUD_ENERGY_TIMER = "#FFE633";
    public const string GLOBALHUD_ENERGY_CLICK_TO_BUY = "#00FFFF";
    public const string GLOBALHUD_XP_COUNTER = "#00FF00";
    public const string ITEM_NAME = "#ffffff";
    public const string ITEM_DESCRIPTION = "#CCFF00";
    public const string ITEM_FLAVORTEXT = "#999999";
    public const string QUEST_NAME = "#ffffff";
    public const string QUEST_GOAL = "#FFFD7E";
    public const string QUEST_PROGRESS = "#55BB77";
    public const string SKILL_TREE_INFOBOX_RANK_MAXED = "#FFFFFF";
    public const string SKILL_TREE_ERROR_COLOR = "#FF0000";
    public const string SKILL_TREE_CURRENT_LEVEL_STATS_COLOR = "#31260A";
    public const string SKILL_TREE_NEXT_LEVEL_STATS_COLOR = "#51960A";
    /// <summary>
    /// Equal to SKILL_TREE_NEXT_LEVEL_STATS_COLOR; change both if a changed number is to match the
    /// text of the next level.
    /// </summary>
    public const string SKILL_TREE_STAT_CHANGED_NUMBER_COLOR = "#51960A";
    public const string ACTION_BAR_HEALTH_NUMBERS = "#FF1919";
    public const string ACTION_BAR_POWER_NUMBERS = "#0288FF";
    public const string ACTION_BUTTON_WARNING = "#FF6600";
    public const string BUFF_REMAINING_TIME = "#FFE633";
    /// <summary>
    /// Equal to ACTION_BAR_POWER_NUMBERS, so power has one colour in both places as long as the two
    /// change together.
    /// </summary>
    public const string SKILL_RANK_POWER_COST = "#0288FF";
    public const string SKILL_RANK_POWER_COST_NUMBER = "#FFE633";
    public const string ITEM_DETAILED_TYPE = "#F5F5F5";
    public const string ITEM_DETAILED_STATS = "#00F462";
    public const string ITEM_DETAILED_FLAVOR = "#FFCC66";
    public const string ITEM_DETAILED_DESCRIPTION = "#00E15A";
    public const string ITEM_DETAILED_POSITIVE = "#339933";
    public const string ITEM_DETAILED_NEGATIVE = "#FF3300";
    public const string ITEM_DETAILED_WEAPON_STATS = "#FF9933";
    public const string ITEM_SET_NAME = "#DD9966";
    public const string ITEM_SET_ITEMS_MISSING = "#666666";
    public const string ITEM_SET_ITEMS_OWNED = "#BBEECC";
    public const string ITEM_SET_STATS_UNEQUIPPED = "#666666";
    /// <summary>
    /// Equal to ITEM_DETAILED_STATS, while the unequipped stats share their grey with the missing
    /// items of a set.
    /// </summary>
    public const string ITEM_SET_STATS_EQUIPPED = "#00F462";
    /// <summary>
    /// Equal to ITEM_NAME, so a common item looks the same whichever of the two colours its name.
    /// </summary>
    public const string ITEM_RARITY_COMMON = "#ffffff";
    public const string ITEM_RARITY_UNCOMMON = "#1eff00";
    public const string ITEM_RARITY_RARE = "#0080ff";
    public const string ITEM_RARITY_EPIC = "#b048f8";
    public const string ITEM_RARITY_LEGENDARY = "#ffff00";
    public const string CHAT_SYSTEM_MESSAGE = "#ffff00";
    public const string CHAT_PRIVATE_MESSAGE = "#0066ff";
    public const string AUTOZARARID_INFO_TEXT = "#00fff9";
    public const string DESCRIPTION_SALES_COLOR = "#111111";
    public const string REGULAR_SALES_COLOR = "#3300FF";
    public const string HALLOWEEN_SALES_COLOR = "#FF6600";
    public const string CHRISTMAS_SALES_COLOR = "#22DD22";
}
