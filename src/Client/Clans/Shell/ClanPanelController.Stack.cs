using Client.Ui;
using Logic.Clans;

namespace Client.Clans;

/// <summary>The screens that lie on each other. Each is built once and then only hidden and shown.</summary>
public sealed partial class ClanPanelController
{
    private readonly List<ClanSubpanelData> _displayStack = [];
    private readonly Dictionary<ClanSubpanelType, ClanSubpanelController> _panels = [];
    private long _lastRefresh;
    private bool _refreshQueued;

    /// <summary>Questions that had gone without an answer when the screen on top began to ask.</summary>
    private int _lostBefore;

    /// <summary>The screen on top.</summary>
    public ClanSubpanelController? GetCurrentDisplay() =>
        _displayStack.Count == 0 ? null : _panels.GetValueOrDefault(_displayStack[^1].id);

    public void ShowPanelContent(ClanSubpanelType type)
    {
        var data = ClanSubpanels.All[(int)type];
        PruneDisplayStack();
        _displayStack.Remove(data);
        if (_displayStack.Count > 0 && !(data.settings.IsStackable && _displayStack[^1].settings.IsStackable))
            _displayStack.Clear();
        _displayStack.Add(data);
        UpdateHeader();
        UpdateDisplay();
    }

    public void CloseCurrentPanel()
    {
        if (_displayStack.Count > 0)
            _displayStack.RemoveAt(_displayStack.Count - 1);
        PruneDisplayStack();
        UpdateHeader();
        UpdateDisplay();
    }

    /// <param name="index">The number of the screen's type.</param>
    public void ShowContentForTab(int index)
    {
        ShowPanelContent((ClanSubpanelType)index);
        foreach (var tab in tabs)
        {
            if (tab.id == index)
                tab.ShowSelected();
            else
                tab.ShowUnselected();
            // The chosen tab is golden.
            tabTexts[(ClanSubpanelType)tab.id].Color = tab.id == index ? Theme.TextInk : Theme.Text;
        }
    }

    /// <summary>The cross of the clan popup closes one screen after the other.</summary>
    /// <returns>Whether the popup may close.</returns>
    public bool OnRequestClose()
    {
        if (_displayStack.Count == 0 || _displayStack.Count == 1 && _displayStack[0].settings.CanCloseClanUI)
            return true;
        bool isAlone = _displayStack.Count == 1;
        CloseCurrentPanel();
        if (isAlone)
            ShowStartingTab();
        return false;
    }

    private void ShowStartingTab() => ShowContentForTab((int)(_isMobile ? ClanSubpanelType.MobileMenu : ClanSubpanelType.ClanMessages));

    private void PruneDisplayStack() => _displayStack.RemoveAll(data => !data.CanShowPanel());

    private void UpdateDisplay()
    {
        if (_displayStack.Count == 0)
            return;
        var data = _displayStack[^1];
        foreach (var (type, panel) in _panels)
        {
            if (type == data.id)
                continue;
            // The next screen's questions take the place of those that this one may still wait for. What was lost is asked again.
            if (panel.Object.Active && (GuildDataLoader.Waiting > 0 || GuildDataLoader.Lost != _lostBefore))
                panel.lastRefresh = 0;
            panel.Object.Active = false;
        }
        topUI.Active = true;
        headerPlate.Active = data.settings.ShowHeader;
        contentHolder.Active = ShowsTabs(data);
        refreshButton.Object.Active = data.settings.ShowRefreshButton;

        if (_refreshQueued)
            UpdateLastRefreshTime();
        if (GetOrBuild(data) is not { } shown)
            return;
        shown.Object.Active = true;
        SelectFirst(shown);
        if (shown is ClanRaidDamageScoresPanelController scores)
            scores.ShowImmortalDamage(data.id);
        // The master looks there whether anybody asks to join.
        if (shown.lastRefresh != _lastRefresh || shown is ClanManagementPanelController)
            RefreshCurrentPanel();
    }

    private void SelectFirst(ClanSubpanelController shown)
    {
        if (InputModeManager.IsControllerMode)
        {
            // The button that led here may have gone with its screen.
            if (Stage.Selection.Current == null && shown.FirstStop is { } first)
                Stage.Selection.Select(first);
        }
        // The server may answer when the player is elsewhere by now.
        else if (!_isMobile && IsActive && !OpenPopups.AreAbove(Object))
            shown.FirstField?.Focus();
    }

    /// <summary>A phone has a menu instead.</summary>
    private bool ShowsTabs(ClanSubpanelData data) => data.settings.ShowTabs && !_isMobile;

    private ClanSubpanelController? GetOrBuild(ClanSubpanelData data)
    {
        if (_panels.TryGetValue(data.id, out var panel) || data.subpanelPrefab == null)
            return panel;
        panel = _panels[data.id] = data.subpanelPrefab();
        panel.RemoveFromDisplay += CloseCurrentPanel;
        (ShowsTabs(data) ? tabbedSubPanelHolder : subPanelHolder).Children.Add(panel.Object);
        return panel;
    }

    private void UpdateLastRefreshTime()
    {
        _refreshQueued = false;
        // A new mark each time, also when the server has just set the clock back.
        _lastRefresh = Math.Max(_lastRefresh + 1, Clan.GetCurrentTime());
    }

    private void RefreshCurrentPanel()
    {
        if (GetCurrentDisplay() is not { } panel)
            return;
        panel.Object.Active = true;
        panel.lastRefresh = _lastRefresh;
        _lostBefore = GuildDataLoader.Lost;
        panel.Refresh();
    }

    private void Clear()
    {
        foreach (var panel in _panels.Values)
            panel.Object.Destroy();
        _panels.Clear();
        _displayStack.Clear();
        _refreshQueued = false;
    }
}
