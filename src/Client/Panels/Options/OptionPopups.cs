using Client.Popups;

namespace Client.Panels;

static class OptionPopups
{
    public static void Register()
    {
        PopupAssets.OptionsPopupPrefab = OptionsPopupTemplate.Build;
        PopupAssets.SettingsPopupPrefab = SettingsPopupTemplate.Build;
        PopupAssets.LanguageSelectPopupPrefab = LanguageSelectPopupTemplate.Build;
        PopupAssets.HardResetPopupPrefab = HardResetPopupTemplate.Build;
        PopupAssets.ImportSaveDataPopupPrefab = PromptSaveDataImportPopupTemplate.Build;
        PopupAssets.SaveImportInfoPopupPrefab = SaveImportInfoPopupTemplate.Build;
    }
}
