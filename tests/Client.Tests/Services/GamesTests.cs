/*
 * Checks the sign-in to the games service and the search for an old cloud save on a simulated
 * phone. Answers arrive only while the host runs, so the tests set the simulated answer first,
 * start the call, and then let time pass.
 */
using Client.Popups;
using Client.Services;
using GameScenes;
using Logic.Saves;
using static Client.Services.SocialHandler;

namespace Client.Tests.Services;

/// <summary>A phone with a simulated games service.</summary>
[Collection("Logic")]
public sealed class GamesTests : IDisposable
{
    /// <summary>
    /// The first argument provides the simulated service that the cast below relies on.
    /// </summary>
    private readonly GameScene _game = new(arguments: ["--simulate-services", "--display", "phone"]);

    private static SimulatedGames Games => (SimulatedGames)Kits.Games;

    [Fact]
    public void Everybody_who_waits_for_the_sign_in_hears_of_it_once()
    {
        var heard = new List<int>();
        SignIn(() => heard.Add(1));
        SignIn(() => heard.Add(2));
        // The callbacks wait for the answer. Once signed in, a further call is answered at once,
        // as the third one shows, and the first two are not called again.
        Assert.Empty(heard);
        _game.Host.Run(0.1f);
        Assert.Equal([1, 2], heard);
        Assert.Equal((AuthenticationStatus.Authenticated, "simulated-player"), (status, CloudManager.GetUserPlatformId()));
        SignIn(() => heard.Add(3));
        Assert.Equal([1, 2, 3], heard);
    }

    [Theory]
    [InlineData(null, "simulated-player", AuthenticationStatus.TimedOut)]
    [InlineData(false, "simulated-player", AuthenticationStatus.NotAuthenticated)]
    [InlineData(true, "Lerpz", AuthenticationStatus.NotAuthenticated)]
    public void A_sign_in_can_fail(bool? answer, string id, AuthenticationStatus expected)
    {
        (Games.Answer, Games.PlayerId) = (answer, id);
        SignIn(null);
        // Runs just past the time limit, so that the case without an answer ends as TimedOut.
        _game.Host.Run(TIME_OUT_SEC + 0.1f);
        Assert.Equal(expected, status);
        Assert.Null(CloudManager.GetUserPlatformId());
    }

    [Fact]
    public void Whoever_has_no_old_game_gets_what_the_support_needs()
    {
        LegacyCloudRecovery.Start();
        // A second start during the search must not open a second popup.
        LegacyCloudRecovery.Start();
        _game.Host.Run(2);
        Assert.Equal(1, Popup.GetNumOpenPopups());
        Assert.Contains(_game.Host.VisibleTexts(), text => text.Contains("No old cloud save was found") && text.Contains("cloud: none"));
        _game.Host.Agree();
        Assert.Contains("player: Pim\nstore id: simulated-player", _game.Host.Device.Clipboard);
    }

    [Theory]
    [InlineData(0, "-")]
    [InlineData(1_772_366_400_000, "2026-03-01 12:00 UTC")]
    public void The_support_reads_dates_of_one_time_zone(long time, string expected) =>
        Assert.Equal(expected, LegacyCloudRecovery.FormatDate(time));

    public void Dispose() => _game.Dispose();
}
