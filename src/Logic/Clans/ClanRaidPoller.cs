/*
 * Polls the clan server for the state of the raids and turns changes into pending flags and
 * notifications. Init polls at once for a new player, and Update polls again whenever the timer
 * has run out. Poll chains the requests, and UpdateStates compares their outcome with the
 * remembered states before it replaces them. The flags stay up until their Clear methods, another
 * player or a process reset take them down. All of this but the enabled switch is static, so a new
 * instance carries on where the last one stopped.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Logic.Clans;

/// <summary>
/// Asks for the raids now and then while the player is not looking at the clan, and tells when there is something to
/// collect or little time left. What it has seen outlives the controllers, which are built anew at each ascension.
/// </summary>
public sealed class ClanRaidPoller : BaseController
{
    /// <summary>
    /// A quarter of an hour. RemindOfEnd takes its window from it as well, so another value also
    /// moves the reminder.
    /// </summary>
    public const long MILLISECONDS_BETWEEN_CHECKS = 900_000;

    /// <summary>
    /// The player to whom the states and flags below belong; null makes the next Init start afresh.
    /// </summary>
    private static string? _uid;
    /// <summary>
    /// The states as of the last complete poll. A reward is announced when a state differs from
    /// these, so the next poll does not announce it again.
    /// </summary>
    private static LegacyRaidState _todaysLegacyRaidState;
    private static LegacyRaidState _yesterdaysLegacyRaidState;
    private static ImmortalRaidState _immortalRaidState;
    private static bool _clanUIOpened;
    private static bool _pendingRaidRewards;
    private static bool _pendingImmortalRaidRewards;
    private static bool _pendingLegacyRaidRewards;
    /// <summary>
    /// In milliseconds of the clans' clock, not the device's.
    /// </summary>
    private static long _nextCheckTime;

    private readonly bool _isEnabled = !Platform.IsKidFriendlyModeEnabled() && URLs.GUILD_URL.Length > 0;

    static ClanRaidPoller() => FreshProcess.OnReset(Clear);

    /// <summary>
    /// Looked up at each use, because a stored controller would be out of date after an ascension.
    /// </summary>
    private static GuildController Clan => Controllers.guildController;

    public override void Init()
    {
        string uid = Controllers.userDataController.GetUniqueId();
        // After an ascension the player is the same, so nothing is forgotten, polled or announced
        // a second time.
        if (!_isEnabled || uid == _uid)
            return;
        _uid = uid;
        // Unknown differs from every state that is announced, so rewards already waiting at the
        // first poll count as news.
        _todaysLegacyRaidState = _yesterdaysLegacyRaidState = LegacyRaidState.Unknown;
        _immortalRaidState = ImmortalRaidState.Unknown;
        _pendingRaidRewards = _pendingImmortalRaidRewards = _pendingLegacyRaidRewards = false;
        Poll();
    }

    public void Update()
    {
        if (!_isEnabled)
            return;
        // Unanswered reports go out whether or not the clan's screen is open or a poll is due.
        Clan.SendUnansweredReports();
        if ((!_clanUIOpened || SettingsController.IsBackgroundModeEnabled()) && Clan.GetCurrentTime() >= _nextCheckTime)
            Poll();
    }

    public void LogClanUIOpen() => _clanUIOpened = true;

    public void LogClanUIClosed()
    {
        _clanUIOpened = false;
        // The next poll comes a full interval after closing, even if one fell due while the screen
        // was open.
        RestartTimer();
    }

    public bool HasPendingRaidRewards() => _pendingRaidRewards;
    public bool HasPendingImmortalRaidRewards() => _pendingImmortalRaidRewards;
    public bool HasPendingLegacyRaidRewards() => _pendingLegacyRaidRewards;
    public void ClearPendingRaidRewards() => _pendingRaidRewards = false;
    public void ClearPendingImmortalRaidRewards() => _pendingImmortalRaidRewards = false;
    public void ClearPendingLegacyRaidRewards() => _pendingLegacyRaidRewards = false;

    private static void RestartTimer() => _nextCheckTime = Clan.GetCurrentTime() + MILLISECONDS_BETWEEN_CHECKS;

    /// <summary>One question after the other. When one is not answered, the rest waits for the next time.</summary>
    private static void Poll()
    {
        // Set before anything is asked, or Update would start another chain at each call until the
        // first answer came.
        RestartTimer();
        var clan = Clan;
        if (clan.GetGuildInfo()?.guild is null)
            clan.LoadGuildInfo(Then(LoadRaids));
        else
            LoadRaids();

        // Each request starts when the one before has succeeded. A failure anywhere means that
        // UpdateStates does not run, so the remembered states and flags stay as they were.
        void LoadRaids() => clan.LoadTodaysLegacyRaidInfo(Then(() =>
            clan.LoadYesterdaysLegacyRaidInfo(Then(() =>
                clan.LoadYesterdaysLegacyImmortalHealth(Then(() =>
                    clan.LoadNewRaidInfo(Then(() =>
                        clan.LoadNewRaidResultsForLastWeek(Then(UpdateStates))))))))));
    }

    private static GuildServerResult Then(Action next) => success =>
    {
        // The answer may have put the clans' clock right.
        RestartTimer();
        if (success)
            next();
    };

    private static void UpdateStates()
    {
        var today = Clan.GetTodaysLegacyRaidState();
        var yesterday = Clan.GetYesterdaysLegacyRaidState();
        var immortal = Clan.HasPrizesForTodaysImmortalRaid() ? ImmortalRaidState.Completed : Clan.GetImmortalRaidState();

        // Others get no word of rewards, but their states are remembered below all the same.
        if (Clan.IsFullClanMember())
        {
            TellAboutRewards(
                today == LegacyRaidState.CollectRewards && today != _todaysLegacyRaidState,
                yesterday == LegacyRaidState.CollectRewards && yesterday != _yesterdaysLegacyRaidState,
                immortal == ImmortalRaidState.Completed && immortal != _immortalRaidState && Clan.HasPendingRaidRewards());
        }
        (_todaysLegacyRaidState, _yesterdaysLegacyRaidState, _immortalRaidState) = (today, yesterday, immortal);
        // Reads the remembered states, so it has to follow their update.
        RemindOfEnd();
    }

    private static void TellAboutRewards(bool isTitanDead, bool wasTitanDead, bool isImmortalDead)
    {
        // Or-ing keeps a flag up when a later poll finds nothing new.
        _pendingLegacyRaidRewards |= isTitanDead || wasTitanDead;
        _pendingImmortalRaidRewards |= isImmortalDead;
        // Goes up again at the next call if one of the two flags above is still set, even when it
        // was cleared by itself.
        _pendingRaidRewards |= _pendingLegacyRaidRewards || _pendingImmortalRaidRewards;

        // At most one notification per poll. Yesterday's success is told last, when today brings
        // nothing, though its flag is raised in any case.
        if (isTitanDead && isImmortalDead)
            Platform.ShowNotification(CTexts.collect_your_raid_rewards, TTexts.todays_raids_were_successful_collect_your_reward);
        else if (isTitanDead)
            Platform.ShowNotification(CTexts.collect_your_legacy_raid_rewards, TTexts.todays_legacy_raids_were_successful_collect_your_reward);
        else if (isImmortalDead)
            Platform.ShowNotification(CTexts.collect_your_immortal_raid_rewards, TTexts.todays_immortal_raids_were_successful_collect_your_reward);
        else if (wasTitanDead)
            Platform.ShowNotification(CTexts.collect_your_legacy_raid_rewards, YTexts.yesterdays_legacy_raid_was_successful_collect_your_reward);
    }

    /// <summary>Reminds once a day: only one look at the raids falls into this quarter of an hour.</summary>
    private static void RemindOfEnd()
    {
        long timeLeft = Clan.GetTodaysRaidEndTimestamp() - Clan.GetCurrentTime();
        // Goes on with more than 15 and up to 30 minutes left. Polls at 35, 20 and 5 minutes
        // before the end remind once, at 20.
        if (timeLeft is <= MILLISECONDS_BETWEEN_CHECKS or > 2 * MILLISECONDS_BETWEEN_CHECKS)
            return;
        bool isTitanAlive = _todaysLegacyRaidState is LegacyRaidState.Fight or LegacyRaidState.PurchaseRefight;
        // Any state but Completed counts as unfinished here, Unknown included.
        if (_immortalRaidState != ImmortalRaidState.Completed)
        {
            Platform.ShowNotification(FTexts.finish_your_raid_excl, isTitanAlive
                ? TTexts.todays_raids_are_almost_over_excl_join_in_if_you_havent_already
                : TTexts.todays_immortal_raids_are_almost_over_excl_join_in_if_you_havent_already);
        }
        else if (isTitanAlive)
        {
            Platform.ShowNotification(
                FTexts.finish_your_raid_excl, TTexts.todays_legacy_raids_are_almost_over_excl_join_in_if_you_havent_already);
        }
    }

    private static void Clear()
    {
        _uid = null;
        _todaysLegacyRaidState = _yesterdaysLegacyRaidState = LegacyRaidState.Unknown;
        _immortalRaidState = ImmortalRaidState.Unknown;
        _clanUIOpened = _pendingRaidRewards = _pendingImmortalRaidRewards = _pendingLegacyRaidRewards = false;
        // Zero lies in the past, so a poll is due at once.
        _nextCheckTime = 0;
    }
}
