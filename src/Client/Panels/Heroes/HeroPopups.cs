/*
 * Puts the builder of the hero details popup into PopupAssets.
 */
using Client.Popups;

namespace Client.Panels;

static class HeroPopups
{
    public static void Register() => PopupAssets.HeroDetailsPopuPrefab = HeroDetailsPopupTemplate.Build;
}
