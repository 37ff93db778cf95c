/*
 * Tells PopupAssets how to build the popups of the services. The Build methods are assigned and
 * not called, so nothing is created until a popup is wanted. Register must therefore run before
 * the first of them is opened; running it again only assigns the same builders.
 */
using Client.Popups;

namespace Client.Services;

public static class ServicePopups
{
    public static void Register()
    {
        PopupAssets.AnnouncementPopup = AnnouncementPopupTemplate.Build;
        PopupAssets.CloudSavesPopupPrefab = CloudSavePopupTemplate.Build;
        PopupAssets.CloudSaveEnterNamePopup = CloudSaveEnterNamePopupTemplate.Build;
        PopupAssets.RewardsHubPopupPrefab = RewardsHubPopupTemplate.Build;
        PopupAssets.PendingRewardsPopupPrefab = PendingRewardsPopupTemplate.Build;
        PopupAssets.RedeemCodePopupPrefab = RedeemCodePopupTemplate.Build;
        PopupAssets.AdPromptPopupPrefab = AdPromptPopupTemplate.Build;
        PopupAssets.OfferwallPromoPopupPrefab = OfferwallPromoPopupTemplate.Build;
    }
}
