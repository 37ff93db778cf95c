/*
 * Rewrites the counters whose flags are set, with the values that the controllers hold at that
 * moment. OnUpdate calls UpdateNumberTexts before it clears the flags, and several flags may lead
 * to the same text.
 */
using Client.Ui;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Screen;

public sealed partial class MobileHUDController
{
    private void UpdateNumberTexts()
    {
        if (Has(UPDATE_GOLD))
            Write(goldText, Controllers.goldController.GetCurrentGold());
        if (Has(UPDATE_CLICK_DAMAGE))
            Write(clickDamageText, Controllers.damageController.GetClickDamage());
        if (Has(UPDATE_DPS))
            Write(dpsText, Controllers.damageController.GetDPS());
        // The combo and idle texts have no flag of their own; they are redrawn along with either
        // damage number.
        if (Has(UPDATE_DPS | UPDATE_CLICK_DAMAGE))
            ShowCombo();
        if (Has(UPDATE_SOULS | UPDATE_ASCENSION_SOULS))
            ShowSouls();
        if (Has(UPDATE_ASCENSION_SOULS))
        {
            // A gain of 1 or more appears as "(+1)"; with 0 the text is emptied, so no "(+0)" is
            // left standing.
            var gain = Controllers.heroSoulsController.GetAscensionHeroSouls();
            ascensionSoulsText.SetText(gain > 0 ? $"(+{NumericFuncs.Shorten(gain)})" : "");
        }
    }

    private static void Write(NumberLabel label, BigNumber number) => label.SetText(NumericFuncs.Shorten(number));

    private void ShowCombo()
    {
        // The idle bonus takes precedence: while it holds, the click factor is empty and the DPS
        // text says idle, even if a combo is counted.
        bool isIdle = Controllers.userDataController.HasIdleBonus(), isCombo = Controllers.comboer.IsClickComboing() && !isIdle;
        TextFuncs.SetText(extraClickDamageText, isCombo ? $"(x{NumericFuncs.Shorten(Controllers.comboer.clickCombo)})" : "");
        TextFuncs.SetText(extraDPSText, isCombo ? CTexts.combo : isIdle ? ITexts.idle : "");
    }

    private void ShowSouls()
    {
        // Owning an ancient keeps the counter in view even when ShouldShowHeroSouls says no, so a
        // player who has spent all souls still sees it.
        soulsIcon.Object.Active = soulsText.Object.Active =
            Controllers.heroSoulsController.ShouldShowHeroSouls() || Controllers.ancientsController.NumAncients() > 0;
        Write(soulsText, Controllers.heroSoulsController.GetCurrentHeroSouls());
    }
}
