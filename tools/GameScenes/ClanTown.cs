using Engine.Hosts;
using Logic.Content;
using Logic.Core;
using Logic.Saves;
using Server.Hosting;

namespace GameScenes;

/// <summary>
/// A clan server with a clan in which something is going on, for tests and pictures. The player of the scene is
/// <see cref="Player"/>; everybody else does what <see cref="Do"/> says.
/// </summary>
public sealed class ClanTown : IDisposable
{
    public const string Player = "player";

    private readonly string _folder = Directory.CreateTempSubdirectory("clan-town-").FullName;
    private readonly HttpClient _web = new();
    private int _loads;

    public ClanTown()
    {
        Server = Task.Run(() => ServerHost.StartAsync(new ServerOptions { DataFolder = _folder })).Result;
        Server.Clock.MoveTo(DateTimeOffset.FromUnixTimeMilliseconds(GameScene.StartTime));
    }

    public ServerHost Server { get; }

    /// <summary>Lets the game that has just been prepared ask this server for everything about clans.</summary>
    public void Connect()
    {
        Deployment.Current.Servers["clans"] = Server.Address;
        GuildEvents.LoadStarted += () => _loads++;
        GuildEvents.LoadFinished += () => _loads--;
    }

    /// <summary>Runs the game until everything that it asked is answered and drawn. That takes real time.</summary>
    public void Wait(HeadlessHost host)
    {
        var latest = DateTime.UtcNow.AddSeconds(30);
        for (int idle = 0; idle < 4; idle = _loads == 0 ? idle + 1 : 0)
        {
            if (DateTime.UtcNow > latest)
                throw new TimeoutException($"The clan server does not answer:\n{host.Describe()}");
            host.Step(0.01f);
            Thread.Sleep(1);
        }
    }

    /// <summary>Makes the save that of the town's player, far enough to see clans.</summary>
    public static void Settle(UserDataModel save)
    {
        save.uniqueId = Player;
        save.passwordHash = Player;
        save.highestFinishedZone = save.highestFinishedZonePersist = save.pretranscendentHighestFinishedZone = 140;
        save.rubies = 5000;
        save.rubyConversion = 1;
        save.titanDamage = 120;
        save.totalHeroSoulsFromAscensions = 4000;
    }

    /// <summary>"Night Owls", with Ada as its master.</summary>
    /// <param name="friends">Other members.</param>
    public void FoundClan(params string[] friends)
    {
        Do("ada", "changeNickname", ("newNickname", "Ada"));
        Do("ada", "updatePlayer", ("highestZone", "212"));
        Do("ada", "createGuild", ("guildName", "Night Owls"));
        Do("ada", "acceptGuildAutoJoin");
        foreach (string friend in friends)
            Join(friend);
    }

    public void Join(string name)
    {
        Do(name, "changeNickname", ("newNickname", char.ToUpperInvariant(name[0]) + name[1..]));
        Do(name, "requestToAutoJoinGuild", ("guildName", "Night Owls"));
    }

    /// <summary>Asks the server in somebody's name.</summary>
    /// <returns>The server's answer.</returns>
    public string Do(string uid, string script, params (string Name, string Value)[] fields)
    {
        var form = new Dictionary<string, string>
        {
            ["uid"] = uid,
            ["passwordHash"] = uid,
            ["timestamp"] = (Server.Clock.Now / 1000).ToString(),
            ["day"] = "today",
        };
        foreach (var (name, value) in fields)
            form[name] = value;
        return Task.Run(async () =>
        {
            using var answer = await _web.PostAsync($"{Server.Address}/clans/{script}.php", new FormUrlEncodedContent(form));
            return await answer.Content.ReadAsStringAsync();
        }).Result;
    }

    public void Dispose()
    {
        Task.Run(async () => await Server.DisposeAsync()).Wait();
        _web.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
