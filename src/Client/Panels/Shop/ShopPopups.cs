/*
 * Hands the builders of the four shop popups to PopupAssets as delegates, so registering builds
 * nothing, and it has to happen before one of these popups is requested.
 */
using Client.Popups;

namespace Client.Panels;

static class ShopPopups
{
    public static void Register()
    {
        PopupAssets.StorePopupPrefab = ShopPopupTemplate.Build;
        PopupAssets.TimelapsePurchasePopupPrefab = PurchaseTimelapsePopupTemplate.Build;
        PopupAssets.AutoclickerSelectPopup = AutoclickerSelectPopupTemplate.Build;
        PopupAssets.YulbrightPresentPopupPrefab = YulbrightPresentPopupTemplate.Build;
    }
}
