/*
 * Sets up the account screens for the tests that derive from it. The constructor points the
 * preferences and the SDK at a fresh temporary folder and records each closing in Returned. A test
 * calls Answer first, then Open, and then works the fields with Fill and Field.
 */
using Client.Account;
using Client.App;
using Client.Services;
using Engine.Widgets;
using TallowmereSdk;

namespace Client.Tests.Account;

/// <summary>Plays with the account screens. The server's answers come from a table.</summary>
public abstract class AccountTest : ClientTest
{
    private readonly string _folder = Directory.CreateTempSubdirectory("account").FullName;

    protected AccountTest()
    {
        DevicePreferences.Open(_folder);
        Tallowmere.Initialize(new() { GameSlug = "game", Endpoint = "http://server/api", Host = SdkHost.Create(_folder) });
        Quellan.Instance.GameName = "Vellmoor";
        Quellan.Instance.Returned += (_, e) => Returned.Add(e.Method);
    }

    /// <summary>What the player had done each time the screens closed.</summary>
    protected List<AuthMethod> Returned { get; } = [];

    internal FakeTransport Answer(string path, int status, string body = "{}", Task? pause = null) =>
        TallowmereHttpClient.Fake(("*" + path, new FakeResponse(status, body, Pause: pause)));

    protected void Open(QuellanScreen screen)
    {
        Quellan.Instance.OpenOverlay(screen);
        // Gives the screen time to finish opening before a test acts on it.
        Host.Run(1.5f);
    }

    protected void Fill(string field, string text)
    {
        Host.Click(field);
        Host.Type(text);
    }

    protected TextField Field(string name) => Host.Find(name).Get<TextField>()!;

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
