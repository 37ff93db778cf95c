using Client.Popups;

namespace Client.Panels;

static class OptionPopups
{
    public static void Register()
    {
        PopupAssets.LanguageSelectPopupPrefab = LanguageSelectPopupTemplate.Build;
    }
}
