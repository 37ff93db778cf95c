using System.Globalization;
using Balance;
using Logic.Machine;

// Plays the first 60 days as a plain player would, and compares them with what the game aims for:
// dotnet run -c Release --project tools/Balance -- --clicks 3 --seed 1 --days 60 --plot out/balance.svg
//   --road      plays on to the last hero, in a few minutes
//   --trials    plays also without each single ancient and outsider: is any of them not worth buying?
const int twoMonths = 60;
const int longestRoad = 1500;

var arguments = new LaunchArguments(args);
double Read(string name, double standard) => double.TryParse(arguments.Get(name), CultureInfo.InvariantCulture, out double value) ? value : standard;

var life = new Life((int)Read("seed", 1), Read("clicks", 3), (uint)Read("without-ancient", 0), (uint)Read("without-outsider", 0));
if (arguments.Has("score"))
{
    Console.WriteLine(Trials.GetScore(life.Play(twoMonths, _ => false)).ToString(CultureInfo.InvariantCulture));
    return 0;
}

bool isWholeRoad = arguments.Has("road");
var diary = life.Play((int)Read("days", isWholeRoad ? longestRoad : twoMonths), IsOver);
var report = new Report(diary, isWholeRoad, arguments.Has("trials") ? Trials.Run() : null);
bool isGood = report.Print();
string plot = arguments.Has("plot") ? arguments.Get("plot") : Path.Combine("out", "balance.svg");
report.Draw(plot);
Console.WriteLine($"\nSee {plot}.");
return isGood ? 0 : 1;

bool IsOver(Diary diary)
{
    if (isWholeRoad && diary.Days.Count % 50 == 49)
        Console.WriteLine($"day {diary.Days.Count + 1}: zone {diary.HighestZone}, {diary.News.Count(news => news.What == "hero")} heroes");
    return isWholeRoad && Report.HasMetLastHero(diary);
}
