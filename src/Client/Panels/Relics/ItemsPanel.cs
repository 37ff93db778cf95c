/*
 * Runs the relics tab: the junk pile and its salvage button, the purchase of more relics, and the
 * dragging. OnStarted hooks up events, buttons and tooltips, so the public fields that may not be
 * null must be assigned before it. From then on OnUpdate moves a drag along and counts down to the
 * next layout. Relic events only restart that countdown through QueueLayout, while the texts are
 * written at the start and when the language changes.
 */
using Client.Popups;
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The relics: the player drags them from slot to slot, makes them better with a click, and salvages the rest.</summary>
public sealed partial class ItemsPanel : PanelController
{
    /// <summary>Relics come and go in bursts, so the panel waits before it is laid out anew.</summary>
    private const int FramesToWait = 2;

    /// <summary>
    /// Updates left until the layout, or 0 when none is due. Each event sets it back to 2, so the
    /// layout comes with the second update after the last event of a burst.
    /// </summary>
    private int _framesUntilUpdate;

    public Label junkPileText = null!;
    public ButtonView salvageAllButton = null!;
    public SceneObject unequippedItems = null!;
    public HelpButtonView helpButton = null!;

    // Only where the panel fills the screen.
    public Label? header;
    public ButtonView? getMoreItemsButton;
    public RubyCountController? rubyCount;

    protected override void OnStarted()
    {
        // Null when the panel does not sit in a popup. IsInFront depends on it: with a parent
        // popup that one must be topmost, without one no popup may be open.
        _parentPopup = Object.GetInParents<PopupView>();
        Controllers.AddInitListener(QueueLayout, false);
        ItemPanelEvents.PickupItem += OnPickupItem;
        ItemEvents.ItemAdded += OnItemAdded;
        ItemEvents.ItemSalvaged += OnItemRemoved;
        ItemEvents.AllJunkSalvaged += QueueLayout;
        GameEvents.LanguageChanged += OnLanguageSet;

        salvageAllButton.SetCallback(OnSalvageJunkPile);
        if (Platform.IsDesktopDisplay())
            salvageAllButton.Explain(() => STexts.salvage, () => DTexts.destroy_all_items_in_junk_pile_to_gain_forge_cores);
        getMoreItemsButton?.SetCallback(OnBuyMoreItems);
        if (getMoreItemsButton != null)
            RubyPriceLook.Follow(getMoreItemsButton, RubyItemIds.RELICS_X_3);
        // The carried picture lies under the pointer and would otherwise get in the way of the
        // slot below it.
        dragItem.DisableUIEvents();
        dragItem.Object.Active = false;
        helpButton.SetTooltipCallbacks(() => YTexts.you_must_salvage_all_relics_in_your_junk_pile_in_order_to_ascend, () => JTexts.junk_pile);
        helpButton.SetHorizontalTooltipPosition(TooltipHorizontalPosition.Center);
        helpButton.SetTooltipVerticalPosition(TooltipVerticalPosition.Match);
        UpdateText();
        UpdateLayout();
        // Comes last because it looks for entries among the children, and those have to exist by
        // now.
        if (Platform.IsDesktopDisplay())
            LinkToEquipment();
    }

    protected override void OnUpdate()
    {
        UpdateItemDrag();
        // The first test keeps the counter from falling below 0 while nothing is queued.
        if (_framesUntilUpdate > 0 && --_framesUntilUpdate == 0)
            UpdateLayout();
    }

    /// <summary>A relic goes back when another tab is opened while it is dragged.</summary>
    protected override void OnDisabled()
    {
        // Otherwise the shared isItemBeingDragged would stay true, and entries would go on
        // ignoring taps and pickups.
        if (_dragging)
            ReleaseDragItem();
    }

    protected override void OnDestroyed()
    {
        Controllers.RemoveInitListener(QueueLayout);
        ItemPanelEvents.PickupItem -= OnPickupItem;
        ItemEvents.ItemAdded -= OnItemAdded;
        ItemEvents.ItemSalvaged -= OnItemRemoved;
        ItemEvents.AllJunkSalvaged -= QueueLayout;
        GameEvents.LanguageChanged -= OnLanguageSet;
    }

    /// <summary>From the first row of the junk pile, a game controller comes straight to the relics at work, and past the question mark back.</summary>
    private void LinkToEquipment()
    {
        var equipped = Object.GetInChildren<EquippedItemsController>()!.items;
        // With 4 equipment slots this takes up to 6 entries. Inactive ones count too, so empty
        // junk slots keep their place in the row.
        var firstRow = unequippedItems.GetAllInChildren<ItemEntryController>(withInactive: true).Take(2 * equipped.Length - 2);
        foreach (var (index, entry) in firstRow.Index())
        {
            // With 4 slots, entries 0 to 5 lead up to slots 0, 1, 1, 2, 2 and 3: the outer slots
            // get one entry each and the inner ones two.
            var above = equipped[(index + 1) / 2].Object;
            entry.Object.GetOrAdd<NavLinks>().Up = above;
            // Only entries 0 and 1 get a way back down to them, from slots 0 and 1. The other
            // slots get no link here.
            if (index < 2)
                above.GetOrAdd<NavLinks>().Down = entry.Object;
        }
        salvageAllButton.Object.GetOrAdd<NavLinks>().Left = helpButton.Object;
    }

    private void UpdateText()
    {
        TextFuncs.SetText(header, ETexts.equipped_relics);
        TextFuncs.SetText(junkPileText, JTexts.junk_pile);
        salvageAllButton.SetText(Platform.IsDesktopDisplay() ? STexts.salvage_junk_pile : STexts.salvage_all_junk);
        getMoreItemsButton?.SetText(GTexts.get_3_relics);
        rubyCount?.UpdateCost(Controllers.shopPurchaseController.GetItemRubyCost(RubyItemIds.RELICS_X_3));
    }

    private void UpdateLayout()
    {
        // Set before the rebuild below, and hidden while there is nothing to salvage.
        salvageAllButton.Object.Active = Controllers.itemsController.GetSalvageLength() > 0;
        EngineFuncs.RebuildLayout(unequippedItems);
    }

    /// <summary>
    /// The forge cores in the question are worked out when it is asked. Nothing is salvaged until
    /// the player confirms.
    /// </summary>
    private static void OnSalvageJunkPile() => Popup.ShowConfirmation(
        ATexts.are_you_sure_you_want_to_destroy_all_items_in_your_junk_pile.Localize(Controllers.itemsController.GetJunkPileSalvagePoints()),
        () =>
        {
            Controllers.itemsController.SalvageAllJunk();
            AudioEvents.PlaySFX(SoundIds.Deal);
        },
        destroysProgress: true);

    private static void OnBuyMoreItems() =>
        Popup.ShowRubyItemPurchaseConfirmation(RubyItemIds.RELICS_X_3, null, null, showCurrentRubyBalance: true, completePurchaseFromPopup: true);

    /// <summary>
    /// Also serves as the listener for init and for salvaged junk, so OnDestroyed has to take it
    /// off both.
    /// </summary>
    private void QueueLayout() => _framesUntilUpdate = FramesToWait;
    private void OnItemAdded(ItemModel item) => QueueLayout();
    private void OnItemRemoved(ItemModel item, int slot) => QueueLayout();
    private void OnLanguageSet(string language) => UpdateText();
}
