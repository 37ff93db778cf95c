/*
 * Keys by which products of the in-app store are found. ShopPurchaseController has RUBIES in its
 * goods table and tries an id that is in neither of its tables as an autoclicker skin. Letter case
 * counts in those tables.
 */
namespace Logic.Economy;

/// <summary>Products of the in-app store.</summary>
public static class IAPItemIds
{
    public const string HALLOWEEN_AUTOZARARID_ID = "autoclickerHalloween";
    public const string THANKSGIVING_AUTOZARARID_ID = "autoclickerThanksgiving";
    public const string YULBRIGHT_PRESENT_AUTOZARARID_ID = "autoclickerYulbrightPresent";
    public const string YULBRIGHT_PURCHASABLE_AUTOZARARID_ID = "autoclickerYulbrightPurchased";
    public const string WEMBLE_AND_PLIMSY_AUTOZARARID_ID = "autoclickerWemble";
    public const string UNICORN_AUTOZARARID_ID = "autoclickerUnicorn";
    public const string WHELPLING_AUTOZARARID_ID = "autoclickerWhelpling";
    public const string RUBIES = "ruby";
    public const string AUTOTAPPER = "autotapper";
}
