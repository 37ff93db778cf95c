/*
 * Fills the shared reset popup for ascension: what is kept and lost, what is gained, and a button
 * that buys a quick ascension for rubies. OnConfirm refreshes the gain and then tries to ascend.
 * Success closes the popup, a failed salvage check closes it and opens the ascension popup anew,
 * and any other failure leaves it open.
 */
using Client.Popups;
using Client.Ui;
using Engine.Widgets;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Begins the world anew, for hero souls.</summary>
public sealed class AscensionPopupView : ResetPopupView
{
    private const int DamagePercentPerSoul = 10;

    public Label quickAscensionPriceTag = null!;
    public ButtonView buyQuickAscensionButton = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        SetTexts(DTexts.do_you_wish_to_ascend, ETexts.everything_else_will_be_lost_ascension,
            HTexts.hero_souls, RTexts.rubies, ATexts.ancients, RTexts.relics, ATexts.achievements, MTexts.mercenaries, ATexts.auto_clickers);
        buyQuickAscensionButton.SetText(BTexts.buy_n_quick_ascension).SetCallback(OnBuyQuickAscension);
        // The price tag, the price look and the purchase must all name the same item, or the
        // player would be shown the price of another.
        TextFuncs.SetText(quickAscensionPriceTag, Controllers.shopPurchaseController.GetItemRubyCost(RubyItemIds.SOUL_PACK_1).ToString());
        RubyPriceLook.Follow(buyQuickAscensionButton, RubyItemIds.SOUL_PACK_1);
        // Quick ascensions are sold in the shop, too, and there are none without it.
        buyQuickAscensionButton.Object.Active = PopupAssets.StorePopupPrefab != null;
    }

    protected override void RefreshGain()
    {
        // A phone gets one line with the damage bonus as the controller reports it. A desktop gets
        // the number of souls and, below it, a bonus worked out here.
        if (Platform.IsMobileDisplay())
        {
            TextFuncs.SetText(gainList, YTexts.you_will_gain_s_to_all_damage_from_hero_souls
                .Localize(NumericFuncs.Shorten(Controllers.heroSoulsController.GetAscendHeroSoulWorldDamageBonus())));
            return;
        }
        var souls = Controllers.heroSoulsController.GetAscensionHeroSouls();
        // Each soul counts for ten percent, so 25 souls are shown as 250.
        string damage = MiscTexts.s_to_all_damage.Localize(NumericFuncs.Shorten(souls * DamagePercentPerSoul));
        TextFuncs.SetText(gainList, $"{MiscTexts.s_hero_souls.Localize(NumericFuncs.Shorten(souls))}\n({damage})");
    }

    protected override void OnConfirm()
    {
        // The souls to be gained may have changed since the text was last written, so it is
        // brought up to date before the attempt.
        RefreshGain();
        if (Controllers.ascensionController.Ascend(playSound: true))
        {
            Popup.ClosePopup(this);
        }
        else if (!Controllers.ascensionController.PassesSalvageCheck())
        {
            // The heroes have found a relic meanwhile, which has to go first.
            Popup.ClosePopup(this);
            Popup.ShowAscensionPopup();
        }
    }

    /// <summary>
    /// No callback is passed, because completePurchaseFromPopup leaves it to the confirmation to
    /// complete the purchase.
    /// </summary>
    private static void OnBuyQuickAscension() => Popup.ShowRubyItemPurchaseConfirmation(
        RubyItemIds.SOUL_PACK_1, yesCallback: null, itemName: null, showCurrentRubyBalance: true, completePurchaseFromPopup: true);
}
