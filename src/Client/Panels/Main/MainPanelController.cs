using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Panels;

/// <summary>
/// The panel beside the play field and its tabs. What stands behind a tab is built when it is opened for the first time, and
/// from then on only hidden and shown. On phones the panel can be closed.
/// </summary>
public sealed partial class MainPanelController : Component
{
    private const int None = -1;

    private readonly Dictionary<int, TabButtonController> _tabs = [];
    private readonly Dictionary<int, PanelController> _panels = [];
    private int _currentPanelId = None;
    private PanelController? _currentPanel;

    /// <summary>The panel is locked while a raid is fought.</summary>
    private bool _locked;

    public SceneObject panelHolder = null!;

    /// <summary>For computers only: stands in the panel's place while a raid is fought.</summary>
    public SceneObject? raidBanner;

    /// <summary>For phones only. It lies over the open tab.</summary>
    public UIEventHandler? panelCloseButton;

    /// <summary>For phones only: the step of purchases in the open panel.</summary>
    public LevelScaleButtonView? levelQuantityToggle;

    /// <summary>The tab of the open panel stands before it, the others behind.</summary>
    public SceneObject tabsBehind = null!;
    public SceneObject tabInFront = null!;

    public void ShowPanel(int id) => ShowPanel(id, isAnnounced: true);

    /// <summary>The tab of the open panel.</summary>
    public SceneObject? OpenTab => _tabs.GetValueOrDefault(_currentPanelId)?.Object;

    /// <summary>What one most likely wants of the open panel: its first button or field below the steps of purchases.</summary>
    public SceneObject? FindFirstButton() => _currentPanel == null ? null : _currentPanel.FirstStop ?? Stops.FindFirst(_currentPanel.Object, item =>
        (item.Get<ButtonView>() != null || item.Get<TextField>() != null) && item.GetInParents<LevelScalePanelController>() == null);

    /// <summary>The tab beside the open one, and around at the end.</summary>
    public void ShowNeighbour(int step)
    {
        var shown = _tabs.Values.Where(tab => tab.Object.Active).ToList();
        int at = shown.FindIndex(tab => tab.id == _currentPanelId);
        shown[(at + step + shown.Count) % shown.Count].OnClick();
    }

    public void RemoveCurrentPanel()
    {
        if (_tabs.TryGetValue(_currentPanelId, out var tab))
        {
            tab.ShowUnselected();
            tab.Object.SetParent(tabsBehind);
        }
        panelCloseButton?.Object.Active = false;
        _currentPanel?.Object.Active = false;
        _currentPanel = null;
        _currentPanelId = None;
    }

    protected override void OnStarted()
    {
        GameEvents.LanguageChanged += OnLanguageChanged;
        GuildEvents.StartRaidFight += OnStartRaidFight;
        GuildEvents.RaidFightEnded += OnRaidFightEnded;
        _exclamationMarks = [.. Object.GetAllInChildren<TabAttentionComponent>(withInactive: true)];
        foreach (var tab in Object.GetAllInChildren<TabButtonController>(withInactive: true))
        {
            _tabs[tab.id] = tab;
            tab.ShowPanel += ShowPanel;
        }
        panelCloseButton?.AddListener(UIEventType.LeftClick, _ => ClosePanel());
        Controllers.AddInitListener(OnControllersInit, invokeIfAlreadyInitialized: true);
    }

    protected override void OnDestroyed()
    {
        GameEvents.LanguageChanged -= OnLanguageChanged;
        GuildEvents.StartRaidFight -= OnStartRaidFight;
        GuildEvents.RaidFightEnded -= OnRaidFightEnded;
        Controllers.RemoveInitListener(OnControllersInit);
    }

    private void OnControllersInit()
    {
        Unlock(); // An import or a reset ends a raid without a word.
        BeginTabUpdates();
        if (Platform.IsMobileDisplay())
        {
            ClosePanel();
            // A panel that is already built opens at once.
            GetOrBuild(0).Object.Active = false;
        }
        else if (_currentPanelId != 0)
        {
            ShowPanel(0);
        }
    }

    private void ShowPanel(int id, bool isAnnounced)
    {
        if (_locked)
            return;
        if (id == _currentPanelId)
        {
            ClosePanel();
            return;
        }
        RemoveCurrentPanel();
        _currentPanelId = id;
        _currentPanel = GetOrBuild(id);
        _currentPanel.Object.Active = true;
        _currentPanel.OnSelectPanel();
        _tabs[id].ShowSelected();
        _tabs[id].Object.SetParent(tabInFront);
        panelCloseButton?.Object.SetParent(_tabs[id].Object);
        panelCloseButton?.Object.Active = true;
        levelQuantityToggle?.SetPanel(_currentPanel);
        UpdateStepButton();
        if (isAnnounced)
            UIEvents.UIPanelSelected(id);
    }

    private PanelController GetOrBuild(int id)
    {
        if (_panels.TryGetValue(id, out var panel))
            return panel;
        panel = _panels[id] = _tabs[id].panel!();
        panelHolder.Children.Add(panel.Object);
        return panel;
    }

    /// <summary>On desktop displays one panel is always open.</summary>
    private void ClosePanel()
    {
        if (!Platform.IsMobileDisplay() || _currentPanelId == None)
            return;
        RemoveCurrentPanel();
        UpdateStepButton();
        UIEvents.UIPanelClosed();
    }

    private void OnLanguageChanged(string language)
    {
        int id = _currentPanelId;
        if (id == None || _locked)
            return;
        RemoveCurrentPanel();
        ShowPanel(id);
    }

    private void OnStartRaidFight(FightModel fight)
    {
        _locked = true;
        if (!Platform.IsMobileDisplay())
        {
            _currentPanel?.Object.Active = false;
            raidBanner?.Active = true;
            return;
        }
        int id = _currentPanelId;
        ClosePanel();
        _currentPanelId = id;
        Object.Active = false;
    }

    private void OnRaidFightEnded(FightModel fight)
    {
        Unlock();
        if (!Platform.IsMobileDisplay())
            return;
        int id = _currentPanelId;
        _currentPanelId = None;
        if (id != None)
            ShowPanel(id);
    }

    private void Unlock()
    {
        _locked = false;
        Object.Active = true;
        _currentPanel?.Object.Active = true;
        raidBanner?.Active = false;
    }
}
