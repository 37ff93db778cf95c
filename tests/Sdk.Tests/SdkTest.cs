using Microsoft.Extensions.Time.Testing;

namespace Sdk.Tests;

/// <summary>The SDK has one static door, so its tests run one after the other.</summary>
[CollectionDefinition("Sdk", DisableParallelization = true)]
public sealed class SdkCollection;

/// <summary>A test of the SDK as the game uses it: on one thread, over real HTTP, with a clock that the test moves.</summary>
[Collection("Sdk")]
public abstract class SdkTest : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("sdk").FullName;

    protected SdkTest()
    {
        Host = new()
        {
            Preferences = Preferences,
            TokenPath = Path.Combine(_folder, "account", "token"),
            Clock = Clock,
            Log = line => Logged.Add(line),
            DecodeImage = file => $"{file.Length} bytes",
        };
        Config = new() { GameSlug = "game-1", Host = Host, Endpoint = Server.Address + "/api", GameVersion = null };
    }

    protected TestServer Server { get; } = TestServer.Open();
    protected FakeTimeProvider Clock { get; } = new(new(2026, 3, 4, 5, 6, 7, TimeSpan.Zero));
    protected MemoryPreferences Preferences { get; } = new();
    protected List<string> Logged { get; } = [];
    protected TallowmereHost Host { get; }
    protected TallowmereConfig Config { get; }

    protected SentRequest LastRequest => Server.Requests.Last();

    public void Dispose()
    {
        Tallowmere.ResetForTesting();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>Starts the SDK and plays the story on the game's thread.</summary>
    protected void Play(Func<Task> story) => FrameThread.Run(async () =>
    {
        Tallowmere.Initialize(Config);
        await story();
    });

    protected void Answer(string body, int status = 200) => Server.Answers = _ => new(body, status);

    /// <summary>Lets frames pass until the condition holds.</summary>
    protected static async Task Until(Func<bool> condition)
    {
        for (int i = 0; !condition(); i++)
        {
            Assert.True(i < 20_000, "It never came to that.");
            await Task.Delay(2);
        }
    }
}
