using System.Security.Cryptography;
using Logic.Texts;

namespace Server.Clans;

/// <summary>Looking for a clan by its name, or for any that suits the player.</summary>
internal static class ClanSearch
{
    private const int MostSuitable = 10;

    public static object Find(ClanRequest request)
    {
        string name = request.Read("guildName").Trim();
        var clan = name.Length > 0 ? Clan.WithName(request.Session, name) : Suggest(request);
        return ClanInfo.Describe(request, clan ?? throw new ClanRefusal(NTexts.no_clan_was_found));
    }

    /// <summary>Whoever asks again gets to see others, too.</summary>
    private static Clan? Suggest(ClanRequest request)
    {
        // The game sends the highest zone since the last transcension, but clans are known by the highest zones ever.
        long best = request.Session.Number($"SELECT highest_zone FROM players WHERE uid = {request.Uid}") ?? 0;
        // Up and down from the player's own zone: that looks at a few clans, however many there are.
        long zone = Math.Max(request.ReadNumber("highestZoneReached"), best);
        var clans = request.Session.Query(
            $"""
            WITH open_clans AS NOT MATERIALIZED
                (SELECT * FROM clans WHERE NOT is_hidden AND (SELECT count(*) FROM clan_members WHERE clan_id = id) < {Membership.Limit})
            SELECT * FROM (
                SELECT * FROM (SELECT * FROM open_clans WHERE average_zone >= {zone} ORDER BY average_zone LIMIT {MostSuitable})
                UNION ALL
                SELECT * FROM (SELECT * FROM open_clans WHERE average_zone < {zone} ORDER BY average_zone DESC LIMIT {MostSuitable}))
            ORDER BY abs(average_zone - {zone}) LIMIT {MostSuitable}
            """, Clan.Read);
        return clans.Count == 0 ? null : clans[RandomNumberGenerator.GetInt32(clans.Count)];
    }
}
