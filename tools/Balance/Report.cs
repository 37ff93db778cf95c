/*
 * Holds a finished diary against the aims and shows the result twice: Print writes it to the
 * console, Draw saves a sheet of diagrams. The aims are measured once, while the report is
 * constructed, and both methods read that same array. Print also returns whether all aims are
 * reached, which the program turns into its exit code.
 */
using Balance.Charts;
using Logic.Content;

namespace Balance;

/// <summary>Compares how the game paces itself with how it should, as a table and as diagrams.</summary>
/// <param name="worth">Whether everything is worth buying; null when nobody has tried.</param>
internal sealed class Report(Diary diary, bool isWholeRoad, Aim? worth)
{
    /// <summary>
    /// Without trials the list just has one aim less, so trials that were not run can't count as
    /// missed.
    /// </summary>
    public Aim[] Aims { get; } = [.. Pace.GetAims(diary, isWholeRoad), .. worth is null ? [] : new[] { worth }];

    /// <summary>
    /// Takes the hero with the highest id as the last. The program also asks this during play, to
    /// end the whole road early.
    /// </summary>
    public static bool HasMetLastHero(Diary diary) => diary.Find("hero", StaticData.GetHighestID<HeroData>()) is not null;

    /// <returns>Whether every aim is reached.</returns>
    public bool Print()
    {
        foreach (var aim in Aims)
            Console.WriteLine($"{aim.What,-52} {aim.Wanted,-24} {aim.Measured}{(aim.IsReached ? "" : "  <- missed")}");
        Console.WriteLine();
        // Dates count from 0, so 1 is added: half a day after the start shows as day 1.5. News
        // with id 0 is printed without a name.
        foreach ((string what, uint id, var when) in diary.News)
            Console.WriteLine($"day {when.Date.TotalDays + 1,5:0.0}, {when.Played.TotalHours,5:0.0} hours of play: {what} {(id == 0 ? "" : Name(what, id))}");
        Console.WriteLine($"\nhours of play to zone {Diary.Milestone} in each world: " + string.Join(' ', diary.HoursToMilestone.Select(hours => $"{hours:0.0}")));
        Console.WriteLine("\nzone each evening: " + string.Join(' ', diary.Days.Select(day => day.Zone)));
        return Aims.All(aim => aim.IsReached);
    }

    public void Draw(string path)
    {
        var heroes = diary.News.Where(news => news.What == "hero").ToList();
        var firstHours = diary.Zones.Where(zone => zone.When.Played.TotalHours <= 12).ToList();
        Sheet.Save(path, Aims,
            new Panel("The first hours", "hours of play", "zone")
                .Add("#5B9BD9", firstHours.Select(zone => (zone.When.Played.TotalHours, (double)zone.Zone))),
            new Panel("Waiting for the next purchase", "minutes of play", "minutes") { Limit = 1 }
                .Add("#8F7FB8", diary.Waits.Where(wait => wait.At < 600 && wait.Wait > 0.1), isLine: false),
            new Panel($"Play from the start of each world to zone {Diary.Milestone}", "worlds", "hours")
                .Add("#4E9F6E", diary.HoursToMilestone.Select((hours, world) => (world + 1.0, hours))),
            new Panel("The road, and its heroes", "days", "zone") { IsLogarithmic = true }
                .Add("#5B9BD9", diary.Days.Where(day => day.Zone > 0))
                .Add("#D9623B", heroes.Select(hero => (hero.When.Date.TotalDays, (double)CountZones(hero.When))), isLine: false,
                    [.. heroes.Select(hero => $"{hero.Id}")]));
    }

    /// <summary>
    /// Gives a hero's dot its height: the highest zone reached up to that date, or 1 if there is
    /// none, as Max would throw on an empty sequence and a logarithm needs a value above 0.
    /// </summary>
    private int CountZones(Moment when) => diary.Zones.Where(zone => zone.When.Date <= when.Date).Select(zone => zone.Zone).DefaultIfEmpty(1).Max();

    private static string? Name(string what, uint id) => what switch
    {
        "hero" => StaticData.GetData<HeroData>(id)?.name,
        "ancient" => StaticData.GetData<AncientData>(id)?.name,
        "achievement" => StaticData.GetData<AchievementData>(id)?.name,
        "outsider" => StaticData.GetData<OutsiderData>(id)?.name,
        _ => $"{id}",
    };
}
