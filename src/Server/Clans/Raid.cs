using Logic.Clans;
using Logic.Core;
using Server.Data;

namespace Server.Clans;

/// <summary>One clan's fight of one day against one monster. The clan's damage is added up until it has no life left.</summary>
internal sealed class Raid
{
    private static readonly Comparer<BigNumber> _bySize = Comparer<BigNumber>.Create((a, b) => a.CompareTo(b));

    private readonly long _clan;
    private readonly string _kind;
    private readonly Session _session;

    private Raid(Session session, Row row)
    {
        _session = session;
        _clan = row.Number("clan_id");
        _kind = row.Text("kind");
        Day = row.Number("day");
        Level = row.Int("level");
        Weakness = row.Int("weakness");
        HighestLevelReached = row.Int("highest_level_reached");
        BeatenAt = row.NumberOrNull("beaten_at");
        Scores = session.Query(
            $"SELECT uid, damage FROM raid_damage WHERE clan_id = {_clan} AND kind = {_kind} AND day = {Day}",
            score => (Uid: score.Text("uid"), Damage: score.Text("damage")))
            .OrderByDescending(score => new BigNumber(score.Damage), _bySize)
            .ToDictionary(score => score.Uid, score => score.Damage);
    }

    public long Day { get; }
    public int Level { get; }
    public int Weakness { get; }
    public int HighestLevelReached { get; }

    /// <summary>In milliseconds.</summary>
    public long? BeatenAt { get; private set; }

    public bool IsBeaten => BeatenAt is not null;

    /// <summary>Each member's damage, the most first: games list it as it comes.</summary>
    public Dictionary<string, string> Scores { get; }

    public static Raid? Find(Session session, long clan, string kind, long day) => session.First(
        $"SELECT * FROM raids WHERE clan_id = {clan} AND kind = {kind} AND day = {day}", row => new Raid(session, row));

    /// <summary>The clan's latest raid before a day.</summary>
    public static Raid? FindLast(Session session, long clan, string kind, long day) => session.First(
        $"SELECT * FROM raids WHERE clan_id = {clan} AND kind = {kind} AND day < {day} ORDER BY day DESC LIMIT 1",
        row => new Raid(session, row));

    /// <summary>The most damage that anyone who is in the clan now has done in a day, since that day.</summary>
    public static BigNumber FindBestDamage(Session session, long clan, string kind, long since) => session.Query(
        $"""
        SELECT damage FROM raid_damage JOIN clan_members USING (clan_id, uid)
        WHERE clan_id = {clan} AND kind = {kind} AND day >= {since}
        """, row => new BigNumber(row.Text("damage"))).Aggregate(new BigNumber(0), BigNumber.Max);

    public static Raid Create(Session session, long clan, string kind, long day, int level, int weakness = 0)
    {
        session.Execute($"INSERT INTO raids (clan_id, kind, day, level, weakness) VALUES ({clan}, {kind}, {day}, {level}, {weakness})");
        return Find(session, clan, kind, day)!;
    }

    /// <summary>The next day's level after a raid that ended with this one, or that many days ago: each day lost lowers it.</summary>
    public int GetNextLevel(long day, int levelAfterWin)
    {
        long daysLost = day - Day - (IsBeaten ? 1 : 0);
        return (int)Math.Max(1, (IsBeaten ? levelAfterWin : Level) - daysLost);
    }

    public void SetDamage(string uid, BigNumber damage)
    {
        Scores[uid] = damage.ToString17();
        _session.Execute(
            $"""
            INSERT INTO raid_damage (clan_id, kind, day, uid, damage) VALUES ({_clan}, {_kind}, {Day}, {uid}, {Scores[uid]})
            ON CONFLICT DO UPDATE SET damage = excluded.damage
            """);
    }

    public void NoteLevelReached(int level) => _session.Execute(
        $"""
        UPDATE raids SET highest_level_reached = max(highest_level_reached, {level})
        WHERE clan_id = {_clan} AND kind = {_kind} AND day = {Day}
        """);

    /// <summary>Notes the first moment at which no life is left.</summary>
    public void CheckLife(BigNumber life, long now)
    {
        if (IsBeaten || RaidFormulas.GetLifeLeft(life, Scores.Values) > 0)
            return;
        BeatenAt = now;
        _session.Execute($"UPDATE raids SET beaten_at = {now} WHERE clan_id = {_clan} AND kind = {_kind} AND day = {Day}");
    }
}
