/*
 * Assigns the relic popups' build methods to PopupAssets as delegates, so nothing is built until
 * one is invoked.
 */
using Client.Popups;

namespace Client.Panels;

static class RelicPopups
{
    public static void Register()
    {
        PopupAssets.ItemsPopupPrefab = RelicsPanelTemplate.BuildForPhone;
        PopupAssets.UpgradeItemPopupPrefab = ItemUpgradePopupTemplate.Build;
        PopupAssets.OpenPurchasedRelicsPopup = OpenRelicsPopupTemplate.Build;
    }
}
