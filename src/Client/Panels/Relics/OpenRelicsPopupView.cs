/*
 * Shows newly gained relics in up to three shut chests and, when the last has been revealed,
 * offers three more for rubies. Setup fills the chests and counts them in _numToOpen. A click on a
 * chest comes back through ShowItem, which moves the selection on and starts a delay; the end of
 * that delay lowers the count, and at zero OnAllOpen brings up the offer and the close button.
 * Setup has to run before OnStarted, which takes a count of zero to mean that there is nothing to
 * open.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>New relics, each in a chest that the player opens.</summary>
public sealed class OpenRelicsPopupView : Component
{
    private const float SecondsToReveal = 1;

    /// <summary>
    /// Chests filled but not yet revealed. It falls when a reveal ends, not at the click, so the
    /// offer waits for the last relic to be seen.
    /// </summary>
    private int _numToOpen;

    public Tweens _tweens = null!;
    public Label messageText = null!;
    public Label promptText = null!;
    public Label priceText = null!;
    public ButtonView purchaseButton = null!;
    public SceneObject price = null!;
    public RelicChestLogic chest1 = null!;
    public RelicChestLogic chest2 = null!;
    public RelicChestLogic chest3 = null!;
    public RubyPurchaseUIController rubiesUI = null!;

    public void Setup(ItemModel[] items, string? message)
    {
        TextFuncs.SetText(messageText, GetMessage(items, string.IsNullOrEmpty(message) ? null : message));
        TextFuncs.SetText(promptText, CTexts.click_to_open_excl);
        // Chest and item are paired by index, so an item that was not kept leaves its own chest
        // hidden and the others do not move up.
        foreach (var (index, chest) in new[] { chest1, chest2, chest3 }.Index())
            if (SetupChest(chest, items, index))
                _numToOpen++;
    }

    protected override void OnCreated()
    {
        ShowOffer(false);
        purchaseButton.SetText(BTexts.buy_n_3_relics).SetCallback(OnBuyMore);
        RubyPriceLook.Follow(purchaseButton, RubyItemIds.RELICS_X_3);
        priceText.Text = Controllers.shopPurchaseController.GetItemRubyCost(RubyItemIds.RELICS_X_3).ToString();
        if (Platform.IsDesktopDisplay())
            purchaseButton.Explain(() => "", () => GTexts.get_3_more_relics_now_excl);
    }

    /// <summary>Nothing is left to open: every relic was salvaged for want of a slot.</summary>
    protected override void OnStarted()
    {
        SelectNextChest();
        if (_numToOpen == 0)
            OnAllOpen();
    }

    /// <summary>
    /// Takes the first chest in order that is shown and still shut, or passes null when none is
    /// left.
    /// </summary>
    private void SelectNextChest() =>
        Popup.FrameOf(this)?.SelectNext(new[] { chest1, chest2, chest3 }.FirstOrDefault(chest => chest.Object.Active && !chest.IsOpen)?.Object);

    /// <summary>Tells only of what the player really has now.</summary>
    private static string GetMessage(ItemModel[] items, string? message)
    {
        var relics = Controllers.itemsController;
        int numKept = items.Count(relics.IsKept);
        // An empty array also ends here, as 0 equals 0. With two of three kept and no message, the
        // result is the count 2, a line break and the cores for the rest; with none kept, only the
        // cores.
        if (numKept == items.Length)
            return message ?? CountRelics(numKept);
        string cores = WTexts.what_found_no_room_became_s_forge_cores.Localize(relics.GetPointsInsteadOf(items));
        return message == null && numKept == 0 ? cores : $"{message ?? CountRelics(numKept)}\n{cores}";
    }

    private static string CountRelics(int count) => LanguageManager.IsInJapanese()
        ? $"{MiscTexts._relics_excl}{count}{YTexts.you_have_received_}"
        : $"{YTexts.you_have_received_}{count}{MiscTexts._relics_excl}";

    private bool SetupChest(RelicChestLogic chest, ItemModel[] items, int index)
    {
        // The length is checked first, so that with two items the third chest is hidden without
        // reading past the array.
        bool isFilled = index < items.Length && Controllers.itemsController.IsKept(items[index]);
        chest.Object.Active = isFilled;
        if (!isFilled)
            return false;
        chest.Setup(items[index].uid, _tweens);
        chest.SetCallback(ShowItem);
        return true;
    }

    private void ShowItem()
    {
        SelectNextChest();
        promptText.Enabled = false;
        _tweens.AddDelayedCall(OnItemRevealFinished, SecondsToReveal, 0);
    }

    private void OnItemRevealFinished()
    {
        // Each click has its own delay, so with two chests the first end leaves 1 and only the
        // second reaches 0, however quickly they were clicked.
        if (--_numToOpen == 0)
            OnAllOpen();
    }

    private void OnAllOpen()
    {
        ShowOffer(true);
        Popup.ShowCloseButton(this);
    }

    private void ShowOffer(bool isShown) => purchaseButton.Object.Active = price.Active = rubiesUI.Object.Active = isShown;

    private void OnBuyMore() => Popup.ShowRubyItemPurchaseConfirmation(
        RubyItemIds.RELICS_X_3, () => Popup.ClosePopup(this), null, showCurrentRubyBalance: true, completePurchaseFromPopup: true);
}
