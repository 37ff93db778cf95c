/*
 * Lists the premium items as rows and keeps their texts, prices and visibility current by looking
 * again every second. OnCreated builds the rows, and OnUpdate counts _untilLook down and refreshes
 * them when it runs out. A purchase, a new language or a finished zone only sets that countdown to
 * zero through UpdateAll, so the refresh itself comes with the next OnUpdate. BuyItem notes where
 * the player tapped, and OnItemPurchased passes that place on with the goods.
 */
using System.Numerics;
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The ruby shop as a tab, for phones.</summary>
public sealed class MobileShopPanelController : PanelController
{
    /// <summary>
    /// The text defeat_level_105_to_unlock_hero_souls names the same number, so the two must change
    /// together.
    /// </summary>
    private const int ZoneOfQuickAscensions = 105;

    /// <summary>What the goods are worth hangs on all that happens in the game.</summary>
    private const float SecondsBetweenLooks = 1;

    private readonly List<ShopPurchaseOptionView> _items = [];
    /// <summary>
    /// Seconds left until the next refresh. It starts at 0, so the first OnUpdate already fills in
    /// the rows.
    /// </summary>
    private float _untilLook;

    /// <summary>The place from which the bought goods fly off.</summary>
    private Vector3 _lastTapPosition;

    public SceneObject itemHolder = null!;
    public ButtonView autoclickSkinsButton = null!;
    public ButtonView getMoreRubiesButton = null!;
    public EarnRubiesButtonView rubiesAdButton = null!;
    public Sprite halloweenIcon = null!;
    public Sprite christmasIcon = null!;
    public ScrollBar scrollbar = null!;

    public override void OnSelectPanel() => Controllers.userDataController.LogClickOnShopTab();

    /// <summary>
    /// Either condition is enough: zone 105 itself counts, and a transcendent player needs no zone.
    /// </summary>
    public static bool CanBuyHeroSouls() =>
        Controllers.userDataController.GetHighestFinishedZonePersist() >= ZoneOfQuickAscensions || Controllers.userDataController.IsTranscendent();

    public void BuyItem(string itemName)
    {
        // Noted before the popup opens, because by the time the purchase is confirmed the pointer
        // has moved to another button.
        _lastTapPosition = Stage.Pointer.World;
        // The timelapse row stands for several lengths with their own prices, so it has its own
        // popup and shows "*" instead of a cost.
        if (itemName == RubyItemIds.TIMELAPSE)
            Popup.ShowTimelapsePurchasePopup();
        else
            Popup.ShowRubyItemPurchaseConfirmation(itemName, null, null, showCurrentRubyBalance: true, completePurchaseFromPopup: true);
    }

    protected override void OnCreated()
    {
        // Rows with the same display order keep the order of the data, as OrderBy is stable. Each
        // callback captures the item of its own turn of the loop.
        foreach (var item in StaticData.GetAllData<PremiumItemData>().OrderBy(item => item.mobileDisplayOrder))
        {
            var row = MobileShopPanelTemplate.BuildRow(item.internalName);
            row.Setup(item, () => BuyItem(item.internalName));
            itemHolder.Children.Add(row.Object);
            _items.Add(row);
        }
        GameEvents.ShopOpened("default");
        getMoreRubiesButton.SetCallback(() => Popup.ShowRubyIAPPopup());
        autoclickSkinsButton.SetCallback(() => Popup.ShowAutoclickerSelectPopup());
        rubiesAdButton.SetCallback(() => Popup.ShowPermaRubyAdPrompt());
        Controllers.AddInitListener(UpdateAll, true);
        GameEvents.PurchasedItemWithRubies += OnItemPurchased;
        GameEvents.LanguageChanged += OnLanguageChanged;
        ZoneEvents.ZoneFinished += OnZoneFinished;
    }

    /// <summary>
    /// Mirrors the subscriptions in OnCreated; a listener added there must be removed here, or the
    /// events go on calling a destroyed panel.
    /// </summary>
    protected override void OnDestroyed()
    {
        Controllers.RemoveInitListener(UpdateAll);
        GameEvents.PurchasedItemWithRubies -= OnItemPurchased;
        GameEvents.LanguageChanged -= OnLanguageChanged;
        ZoneEvents.ZoneFinished -= OnZoneFinished;
    }

    protected override void OnEnabled()
    {
        UpdateAll();
        Stage.Tasks.EndOfFrame(() => scrollbar.Value = 0, this);
    }

    /// <summary>
    /// The two ruby buttons are checked in each frame, all else only when the countdown runs out.
    /// </summary>
    protected override void OnUpdate()
    {
        rubiesAdButton.UpdateVisibility();
        getMoreRubiesButton.Object.Active = Popup.CanBuyRubies;
        // Unscaled time keeps the refresh at one second even if the game's time is slowed or
        // stopped.
        _untilLook -= Time.UnscaledDelta;
        if (_untilLook > 0)
            return;
        _untilLook = SecondsBetweenLooks;
        UpdateUIText();
        foreach (var row in _items)
        {
            UpdateDescription(row);
            TextFuncs.SetText(row.CostText, row.itemId == RubyItemIds.TIMELAPSE ? "*" : $"{Controllers.shopPurchaseController.GetItemRubyCost(row.itemId)}");
            UpdateAvailability(row);
        }
        UpdateHolidayIcons();
    }

    /// <summary>
    /// Texts are set anew at each look, which is why a change of language needs no more than
    /// UpdateAll.
    /// </summary>
    private void UpdateUIText()
    {
        getMoreRubiesButton.SetText(GTexts.get_more_rubies);
        autoclickSkinsButton.SetText(STexts.skins);
        foreach (var row in _items)
        {
            TextFuncs.SetText(row.ItemText, StringFuncs.Localize(row.premiumItemData!.name));
            row.BuyButton.SetText(UTexts.USE);
        }
    }

    private static void UpdateDescription(ShopPurchaseOptionView row) => TextFuncs.SetText(row.DescriptionText, IsLocked(row)
        ? DTexts.defeat_level_105_to_unlock_hero_souls
        : Controllers.premiumItems.GetItemDescription(row.premiumItemData!));

    private static void UpdateAvailability(ShopPurchaseOptionView row)
    {
        // A locked row stays in view without its button, and its description tells how to unlock
        // it. The switch hides whole rows: the damage multiplier once it is owned, and the relics
        // until the player can see items in the game.
        row.BuyButton.Object.Active = !IsLocked(row);
        row.Object.Active = row.itemId switch
        {
            RubyItemIds.DAMAGE_X_2 => !Controllers.userDataController.HasRubyDamageMultiplier(),
            RubyItemIds.RELICS_X_3 => Controllers.itemsController.CanSeeItemsInGame(),
            _ => true,
        };
    }

    private static bool IsLocked(ShopPurchaseOptionView row) => row.itemId == RubyItemIds.SOUL_PACK_1 && !CanBuyHeroSouls();

    private void UpdateHolidayIcons()
    {
        // The icon goes away with the first purchase in that holiday's sale, even while the
        // holiday lasts.
        christmasIcon.Object.Active = HolidayChecker.IsChristmas() && Controllers.userDataController.GetChristmasSalesBuys() == 0;
        halloweenIcon.Object.Active = HolidayChecker.IsHalloween() && Controllers.userDataController.GetHalloweenSalesBuys() == 0;
    }

    /// <summary>
    /// Timelapses are reported under the id of the length bought, so those ids are tested here and
    /// not TIMELAPSE, the id of the row. Other items only cause a refresh.
    /// </summary>
    private void OnItemPurchased(string itemId, BigNumber amount, double price)
    {
        UpdateAll();
        if (itemId == RubyItemIds.SOUL_PACK_1)
            ShopPanelEvents.HeroSoulsPurchased(amount, _lastTapPosition);
        else if (itemId is RubyItemIds.TIMELAPSE_8_HRS or RubyItemIds.TIMELAPSE_24_HRS or RubyItemIds.TIMELAPSE_48_HRS or RubyItemIds.TIMELAPSE_168_HRS)
            ShopPanelEvents.TimelapsePurchased(amount, _lastTapPosition);
    }

    /// <summary>
    /// Does no work itself, so several events in one frame cost a single refresh.
    /// </summary>
    private void UpdateAll() => _untilLook = 0;
    private void OnLanguageChanged(string language) => UpdateAll();
    private void OnZoneFinished(ZoneModel zone) => UpdateAll();
}
