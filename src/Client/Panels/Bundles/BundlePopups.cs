/*
 * Registers the builders of the popups that have to do with purchases. The ruby bundles and the
 * offer are checked anew at each call, and their builders return null when rubies cannot be
 * bought, the store is closed or no offer stands.
 */
using Client.Popups;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Panels;

/// <summary>What is sold for real money. Without a store there is none of it.</summary>
static class BundlePopups
{
    public static void Register()
    {
        PopupAssets.RubyBundlePopupPrefab = () => Popup.CanBuyRubies ? RubyBundlePopupTemplate.Build() : null;
        PopupAssets.RubyPurchasePromptPopupPrefab = RubyPurchasePromptPopupTemplate.Build;
        PopupAssets.OfferPopup = () => Platform.IsStoreOpen() && Controllers.offersController.GetCurrentOffer() is { } offer
            ? OfferPopupTemplate.Build(offer)
            : null;
        PopupAssets.OfferConfirmationPopupPrefab = OfferConfirmationPopupTemplate.Build;
        PopupAssets.UnifiedRubyExperiencePopup = UnifiedRubyExperiencePopupTemplate.Build;
    }
}
