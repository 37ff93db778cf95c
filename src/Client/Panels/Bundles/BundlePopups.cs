using Client.Popups;
using Logic.Gameplay;
using Logic.Persistence;

namespace Client.Panels;

/// <summary>What is sold for real money. Without a store there is none of it.</summary>
static class BundlePopups
{
    public static void Register()
    {
        PopupAssets.RubyBundlePopupPrefab = () => Popup.CanBuyRubies ? RubyBundlePopupTemplate.Build() : null;
        PopupAssets.RubyPurchasePromptPopupPrefab = RubyPurchasePromptPopupTemplate.Build;
        PopupAssets.OfferPopup = () => Platform.inAppPurchases.IsActive() && Controllers.offersController.GetCurrentOffer() is { } offer
            ? OfferPopupTemplate.Build(offer)
            : null;
        // Some goods have no picture, such as a hired mercenary. Where there is nothing else, words must do.
        PopupAssets.OfferConfirmationPopupPrefab = () => OfferConfirmationPopupTemplate.Build() is { Children.Count: > 0 } goods ? goods : null;
        PopupAssets.UnifiedRubyExperiencePopup = UnifiedRubyExperiencePopupTemplate.Build;
    }
}
