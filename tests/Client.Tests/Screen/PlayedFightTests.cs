/*
 * Plays the real game scene on a host that is stepped by hand, so time passes only as far as a
 * test steps it. One test clicks for two simulated minutes and compares the number of scene
 * objects after each. The other opens and closes a panel and follows the background picture. The
 * game's state sits in static controllers, which is why the class shares the collection "Logic"
 * and does not run beside others of that collection.
 */
using Engine.Graphics;
using Engine.Scenes;
using Engine.Widgets;
using GameScenes;
using Logic.Core;
using Logic.Gameplay;
using SkiaSharp;

namespace Client.Tests.Screen;

/// <summary>The real game, with somebody who clicks as fast as it counts.</summary>
[Collection("Logic")]
public sealed class PlayedFightTests
{
    [Fact]
    public void Hours_of_fast_clicks_need_no_more_than_the_first_minute()
    {
        using var game = new GameScene(save => (save.baseClickDamage, save.currentZoneHeight, save.highestFinishedZone) = (40_000_000, 46, 60));
        Click(game, seconds: 60);
        // The first minute sets the baseline. With 1000 objects here, the second count must lie
        // between 1000 and 1050.
        int objects = Count(game.Host.Stage.Root);
        Click(game, seconds: 60);
        Assert.InRange(Count(game.Host.Stage.Root), objects, objects * 1.05);
        Assert.True(Controllers.goldController.GetCurrentGold() > 0);
    }

    [Fact]
    public void The_panel_of_the_outsiders_brings_their_own_background()
    {
        using var game = new GameScene();
        var background = game.Host.Find("Background").Require<Image>();
        var land = background.Picture;
        Assert.NotNull(land);
        UIEvents.UIPanelSelected(7);
        game.Host.Step(); // Begins to render it.
        Rasters.Finish();
        game.Host.Step();
        Assert.NotEqual(land, background.Picture);
        UIEvents.UIPanelClosed();
        game.Host.Step();
        Assert.Equal(land, background.Picture);
    }

    private static void Click(GameScene game, float seconds)
    {
        game.Host.MovePointer(new SKPoint(790, 420));
        // Each click takes one frame of 1/40 s, so 60 seconds are 2400 clicks.
        for (int click = 0; click < seconds * 40; click++)
        {
            game.Host.Press();
            game.Host.Release();
            game.Host.Step(1 / 40f);
        }
    }

    private static int Count(SceneObject item) => 1 + item.Children.Sum(Count);
}
