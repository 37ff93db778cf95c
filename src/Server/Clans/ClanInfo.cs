/*
 * Builds the description of a clan that games show, both for the player's own clan and for one
 * found by ClanSearch. Describe puts together the clan's row, its people from GetPeople, and the
 * player who asks from GetPerson. Both queries yield the same columns, so that one Read serves
 * them. Without a clan, guild is null and guildMembers is empty, but the player is still
 * described.
 */
using Server.Data;

namespace Server.Clans;

/// <summary>What a player sees of a clan: the clan, its people, and the player.</summary>
internal static class ClanInfo
{
    /// <summary>Describes the clan that the player is in or asks to join. There may be none.</summary>
    public static object DescribeOwn(ClanRequest request) => Describe(request, request.Session.First(
        $"SELECT clans.* FROM clans JOIN clan_members ON clan_id = id WHERE uid = {request.Uid}", Clan.Read));

    public static object Describe(ClanRequest request, Clan? clan)
    {
        var people = clan is null ? [] : GetPeople(request.Session, clan.Id);
        // The keys of guildMembers are places in the list, from 0, in the order in which people
        // joined or asked. Applicants are among them.
        return new
        {
            guild = clan is null ? null : new
            {
                name = clan.Name,
                guildMasterUid = clan.Master,
                autoJoin = clan.IsAutoJoin,
                newRaidLocked = clan.IsRaidLocked,
                memberUids = people.ToDictionary(person => person.Uid, person => person.IsGuildRequest ? "request" : "member"),
            },
            user = GetPerson(request),
            guildMembers = people.Select((person, index) => (person, index)).ToDictionary(pair => pair.index, pair => pair.person),
        };
    }

    /// <summary>
    /// The left joins keep a player without a clan, for whom Read makes an empty clan name and no
    /// request. The row itself is there because SignIn has run before.
    /// </summary>
    private static Person GetPerson(ClanRequest request) => request.Session.First(
        $"""
        SELECT players.*, is_request, clans.name AS clan
        FROM players LEFT JOIN clan_members USING (uid) LEFT JOIN clans ON clans.id = clan_id
        WHERE uid = {request.Uid}
        """, Read)!;

    private static List<Person> GetPeople(Session session, long clan) => session.Query(
        $"""
        SELECT players.*, is_request, clans.name AS clan
        FROM clan_members JOIN players USING (uid) JOIN clans ON clans.id = clan_id
        WHERE clan_id = {clan} ORDER BY since, uid
        """, Read);

    private static Person Read(Row row) => new(
        row.Text("uid"), row.Text("nickname"), row.TextOrNull("clan") ?? "", row.NumberOrNull("is_request") == 1, row.Number("highest_zone"),
        row.Number("raid_class"), row.Number("class_level"), row.Fraction("last_reward"), row.Fraction("last_bonus_reward"));

    /// <summary>
    /// The names of these properties, in camel case, are what games read: renaming one changes the
    /// answer.
    /// </summary>
    private sealed record Person(
        string Uid, string Nickname, string GuildName, bool IsGuildRequest, long HighestZone,
        long ChosenClass, long ClassLevel, double LastRewardTimestamp, double LastBonusRewardTimestamp);
}
