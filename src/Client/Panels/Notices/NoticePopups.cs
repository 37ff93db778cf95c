/*
 * Connects the popup slots in PopupAssets with the builders of this folder's notices, so that
 * callers can open them without knowing the view classes.
 */
using Client.Popups;

namespace Client.Panels;

static class NoticePopups
{
    /// <summary>
    /// Stores the methods without calling them, so each popup is built when its slot is invoked.
    /// Has to run before that.
    /// </summary>
    public static void Register()
    {
        PopupAssets.WelcomeScreenPopupPrefab = WelcomeScreenPopupTemplate.Build;
        PopupAssets.PatchNotesPopupPrefab = PatchNotesPopupTemplate.Build;
        PopupAssets.LoadErrorPopupPrefab = LoadErrorPopup.Build;
        PopupAssets.ReportErrorMessagePopupPrefab = ReportErrorMessagPopupView.Build;
        PopupAssets.GDPRPopupPrefab = GDPRConsentPopupView.Build;
        PopupAssets.PrivacyAndTermsOfServicePopupPrefab = PrivacyAndTermsOfUsePopupView.Build;
        PopupAssets.EmailSubscriptionPopup = EmailCollectionPopupView.Build;
        PopupAssets.PromoPopupPrefab = PromoPopupView.Build;
        PopupAssets.OtherPlatformsPopup = OtherPlatformsPopup.Build;
        PopupAssets.WaitPopupPrefab = WaitPopupView.Build;
    }
}
