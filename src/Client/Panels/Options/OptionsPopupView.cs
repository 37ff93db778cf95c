using Client.Popups;
using Client.Services;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.DevConsole;
using Logic.Gameplay;
using Logic.Persistence;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The game's menu. A button whose popup or page doesn't exist is not shown.</summary>
public sealed class OptionsPopupView : Component
{
    private const string WarningColor = "#FF0000";

    public Label AdditionalMessages = null!;
    public Label VersionText = null!;
    public ButtonView? SettingsButton;
    public ButtonView? ControllerBindingsButton;
    public ButtonView LanguageButton = null!;
    public ButtonView HelpButton = null!;
    public ButtonView PatchNotesButton = null!;
    public ButtonView SaveButton = null!;
    public ButtonView LoadButton = null!;
    public ButtonView SaveRecoveryButton = null!;
    public ButtonView ResetButton = null!;
    public ButtonView CommunityButton = null!;
    public ButtonView PrivacyPolicyButton = null!;
    public ButtonView QuitGameButton = null!;

    // On phones, instead of the settings.
    public ButtonView? MusicToggleButton;
    public ButtonView? SoundToggleButton;
    public ButtonView? NotificationsToggleButton;
    public ButtonView? EffectsToggleButton;
    public ButtonView? StatsButton;
    public ButtonView? ConsoleButton;

    protected override void OnStarted()
    {
        GameEvents.LanguageChanged += OnLanguageChanged;
        UserDataEvents.DebugEnabled += ShowConsoleButton;
        SetupButton(SettingsButton, STexts.settings, () => Popup.ShowSettingsPopup());
        SetupButton(ControllerBindingsButton, CTexts.controller_bindings, () => Popup.ShowControlRemappingPopup());
        SetupButton(MusicToggleButton, MTexts.music, ToggleMusic);
        SetupButton(SoundToggleButton, STexts.sound, () => Popup.ShowSoundSettingsPopup());
        SetupButton(NotificationsToggleButton, NTexts.notifications, () => Popup.ShowNotificationSettings());
        SetupButton(EffectsToggleButton, VTexts.visual_effects, () => Popup.ShowVFXSettingsPopup());
        SetupButton(StatsButton, STexts.stats, () => Popup.ShowStatsPopup());
        SetupButton(ConsoleButton, CTexts.CONSOLE, () => GameConsole.Show(), IsConsoleOpen);
        UpdateDisabledUI();
        SetupButton(LanguageButton, LTexts.language, () => Popup.ShowLanguageSelectPopup());
        SetupButton(HelpButton, HTexts.help, () => Popup.ShowHelpPopup());
        SetupButton(PatchNotesButton, Platform.IsDesktopDisplay() ? PTexts.patch_notes : NTexts.news, () => Popup.ShowPatchNotesPopup(), !Platform.IsKidFriendlyModeEnabled());
        SetupButton(SaveButton, Platform.IsDesktopDisplay() ? STexts.save : ETexts.export, OnSaveClick);
        SetupButton(LoadButton, ITexts.import, () => Popup.ShowImportSaveDataPopup());
        SetupButton(SaveRecoveryButton, RTexts.recover_save_data, OnCheckSaveRecovery, Platform.HasFlashSaveData());
        SetupButton(ResetButton, RTexts.reset, Popup.ShowHardResetPopup);
        SetupButton(CommunityButton, CTexts.community, EngineFuncs.GotoDiscord, URLs.DISCORD_URL.Length > 0 && !Platform.IsKidFriendlyModeEnabled());
        SetupButton(PrivacyPolicyButton, PTexts.privacy_policy, () => Stage.Device.Open(URLs.PRIVACY_POLICY_URL), URLs.PRIVACY_POLICY_URL.Length > 0);
        SetupButton(QuitGameButton, QTexts.quit_game, Stage.Device.Quit, !Platform.IsWeb());
        SetText();
    }

    protected override void OnDestroyed()
    {
        GameEvents.LanguageChanged -= OnLanguageChanged;
        UserDataEvents.DebugEnabled -= ShowConsoleButton;
    }

    private static bool IsConsoleOpen => Platform.IsDebugMode() || Controllers.userDataController.IsDebugEnabled();

    private void ShowConsoleButton()
    {
        if (ConsoleButton != null)
            ConsoleButton.Object.Active = IsConsoleOpen;
    }

    private static void SetupButton(ButtonView? button, GameText text, Action callback, bool isOffered = true)
    {
        if (button == null)
            return;
        button.Object.Active = isOffered;
        button.SetText(text).SetCallback(callback);
    }

    private void OnLanguageChanged(string language) => SetText();

    private void SetText() => TextFuncs.SetText(VersionText, VTexts.version_ + Platform.GetVersion());

    private void ToggleMusic()
    {
        Controllers.audioController.music.TogglePlayerSetting();
        UpdateDisabledUI();
    }

    /// <summary>Lights up what is on.</summary>
    private void UpdateDisabledUI() => MusicToggleButton?.Object.Require<ButtonLook>().IsChosen = Controllers.audioController.music.IsEnabled();

    private void OnSaveClick()
    {
        var result = SaveManager.Export();
        CloudBackupService.RequestBackup(force: true, evenIfUnchanged: false);
        TextFuncs.SetText(AdditionalMessages, Platform.IsMobileDisplay() ? GTexts.game_file_copied_to_system_clipboard : result.statusMessage);
    }

    private static void OnCheckSaveRecovery() => Popup.ShowNotification(new()
    {
        PopupMessage = $"{WTexts.weve_detected_a_save_file_from_flash_version}\n\n{DTexts.doing_so_will_overwrite_your_current_save_data.Colorize(WarningColor)}",
        ButtonAText = YTexts.yes,
        ButtonACallback = OnRetrieveFlashSaveData,
        ButtonBText = CTexts.cancel,
        IsSecondButtonSelected = true,
    });

    private static void OnRetrieveFlashSaveData()
    {
        string? saveData = null;
        try
        {
            saveData = Platform.LoadFlashSaveData();
            SaveImport.HandleSaveImport(saveData ?? "");
        }
        catch (Exception failure)
        {
            Popup.ShowReportErrorPopup(failure, SaveImport.Describe(saveData));
        }
    }
}
