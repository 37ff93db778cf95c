using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Tests.Gameplay;

public sealed class TimeAwayTests : PlayedGameTest
{
    /// <summary>The heroes kill a zone's monsters at once but can't beat the boss of zone 30.</summary>
    private void HireHeroes()
    {
        Simulation.Start();
        var hero = Controllers.heroesController.GetHero(2);
        var boss = new MonsterModel { id = 1, level = 30, isBoss = true };
        var enough = Formulas.MonsterLifeFormula1(boss) / 30;
        hero.level = 1;
        hero.upgradeDamageMultiplier = enough * 0.8 / Controllers.heroesController.GetBaseAttack(hero);
        Controllers.heroesController.RecalculateDamageMultiplier(hero);
    }

    [Fact]
    public void An_hour_away_brings_the_heroes_to_the_boss_who_is_too_strong()
    {
        HireHeroes();
        var attack = Controllers.damageController.GetDPS();
        Reopen(TimeSpan.FromHours(1));

        Assert.Equal(29, Save.highestFinishedZone);
        Assert.Equal(29, Save.currentZoneHeight);
        // 24 zones of ten monsters and five bosses take a few minutes; the rest is spent on monsters of zone 30.
        var monster = new MonsterModel { id = 1, level = 30 };
        var perKill = Formulas.MonsterGoldFormula1(monster, true) * (9 * 0.01 + 1);
        double secondsPerKill = (Formulas.MonsterLifeFormula1(monster) / attack).ToDouble() + 0.5;
        double kills = (Controllers.goldController.GetCurrentGold() / perKill).ToDouble();
        Assert.InRange(kills, (3600 - 300) / secondsPerKill, 3600 / secondsPerKill);
    }

    [Fact]
    public void A_clock_set_back_costs_nothing()
    {
        HireHeroes();
        double kills = Save.totalKills;
        Reopen(TimeSpan.FromHours(-5));
        Assert.Equal(kills, Save.totalKills);
        Assert.Equal(0, Controllers.goldController.GetCurrentGold());
    }

    [Fact]
    public void Faster_respawns_are_spent_once_and_only_between_monsters()
    {
        HireHeroes();
        Controllers.fasterMonsterRespawnController.AddFasterRespawns(1_000_000);
        Controllers.fasterMonsterRespawnController.ToggleFasterRespawn();
        double killsBefore = Save.totalKills;
        int bosses = 5;

        Controllers.timelapseController.DoTimelapse(1, false);

        double kills = Save.totalKills - killsBefore;
        int spent = 1_000_000 - Save.fasterMonsterRespawns;
        Assert.InRange(spent, kills - bosses * 10, kills);
    }

    [Theory]
    [InlineData(true, 30)]
    [InlineData(false, 5)]
    public void After_a_pause_the_heroes_go_on_or_stay(bool progressMode, int reached)
    {
        HireHeroes();
        Save.highestFinishedZone = 5;
        TimelapseInfo? timelapse = null;
        GameEvents.TimelapsePerformed += info => timelapse = info;
        if (progressMode)
            Controllers.settingsController.EnableProgressMode();

        // A boss whom they kill at once must not hold them forever.
        Controllers.timelapseController.DoTimelapseAfterUnpause(1, 5, 0);

        Assert.Equal(reached, timelapse!.currentZone);
        Assert.True(timelapse.goldGained > 0);
    }

    [Fact]
    public void An_advertisement_doubles_the_gold_of_its_hours()
    {
        HireHeroes();
        Save.highestFinishedZone = 29;
        var plain = Controllers.timelapseController.DoTimelapse(2, false).goldGained;
        Save.prevLoginTimestamp = ServerTimeKeeper.instance.timestamp;
        // One of four hours is left.
        Save.lastAdBonusTimestamp = Save.prevLoginTimestamp - 3 * 3_600_000;
        var doubled = Controllers.timelapseController.DoTimelapse(2, false).goldGained;
        Assert.Equal(1.5, (doubled / plain).ToDouble(), 2);
    }
}
