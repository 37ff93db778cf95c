/*
 * Puts a server process under the load of many players and checks that nothing confirmed gets
 * lost. Town settles the players in a temporary folder, which each later server process opens
 * again. Each round starts a server, counts losses from the round before, and plays; all rounds
 * but the last end in a kill. A final server checks the last round, and the exit code tells
 * whether anything was lost.
 */
using Logic.Machine;
using Server.Benchmarks;

// dotnet run -c Release --project bench/Server.Benchmarks                          3,000 players, 1,000 requests a second
// dotnet run -c Release --project bench/Server.Benchmarks -- --kills 20 --seconds 3  kills the server under that load, each time after 3 s
if (args is ["--help"])
{
    Console.WriteLine("Usage: [--players 3000] [--rate 1000] [--seconds 30] [--kills 0]");
    return 0;
}
var arguments = new LaunchArguments(args);
arguments.Check(flags: [], values: ["players", "rate", "seconds", "kills"]);
int Read(string name, int usual) => arguments.Has(name) ? int.Parse(arguments.Get(name)) : usual;
int playerCount = Read("players", 3000), rate = Read("rate", 1000), kills = Read("kills", 0);
var time = TimeSpan.FromSeconds(Read("seconds", 30));

string folder = Directory.CreateTempSubdirectory("server-load-").FullName;
try
{
    var players = await Town.SettleAsync(folder, playerCount);
    int lost = 0;
    // One round more than there are kills: with --kills 20 there are 21, and the last plays its
    // full time.
    for (int run = 0; run <= kills; run++)
    {
        using var server = new ServerProcess(folder);
        lost += await Town.CountLostAsync(players, server.Address, folder);
        var meter = new Meter();
        // The time runs from here and ends the load by itself unless a kill comes first.
        using var end = new CancellationTokenSource(time);
        Console.WriteLine($"{playerCount} players send {rate} requests a second for {time.TotalSeconds:0} s. The server has {server.Megabytes} MB.");
        var load = Town.PlayAsync(players, server.Address, rate, meter, end.Token);
        // The kill falls in the second half of the time: with --seconds 3, between 1.5 and 3 s
        // after the load began.
        if (run < kills)
        {
            // At any moment: in the middle of whatever the server does then.
            await Task.Delay(time * (0.5 + (System.Random.Shared.NextDouble() / 2)));
            // The kill comes before the cancelling, so that it hits a server still under load.
            server.Kill();
            await end.CancelAsync();
        }
        await load;
        Console.WriteLine(meter.Describe());
        if (run == kills)
            Console.WriteLine($"The server has {server.Megabytes} MB and was busy for {server.SecondsOfWork:0.0} s, all cores together.");
    }
    // The last round's server is disposed by now, so this one has only what the folder kept.
    using (var server = new ServerProcess(folder))
        lost += await Town.CountLostAsync(players, server.Address, folder);
    Console.WriteLine($"{lost} players lost something that was confirmed.");
    return lost == 0 ? 0 : 1;
}
finally
{
    Directory.Delete(folder, recursive: true);
}
