/*
 * Lists the places for ancients and decides which of them show, while each row finds its own
 * ancient. Around the rows it adds the entries that aren't ancients: summoning and, on phones,
 * sorting before them, respec and the free places after them. Purchases, respecs and a new order
 * queue an update of the list instead of changing it at once. Rows and model must read a place in
 * the same way, or a visible row would stand empty.
 */
using Client.Ui;
using Engine.Scenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Panels;

/// <summary>One place for each ancient there is. Only places with an ancient of the player's show.</summary>
public sealed class AncientListModel : ListModel
{
    /// <summary>
    /// A copy of the setting, so that IsEntryVisible needn't ask for it at each place.
    /// ResetVisibilityValues has to run after a change before visibility is tested again.
    /// </summary>
    private bool _sortAncientsByName;

    public Func<AncientPanelButtonController> summonAncientEntry = AncientRowTemplates.BuildSummon;
    public Func<AncientPanelButtonController> respecAncientEntry = AncientRowTemplates.BuildRespec;

    /// <summary>Only phones let the player choose the order.</summary>
    public Func<AncientsSortingToggler>? sortAncientEntry;

    /// <summary>Places from 1, not the ids of ancients.</summary>
    public override uint[] GetIdsInList() => [.. Enumerable.Range(1, StaticData.GetCount<AncientData>()).Select(place => (uint)place)];

    public override bool IsEntryVisible(uint id)
    {
        var ancients = Controllers.ancientsController;
        // By purchase the filled places come first: with 4 ancients, places 1 to 4 show. By name
        // each place belongs to a fixed ancient, owned or not, so gaps can occur and each one is
        // asked for. The index counts from 0, hence id - 1.
        return _sortAncientsByName ? ancients.Has(ancients.GetAncientIdAtIndex(id - 1, sortByName: true)) : ancients.NumAncients() >= id;
    }

    public override void ResetVisibilityValues() => _sortAncientsByName = Controllers.settingsController.IsSortAncientByNameEnabled();
    public override int GetScrollId() => ScrollMemory.ANCIENTS_SCROLL_ID;
    public override TabButtonType GetTabType() => TabButtonType.AncientsTab;

    public override EntryController InitializeEntry(SceneObject entry, uint entryId)
    {
        var controller = entry.Require<AncientEntryController>();
        controller.SetId(entryId);
        return controller;
    }

    protected override void OnPreInit(SceneObject targetParent)
    {
        // Reads the order first, so that the first test of visibility doesn't run on the default
        // value.
        ResetVisibilityValues();
        targetParent.Children.Add(summonAncientEntry().Object);
        // Needs both a factory and a phone; sortAncientEntry is null unless it was set from
        // outside.
        if (sortAncientEntry != null && Platform.IsMobileDisplay())
            targetParent.Children.Add(sortAncientEntry().Object);
    }

    protected override void OnPostInit(SceneObject targetParent)
    {
        targetParent.Children.Add(respecAncientEntry().Object);
        targetParent.Children.Add(EntryRows.BuildFreePlaces());
    }

    protected override void AddListeners()
    {
        AncientEvents.AncientRespeced += QueueVisibilityUpdate;
        AncientEvents.AncientPurchased += OnAncientPurchased;
        UserDataEvents.ToggleSortAncientsById += OnOrderChanged;
    }

    /// <summary>
    /// Mirrors AddListeners: whatever is added there must be taken off here, as the events are
    /// static and would keep the model alive.
    /// </summary>
    protected override void RemoveListeners()
    {
        AncientEvents.AncientRespeced -= QueueVisibilityUpdate;
        AncientEvents.AncientPurchased -= OnAncientPurchased;
        UserDataEvents.ToggleSortAncientsById -= OnOrderChanged;
    }

    private void OnAncientPurchased(AncientModel ancient) => QueueVisibilityUpdate();

    private void OnOrderChanged(bool isByName)
    {
        // A new order changes both which places show and which ancient each one holds, so both
        // updates are queued.
        QueueVisibilityUpdate();
        QueueEntryOrderChanged();
    }
}
