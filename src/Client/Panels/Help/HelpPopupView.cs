/*
 * Fills the help list once, when it is created: first the signs, then the settings, and the legend
 * of large numbers last. Each entry comes from helpEntryPrefab by way of AddEntry, which appends
 * it to content. The toggles hand methods of the settings controller to the checkbox, so the state
 * is asked for there and not copied here.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>What the signs mean, and what the letters behind large numbers stand for.</summary>
public sealed class HelpPopupView : Component
{
    private const float SignSize = 32;

    /// <summary>
    /// The order here is the order on screen. The items are joined without separators, so line
    /// breaks have to come from the texts themselves. They become strings only when a popup is
    /// created, not when this array is.
    /// </summary>
    private static readonly GameText[] _legend =
    [
        LTexts.legend_of_large_numbers, LTexts.legend_K, LTexts.legend_M, LTexts.legend_B, LTexts.legend_T, LTexts.legend_q, LTexts.legend_Q,
        LTexts.legend_s, LTexts.legend_S, LTexts.legend_O, LTexts.legend_N, LTexts.legend_d, LTexts.legend_U, LTexts.legend_D, LTexts.legend_excl,
        LTexts.legend_at, LTexts.legend_pound, LTexts.legend_dollar, LTexts.legend_percent, LTexts.legend_caret, LTexts.legend_amp, LTexts.legend_ast,
        LTexts.legend_a_lot,
    ];

    public Label Legend = null!;
    public SceneObject content = null!;
    public Func<HelpEntryController> helpEntryPrefab = null!;

    protected override void OnCreated()
    {
        var settings = Controllers.settingsController;
        AddEntry().Setup(GTexts.gold_gain_gold_by_defeating_monsters, "coin", SignSize);
        AddEntry().Setup(TTexts.tap_damage_you_deal_this_much_damage_every_time_you_tap_on_a_monster, "click", SignSize);
        AddEntry().Setup(DTexts.damage_per_second_your_heroes_deal_this_much_damage_every_second_automatically, "dps", SignSize);
        // Players who have not come across hero souls yet get no entry for them.
        if (Controllers.heroSoulsController.ShouldShowHeroSouls())
            AddEntry().Setup(
                $"{YTexts.you_have_this_many_hero_souls_gain_hero_souls_by_defeating_primals}\n\n{ETexts.each_hero_soul_gives_you_plus_10_perc_to_all_damage}",
                "hero-soul", SignSize);
        AddEntry().SetupToggle(ATexts.always_use_scientific_notation, settings.IsShowScientificNotationOn, settings.ToggleShowScientificNotation);
        AddEntry().SetupToggle(
            $"{DTexts.disable_device_sleep}\n\n{NTexts.note_this_setting_may_drain_your_devices_battery_faster}",
            settings.IsDisableSleepWhileActiveEnabled, settings.ToggleDisableSleepWhileActive);
        AddEntry().SetupToggle(MTexts.multi_level_to_every_nth_level, settings.IsLevelToNthEnabled, settings.ToggleLevelToNth);
        TextFuncs.SetText(Legend, string.Concat(_legend));
        // The template put the legend in first and the entries were appended after it, so it is
        // sent to the end here. This has to follow the last AddEntry.
        Legend.Object.SiblingIndex = int.MaxValue;
    }

    /// <summary>
    /// The row is already in the list when it is returned, and the caller must still set it up as a
    /// sign or as a toggle.
    /// </summary>
    private HelpEntryController AddEntry()
    {
        var entry = helpEntryPrefab();
        content.Children.Add(entry.Object);
        return entry;
    }
}
