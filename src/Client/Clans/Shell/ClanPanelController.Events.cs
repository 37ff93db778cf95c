/*
 * Ties the clan panel to events of its screens, of the clan and of the game. Subscribe and
 * Unsubscribe hold the same pairs of event and handler. The handlers open a screen or popup, load
 * the guild info again, or only raise a flag for a later refresh. StartOver and Reset both clear
 * the panel, but only StartOver shows something at once.
 */
using Client.Popups;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Clans;

/// <summary>What the panel hears: from its screens, from the clan, and from the game.</summary>
public sealed partial class ClanPanelController
{
    /// <summary>
    /// Needs its counterpart Unsubscribe. The events are static, so they would otherwise keep a
    /// discarded panel alive and go on calling it, and a second Subscribe without it would run each
    /// handler twice.
    /// </summary>
    private void Subscribe()
    {
        ClanPanelEvents.PlayerSelectFindClan += ShowFindClan;
        ClanPanelEvents.PlayerSelectCreateClan += ShowCreateClan;
        ClanPanelEvents.PlayerSelectChangeNickname += ShowChangeNickname;
        ClanPanelEvents.PlayerSelectReload += LoadGuildInfo;
        ClanPanelEvents.PlayerSelectChooseNewClanMaster += ShowAssignClanMaster;
        ClanPanelEvents.ReturnToMainClanMenu += StartOver;
        ClanPanelEvents.ShowImmortalDamageScores += ShowImmortalScores;
        ClanPanelEvents.ShowImmortalBonusDamageScores += ShowBonusScores;
        ClanPanelEvents.ShowTodaysTitanDamageScores += ShowTodaysTitanScores;
        ClanPanelEvents.ShowYestdaysTitanDamageScores += ShowYesterdaysTitanScores;
        ClanPanelEvents.ShowTitanHuntLog += ShowHuntLog;

        GameEvents.LanguageChanged += OnLanguageChanged;
        GuildEvents.LeftGuild += LoadGuildInfo;
        GuildEvents.GuildCreated += LoadGuildInfo;
        GuildEvents.NicknameChosen += LoadGuildInfo;
        GuildEvents.JoinGuildRequestSent += LoadGuildInfo;
        GuildEvents.AutoJoinGuildRequestSent += LoadGuildInfo;
        GuildEvents.JoinGuildRequestCanceled += LoadGuildInfo;
        GuildEvents.GuildMasterChanged += LoadGuildInfo;
        GuildEvents.GuildFound += OnGuildFound;
        GuildEvents.RaidClassSelected += OnRaidClassSelected;
        GuildEvents.RaidFightEnded += OnRaidFightEnded;
        GuildEvents.RefreshGuildInfo += QueueRefresh;
        GuildEvents.ShowServerResponseError += OnServerRefusal;
        // Controllers that are ready already must not call Reset now; only a later initialization
        // does.
        Controllers.AddInitListener(Reset, invokeIfAlreadyInitialized: false);
    }

    /// <summary>
    /// Mirrors Subscribe line by line, so a handler added there must be removed here. This works
    /// because the handlers are named methods: removing a newly written lambda would take nothing
    /// away.
    /// </summary>
    private void Unsubscribe()
    {
        ClanPanelEvents.PlayerSelectFindClan -= ShowFindClan;
        ClanPanelEvents.PlayerSelectCreateClan -= ShowCreateClan;
        ClanPanelEvents.PlayerSelectChangeNickname -= ShowChangeNickname;
        ClanPanelEvents.PlayerSelectReload -= LoadGuildInfo;
        ClanPanelEvents.PlayerSelectChooseNewClanMaster -= ShowAssignClanMaster;
        ClanPanelEvents.ReturnToMainClanMenu -= StartOver;
        ClanPanelEvents.ShowImmortalDamageScores -= ShowImmortalScores;
        ClanPanelEvents.ShowImmortalBonusDamageScores -= ShowBonusScores;
        ClanPanelEvents.ShowTodaysTitanDamageScores -= ShowTodaysTitanScores;
        ClanPanelEvents.ShowYestdaysTitanDamageScores -= ShowYesterdaysTitanScores;
        ClanPanelEvents.ShowTitanHuntLog -= ShowHuntLog;

        GameEvents.LanguageChanged -= OnLanguageChanged;
        GuildEvents.LeftGuild -= LoadGuildInfo;
        GuildEvents.GuildCreated -= LoadGuildInfo;
        GuildEvents.NicknameChosen -= LoadGuildInfo;
        GuildEvents.JoinGuildRequestSent -= LoadGuildInfo;
        GuildEvents.AutoJoinGuildRequestSent -= LoadGuildInfo;
        GuildEvents.JoinGuildRequestCanceled -= LoadGuildInfo;
        GuildEvents.GuildMasterChanged -= LoadGuildInfo;
        GuildEvents.GuildFound -= OnGuildFound;
        GuildEvents.RaidClassSelected -= OnRaidClassSelected;
        GuildEvents.RaidFightEnded -= OnRaidFightEnded;
        GuildEvents.RefreshGuildInfo -= QueueRefresh;
        GuildEvents.ShowServerResponseError -= OnServerRefusal;
        Controllers.RemoveInitListener(Reset);
    }

    private void ShowFindClan() => ShowPanelContent(ClanSubpanelType.FindClan);
    private void ShowCreateClan() => ShowPanelContent(ClanSubpanelType.CreateClan);
    private void ShowAssignClanMaster() => ShowPanelContent(ClanSubpanelType.AssignClanMaster);
    private void ShowHuntLog() => ShowPanelContent(ClanSubpanelType.TitanHuntLog);
    private void ShowImmortalScores() => ShowRaidDamage(ClanSubpanelType.ImmortalDamageScores, TTexts.todays_raid);
    private void ShowBonusScores() => ShowRaidDamage(ClanSubpanelType.ImmortalBonusDamageScores, TTexts.todays_bonus_raid);
    private void ShowTodaysTitanScores() => ShowRaidDamage(ClanSubpanelType.TodaysTitanDamageScores, TTexts.todays_raid);
    private void ShowYesterdaysTitanScores() => ShowRaidDamage(ClanSubpanelType.YesterdaysTitanDamageScores, YTexts.yesterdays_raid);

    /// <summary>
    /// The screen must be shown first, so that the display asked for its back button is the one
    /// with the nickname.
    /// </summary>
    private void ShowChangeNickname()
    {
        ShowPanelContent(ClanSubpanelType.ChangeNickname);
        GetCurrentDisplay()?.EnableBackButton();
    }

    /// <summary>Phones have a screen for the damage in a raid, other displays a popup.</summary>
    private void ShowRaidDamage(ClanSubpanelType type, string title)
    {
        // The title is used only by the popup. When GetScores gives null, no popup opens; an empty
        // table still opens one, with a total of 0.
        if (_isMobile)
            ShowPanelContent(type);
        else if (ClanRaidDamageScoresPanelController.GetScores(type) is { } scores)
            Popup.ShowRaidDamage(title, scores);
    }

    /// <summary>
    /// Only raises a flag, so several events in a row, such as a change of class and of language,
    /// leave a single request behind.
    /// </summary>
    private void QueueRefresh() => _refreshQueued = true;
    private void OnRaidClassSelected(uint classId) => QueueRefresh();

    /// <summary>Until the server has counted the fight, the page would offer it again. The refresh that follows shows it anew.</summary>
    private void OnRaidFightEnded(FightModel fight)
    {
        // Does nothing when no page is on display.
        if (GetCurrentDisplay() is { } panel)
            (panel.Object.Active, panel.lastRefresh) = (false, 0);
    }

    private void OnLanguageChanged(string language)
    {
        QueueRefresh();
        _updateText = true;
    }

    private void OnGuildFound()
    {
        // A phone's page can be closed while the server searches.
        if (!this.Exists())
            return;
        QueueRefresh();
        ShowPanelContent(ClanSubpanelType.ClanSearchResults);
    }

    private void OnServerRefusal(string reason)
    {
        // A hidden panel shows no popup over whatever the player is doing. It forgets its state
        // instead and begins anew when next shown.
        if (!IsActive)
        {
            Reset();
            return;
        }
        // Localized once, so that the text in the popup and the one kept in _lastRead are the
        // same.
        string message = StringFuncs.Localize(reason);
        var popup = Popup.ShowNotification(new() { PopupMessage = message, ButtonAText = OTexts.ok, ButtonACallback = Reload });
        // For members, leaving the popup by escape reloads just as OK does. For others only OK
        // reloads, and escape leaves the page with what they typed.
        if (_playerInGuild) // Others may be correcting the name of a clan.
            popup?.EscapeAction += Reload;

        // A local function, so that it keeps the message of its own popup even if another refusal
        // arrives before this one is closed.
        void Reload()
        {
            _lastRead = message;
            LoadGuildInfo();
        }
    }

    /// <summary>
    /// For a panel in use: it goes straight back to its first screen and keeps _initialized and
    /// _playerInGuild, which Reset drops.
    /// </summary>
    private void StartOver()
    {
        Clear();
        ShowStartingTab();
    }

    /// <summary>Lets the panel begin anew when it is shown again.</summary>
    private void Reset()
    {
        // Both flags fall together, since membership must be learned again after a reset; until
        // then the panel counts the player as outside a clan.
        _initialized = _playerInGuild = false;
        Clear();
    }
}
