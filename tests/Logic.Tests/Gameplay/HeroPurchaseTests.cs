/*
 * Checks what buying levels and upgrades does to the level, gold and damage of hero 2. Each test
 * starts the game, after choosing a display where desktop and phone differ, then sets the gold,
 * buys through the controllers and compares what the hero has and what is left.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Progression;
using Logic.Saves;

namespace Logic.Tests.Gameplay;

public sealed class HeroPurchaseTests : PlayedGameTest
{
    private static HeroModel Hero => Controllers.heroesController.GetHero(2);

    // Level-to-Nth off and on, with money for everything.
    [Theory]
    [InlineData(DisplayKind.Desktop, false, new long[] { 37 + 1, 37 + 10, 37 + 25, 37 + 100, 37 + 10000 })]
    [InlineData(DisplayKind.Desktop, true, new long[] { 38, 40, 50, 100, 37 + 10000 })]
    [InlineData(DisplayKind.Phone, false, new long[] { 37 + 1, 37 + 10, 37 + 25, 37 + 100, 37 + 1000, 37 + 10000 })]
    [InlineData(DisplayKind.Phone, true, new long[] { 38, 40, 50, 100, 1000, 10000 })]
    public void Step_buttons_buy_what_they_promise(DisplayKind display, bool levelToNth, long[] levels)
    {
        Machine.Display = display;
        Simulation.Start();
        Save.levelToNth = levelToNth;
        var levelUp = Controllers.levelUpController;

        for (int button = 0; button < levels.Length; button++)
        {
            // Level and gold are set anew for each button, so each result shows one purchase. With
            // levelToNth on, a button goes to the next multiple of its step: from 37 the step of
            // 25 ends at 50. The last desktop button is the exception and adds its full 10000,
            // where the phone stops at 10000.
            Hero.level = 37;
            Controllers.goldController.SetGold(new BigNumber("1e1000"));
            levelUp.SetLevelFlagForHeroes(LevelScales.heroLevelScales[button].flags);
            Assert.True(levelUp.LevelUpHero(Hero, levelUp.GetHeroLevelIncrement()));
            Assert.Equal(levels[button], Hero.level);
        }
    }

    [Theory]
    [InlineData(DisplayKind.Desktop, 50)]
    [InlineData(DisplayKind.Phone, 0)]
    public void Too_dear_a_step_buys_less_on_the_desktop_and_nothing_on_the_phone(DisplayKind display, long affordable)
    {
        Machine.Display = display;
        Simulation.Start();
        var price = Controllers.heroesController.GetCostUpToLevel(Hero, 50);
        Controllers.goldController.SetGold(price);

        // The gold is exactly enough for level 50, far less than the 10000 levels asked for. The
        // desktop buys up to 50 and has nothing left, while the phone refuses, leaving the hero at
        // 0 and the gold untouched.
        Assert.Equal(affordable > 0, Controllers.levelUpController.LevelUpHero(Hero, 10000));
        Assert.Equal(affordable, Hero.level);
        Assert.Equal(affordable > 0 ? 0 : price, Controllers.goldController.GetCurrentGold());
    }

    [Fact]
    public void Damage_jumps_at_the_marks()
    {
        Simulation.Start();
        Controllers.goldController.SetGold(new BigNumber("1e1000"));
        var damage = new Dictionary<long, BigNumber>();
        for (long level = 1; level <= 1000; level++)
        {
            Controllers.levelUpController.LevelUpHero(Hero, 1);
            // Dividing by the level takes out the even growth, so that neighbouring levels differ
            // only where an extra factor sets in.
            damage[level] = Controllers.damageController.GetDPS() / level;
        }

        Assert.Equal(1, Jump(175), 6);
        Assert.Equal(4, Jump(200), 6);
        // The factor gained at 200 stays, so the ratio to the level before is 1 again.
        Assert.Equal(1, Jump(201), 6);
        Assert.Equal(4, Jump(225), 6);
        Assert.Equal(10, Jump(1000), 6);

        // Works from level 2 on, since there is no entry for level 0 to compare with.
        double Jump(long level) => (damage[level] / damage[level - 1]).ToDouble();
    }

    [Fact]
    public void Upgrades_are_bought_along_the_chain_until_the_gold_runs_out()
    {
        Simulation.Start();
        var upgrades = Controllers.upgradesController;
        var chain = upgrades.GetUpgradesForHeroWithID(2);
        // High enough for the third upgrade, so that only the gold can keep it from being bought.
        Hero.level = chain[2].heroLevelRequired;
        // One coin short of the third.
        Controllers.goldController.SetGold(chain[..3].Select(upgrades.GetCost).Aggregate((a, b) => a + b) - 1);

        upgrades.BuyAllAvailableUpgrades();

        Assert.Equal([true, true, false], chain[..3].Select(upgrades.HasUpgrade));
        // With prices of 10, 20 and 30, for example, 59 coins would buy the first two and leave
        // 29, one less than the third costs.
        Assert.Equal(upgrades.GetCost(chain[2]) - 1, Controllers.goldController.GetCurrentGold());
    }
}
