/*
 * Checks the skills of a running game: their strength, duration and cooldown, and their effect on
 * damage, autoclickers and gold. The constructor starts the simulation and then unlocks the skills
 * of skillUnlockOrder, so that Cast can use them. Adding to Machine.Milliseconds moves the clock
 * without running a frame, which hits a limit to the millisecond, while Frame and Click run the
 * game itself. The order of casts matters, because DOUBLE_SKILL acts on the skill that follows it.
 */
using Logic.Core;
using Logic.Gameplay;

namespace Logic.Tests.Gameplay;

public sealed class SkillTests : PlayedGameTest
{
    /// <summary>
    /// In milliseconds, like the clock and the cooldowns.
    /// </summary>
    private const int Hour = 3_600_000;

    public SkillTests()
    {
        Simulation.Start();
        foreach (uint id in Skills.skillUnlockOrder)
            Skills.UnlockSkill(id);
    }

    private static SkillsController Skills => Controllers.skillsController;

    /// <summary>
    /// Casts the skills in the order given. With these arguments a skill starts again even while
    /// its cooldown runs, which the tests with repeated casts rely on.
    /// </summary>
    private static void Cast(params uint[] ids)
    {
        foreach (uint id in ids)
            Skills.OnSkillClick(id, true, -1);
    }

    [Theory]
    [InlineData(2, SkillType.DpsMultiplier, 1)]
    [InlineData(3, SkillType.CriticalClickChance, 50)]
    [InlineData(4, SkillType.GoldBonus, 1)]
    [InlineData(6, SkillType.WildGold, 1)]
    [InlineData(7, SkillType.ClickMultiplier, 2)]
    public void A_boost_lasts_half_a_minute(uint id, SkillType type, double strength)
    {
        Cast(id);
        Assert.Equal((strength, false), (Skills.GetSkillBonus(type), Skills.IsSkillEnergized(id)));
        // The doubled cast at 20 seconds would end at 50. The plain one at 40 moves the end to 70,
        // so the skill is still on at 69.999 and over at 70.001 seconds.
        Machine.Milliseconds += 20_000;
        Cast(SkillsController.DOUBLE_SKILL, id);
        Machine.Milliseconds += 20_000;
        // The skill stays doubled when it is started again in time.
        Cast(id);
        Machine.Milliseconds += 29_999;
        Assert.Equal((2 * strength, true), (Skills.GetSkillBonus(type), Skills.IsSkillEnergized(id)));
        Machine.Milliseconds += 2;
        Assert.Equal((0, false), (Skills.GetSkillBonus(type), Skills.IsSkillActive(id)));
    }

    [Fact]
    public void No_level_of_an_ancient_is_too_many_for_a_skill()
    {
        Save.ancients.ancients[24] = new() { id = 24, uid = 24, level = new BigNumber("1e12") };
        // Importing the same save rebuilds the controllers, so that the new ancient counts. The
        // duration must stop at the largest uint and not wrap around to a short one.
        Controllers.Import(Save);
        Assert.Equal(uint.MaxValue, Skills.GetSkillDurationInSeconds(2));
    }

    [Fact]
    public void The_end_is_told_once()
    {
        var told = new List<(uint, bool, int)>();
        int second = 0;
        SkillEvents.SkillActivationStatusChanged += (skill, isActive) => told.Add((skill.id, isActive, second));
        Cast(2, 4);
        // The body sees seconds 1 to 31. The skills end at 30, and the check at 31 shows that the
        // end isn't told again.
        while (second++ < 31)
        {
            Machine.Milliseconds += 1000;
            Skills.CheckIfActiveSkillsExpired();
        }
        Assert.Equal([(2u, true, 0), (4u, true, 0), (2u, false, 30), (4u, false, 30)], told);
    }

    /// <summary>All steps of a slow frame see the same time.</summary>
    [Fact]
    public void Nothing_outlasts_a_skill_that_ends_as_a_slow_frame_begins()
    {
        var hero = Controllers.heroesController.GetHero(2);
        hero.level = 1;
        // The level is set directly, so the damage has to be worked out again before it is
        // measured.
        Controllers.heroesController.RecalculateDamageMultiplier(hero);
        var attack = Controllers.damageController.GetDPS();
        Cast(2, 6);
        Assert.Equal(2 * attack, Controllers.damageController.GetDPS());
        // 305 frames of 0.1 seconds are 30.5 seconds, just more than the skills last.
        for (int frame = 0; frame < 305; frame++)
            Frame(0.1f);
        Assert.Equal(attack, Controllers.damageController.GetDPS());
        GoldEvents.GoldCoinSpawned += _ => Assert.Fail("A click still pays gold.");
        Click(1);
    }

    [Fact]
    public void Reload_shortens_the_last_cooldown_or_the_last_two()
    {
        // Skill 9 takes an hour off the skill cast right before it: 7 drops to 0, while 6 keeps
        // its full hour.
        Cast(6, 7, 9);
        Assert.Equal((Hour, 0, Hour), (Skills.GetSkillCooldown(6), Skills.GetSkillCooldown(7), Skills.GetSkillCooldown(9)));

        // Skill 5 doubles the reload, which then reaches two skills back and passes over 5 itself:
        // 7 drops to 0, and 8 goes from eight hours to seven.
        Cast(8, 7, 5, 9);
        Assert.Equal((7 * Hour, 0, Hour), (Skills.GetSkillCooldown(8), Skills.GetSkillCooldown(7), Skills.GetSkillCooldown(5)));
    }

    [Fact]
    public void The_dark_ritual_works_twenty_times()
    {
        Cast(5, 8);
        Assert.Equal(1.1f, Save.allDpsMultiplier);
        // The doubled first cast gave 1.1 instead of 1.05 and used up one of the twenty, so only
        // 19 of these 25 count.
        for (int i = 0; i < 25; i++)
            Cast(8);
        Assert.Equal(1.1 * Math.Pow(1.05, 19), Save.allDpsMultiplier, 4);
        Assert.Equal((20u, 20u), (Save.darkRitualClicks, Save.lifetimeDarkRitualClicks));
    }

    [Fact]
    public void A_present_has_no_cooldown_but_uses_up_the_doubling()
    {
        Cast(SkillsController.DOUBLE_SKILL);
        // False as the second argument makes this a present: it starts no cooldown and the skill
        // still counts as new. The doubling gives two autoclickers instead of one.
        Skills.OnSkillClick(1, false, -1);
        Assert.Equal(2, Controllers.autoClickController.NumAutoclickersOnMonster());
        Assert.True(Skills.CanPlayerActivateSkill(1));
        Assert.True(Skills.IsNewSkill(1));
        Assert.False(Skills.IsSkillActive(SkillsController.DOUBLE_SKILL));
    }

    [Fact]
    public void Skills_can_be_switched_off()
    {
        Skills.DisableSkillActivation();
        Cast(1);
        // Extending the skill is another way to start it, and it has to be closed as well.
        Skills.OnExtendClickstormSkill(300);
        Assert.False(Skills.IsSkillActive(1));
    }

    [Fact]
    public void Bought_hours_cool_skills_down()
    {
        Cast(3, 8);
        Controllers.timelapseController.BuyTimelapse(0.5f);
        // Half an hour brings skill 3 to 0 and not below it, and takes the eight hours of skill 8
        // down to seven and a half.
        Assert.Equal((0, 15 * Hour / 2), (Skills.GetSkillCooldown(3), Skills.GetSkillCooldown(8)));
    }

    [Fact]
    public void Descriptions_count_down()
    {
        Assert.Equal("+100% DPS.\n\nDuration: 30.00s\nCooldown: 10m ", Skills.GetSkillDescription(2));
        Cast(2, 5);
        Machine.Milliseconds += 18_000;
        // 18 seconds have gone: 30 - 18 leaves 12 seconds of the skill, and 10 minutes become 9m
        // 42s.
        Assert.Equal("+100% DPS.\n\nTime Remaining:  12s\nCooldown remaining: 9m 42s", Skills.GetSkillDescription(2));
        Assert.Equal("Doubles the effect of the next skill you use.\n\nCooldown remaining: 59m 42s", Skills.GetSkillDescription(5));
        Assert.StartsWith("Clicks give 1% of monster gold. (0.1% on Bosses)\n", Skills.GetSkillDescription(6));
    }
}
