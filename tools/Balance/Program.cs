using Balance;
using Balance.FirstDays;
using Balance.LongRoad;
using Logic.Persistence;

// Shows how the game paces itself, from the first coin to the last hero:
// dotnet run -c Release --project tools/Balance -- --clicks 5 --seed 1 --plot out/balance.svg
var arguments = new LaunchArguments(args);
double Read(string name, double standard) => double.TryParse(arguments.Get(name), out double value) ? value : standard;

var diary = FirstWorld.Play(days: 3, TimeSpan.FromMinutes(90), Read("clicks", 5), (int)Read("seed", 1));
var chronicle = Chronicle.Write(longestDays: 1500);

var report = new Report(diary, chronicle);
bool isGood = report.Print();
string plot = arguments.Has("plot") ? arguments.Get("plot") : Path.Combine("out", "balance.svg");
report.Draw(plot);
Console.WriteLine($"\nSee {plot}.");
return isGood ? 0 : 1;
