/*
 * Starts a raid fight, puts another save in its place while it still runs, by import or by reset,
 * and checks that the ordinary screen is whole again. Each case has its own GameScene, with the
 * display chosen on the command line. On a phone the heroes' tab has to be opened before the first
 * row can be found.
 */
using Client.Screen;
using GameScenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Tests.Screen;

/// <summary>A special fight changes the screen, and another game can take its place before it is over.</summary>
[Collection("Logic")]
public sealed class InterruptedFightTests
{
    [Theory]
    [InlineData("desktop", false)]
    [InlineData("desktop", true)]
    [InlineData("phone", false)]
    [InlineData("phone", true)]
    public void A_game_that_begins_during_a_raid_has_its_whole_screen(string display, bool isImport)
    {
        using var game = new GameScene(save => save.gold = 100, arguments: ["--display", display]);
        var host = game.Host;
        host.Run(0.5f);
        GuildEvents.StartRaidFight(FightModel.GetTitanModel(1, isPurchasedFight: false, isTestFight: true));
        host.Run(0.5f);

        if (isImport)
            Controllers.Import(new UserDataModel());
        else
            SaveManager.Reset();
        host.Run(1);

        // Single fails on two as well as on none, so a spawner left over from the earlier game is
        // noticed too.
        Assert.Single(host.Stage.FindAll<ClickableSpawnController>());
        if (display == "phone")
        {
            Assert.Single(host.Stage.FindAll<MobileHUDController>());
            host.Click("HeroesTab");
            host.Run(0.5f);
        }
        Assert.NotNull(host.Stage.Find("HeroEntry_0"));
    }
}
