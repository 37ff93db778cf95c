/*
 * Carries out what a clan's master orders, mostly as one statement on clans or clan_members. Each
 * method gets its clan from Clan.OfMaster, which refuses everybody else, and limits its statement
 * to that clan, whatever player the form names. In clan_members the flag is_request tells
 * applicants from members.
 */
using Logic.Texts;

namespace Server.Clans;

/// <summary>What the master of a clan decides.</summary>
internal static class Management
{
    public static void Accept(ClanRequest request)
    {
        var clan = Clan.OfMaster(request);
        // No row means that the player has withdrawn or was rejected. Accepting a member again
        // still finds the row and is granted. The limit needs no check, since applicants count
        // towards it already.
        int accepted = request.Session.Execute(
            $"UPDATE clan_members SET is_request = 0 WHERE uid = {request.Read("uidToAccept")} AND clan_id = {clan.Id}");
        if (accepted == 0)
            throw new ClanRefusal(TTexts.this_player_does_not_want_to_join_any_more);
    }

    public static void Reject(ClanRequest request)
    {
        var clan = Clan.OfMaster(request);
        // Without is_request, a late rejection would throw out somebody who has been accepted
        // meanwhile.
        request.Session.Execute(
            $"DELETE FROM clan_members WHERE uid = {request.Read("uidToReject")} AND clan_id = {clan.Id} AND is_request");
    }

    public static void Kick(ClanRequest request)
    {
        var clan = Clan.OfMaster(request);
        string uid = request.Read("uidToKick");
        // Clan.OfMaster finds the clan through the master's own row in clan_members; without that
        // row nobody could lead the clan.
        if (uid == clan.Master)
            throw new ClanRefusal(TTexts.the_clan_master_cannot_be_kicked);
        request.Session.Execute($"DELETE FROM clan_members WHERE uid = {uid} AND clan_id = {clan.Id}");
    }

    public static void HandOver(ClanRequest request)
    {
        var clan = Clan.OfMaster(request);
        string uid = request.Read("newGuildMasterUid");
        // An applicant won't do: Clan.OfMember skips requests, so such a master would be refused
        // in his own clan.
        if (!request.Session.Exists($"SELECT uid FROM clan_members WHERE uid = {uid} AND clan_id = {clan.Id} AND NOT is_request"))
            throw new ClanRefusal(TTexts.this_player_is_not_in_your_clan_any_more);
        request.Session.Execute($"UPDATE clans SET master = {uid} WHERE id = {clan.Id}");
    }

    public static void SetAutoJoin(ClanRequest request, bool isAllowed) => request.Session.Execute(
        $"UPDATE clans SET auto_join = {isAllowed} WHERE id = {Clan.OfMaster(request).Id}");

    /// <summary>A locked raid stays at its level after a win.</summary>
    public static void SetRaidLock(ClanRequest request) => request.Session.Execute(
        $"UPDATE clans SET raid_locked = {request.Read("isLocked") == "true"} WHERE id = {Clan.OfMaster(request).Id}");

    /// <summary>How far the clan is, for players who look for one like them, and whether they shall see it.</summary>
    public static void UpdateRank(ClanRequest request) => request.Session.Execute(
        $"""
        UPDATE clans SET average_zone = {request.ReadNumber("highestZoneReachedAverage")}, is_hidden = {request.Read("stop") == "1"}
        WHERE id = {Clan.OfMaster(request).Id}
        """);
}
