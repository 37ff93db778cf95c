using Client.Popups;

namespace Client.Panels;

static class RelicPopups
{
    public static void Register()
    {
        PopupAssets.UpgradeItemPopupPrefab = ItemUpgradePopupTemplate.Build;
        PopupAssets.OpenPurchasedRelicsPopup = OpenRelicsPopupTemplate.Build;
    }
}
