using Logic.Clans;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Server.Hosting;

namespace Logic.Tests.Clans;

/// <summary>Players of one clan server. They take turns: <see cref="TurnTo"/> opens the game of another one.</summary>
public abstract class ClanServerTest : LogicTest, IAsyncLifetime
{
    private readonly string _folder = Directory.CreateTempSubdirectory("clan-test-").FullName;
    private readonly FrameThread _frames = new();
    private int _loads;

    protected ClanServerTest()
    {
        Listen();
        Ada = NewSave("ada");
        Bob = NewSave("bob");
    }

    protected ServerHost Server { get; private set; } = null!;

    protected UserDataModel Ada { get; }
    protected UserDataModel Bob { get; }

    /// <summary>What the server has refused, in its words.</summary>
    protected List<string> Refusals { get; } = [];

    protected static GuildController Clan => Controllers.guildController;

    public async ValueTask InitializeAsync()
    {
        await StartServer();
        Machine.HasNetwork = true;
        Machine.Content["settings.jsonc"] =
            Platform.GetFileContent("settings.jsonc").Replace("\"clans\": \"\"", $"\"clans\": \"{Server.Address}\"");
    }

    /// <summary>A server that goes on where the last one stopped, at another address: any program may have taken the old one.</summary>
    protected async Task StartServer()
    {
        Server = await ServerHost.StartAsync(new ServerOptions { DataFolder = _folder });
        Server.Clock.MoveTo(DateTimeOffset.FromUnixTimeMilliseconds(TestBridge.StartTime + Machine.Milliseconds - 1000));
    }

    public async ValueTask DisposeAsync()
    {
        GC.SuppressFinalize(this);
        await Server.DisposeAsync();
        Directory.Delete(_folder, recursive: true);
    }

    private static UserDataModel NewSave(string name) => new()
    {
        uniqueId = name,
        passwordHash = "credential of " + name,
        highestFinishedZonePersist = 60,
        rubies = 5000,
        titanDamage = 400,
        totalHeroSoulsFromAscensions = 1000,
    };

    /// <summary>The game ends without a word, and begins anew on a machine whose clock may be wrong.</summary>
    protected void Reopen(UserDataModel save, TimeSpan clockError = default)
    {
        Restart();
        Begin(Server.Clock.Now + (long)clockError.TotalMilliseconds);
        Listen();
        TurnTo(save);
    }

    private void Listen()
    {
        GuildEvents.LoadStarted += () => _loads++;
        GuildEvents.LoadFinished += () => _loads--;
        GuildEvents.ShowServerResponseError += Refusals.Add;
    }

    protected void TurnTo(UserDataModel save) => Do(() => Play(save));

    /// <summary>Does something and waits until the server has answered all that came of it.</summary>
    protected void Do(Action action) => _frames.Run(action, () => _loads == 0);

    protected bool Ask(Action<GuildServerResult> request)
    {
        bool? result = null;
        Do(() => request(success => result = success));
        return result ?? throw new InvalidOperationException("The request was never answered.");
    }

    protected void Wait(TimeSpan time)
    {
        Machine.Milliseconds += (long)time.TotalMilliseconds;
        Server.Clock.Advance(time);
        Do(() => Controllers.clanRaidPoller.Update());
    }

    /// <summary>The first founds a clan, the others join it. The last one has the turn then.</summary>
    protected void Found(params UserDataModel[] saves)
    {
        TurnTo(saves[0]);
        Do(() => Clan.CreateGuild("Owls", null));
        Assert.True(Ask(Clan.LoadGuildInfo));
        Assert.True(Ask(Clan.AllowAutoJoinClan));
        foreach (var save in saves[1..])
        {
            TurnTo(save);
            Assert.True(Ask(done => Clan.RequestToAutoJoinGuild("Owls", done)));
            Assert.True(Ask(Clan.LoadGuildInfo));
        }
    }
}
