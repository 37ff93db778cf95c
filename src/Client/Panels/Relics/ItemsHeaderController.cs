/*
 * Shows the player's rubies and forge cores, and has the relic list laid out anew when relics
 * come, move or go. A change of amount, language or notation only sets bits in _updateFlags;
 * OnLateUpdate then writes the flagged texts once and clears the bits. The list is not queued in
 * this way but rebuilt straight from the event.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>What relics are bought and made better with. It also keeps the junk pile in order.</summary>
public sealed class ItemsHeaderController : Component
{
    /// <summary>
    /// These are bits that get combined: 1 | 2 gives 3, which is All. A further text would need the
    /// next free bit, 4, and a place in All.
    /// </summary>
    public const int UPDATE_RUBIES = 1;
    public const int UPDATE_SALVAGE_POINTS = 2;

    private const int All = UPDATE_RUBIES | UPDATE_SALVAGE_POINTS;

    private int _updateFlags;

    public Label rubiesText = null!;
    public Label forgeCoresText = null!;

    protected override void OnStarted()
    {
        UserDataEvents.RubyAmountChanged += OnRubiesChanged;
        ItemEvents.SalvagePointAmountChanged += OnForgeCoresChanged;
        ItemEvents.ItemAdded += OnItemAdded;
        ItemEvents.ItemMoved += OnItemMoved;
        ItemEvents.ItemSalvaged += OnItemSalvaged;
        ItemEvents.AllJunkSalvaged += RebuildLayout;
        GameEvents.LanguageChanged += OnLanguageChanged;
        UserDataEvents.DisplayScientificNotationToggled += OnNotationToggled;
        // If the controllers are ready already, UpdateAll is called at once. It only sets the
        // flags, so the texts follow in OnLateUpdate.
        Controllers.AddInitListener(UpdateAll, invokeIfAlreadyInitialized: true);
        // Writes both texts now, so that they do not stay blank until the first late update.
        UpdateText(All);
    }

    protected override void OnLateUpdate()
    {
        UpdateText(_updateFlags);
        // Without this the texts would be written again in every frame.
        _updateFlags = 0;
    }

    protected override void OnDestroyed()
    {
        // Each listener from OnStarted is taken off again, or the events would go on calling a
        // destroyed header.
        UserDataEvents.RubyAmountChanged -= OnRubiesChanged;
        ItemEvents.SalvagePointAmountChanged -= OnForgeCoresChanged;
        ItemEvents.ItemAdded -= OnItemAdded;
        ItemEvents.ItemMoved -= OnItemMoved;
        ItemEvents.ItemSalvaged -= OnItemSalvaged;
        ItemEvents.AllJunkSalvaged -= RebuildLayout;
        GameEvents.LanguageChanged -= OnLanguageChanged;
        UserDataEvents.DisplayScientificNotationToggled -= OnNotationToggled;
        Controllers.RemoveInitListener(UpdateAll);
    }

    private void UpdateText(int flags)
    {
        if ((flags & UPDATE_RUBIES) != 0)
            TextFuncs.SetText(rubiesText, NumericFuncs.Shorten(Controllers.rubiesController.GetCurrentRubies()) + MiscTexts._rubies);
        if ((flags & UPDATE_SALVAGE_POINTS) != 0)
            TextFuncs.SetText(forgeCoresText, MiscTexts.s_forge_cores.Localize(NumericFuncs.Shorten(Controllers.itemsController.GetTotalSalvagePoints())));
    }

    /// <summary>
    /// Finds the list by its tab, so the header needs no reference to it.
    /// </summary>
    private static void RebuildLayout() => EntryListContentController.RebuildLayout(TabButtonType.RelicsTab);
    private void UpdateAll() => _updateFlags = All;

    /// <summary>
    /// The amount passed in is not used. UpdateText reads the current one, so after several changes
    /// in one frame the latest is shown.
    /// </summary>
    private void OnRubiesChanged(double rubies) => _updateFlags |= UPDATE_RUBIES;
    private void OnForgeCoresChanged(long forgeCores) => _updateFlags |= UPDATE_SALVAGE_POINTS;
    private void OnItemAdded(ItemModel item) => RebuildLayout();
    private void OnItemMoved(ItemModel item, int from, int to) => RebuildLayout();
    private void OnItemSalvaged(ItemModel item, int slot) => RebuildLayout();
    private void OnLanguageChanged(string language) => UpdateAll();
    private void OnNotationToggled(bool isScientific) => UpdateAll();
}
