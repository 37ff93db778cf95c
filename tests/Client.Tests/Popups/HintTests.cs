using Client.Popups;
using GameScenes;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Tests.Popups;

public sealed class HintTests : ClientTest
{
    [Fact]
    public void Who_lost_to_a_boss_is_told_what_to_do_until_it_is_enough()
    {
        using var game = new GameScene();
        var zone = Game.Instance.currentZone;
        ZoneEvents.ZoneFailed(zone);
        game.Host.Run(0.7f);
        Assert.NotNull(game.Host.FindText("You ran out of time for the boss fight!"));

        game.Host.Click("DontShow");
        Assert.False(Controllers.settingsController.CanShowBossDefeatHelp());
        game.Host.Click("Close");
        zone.height++;
        ZoneEvents.ZoneFailed(zone);
        game.Host.Step();
        Assert.Equal(0, Popup.GetNumOpenPopups());
    }
}
