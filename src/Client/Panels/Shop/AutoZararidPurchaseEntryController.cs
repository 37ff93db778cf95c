/*
 * Runs one tile of the skin list, which stands for a single skin or for the random choice. SetSkin
 * or SetRandom says which, and UpdateAutoclicker then works out the lock, check mark, picture and
 * buy button from what the player owns. A click chooses, explains or starts a purchase but does
 * not redraw the tile; the purchase and skin events do that by leading back to UpdateAutoclicker.
 * They are subscribed in OnStarted and released in Teardown.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>A look for autoclickers: chosen with a click when it is owned, otherwise for sale. One more picks any of them.</summary>
public sealed class AutoZararidPurchaseEntryController : UIEventHandler
{
    private const string GiftColor = "#00fff9";

    private AutoZararidSkinData? _skinData;

    public uint skinId { get; private set; }
    public bool isRandom { get; private set; }
    public SceneObject tooltipAnchor { get; private set; } = null!;

    /// <summary>On phones, over <see cref="buyButton"/>.</summary>
    public Label? unlockText;

    /// <summary>On desktops: what else comes with the skin.</summary>
    public Label? descriptionText;
    public Image lockIcon = null!;
    public Image checkmarkIcon = null!;
    public Image randomIcon = null!;
    public ButtonView? buyButton;
    public Autoclicker autoZararid = null!;

    /// <summary>
    /// The random tile has skinId 0, so isRandom is tested first to keep 0 from being looked up as
    /// a skin.
    /// </summary>
    private bool HasSkin => !isRandom && Controllers.autoClickController.HasAutoclickerSkin(skinId);
    /// <summary>
    /// Also false when there is no skin data, as on the random tile.
    /// </summary>
    private bool IsForSale => !HasSkin && _skinData is { purchasable: true };

    public void SetSkin(uint id)
    {
        (skinId, isRandom) = (id, false);
        autoZararid.SetSkin(id);
        _skinData = Controllers.autoClickController.GetAutoclickerWithId(id);
        // The button exists only where the template made one. Without skin data it shows a price
        // of 0 and follows an empty item id.
        if (buyButton != null)
            RubyPriceLook.Follow(buyButton.SetText((_skinData?.mobileRubyPrice ?? 0).ToString()), _skinData?.itemId ?? "");
        UpdateAutoclicker();
    }

    /// <summary>
    /// Clearing the data matters: a null _skinData is what makes the tooltip use the texts for the
    /// random choice.
    /// </summary>
    public void SetRandom()
    {
        (skinId, isRandom, _skinData) = (0, true, null);
        UpdateAutoclicker();
    }

    public void SetTooltipAnchor(SceneObject anchor) => tooltipAnchor = anchor;

    protected override void Init()
    {
        base.Init();
        // Keeps an anchor that was set before Init; only a tile without one shows the tooltip at
        // itself.
        tooltipAnchor ??= Object;
    }

    protected override void OnStarted()
    {
        autoZararid.MarkAsShopItem();
        autoZararid.HideRemoveButton();
        autoZararid.StopAnimation();
        autoZararid.Lock();
        AddListener(UIEventType.LeftClick, _ => OnClick());
        if (Platform.IsDesktopDisplay())
        {
            AddListener(UIEventType.MouseEnter, _ => ShowTooltip());
            AddListener(UIEventType.MouseExit, _ =>
            {
                Tooltip.Hide(tooltipAnchor);
                autoZararid.StopAnimation();
            });
            TextFuncs.SetText(descriptionText, PTexts.plus_1_auto_zararid);
        }
        else
        {
            buyButton?.SetCallback(PurchaseSkinForMobile);
            TextFuncs.SetText(unlockText, UTexts.unlock);
        }
        UIFuncs.ShowFingerCursorOnMouseOver(this);
        GameEvents.PurchasedItemWithRubies += OnPurchasedWithRubies;
        GameEvents.PurchasedItemWithMoney += OnPurchasedWithMoney;
        AutoclickerEvents.ChangeSkin += OnSkinsChanged;
        AutoclickerEvents.NewSkinGranted += OnSkinsChanged;
    }

    /// <summary>
    /// These events belong to static classes, so a tile left subscribed would be kept in memory and
    /// still be called after its end.
    /// </summary>
    protected override void Teardown()
    {
        base.Teardown();
        GameEvents.PurchasedItemWithRubies -= OnPurchasedWithRubies;
        GameEvents.PurchasedItemWithMoney -= OnPurchasedWithMoney;
        AutoclickerEvents.ChangeSkin -= OnSkinsChanged;
        AutoclickerEvents.NewSkinGranted -= OnSkinsChanged;
    }

    private void UpdateAutoclicker()
    {
        // The lock needs a skin that is not owned and the check mark one that is, so they are not
        // shown together. The random tile has neither.
        bool isOwned = HasSkin;
        lockIcon.Object.Active = !isRandom && !isOwned;
        if (Platform.IsDesktopDisplay())
            descriptionText?.Object.Active = IsForSale;
        checkmarkIcon.Object.Active = isOwned && Controllers.autoClickController.GetCurrentAutoclickerSkinId() == skinId;
        autoZararid.Object.Active = !isRandom;
        randomIcon.Object.Active = isRandom;
        buyButton?.Object.Active = IsForSale;
    }

    private void ShowTooltip()
    {
        string header = _skinData?.name ?? RTexts.random_auto_zararid, body = GetExplanation();
        if (Platform.IsDesktopDisplay())
        {
            Tooltip.ShowTooltip(header, body, tooltipAnchor);
            autoZararid.PlayAnimation();
        }
        else
            Tooltip.ShowTooltipAt(header, body, tooltipAnchor, TooltipHorizontalPosition.Center, TooltipVerticalPosition.Center);
    }

    /// <summary>
    /// The first case that fits wins: no data gives the random text, an owned or unpurchasable skin
    /// just tells how it is acquired, and a phone names the ruby price. A desktop tells how it is
    /// acquired, adds the click hint if the store can sell, and ends with the coloured gift line.
    /// </summary>
    private string GetExplanation()
    {
        if (_skinData is not { } skin)
            return RTexts.randomly_selects_an_owned_autoclicker_skin;
        string text = skin.acquisitionMethod;
        if (!IsForSale)
            return text;
        if (!Platform.IsDesktopDisplay())
            return PTexts.purchasable_for_s_rubies.Localize(skin.mobileRubyPrice);
        if (Platform.inAppPurchases.CanPurchaseAutoclickers())
            text += "\n\n" + CTexts.click_to_purchase_excl;
        return $"{text}\n\n{YTexts.you_will_receive_this_skin_and_also_plus_one_autoclicker.Colorize(GiftColor)}";
    }

    /// <summary>
    /// Ownership is tested before the platform, so an owned skin is chosen everywhere. A skin not
    /// owned gives a tooltip on a phone, where buying has its own button; on a desktop it is
    /// bought, or nothing happens if it is not purchasable or the store is closed.
    /// </summary>
    private void OnClick()
    {
        if (isRandom)
            Controllers.autoClickController.SetRandomAutoclickerSkin();
        else if (HasSkin)
            Controllers.autoClickController.SetCurrentAutoclickerSkinId(skinId);
        else if (!Platform.IsDesktopDisplay())
            ShowTooltip();
        else if (_skinData is { purchasable: true } skin && Platform.IsStoreOpen())
            Purchase(skin);
    }

    private static void Purchase(AutoZararidSkinData skin)
    {
        // A skin carries two ids for its sale: the licence for the Steam cart and the item id for
        // other stores.
        if (!Platform.IsSteamVersion())
            Platform.inAppPurchases.BeginPurchase(skin.itemId);
        else
            SteamController.AddDLCToCart(skin.steamLicenseId);
    }

    private void PurchaseSkinForMobile() =>
        Popup.ShowRubyItemPurchaseConfirmation(_skinData?.itemId ?? "", null, null, showCurrentRubyBalance: true, completePurchaseFromPopup: true);

    private void OnPurchasedWithRubies(string itemId, BigNumber amount, double price) => OnPurchased(itemId);
    private void OnPurchasedWithMoney(string itemId, BigNumber amount) => OnPurchased(itemId);
    /// <summary>
    /// The id is ignored because a change concerns two tiles: the old one must lose its check mark
    /// and the new one gain it.
    /// </summary>
    private void OnSkinsChanged(uint id) => UpdateAutoclicker();

    private void OnPurchased(string itemId)
    {
        // The random tile has no data, so its null id matches no item that was bought.
        if (_skinData?.itemId == itemId)
            UpdateAutoclicker();
    }
}
