/*
 * Wires the buttons of a row to the game logic. SetupButtons is called from OnCreated, and its
 * callbacks read _merc at the moment of the click, so a row whose mercenary changes needs no new
 * wiring. Collecting acts at once; reviving, burying, dismissing and renaming go through a popup
 * whose callback does the work. The row's widgets are brought up to date afterwards by
 * UpdateDisplay.
 */
using Client.Popups;
using Client.Ui;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>What the player can do with a mercenary. Whatever costs something asks first.</summary>
public sealed partial class MercenaryEntryController
{
    private void SetupButtons()
    {
        // The cross starts hidden; UpdateDisplay shows it on a desktop display while a modifier
        // key is held.
        dismissButton.Object.Active = false;
        Bind(questButton, merc => Popup.ShowMercQuestChoicePopup(merc));
        Bind(collectButton, Collect);
        Bind(reviveButton, Revive);
        Bind(candyCane, ReviveWithCandyCane);
        Bind(buryButton, Bury);
        Bind(labelMaker, Rename);
        dismissButton.AddListener(UIEventType.LeftClick, _ =>
        {
            if (_merc != null)
                Dismiss(_merc);
        });
    }

    /// <summary>
    /// The check belongs inside the callback: _merc is null while the slot is empty and after
    /// REFRESH_MERCENARY.
    /// </summary>
    private void Bind(ButtonView button, Action<MercenaryModel> action) => button.SetCallback(() =>
    {
        if (_merc != null)
            action(_merc);
    });

    private void Collect(MercenaryModel merc)
    {
        Mercenaries.FinishQuest(merc);
        AudioEvents.PlaySFX(SoundIds.Deal);
        // Comes after FinishQuest, so that the tooltip is opened on the state the collection has
        // left.
        ShowTooltip();
    }

    private static void Revive(MercenaryModel merc)
    {
        // With 0 bonus lives only rubies are offered. With 1 or more the player is asked first,
        // and "no" leads on to the ruby price instead of ending the matter.
        if (merc.bonusLives <= 0)
        {
            ReviveForRubies(merc);
            return;
        }
        Popup.ShowNotification(new()
        {
            PopupMessage = MiscTexts.s_has_bonus_lives_would_you_like_to_use_one.Localize(StringFuncs.Localize(merc.name ?? "")),
            ButtonAText = YTexts.yes,
            ButtonACallback = () => Mercenaries.Revive(merc, useBonusLives: true),
            ButtonBText = NTexts.no,
            ButtonBCallback = () => ReviveForRubies(merc),
        });
    }

    private static void ReviveForRubies(MercenaryModel merc)
    {
        long price = Mercenaries.GetReviveCost(merc);
        double rubies = Controllers.rubiesController.GetCurrentRubies();
        // A price of 50 with 50 rubies opens the spending popup; with 49 the player is asked to
        // buy more, or only told so where rubies can't be bought.
        if (rubies >= price)
        {
            // If the revival fails and the mercenary is still dead, the method starts over with a
            // newly read price and balance. If it is alive by then, nothing more happens.
            Popup.ShowSpendRuby(price, RTexts.reviving_mercenary, () =>
            {
                // The rubies may be gone by now.
                if (!Mercenaries.Revive(merc, useBonusLives: false) && Mercenaries.IsDead(merc))
                    ReviveForRubies(merc);
            });
        }
        else if (!Popup.CanBuyRubies)
            Popup.ShowMessage(YTexts.you_need_more_rubies_excl);
        else
        {
            string question = YTexts.you_need_s_rubies_to_revive_this_mercenary_would_you_like_to_buy_some.Localize(price, rubies);
            // Only opens the purchase; the revival isn't resumed afterwards and has to be clicked
            // again.
            Popup.ShowConfirmation(question, () => Popup.ShowRubyIAPPopup());
        }
    }

    private static void ReviveWithCandyCane(MercenaryModel merc) => Popup.ShowConfirmation(
        UTexts.use_a_candy_can_to_resurrect_s.Localize(merc.name ?? "", Controllers.userDataController.GetNumCandyCanes()),
        () => Mercenaries.ReviveMercWithCandyCane(merc));

    private static void Bury(MercenaryModel merc) => Popup.ShowConfirmation(DTexts.do_you_want_to_bury_this_mercenary, () =>
    {
        Mercenaries.Bury(merc);
        AudioEvents.PlaySFX(SoundIds.Reward);
    }, destroysProgress: true);

    private static void Dismiss(MercenaryModel merc) => Popup.ShowConfirmation(
        ATexts.are_you_sure_you_want_to_permanently_remove_s.Localize(StringFuncs.Localize(merc.name ?? "")),
        () => Mercenaries.DismissMercenary(merc),
        destroysProgress: true);

    private static void Rename(MercenaryModel merc) => Popup.ShowConfirmation(
        GTexts.give_this_mercenary_a_new_random_name.Localize(Controllers.userDataController.GetNumLabelMakers()),
        () => Mercenaries.RerollMercenaryName(merc, useLabelMaker: true));
}
