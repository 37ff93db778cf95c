/*
 * Gives the popup assets the methods that build the raid damage and clan popups.
 */
using Client.Popups;

namespace Client.Clans;

static class ClanPopups
{
    public static void Register()
    {
        PopupAssets.RaidDamagePopupPrefab = RaidDamagePopupTemplate.Build;
        PopupAssets.ClanPopupPrefab = ClanPopupTemplate.Build;
    }
}
