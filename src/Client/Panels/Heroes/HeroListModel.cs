/*
 * Decides which heroes the list shows, turns list entries into hero rows and puts the footer at
 * the end. A pass over the list begins with ResetVisibilityValues and then asks IsEntryVisible for
 * the ids, with _numLockedHeroes carrying the count from one call to the next. Changes of gold,
 * ancients, outsiders and items do not start a pass themselves but only queue one.
 */
using Client.Ui;
using Engine.Scenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Panels;

/// <summary>All heroes that were ever affordable, and the next one. Looking is also what unlocks them.</summary>
public sealed class HeroListModel : ListModel
{
    /// <summary>
    /// Locked heroes met so far in the present pass.
    /// </summary>
    private int _numLockedHeroes;

    public Func<HeroFooterEntryController> heroFooterEntryPrefab = HeroFooterTemplate.Build;

    public override uint[] GetIdsInList() => StaticData.GetAllIDs<HeroData>();

    /// <summary>
    /// Depends on being asked in list order, once per id and pass. With three heroes unlocked, the
    /// fourth finds the count at 0 and is shown, and the fifth finds 1 and stays hidden.
    /// </summary>
    public override bool IsEntryVisible(uint id)
    {
        var hero = Controllers.heroesController.GetHero(id);
        // UpdateLock answers whether the hero is still locked at the present gold, and may unlock
        // it on the way.
        if (!Controllers.heroesController.UpdateLock(hero, Controllers.goldController.GetCurrentGold()))
            return true;
        // The count is compared before it is raised, so only the first locked hero passes.
        return _numLockedHeroes++ == 0;
    }

    public override void ResetVisibilityValues()
    {
        // Without this the count of the last pass would remain, and the next locked hero would
        // vanish from the list.
        _numLockedHeroes = 0;
        // The day of presents may begin while the game runs.
        Controllers.heroesController.CheckOrangefishStatus();
    }

    public override int GetScrollId() => ScrollMemory.HERO_SCROLL_ID;
    public override TabButtonType GetTabType() => TabButtonType.HeroesTab;

    /// <summary>
    /// The entry must carry a BaseHeroEntryController; SetId then binds it to its hero.
    /// </summary>
    public override EntryController InitializeEntry(SceneObject entry, uint entryId)
    {
        var controller = entry.Require<BaseHeroEntryController>();
        controller.SetId(entryId);
        return controller;
    }

    /// <summary>Gold changes all the time, so the list looks only now and then who can be seen.</summary>
    protected override void OnPreInit(SceneObject targetParent) => updateVisibilityImmediately = false;

    protected override void OnPostInit(SceneObject targetParent) => targetParent.Children.Add(heroFooterEntryPrefab().Object);

    protected override void AddListeners()
    {
        GoldEvents.GoldAmountChanged += OnGoldChanged;
        AncientEvents.AncientPurchased += OnAncientChanged;
        AncientEvents.AncientLeveledUp += OnAncientChanged;
        OutsiderEvents.OutsiderLeveledUp += OnOutsiderChanged;
        ItemEvents.ItemAdded += OnItemChanged;
        ItemEvents.ItemMoved += OnItemMoved;
        ItemEvents.ItemUpgraded += OnItemChanged;
        ItemEvents.ItemSalvaged += OnItemSalvaged;
        ItemEvents.AllJunkSalvaged += QueueVisibilityUpdate;
    }

    /// <summary>
    /// Mirrors AddListeners line by line; an event added there must be removed here.
    /// </summary>
    protected override void RemoveListeners()
    {
        GoldEvents.GoldAmountChanged -= OnGoldChanged;
        AncientEvents.AncientPurchased -= OnAncientChanged;
        AncientEvents.AncientLeveledUp -= OnAncientChanged;
        OutsiderEvents.OutsiderLeveledUp -= OnOutsiderChanged;
        ItemEvents.ItemAdded -= OnItemChanged;
        ItemEvents.ItemMoved -= OnItemMoved;
        ItemEvents.ItemUpgraded -= OnItemChanged;
        ItemEvents.ItemSalvaged -= OnItemSalvaged;
        ItemEvents.AllJunkSalvaged -= QueueVisibilityUpdate;
    }

    /// <summary>
    /// These methods only drop the arguments of their events. They have names, not lambdas, so that
    /// RemoveListeners can take off the very handlers that were added.
    /// </summary>
    private void OnGoldChanged(BigNumber gold) => QueueVisibilityUpdate();
    private void OnAncientChanged(AncientModel ancient) => QueueVisibilityUpdate();
    private void OnOutsiderChanged(OutsiderModel outsider) => QueueVisibilityUpdate();
    private void OnItemChanged(ItemModel item) => QueueVisibilityUpdate();
    private void OnItemMoved(ItemModel item, int from, int to) => QueueVisibilityUpdate();
    private void OnItemSalvaged(ItemModel item, int slot) => QueueVisibilityUpdate();
}
