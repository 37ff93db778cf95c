/*
 * Checks how many levels a purchase brings: the step chosen by key or button, the fallback when
 * gold is short, and the search for affordable ancient levels. The hero tests buy for hero 2
 * through the level-up controller, with the display set before the game starts because the rules
 * depend on it. The search is tested without a game, on a cost function of its own.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Progression;
using Logic.Saves;
using static Logic.Progression.LevelScaleFlags;

namespace Logic.Tests.Progression;

public sealed class LevelUpTests : LogicTest
{
    private static LevelUpController LevelUp => Controllers.levelUpController;
    private static HeroModel Hero => Controllers.heroesController.GetHero(2);

    /// <summary>
    /// Without the exact setting the desktop buys fewer levels when the step is too dear, though
    /// not always the most: with 99 affordable a step of 100 brings 98. The exact setting and the
    /// phone refuse instead. The step of 10000 still buys what it can, even when exact.
    /// </summary>
    [Theory]
    [InlineData(DisplayKind.Desktop, 100, 99, false, 98)]
    [InlineData(DisplayKind.Desktop, 100, 1, false, 1)]
    [InlineData(DisplayKind.Desktop, 2, 1, false, 1)]
    [InlineData(DisplayKind.Desktop, 100, 0, false, 0)]
    [InlineData(DisplayKind.Desktop, 100, 99, true, 0)]
    [InlineData(DisplayKind.Desktop, 10000, 99, true, 99)]
    [InlineData(DisplayKind.Phone, 100, 99, false, 0)]
    public void Too_dear_a_step_falls_back_by_the_rules(DisplayKind display, uint step, long affordable, bool exact, long bought)
    {
        Machine.Display = display;
        Play(new()).buyExactQuantity = exact;
        // The 49 gold don't pay for the first level, which gives the case where nothing can be
        // bought.
        var gold = affordable == 0 ? 49 : Controllers.heroesController.GetCostUpToLevel(Hero, affordable);
        Controllers.goldController.SetGold(gold);

        Assert.Equal(bought > 0, LevelUp.LevelUpHero(Hero, step));
        Assert.Equal(bought, Hero.level);
        // A refused purchase must not take any gold.
        if (bought == 0)
            Assert.Equal(gold, Controllers.goldController.GetCurrentGold());
    }

    // The keys in the order of the buttons; the first button has none.
    [Theory]
    [InlineData(DisplayKind.Desktop, HERO_FLAG, new[] { 9, LEVEL_KEY_SHIFT, LEVEL_KEY_Z, LEVEL_KEY_CTRL, LEVEL_KEY_Q, 0 }, new uint[] { 1, 10, 25, 100, 10000 })]
    [InlineData(DisplayKind.Phone, HERO_FLAG, new[] { 9, LEVEL_KEY_SHIFT, LEVEL_KEY_Z, LEVEL_KEY_CTRL, LEVEL_KEY_Q, LEVEL_KEY_V }, new uint[] { 1, 10, 25, 100, 1000, 10000 })]
    [InlineData(DisplayKind.Desktop, OUTSIDER_FLAG, new[] { 12, LEVEL_KEY_SHIFT, LEVEL_KEY_CTRL, LEVEL_KEY_Z, LEVEL_KEY_Q, 0 }, new uint[] { 1, 10, 100, 1000, 9999 })]
    [InlineData(DisplayKind.Phone, OUTSIDER_FLAG, new[] { 12, LEVEL_KEY_SHIFT, LEVEL_KEY_CTRL, LEVEL_KEY_Z, LEVEL_KEY_Q, LEVEL_KEY_V }, new uint[] { 1, 10, 25, 100, 1000, 10000 })]
    [InlineData(DisplayKind.Phone, ANCIENT_FLAG, new[] { 10, LEVEL_KEY_SHIFT, LEVEL_KEY_CTRL, LEVEL_KEY_Z, LEVEL_KEY_Q, 0 }, new uint[] { 0, 1, 2, 3, 4 })]
    public void Keys_choose_the_steps(DisplayKind display, int kind, int[] keys, uint[] levels)
    {
        Machine.Display = display;
        Play(new());
        // Each button has a flag bit of its own, found by shifting the first one. A key of 0 means
        // that this display has no such button.
        Assert.Equal(keys, Enumerable.Range(0, 6).Select(step => LevelScales.GetKeyInputFlag(kind, LEVEL_SCALE_1 << step)));
        // The keys are chosen only as this comparison walks the sequence, in button order. The
        // last one is therefore still set when the next line asks for the maximum.
        Assert.Equal(levels, keys.Where(key => key > 0).Select(Choose));
        Assert.True(IsMaxChosen());

        // Sets the key for all three kinds but reads only the step of the kind under test.
        uint Choose(int key)
        {
            LevelUp.SetLevelFlagForHeroes(key);
            LevelUp.SetLevelFlagForAncients(key);
            LevelUp.SetLevelFlagForOutsiders(key);
            return kind == HERO_FLAG ? LevelUp.GetHeroLevelIncrement()
                : kind == ANCIENT_FLAG ? LevelUp.GetAncientLevelIncrement()
                : LevelUp.GetOutsiderLevelIncrement();
        }

        bool IsMaxChosen() => kind == HERO_FLAG ? LevelUp.IsHeroMaxLevelToggled()
            : kind == ANCIENT_FLAG ? LevelUp.IsAncientMaxLevelToggled()
            : LevelUp.IsOutsiderMaxLevelToggled();
    }

    [Fact]
    public void Only_a_new_step_is_announced()
    {
        Play(new());
        int changes = 0;
        GameEvents.HeroLevelScalingChanged += () => changes++;
        LevelUp.SetLevelFlagForHeroes(LEVEL_KEY_Z);
        LevelUp.SetLevelFlagForHeroes(LEVEL_KEY_Z);
        Assert.Equal((1, 3u), (changes, LevelUp.GetCurrentHeroLevelUpType()));
    }

    [Theory]
    [InlineData(DisplayKind.Desktop, 25)]
    [InlineData(DisplayKind.Phone, 10)]
    public void Autoclickers_have_a_step_of_their_own_on_the_desktop(DisplayKind display, long levels)
    {
        Machine.Display = display;
        Play(new());
        Controllers.goldController.SetGold(new BigNumber("1e100"));
        // The two steps differ, 10 for the player and 25 for the autoclicker, so the level reached
        // shows which was used. The phone goes by the player's step.
        LevelUp.SetLevelFlagForHeroes(LEVEL_KEY_SHIFT);
        LevelUp.SetAutoclickerLevelFlagForHeroes(LEVEL_KEY_Z);
        Assert.True(LevelUp.LevelHeroInBackground(2));
        Assert.Equal(levels, Hero.level);
    }

    // Each level costs as much as its number.
    [Theory]
    [InlineData("500", "9800", "50884800", "9600")]
    [InlineData("500", "9800", "1e9", "9800")]
    [InlineData("500", "9800", "500", "0")]
    [InlineData("500", "9800", "501", "1")]
    [InlineData("0", "5", "3", "2")]
    [InlineData("1", "1e30", "1e40", "1.4142e20")]
    [InlineData("3e12", "1e7", "1e30", "1e7")]
    [InlineData("1e30", "5", "1e70", "0")]
    [InlineData("150000", "10000", "762502500", "4993")]
    [InlineData("150000", "10000", "1500055", "10")]
    [InlineData("150000", "10000", "1500054", "0")]
    [InlineData("150000", "5", "1500054", "5")]
    public void The_most_ancient_levels_for_a_balance_are_found(string level, string wanted, string balance, string expected)
    {
        var from = new BigNumber(level);
        int questions = 0;
        // From 150000, ten levels cost 150001 + ... + 150010 = 1500055. With one less and 10000
        // wanted the search answers 0, though nine would fit; with 5 wanted it answers 5.
        var search = new AncientLevelSearch(from, new BigNumber(balance), GetCostUpTo);
        var found = search.FindAffordableLevels(new BigNumber(wanted));

        // Zero is compared directly, as the ratio below would divide by it. The ratio is rounded
        // to three decimals, so large answers may be slightly off: 762502500 pays for exactly 5000
        // levels, yet about 4993 is expected.
        if (expected == "0")
            Assert.Equal(0, found);
        else
            Assert.Equal(1, (found / new BigNumber(expected)).ToDouble(), 3);
        // However rough the answer, it must never cost more than the balance.
        Assert.True(found == 0 || GetCostUpTo(from + found) <= new BigNumber(balance));

        BigNumber GetCostUpTo(BigNumber target)
        {
            // Throwing from within the cost function is what stops a search that would go on
            // forever.
            Assert.True(++questions < 500, "The search doesn't end.");
            // Sums the level numbers after from up to target: from 0 to 2 costs (2 * 3 - 0) / 2 =
            // 3.
            return (target * (target + 1) - from * (from + 1)) / 2;
        }
    }
}
