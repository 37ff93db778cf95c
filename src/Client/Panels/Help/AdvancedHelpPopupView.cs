/*
 * Writes the explanation of hero souls into three labels, once, when the popup is created. The
 * numbers are those of that moment and do not follow later changes while the popup is open. The
 * labels must be assigned before OnCreated runs.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>How hero souls and ascension work, with the player's own numbers.</summary>
public sealed class AdvancedHelpPopupView : Component
{
    public Label messageA = null!;
    public Label messageB = null!;
    public Label heroSoulsAmount = null!;

    protected override void OnCreated()
    {
        var souls = Controllers.heroSoulsController;
        BigNumber current = souls.GetCurrentHeroSouls(), pending = souls.GetAscensionHeroSouls();
        string now = NumericFuncs.Shorten(current), later = NumericFuncs.Shorten(pending);
        // A phone counts them in its top panel, a desktop beside the monster, in other words.
        bool isPhone = Platform.IsMobileDisplay();
        string place = isPhone ? ITexts.in_the_top_panel_you_will_see : "";
        // The pieces are joined without a separator, so they must bring their own spaces; Trim
        // removes what is left over at the ends.
        TextFuncs.SetText(messageA, (HTexts.hero_souls_are_spent_on_ancients + place).Trim());
        // With 5 souls now and 3 to gain, a phone shows 5 (3), while a desktop spells both out.
        TextFuncs.SetText(heroSoulsAmount, isPhone
            ? $"{now} ({later})"
            : $"{MiscTexts.s_hero_souls.Localize(now)}   {ATexts.ascend_for_s.Localize(later)}");
        // The sum is taken from the full numbers and shortened afterwards, since shortened texts
        // cannot be added.
        TextFuncs.SetText(messageB, string.Concat((string[])
        [
            TTexts.this_means_your_current_hero_souls_are.Localize(now, later, NumericFuncs.Shorten(current + pending)),
            TTexts.to_ascend_you_mush_purchase_the_last_upgrade_from_sphinxley,
            TTexts.there_are_two_ways_to_get_hero_souls,
            FTexts.first_you_can_level_up_any_of_your_heroes,
            STexts.second_you_can_find_the_rare_primal_bosses,
        ]).Trim());
    }
}
