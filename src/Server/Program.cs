using System.Globalization;
using Logic.Core;
using Logic.Machine;
using Microsoft.Data.Sqlite;
using Server.Data;
using Server.Hosting;

// dotnet run -c Release --project src/Server                                starts the server
// dotnet run -c Release --project src/Server -- coupon WELCOME rubies=250    makes a coupon: see --help
ConsoleOutput.IgnoreFailures();
// The log would tell the year of the machine's own calendar.
CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
var arguments = new LaunchArguments(args);
string folder = arguments.Has("data")
    ? arguments.Get("data")
    : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "vellmoor-server");

if (arguments.Has("help"))
{
    Console.WriteLine(
        $"""
        Without a command it serves until Ctrl+C.
          --address ADDRESS   where it listens, http://127.0.0.1:8787 unless told
          --public ADDRESS    how players reach it, for links in mails
          --data DIR          where everything is kept, {folder} unless told
          --phone-saves       takes the older copies of phones, which whoever knows a player's id can read and replace

        {Commands.Help}
        """);
    return 0;
}

try
{
    if (args.Length > 0 && !args[0].StartsWith("--", StringComparison.Ordinal))
    {
        string file = Path.Combine(folder, "server.db");
        if (!File.Exists(file))
            throw new IOException($"No server keeps its data in {folder}. Name its folder with --data.");
        using var database = new Database(file);
        Console.WriteLine(new Commands(database, new ServerClock()).Run(args));
        return 0;
    }

    arguments.Check(flags: ["phone-saves"], values: ["address", "public", "data"]);
    // Browsers open it, so http will do within a home.
    if (arguments.Has("public") && !(Uri.TryCreate(arguments.Get("public"), UriKind.Absolute, out var link) && link.Scheme is "http" or "https"))
        throw new ArgumentException($"\"{arguments.Get("public")}\" is no address for links: it begins with https:// or http://.");
    await using var server = await ServerHost.StartAsync(new ServerOptions
    {
        DataFolder = folder,
        Address = arguments.Has("address") ? arguments.Get("address") : "http://127.0.0.1:8787",
        PublicAddress = arguments.Get("public"),
        TakesPhoneSaves = arguments.Has("phone-saves"),
    });
    Console.WriteLine($"Serving {server.Address}. Everything is kept in {folder}, mails in {server.Outbox.Folder}.");
    await server.WaitForEndAsync();
    return 0;
}
catch (Exception error) when (error is ArgumentException or FormatException or IOException or UnauthorizedAccessException or SqliteException)
{
    // A wrong command, an address that is taken, or no place for the data. The message says it all.
    Console.Error.WriteLine(error.Message);
    return 1;
}
