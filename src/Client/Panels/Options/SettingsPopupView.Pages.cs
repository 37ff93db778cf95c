/*
 * Fills the graphics, gameplay and audio pages of the settings. Each line gives AddCheckbox a
 * label, an action that switches the setting and a function that tells whether it is on, so the
 * state stays with the controllers. Two kinds of boxes are remembered after they are added, the
 * rumble box and the extra sound options, because they are shown or hidden while the page is open.
 */
using Client.App;
using Client.Ui;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>What stands on which page.</summary>
public sealed partial class SettingsPopupView
{
    /// <summary>
    /// Read anew at each use, so the lambdas below reach the controller of that moment and not one
    /// held since the page was built.
    /// </summary>
    private static SettingsController Settings => Controllers.settingsController;

    private void DisplayGraphicsPage()
    {
        AddCheckbox(TTexts.tiny_monsters_purely_aesthetic, () => Settings.ToggleTinyMonsters(), () => Settings.AreTinyMonstersEnabled());
        // Each visual setting brings its own label, switch and test, so one added to the list
        // appears here without further work.
        foreach (var setting in VisualSetting.All)
            AddCheckbox(setting.Label, setting.Toggle, setting.IsEnabled);
        if (Platform.CanGoFullscreen())
            AddCheckbox(UTexts.use_full_screen_mode, GameHandler.ToggleFullscreen, GameHandler.IsFullscreenEnabled);
    }

    private void DisplayGameplayPage()
    {
        AddCheckbox(ATexts.always_use_scientific_notation, () => Settings.ToggleShowScientificNotation(), () => Settings.IsShowScientificNotationOn());
        // The setting stored is about hiding while the label speaks of showing, so the test is
        // negated: with hiding on, the box is not ticked. The toggle needs no such turn, as it
        // only flips.
        AddCheckbox(STexts.show_relic_found_popups, () => Settings.ToggleHideRelicPopups(), () => !Settings.IsHideRelicPopupsEnabled());
        AddCheckbox(BTexts.buy_exact_hero_quantities, () => Settings.ToggleBuyExactQuantity(), () => Settings.IsBuyExactQuantityEnabled());
        AddCheckbox(STexts.show_individual_hero_dps, () => Settings.ToggleShowHeroDPS(), () => Settings.IsShowHeroDPSEnabled());
        AddCheckbox(TTexts.transparent_hero_auto_clickers, () => Settings.ToggleTransparentAutoclickersEnabled(), () => Settings.IsTransparentAutoclickersEnabled());
        AddCheckbox(MTexts.multi_level_to_every_nth_level, () => Settings.ToggleLevelToNth(), () => Settings.IsLevelToNthEnabled());
        AddCheckbox(ATexts.append_current_date_and_time_to_saved_files, () => Settings.ToggleAppendTimestampToFiles(), () => Settings.ShouldAppendTimestampToFiles());
        if (!Platform.IsMobileDisplay())
            AddCheckbox(STexts.show_attention_icon_on_clan_tab, () => Settings.ToggleClanTabRewardNotifications(), () => Settings.AreClanTabRewardNotificationsEnabled());
        if (Platform.IsWebDisplay())
            AddCheckbox(STexts.show_browser_notifications_for_mercenary_updates_failed_zones_and_completed_clan_raids,
                () => Settings.ToggleShowNotifications(), () => Settings.CanShowNotifications());
        // The box is added in every input mode and then hidden if no controller is in use. Keeping
        // it in the field lets UpdateRumbleOption show it later without building the page again.
        _rumbleBox = AddCheckbox(CTexts.controller_rumble, () => Settings.ToggleControllerRumble(), () => Settings.IsControllerRumbleEnabled());
        UpdateRumbleOption(InputModeManager.IsControllerMode);
    }

    private void DisplayAudioPage()
    {
        AddCheckbox(MTexts.music_enabled, () => Audio.music.TogglePlayerSetting(), () => Audio.music.IsEnabled());
        // Switching the sound effects also shows or hides the three options below, which a plain
        // toggle would leave as they were.
        AddCheckbox(STexts.sound_effects_enabled, () =>
        {
            Audio.sfx.TogglePlayerSetting();
            UpdateAdditionalAudioOptions();
        }, () => Audio.sfx.IsEnabled());
        // AddRange only appends, so the list must not hold boxes of an earlier page by now, or the
        // update below would reach those too.
        _additionalAudioOptions.AddRange(
        [
            AddCheckbox(CTexts.click_sounds_enabled, () => Audio.clickSounds.Toggle(), () => Audio.clickSounds.IsEnabled(), SubOptionOffset),
            AddCheckbox(UTexts.ui_sounds_enabled, () => Audio.uiSounds.Toggle(), () => Audio.uiSounds.IsEnabled(), SubOptionOffset),
            AddCheckbox(MTexts.monster_sounds_enabled, () => Audio.monsterSounds.Toggle(), () => Audio.monsterSounds.IsEnabled(), SubOptionOffset),
        ]);
        // Sets the first state: with sound effects off, the three boxes have just been added but
        // must start hidden.
        UpdateAdditionalAudioOptions();
    }

    /// <summary>Only those who hold a controller feel it.</summary>
    private void UpdateRumbleOption(bool isController) => _rumbleBox?.Object.Active = isController;

    private static AudioController Audio => Controllers.audioController;

    private void UpdateAdditionalAudioOptions()
    {
        // Only the visibility changes; click, interface and monster sounds keep their own settings
        // and return with them when sound effects are switched on again.
        foreach (var box in _additionalAudioOptions)
            box.Object.Active = Audio.sfx.IsEnabled();
    }
}
