/*
 * Plays a simulated game for a given span and prints its progress as a table, one row for each
 * equal slice of time. The launch arguments set the pace, the number of rows and the seed, and
 * also go on to the game itself. The save lives in a temporary folder that is deleted at the end,
 * even when the run fails.
 */
using Logic.Core;
using Logic.DevConsole;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Simulation;

// Plays the game without a window and prints how it goes:
// dotnet run -c Release --project tools/Play -- --hours 3 --seed 1 --clicks 5 --rows 20 --display phone
// Commands of the developer console can prepare the game: --commands "add gold 1e30; levels; nextZone"
var arguments = new LaunchArguments(args);
double hours = Read("hours", 1);
double clicksPerSecond = Read("clicks", 5);
int rows = (int)Read("rows", 20);

string folder = Directory.CreateTempSubdirectory("vellmoor-play").FullName;
try
{
    Log.Write = _ => { };
    var game = SimulatedGame.Create((int)Read("seed", 1), folder, args);
    game.Start();
    RunCommands();
    using var player = new ScriptedPlayer(clicksPerSecond);

    Console.WriteLine($"{"time",9} {"zone",5} {"gold",9} {"heroes/s",9} {"click",9} {"MB",6}  bought");
    // With 3 hours and 20 rows a step is 9 minutes, and row 20 is printed at 3:00:00.
    var step = TimeSpan.FromHours(hours) / rows;
    for (int row = 1; row <= rows; row++)
    {
        game.Run(step, player);
        PrintRow(step * row, player);
    }
}
finally
{
    // Deleting comes after the wait, or a save still being written would lose its folder.
    SaveManager.WaitForDisk();
    Directory.Delete(folder, recursive: true);
}

// Null or text that is no number gives the standard, so "--rows abc" plays 20 rows.
double Read(string name, double standard) => double.TryParse(arguments.Get(name), out double value) ? value : standard;

void RunCommands()
{
    if (arguments.Get("commands") is not { Length: > 0 } commands)
        return;
    Commands.Init();
    GameConsole.Print = GameConsole.Warning = Console.WriteLine;
    GameConsole.ProcessInput(commands);
}

static void PrintRow(TimeSpan time, ScriptedPlayer player)
{
    string gold = NumericFuncs.Shorten(Controllers.goldController.GetCurrentGold());
    string heroes = NumericFuncs.Shorten(Controllers.damageController.GetDPS());
    string click = NumericFuncs.Shorten(Controllers.damageController.GetClickDamage());
    // Collecting first leaves garbage out of the figure, so growth from row to row means memory
    // still held.
    double megabytes = GC.GetTotalMemory(forceFullCollection: true) / 1e6;
    Console.WriteLine(
        $"{(int)time.TotalHours,3}:{time:mm\\:ss} {Game.Instance.currentZone.level,5} {gold,9} {heroes,9} {click,9} {megabytes,6:0.0}  {player.TakePurchases()}");
}
