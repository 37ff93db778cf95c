/*
 * Sends the decisions of a clan's master to the server and raises the matching event once it
 * agrees. Promoting, kicking, accepting and denying go through Decide, which checks the player's
 * role first; disbanding and locking raids check for themselves. The two auto-join switches share
 * SetAutoJoin and its pause.
 */
using Logic.Core;

namespace Logic.Clans;

/// <summary>What the master of a clan decides. For anybody else the answer is no at once.</summary>
public sealed partial class GuildController
{
    private const int AutoJoinPauseMS = 1000;

    /// <summary>
    /// One time for allowing and disallowing, so a quick change of mind is dropped as well.
    /// </summary>
    private long _lastAutoJoinSettingUpdateTime;

    /// <summary>
    /// Without clan info the count is null, which is not 1, so the answer is no.
    /// </summary>
    public bool CanDisbandGuild() => _guildInfo?.guildMembers.Count == 1 && IsPlayerGuildMaster();

    public void DisbandClan(GuildServerResult? callbackFunction)
    {
        // On success ForfeitRaidCurrency takes the immortal souls, forgets the clan info and
        // saves.
        if (!CanDisbandGuild())
            callbackFunction?.Invoke(false);
        else
            Change("disbandGuild.php", AsMaster(), callbackFunction, ForfeitRaidCurrency).DispatchOnSuccess(() => GuildEvents.LeftGuild());
    }

    public void PromoteMember(string uid, GuildServerResult? callbackFunction)
    {
        var form = GetAuthParams();
        form["newGuildMasterUid"] = uid;
        form["currentGuildMasterUid"] = _userData.uniqueId;
        // Decide gives null when the player is not the master, and then no event is hooked up.
        Decide("changeGuildMaster.php", form, callbackFunction)?.DispatchOnSuccess(() => GuildEvents.GuildMasterChanged());
    }

    public void KickMember(string uid, GuildServerResult? callbackFunction) =>
        Decide("kickGuildMember.php", "uidToKick", uid, callbackFunction);

    public void AcceptMembershipRequest(string uid, GuildServerResult? callbackFunction) =>
        Decide("acceptGuildRequest.php", "uidToAccept", uid, callbackFunction);

    public void DenyMembershipRequest(string uid, GuildServerResult? callbackFunction) =>
        Decide("rejectGuildRequest.php", "uidToReject", uid, callbackFunction);

    /// <summary>The request is ignored when the player presses too fast.</summary>
    public void AllowAutoJoinClan(GuildServerResult? callbackFunction) => SetAutoJoin("acceptGuildAutoJoin.php", callbackFunction);

    /// <inheritdoc cref="AllowAutoJoinClan"/>
    public void DisallowAutoJoinClan(GuildServerResult? callbackFunction) => SetAutoJoin("cancelGuildAutoJoin.php", callbackFunction);

    /// <summary>A locked raid stays at its level after a win.</summary>
    /// <returns>Whether the player may lock raids.</returns>
    public bool RequestNewRaidLock(bool isToBeLocked, GuildServerResult? callbackFunction)
    {
        // Unlike in Decide, the callback isn't called here; the return value carries the refusal.
        // True means that the request went out, not that the server has agreed.
        if (!IsPlayerGuildMaster())
            return false;
        var form = GetAuthParams();
        form["isLocked"] = isToBeLocked ? "true" : "";
        Change("requestNewRaidLock.php", form, callbackFunction);
        return true;
    }

    private void SetAutoJoin(string target, GuildServerResult? callbackFunction)
    {
        // Exactly 1000 ms is still too soon: after a press at 5,000, one at 6,000 is dropped and
        // one at 6,001 is sent. A dropped press doesn't call the callback.
        if (GetCurrentTime() - _lastAutoJoinSettingUpdateTime <= AutoJoinPauseMS)
            return;
        // Noted when sending, so the pause runs whatever the server answers.
        _lastAutoJoinSettingUpdateTime = GetCurrentTime();
        Change(target, AsMaster(), callbackFunction);
    }

    /// <summary>
    /// For decisions about one member. The clan info is refreshed afterwards because the list of
    /// members has changed.
    /// </summary>
    private void Decide(string target, string field, string uid, GuildServerResult? callbackFunction)
    {
        var form = AsMaster();
        form[field] = uid;
        Decide(target, form, callbackFunction)?.DispatchOnSuccess(() => GuildEvents.RefreshGuildInfo());
    }

    /// <summary>
    /// Calls back with false at once for anybody but the master. The loader is returned so that the
    /// caller can add its own event on success.
    /// </summary>
    private GuildDataLoader? Decide(string target, Dictionary<string, string?> form, GuildServerResult? callbackFunction)
    {
        if (IsPlayerGuildMaster())
            return Change(target, form, callbackFunction);
        callbackFunction?.Invoke(false);
        return null;
    }

    private Dictionary<string, string?> AsMaster()
    {
        var form = GetAuthParams();
        form["guildMasterUid"] = _userData.uniqueId;
        return form;
    }
}
