/*
 * Stores the builders of the summoning and level popups in PopupAssets as delegates.
 */
using Client.Popups;

namespace Client.Panels;

static class AncientPopups
{
    public static void Register()
    {
        PopupAssets.SummonAncientPopupPrefab = SelectAncientPopupTemplate.Build;
        PopupAssets.EnterLevelPopup = EnterLevelPopupTemplate.Build;
    }
}
