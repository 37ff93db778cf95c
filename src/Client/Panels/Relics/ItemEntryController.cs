/*
 * Shows one relic slot: picture, rarity colour, frame and mark for whatever lies in the slot with
 * this id, and the tooltip about it. SetId and UpdateItem read the slot anew, and ApplyUpdates
 * does so for flagged slots once polling is turned on. Pointer events lead to the glow and the
 * tooltip, by separate ways for desktop and phone. The static isItemBeingDragged is shared by all
 * entries and decides whether a tap or a pickup counts.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Panels;

/// <summary>A slot for a relic, and what lies in it.</summary>
public sealed class ItemEntryController : EntryController
{
    private bool _pollForUpdates;

    public Image icon = null!;
    public Shape background = null!;
    public SceneObject frame = null!;
    public SceneObject glow = null!;

    /// <summary>Nobody has looked at the relic yet.</summary>
    public SceneObject exclamationMark = null!;

    /// <summary>
    /// Static state outlives the entries, so a reset has to clear it. Left true, it would make
    /// PickupItem and Tap do nothing.
    /// </summary>
    static ItemEntryController() => FreshProcess.OnReset(() => isItemBeingDragged = false);

    /// <summary>Some relic is on its way to another slot.</summary>
    public static bool isItemBeingDragged { get; internal set; }

    public ItemModel? itemModel { get; private set; }

    public override void SetId(uint entryId)
    {
        base.SetId(entryId);
        UpdateItem();
    }

    public override void ApplyUpdates()
    {
        if (!_pollForUpdates)
            return;
        int flags = PanelUpdates.items.GetUpdates((int)id);
        if (flags == 0)
            return;
        // Cleared whichever flags were set, so a flag other than UPDATE_ITEM is used up here
        // without a redraw.
        PanelUpdates.items.ClearUpdates((int)id);
        if ((flags & ItemUpdates.UPDATE_ITEM) != 0)
            UpdateItem();
    }

    public void EnableUpdatePolling() => _pollForUpdates = true;

    public void UpdateItem()
    {
        itemModel = Controllers.itemsController.GetItemInSlot((int)id);
        background.Enabled = icon.Object.Active = itemModel != null;
        // An empty slot has a frame and so has an equipped relic; only a relic that is not
        // equipped goes without.
        frame.Active = itemModel == null || Controllers.itemsController.IsItemEquipped(itemModel);
        exclamationMark.Active = itemModel is { isNew: true };
        // The tooltip may be open on this entry while its relic changes. It is then hidden if the
        // slot is now empty, or else written anew at the end.
        bool isExplained = Tooltip.ShownFor == Object;
        if (itemModel == null)
        {
            if (isExplained)
                Tooltip.Hide(Object);
            return;
        }
        background.Color = RarityColors.Ground(itemModel.rarity);
        icon.Picture = Sprites.GetItem(itemModel).At(ItemEntryTemplate.IconSize);
        if (isExplained)
            ShowTooltip(itemModel);
    }

    public void DisableUIEvents() => SetUIEvents(false);
    public void EnableUIEvents() => SetUIEvents(true);

    public void ShowFrame() => frame.Active = true;
    public void HideFrame() => frame.Active = false;
    public void ShowGlow() => glow.Active = true;
    public void HideGlow() => glow.Active = false;

    public void PickupItem()
    {
        if (!isItemBeingDragged && itemModel != null)
            ItemPanelEvents.PickupItem(id);
    }

    protected override void OnCreated()
    {
        var events = Object.GetOrAdd<ButtonView>();
        events.soundId = 0;
        // On a desktop, pointing at a relic explains it. On a phone a tap does that, and entering
        // only lights up a filled slot while a relic is dragged over it.
        if (Platform.IsDesktopDisplay())
            events.AddListener(UIEventType.MouseEnter, _ => PointAt()).AddListener(UIEventType.MouseExit, _ => Leave());
        else
            events.AddListener(UIEventType.MouseEnter, _ => PointAtOnPhone())
                .AddListener(UIEventType.MouseExit, _ => HideGlow())
                .AddListener(UIEventType.LeftClick, _ => Tap());
        HideGlow();
    }

    private void PointAt()
    {
        if (itemModel == null)
            return;
        ShowGlow();
        Look(itemModel);
    }

    private void Leave()
    {
        Tooltip.Hide(Object);
        HideGlow();
    }

    private void PointAtOnPhone()
    {
        if (itemModel != null && isItemBeingDragged)
            ShowGlow();
    }

    private void Tap()
    {
        if (itemModel != null && !isItemBeingDragged)
            Look(itemModel);
    }

    private void Look(ItemModel item)
    {
        Controllers.itemsController.MarkItemSeen(item);
        ShowTooltip(item);
        // Read back after MarkItemSeen, so the mark follows what that call left in isNew.
        exclamationMark.Active = item.isNew;
    }

    private void ShowTooltip(ItemModel item)
    {
        string header = Controllers.itemsController.GetTooltipHeaderText(item), body = Controllers.itemsController.GetTooltipBodyText(item);
        Tooltip.ShowTooltip(header, body, Object);
    }

    private void SetUIEvents(bool isOn)
    {
        Object.GetOrAdd<ButtonView>().Enabled = isOn;
        Object.GetOrAdd<IgnoreControllerNavigation>().Enabled = !isOn;
        // Turning events on makes only the HitArea a target again, so that pictures and shapes do
        // not catch the pointer. Turning them off clears every graphic, also on inactive children
        // such as a hidden glow.
        foreach (var graphic in Object.GetAllInChildren<Graphic>(withInactive: true))
            graphic.IsHitTarget = isOn && graphic is HitArea;
    }
}
