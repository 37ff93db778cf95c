using System.Reflection;
using Client.App;
using Client.Ui;
using Engine.Scenes;
using GameScenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Client.Tests.App;

/// <summary>The game stays open for weeks.</summary>
[Collection("Logic")]
public sealed class EnduranceTests
{
    private const int Zones = 22, Restarts = 100, Tooltips = 1000;
    private const long Tolerance = 1_500_000;

    [Fact]
    public void Journeys_restarts_and_tooltips_leave_nothing_behind()
    {
        using var game = new GameScene(save => save.highestFinishedZone = save.highestFinishedZonePersist = 200);
        var host = game.Host;
        for (int i = 0; i < 2; i++)
            Live(restarts: 2, tooltips: 2); // Pools and caches fill up.
        var before = Count();
        Live(Restarts, Tooltips);
        var after = Count();

        Assert.Equal((before.Objects, before.Components, before.Handlers), (after.Objects, after.Components, after.Handlers));
        Assert.True(after.Memory < before.Memory + Tolerance, $"{after.Memory - before.Memory:N0} bytes are left over.");

        void Live(int restarts, int tooltips)
        {
            for (int zone = 0; zone <= Zones; zone++)
                Visit(1 + zone * 5 % 110);
            string save = SaveManager.GetSaveData();
            for (int i = 0; i < restarts; i++)
            {
                Assert.True(Controllers.Import(SaveManager.Import(save)!));
                host.Run(0.1f);
            }
            var row = host.Find("LevelUp");
            for (int i = 0; i < tooltips; i++)
            {
                host.MovePointer(row);
                host.Step();
                host.MovePointer(host.Find("HitArea"));
                host.Step();
            }
            Visit(1);
            host.Run(10);
        }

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

        (int Objects, int Components, int Handlers, long Memory) Count()
        {
            var components = host.Stage.FindAll<Component>(withInactive: true);
            return (components.Select(component => component.Object).Distinct().Count(), components.Count, CountHandlers(), GC.GetTotalMemory(forceFullCollection: true));
        }
    }

    private static int CountHandlers() =>
        EventHubs.All.Concat(EventHubs.EventsOf(typeof(Theme).Assembly)).Sum(hub => ((Delegate)hub.GetValue(null)!).GetInvocationList().Length)
        + ((Delegate)typeof(Controllers).GetField("_onInit", BindingFlags.NonPublic | BindingFlags.Static)!.GetValue(null)!).GetInvocationList().Length;
}
