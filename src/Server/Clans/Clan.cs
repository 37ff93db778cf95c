using System.Text;
using Logic.Texts;
using Server.Data;

namespace Server.Clans;

internal sealed record Clan(long Id, string Name, string Master, bool IsAutoJoin, bool IsRaidLocked)
{
    /// <summary>The player's own clan.</summary>
    public static Clan OfMember(ClanRequest request) => request.Session.First(
        $"SELECT clans.* FROM clans JOIN clan_members ON clan_id = id WHERE uid = {request.Uid} AND NOT is_request", Read)
        ?? throw new ClanRefusal();

    /// <summary>The player's own clan, for what only its master may do.</summary>
    public static Clan OfMaster(ClanRequest request)
    {
        var clan = OfMember(request);
        return clan.Master == request.Uid ? clan : throw new ClanRefusal(OTexts.only_the_clan_master_can_do_that);
    }

    /// <summary>It doesn't matter which letters are large. The database by itself knows that of A to Z only.</summary>
    public static Clan? WithName(Session session, string name) =>
        session.First($"SELECT * FROM clans WHERE name = {name}", Read)
        ?? (Ascii.IsValid(name) ? null : session.First($"SELECT * FROM clans WHERE name = {name} COLLATE ANY_CASE LIMIT 1", Read));

    public static Clan Read(Row row) =>
        new(row.Number("id"), row.Text("name"), row.Text("master"), row.Flag("auto_join"), row.Flag("raid_locked"));
}
