using Balance.Charts;
using Balance.FirstDays;
using Balance.LongRoad;
using Logic.Persistence;

namespace Balance;

/// <summary>Compares how the game paces itself with how it should, as tables and as diagrams.</summary>
internal sealed class Report(Diary diary, Chronicle chronicle)
{
    private static readonly TimeSpan _never = TimeSpan.FromDays(999);

    private bool _isGood = true;

    /// <returns>Whether every aim is reached.</returns>
    public bool Print()
    {
        PrintAims();
        PrintZones();
        PrintTeams();
        PrintRoad();
        return _isGood;
    }

    public void Draw(string path)
    {
        var heroes = StaticData.GetAllData<HeroData>();
        var levels = new Panel("Levels by hero", "days", "level");
        for (int hero = 0; hero < heroes.Length; hero++)
        {
            (double, double)[] line = [.. diary.Teams.Where(team => team.Levels[hero] > 0)
                .Select(team => (team.Date.TotalDays, (double)team.Levels[hero]))];
            if (line.Length > 0)
                levels.Add($"hsl({hero * 47 % 360} 60% 50%)", line);
        }
        Sheet.Save(path,
            new Panel("The first world", "hours of play", "zone")
                .Add("#5B9BD9", diary.Zones.Select(zone => (zone.When.Played.TotalHours, (double)zone.Zone)))
                .Add("#D9623B", diary.Hires.Select(hire => (hire.When.Played.TotalHours, (double)CountZones(hire.When))), isLine: false,
                    [.. diary.Hires.Select(hire => $"{hire.Hero}")]),
            new Panel("Waiting for the next purchase", "minutes of play", "minutes") { Limit = 1 }
                .Add("#8F7FB8", diary.Waits.Where(wait => wait.Wait > 0.1), isLine: false),
            levels,
            new Panel("The long road and its heroes", "days", "zone") { IsLogarithmic = true }
                .Add("#5B9BD9", chronicle.Zones)
                .Add("#D9623B", chronicle.Heroes.Where(entry => entry.Hero > 20).Select(entry => (entry.Day, (double)entry.Zone)), isLine: false,
                    [.. chronicle.Heroes.Where(entry => entry.Hero > 20).Select(entry => $"{entry.Hero}")]));
    }

    private void PrintAims()
    {
        Console.WriteLine($"{"aim",-46} {"at most",10} {"is",10}");
        PrintAim("first hire", TimeSpan.FromSeconds(30), diary.Find("purchase")?.Played);
        PrintAim("boss of zone 5 beaten", TimeSpan.FromMinutes(5), FindZone(5));
        PrintAim("first skill learnt", TimeSpan.FromMinutes(10), diary.Find("skill")?.Played);
        PrintAim("longest wait in the first half hour", TimeSpan.FromMinutes(1), GetLongestWait(0, 30));
        PrintAim("longest wait later on", TimeSpan.FromMinutes(10), GetLongestWait(30, double.PositiveInfinity));
        PrintAim("first ascension possible", TimeSpan.FromDays(2), diary.Find("ascension")?.Date);
        int lastHero = StaticData.GetCount<HeroData>();
        var last = chronicle.Heroes.Find(entry => entry.Hero == lastHero);
        PrintAim("last hero met", TimeSpan.FromDays(600), last.Hero == 0 ? null : TimeSpan.FromDays(last.Day));
    }

    private void PrintAim(string aim, TimeSpan atMost, TimeSpan? reached)
    {
        bool isGood = (reached ?? _never) <= atMost;
        _isGood &= isGood;
        Console.WriteLine($"{aim,-46} {Format(atMost),10} {(reached is TimeSpan time ? Format(time) : "never"),10}{(isGood ? "" : "  <- too late")}");
    }

    private void PrintZones()
    {
        Console.WriteLine($"\n{"zone",4} {"of play",10} {"date",10}  newest hero");
        foreach ((int zone, var when) in diary.Zones.Where(zone => zone.Zone % 10 == 0 || zone.Zone == 5))
        {
            uint hero = diary.Hires.Where(hire => hire.When.Played <= when.Played).Select(hire => hire.Hero).DefaultIfEmpty().Max();
            Console.WriteLine($"{zone,4} {Format(when.Played),10} {Format(when.Date),10}  {StaticData.GetData<HeroData>(hero)?.name}");
        }
    }

    private void PrintTeams()
    {
        Console.WriteLine("\nlevels of heroes 1, 2, 3 ... after the last session of each day");
        foreach ((var date, long[] levels) in diary.Teams.Where((_, session) => (session + 1) % Day.Away.Length == 0))
            Console.WriteLine($"{Format(date),10}  {string.Join(' ', levels.TakeWhile(level => level > 0))}");
    }

    private void PrintRoad()
    {
        Console.WriteLine($"\n{"hero",4} {"day",5} {"zone",8} {"ascensions",10} {"transcensions",13}");
        foreach (var entry in chronicle.Heroes.Where(entry => entry.Hero > 20))
            Console.WriteLine($"{entry.Hero,4} {entry.Day,5:0} {entry.Zone,8} {entry.Ascensions,10} {entry.Transcensions,13}");
    }

    private TimeSpan? FindZone(int zone) => diary.Zones.Count < zone ? null : diary.Zones[zone - 1].When.Played;

    private int CountZones(Diary.Moment when) => diary.Zones.Count(zone => zone.When.Played <= when.Played);

    private TimeSpan GetLongestWait(double fromMinute, double toMinute) => TimeSpan.FromMinutes(
        diary.Waits.Where(wait => wait.At > fromMinute && wait.At <= toMinute).Select(wait => wait.Wait).DefaultIfEmpty().Max());

    private static string Format(TimeSpan time) => time.TotalDays >= 1
        ? $"{time.Days}d {time:hh\\:mm}"
        : time.ToString(time.TotalHours >= 1 ? "h\\:mm\\:ss" : "m\\:ss");
}
