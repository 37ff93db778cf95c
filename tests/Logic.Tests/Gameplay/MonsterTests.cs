/*
 * Checks how monsters take damage, die and pay, how tough bosses are, which titan or immortal
 * appears when, and how faster respawns are used up. The constructor starts the game and notes
 * wounds, gold and deaths as words in one list, which shows their order too. Most tests build
 * their own monster and zone and hand them to the controller without running the loop.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Tests.Gameplay;

public sealed class MonsterTests : PlayedGameTest
{
    private readonly List<string> _events = [];

    public MonsterTests()
    {
        Simulation.Start();
        MonsterEvents.MonsterDied += _ => _events.Add("died");
        MonsterEvents.MonsterHealthChanged += _ => _events.Add("hurt");
        GoldEvents.GoldSpawnedFromMonster += (_, _) => _events.Add("gold");
    }

    private static MonsterController Monsters => Controllers.monsterController;

    [Fact]
    public void A_monster_dies_once()
    {
        var zone = new ZoneModel { height = 1, level = 1 };
        var monster = new MonsterModel { id = 1, level = 1, curLife = 10, curMaxLife = 10 };
        // No damage causes no event, 4 of 10 wounds, and 6 more kills, with the gold announced
        // before the death. The last blow meets a dead monster and must not count a second kill or
        // more progress.
        Monsters.TakeDamage(monster, zone, 0);
        Monsters.TakeDamage(monster, zone, 4);
        Monsters.TakeDamage(monster, zone, 6);
        Monsters.TakeDamage(monster, zone, 6);
        Assert.Equal(["hurt", "gold", "died"], _events);
        Assert.Equal((1, 1), (Save.totalKills, zone.progress));
    }

    [Fact]
    public void Special_fights_bring_no_gold()
    {
        var zone = new ZoneModel();
        zone.SetFightModel(FightModel.GetTitanModel(3, false, false));
        var titan = new MonsterModel { isTitan = true, level = 3 };
        Assert.Equal(4000, Monsters.GetMaxLife(titan));
        // The titan gets its life here, before the blow. 5000 is more than its 4000, so it dies at
        // once.
        Monsters.Restore(titan);
        Monsters.TakeDamage(titan, zone, 5000);
        Assert.Equal(["died"], _events);
        Assert.Equal((0, 0), (Save.totalKills, zone.progress));
    }

    [Fact]
    public void A_wounded_monster_stays_as_wounded()
    {
        var monster = new MonsterModel { id = 1, level = 5 };
        Monsters.GetMaxLife(monster);
        monster.curLife = monster.curMaxLife / 2;
        monster.isBoss = true;
        // GetMaxLife also writes curMaxLife and moves curLife in proportion. If the maximum grows
        // from 100 to 1000 for a boss, a life of 50 becomes 500.
        Monsters.GetMaxLife(monster);
        Assert.Equal(0.5, (monster.curLife / monster.curMaxLife).ToDouble(), 9);
    }

    /// <summary>
    /// The figures fit a rise of 0.4 for every full 500 levels: 5000 has ten of them, which gives
    /// 10 + 4.
    /// </summary>
    [Theory]
    [InlineData(499, 10)]
    [InlineData(500, 10.4)]
    [InlineData(5000, 14)]
    public void Bosses_get_tougher(int level, float multiplier) =>
        Assert.Equal(multiplier, Monsters.GetBossHpMultiplier(level), 5);

    [Fact]
    public void Each_raid_level_has_its_titan()
    {
        uint[] titans = [.. Enumerable.Range(1, 60).Select(Monsters.GetTitanIdForLevel)];
        // Keeps an id only where it differs from the one before, which leaves the order of the
        // titans. 123 stands there twice because it comes back after 124.
        Assert.Equal([119u, 120, 121, 118, 116, 117, 122, 123, 125, 124, 123], titans.Where((id, i) => i == 0 || titans[i - 1] != id));
        // The index is the level less one, so these are the changes from level 3 to 4 and from 48
        // to 49.
        Assert.Equal((119u, 120u, 124u, 123u), (titans[2], titans[3], titans[47], titans[48]));
    }

    [Fact]
    public void The_immortal_changes_with_the_day()
    {
        uint today = Monsters.GetTodaysNewImmortal();
        // Eleven hours after the test's starting time it is still the same day, so the immortal
        // has to stay.
        Machine.Milliseconds += 11 * 3_600_000;
        Assert.Equal(today, Monsters.GetTodaysNewImmortal());
        var month = new HashSet<uint>();
        for (int day = 0; day < 30; day++, Machine.Milliseconds += ServerTimeKeeper.MS_IN_ONE_DAY)
            month.Add(Monsters.GetTodaysNewImmortal());
        Assert.True(month.Count > 5);
        Assert.Subset(Monsters.GetTitans().ToHashSet(), month);
    }

    [Fact]
    public void Faster_respawns_run_out()
    {
        var faster = Controllers.fasterMonsterRespawnController;
        faster.AddFasterRespawns(1);
        // Owning a respawn is not enough, it must also be switched on. When the last is spent the
        // feature is no longer active, though the switch in the save stays on.
        Assert.False(faster.UseFasterRespawn(1));
        faster.ToggleFasterRespawn();
        Assert.True(faster.UseFasterRespawn(1));
        Assert.False(faster.UseFasterRespawn(1));
        Assert.False(faster.FasterRespawnIsActive);
        Assert.Equal((0, true), (Save.fasterMonsterRespawns, Save.usingFasterMonsterRespawn));
    }
}
