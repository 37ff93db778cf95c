/*
 * Tells the popup system how to build each popup of the options menu by storing builder functions
 * in PopupAssets. Register must run before any of these popups is opened; nothing is built until a
 * function is called.
 */
using Client.Popups;
using Logic.Machine;

namespace Client.Panels;

static class OptionPopups
{
    public static void Register()
    {
        // The display is asked about when the popup is built, not when it is registered.
        PopupAssets.OptionsPopupPrefab = () => Platform.IsMobileDisplay() ? OptionsPopupTemplate.BuildForPhone() : OptionsPopupTemplate.Build();
        PopupAssets.SettingsPopupPrefab = SettingsPopupTemplate.Build;
        PopupAssets.ControlRemappingPopupPrefab = ControlRemappingPopupTemplate.Build;
        PopupAssets.SoundSettingsPopupPrefab = PhoneSettingsTemplate.BuildSounds;
        PopupAssets.NotificationSettingsPopupPrefab = PhoneSettingsTemplate.BuildNotifications;
        PopupAssets.VisualEffectsPopupPrefab = PhoneSettingsTemplate.BuildEffects;
        PopupAssets.LanguageSelectPopupPrefab = LanguageSelectPopupTemplate.Build;
        PopupAssets.HardResetPopupPrefab = HardResetPopupTemplate.Build;
        PopupAssets.ImportSaveDataPopupPrefab = PromptSaveDataImportPopupTemplate.Build;
        PopupAssets.SaveImportInfoPopupPrefab = SaveImportInfoPopupTemplate.Build;
    }
}
