/*
 * Travels through the zones of a running game and checks that ZoneAssets has the pictures ready
 * when they are needed and lets go of those far away. Zones are selected by raising ZoneSelected,
 * and frames are stepped while the assets load in the background. A fresh catalogue is opened for
 * each test, as it is shared with other tests.
 */
using Client.App;
using Client.Screen;
using Engine.Widgets;
using GameScenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Tests.App;

[Collection("Logic")]
public sealed class ZoneAssetsTests
{
    /// <summary>Earlier tests still hold assets of theirs, and grounds that are ready for October only.</summary>
    public ZoneAssetsTests() => GameAssets.Catalogue = GameAssets.Open(Path.Combine(AppContext.BaseDirectory, "content"));

    [Fact]
    public void Every_monster_comes_with_its_pictures_and_far_zones_are_let_go()
    {
        using var game = new GameScene(save => save.highestFinishedZone = 200);
        var seen = new List<int>();
        // Runs at the moment a monster appears, so a picture that becomes ready a frame later
        // counts as missing.
        MonsterEvents.ShowSpawnedMonster += monster =>
        {
            var zone = Game.Instance.currentZone;
            Assert.NotNull(ZoneAssets.GetMonsterAnimation(monster.id));
            Assert.True(ZoneAssets.GetBackroundForCurrentZone()!.IsReady);
            Assert.True(ZoneAssets.GetZoneTile(zone.level, Controllers.zoneController.GetZoneTile(zone))!.IsReady);
            seen.Add(zone.level);
        };

        // Has steps to a neighbour in both directions, long leaps and both ends, so that assets
        // are kept, dropped and loaded again.
        int[] journey = [5, 6, 10, 11, 21, 20, 100, 1, 55, 110, 200, 199];
        foreach (int level in journey)
            Visit(level);

        var anywhere = Controllers.monsterController.GetGlobalMonsters().Concat(Controllers.monsterController.GetTitans());
        // Bosses of zones other than the current one and its neighbours must be gone. Global
        // monsters and titans are excepted, as they may turn up anywhere.
        uint[] away = [.. StaticData.GetAllData<ZoneData>()
            .Where(zone => !new[] { ZoneAssets.currentZoneId, ZoneAssets.prevZoneId, ZoneAssets.nextZoneId }.Contains(zone.id))
            .Select(zone => zone.bossId)
            .Except(anywhere)];
        Assert.NotEmpty(away);
        Assert.All(away, boss => Assert.Null(ZoneAssets.GetMonsterAnimation(boss)));

        void Visit(int level)
        {
            // Otherwise a monster from an earlier visit could end the wait at once.
            seen.Clear();
            ZoneEvents.ZoneSelected(level > 1 ? level - 1 : 2); // The player changes his mind while that land loads.
            ZoneEvents.ZoneSelected(level);
            var latest = DateTime.UtcNow.AddSeconds(30);
            while (!seen.Contains(level))
            {
                Assert.True(DateTime.UtcNow < latest, $"No monster comes in zone {level}.");
                game.Host.Step();
                Thread.Sleep(1);
            }
        }
    }

    [Fact]
    public void The_land_on_view_stays_while_others_pass_before_they_can_be_shown()
    {
        using var game = new GameScene(save => save.highestFinishedZone = 200);
        var land = game.Host.Stage.FindAll<ZoneBackgroundController>().Single().Object.Require<Image>();
        for (int level = 10; level <= 200; level += 10)
        {
            ZoneEvents.ZoneSelected(level);
            // At least one frame is stepped for each zone, even if its loading is over at once.
            do
            {
                game.Host.Step();
                Assert.True(land.Picture!.IsReady);
            }
            while (ZoneAssets.loadStatus == ZoneAssets.LOADING_ASSETS);
        }
    }
}
