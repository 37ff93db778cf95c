/*
 * Hands PopupAssets the two Build methods themselves, so registering them builds no popup.
 */
using Client.Popups;

namespace Client.Panels;

static class GildPopups
{
    public static void Register()
    {
        PopupAssets.GildedHeroesPopupPrefab = GildedHeroesPopupTemplate.Build;
        PopupAssets.OpenGildedHeroesPopupPrefab = OpenGildedHeroPopupTemplate.Build;
    }
}
