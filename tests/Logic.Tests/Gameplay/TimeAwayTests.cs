/*
 * Checks what the heroes earn while nobody plays: in a closed game, on a phone laid aside, in a
 * process that stood still, or in a stretch of hours asked for directly. HireHeroes gives them a
 * known strength that ends at the boss of zone 30, which is why 29 and 30 return in so many
 * results. Time passes by Reopen or by raising Machine.Milliseconds, and is paid by the following
 * frame, by the end of background mode or by DoResumeFromPrevLogin. The tests then compare zones,
 * kills and gold in the save, or the TimelapseInfo that was returned or sent with an event.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Tests.Gameplay;

public sealed class TimeAwayTests : PlayedGameTest
{
    /// <summary>The heroes kill a zone's monsters at once but can't beat the boss of zone 30.</summary>
    private void HireHeroes()
    {
        // The game has to run first, as the hero changed below belongs to its controllers.
        Simulation.Start();
        var hero = Controllers.heroesController.GetHero(2);
        var boss = new MonsterModel { id = 1, level = 30, isBoss = true };
        // A boss of this level leaves 30 seconds, so a thirtieth of his life per second would just
        // be enough.
        var enough = Formulas.MonsterLifeFormula1(boss) / 30;
        hero.level = 1;
        // Dividing by the base attack turns the wanted damage into a multiplier. At 0.8 of what is
        // enough, the boss still has a fifth of his life when his 30 seconds are over.
        hero.upgradeDamageMultiplier = enough * 0.8 / Controllers.heroesController.GetBaseAttack(hero);
        // The new multiplier counts only after this.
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
        // The average monster pays 1.09 times the plain gold: one in a hundred is a chest worth
        // ten, which adds 9 * 0.01.
        var perKill = Formulas.MonsterGoldFormula1(monster, true) * (9 * 0.01 + 1);
        // Every kill costs half a second on top of the fight itself.
        double secondsPerKill = (Formulas.MonsterLifeFormula1(monster) / attack).ToDouble() + 0.5;
        double kills = (Controllers.goldController.GetCurrentGold() / perKill).ToDouble();
        // All gold is counted as if it came from zone 30. The upper bound spends the whole hour
        // there, the lower one leaves 300 seconds for the way.
        Assert.InRange(kills, (3600 - 300) / secondsPerKill, 3600 / secondsPerKill);
    }

    [Fact]
    public void Heroes_who_begin_too_far_out_are_stuck_at_once()
    {
        Simulation.Start();
        Save.highestFinishedZone = 1000;
        // Looks a week ahead, 604,800 seconds. The answer is the first zone after the finished
        // ones, 1000 + 1, reached after no time at all.
        var forecast = Controllers.timelapseController.GetNextBossStuckZone(604_800);
        Assert.Equal((1001, 0), (forecast.currentZone, forecast.secondsOfProgression));
    }

    [Fact]
    public void An_imported_game_is_paid_its_time_away()
    {
        HireHeroes();
        var exported = SaveManager.Import(SaveManager.GetSaveData())!;
        // Moves the departure back by an hour instead of moving the clock, so the absence comes
        // from the imported save alone.
        exported.prevLoginTimestamp -= 3_600_000;
        Controllers.Import(exported);
        Frame();
        Assert.Equal(29, Save.highestFinishedZone);
        Assert.Equal(29, Game.Instance.currentZone.level);
    }

    /// <summary>A backup may save the game while its title is still shown.</summary>
    [Fact]
    public void A_save_before_the_time_away_is_paid_keeps_the_date_of_leaving()
    {
        long left = TestBridge.StartTime - 3_600_000;
        Machine.Save = new UserDataModel { prevLoginTimestamp = left }.ToJsonString();
        Game.Instance.Init();
        // Init has loaded the save, but the hour is not paid yet. If this wrote the present as the
        // time of leaving, the next start would find nothing to pay.
        SaveManager.Save(false);
        Assert.Equal(left, SaveManager.Load(null).prevLoginTimestamp);

        Game.Instance.DoResumeFromPrevLogin();
        SaveManager.Save(false);
        // Once the hour is paid, the date must move on, or it would be paid again.
        Assert.True(SaveManager.Load(null).prevLoginTimestamp >= TestBridge.StartTime);
    }

    /// <summary>The phone is laid aside while the game loads, before or after it has paid the time since it was closed.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_pause_before_the_start_is_paid_once(bool isPaid)
    {
        HireHeroes();
        Controllers.settingsController.DisableProgressMode();
        (Save.highestFinishedZone, Save.currentZoneHeight) = (20, 18);
        SaveManager.Save(false);
        // Read before the restart and handed to the new process, so that no time passes between
        // closing and opening. The hour below is then the only one to be paid.
        long now = ServerTimeKeeper.instance.timestamp;
        Restart();
        Machine.Display = DisplayKind.Phone;
        ServerTimeKeeper.synchronize(null, "", now, useLocal: false, null, 0);
        // Both kinds of payment go into one list, since the hour may arrive as either. If it came
        // as both, the sum below would be 2.
        var paid = new List<TimelapseInfo>();
        GameEvents.OfflineProgressPerformed += paid.Add;
        GameEvents.TimelapsePerformed += paid.Add;
        Game.Instance.Init();
        if (isPaid)
            Game.Instance.DoResumeFromPrevLogin();
        // With isPaid the resume has already settled the time up to here, and the pause brings the
        // hour. Without it the resume comes after the pause and has to cover it.
        SettingsController.EnableBackgroundMode();
        Machine.Milliseconds += 3_600_000;
        SettingsController.DisableBackgroundMode();
        if (!isPaid)
            Game.Instance.DoResumeFromPrevLogin();
        Game.Instance.Start();
        Frame();
        // The tolerance of 0.01 hours is 36 seconds.
        Assert.Equal(1, paid.Sum(info => info.hours), 0.01);
        Assert.True(Controllers.goldController.GetCurrentGold() > 0);
    }

    /// <summary>Simulated rests tell the pace of the game, so they must pay as much as real ones.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_first_frame_after_a_rest_pays_it_no_second_time(bool isSimulated)
    {
        HireHeroes();
        Frame();
        if (isSimulated)
            Simulation.Rest(TimeSpan.FromHours(4));
        else
            Reopen(TimeSpan.FromHours(4));
        // Taken after the rest was paid. The next frame may add what a moment of play brings, up
        // to one percent, while a second payment would roughly double the gold.
        double gold = Controllers.goldController.GetCurrentGold().ToDouble();
        Frame();
        Assert.InRange(Controllers.goldController.GetCurrentGold().ToDouble(), gold, gold * 1.01);
    }

    [Fact]
    public void A_clock_set_back_costs_nothing()
    {
        HireHeroes();
        double kills = Save.totalKills;
        // The new start lies five hours before the departure, so the time away is negative and
        // must neither pay nor take anything.
        Reopen(TimeSpan.FromHours(-5));
        Assert.Equal(kills, Save.totalKills);
        Assert.Equal(0, Controllers.goldController.GetCurrentGold());
    }

    [Fact]
    public void Faster_respawns_are_spent_once_and_only_between_monsters()
    {
        HireHeroes();
        // Far more than the kills of one hour, so the charges can't run out and the difference
        // below is what was really spent.
        Controllers.fasterMonsterRespawnController.AddFasterRespawns(1_000_000);
        Controllers.fasterMonsterRespawnController.ToggleFasterRespawn();
        double killsBefore = Save.totalKills;
        // Those of zones 5, 10, 15, 20 and 25. The one of zone 30 is not beaten.
        int bosses = 5;

        Controllers.timelapseController.DoTimelapse(1, false);

        double kills = Save.totalKills - killsBefore;
        int spent = 1_000_000 - Save.fasterMonsterRespawns;
        // A kill uses up one charge at most, hence the upper bound. The lower one allows ten kills
        // without a charge for each boss, 50 in all.
        Assert.InRange(spent, kills - bosses * 10, kills);
    }

    [Theory]
    [InlineData(true, 30)]
    [InlineData(false, 5)]
    public void After_a_pause_the_heroes_go_on_or_stay(bool progressMode, int reached)
    {
        Machine.Display = DisplayKind.Phone;
        HireHeroes();
        // Zone 5 is a boss zone, and it is finished, so heroes who are told to stay there meet its
        // boss again and again.
        Save.highestFinishedZone = 5;
        TimelapseInfo? timelapse = null;
        GameEvents.TimelapsePerformed += info => timelapse = info;
        if (progressMode)
            Controllers.settingsController.EnableProgressMode();

        // A boss whom they kill at once must not hold them forever.
        Controllers.timelapseController.DoTimelapseAfterUnpause(1, 5, 0);

        // On their way forward they end in zone 30 itself, before the boss they can't beat, and
        // not in 29, the last one finished.
        Assert.Equal(reached, timelapse!.currentZone);
        Assert.True(timelapse.goldGained > 0);
    }

    /// <summary>With the ancient for it nearly all gold comes from one monster in a hundred.</summary>
    [Theory]
    [InlineData(0, 0.01)]
    [InlineData(3000, 1)] // However often the ancient and the outsider for it call them, no more than all monsters are chests.
    public void Heroes_who_stay_in_a_zone_find_its_treasure_chests(double callers, double share)
    {
        HireHeroes();
        Save.highestFinishedZone = 5;
        // The yardstick, measured before any ancient or outsider changes the chests.
        var plain = Controllers.timelapseController.DoTimelapseAfterUnpause(1, 3, 0).goldGained;
        Save.ancients.ancients[9] = new() { id = 9, uid = 9, level = 1000 };
        Save.ancients.ancients[14] = new() { id = 14, uid = 14, level = callers };
        Save.outsiders.outsiders[10].level = callers;
        // The levels were written straight into the save, so the controllers are built over it
        // again to take them in.
        Controllers.Import(Save);
        var rich = Controllers.timelapseController.DoTimelapseAfterUnpause(1, 3, 0).goldGained;

        double chest = Controllers.userDataController.GetTreasureChestMultiplier().ToDouble();
        // If a share of the monsters are chests, the average one pays 1 + share * (chest - 1).
        // Beforehand that was 1.09. With a share of 1 the ratio is chest / 1.09. The tolerance
        // grows with the share, from 0.5 to 50.
        Assert.Equal((1 + share * (chest - 1)) / (1 + 0.01 * 9), (rich / plain).ToDouble(), 50 * share);
    }

    /// <summary>A machine may start in 2000 and learn the date later. Reckoned pass by pass, this test would take an hour.</summary>
    [Fact]
    public void Centuries_in_the_same_zone_bring_their_share_at_once()
    {
        HireHeroes();
        Save.highestFinishedZone = 5;
        Controllers.skillsController.UnlockSkill(1);
        Controllers.autoClickController.AddAutoclickers(1);
        // Gives the reckoning a skill that is used by itself, besides the heroes' steady damage.
        // The income must stay proportional to the time even so.
        Controllers.autoClickController.AddAutoclickerToSkill(1);
        Controllers.fasterMonsterRespawnController.ToggleFasterRespawn(); // It is on, but there are no charges left.
        var year = Controllers.timelapseController.DoTimelapseAfterUnpause(365 * 24, 3, 0);
        // Nothing was killed before the year, so this total is the year's own and can serve as the
        // divisor below.
        double kills = Save.totalKills;
        // A thousand years are 31,536,000,000 seconds, more than an int can hold.
        var centuries = Controllers.timelapseController.DoTimelapseAfterUnpause(1000 * 365 * 24, 3, 0);

        Assert.Equal(1000, (centuries.goldGained / year.goldGained).ToDouble(), 3);
        Assert.Equal(1000, (Save.totalKills - kills) / kills, 3);
    }

    [Fact]
    public void A_night_asleep_is_paid_once_and_shortens_nothing()
    {
        HireHeroes();
        Frame();
        Controllers.settingsController.EnableProgressMode();
        var timelapses = new List<TimelapseInfo>();
        GameEvents.TimelapsePerformed += timelapses.Add;
        // The cooldown ends 20 hours from now, long after the 8 hours of sleep. It is kept as a
        // date, so the passing of time alone must not change it.
        long ready = Save.skillCooldowns[1] = ServerTimeKeeper.instance.timestamp + 20 * 3_600_000;

        // The clock leaps without any background mode, as it does when the whole process stands
        // still.
        Machine.Milliseconds += 8 * 3_600_000;
        Frame();
        // A second frame, to show that the night is not paid again.
        Frame();

        var night = Assert.Single(timelapses);
        Assert.Equal((TimelapseType.ReturnFromPause, 30), (night.type, Game.Instance.currentZone.level));
        Assert.True(night.goldGained > 0);
        Assert.Equal(ready, Save.skillCooldowns[1]);
    }

    [Fact]
    public void Heroes_on_a_phone_that_is_laid_aside_go_on_as_in_a_closed_game()
    {
        Machine.Display = DisplayKind.Phone;
        HireHeroes();
        Frame();
        // Without progress mode an awake player's heroes would stay in their zone, but the absence
        // takes them on to zone 29 all the same.
        Controllers.settingsController.DisableProgressMode();
        SettingsController.EnableBackgroundMode();
        Machine.Milliseconds += 3_600_000;
        SettingsController.DisableBackgroundMode();
        Assert.Equal((29, 29), (Save.highestFinishedZone, Game.Instance.currentZone.level));
    }

    [Fact]
    public void Heroes_who_get_no_further_on_a_phone_that_is_laid_aside_stay_where_the_player_left_them()
    {
        Machine.Display = DisplayKind.Phone;
        HireHeroes();
        // Zone 41 would be next, far beyond heroes who fail at the boss of zone 30. So the hour
        // brings no new zone, and the player's place, zone 1, is kept.
        Save.highestFinishedZone = 40;
        Frame();
        Controllers.settingsController.DisableProgressMode();
        SettingsController.EnableBackgroundMode();
        Machine.Milliseconds += 3_600_000;
        SettingsController.DisableBackgroundMode();
        Assert.Equal(1, Game.Instance.currentZone.level);
    }

    /// <summary>The player's yes waits while the process stands still, or the phone is laid aside right after it.</summary>
    [Theory]
    [InlineData(DisplayKind.Desktop)]
    [InlineData(DisplayKind.Phone)]
    public void A_world_that_begins_at_a_standstill_can_be_played(DisplayKind display)
    {
        Machine.Display = display;
        HireHeroes();
        Frame();
        // On the desktop the 246 seconds pass before the new world begins, on the phone after it.
        // In both cases the time meets a world that has just started.
        if (display == DisplayKind.Desktop)
            Machine.Milliseconds += 246_000;
        Controllers.ascensionController.Transcend(respec: false);
        if (display == DisplayKind.Phone)
        {
            SettingsController.EnableBackgroundMode();
            Machine.Milliseconds += 246_000;
            SettingsController.DisableBackgroundMode();
        }
        Frame();
        Frame();
        // Nobody plays on a phone that is laid aside, but the new world goes on.
        int zone = display == DisplayKind.Phone ? 2 : 1;
        Assert.Equal((zone, zone), (Game.Instance.currentZone.level, Save.currentZoneHeight));
        Simulation.Run(TimeSpan.FromSeconds(2));
        var life = Game.Instance.currentMonster.curLife;
        // The click has to hurt, which shows that a living monster is there and the new world
        // takes input.
        Click(1);
        Assert.True(Game.Instance.currentMonster.curLife < life);
    }

    [Fact]
    public void A_minute_asleep_runs_as_usual_steps_on_its_own_time()
    {
        HireHeroes();
        Frame();
        var clock = ServerTimeKeeper.instance;
        long before = clock.timestamp;
        var times = new List<long>();
        // Notes the game's own time at the end of each step, counted from before the sleep.
        GameEvents.UpdateCycleEnded += () => times.Add(clock.timestamp - before);

        Machine.Milliseconds += 60_000;
        Frame();

        // A minute in steps of 33 milliseconds makes about 1818 of them, all within the one frame
        // above.
        Assert.InRange(times.Count, 1750, 1850);
        Assert.All(times.Zip(times.Skip(1)), pair => Assert.Equal(33, pair.Second - pair.First));
        Assert.InRange(times[^1], 59_000, 60_040);
        // The minute asleep and 40 milliseconds for the frame. The clock must end at the full time
        // even if the last step stops a little short of it.
        Assert.Equal(before + 60_040, clock.timestamp);
        Assert.True(Save.totalKills > 50);
    }

    [Fact]
    public void A_primal_boss_pays_his_souls_once_to_those_who_stay()
    {
        HireHeroes();
        var hero = Controllers.heroesController.GetHero(2);
        // Strong enough to kill the boss of zone 100 over and over, so it is not weakness that
        // limits the souls.
        hero.upgradeDamageMultiplier *= 1e30;
        Controllers.heroesController.RecalculateDamageMultiplier(hero);
        // Leaves zone 100 as the first unfinished one, so its boss still owes his reward.
        Save.highestFinishedZone = 99;
        var once = Controllers.userDataController.GetPrimalHeroSoulRewards(100);

        var stay = Controllers.timelapseController.DoTimelapseAfterUnpause(8, 100, 0);

        Assert.True(once > 0);
        // Eight hours in his zone, yet the souls of a single victory.
        Assert.Equal(once, stay.soulsGained);
    }

    [Fact]
    public void An_advertisement_doubles_the_gold_of_its_hours()
    {
        HireHeroes();
        // Both stretches begin at the boss of zone 30, so they earn at the same pace and only the
        // bonus can make a difference.
        Save.highestFinishedZone = 29;
        var plain = Controllers.timelapseController.DoTimelapse(2, false).goldGained;
        Save.prevLoginTimestamp = ServerTimeKeeper.instance.timestamp;
        // One of four hours is left.
        Save.lastAdBonusTimestamp = Save.prevLoginTimestamp - 3 * 3_600_000;
        var doubled = Controllers.timelapseController.DoTimelapse(2, false).goldGained;
        // The first of the two hours counts double, the second once: (2 + 1) / 2 = 1.5.
        Assert.Equal(1.5, (doubled / plain).ToDouble(), 2);
    }
}
