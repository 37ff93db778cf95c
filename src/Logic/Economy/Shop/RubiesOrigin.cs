/*
 * Tells listeners the source of a gain; with None, AddRubies does not raise
 * RubyAmountChangedWithOrigin.
 */
namespace Logic.Economy;

/// <summary>Where rubies came from.</summary>
public enum RubiesOrigin
{
    None,
    MainAds,
    OfferAds,
    Console,
    Coupons,
    Achievement,
    Transcension,
    ChristmasGiftMobile,
    ChristmasGiftDesktop,
    Clickables,
    Raids,
    Quests,
    ShopPurchase,
    OfferPurchase,
}
