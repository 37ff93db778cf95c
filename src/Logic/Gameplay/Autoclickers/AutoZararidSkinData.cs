/*
 * Holds the fixed table of skins, from which the controller finds them by id or by shop item. Only
 * the purchasable flag of a row decides whether it has prices and appears in ForSale. The desktop
 * store is reached in two steps: itemId gives the add-on number of the current deployment, and
 * that number gives the link, so a skin without an add-on number has an empty link.
 */
using Logic.Content;
using Logic.Core;
using Logic.Economy;
using Logic.Texts;

namespace Logic.Gameplay;

/// <summary>A look for autoclickers, and how to come by it.</summary>
/// <param name="itemId">The shop's name for the skin; empty when no shop has it.</param>
/// <param name="inventoryFrame">The skin's picture.</param>
public sealed record AutoZararidSkinData(
    uint id, string itemId, GameText name, GameText acquisitionMethod, uint inventoryFrame)
{
    /// <summary>
    /// Lookups take the first match, so each id should occur once. The last number of a row is the
    /// picture and does not follow the order of rows: 5 is followed by 7, and 6 belongs to the last
    /// row. An item id alone does not put a skin up for sale; the snowman has one but is not marked
    /// purchasable.
    /// </summary>
    public static readonly AutoZararidSkinData[] All =
    [
        new(AutoclickerSkinIds.DEFAULT_AUTOZARARID_ID, "",
            ATexts.auto_zararid_default, TTexts.the_default_auto_zararid_skin, 1),
        new(AutoclickerSkinIds.HALLOWEEN_AUTOZARARID_ID, IAPItemIds.HALLOWEEN_AUTOZARARID_ID,
            ZTexts.zombie_auto_zararid, ATexts.acquired_through_zombie_auto_zararid_dlc_on_steam, 2) { purchasable = true },
        new(AutoclickerSkinIds.THANKSGIVING_AUTOZARARID_ID, IAPItemIds.THANKSGIVING_AUTOZARARID_ID,
            TTexts.turkey_auto_zararid, ATexts.acquired_through_turkey_auto_clucker_dlc_on_steam, 3) { purchasable = true },
        new(AutoclickerSkinIds.YULBRIGHT_PRESENT_AUTOZARARID_ID, IAPItemIds.YULBRIGHT_PRESENT_AUTOZARARID_ID,
            STexts.snowman_auto_zararid, ATexts.acquired_from_present_during_the_merry_yulbright_event, 4),
        new(AutoclickerSkinIds.YULBRIGHT_PURCHASABLE_AUTOZARARID_ID, IAPItemIds.YULBRIGHT_PURCHASABLE_AUTOZARARID_ID,
            RTexts.red_nosed_hartwhisk, ATexts.acquired_through_red_nose_hartwhisk_dlc_on_steam, 5) { purchasable = true },
        new(AutoclickerSkinIds.WEMBLE_AND_PLIMSY_AUTOZARARID_ID, IAPItemIds.WEMBLE_AND_PLIMSY_AUTOZARARID_ID,
            BTexts.boxy_and_plimsy_auto_zararid, ATexts.acquired_through_boxy_and_plimsy_auto_zararid_dlc_on_steam, 7) { purchasable = true },
        new(AutoclickerSkinIds.UNICORN_AUTOZARARID_ID, IAPItemIds.UNICORN_AUTOZARARID_ID,
            UTexts.unicorn_auto_zararid, ATexts.acquired_through_unicorn_auto_clucker_dlc_on_steam, 8) { purchasable = true },
        new(AutoclickerSkinIds.WHELPLING_AUTOZARARID_ID, IAPItemIds.WHELPLING_AUTOZARARID_ID,
            WTexts.whelpling_auto_zararid, ATexts.acquired_through_whelpling_auto_clucker_dlc_on_steam, 9) { purchasable = true },
        new(AutoclickerSkinIds.GALLOW_AUTOZARARID_ID, "",
            OTexts.gallow_auto_zararid, ATexts.a_special_skin_from_gallowmarch, 6),
    ];

    /// <summary>
    /// Filters the table anew each time it is enumerated.
    /// </summary>
    internal static IEnumerable<AutoZararidSkinData> ForSale => All.Where(skin => skin.purchasable);

    /// <summary>
    /// Can be set only inside this record, which keeps the choice of what is for sale in the table
    /// above.
    /// </summary>
    public bool purchasable { get; private init; }
    public bool onMobile => true;
    /// <summary>
    /// GetAvailableAutoclickerSkins drops a skin for which this is false; lookups by id or item and
    /// ForSale do not ask.
    /// </summary>
    public bool enabled => true;
    /// <summary>
    /// A price of 0 means that the skin is not for sale, not that it is free. The others cost 999
    /// cents, that is 9.99.
    /// </summary>
    public uint priceInCents => purchasable ? 999u : 0;
    /// <summary>
    /// Follows the same flag as the price in money, so a skin has both prices or neither.
    /// </summary>
    public uint mobileRubyPrice => purchasable ? 1500u : 0;

    /// <summary>The skin's number among the desktop store's add-ons, 0 without one.</summary>
    public uint steamLicenseId => Deployment.Current.DesktopStoreAddOns.GetValueOrDefault(itemId);

    /// <summary>The skin's page in the desktop store; empty without one.</summary>
    public string purchaseLink =>
        steamLicenseId == 0 || URLs.STEAM_IAP_URL.Length == 0 ? "" : $"{URLs.STEAM_IAP_URL}app/{steamLicenseId}";
}
