/*
 * Checks the fights that take the player out of the normal zone for a while, titan raids and mini
 * games, and the way back. Starting one through GuildEvents or GameEvents replaces
 * Game.Instance.currentZone with a special zone and interrupts running skills. When the fight is
 * decided or its time is up, the player's zone and skills return after a short delay. The tests
 * remember the old zone or a skill's end time, move the game on by clicks, frames or seconds, and
 * compare.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Tests.Gameplay;

public sealed class SpecialFightTests : PlayedGameTest
{
    private readonly List<string> _messages = [];

    public SpecialFightTests() => GameEvents.ShowGeneralMessage += _messages.Add;

    /// <summary>
    /// Read anew at each use, because a fight swaps the zone. A test that needs the old one has to
    /// store it first.
    /// </summary>
    private static ZoneModel Zone => Game.Instance.currentZone;

    [Fact]
    public void A_wounded_titan_falls_and_the_player_goes_back()
    {
        Simulation.Start();
        Frame();
        var home = Zone;
        StartFight(startLife: 500);
        Assert.True(Zone.isTitanZone);

        // Each click takes 300 of his 1000.
        Click(2);
        Assert.Equal(["Immortal Defeated!"], _messages);
        // The titan is dead but still there, and a click on him is refused.
        Assert.False(Controllers.clickCounter.AddUserClick(Zone, 1));

        var titan = Game.Instance.currentMonster;
        // The dead titan stays for a while: he is still there after 2.3 seconds, and after 2.7 in
        // all the player is home.
        Simulation.Run(TimeSpan.FromSeconds(2.3));
        Assert.True(Zone.isTitanZone);
        Assert.Same(titan, Game.Instance.currentMonster);
        Simulation.Run(TimeSpan.FromSeconds(0.4));
        Assert.Same(home, Zone);
        // StartFight put this number into the fight, and the end of the fight writes it to the
        // save.
        Assert.Equal(77, Save.skillClickstormEnd);
        Assert.True(Game.Instance.currentMonster.curLife > 0);
    }

    [Fact]
    public void A_fresh_titan_is_followed_by_a_stronger_one()
    {
        Simulation.Start();
        StartFight(startLife: 1000);
        // Four clicks of 300 make 1200, enough for the full 1000. A titan met with full life
        // brings another message and a successor with twice the life.
        Click(4);
        Assert.Equal(["OVERKILL!"], _messages);
        Simulation.Run(TimeSpan.FromSeconds(0.6));
        Assert.Equal(2000, Game.Instance.currentMonster.curLife);
    }

    [Fact]
    public void A_fight_ends_with_its_time_and_not_with_a_second_click()
    {
        Simulation.Start();
        var home = Zone;
        StartFight(startLife: 1000);
        var fight = Zone;
        // A second start during a fight is ignored, so the zone object and its clock stay the
        // same.
        StartFight(startLife: 1000);
        Assert.Same(fight, Zone);
        // After 31 seconds the time is up and the zone stands still, but it stays on screen a
        // little before the player returns.
        Simulation.Run(TimeSpan.FromSeconds(31));
        Assert.True(Zone.frozen);
        Simulation.Run(TimeSpan.FromSeconds(3));
        Assert.Same(home, Zone);
        Assert.Empty(_messages);
    }

    [Fact]
    public void A_mini_game_cuts_a_titan_fight_short()
    {
        Simulation.Start();
        var home = Zone;
        StartFight(startLife: 1000);
        GameEvents.PlayMinigame();
        Assert.True(Zone.isMiniGameZone);
        Simulation.Run(TimeSpan.FromSeconds(20));
        // The mini game leads back to the player's own zone, not to the titan fight that it
        // replaced.
        Assert.Same(home, Zone);
    }

    [Fact]
    public void A_fight_that_was_cut_short_does_not_end_the_next_one()
    {
        Simulation.Start();
        StartFight(startLife: 500);
        Click(2);
        // The titan is dead and the return is pending when the mini game starts. Five seconds are
        // longer than that return takes, so it would show here if it still took effect.
        GameEvents.PlayMinigame();
        Simulation.Run(TimeSpan.FromSeconds(5));
        Assert.True(Zone.isMiniGameZone);
    }

    /// <summary>A titan of level 60 holds billions, and hangs about until the next monster comes.</summary>
    [Fact]
    public void Golden_clicks_get_no_gold_out_of_a_titan()
    {
        Simulation.Start();
        Frame();
        Save.autoclickers = 5;
        Controllers.autoClickController.AddAutoclickerToMonster(Zone, 5);
        Controllers.skillsController.OnSkillClick(6, true, -1);
        var fight = FightModel.GetTitanModel(60, isPurchasedFight: false, isTestFight: true);
        // With so little life the five autoclickers soon kill him, and they go on clicking while
        // he hangs about. Skill 6 pays a share of the monster's gold for each click, which would
        // be far more than the limit below.
        fight.startLife = 500;
        GuildEvents.StartRaidFight(fight);
        Simulation.Run(TimeSpan.FromSeconds(5));
        Assert.True(Zone.isNormalZone);
        Assert.True(Save.gold < 1e6);
    }

    /// <summary>Clicks on the old target must neither shake presents loose nor hit a boss whose clock stands still.</summary>
    [Fact]
    public void After_a_fight_the_boss_of_a_land_chosen_meanwhile_waits_for_its_pictures()
    {
        Simulation.Start();
        GameEvents.PlayMinigame();
        // Chosen while the mini game runs, so zone 25 is where the player goes afterwards.
        ZoneEvents.ZoneSelected(25);
        while (!Zone.isNormalZone)
            Frame();
        for (int click = 0; click < 100; click++)
        {
            Controllers.clickCounter.AddUserClick(Zone, 1);
            // Saying before each update that the zone isn't ready keeps the boss waiting. 100
            // steps of 0.04 seconds make four seconds of clicks that must have no effect.
            Game.Instance.UpdateZoneReady(false);
            Game.Instance.Update(0.04f);
        }
        Assert.Equal(0u, Save.unopenedYulbrightPresents);

        Frame();
        var boss = Game.Instance.currentMonster;
        // The first ordinary frame brings the boss with full life, so none of the earlier clicks
        // was stored up for him.
        Assert.Equal((25, boss.curMaxLife), (boss.level, boss.curLife));
    }

    [Fact]
    public void Hours_bought_during_a_fight_move_the_players_own_zone()
    {
        Simulation.Start();
        Frame();
        StartFight(startLife: 1000);
        var shown = new List<ZoneModel>();
        ZoneEvents.ZoneChanged += shown.Add;
        var fight = Zone;
        Save.highestFinishedZone = 4;
        Controllers.heroesController.GetHero(2).level = 1;
        var hero = Controllers.heroesController.GetHero(2);
        // The huge multiplier lets the bought hour pass many zones. It takes effect only with the
        // recalculation that follows.
        hero.upgradeDamageMultiplier = 1e6;
        Controllers.heroesController.RecalculateDamageMultiplier(hero);

        int reached = Controllers.timelapseController.DoTimelapse(1, false).currentZone;

        Assert.True(reached > 5);
        Assert.Same(fight, Zone);
        // The fight stays on screen, so moving the player's own zone must not announce a zone
        // change.
        Assert.Empty(shown);
        // Longer than the fight can last, so the player has returned, to the zone the bought hour
        // reached and not to the one left before.
        Simulation.Run(TimeSpan.FromSeconds(35));
        Assert.Equal((reached, reached), (Zone.level, Save.currentZoneHeight));
    }

    [Fact]
    public void A_game_that_is_closed_just_after_a_fight_has_finished_it()
    {
        Simulation.Start();
        FightModel? finished = null;
        GuildEvents.RaidFightEnded += fight => finished = fight;
        StartFight(startLife: 500);
        // The titan still lives, so nothing is decided and the call must not end the fight. After
        // two clicks the same call ends it at once, without the usual delay.
        Game.Instance.FinishDecidedFight();
        Assert.Null(finished);
        Click(2);
        Game.Instance.FinishDecidedFight();
        Assert.True(finished!.monsterKilled);
        Assert.True(Zone.isNormalZone);
    }

    [Fact]
    public void Skills_that_a_fight_interrupts_come_back_though_the_game_is_killed()
    {
        Simulation.Start();
        Controllers.skillsController.OnSkillClick(1, true, -1);
        Controllers.skillsController.OnSkillClick(6, true, -1);
        // Both skills began at the same moment and last equally long, so one number stands for
        // both ends.
        long end = Save.skillClickstormEnd;
        GameEvents.PlayMinigame();
        Frame();
        Assert.False(Controllers.skillsController.IsSkillActive(1) || Controllers.skillsController.IsSkillActive(6));
        Assert.Equal(0, Controllers.autoClickController.NumAutoclickersOnMonster());

        // The mini game is still on when the game is reopened. The end times must come back as
        // they were, not moved by the ten seconds or lost with the fight.
        Reopen(TimeSpan.FromSeconds(10));
        Assert.Equal((end, end), (Save.skillClickstormEnd, Save.skillWildGoldEnd));
        Assert.Equal(1, Controllers.autoClickController.NumAutoclickersOnMonster());
    }

    [Fact]
    public void A_skill_that_is_used_during_a_fight_outlasts_it()
    {
        Machine.Display = DisplayKind.Phone;
        Simulation.Start();
        GameEvents.PlayMinigame();
        Simulation.Run(TimeSpan.FromSeconds(5));
        // Started during the mini game, so the end of the game must not write the earlier state of
        // the skill over it. The 60 seconds below outlast the mini game but not the skill.
        Controllers.skillsController.OnExtendClickstormSkill(300);
        Simulation.Run(TimeSpan.FromSeconds(60));
        Assert.True(Zone.isNormalZone && Controllers.skillsController.IsSkillActive(1));
    }

    [Fact]
    public void A_fight_that_follows_another_gives_back_the_skills_that_the_first_one_interrupted()
    {
        Simulation.Start();
        Controllers.skillsController.OnSkillClick(1, true, -1);
        long end = Save.skillClickstormEnd;
        GameEvents.PlayMinigame();
        Frame();
        // The skill is already interrupted when this fight starts. Its end time has to be handed
        // on from the mini game, or the second fight would give back a skill that is off.
        GuildEvents.StartRaidFight(FightModel.GetTitanModel(1, isPurchasedFight: false, isTestFight: true));
        Simulation.Run(TimeSpan.FromSeconds(35));
        Assert.True(Zone.isNormalZone);
        Assert.Equal(end, Save.skillClickstormEnd);
    }

    /// <summary>
    /// Starts a raid on a titan of level 1, who has 1000 life in full. startLife is what he has
    /// left, so 500 makes him wounded and 1000 fresh.
    /// </summary>
    private static void StartFight(BigNumber startLife)
    {
        var fight = FightModel.GetTitanModel(1, isPurchasedFight: false, isTestFight: true);
        fight.startLife = startLife;
        fight.clickstormEnd = 77;
        GuildEvents.StartRaidFight(fight);
    }
}
