using Server.Hosting;

namespace Server.Tests;

/// <summary>A server of its own for each test, reached over real HTTP.</summary>
public abstract class ServerTest : IAsyncLifetime
{
    private readonly string _folder = Directory.CreateTempSubdirectory("server-test-").FullName;
    private readonly List<Player> _players = [];

    protected ServerHost Server { get; private set; } = null!;

    protected string DataFolder => _folder;

    protected virtual ServerOptions Options => new() { DataFolder = _folder, PasswordRounds = 100 };

    /// <summary>
    /// The server's clock stands still unless a test moves it: no minute and no day ends in the middle of one.
    /// </summary>
    public async ValueTask InitializeAsync()
    {
        Server = await ServerHost.StartAsync(Options);
        Server.Clock.Hold();
    }

    public async ValueTask DisposeAsync()
    {
        GC.SuppressFinalize(this);
        _players.ForEach(player => player.Dispose());
        await Server.DisposeAsync();
        Directory.Delete(_folder, recursive: true);
    }

    protected Player NewPlayer(string name)
    {
        var player = new Player(Server, name);
        _players.Add(player);
        return player;
    }

    protected async Task<Player> NewMember(string name)
    {
        var player = NewPlayer(name);
        await player.Register();
        await player.Verify();
        return player;
    }
}
