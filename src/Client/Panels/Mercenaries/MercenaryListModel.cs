/*
 * Tells the list which mercenary rows exist and which are shown. The ids are fixed slots, so
 * hiring or losing a mercenary changes only what IsEntryVisible answers; the events merely queue a
 * new look at that. The entry for hiring is added apart from the rows.
 */
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Panels;

/// <summary>The mercenaries in the order in which they came, and below them the way to the next one.</summary>
public sealed class MercenaryListModel : ListModel
{
    public Func<HireMercenaryEntryController> hireMercEntry = HireMercenaryTemplate.Build;

    /// <summary>
    /// If only slots 0 to 2 hold a mercenary, the rows 3 and 4 stay hidden.
    /// </summary>
    public override uint[] GetIdsInList() => [0, 1, 2, 3, 4];

    public override bool IsEntryVisible(uint id) =>
        Controllers.mercenaryController.CanAccessMercenaries() && Controllers.mercenaryController.GetMercenaryByCreationIndex(id) != null;

    public override int GetScrollId() => ScrollMemory.MERCENAARIES_SCROLL_ID;
    public override TabButtonType GetTabType() => TabButtonType.MercenariesTab;

    public override EntryController InitializeEntry(SceneObject entry, uint entryId)
    {
        var controller = entry.Require<MercenaryEntryController>();
        // The row finds both its mercenary and its update flags by this id.
        controller.SetId(entryId);
        return controller;
    }

    /// <summary>
    /// Has no id, so IsEntryVisible doesn't govern it.
    /// </summary>
    protected override void OnPostInit(SceneObject targetParent) => targetParent.Children.Add(hireMercEntry().Object);

    protected override void AddListeners()
    {
        MercenaryEvents.MercenaryAdded += OnMercenariesChanged;
        MercenaryEvents.MercenaryBuried += OnMercenariesChanged;
        MercenaryEvents.MercenaryDismissed += OnMercenariesChanged;
        UserDataEvents.HeroSoulsEarnedFromQuickAscension += OnAscended;
    }

    /// <summary>
    /// Must mirror AddListeners line for line: a handler left behind would keep this model alive
    /// and still be called.
    /// </summary>
    protected override void RemoveListeners()
    {
        MercenaryEvents.MercenaryAdded -= OnMercenariesChanged;
        MercenaryEvents.MercenaryBuried -= OnMercenariesChanged;
        MercenaryEvents.MercenaryDismissed -= OnMercenariesChanged;
        UserDataEvents.HeroSoulsEarnedFromQuickAscension -= OnAscended;
    }

    private void OnMercenariesChanged(MercenaryModel mercenary) => QueueVisibilityUpdate();
    private void OnAscended(BigNumber heroSouls) => QueueVisibilityUpdate();
}
