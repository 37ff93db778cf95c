/*
 * Checks the rules of zones: how levels map to places and bosses, how many monsters and seconds a
 * zone has, and what happens when it is finished or lost. The constructor starts a game and
 * records timer and failure events in _events, whose order several tests compare. The tests drive
 * the zone controller directly, passing seconds to Update or calling CompleteZone, so no frames
 * need to run.
 */
using Logic.Core;
using Logic.Gameplay;

namespace Logic.Tests.Gameplay;

public sealed class ZoneTests : PlayedGameTest
{
    private readonly List<string> _events = [];

    public ZoneTests()
    {
        Simulation.Start();
        ZoneEvents.ZoneTimerUpdated += _ => _events.Add("time");
        ZoneEvents.ZoneFailed += _ => _events.Add("failed");
    }

    private static ZoneController Zones => Controllers.zoneController;

    /// <summary>
    /// Five levels share a place at first. Levels 110 and 111 give what 5 and 6 give, so the round
    /// starts again after 105 levels.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(5, 1)]
    [InlineData(6, 2)]
    [InlineData(10, 2)]
    [InlineData(11, 3)]
    [InlineData(100, 11)]
    [InlineData(110, 1)]
    [InlineData(111, 2)]
    public void The_world_repeats(int level, int zoneId) => Assert.Equal(zoneId, Zones.GetZoneIdForLevel(level));

    /// <summary>
    /// Two seconds less for every full 500 levels: 6999 holds 13 of them, and 30 - 26 = 4. It never
    /// falls below 2, as level 50,000 shows.
    /// </summary>
    [Theory]
    [InlineData(499, 30)]
    [InlineData(500, 28)]
    [InlineData(6999, 4)]
    [InlineData(50_000, 2)]
    public void Bosses_leave_ever_less_time(int level, float seconds) => Assert.Equal(seconds, Zones.GetBossZoneTime(level));

    [Fact]
    public void The_goal_stays_put_until_a_zone_is_finished()
    {
        Assert.Equal(10, Zones.GetZoneMonsterRequirement(1));
        Assert.Equal(10, Zones.GetZoneMonsterRequirement(5000));
        var goals = new HashSet<int>();
        for (int i = 0; i < 50; i++)
        {
            // Finishing the zone draws its goal anew. Asking for the goal, as the next lines do
            // twice, must not.
            Zones.CompleteZone(Zones.GetZoneByHeight(2501, null));
            int goal = Zones.GetZoneMonsterRequirement(2501);
            Assert.Equal(goal, Zones.GetZoneMonsterRequirement(2501));
            goals.Add(goal);
        }
        // Half a monster more.
        Assert.Equal([10, 11], goals.Order());
    }

    [Fact]
    public void A_boss_who_outlasts_his_timer_starts_anew()
    {
        var zone = Zones.GetZoneByHeight(5, null);
        Zones.Update(zone, 29);
        // 29 + 2 seconds exceed the 30 he has, so this step reports the time and then the failure.
        Zones.Update(zone, 2);
        Assert.Equal(["time", "time", "failed"], _events);
        Assert.Equal((30, 0, false), (zone.timeLeft, zone.progress, zone.frozen));

        // Zone 4 has no boss and so no timer. Even 100 seconds add no event to the three.
        Zones.Update(Zones.GetZoneByHeight(4, null), 100);
        Assert.Equal(3, _events.Count);
    }

    [Fact]
    public void A_lost_raid_freezes()
    {
        var zone = Zones.MakeRaidFightZone(FightModel.GetTitanModel(3, false, false), null);
        Zones.Update(zone, 31);
        // The first step already lost the fight. A frozen zone ignores the second, so there is no
        // further event.
        Zones.Update(zone, 31);
        Assert.Equal(["time", "failed"], _events);
        Assert.True(zone.frozen);
        // The raid does not count as the zone the player is in.
        Assert.Equal(1, Save.currentZoneHeight);
    }

    [Fact]
    public void Finished_zones_start_complete()
    {
        Save.highestFinishedZone = 3;
        foreach (int height in (int[])[3, 4])
        {
            var zone = Zones.GetZoneByHeight(height, null);
            Zones.SetCurZone(zone);
            Assert.Equal(height == 3, Zones.IsCompleted(zone));
            Assert.Equal(height, Save.currentZoneHeight);
        }
        // Entering zone 4 is enough for a visit, although only 3 are finished.
        Assert.Equal(4, Zones.GetHighestZoneVisited());
    }

    [Fact]
    public void From_zone_50_on_each_hero_shows_his_damage_unless_the_player_says_no()
    {
        List<bool> told = [];
        UserDataEvents.ShowHeroDPSToggled += told.Add;
        Zones.CompleteZone(Zones.GetZoneByHeight(49, null));
        Zones.CompleteZone(Zones.GetZoneByHeight(50, null));
        Controllers.settingsController.ToggleShowHeroDPS();
        Zones.CompleteZone(Zones.GetZoneByHeight(51, null));
        // Zone 49 is too early, zone 50 switches the display on, the player switches it off, and
        // zone 51 leaves it so.
        Assert.Equal([true, false], told);
    }

    [Fact]
    public void Round_zones_are_reported_ever_more_rarely()
    {
        var reported = new List<int>();
        ZoneEvents.ZoneChunkFirstTime += zone => reported.Add(zone.level);
        // Each higher range has a level that is no longer round enough and one that is: 1010 fails
        // where 1100 passes, 10,100 where 11,000 does, and so on.
        int[] levels = [9, 10, 15, 990, 1010, 1100, 10_100, 11_000, 101_000, 110_000, 1_010_000, 1_050_000];
        foreach (int level in levels)
            Zones.CompleteZone(Zones.GetZoneByHeight(level, null));
        Assert.Equal([10, 990, 1100, 11_000, 110_000, 1_050_000], reported);
    }

    [Theory]
    [InlineData(5, 56)]
    [InlineData(15, 74)]
    [InlineData(20, 58)]
    [InlineData(100, 108)]
    public void Each_boss_zone_has_its_boss(int level, uint boss)
    {
        var zone = Zones.GetZoneByHeight(level, null);
        // Asked twenty times, since a choice by chance could be right once by luck.
        Assert.All(Enumerable.Range(0, 20), _ => Assert.Equal(boss, Zones.GetBossMonsterId(zone)));
        var monster = Zones.GetNewMonster(zone, null);
        Assert.True(monster.isBoss);
        Assert.Equal(monster.curMaxLife, monster.curLife);
    }

    [Fact]
    public void A_seasonal_boss_takes_every_second_turn()
    {
        HolidayChecker.IS_ENABLED = true;
        // The season begins and ends now, so today is within it.
        HolidayChecker.SetHalloween(DateTime.Now, DateTime.Now);
        var zone = Zones.GetZoneByHeight(100, null);
        uint[] bosses = [.. Enumerable.Range(0, 400).Select(_ => Zones.GetBossMonsterId(zone))];
        Assert.Equal<uint>([108, 110], bosses.Distinct().Order());
        // About 200 of 400 are expected. The wide range keeps chance from failing the test.
        Assert.InRange(bosses.Count(boss => boss == 110), 150, 250);
    }

    [Fact]
    public void Rare_monsters_wait_for_whoever_comes_back()
    {
        var scratch = new Logic.Core.Random();
        int hits = 0;
        for (int kill = 0; kill < 1000; kill++)
        {
            bool isRare = Zones.RollForRareSpawn(scratch, 0.1);
            // After a miss the same question gets the same answer, so leaving and coming back does
            // not buy another try.
            if (isRare)
                hits++;
            else
                Assert.False(Zones.RollForRareSpawn(scratch, 0.1));
            // Moves the sequence on, as the next kill needs a new roll.
            Zones.rareSpawnRandom.Rand();
        }
        // A chance of 0.1 gives about 100 hits in 1000.
        Assert.InRange(hits, 60, 140);
    }

    [Fact]
    public void An_immortal_meets_three_autoclickers_and_no_clickstorm()
    {
        Controllers.autoClickController.AddAutoclickers(5);
        Save.skillClickstormAutoclickers = 1;
        // Both skills would last forever, so if one ends, it is the fight that ended it.
        Save.skillClickstormEnd = Save.skillWildGoldEnd = long.MaxValue;
        var fight = FightModel.GetNewImmortalFightModel(7, false, false, false);
        fight.startLife = 123;

        var zone = Zones.MakeRaidFightZone(fight, null);

        Assert.Equal(3, Controllers.autoClickController.NumAutoclickersOnMonster());
        // Only the clicking is curbed; the other skill runs on.
        Assert.Equal(long.MaxValue, Save.skillWildGoldEnd);
        Assert.Equal((123, 7), (Zones.GetNewMonster(zone, null).curLife, zone.level));
    }
}
