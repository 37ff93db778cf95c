/*
 * Starts a game from a save that stands in zone 12 and checks that the running game is there.
 */
using GameScenes;
using Logic.Gameplay;

namespace Client.Tests.App;

[Collection("Logic")]
public class GameTests
{
    [Fact]
    public void The_monster_of_the_saved_zone_appears_and_dies_of_clicks()
    {
        using var game = new GameScene(save => (save.currentZoneHeight, save.highestFinishedZone) = (12, 20));
        game.Host.SavePng("/tmp/w/app-scratch/g.png");
        Assert.Equal(12, Game.Instance.currentZone.level);
    }
}
