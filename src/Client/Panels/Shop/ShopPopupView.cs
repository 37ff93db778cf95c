/*
 * Runs the ruby shop while it is open. OnStarted fills the cards and labels, then subscribes to
 * purchases and to changes of gold and hero souls; OnDestroyed undoes the subscriptions. State
 * without a subscription here, such as whether relics may be seen, is polled by UpdateDisplay on
 * each update. Buying goes through a confirmation popup, and its outcome comes back as the
 * PurchasedItemWithRubies event.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The ruby shop. Whatever is bought asks first, and comes by itself.</summary>
public sealed partial class ShopPopupView : Component
{
    private readonly List<ShopPurchaseOptionView> allItems = [];

    public ShopPurchaseOptionView timelapseItem = null!;
    public ShopPurchaseOptionView autoZararidItem = null!;
    public ShopPurchaseOptionView ascensionItem = null!;
    public ShopPurchaseOptionView damageMultiplierItem = null!;
    public ShopPurchaseOptionView gildedHeroesItem = null!;
    public ShopPurchaseOptionView randomRelicsItem = null!;
    public ButtonView autoclickerSkinButton = null!;
    public Label purchaseMessage = null!;
    public Label thankYouMessage = null!;
    public Label goldText = null!;
    public Label heroSoulsText = null!;
    public HelpButtonView gildedHeroesHelpButton = null!;

    /// <summary>
    /// Worked out anew on each read, so a text made from it keeps the value of that moment.
    /// </summary>
    private static string QuickAscensionSouls =>
        NumericFuncs.Shorten(Controllers.heroSoulsController.GetPurchaseAscensionHeroSouls(true));

    protected override void OnStarted()
    {
        Controllers.userDataController.MarkNewShopItemsSeen();
        // Must come before UpdateDisplay: setting up a card resets it to not bought, which would
        // bring back the buy button of a damage multiplier the player already owns.
        SetupItems();
        GameEvents.ShopOpened("default");
        UIFuncs.SetupButton(autoclickerSkinButton, STexts.skins, () => Popup.ShowAutoclickerSelectPopup());
        TextFuncs.SetText(purchaseMessage, YTexts.your_purchases_contribute_to_the_continued_development_of_this_game);
        TextFuncs.SetText(thankYouMessage, TTexts.thank_you_excl);
        // The text is ready from the start, and the first purchase only has to switch the label
        // on.
        thankYouMessage.Object.Active = false;
        gildedHeroesHelpButton.AddListener(UIEventType.LeftClick, _ => Popup.ShowGildedHeroesPopup());
        UIFuncs.ShowFingerCursorOnMouseOver(gildedHeroesHelpButton);

        UpdateDisplay();
        // The handlers ignore their argument and ask the controllers for the current total, so
        // default serves for the first fill.
        UpdateGold(default);
        UpdateHeroSouls(default);
        GameEvents.PurchasedItemWithRubies += OnPurchasedItemWithRubies;
        GoldEvents.GoldAmountChanged += UpdateGold;
        UserDataEvents.HeroSoulsAmountChanged += UpdateHeroSouls;
    }

    protected override void OnUpdate() => UpdateDisplay();

    protected override void OnDestroyed()
    {
        // Without these removals the events would keep the destroyed popup reachable and call into
        // it at the next change.
        GameEvents.PurchasedItemWithRubies -= OnPurchasedItemWithRubies;
        GoldEvents.GoldAmountChanged -= UpdateGold;
        UserDataEvents.HeroSoulsAmountChanged -= UpdateHeroSouls;
    }

    private static string GetCost(string itemId) => NumericFuncs.ToLocalFormat(Controllers.shopPurchaseController.GetItemRubyCost(itemId));

    /// <summary>
    /// Nothing is bought yet at this point. The first null stands where TimelapsePurchaseEntry
    /// passes its callback; the shop needs none, since it listens to the purchase event.
    /// </summary>
    private static void OnBuyItemClick(string itemId) =>
        Popup.ShowRubyItemPurchaseConfirmation(itemId, null, null, showCurrentRubyBalance: true, completePurchaseFromPopup: true);

    private void UpdateDisplay()
    {
        // Works in one direction only: once marked as bought, the card stays so until SetupItem
        // runs for it again.
        if (Controllers.userDataController.HasRubyDamageMultiplier())
            damageMultiplierItem.ShowSinglePurchaseItemBought();
        randomRelicsItem.Object.Active = Controllers.itemsController.CanSeeItemsInGame();
        // What explains the gilded heroes is only there with them.
        gildedHeroesHelpButton.Object.Active = PopupAssets.GildedHeroesPopupPrefab != null;
        // Switches off the parent, the foot of the template, so its height of 24 goes along with
        // the text. The message must therefore stay a direct child of the foot.
        purchaseMessage.Object.Parent!.Active = Popup.CanBuyRubies;
    }

    private void UpdateGold(BigNumber gold) => TextFuncs.SetText(goldText, NumericFuncs.Shorten(Controllers.goldController.GetCurrentGold()));

    private void UpdateHeroSouls(BigNumber souls) =>
        TextFuncs.SetText(heroSoulsText, MiscTexts.s_hero_souls.Localize(NumericFuncs.Shorten(Controllers.heroSoulsController.GetCurrentHeroSouls())));

    /// <summary>
    /// Prices are otherwise written only during setup, so a new price for the auto zararid would
    /// not show without this second lookup. The other cards keep the price they opened with.
    /// </summary>
    private void OnPurchasedItemWithRubies(string itemId, BigNumber amount, double price)
    {
        thankYouMessage.Object.Active = true;
        if (itemId == RubyItemIds.AUTOZARARID_2)
            TextFuncs.SetText(autoZararidItem.CostText, GetCost(itemId));
    }
}
