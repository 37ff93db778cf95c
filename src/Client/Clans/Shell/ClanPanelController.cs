using Client.Panels;
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Clans;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Clans;

/// <summary>
/// The one place where players see their clan. It finds out where they stand, shows the screens for that, and keeps them
/// in a stack.
/// </summary>
public sealed partial class ClanPanelController : PanelController
{
    private bool _isMobile;
    private bool _started;
    private bool _updateText;

    /// <summary>The heading can be the clan's name, so it reads no tags.</summary>
    public Label headerTF = null!;
    public SceneObject headerPlate = null!;

    /// <summary>What stands in place of the screens while there are none.</summary>
    public Label messageTF = null!;

    /// <summary>The strip with the tabs.</summary>
    public SceneObject contentHolder = null!;

    /// <summary>Heading, tabs and the button beside them.</summary>
    public SceneObject topUI = null!;
    public SceneObject subPanelHolder = null!;

    /// <summary>Holds the screens that stand below the tabs.</summary>
    public SceneObject tabbedSubPanelHolder = null!;
    public SceneObject loadingAnimation = null!;
    public ButtonView refreshButton = null!;
    public SceneObject managementTab = null!;
    public TabButtonController[] tabs = null!;
    public TabAttentionComponent[] attentions = null!;
    public Dictionary<ClanSubpanelType, Label> tabTexts = null!;

    private static GuildController Clan => Controllers.guildController;

    /// <summary>The main panel has opened the clans' tab.</summary>
    public override void OnSelectPanel()
    {
        if (_initialized)
            ClanPanelEvents.PlayerSelectReload();
    }

    /// <summary>Shows the raid that the player comes from, as soon as it is known that there is a clan.</summary>
    public void ReturnedFromFight(FightModel? fight)
    {
        if (fight is not { isTestFight: false, fightType: FightType.Titan or FightType.Immortal })
            return;
        _lastFight = fight;
        if (_initialized && !_waitingForResponse && _guildInfo != null)
            ShowParticularScreen(_guildInfo);
    }

    protected override void OnCreated() => _isMobile = Platform.IsMobileDisplay();

    protected override void OnStarted()
    {
        UpdateLastRefreshTime();
        foreach (var tab in tabs)
        {
            tab.Object.GetOrAdd<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => tab.OnClick());
            tab.ShowPanel += ShowContentForTab;
            if (_isMobile)
                tab.SetClickContext(GameContext.POPUP);
        }
        if (Popup.FrameOf(this) is { } popup)
            popup.CloseButton.ClosePopupCheck = OnRequestClose;
        refreshButton.SetCallback(LoadGuildInfo);
        Subscribe();
        _started = true;
        UpdateTabTexts();
        Init();
    }

    protected override void OnEnabled()
    {
        Controllers.clanRaidPoller.LogClanUIOpen();
        if (_started && !_initialized)
            Init();
    }

    protected override void OnDisabled() => Controllers.clanRaidPoller.LogClanUIClosed();

    protected override void OnUpdate()
    {
        LookForNewRank();
        if (_refreshQueued)
        {
            UpdateLastRefreshTime();
            RefreshCurrentPanel();
        }
        if (_updateText)
        {
            _updateText = false;
            UpdateTabTexts();
            UpdateHeader();
        }
        loadingAnimation.Active = GuildDataLoader.Waiting > 0;

        var poller = Controllers.clanRaidPoller;
        poller.ClearPendingRaidRewards();
        foreach (var mark in attentions)
        {
            mark.Object.Active = mark.tabButtonType switch
            {
                TabButtonType.LegacyRaidTab => poller.HasPendingLegacyRaidRewards(),
                TabButtonType.ImmortalsRaidTab => poller.HasPendingImmortalRaidRewards(),
                _ => mark.Object.Active,
            };
        }
    }

    protected override void OnDestroyed() => Unsubscribe();

    private void UpdateTabTexts()
    {
        foreach (var (type, label) in tabTexts)
        {
            TextFuncs.SetText(label, type switch
            {
                ClanSubpanelType.ImmortalRaids => ITexts.immortal_raids,
                ClanSubpanelType.LegacyRaids => LTexts.legacy_raids,
                ClanSubpanelType.ClanMessages => MTexts.message_board,
                ClanSubpanelType.ClanRoster => MTexts.members,
                ClanSubpanelType.ClanOptions => OTexts.options,
                _ => MTexts.manage,
            });
        }
    }

    private void UpdateHeader()
    {
        var type = _displayStack.LastOrDefault()?.id;
        bool isName = _isMobile && type is ClanSubpanelType.ClanSearchResults or ClanSubpanelType.MobileMenu;
        TextFuncs.SetText(headerTF, ClanSubpanels.GetHeading(type), isName ? "fr-fr" : null);
        if (_isMobile)
            TextFuncs.FitWidth(headerTF, Theme.TitleSize, ClanPanelTemplate.HeadingWidthOnPhone);
    }
}
