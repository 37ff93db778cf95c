/*
 * Brings players into clans and out of them by adding and deleting rows of clan_members, where
 * is_request marks those who only ask. A player is meant to have one row at most, so RequireNoClan
 * comes before each Add. Whoever asks one clan must therefore stop asking before turning to
 * another or founding one. Ask and JoinAtOnce share Join and differ only in the flag.
 */
using Logic.Clans;
using Logic.Texts;

namespace Server.Clans;

/// <summary>How players come into a clan and leave it. Asking for what is so already is granted.</summary>
internal static class Membership
{
    public const int Limit = RaidFormulas.MemberLimit;

    public static void Create(ClanRequest request)
    {
        string name = request.ReadName("guildName");
        var existing = Clan.WithName(request.Session, name);
        // A founder whose answer was lost asks again. This has to come before RequireNoClan, which
        // would refuse him for being in his own clan.
        if (existing?.Master == request.Uid)
            return;
        RequireNoClan(request);
        if (existing is not null)
            throw new ClanRefusal(TTexts.there_is_a_clan_with_that_name);

        // The clan comes first because the member's row needs its id. The master gets a row like
        // any member, since Clan.OfMember looks there.
        long clan = request.Session.Insert($"INSERT INTO clans (name, master) VALUES ({name}, {request.Uid})");
        Add(request, clan, isRequest: false);
    }

    public static void Ask(ClanRequest request) => Join(request, isRequest: true);

    public static void JoinAtOnce(ClanRequest request) => Join(request, isRequest: false);

    public static void StopAsking(ClanRequest request) =>
        request.Session.Execute($"DELETE FROM clan_members WHERE uid = {request.Uid} AND is_request");

    public static void Leave(ClanRequest request)
    {
        // A master has to hand over the clan or disband it first, or it would be left with a
        // master who is not in it.
        if (request.Session.Exists($"SELECT id FROM clans WHERE master = {request.Uid}"))
            throw new ClanRefusal(YTexts.you_must_promote_a_new_leader_to_leave_the_clan);
        request.Session.Execute($"DELETE FROM clan_members WHERE uid = {request.Uid}");
    }

    public static void Disband(ClanRequest request)
    {
        var clan = Clan.OfMaster(request);
        // The one who may remain is the master. Open requests count as well, so they must be
        // rejected or withdrawn first.
        if (CountPeople(request, clan.Id) > 1)
            throw new ClanRefusal(YTexts.you_can_only_disband_the_clan_if_you_kick_everyone);
        request.Session.Execute($"DELETE FROM clans WHERE id = {clan.Id}");
    }

    private static void Join(ClanRequest request, bool isRequest)
    {
        var clan = Clan.WithName(request.Session, request.Read("guildName")) ?? throw new ClanRefusal(TTexts.this_clan_is_gone);
        // Looks only for a row of the same sort, so that repeating a request is granted. An
        // applicant who now wants to join the same clan at once doesn't match and goes on to
        // RequireNoClan.
        long? current = request.Session.Number(
            $"SELECT clan_id FROM clan_members WHERE uid = {request.Uid} AND is_request = {isRequest}");
        if (current == clan.Id)
            return;
        RequireNoClan(request);
        // The oldest request is dropped only when the clan is full, thanks to the order of the two
        // conditions. The refusal is left for a clan that is full of members alone.
        if (CountPeople(request, clan.Id) >= Limit && !DropOldestRequest(request, clan.Id))
            throw new ClanRefusal(TTexts.that_guild_is_full_try_another_one);
        if (!isRequest && !clan.IsAutoJoin)
            throw new ClanRefusal(TTexts.this_clan_wants_to_be_asked_first);
        Add(request, clan.Id, isRequest);
    }

    /// <summary>Players who only ask keep nobody out: a few that somebody made up would close a clan for good.</summary>
    private static bool DropOldestRequest(ClanRequest request, long clan) => request.Session.Execute(
        $"""
        DELETE FROM clan_members WHERE uid =
            (SELECT uid FROM clan_members WHERE clan_id = {clan} AND is_request ORDER BY since, uid LIMIT 1)
        """) > 0;

    private static void RequireNoClan(ClanRequest request)
    {
        // A request counts as much as a membership here.
        if (request.Session.Exists($"SELECT clan_id FROM clan_members WHERE uid = {request.Uid}"))
            throw new ClanRefusal(YTexts.you_are_in_a_clan_already);
    }

    private static void Add(ClanRequest request, long clan, bool isRequest) => request.Session.Execute(
        $"INSERT INTO clan_members (uid, clan_id, is_request, since) VALUES ({request.Uid}, {clan}, {isRequest}, {request.Now})");

    /// <summary>
    /// Counts members and applicants together, which both the limit and Disband build on.
    /// </summary>
    private static long? CountPeople(ClanRequest request, long clan) =>
        request.Session.Number($"SELECT count(*) FROM clan_members WHERE clan_id = {clan}");
}
