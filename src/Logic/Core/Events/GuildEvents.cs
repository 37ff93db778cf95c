/*
 * Carries news and requests about guilds and raids between the code that raises them and its
 * listeners, on static EventWrapper chains that are never null. Some events report a result, such
 * as GuildFound, and others ask for work, such as RefreshGuildInfo and StartRaidFight; the latter
 * do nothing unless somebody subscribes. The hub keeps no guild state and enforces no order
 * between events. EventHubs.Clear takes off all handlers, so listeners have to subscribe again
 * afterwards.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Gameplay;

namespace Logic.Core;

/// <summary>Clan requests, membership and raid fights.</summary>
public static class GuildEvents
{
    /// <summary>
    /// Shared by StartRaidFight and RaidFightEnded. If FightModel is changed by one handler, the
    /// handlers after it see the change.
    /// </summary>
    public delegate void RaidFightDelegate(FightModel fightModel);
    /// <summary>
    /// Both amounts are double, so swapping them compiles: immortal souls come first, rubies
    /// second.
    /// </summary>
    public delegate void RaidRewardsCollectedDelegate(double immortalSouls, double rubies);

    [AllowNull]
    public static Action LoadStarted { get => _onLoadStarted.value; set => _onLoadStarted.value = value; }
    private static readonly EventWrapper<Action> _onLoadStarted = new(() => { });

    [AllowNull]
    public static Action LoadFinished { get => _onLoadFinished.value; set => _onLoadFinished.value = value; }
    /// <summary>
    /// Not counted against LoadStarted. If loads can overlap, a listener that shows a busy sign has
    /// to count the starts and ends itself.
    /// </summary>
    private static readonly EventWrapper<Action> _onLoadFinished = new(() => { });

    [AllowNull]
    public static Action LeftGuild { get => _onLeftGuild.value; set => _onLeftGuild.value = value; }
    private static readonly EventWrapper<Action> _onLeftGuild = new(() => { });

    [AllowNull]
    public static Action GuildFound { get => _onGuildFound.value; set => _onGuildFound.value = value; }
    private static readonly EventWrapper<Action> _onGuildFound = new(() => { });

    [AllowNull]
    public static Action GuildCreated { get => _onGuildCreated.value; set => _onGuildCreated.value = value; }
    private static readonly EventWrapper<Action> _onGuildCreated = new(() => { });

    [AllowNull]
    public static Action GuildNotFound { get => _onGuildNotFound.value; set => _onGuildNotFound.value = value; }
    /// <summary>
    /// The counterpart of GuildFound on a chain of its own. Code that waits for the result of a
    /// search has to listen to both.
    /// </summary>
    private static readonly EventWrapper<Action> _onGuildNotFound = new(() => { });

    [AllowNull]
    public static Action NicknameChosen { get => _onNicknameChanged.value; set => _onNicknameChanged.value = value; }
    /// <summary>
    /// Behind NicknameChosen, although the field says changed. The event does not carry the
    /// nickname, so it has to be stored before the raise if handlers are to read it.
    /// </summary>
    private static readonly EventWrapper<Action> _onNicknameChanged = new(() => { });

    [AllowNull]
    public static Action JoinGuildRequestSent { get => _onJoinGuildRequestSent.value; set => _onJoinGuildRequestSent.value = value; }
    private static readonly EventWrapper<Action> _onJoinGuildRequestSent = new(() => { });

    [AllowNull]
    public static Action AutoJoinGuildRequestSent { get => _onAutoJoinGuildRequestSent.value; set => _onAutoJoinGuildRequestSent.value = value; }
    /// <summary>
    /// Separate from JoinGuildRequestSent: raising one does not call the handlers of the other.
    /// </summary>
    private static readonly EventWrapper<Action> _onAutoJoinGuildRequestSent = new(() => { });

    [AllowNull]
    public static Action JoinGuildRequestCanceled { get => _onJoinGuildRequestCanceled.value; set => _onJoinGuildRequestCanceled.value = value; }
    private static readonly EventWrapper<Action> _onJoinGuildRequestCanceled = new(() => { });

    /// <summary>Carries the id of the chosen raid class.</summary>
    [AllowNull]
    public static Action<uint> RaidClassSelected { get => _onRaidClassSelected.value; set => _onRaidClassSelected.value = value; }
    /// <summary>
    /// An unsigned id cannot be negative, so -1 is not available to mean that no class was chosen.
    /// </summary>
    private static readonly EventWrapper<Action<uint>> _onRaidClassSelected = new(_ => { });

    [AllowNull]
    public static Action RefreshGuildInfo { get => _onRefreshGuildInfo.value; set => _onRefreshGuildInfo.value = value; }
    private static readonly EventWrapper<Action> _onRefreshGuildInfo = new(() => { });

    [AllowNull]
    public static Action GuildMasterChanged { get => _onGuildMasterChanged.value; set => _onGuildMasterChanged.value = value; }
    private static readonly EventWrapper<Action> _onGuildMasterChanged = new(() => { });

    [AllowNull]
    public static Action FightFinishedAfterRaidEnded { get => _onFightFinishedAfterRaidEnded.value; set => _onFightFinishedAfterRaidEnded.value = value; }
    private static readonly EventWrapper<Action> _onFightFinishedAfterRaidEnded = new(() => { });

    /// <summary>Carries the reason that the server gives.</summary>
    [AllowNull]
    public static Action<string> ShowServerResponseError { get => _onShowServerResponseError.value; set => _onShowServerResponseError.value = value; }
    /// <summary>
    /// The text is passed on only to subscribers; with none, the error goes unseen.
    /// </summary>
    private static readonly EventWrapper<Action<string>> _onShowServerResponseError = new(_ => { });

    [AllowNull]
    public static RaidFightDelegate RaidFightEnded { get => _onRaidFightEnded.value; set => _onRaidFightEnded.value = value; }
    private static readonly EventWrapper<RaidFightDelegate> _onRaidFightEnded = new(_ => { });

    [AllowNull]
    public static RaidFightDelegate StartRaidFight { get => _onStartRaidFight.value; set => _onStartRaidFight.value = value; }
    /// <summary>
    /// Has the same delegate type as _onRaidFightEnded, so mixing up the two fields would compile
    /// and run the end handlers at the start of a fight.
    /// </summary>
    private static readonly EventWrapper<RaidFightDelegate> _onStartRaidFight = new(_ => { });

    [AllowNull]
    public static RaidRewardsCollectedDelegate ImmortalRaidRewardsCollected { get => _onImmortalRaidRewardsCollected.value; set => _onImmortalRaidRewardsCollected.value = value; }
    private static readonly EventWrapper<RaidRewardsCollectedDelegate> _onImmortalRaidRewardsCollected = new((_, _) => { });

    [AllowNull]
    public static BoolEventDelegate HZEOnRosterChanged { get => _onHZEOnRosterChanged.value; set => _onHZEOnRosterChanged.value = value; }
    /// <summary>
    /// Gives handlers the new value as an argument, so they need not read it back, but those who
    /// subscribe late have to find out the current value themselves.
    /// </summary>
    private static readonly EventWrapper<BoolEventDelegate> _onHZEOnRosterChanged = new(_ => { });
}
