/*
 * Keeps the switchable visual effects in one list, so the layouts needn't name them themselves.
 * Each entry ties a label to the toggle and the state reader of the same setting in the settings
 * controller. IsOnPhones defaults to true; the zone entry text and the critical hit shake turn it
 * off, which leaves seven of the nine for phones.
 */
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>One thing that moves or flies over the fight, and that players can switch off.</summary>
internal sealed record VisualSetting(GameText Label, Action Toggle, Func<bool> IsEnabled, bool IsOnPhones = true)
{
    /// <summary>
    /// Looked up at each call, so building the static list doesn't touch the controller.
    /// </summary>
    private static SettingsController Settings => Controllers.settingsController;

    /// <summary>In the order in which both layouts show them.</summary>
    public static IReadOnlyList<VisualSetting> All { get; } =
    [
        new(STexts.show_gold_text, () => Settings.ToggleFloatingGoldText(), () => Settings.IsFloatingGoldTextEnabled()),
        new(STexts.show_damage_text, () => Settings.ToggleFloatingDamageText(), () => Settings.IsFloatingDamageTextEnabled()),
        new(STexts.show_entering_zone_text, () => Settings.ToggleZoneEntryText(), () => Settings.IsZoneEntryTextEnabled(), IsOnPhones: false),
        new(STexts.show_zone_complete_text, () => Settings.ToggleZoneCompleteText(), () => Settings.IsZoneCompleteTextEnabled()),
        new(STexts.show_primal_souls_text, () => Settings.TogglePrimalSoulNotifications(), () => Settings.ArePrimalSoulNotificationsEnabled()),
        new(LTexts.level_up_animations, () => Settings.ToggleLevelUpAnimations(), () => Settings.AreLevelUpAnimationsEnabled()),
        new(CTexts.critical_screen_shake, () => Settings.ToggleCriticalHitScreenShake(), () => Settings.IsCriticalHitScreenShakeEnabled(), IsOnPhones: false),
        new(ATexts.animated_auto_clickers, () => Settings.ToggleAnimatedAutoclickers(), () => Settings.AreAnimatedAutoclickersEnabled()),
        new(ATexts.animated_monsters, () => Settings.ToggleAnimatedMonsters(), () => Settings.AreAnimatedMonstersEnabled()),
    ];
}
