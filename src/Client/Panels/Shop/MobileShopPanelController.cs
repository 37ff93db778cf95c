using System.Numerics;
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The ruby shop on a phone. Events only note what has changed; the next frame rewrites that in all rows.</summary>
public sealed class MobileShopPanelController : PanelController
{
    private const int UPDATE_UI_TEXTS = 1, UPDATE_ITEM_DESCRIPTIONS = 2, UPDATE_ITEM_COSTS = 4, UPDATE_ITEM_AVAILABILITY = 8, UPDATE_HOLIDAY_ICONS = 16;
    private const int UpdateAll = 0xFFFFFF;

    /// <summary>Opens a popup where the hours are chosen.</summary>
    private const string Timelapse = "timelapse";
    private const int FirstZoneWithSouls = 105;

    private readonly List<ShopPurchaseOptionView> _items = [];
    private int _flags;
    private bool _returnToTop;

    /// <summary>What was bought flies from here.</summary>
    private Vector3 _lastTapPosition;

    public Func<PremiumItemData, ShopPurchaseOptionView> itemPrefab = null!;
    public SceneObject itemHolder = null!;
    public ButtonView autoclickSkinsButton = null!;
    public ButtonView getMoreRubiesButton = null!;
    public SceneObject halloweenIcon = null!;
    public SceneObject christmasIcon = null!;
    public ScrollBar scrollbar = null!;

    public override void OnSelectPanel() => Controllers.userDataController.LogClickOnShopTab();

    public static bool CanBuyHeroSouls() =>
        Controllers.userDataController.GetHighestFinishedZonePersist() >= FirstZoneWithSouls || Controllers.userDataController.IsTranscendent();

    public static bool IsTimelapseItem(string itemId) => itemId is "timelapse8" or "timelapse24" or "timelapse48" or "timelapse168";

    public void BuyItem(string itemName)
    {
        _lastTapPosition = Stage.Pointer.World;
        if (itemName == Timelapse)
            Popup.ShowTimelapsePurchasePopup();
        else
            Popup.ShowRubyItemPurchaseConfirmation(itemName, null, null, showCurrentRubyBalance: true, completePurchaseFromPopup: true);
        Log.Write($"Shop: {itemName}");
    }

    protected override void OnCreated()
    {
        getMoreRubiesButton.SetCallback(() => Popup.ShowRubyIAPPopup());
        getMoreRubiesButton.Object.Active = PopupAssets.RubyBundlePopupPrefab != null;
        autoclickSkinsButton.SetCallback(() => Popup.ShowAutoclickerSelectPopup());
        GameEvents.ShopOpened("default");
        foreach (var item in StaticData.GetAllData<PremiumItemData>().OrderBy(item => item.mobileDisplayOrder))
            AddItem(item);
        Controllers.AddInitListener(QueueAll, invokeIfAlreadyInitialized: true);
        GameEvents.PurchasedItemWithRubies += OnItemPurchased;
        GameEvents.LanguageChanged += OnLanguageChanged;
        ZoneEvents.ZoneFinished += OnZoneFinished;
        ItemEvents.AscensionItemRewarded += OnAscensionItemRewarded;
    }

    protected override void OnEnabled()
    {
        _returnToTop = true;
        _flags |= UPDATE_HOLIDAY_ICONS;
    }

    protected override void OnUpdate()
    {
        if ((_flags & UPDATE_UI_TEXTS) != 0)
            UpdateUIText();
        if ((_flags & UPDATE_ITEM_DESCRIPTIONS) != 0)
            UpdateShopItemDescriptions();
        if ((_flags & UPDATE_ITEM_COSTS) != 0)
            UpdateShopItemCosts();
        if ((_flags & UPDATE_ITEM_AVAILABILITY) != 0)
            UpdateItemAvailability();
        if ((_flags & UPDATE_HOLIDAY_ICONS) != 0)
            UpdateHolidayIcons();
        _flags = 0;
    }

    protected override void OnLateUpdate()
    {
        if (_returnToTop)
            scrollbar.Value = 0;
        _returnToTop = false;
    }

    protected override void OnDestroyed()
    {
        Controllers.RemoveInitListener(QueueAll);
        GameEvents.PurchasedItemWithRubies -= OnItemPurchased;
        GameEvents.LanguageChanged -= OnLanguageChanged;
        ZoneEvents.ZoneFinished -= OnZoneFinished;
        ItemEvents.AscensionItemRewarded -= OnAscensionItemRewarded;
    }

    private void AddItem(PremiumItemData item)
    {
        var row = itemPrefab(item).Setup(item, () => BuyItem(item.internalName));
        itemHolder.Children.Add(row.Object);
        _items.Add(row);
    }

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

    private void UpdateShopItemCosts()
    {
        foreach (var row in _items)
            TextFuncs.SetText(row.CostText, row.itemId == Timelapse ? "*" : NumericFuncs.ToLocalFormat(Controllers.shopPurchaseController.GetItemRubyCost(row.itemId)));
    }

    private void UpdateShopItemDescriptions()
    {
        foreach (var row in _items)
        {
            bool isClosed = row.itemId == RubyItemIds.SOUL_PACK_1 && !CanBuyHeroSouls();
            row.BuyButton.Object.Active = !isClosed;
            TextFuncs.SetText(row.DescriptionText, isClosed
                ? DTexts.defeat_level_105_to_unlock_hero_souls
                : Controllers.premiumItems.GetItemDescription(row.premiumItemData));
        }
    }

    private void UpdateItemAvailability()
    {
        foreach (var row in _items)
        {
            if (row.itemId == RubyItemIds.DAMAGE_X_2)
                row.Object.Active = !Controllers.userDataController.HasRubyDamageMultiplier();
            else if (row.itemId == RubyItemIds.RELICS_X_3)
                row.Object.Active = Controllers.itemsController.CanSeeItemsInGame();
            else if (row.itemId == RubyItemIds.SOUL_PACK_1)
                row.BuyButton.Object.Active = CanBuyHeroSouls();
        }
    }

    private void UpdateHolidayIcons()
    {
        var player = Controllers.userDataController;
        christmasIcon.Active = HolidayChecker.IsChristmas() && player.GetChristmasSalesBuys() == 0;
        halloweenIcon.Active = HolidayChecker.IsHalloween() && player.GetHalloweenSalesBuys() == 0;
    }

    private void OnItemPurchased(string itemId, BigNumber amount, double price)
    {
        _flags |= UPDATE_ITEM_COSTS | UPDATE_ITEM_AVAILABILITY;
        if (itemId == RubyItemIds.SOUL_PACK_1)
            ShopPanelEvents.HeroSoulsPurchased(amount, _lastTapPosition);
        else if (IsTimelapseItem(itemId))
            ShopPanelEvents.TimelapsePurchased(amount, _lastTapPosition);
    }

    private void QueueAll() => _flags = UpdateAll;
    private void OnLanguageChanged(string language) => QueueAll();
    private void OnZoneFinished(ZoneModel zone) => _flags |= UPDATE_ITEM_DESCRIPTIONS | UPDATE_ITEM_AVAILABILITY;
    private void OnAscensionItemRewarded(ItemModel relic) => _flags |= UPDATE_ITEM_AVAILABILITY;
}
