/*
 * Follows the static Tallowmere class through its life: before Initialize, at the start, while
 * settings change, and in the next run. ResetForTesting ends a run but leaves the token file and
 * the Preferences in place, so Restart acts like a new launch of the same installation. The tests
 * await nothing and so call the SDK directly, without Play.
 */
namespace Sdk.Tests;

public sealed class TallowmereTests : SdkTest
{
    [Fact]
    public void Before_the_start_only_the_language_is_known()
    {
        Assert.False(Tallowmere.IsInitialized);
        Assert.Equal("en", Tallowmere.Locale);
        // Setting the language it already has is allowed before the start; only a real change
        // throws.
        Tallowmere.Locale = "en";
        Assert.Throws<InvalidOperationException>(() => Tallowmere.Locale = "de");
        Assert.Throws<InvalidOperationException>(() => Tallowmere.Auth);
        Assert.Throws<InvalidOperationException>(Tallowmere.GetAtomicId);
    }

    [Fact]
    public void It_starts_once_and_only_with_a_server_and_a_game()
    {
        // White space counts as no slug. The refused start leaves nothing behind, so Initialize
        // works further down once the slug is set.
        Config.GameSlug = " ";
        Assert.Throws<InvalidOperationException>(() => Tallowmere.Initialize(Config));
        Config.GameSlug = "game-1";
        Config.Endpoint = "https://example.org/api//";
        Tallowmere.Initialize(Config);

        // Slashes at the end are cut off, both of them here.
        Assert.Equal("https://example.org/api", Tallowmere.Config.Endpoint);
        // Config doesn't enable analytics, so this throws although the SDK has started.
        Assert.Throws<InvalidOperationException>(() => Tallowmere.Analytics);
        Assert.Throws<InvalidOperationException>(() => Tallowmere.Initialize(Config));

        // A second start is possible only after this reset.
        Tallowmere.ResetForTesting();
        Config.Endpoint = "";
        Assert.Throws<ArgumentException>(() => Tallowmere.Initialize(Config));
    }

    [Fact]
    public void A_change_of_language_is_told_once()
    {
        Tallowmere.Initialize(Config);
        List<string> told = [];
        Tallowmere.LocaleChanged += (_, _) => told.Add(Tallowmere.Locale);

        // The space is trimmed and the underscore becomes a hyphen, giving pt-BR. The next line is
        // therefore no change and raises no event, and the empty text falls back to "en": two
        // events for three assignments.
        Tallowmere.Locale = "pt_BR ";
        Tallowmere.Locale = "pt-BR";
        Tallowmere.Locale = "";

        Assert.Equal(["pt-BR", "en"], told);
    }

    [Fact]
    public void The_next_run_finds_token_and_number_of_the_installation()
    {
        Tallowmere.Initialize(Config);
        int changes = 0;
        Tallowmere.AuthTokenChanged += (_, _) => changes++;
        Tallowmere.AuthToken = "secret";
        // The same token again raises no event, so changes stays at 1.
        Tallowmere.AuthToken = "secret";
        string id = Tallowmere.GetAtomicId();
        Assert.Equal(1, changes);

        Restart();
        Assert.Equal(("secret", id), (Tallowmere.AuthToken, Tallowmere.GetAtomicId()));

        // A blank token means signed out, and the next run must see it that way too.
        Tallowmere.AuthToken = " ";
        Restart();
        Assert.Null(Tallowmere.AuthToken);
    }

    [Fact]
    public void Nobody_else_can_read_the_token()
    {
        // Puts a file with ordinary permissions in place first, so that saving the token must also
        // narrow the rights of a file that already exists.
        Directory.CreateDirectory(Path.GetDirectoryName(Host.TokenPath)!);
        File.WriteAllText(Host.TokenPath, "old, and open to everybody");
        Tallowmere.Initialize(Config);
        Tallowmere.AuthToken = "secret";

        Assert.Equal("secret", File.ReadAllText(Host.TokenPath));
        Assert.DoesNotContain("secret", Preferences.Texts.Values);
        // File.GetUnixFileMode isn't supported on Windows.
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Host.TokenPath));
    }

    [Theory]
    [InlineData("https://example.org/api", NetworkKind.None, false)]
    [InlineData("https://example.org/api", NetworkKind.Local, true)]
    [InlineData("http://localhost:5080/api", NetworkKind.None, true)]
    public void A_server_on_this_machine_needs_no_network(string endpoint, NetworkKind network, bool isOnline)
    {
        // Replaces the host before the start to bring in a device whose network the row chooses.
        // With no network at all, only the server on localhost counts as online.
        Config.Host = new() { Preferences = Preferences, TokenPath = Host.TokenPath, Device = new MadeUpDevice { Reach = network } };
        Config.Endpoint = endpoint;
        Tallowmere.Initialize(Config);
        Assert.Equal(isOnline, Tallowmere.IsOnline);
    }

    private void Restart()
    {
        Tallowmere.ResetForTesting();
        Tallowmere.Initialize(Config);
    }
}
