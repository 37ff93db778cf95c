/*
 * Shows one hint, with a checkbox that silences hints of its kind. ShowHint comes first: it stores
 * the type, chooses the text and decides whether the button for the advanced help is there.
 * OnStarted then wires the button and the checkbox, whose callbacks use the stored type to find
 * the matching setting.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>What to do next, told at the moment when it helps, until the player has heard enough.</summary>
public sealed class HintPopupView : Component
{
    /// <summary>
    /// Chooses the setting behind the checkbox, so it must be set before the checkbox asks for its
    /// state.
    /// </summary>
    private HintType _hintType;

    public Label message = null!;
    public ButtonView advancedHelpButton = null!;
    public CheckboxButtonView toggle = null!;

    public void ShowHint(HintType hintType)
    {
        _hintType = hintType;
        // Only the hints that touch on ascension or hero souls lead on to the advanced help.
        advancedHelpButton.Object.Active = hintType is HintType.Ascension or HintType.Level100 or HintType.PrimalBoss;
        TextFuncs.SetText(message, (hintType switch
        {
            HintType.BossFailed => YTexts.you_ran_out_of_time_for_the_boss_fight,
            HintType.Ascension => LTexts.looks_like_bosses_are_getting_too_strong,
            HintType.GildedHero => CTexts.congratulations_youve_received_a_gilded_hero,
            HintType.Level100 => CTexts.congratulations_you_just_beat_zone_100 + HowSoulsWork,
            HintType.PrimalBoss => CTexts.congratulations_you_just_beat_a_primal_boss + HowSoulsWork,
            _ => "",
        }).Trim());
    }

    protected override void OnStarted()
    {
        advancedHelpButton.SetText(ATexts.advanced_help).SetCallback(() => Popup.ShowAdvancedHelpPopup());
        toggle.SetLabel(DTexts.do_not_show_this_again);
        toggle.Setup(OnToggle, GetToggleEnabled);
    }

    private static string HowSoulsWork => RTexts.read_the_advanced_help_below_to_see_how_ascension_and_hero_souls_work;

    /// <summary>
    /// The settings say whether a hint may be shown, but the checkbox says not to show it, hence
    /// the negation: while CanShowBossDefeatHelp returns true, the box for that hint is empty.
    /// </summary>
    private bool GetToggleEnabled()
    {
        var settings = Controllers.settingsController;
        return !(_hintType switch
        {
            HintType.BossFailed => settings.CanShowBossDefeatHelp(),
            HintType.Ascension => settings.CanShowAscensionHint(),
            HintType.GildedHero => settings.CanShowGildedHeroHelp(),
            HintType.Level100 => settings.CanShowLevel100Help(),
            _ => settings.CanShowPrimalBossHelp(),
        });
    }

    /// <summary>
    /// The cases must pair up with those in GetToggleEnabled, or a click would change one setting
    /// while the box shows another. No negation is needed here, because flipping works the same
    /// either way. Types not listed share the primal boss setting in both.
    /// </summary>
    private void OnToggle()
    {
        var settings = Controllers.settingsController;
        Action flip = _hintType switch
        {
            HintType.BossFailed => settings.ToggleShowBossDefeatHelp,
            HintType.Ascension => settings.ToggleShowAscensionHint,
            HintType.GildedHero => settings.ToggleShowGildedHeroHelp,
            HintType.Level100 => settings.ToggleShowLevel100Help,
            _ => settings.ToggleShowPrimalBossHelp,
        };
        flip();
    }
}
