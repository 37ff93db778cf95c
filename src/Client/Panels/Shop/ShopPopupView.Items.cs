/*
 * Fills the six cards of the shop and supplies the longer explanation for each. SetupItems runs
 * once, from OnStarted, and passes every card through SetupItem, which binds the item and its
 * action and writes the labels. Five cards go through the local function Offer, which uses one
 * item id for lookup, price and purchase; the timelapse card differs, because its length is chosen
 * in a second popup.
 */
using Client.Popups;
using Client.Ui;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The goods, and what is said about them.</summary>
public sealed partial class ShopPopupView
{
    private void SetupItems()
    {
        SetupItem(timelapseItem, "timelapse", TTexts.timelapse, BTexts.buy_n_timelapse, "*      ", () => Popup.ShowTimelapsePurchasePopup());
        Offer(autoZararidItem, RubyItemIds.AUTOZARARID_2,
            $"{PTexts.plus_1_auto_zararid}\n{Controllers.premiumItems.GetItemDescription(RubyItemIds.AUTOZARARID_2)}", BTexts.buy_n_auto_zararid);
        // The number of souls is written into the card once, at this moment, whereas
        // GetExplanation works it out again whenever it runs.
        Offer(ascensionItem, RubyItemIds.SOUL_PACK_1,
            $"{MiscTexts.s_hero_souls.Localize(QuickAscensionSouls)}\n{PTexts.plus_1_ascension}", BTexts.buy_n_quick_ascension);
        Offer(damageMultiplierItem, RubyItemIds.DAMAGE_X_2, MiscTexts.x_2x_multiplier_to_all_your_damage_forever, BTexts.buy_n_double_damage);
        Offer(gildedHeroesItem, RubyItemIds.HERO_PACK_1, PTexts.plus_3_random_gilded_heroes, BTexts.buy_3_n_gilded_heroes);
        Offer(randomRelicsItem, RubyItemIds.RELICS_X_3, PTexts.plus_3_random_relics, BTexts.buy_n_3_relics);

        void Offer(ShopPurchaseOptionView row, string itemId, string itemText, string label) =>
            SetupItem(row, itemId, itemText, label, GetCost(itemId), () => OnBuyItemClick(itemId));
    }

    /// <param name="cost">A star where the price depends on a choice to come.</param>
    private void SetupItem(ShopPurchaseOptionView row, string premiumItem, string itemText, string label, string cost, Action buyAction)
    {
        // The name must belong to a known item, because Setup reads internalName from the result
        // straight away.
        row.Setup(Controllers.premiumItems.GetPremiumItemByInternalName(premiumItem)!, buyAction);
        // Cuts at the first line break only: "A\nB\nC" gives the name "A" and the description
        // "B\nC". A text without a break, such as that of the relics, leaves the description
        // empty.
        string[] lines = itemText.Split('\n', 2);
        TextFuncs.SetText(row.ItemText, lines[0]);
        TextFuncs.SetText(row.DescriptionText, lines.Length > 1 ? lines[1] : "");
        TextFuncs.SetText(row.CostText, cost);
        row.BuyButton.SetText(label.Replace('\n', ' ')).Explain(() => "", () => GetExplanation(row));
        allItems.Add(row);
    }

    /// <summary>
    /// Cards are told apart by reference, so the fields must still hold the instances that were set
    /// up. The last branch catches whatever is left, which here is the relics card; a new card
    /// needs its own branch before it, or it would show the relics text.
    /// </summary>
    private string GetExplanation(ShopPurchaseOptionView row) =>
        row == timelapseItem ? Join(
            FTexts.fast_forward_8_24_48_or_168_hours_in_time,
            TTexts.timelapse_automatically_progresses_through_zones,
            YTexts.you_are_considered_to_be_idle_when_timelapsing)
        : row == autoZararidItem ? Join(
            RTexts.receive_an_auto_zararid_that_can,
            ATexts.auto_clickers_placed_on_monsters_stack_unlimitedly,
            ATexts.auto_clickers_are_permanent)
        : row == ascensionItem ? RTexts.receive_all_the_hero_souls_you_are_waiting_for_without_having_to_ascend.Localize(QuickAscensionSouls)
        : row == damageMultiplierItem ? RTexts.receive_a_2x_multiplier_to_all_your_damage_forever
        : row == gildedHeroesItem ? GTexts.gilded_heros_get_50_percent_more_damage
        : ITexts.instantly_get_3_random_relics_without_having_to_hunt_for_them;

    private static string Join(params string[] parts) => string.Join("\n\n", parts);
}
