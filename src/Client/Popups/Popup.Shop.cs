/*
 * Opens the shop's popups, asks before rubies are spent and thanks for purchases. A ruby purchase
 * first compares the balance with the price: too little leads to ShowBuyRubiesPrompt, enough leads
 * to ShowConfirmation, whose yes runs the caller's callback and, if wanted, the purchase. The
 * platform and kid friendly mode decide which popups may offer real money purchases.
 */
using Engine.Scenes;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Popups;

/// <summary>Rubies, purchases and presents.</summary>
public static partial class Popup
{
    /// <summary>Whether there is a store that sells rubies for real money.</summary>
    public static bool CanBuyRubies => Platform.IsStoreOpen() && !Platform.IsKidFriendlyModeEnabled();

    public static PopupView? ShowShopPopup() => CreatePopup(PopupAssets.StorePopupPrefab?.Invoke());
    public static PopupView? ShowTimelapsePurchasePopup() => CreatePopup(PopupAssets.TimelapsePurchasePopupPrefab?.Invoke());
    public static PopupView? ShowRubyIAPPopup() => UnlessKidFriendly(PopupAssets.RubyBundlePopupPrefab);
    public static PopupView? ShowYulbrightPresentPopup() => CreatePopup(PopupAssets.YulbrightPresentPopupPrefab?.Invoke())?.HideCloseButton();

    public static PopupView? ShowOfferPopup(bool fromUserClick)
    {
        var offers = Controllers.offersController;
        // Only a click counts as one in the log, and it is logged whether or not the popup then
        // opens. Without a current offer the id is empty.
        if (fromUserClick)
            offers.LogOfferClicked(offers.GetCurrentOffer()?.id ?? "");
        return CreatePopup(PopupAssets.OfferPopup?.Invoke());
    }

    public static void ShowBuyRubiesPrompt()
    {
        // Stands before CanBuyRubies, which is false in kid friendly mode too; otherwise these
        // players would get the general message of the last case.
        if (Platform.IsKidFriendlyModeEnabled())
            ShowMessage("You do not have enough rubies. \nCollect more rubies from hidden critters and mercenary quests.");
        else if (CanBuyRubies)
            CreatePopup(PopupAssets.RubyPurchasePromptPopupPrefab?.Invoke())?.DisableBackground().HideCloseButton();
        else
            ShowMessage(YTexts.you_need_more_rubies_excl);
    }

    public static void ShowSpendRuby(long price, string itemName, Action yesFunction) =>
        ShowConfirmation(STexts.spend_s_rubies_on_s.Localize(price, itemName), yesFunction);

    /// <param name="completePurchaseFromPopup">Whether a yes buys the item, too.</param>
    public static void ShowRubyItemPurchaseConfirmation(
        string itemId, Action? yesCallback, string? itemName, bool showCurrentRubyBalance, bool completePurchaseFromPopup)
    {
        long cost = Controllers.shopPurchaseController.GetItemRubyCost(itemId);
        double rubies = Controllers.rubiesController.GetCurrentRubies();
        // Exactly the price is enough: with a cost of 50, 49 rubies lead to the prompt and 50 to
        // the question.
        if (rubies < cost)
        {
            ShowBuyRubiesPrompt();
            return;
        }
        string question = string.IsNullOrEmpty(itemName) ? STexts.spend_s_rubies.Localize(cost) : STexts.spend_s_rubies_on_s.Localize(cost, itemName);
        if (showCurrentRubyBalance)
            question += "\n" + YTexts.you_have_s_rubies.Localize(rubies);
        // Only these two items can add a note. With one free slot, RELICS_X_3 tells of room for 1
        // of 3 relics; with three or more the note is empty and the question stays as it is.
        string note = itemId switch
        {
            RubyItemIds.SOUL_PACK_1 => NTexts.note_quick_ascensions_do_not_grant_hero_souls_for_bosses_after_zone_1000000,
            RubyItemIds.RELICS_X_3 => DescribeRoomForRelics(3),
            _ => "",
        };
        if (note.Length > 0)
            question += "\n\n" + note;
        ShowConfirmation(question, () =>
        {
            // The callback runs before the purchase. Without completePurchaseFromPopup it is all
            // that a yes does, so buying is then up to the caller.
            yesCallback?.Invoke();
            if (completePurchaseFromPopup)
                Controllers.shopPurchaseController.PurchaseItem(itemId, save: true);
        });
    }

    public static void ShowSpikedNogPopup()
    {
        // With none left nothing opens. Otherwise a yes consumes, and the count goes into the
        // question.
        uint count = Controllers.userDataController.GetNumSpikedNog();
        if (count > 0)
            ShowConfirmation(CTexts.consume_s_spiked_nog_for_s_cps.Localize(1, 1, MiscTexts.x_1_hour, count), () => Controllers.userDataController.ConsumeSpikedNog());
    }

    private static void OnIAPPurchaseConfirmed(string itemId)
    {
        // Rubies come first, then offers. The last case also catches an offer whose confirmation
        // popup didn't open, so that the purchase still gets its thanks.
        if (Controllers.shopPurchaseController.GetOrderForItemId(itemId) is { credits: > 0 } order)
            ShowMessage(TTexts.thank_you_n_n_enjoy_your_purchase_of_s_rubies.Localize(order.credits));
        else if (Controllers.offersController.GetOfferWithMatchingSKU(itemId) != null && CreatePopup(PopupAssets.OfferConfirmationPopupPrefab?.Invoke()) is { } popup)
        {
            popup.SetTitle(TTexts.thank_you_for_your_purchase.Localize().TrimEnd()).SelectNext(null);
            // Replaces the smaller spring that CreatePopup has just started. Spring finishes that
            // one first, so the two don't work on the scale together.
            Spring(popup, from: 0.5f, seconds: 0.3f);
        }
        else
            ShowMessage(TTexts.thank_you_for_your_purchase);
    }

    /// <summary>
    /// Takes the builder instead of its content, so that nothing is built when the mode forbids the
    /// popup.
    /// </summary>
    private static PopupView? UnlessKidFriendly(Func<SceneObject?>? template) =>
        Platform.IsKidFriendlyModeEnabled() ? null : CreatePopup(template?.Invoke());
}
