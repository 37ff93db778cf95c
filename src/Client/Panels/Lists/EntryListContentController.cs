using System.Diagnostics.CodeAnalysis;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Panels;

/// <summary>
/// The content of a scrolling list: makes one entry for each id of its <see cref="ListModel"/>, shows and hides them,
/// and keeps layout, culling and scroll position up to date.
/// </summary>
public sealed class EntryListContentController : Component
{
    private const float PANEL_HEIGHT_DESKTOP = 500;
    private const float PANEL_HEIGHT_MOBILE = 500;
    private const float POPUP_HEIGHT_MOBILE = 1200;
    private const float UPDATE_DELAY_INTERVAL = 0.25f;

    /// <summary>Canvas pixels of scrolling between two looks at what is in view.</summary>
    private const int CullingStepDesktop = 3, CullingStepMobile = 10;

    /// <summary>
    /// At most so many entries draw themselves while the list is made. Culling shows what else is needed a frame later.
    /// </summary>
    private const int EntriesInView = 8;

    private const int NotCounted = -1;

    private static readonly EventWrapper<Action<TabButtonType>> _rebuildLayoutEvent = new(_ => { });

    private float _updateDelay;
    private int _visibleCount = NotCounted;
    private bool _rebuildLayout;
    private bool _isMobile;
    private ListModel _model = null!;
    private EntryController[] _entries = [];
    private EntryContentEnablerController _enablerController = null!;

    static EntryListContentController() => FreshProcess.OnReset(() => RebuildLayout = null);

    /// <summary>What is laid out and moves when the list scrolls; the list's own object when left out.</summary>
    public SceneObject? scrollTarget;
    public ScrollBar? scrollbar;
    public Func<EntryController> entryPrefab = null!;

    /// <summary>To be raised by an entry that changed its height, with the tab of its list.</summary>
    [AllowNull]
    public static Action<TabButtonType> RebuildLayout { get => _rebuildLayoutEvent.value; set => _rebuildLayoutEvent.value = value; }

    public void InstantiateEntries()
    {
        _rebuildLayout = true;
        _model.Preinit(Object);
        uint[] ids = _model.GetIdsInList();
        _entries = new EntryController[ids.Length];
        for (int i = 0; i < ids.Length; i++)
        {
            var entry = entryPrefab().Object;
            entry.Name += "_" + i;
            // The entry comes to life when it is first shown, bound by then.
            entry.Active = false;
            Object.Children.Add(entry);
            _entries[i] = _model.InitializeEntry(entry, ids[i]);
            if (i >= EntriesInView)
                entry.Get<EntryContentEnabler>()?.HideContent();
            entry.Active = _model.IsEntryVisible(ids[i]);
        }
        _enablerController.Init(GetViewportHeight(_model.GetTabType()), _isMobile ? CullingStepMobile : CullingStepDesktop);
        _model.PostInit(Object);
        scrollbar?.Value = ScrollMemory.Get(_model.GetScrollId());
    }

    protected override void OnCreated()
    {
        _isMobile = Platform.IsMobileDisplay();
        scrollTarget ??= Object;
        _model = Object.Require<ListModel>();
        _enablerController = scrollTarget.Add<EntryContentEnablerController>();
        InstantiateEntries();
        RebuildLayout += OnRebuildLayout;
        Controllers.AddInitListener(Reset, invokeIfAlreadyInitialized: true);
    }

    protected override void OnEnabled() => Reset();

    protected override void OnUpdate()
    {
        if (!_model.updateVisibilityImmediately)
            _updateDelay -= Time.Delta;
        if (!_model.canUpdateEntryVisibility || !_model.updateVisibilityImmediately && _updateDelay > 0)
            return;
        _updateDelay = UPDATE_DELAY_INTERVAL;
        UpdateVisibility();
    }

    protected override void OnLateUpdate()
    {
        if (!_rebuildLayout)
            return;
        _rebuildLayout = false;
        UIFuncs.RebuildLayout(scrollTarget);
        _enablerController.Refresh();
    }

    protected override void OnDestroyed()
    {
        RebuildLayout -= OnRebuildLayout;
        Controllers.RemoveInitListener(Reset);
        if (scrollbar != null)
            ScrollMemory.Set(_model.GetScrollId(), scrollbar.Value);
    }

    private void Reset() => (_updateDelay, _visibleCount, _rebuildLayout) = (0, NotCounted, true);

    private void OnRebuildLayout(TabButtonType tabType) => _rebuildLayout |= tabType == _model.GetTabType();

    private void UpdateVisibility()
    {
        if (_model.entryOrderChanged)
            _visibleCount = NotCounted;
        // The marks are cleared before the entries are asked: what that changes is seen to the next time.
        _model.MarkEntriesUpdated();
        _model.ResetVisibilityValues();
        _model.MarkEntryOrderUpdated();
        int count = 0;
        foreach (var entry in _entries)
        {
            bool isVisible = _model.IsEntryVisible(entry.id);
            entry.Object.Active = isVisible;
            if (isVisible)
                count++;
        }
        _rebuildLayout |= count != _visibleCount;
        _visibleCount = count;
    }

    /// <summary>Some lists fill a whole phone.</summary>
    private float GetViewportHeight(TabButtonType tabType) =>
        !_isMobile ? PANEL_HEIGHT_DESKTOP
        : tabType is TabButtonType.AchievementsTab or TabButtonType.RelicsTab or TabButtonType.ClansTab
            or TabButtonType.ImmortalsRaidTab or TabButtonType.LegacyRaidTab ? POPUP_HEIGHT_MOBILE
        : PANEL_HEIGHT_MOBILE;
}
