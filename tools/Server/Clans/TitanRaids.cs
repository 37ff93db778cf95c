/*
 * Keeps one titan raid per clan and day and adds each reported fight to the score of the member
 * who fought it. Viewing and reporting both reach today's raid through GetToday, so merely looking
 * at today can create it, while a past day is only looked up. A report counts once its damage is
 * readable, its level is the current one and its timestamp is new for that member.
 */
using Logic.Clans;
using Logic.Core;

namespace Server.Clans;

/// <summary>The daily titan. All fights of all members add up.</summary>
internal static class TitanRaids
{
    private const string Kind = "titan";

    public static object Describe(ClanRequest request)
    {
        var raid = GetRaid(request);
        // Level 0 stands for a day without a titan.
        return new { raid = new { level = raid?.Level ?? 0, isSuccessful = raid?.IsBeaten ?? false, scores = raid?.Scores ?? [] } };
    }

    public static object DescribeDamage(ClanRequest request) => GetRaid(request)?.Scores ?? [];

    public static void ReportDamage(ClanRequest request)
    {
        var damage = RaidDamage.Read(request);
        var raid = GetToday(request);
        if (request.ReadNumber("levelStarted") != raid.Level)
            throw new ClanRefusal("This titan is not here any more.");

        long reportedAt = request.ReadNumber("timestamp");
        request.Session.Execute($"DELETE FROM titan_fights WHERE reported_at < {request.Today * 86_400}");
        // The timestamp, in seconds, identifies a member's fight: a report sent twice inserts no
        // second row and ends here without counting again.
        if (request.Session.Execute($"INSERT OR IGNORE INTO titan_fights (uid, reported_at) VALUES ({request.Uid}, {reportedAt})") == 0)
            return;

        var life = RaidFormulas.GetTitanLife(raid.Level);
        // Capped before the cast, as a larger number would not fit into an int.
        int levelReached = (int)Math.Min(request.ReadNumber("levelReached"), int.MaxValue / 2);
        if (levelReached > raid.Level)
        {
            // The titan fell. Rounding must not leave it a little life.
            var lifeLeft = life - raid.TotalDamage;
            // With a life of 100 and 70 already dealt, a report of 25 counts as 30, while one of
            // 40 stays 40.
            damage = damage > lifeLeft ? damage : lifeLeft;
            raid.NoteLevelReached(levelReached);
        }
        raid.SetDamage(request.Uid, damage + new BigNumber(raid.Scores.GetValueOrDefault(request.Uid, "0")));
        raid.CheckLife(life, request.Now);
    }

    private static Raid? GetRaid(ClanRequest request) => request.Day == request.Today
        ? GetToday(request)
        : Raid.Find(request.Session, Clan.OfMember(request).Id, Kind, request.Day);

    private static Raid GetToday(ClanRequest request)
    {
        long clan = Clan.OfMember(request).Id;
        if (Raid.Find(request.Session, clan, Kind, request.Today) is { } raid)
            return raid;
        var last = Raid.FindLast(request.Session, clan, Kind, request.Today);
        // After a last titan of level 7 with level 10 reached, the larger of 8 and 10 is handed
        // on. A clan without an earlier raid starts at 1.
        int level = last?.GetNextLevel(request.Today, Math.Max(last.Level + 1, last.HighestLevelReached)) ?? 1;
        return Raid.Create(request.Session, clan, Kind, request.Today, level);
    }
}
