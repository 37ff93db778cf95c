/*
 * Runs the game's menu: it wires each button to a popup or service, hides what the platform does
 * not offer, and handles export and the recovery of old saves. OnStarted subscribes to the events,
 * sets up the shared buttons, then the phone ones, and writes the composed texts last; OnDestroyed
 * undoes the subscriptions. SetupButton is the common path for nearly all buttons and decides
 * whether one is shown. Recovery goes from OnCheckSaveRecovery either to the cloud on phones or,
 * after a question, to OnRetrieveFlashSaveData.
 */
using Client.Popups;
using Client.Services;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.DevConsole;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The game's menu. A button whose popup or page doesn't exist is not shown.</summary>
public sealed partial class OptionsPopupView : Component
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
    public ButtonView? ConsoleButton;

    /// <summary>Copies the number of this installation, which the support asks for.</summary>
    public ButtonView UserIdButton = null!;

    protected override void OnStarted()
    {
        // These events belong to types, not to this object, so they would keep a closed menu alive
        // and call it. Each subscription here needs its counterpart in OnDestroyed.
        GameEvents.LanguageChanged += OnLanguageChanged;
        GameEvents.VFXToggled += OnVFXToggled;
        AudioEvents.SoundMuted += UpdateDisabledUI;
        AudioEvents.SoundUnmuted += UpdateDisabledUI;
        UserDataEvents.DebugEnabled += ShowConsoleButton;
        SetupButton(SettingsButton, STexts.settings, () => Popup.ShowSettingsPopup());
        SetupButton(ControllerBindingsButton, CTexts.controller_bindings, () => Popup.ShowControlRemappingPopup());
        // Whether the console is offered can change while the menu is open; ShowConsoleButton asks
        // again when debugging is enabled.
        SetupButton(ConsoleButton, CTexts.CONSOLE, () => GameConsole.Show(), IsConsoleOpen);
        SetupButton(LanguageButton, LTexts.language, () => Popup.ShowLanguageSelectPopup());
        SetupButton(HelpButton, HTexts.help, () => Popup.ShowHelpPopup());
        SetupButton(PatchNotesButton, Platform.IsDesktopDisplay() ? PTexts.patch_notes : NTexts.news, () => Popup.ShowPatchNotesPopup(), !Platform.IsKidFriendlyModeEnabled());
        SetupButton(SaveButton, Platform.IsDesktopDisplay() ? STexts.save : ETexts.export, OnSaveClick);
        // With locked saves the button stays visible and explains itself in a message instead of
        // opening the import. The reset button below works the same way.
        SetupButton(LoadButton, ITexts.import, AreSavesLocked
            ? () => Popup.ShowMessage(PTexts.per_apples_instructions_importing_saves_has_been_disabled_on_ios)
            : () => Popup.ShowImportSaveDataPopup());
        // The offer is decided once, as the menu starts. On a phone, for example, kid-friendly
        // mode alone is enough to hide the button.
        SetupButton(SaveRecoveryButton, RTexts.recover_save_data, OnCheckSaveRecovery, CanRecoverSaves);
        SetupButton(ResetButton, RTexts.reset, AreSavesLocked
            ? () => Popup.ShowMessage(PTexts.per_apples_instructions_hard_reset_has_been_disabled_on_ios)
            : Popup.ShowHardResetPopup);
        SetupButton(CommunityButton, CTexts.community, EngineFuncs.GotoDiscord, EngineFuncs.HasCommunityPage);
        SetupButton(PrivacyPolicyButton, PTexts.privacy_policy, () => Stage.Device.Open(URLs.PRIVACY_POLICY_URL), URLs.PRIVACY_POLICY_URL.Length > 0);
        SetupButton(QuitGameButton, QTexts.quit_game, Stage.Device.Quit, !Platform.IsWeb());
        // Only the callback is set here; SetText gives this button its text and decides whether it
        // is shown.
        UserIdButton.SetCallback(AnalyticsHandler.CopyUserAtomicIdToClipboard);
        SetUpPhone();
        SetText();
    }

    protected override void OnDestroyed()
    {
        GameEvents.LanguageChanged -= OnLanguageChanged;
        GameEvents.VFXToggled -= OnVFXToggled;
        AudioEvents.SoundMuted -= UpdateDisabledUI;
        AudioEvents.SoundUnmuted -= UpdateDisabledUI;
        UserDataEvents.DebugEnabled -= ShowConsoleButton;
    }

    /// <summary>Phones look for old games at their games service, computers in the file of an earlier edition, if there was one.</summary>
    private static bool CanRecoverSaves => Platform.IsMobileDisplay()
        ? Kits.Games.IsThere && Platform.CanConnectToPlatformServices() && !Platform.IsKidFriendlyModeEnabled()
        : Deployment.Current.EarlierEditionSave.Length > 0 && !Platform.IsWebDisplay();

    /// <summary>
    /// Debug mode of the platform or the player's own debug flag is enough.
    /// </summary>
    private static bool IsConsoleOpen => Platform.IsDebugMode() || Controllers.userDataController.IsDebugEnabled();

    private void ShowConsoleButton() => ConsoleButton?.Object.Active = IsConsoleOpen;

    /// <summary>
    /// Buttons that a layout does not have are null and passed over. Text and callback are set even
    /// when the button is hidden, so switching it on later, as ShowConsoleButton does, needs no
    /// further setup.
    /// </summary>
    private static void SetupButton(ButtonView? button, GameText text, Action callback, bool isOffered = true)
    {
        if (button == null)
            return;
        button.Object.Active = isOffered;
        button.SetText(text).SetCallback(callback);
    }

    private void OnLanguageChanged(string language) => SetText();

    private void OnVFXToggled(bool isOn) => UpdateDisabledUI();

    /// <summary>
    /// Writes the texts that join a translated part with a value. It runs at the start and again at
    /// each change of language, because a joined string does not translate itself.
    /// </summary>
    private void SetText()
    {
        TextFuncs.SetText(VersionText, VTexts.version_ + Platform.GetVersion());
        string id = AnalyticsHandler.GetAtomicId();
        // Without an id there is nothing to copy, so the button is hidden.
        UserIdButton.Object.Active = id.Length > 0;
        UserIdButton.SetText(PTexts.tallowmereId_ + id);
        ShowPlayer();
    }

    /// <summary>
    /// Exports first, then asks for a cloud backup, then reports. Phones show a fixed text about
    /// the clipboard, other displays the status message that the export returned.
    /// </summary>
    private void OnSaveClick()
    {
        var result = SaveManager.Export();
        CloudBackupService.RequestBackup(force: true, evenIfUnchanged: false);
        TextFuncs.SetText(AdditionalMessages, Platform.IsMobileDisplay() ? GTexts.game_file_copied_to_system_clipboard : result.statusMessage);
    }

    private static void OnCheckSaveRecovery()
    {
        if (Platform.IsMobileDisplay())
        {
            // Phones leave here; the rest of the method concerns the Flash save only.
            LegacyCloudRecovery.Start();
            return;
        }
        if (!Platform.HasFlashSaveData())
        {
            Popup.ShowMessage(STexts.sorry_we_could_not_detect_a_save_file_from_flash_version);
            return;
        }
        // Importing overwrites the running game, so nothing is loaded until the player says yes,
        // and the cancel button is the one selected at first.
        Popup.ShowNotification(new()
        {
            PopupMessage = $"{WTexts.weve_detected_a_save_file_from_flash_version}\n\n{DTexts.doing_so_will_overwrite_your_current_save_data.Colorize(WarningColor)}",
            ButtonAText = YTexts.yes,
            ButtonACallback = OnRetrieveFlashSaveData,
            ButtonBText = CTexts.cancel,
            IsSecondButtonSelected = true,
        });
    }

    private static void OnRetrieveFlashSaveData()
    {
        // Declared outside the try so that the error report can describe what was read. It is
        // still null there if the loading itself threw.
        string? saveData = null;
        try
        {
            saveData = Platform.LoadFlashSaveData();
            // A load that gives null is handed on as an empty string and goes through the same
            // import as any other text.
            SaveImport.HandleSaveImport(saveData ?? "");
        }
        catch (Exception failure)
        {
            Popup.ShowReportErrorPopup(failure, SaveImport.Describe(saveData));
        }
    }
}
