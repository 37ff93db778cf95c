/*
 * Registers the builders of the three help popups; a popup is built only when its builder is
 * called.
 */
using Client.Popups;

namespace Client.Panels;

static class HelpPopups
{
    public static void Register()
    {
        PopupAssets.HintPopupPopupPrefab = HintPopupTemplate.Build;
        PopupAssets.HelpPopupPrefab = HelpPopupTemplate.Build;
        PopupAssets.AdvancedHelpPopupPopupPrefab = AdvancedHelpPopupTemplate.Build;
    }
}
