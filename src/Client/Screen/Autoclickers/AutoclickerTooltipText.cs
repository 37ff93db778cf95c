/*
 * Puts the tooltip together from localized paragraphs, chosen by how many autoclickers the player
 * owns, how many are in use and which input mode is on. GetBodyForPhone and GetBody both fall back
 * to GetOffer when none is owned, and otherwise begin with the count from GetUse.
 */
using Client.Ui;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Screen;

/// <summary>What autoclickers are good for, and how to place them.</summary>
static class AutoclickerTooltipText
{
    private const string HintColor = "#00F462";

    public static string GetBodyForPhone()
    {
        var autoclickers = Controllers.autoClickController;
        return autoclickers.GetTotalAutoclickers() == 0
            ? GetOffer()
            : Join(GetUse(), ATexts.auto_clickers_can_be_used_to, CTexts.click_and_drag_to_an_area_to_automatically_click_for_you);
    }

    public static string GetBody()
    {
        var autoclickers = Controllers.autoClickController;
        if (autoclickers.GetTotalAutoclickers() == 0)
            return GetOffer();
        // Checked after the offer, so a controller player without autoclickers is sent to the shop
        // as well. The button's name comes from the bindings.
        if (InputModeManager.IsControllerMode)
            return Join(GetUse(), ATexts.auto_clickers_can_be_used_to,
                Hint(PTexts.press_s_on_the_auto_zararid_button_to_start_placement.Localize(ControllerBindings.GetName(ControllerAction.Submit))));
        string text = Join(
            GetUse(),
            ATexts.auto_clickers_can_be_used_to,
            Hint(CTexts.click_and_drag_to_an_area_or_hold_c_and_click_to_automatically_click_for_you),
            Hint(HTexts.hold_shift_when_placing_an_auto_zararid_on_a_monster_to_place_all_remaining));
        // With 0 of 3 in use there is nothing to remove and the text ends here; with 1 of 3 one
        // more hint follows.
        return autoclickers.GetNumAutoclickersInUse() > 0 ? Join(text, Hint(HTexts.hold_c_and_click_this_button_to_remove_all)) : text;
    }

    private static string GetUse()
    {
        var autoclickers = Controllers.autoClickController;
        // The number in use goes in before the total, in the order of the text's two placeholders.
        return Hint(ATexts.auto_clickers_active_s_s.Localize(autoclickers.GetNumAutoclickersInUse(), autoclickers.GetTotalAutoclickers()));
    }

    private static string GetOffer() => Join(
        Hint(YTexts.you_currently_have_no_auto_clickers), ATexts.auto_clickers_can_be_used_to, CTexts.click_to_open_the_shop_and_get_one);

    private static string Hint(string text) => TextManager.Colorize(text, HintColor);
    private static string Join(params string[] parts) => string.Join("\n\n", parts);
}
