/*
 * Registers builder methods, not finished popups: nothing is built until one of them is called.
 */
using Client.Popups;

namespace Client.Panels;

static class StatsPopups
{
    public static void Register()
    {
        PopupAssets.StatsPopupPrefab = StatsPanelTemplate.BuildForPhone;
        PopupAssets.AchievementsPopup = AchievementsPanelTemplate.BuildForPhone;
        PopupAssets.StatsTablePopupPrefab = StatsTablePopupTemplate.Build;
    }
}
