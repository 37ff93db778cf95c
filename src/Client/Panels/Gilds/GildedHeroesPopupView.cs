/*
 * Fills the popup of gilded heroes: a header for the kind of display, one entry for each hero that
 * can be gilded, and the amounts of souls and restored gilds. OnStarted does this once and then
 * subscribes to events; a change in souls raises a flag, and OnUpdate rewrites the amounts. The
 * entries follow gild changes by themselves. On the desktop the view also wires the purchase
 * button and its price.
 */
using Client.Popups;
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Progression;
using Logic.Texts;

namespace Client.Panels;

/// <summary>All heroes with their gilds, and three more for rubies.</summary>
public sealed class GildedHeroesPopupView : Component
{
    /// <summary>
    /// Lets several changes of souls between two updates end in a single rewrite of the texts.
    /// </summary>
    private bool _updateDisplay;

    public Label header = null!;
    public Label? purchasedGildsText;
    public Label? purchasedGildsCount;
    public Label? purchaseButtonCost;
    public Label[] heroSoulsText = [];
    public SceneObject heroesHolder = null!;
    public Func<GildedHeroEntryController> gildedHeroesEntryPrefab = null!;

    /// <summary>Buys gilds. Phones sell them in their shop.</summary>
    public ButtonView? purchaseButton;

    protected override void OnStarted()
    {
        if (Platform.IsDesktopDisplay())
            SetupDesktopDisplay();
        else
            TextFuncs.SetText(header, $"{TTexts.tap_degild_to_remove_one_gild_from_a_hero_and_gain_a_new_random_gild}\n"
                + TTexts.tap_boost_to_give_one_gild_to_a_hero_from_another_randomly_selected_other_hero);
        SetupHeroEntries();
        UpdateHeroSoulsText();
        UpdatePurchasedGildsText();
        // If the popup is asked for again while this one stands, this one closes instead of
        // staying beneath the new one.
        PopupEvents.ShowGildedHeroesPopup += OnNewGildedHeroesPopupOpened;
        UserDataEvents.HeroSoulsAmountChanged += OnHeroSoulsAmountChanged;
    }

    protected override void OnUpdate()
    {
        if (!_updateDisplay)
            return;
        _updateDisplay = false;
        UpdateHeroSoulsText();
        UpdatePurchasedGildsText();
    }

    protected override void OnDestroyed()
    {
        // Undoes both subscriptions of OnStarted, so that a destroyed popup is no longer asked to
        // close or update.
        PopupEvents.ShowGildedHeroesPopup -= OnNewGildedHeroesPopupOpened;
        UserDataEvents.HeroSoulsAmountChanged -= OnHeroSoulsAmountChanged;
    }

    private void SetupDesktopDisplay()
    {
        TextFuncs.SetText(header, GTexts.gilded_heros_get_50_percent_more_damage);
        // The button is null where the template built none, hence the checks here and below.
        purchaseButton?.SetText(BTexts.buy_3_random_n_gilded_heroes).SetCallback(OnBuyGildedHeroes);
        if (purchaseButton != null)
            RubyPriceLook.Follow(purchaseButton, RubyItemIds.HERO_PACK_1);
        TextFuncs.SetText(purchaseButtonCost, Controllers.shopPurchaseController.GetItemRubyCost(RubyItemIds.HERO_PACK_1).ToString());
    }

    /// <summary>The clicking hero cannot be gilded.</summary>
    private void SetupHeroEntries()
    {
        foreach (uint id in StaticData.GetAllIDs<HeroData>())
        {
            if (id == HeroRecord.ClickingHero)
                continue;
            // Each call builds a new row, which joins the list before Init gives it its hero and
            // draws it.
            var entry = gildedHeroesEntryPrefab();
            heroesHolder.Children.Add(entry.Object);
            entry.Init(Controllers.heroesController.GetHero(id));
        }
        // The button stands too far aside for a game controller to find it from each column.
        foreach (var lowest in heroesHolder.Children.TakeLast(GildedHeroesPopupTemplate.Columns))
            lowest.GetOrAdd<NavLinks>().Down = purchaseButton?.Object;
    }

    private void UpdateHeroSoulsText()
    {
        foreach (var text in heroSoulsText)
            TextFuncs.SetText(text, NumericFuncs.Shorten(Controllers.heroSoulsController.GetCurrentHeroSouls()));
    }

    /// <summary>After a transcension, what was bought comes back little by little.</summary>
    private void UpdatePurchasedGildsText()
    {
        double gilds = Controllers.heroesController.GetNumPurchasedGilds(), restored = Controllers.heroesController.GetNumExtraGildsAwarded();
        // Needs both a purchase and a transcension; otherwise both labels are emptied.
        bool isShown = gilds > 0 && Controllers.userDataController.IsTranscendent();
        bool isOneLine = Platform.IsMobileDisplay();
        // With 3 of 9 gilds restored, a phone puts both numbers into the first label and empties
        // the second. The desktop keeps the words in the first and writes the 3 and the 9 into the
        // second.
        TextFuncs.SetText(purchasedGildsText,
            !isShown ? "" : isOneLine ? PTexts.purchased_gilds_restored_s_s.Localize(restored, gilds) : PTexts.purchased_gilds_restored);
        TextFuncs.SetText(purchasedGildsCount, !isShown || isOneLine ? "" : MiscTexts.s_out_of_s.Localize(restored, gilds));
    }

    /// <summary>
    /// No callback is passed, as completePurchaseFromPopup leaves the purchase to the confirmation
    /// popup.
    /// </summary>
    private static void OnBuyGildedHeroes() => Popup.ShowRubyItemPurchaseConfirmation(
        RubyItemIds.HERO_PACK_1, yesCallback: null, itemName: null, showCurrentRubyBalance: true, completePurchaseFromPopup: true);

    private void OnNewGildedHeroesPopupOpened() => Popup.ClosePopup(this);
    private void OnHeroSoulsAmountChanged(BigNumber souls) => _updateDisplay = true;
}
