using Logic.Clans;
using Logic.Core;
using Logic.Texts;

namespace Server.Clans;

/// <summary>The daily titan. All fights of all members add up.</summary>
internal static class TitanRaids
{
    private const string Kind = "titan";

    /// <summary>How many levels a titan may be above what a single member can fell. Each level doubles its life.</summary>
    private const int LevelsWithinReach = 10;

    private const int DaysThatCount = 30;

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
            throw new ClanRefusal(TTexts.this_titan_is_not_here_any_more);

        long reportedAt = request.ReadNumber("timestamp");
        request.Session.Execute($"DELETE FROM titan_fights WHERE reported_at < {request.Today * 86_400}");
        if (request.Session.Execute($"INSERT OR IGNORE INTO titan_fights (uid, reported_at) VALUES ({request.Uid}, {reportedAt})") == 0)
            return;

        var life = RaidFormulas.GetTitanLife(raid.Level);
        // A fight ends with the first titan that its damage did not fell.
        int levelReached = (int)Math.Min(request.ReadNumber("levelReached"), GetStrongestFelled(damage) + 1L);
        if (levelReached > raid.Level)
        {
            // The titan fell. Rounding must not leave it a little life.
            var lifeLeft = RaidFormulas.GetLifeLeft(life, raid.Scores.Values);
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
        return Raid.Create(request.Session, clan, Kind, request.Today, last is null ? 1 : GetLevelAfter(last, clan, request));
    }

    /// <summary>
    /// One member's false report can bring a titan that the clan would not get rid of in years. So a titan far beyond the
    /// best blow of all who are in the clan makes room for one that this blow fells: whoever lied has to leave.
    /// </summary>
    private static int GetLevelAfter(Raid last, long clan, ClanRequest request)
    {
        int level = last.GetNextLevel(request.Today, Math.Max(last.Level + 1, last.HighestLevelReached));
        var bestBlow = Raid.FindBestDamage(request.Session, clan, Kind, request.Today - DaysThatCount);
        int felled = GetStrongestFelled(bestBlow);
        return bestBlow > 0 && level - felled > LevelsWithinReach ? Math.Max(1, felled) : level;
    }

    /// <summary>The level of the strongest titan with no more life than that, 0 when there is none.</summary>
    private static int GetStrongestFelled(BigNumber damage)
    {
        double doublings = Math.Log2(damage.numBase / 1000) + (damage.numPower * Math.Log2(10));
        // Damage is rounded on its way here.
        return (int)Math.Clamp(Math.Floor(doublings + 1.000001), 0, int.MaxValue / 2);
    }
}
