/*
 * Tells the server about the player and, for a master, about the clan's progress, and prepares
 * what the list of members shows. UpdatePlayer sends the highest zone, UpdatePlayerExtended the
 * raid class and the times up to which prizes are paid. UpdateGuildRank sends the clan's average
 * zone, held back by CanUpdateRank until a day has passed since the last success.
 */
using System.Globalization;
using Logic.Core;
using Logic.Machine;
using Logic.Texts;

namespace Logic.Clans;

/// <summary>What the server, and through it the others, know about the player.</summary>
public sealed partial class GuildController
{
    public void SetClanNeedsUpdating() => _userData.clanPlayerNeedsUpdating = true;
    public bool DoesClanNeedUpdating() => _userData.clanPlayerNeedsUpdating;
    public void ClearClanNeedsUpdating() => _userData.clanPlayerNeedsUpdating = false;

    /// <param name="callbackFunc">Hears whether the server has answered, whatever it thinks of the player.</param>
    public void UpdatePlayer(GuildServerResult? callbackFunc)
    {
        var form = GetCredentials();
        // The better of the two records counts: with 300 before transcending and 120 since, 300 is
        // sent.
        int highestZone = Math.Max(_userData.pretranscendentHighestFinishedZone, _userData.transcendentHighestFinishedZone);
        form["highestZone"] = highestZone.ToString(CultureInfo.InvariantCulture);
        // A refusal by the server still gives true; false means that no answer came.
        Tell("updatePlayer.php", form, answer => callbackFunc?.Invoke(answer is not null));
    }

    /// <summary>
    /// Uses a loader of its own and returns it, so that a caller such as Respec can act on success.
    /// </summary>
    public GuildDataLoader UpdatePlayerExtended(GuildServerResult? callbackFunc)
    {
        var form = GetCredentials();
        form["chosenClass"] = _userData.newClanRaidClassId.ToString(CultureInfo.InvariantCulture);
        form["classLevel"] = _userData.newClanRaidClassLevel.ToString(CultureInfo.InvariantCulture);
        // AddPrizes moves these two times on together with the pending prizes. Moving them
        // anywhere else could make the server count prizes as paid that the player never got.
        form["lastRewardTimestamp"] = _userData.lastRaidRewardCheckTimestamp.ToString(CultureInfo.InvariantCulture);
        form["lastBonusRewardTimestamp"] = _userData.lastBonusRewardCheckTimestamp.ToString(CultureInfo.InvariantCulture);
        return SendRequest<ServerResponseModel>(new GuildDataLoader(), "updatePlayerExtended.php", form, callbackFunc, _ => { });
    }

    /// <summary>The master's game tells the server once a day how far the clan is.</summary>
    public bool CanUpdateRank() =>
        IsPlayerGuildMaster()
        && (_userData.lastGuildRankUpdatedTime <= 0
            || GetCurrentTime() - _userData.lastGuildRankUpdatedTime > ServerTimeKeeper.MS_IN_ONE_DAY);

    /// <param name="forceStop">
    /// 1 when players who look for a clan shall not find this one. A full clan is hidden anyway.
    /// </param>
    public void UpdateGuildRank(GuildServerResult? callbackFunc, int forceStop)
    {
        // Returns without calling the callback. The reads of _guildInfo and its guild below rest
        // on this check having found the player to be the master.
        if (!CanUpdateRank())
            return;
        var guild = _guildInfo!.guild!;
        var members = _guildInfo.guildMembers.Values.Where(member => guild.memberUids.ContainsKey(member.uid ?? "")).ToList();
        // The average takes those whose role is "member", while the count for "stop" below takes
        // anybody with an entry in memberUids.
        var zones = members.Where(member => guild.memberUids[member.uid!] == "member").Select(member => (float)member.highestZone);
        // Average throws on an empty list, so DefaultIfEmpty puts in a single 0. Zones 100, 101
        // and 103 give about 101.33 before rounding.
        double average = NumericFuncs.Round(zones.DefaultIfEmpty().Average());

        var form = GetCredentials();
        form["guildName"] = guild.name;
        form["highestZoneReachedAverage"] = average.ToString(CultureInfo.InvariantCulture);
        form["stop"] = forceStop == 1 || members.Count >= MEMBER_LIMIT ? "1" : "0";
        Tell("updateGuildRank.php", form, answer =>
        {
            // A failed try leaves the time alone, so it can be repeated on the same day.
            if (answer is { success: true })
                _userData.lastGuildRankUpdatedTime = GetCurrentTime();
            callbackFunc?.Invoke(answer is { success: true });
        });
    }

    /// <summary>Whether the list of members tells the highest zones instead of the levels of their classes.</summary>
    public bool ShouldShowHZERoster() => _userData.shouldShowHZERoster;

    public void SetShowHZERoster(bool showHZERoster)
    {
        // The event is raised for real changes only, so setting the same value again has no effect
        // on listeners.
        if (_userData.shouldShowHZERoster == showHZERoster)
            return;
        _userData.shouldShowHZERoster = showHZERoster;
        GuildEvents.HZEOnRosterChanged(showHZERoster);
    }

    public void ToggleShowHZERoster() => SetShowHZERoster(!ShouldShowHZERoster());

    public string GetTooltipText(GuildMemberModel memberModel)
    {
        // NO_CLASS_ID has no entry in the table, so a member without a class shows as undecided.
        string className = _guildClassData.TryGetValue(memberModel.chosenClass, out var raidClass) ? raidClass.name : UTexts.undecided;
        return (IsGuildMaster(memberModel.uid) ? CTexts.clan_master + "\n" : "")
            + LTexts.lvl_s_s.Localize(memberModel.classLevel, className)
            + "\n\n"
            + HTexts.highest_zone_ever_s.Localize(Funcs.GetFormattedZone(memberModel.highestZone));
    }
}
