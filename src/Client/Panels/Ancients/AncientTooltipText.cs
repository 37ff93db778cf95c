/*
 * Puts together the tooltip texts for an ancient: its effects, the offer before summoning, and the
 * make-up of its level. Nothing is stored; each call asks the ancients controller afresh, so the
 * text matches the state of that moment. GetBody ends differently by platform: a desktop gets key
 * hints and flavor, a phone the maximum level.
 */
using Client.Ui;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Progression;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>What an ancient does at its level and at the next, and how to buy more at once.</summary>
static class AncientTooltipText
{
    private const string EffectColor = "#00F462", LevelColor = "#00CC00", FlavorColor = "#FFCC66";

    /// <summary>
    /// A property and not a field, so that each use reads the controller that is current then.
    /// </summary>
    private static AncientsController Ancients => Controllers.ancientsController;

    public static string GetBody(AncientModel ancient)
    {
        string text = Colorize(Ancients.GetProcessedEffectDescription(ancient)) + "\n\n";
        // At the maximum there is no next level to describe, so the line is left out. An infinite
        // maximum keeps it for every finite level.
        if (ancient.level < Ancients.GetEffectiveMaxLevel(ancient))
            text += NTexts.next_level_ + Ancients.GetNextLevelEffectDescription(ancient);
        return Platform.IsDesktopDisplay()
            ? $"{text}\n\n{Colorize(GetKeyHints(ancient))}{GetFlavor(ancient)}"
            : $"{text}\n\n{GetMaximum(ancient)}";
    }

    /// <summary>Explains an ancient before it is summoned: as it would be then.</summary>
    public static string GetOffer(uint ancientId)
    {
        // A model made only for these texts, because the controller's descriptions need one and
        // the player does not own the ancient yet. Level 1 is what a fresh summon is described
        // with.
        var ancient = new AncientModel { id = ancientId, uid = ancientId, level = 1 };
        return $"{Colorize(Ancients.GetProcessedEffectDescription(ancient))}\n\n{Ancients.GetUpgradeDescription(ancient)}"
            + (Platform.IsDesktopDisplay() ? GetFlavor(ancient) : "");
    }

    /// <summary>How much of the level comes from relics.</summary>
    public static string GetLevels(AncientModel ancient)
    {
        // With 10 bought and 3 relic levels, both parts are listed above the sum. With 0 relic
        // levels the parts are left out, and only the sum and its explanation remain.
        var relicLevels = Ancients.GetLevelFromItems(ancient);
        string parts = relicLevels > 0
            ? TextManager.Colorize(ATexts.ancient_level_s.Localize(NumericFuncs.Shorten(ancient.level)), LevelColor) + "\n"
                + TextManager.Colorize(RTexts.relic_level_s.Localize(NumericFuncs.Shorten(relicLevels)), LevelColor) + "\n\n"
            : "";
        string sum = ETexts.effective_level_s.Localize(NumericFuncs.Shorten(Ancients.GetEffectiveLevel(ancient)));
        return $"{parts}{Colorize(sum)}\n\n{ETexts.effective_level_is_the_sum_of_ancient_and_relic_levels_for_this_ancient}";
    }

    private static string GetKeyHints(AncientModel ancient)
    {
        // Someone holding a controller has no Shift or Ctrl, so the stick is explained instead.
        if (InputModeManager.IsControllerMode)
            return PTexts.push_the_right_stick_left_or_right_to_cycle_level_multipliers;
        string steps = HTexts.hold_shift_for_s_ctrl_for_s_z_for_s_q_for_s.Localize(
            Step(LevelScaleFlags.LEVEL_KEY_SHIFT), Step(LevelScaleFlags.LEVEL_KEY_CTRL),
            Step(LevelScaleFlags.LEVEL_KEY_Z), Step(LevelScaleFlags.LEVEL_KEY_Q));
        return $"{steps}\n\n{PTexts.press_t_to_toggle_between_the_modifiers}\n\n{HTexts.hold_v_to_purchase_a_custom_amount_of_ancient_levels}";

        // The amount is worked out for this ancient, so the same key can show different numbers on
        // different ancients.
        BigNumber Step(int key) => Ancients.GetLevelPurchaseQuantity(ancient, key);
    }

    /// <summary>
    /// A finite maximum such as 50 matches the pattern, is bound to level and is printed. Infinity
    /// fails it and gives the text for no maximum.
    /// </summary>
    private static string GetMaximum(AncientModel ancient) =>
        Ancients.GetEffectiveMaxLevel(ancient) is < double.PositiveInfinity and var level ? MTexts.maximum_level_ + NumberText.Of(level) : NTexts.no_maximum_level;

    /// <summary>Jokes are shown in English only.</summary>
    private static string GetFlavor(AncientModel ancient) =>
        LanguageManager.IsInEnglish() ? "\n\n" + TextManager.Colorize(Ancients.GetFlavorText(ancient), FlavorColor) : "";

    private static string Colorize(string text) => TextManager.Colorize(text, EffectColor);
}
