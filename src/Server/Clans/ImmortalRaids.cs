/*
 * Runs the two daily fights of a clan, each stored as a Raid under its clan, kind and day. No
 * timer starts the main one: GetToday creates it when the first request of the day needs it, with
 * a level that follows from the raid before. OpenBonusFight adds the second. ReportDamage keeps
 * each member's best damage and lets the raid note its win, and GetPrizes later lists the wins for
 * those who took part.
 */
using System.Globalization;
using System.Security.Cryptography;
using Logic.Clans;
using Logic.Core;
using Logic.Texts;

namespace Server.Clans;

/// <summary>The daily immortal, and the bonus fight that a member can buy once it is beaten. Each member's best fight counts.</summary>
internal static class ImmortalRaids
{
    /// <summary>
    /// Both names are stored in the kind column, so changing one would hide the raids that are
    /// there.
    /// </summary>
    private const string Main = "immortal";
    private const string Bonus = "bonus";
    private const int Classes = 3;
    /// <summary>
    /// Counted back from today, which is included: on day 100 the raids of days 93 to 100 are
    /// looked at.
    /// </summary>
    private const int DaysToCollect = 7;

    public static object Describe(ClanRequest request)
    {
        var clan = Clan.OfMember(request);
        var raid = GetToday(request, clan);
        var bonus = Raid.Find(request.Session, clan.Id, Bonus, request.Today);
        return new
        {
            raid = new
            {
                level = raid.Level,
                weakness = raid.Weakness,
                isSuccessful = raid.IsBeaten,
                isBonusAvailable = bonus is not null,
                isBonusSuccessful = bonus?.IsBeaten ?? false,
                scores = raid.Scores,
                bonusScores = bonus?.Scores ?? [],
            },
        };
    }

    public static void ReportDamage(ClanRequest request)
    {
        var damage = RaidDamage.Read(request);
        var clan = Clan.OfMember(request);
        var raid = GetToday(request, clan);
        if (request.Read("isBonusFight") == "true")
            raid = Raid.Find(request.Session, clan.Id, Bonus, request.Today) ?? throw new ClanRefusal(TTexts.there_is_no_bonus_fight_today);
        // A fight begun yesterday against another level ends here. So does a report without a
        // level, which reads as 0, while levels start at 1.
        if (request.ReadNumber("level") != raid.Level)
            throw new ClanRefusal(TTexts.this_immortal_is_not_here_any_more);

        // This is the text that ToString17 made in SetDamage, so equal damage gives equal text and
        // can be compared as such.
        string? best = raid.Scores.GetValueOrDefault(request.Uid);
        // Nobody pays to fight a dead immortal, not knowing that others have won. What counted before may be reported again, with
        // its first time: the same damage alone may also be that of a new fight.
        bool isRepeated = damage.ToString17() == best && request.ReadNumber("timestamp") <= raid.BeatenAt / 1000;
        // A win at 5999 ms is second 5: the same damage with timestamp 5 passes as a repeat, with
        // 6 it is refused.
        if (raid.IsBeaten && request.Read("purchasedFight") == "1" && !isRepeated)
            throw new ClanRefusal(TTexts.this_immortal_is_not_here_any_more);
        // A weaker fight is accepted but changes nothing. One that wasn't bought may still raise a
        // score after the win.
        if (best is null || damage > new BigNumber(best))
            raid.SetDamage(request.Uid, damage);
        // Must follow SetDamage, because it adds up the scores in memory. Once the raid is beaten
        // it returns at once, so the first moment of the win stays.
        raid.CheckLife(RaidFormulas.GetImmortalLife(raid.Level), request.Now);
    }

    public static void OpenBonusFight(ClanRequest request)
    {
        var clan = Clan.OfMember(request);
        var raid = GetToday(request, clan);
        if (!raid.IsBeaten || !raid.Scores.ContainsKey(request.Uid))
            throw new ClanRefusal(TTexts.the_bonus_fight_is_for_those_who_have_beaten_the_immortal);
        if (Raid.Find(request.Session, clan.Id, Bonus, request.Today) is not null)
            throw new ClanRefusal(YTexts.your_clan_has_the_bonus_fight_already);
        Raid.Create(request.Session, clan.Id, Bonus, request.Today, raid.Level, raid.Weakness);
    }

    /// <summary>The raids that the player took part in and has not been paid for, by the second in which they were won.</summary>
    public static object GetPrizes(ClanRequest request) => new
    {
        completedRaids = GetPrizes(request, Main, request.ReadSeconds("lastRaidChecked")),
        completedBonuses = GetPrizes(request, Bonus, request.ReadSeconds("lastBonusChecked")),
    };

    /// <summary>
    /// Raids not beaten have no second and drop out of the comparison. A win at 5999 ms has the key
    /// "5" and is no longer listed once the game sends 5 as checked. Keys can't repeat, as a raid
    /// is only beaten on its own day.
    /// </summary>
    private static Dictionary<string, int> GetPrizes(ClanRequest request, string kind, double lastChecked) => request.Session.Query(
        $"""
        SELECT beaten_at / 1000 AS second, level FROM raids JOIN raid_damage USING (clan_id, kind, day)
        WHERE clan_id = {Clan.OfMember(request).Id} AND kind = {kind} AND uid = {request.Uid}
            AND day >= {request.Today - DaysToCollect} AND second > {lastChecked}
        ORDER BY day
        """, row => (Second: row.Number("second").ToString(CultureInfo.InvariantCulture), Level: row.Int("level")))
        .ToDictionary(prize => prize.Second, prize => prize.Level);

    private static Raid GetToday(ClanRequest request, Clan clan)
    {
        if (Raid.Find(request.Session, clan.Id, Main, request.Today) is { } raid)
            return raid;
        var last = Raid.FindLast(request.Session, clan.Id, Main, request.Today);
        // After a win at level 5 on day 10, day 11 has level 6, or 5 when locked, and day 13 has 6
        // - 2 = 4. Without the win, day 11 has 4. It never falls below 1, where a clan's first
        // raid starts.
        int level = last?.GetNextLevel(request.Today, clan.IsRaidLocked ? last.Level : last.Level + 1) ?? 1;
        // GetInt32 gives 0 to 2, so the weakness is 1 to 3.
        return Raid.Create(request.Session, clan.Id, Main, request.Today, level, weakness: RandomNumberGenerator.GetInt32(Classes) + 1);
    }
}
