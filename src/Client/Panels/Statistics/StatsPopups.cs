using Client.Popups;

namespace Client.Panels;

static class StatsPopups
{
    public static void Register()
    {
        PopupAssets.StatsTablePopupPrefab = StatsTablePopupTemplate.Build;
    }
}
