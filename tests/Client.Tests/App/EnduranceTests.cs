/*
 * Plays the same long round of actions repeatedly and compares counts taken before and after.
 * Scene objects, components and event handlers must come out equal, while memory may grow within a
 * limit. Each test first plays a warm-up, so that what is built once and kept does not count as
 * left over. Both end their rounds with ten quiet seconds, which lets short-lived things disappear
 * before Count looks.
 */
using System.Reflection;
using Client.App;
using Client.Panels;
using Client.Screen;
using Client.Ui;
using Engine.Hosts;
using Engine.Scenes;
using GameScenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;
using Logic.Saves;

namespace Client.Tests.App;

/// <summary>The game stays open for weeks.</summary>
[Collection("Logic")]
public sealed class EnduranceTests
{
    private const int Zones = 22, Restarts = 100, Tooltips = 1000, Transcensions = 20, AscensionsEach = 5;
    /// <summary>
    /// Both limits are in bytes.
    /// </summary>
    private const long Tolerance = 1_500_000, KeptTexts = 6_000_000;

    [Fact]
    public void Journeys_restarts_and_tooltips_leave_nothing_behind()
    {
        // With zone 200 finished, the levels up to 106 that the journey visits are open.
        using var game = new GameScene(save => save.highestFinishedZone = save.highestFinishedZonePersist = 200);
        var host = game.Host;
        for (int i = 0; i < 2; i++)
            Live(restarts: 2, tooltips: 2); // Pools and caches fill up.
        var before = Count(host);
        Live(Restarts, Tooltips);
        var after = Count(host);

        Assert.Equal((before.Objects, before.Components, before.Handlers), (after.Objects, after.Components, after.Handlers));
        Assert.True(after.Memory < before.Memory + Tolerance, $"{after.Memory - before.Memory:N0} bytes are left over.");

        void Live(int restarts, int tooltips)
        {
            // The levels run 1, 6, 11 up to 106. Zone 22 gives 110 % 110 = 0 and so level 1 again.
            for (int zone = 0; zone <= Zones; zone++)
                Visit(1 + zone * 5 % 110);
            // Taken once, so each restart begins from the same state and the save cannot grow from
            // round to round.
            string save = SaveManager.GetSaveData();
            for (int i = 0; i < restarts; i++)
            {
                Assert.True(Controllers.Import(SaveManager.Import(save)!));
                host.Run(0.1f);
            }
            var row = host.Find("LevelUp");
            for (int i = 0; i < tooltips; i++)
            {
                // Moving onto the row and away again shows and hides the tooltip; each move needs
                // a step to take effect.
                host.MovePointer(row);
                host.Step();
                host.MovePointer(host.Find("HitArea"));
                host.Step();
            }
            // Ends each round in the same zone, or the counts would differ by what the zones
            // contain.
            Visit(1);
            host.Run(10);
        }

        // Steps at least once, then until the level is current and its assets are loaded, so no
        // visit is cut short by the next. It gives up after 30 real seconds.
        void Visit(int level)
        {
            ZoneEvents.ZoneSelected(level);
            var latest = DateTime.UtcNow.AddSeconds(30);
            do
            {
                Assert.True(DateTime.UtcNow < latest, $"Zone {level} is not reached.");
                host.Step();
            }
            while (Game.Instance.currentZone.level != level || !ZoneAssets.AssetsLoaded());
        }
    }

    /// <summary>A single save that stays behind each time would take several times what the kept texts may.</summary>
    [Fact]
    public void Starting_over_again_and_again_leaves_nothing_behind()
    {
        using var game = new GameScene(save => save.highestFinishedZone = save.highestFinishedZonePersist = 400);
        // Shows each of the eight tabs before the first count, so that what a panel builds on its
        // first showing is already included.
        for (int tab = 0; tab < 8; tab++)
            game.Host.Stage.FindAll<MainPanelController>().Single().ShowPanel(tab);
        game.Host.Run(1);
        // As long as the measured round: 20 transcensions with 5 ascensions each, 100 ascensions
        // in all.
        Transcend(Transcensions); // Pools and caches fill up.
        var before = Count(game.Host);
        Transcend(Transcensions);
        var after = Count(game.Host);
        Assert.Equal((before.Objects, before.Components, before.Handlers), (after.Objects, after.Components, after.Handlers));
        Assert.True(after.Memory < before.Memory + KeptTexts, $"{after.Memory - before.Memory:N0} bytes are left over.");

        void Transcend(int times)
        {
            for (int i = 0; i < times; i++)
            {
                for (int ascension = 0; ascension < AscensionsEach; ascension++)
                    Ascend();
                // Alternates between transcending with and without a respec, so both ways are
                // covered.
                Controllers.ascensionController.Transcend(respec: i % 2 == 0);
                game.Host.Run(0.1f);
            }
            game.Host.Run(10);
        }

        void Ascend()
        {
            // Set anew before each ascension, because the one before has taken the progress away.
            // The hero who carries the ascension upgrade is raised as well, so that Ascend can
            // return true.
            var save = Controllers.userDataController.GetUserDataModel();
            (save.gold, save.primalSouls) = (1e30, 1e9);
            Controllers.heroesController.GetHero(StaticData.GetData<UpgradeData>(UpgradesController.ASCENSION_ID)!.heroId).level = 1000;
            Controllers.itemsController.SalvageAllJunk();
            Assert.True(Controllers.ascensionController.Ascend(playSound: true));
            Controllers.ancientsController.PurchaseAllRemainingAncients();
            game.Host.Run(0.1f);
        }
    }

    private static (int Objects, int Components, int Handlers, long Memory) Count(HeadlessHost host)
    {
        // Things to find lie there by chance.
        var components = host.Stage.FindAll<Component>(withInactive: true).FindAll(component => component.Object.GetInParents<ClickableItemController>() == null);
        // An object with several components counts once. The full collection comes first, so that
        // garbage waiting to be collected is not taken for a leak.
        return (components.Select(component => component.Object).Distinct().Count(), components.Count, CountHandlers(), GC.GetTotalMemory(forceFullCollection: true));
    }

    /// <summary>
    /// Adds up the subscribers of the events in the hubs and in the client's assembly, then those
    /// of the private field _onInit. That field is found by its name, so renaming it breaks this
    /// count at run time, not at compile time.
    /// </summary>
    private static int CountHandlers() =>
        EventHubs.All.Concat(EventHubs.EventsOf(typeof(Theme).Assembly)).Sum(hub => ((Delegate)hub.GetValue(null)!).GetInvocationList().Length)
        + ((Delegate)typeof(Controllers).GetField("_onInit", BindingFlags.NonPublic | BindingFlags.Static)!.GetValue(null)!).GetInvocationList().Length;
}
