/*
 * Turns the diary of a played game into aims, each with the wanted value, the measured one and
 * whether it is reached. GetAims chooses between the first two months alone and those followed by
 * the whole road. Both lists are read straight from the diary, so it must be finished before they
 * are asked for. GetLongestGap measures gaps as plain numbers; its callers pick hours or days and
 * convert the result back with the matching TimeSpan method.
 */
using Logic.Content;

namespace Balance;

/// <summary>What the game aims for, from the first minutes to the last hero.</summary>
internal static class Pace
{
    private const int DaysOfTwoMonths = 60;

    /// <summary>Ancients that are of no use to this player: one brings rubies, one helps those who own auto-clickers.</summary>
    private static readonly uint[] _ancientsForOthers = [31, 32];

    /// <summary>Whoever helps the player to get further. The rest of the news is a pat on the back.</summary>
    private static readonly string[] _companions = ["hero", "ancient", "outsider"];

    public static IEnumerable<Aim> GetAims(Diary diary, bool isWholeRoad) =>
        isWholeRoad ? [.. GetFirstMonths(diary), .. GetWholeRoad(diary)] : GetFirstMonths(diary);

    private static IEnumerable<Aim> GetFirstMonths(Diary diary)
    {
        yield return Aim.AtMost("first zone boss beaten", TimeSpan.FromMinutes(5), diary.Zones.Find(zone => zone.Zone >= 5).When.Played);
        yield return Aim.AtMost("first skill learnt", TimeSpan.FromMinutes(10), diary.Find(Diary.Skill)?.Played);
        yield return Aim.AtMost("longest wait for a purchase in the first half hour", TimeSpan.FromMinutes(1),
            TimeSpan.FromMinutes(diary.Waits.Where(wait => wait.At < 30).Max(wait => wait.Wait)));
        yield return Aim.AtMost("longest play without anything new in six hours", TimeSpan.FromHours(1.5),
            TimeSpan.FromHours(GetLongestGap(diary.News.Select(news => news.When.Played.TotalHours), 6)));
        yield return Aim.AtMost("first ascension", TimeSpan.FromDays(2), diary.Find(Diary.Ascension)?.Date);

        double[] worlds = [.. diary.HoursToMilestone.Take(5)];
        // Compares each world with the one before and keeps the worst ratio: 10, 8 and 7.6 hours
        // give 0.8 and 0.95, so 95 % misses the aim. It takes at least two worlds, as Max throws
        // on an empty sequence.
        double slowest = worlds.Zip(worlds.Skip(1), (before, next) => next / before).Max();
        yield return new($"time to zone {Diary.Milestone} in each of the first 5 worlds", "at most 90 % of the last", $"{slowest:0 %}", slowest <= 0.9);

        yield return Aim.AtMost("longest time without anything new in two months", TimeSpan.FromDays(6),
            TimeSpan.FromDays(GetLongestGap(diary.News.Select(news => news.When.Date.TotalDays), DaysOfTwoMonths)));
        yield return WithoutNewCompanion(diary, "a month", 30, limit: 6);
        yield return Aim.Between("first transcension", TimeSpan.FromDays(12), TimeSpan.FromDays(42), diary.Find(Diary.Transcension)?.Date);
    }

    private static IEnumerable<Aim> GetWholeRoad(Diary diary)
    {
        yield return WithoutNewCompanion(diary, "half a year", 182, limit: 30);
        // Measured up to the last moment played, so a standstill that hasn't ended yet counts too.
        yield return Aim.AtMost("longest time without a new highest zone", TimeSpan.FromDays(30),
            TimeSpan.FromDays(GetLongestGap(diary.Zones.Select(zone => zone.When.Date.TotalDays), diary.Now.Date.TotalDays)));
        yield return Aim.AtMost("last hero met", TimeSpan.FromDays(1000), diary.Find("hero", StaticData.GetHighestID<HeroData>())?.Date);

        string[] unused = [.. GetUnused(diary)];
        yield return new("ancients and outsiders never bought", "none", unused is [] ? "none" : string.Join(", ", unused), unused is []);
    }

    /// <summary>
    /// Skills, achievements and other news don't end the wait here; only the kinds in _companions
    /// do.
    /// </summary>
    private static Aim WithoutNewCompanion(Diary diary, string time, int days, int limit) =>
        Aim.AtMost($"no new hero, ancient or outsider in {time}", TimeSpan.FromDays(limit), TimeSpan.FromDays(GetLongestGap(
            diary.News.Where(news => _companions.Contains(news.What)).Select(news => news.When.Date.TotalDays), days)));

    /// <summary>
    /// Leaves out nonTranscendent ancients and those in _ancientsForOthers, so that never buying
    /// them isn't a miss.
    /// </summary>
    private static IEnumerable<string> GetUnused(Diary diary) =>
    [
        .. StaticData.GetAllData<AncientData>()
            .Where(ancient => !ancient.nonTranscendent && !_ancientsForOthers.Contains(ancient.id) && diary.Find("ancient", ancient.id) is null)
            .Select(ancient => ancient.name),
        .. StaticData.GetAllData<OutsiderData>().Where(outsider => diary.Find("outsider", outsider.id) is null).Select(outsider => outsider.name),
    ];

    /// <summary>The longest stretch between two of these times, from 0 to the end.</summary>
    private static double GetLongestGap(IEnumerable<double> times, double end)
    {
        // Adding 0 and the end makes the waits before the first and after the last time count.
        // Times 2, 5 and 9 with end 6 give the stops 0, 2, 5, 6 and the gap 3; no times give the
        // end itself. The times must ascend, or the differences come out wrong.
        double[] stops = [0, .. times.Where(time => time < end), end];
        return stops.Zip(stops.Skip(1), (before, next) => next - before).Max();
    }
}
