using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Logic.Clans;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Clans;

/// <summary>Finds out where the player stands, and which screen suits that.</summary>
public sealed partial class ClanPanelController
{
    private const int MaintenancePauseMS = 10_000, FreshMS = 600_000;

    private bool _initialized;
    private bool _waitingForResponse;
    private bool _playerInGuild;
    private int _updatePlayerRetryCount;
    private FightModel? _lastFight;

    /// <summary>What the player was told right before this load, and need not hear again from it.</summary>
    private string? _lastRead;

    private GuildInfoModel? _guildInfo;

    private static string MaintenanceReason => STexts.sorry_clans_are_currently_under_maintenance_right_now.GetUntranslatedText();

    private void Init()
    {
        _initialized = _waitingForResponse = true;
        topUI.Active = contentHolder.Active = false;
        ShowInstead("");
        Log.Write("Initializing clan screen");
        long now = Clan.GetCurrentTime();
        if (Math.Abs(now - Clan.GetMaintenanceTimestamp()) <= MaintenancePauseMS)
            ShowInstead(StringFuncs.Localize(MaintenanceReason));
        else if (Clan.GetGuildInfo() != null && !Clan.IsGuildInfoOutdated
            && !Clan.IsPendingClanMember() // Whoever waits for an answer looks whether it has come.
            && Clan.GetGuildInfoUpdateTimestamp() > 0 && now - Clan.GetGuildInfoUpdateTimestamp() <= FreshMS)
            LoadCompleteCallback(true);
        else
            LoadGuildInfo();
    }

    private void LoadGuildInfo()
    {
        Log.Write("Fetching clan info");
        Clan.LoadGuildInfo(LoadCompleteCallback);
    }

    private void LoadCompleteCallback(bool success)
    {
        // A hidden panel begins anew after an ascension.
        if (!this.Exists() || !_initialized && !IsActive)
            return;
        _waitingForResponse = false;
        if (success && Clan.GetGuildInfo() is { } info)
        {
            _updatePlayerRetryCount = 0;
            _lastRead = null;
            _guildInfo = info;
            UpdateLastRefreshTime();
            ShowInstead("");
            ShowParticularScreen(info);
            Clan.UpdateGuildRank(null, 0);
        }
        else if (_updatePlayerRetryCount++ == 0)
        {
            // Perhaps the server has not met this player yet.
            Clan.UpdatePlayer(isKnown =>
            {
                if (!this.Exists())
                    return;
                if (isKnown)
                    LoadGuildInfo();
                else
                    ShowFailure(isFirst: true);
            });
        }
        else
        {
            ShowFailure(isFirst: false);
        }
    }

    /// <param name="isFirst">No message comes in the player's way yet.</param>
    private void ShowFailure(bool isFirst)
    {
        string reason = Clan.DidServerTimeout() ? STexts.server_timed_out_try_again_later
            : Clan.GetReason() is { Length: > 0 } said ? StringFuncs.Localize(said)
            : CTexts.connection_error;
        if (Clan.GetReason() == MaintenanceReason)
            Clan.LogMaintenanceTimestamp();
        else if (!isFirst && reason != _lastRead)
            Popup.ShowMessage(reason);
        _lastRead = null;
        if (Clan.IsGuildInfoOutdated)
            Clear(); // The form of a clan that exists by now.
        if (_displayStack.Count == 0)
            ShowInstead(reason);
    }

    /// <summary>Without a screen there is at least a word, and the button to ask again.</summary>
    private void ShowInstead(string message)
    {
        TextFuncs.SetText(messageTF, message);
        if (message.Length == 0)
            return;
        topUI.Active = headerPlate.Active = refreshButton.Object.Active = true;
        contentHolder.Active = false;
        UpdateHeader();
    }

    private void ShowParticularScreen(GuildInfoModel info)
    {
        bool wasInGuild = _playerInGuild;
        _playerInGuild = false;
        if (string.IsNullOrEmpty(info.user.nickname))
        {
            ShowPanelContent(ClanSubpanelType.ChangeNickname);
            GetCurrentDisplay()?.DisableBackButton();
        }
        else if (info.guild == null)
        {
            _displayStack.Clear();
            ShowPanelContent(ClanSubpanelType.MainMenu);
            if (Clan.NoticeRemoval())
                Popup.ShowMessage(YTexts.you_are_no_longer_in_a_clan);
        }
        else if (info.user.isGuildRequest)
        {
            ShowPanelContent(ClanSubpanelType.CheckMembershipStatus);
        }
        else
        {
            _playerInGuild = true;
            managementTab.Active = Clan.IsPlayerGuildMaster();
            ShowMemberScreen(wasInGuild);
        }
    }

    /// <summary>
    /// Whoever was kicked, is master no more, or has changed the clan on another device, hears it by chance, when one of the
    /// members' screens asks about the clan.
    /// </summary>
    private void LookForNewRank()
    {
        if (_playerInGuild && Clan.GetGuildInfo() is { } info && (!Clan.IsFullClanMember()
            || managementTab.Active != Clan.IsPlayerGuildMaster() || info.guild?.name != _guildInfo?.guild?.name))
            LoadCompleteCallback(true);
    }

    private void ShowMemberScreen(bool wasInGuild)
    {
        if (GetCurrentDisplay() is ClanManagementPanelController or AssignClanMasterPanelController && !Clan.IsPlayerGuildMaster())
        {
            StartOver(); // These screens refuse everybody else.
        }
        else if (wasInGuild)
        {
            UpdateHeader();
            RefreshCurrentPanel();
        }
        else if (_lastFight != null)
        {
            ShowContentForTab((int)(_lastFight.fightType == FightType.Titan ? ClanSubpanelType.LegacyRaids : ClanSubpanelType.ImmortalRaids));
            _lastFight = null;
        }
        else
        {
            ShowStartingTab();
        }
    }
}
