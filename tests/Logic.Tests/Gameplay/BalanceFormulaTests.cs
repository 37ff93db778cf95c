/*
 * Checks the formulas for the life and gold of monsters and for the price of hero levels against
 * fixed values. Many results lie far beyond the range of a double, so they are given as text and
 * compared with AssertNear. The constructor loads the static data, sets the hero prices and starts
 * the simulation before any formula is used, and the tests then change only the save or the model
 * they pass in.
 */
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Tests.Gameplay;

/// <summary>The expected values were worked out with forty digits.</summary>
public sealed class BalanceFormulaTests : PlayedGameTest
{
    public BalanceFormulaTests()
    {
        Game.LoadStaticData();
        HeroPrices.Set();
        Simulation.Start();
    }

    /// <summary>
    /// Neighbouring levels show how fast the curve rises at a point: from 140 to 141 life grows by
    /// a factor of about 1.145, but from 200000 to 200001 by about 1.55. Gold grows by 1.15 at both
    /// places. Level 1 gives the smallest values, 10 life and 1 gold.
    /// </summary>
    [Theory]
    [InlineData(1, false, "10", "1")]
    [InlineData(2, false, "26", "2")]
    [InlineData(5, true, "978", "71")]
    [InlineData(50, false, "21195934351", "6695575218")]
    [InlineData(140, false, "2.85827617024e27", "4.71745303103e28")]
    [InlineData(141, false, "3.27272616040e27", "5.42507098568e28")]
    [InlineData(499, false, "3.69208174510e48", "2.91227426031e50")]
    [InlineData(500, false, "4.22743352772e48", "3.34911539935e50")]
    [InlineData(501, false, "4.84463893968e48", "3.85148270925e50")]
    [InlineData(1000, true, "1.78568874454e79", "8.07744579135e81")]
    [InlineData(1234, false, "1.43290637756e92", "1.19438662574e95")]
    [InlineData(50000, false, "1.53760878552e3872", "1.16957375950e3055")]
    [InlineData(200000, false, "8.01757945695e25408", "5.54728728238e12159")]
    [InlineData(200001, false, "1.24e25409", "6.37938037473e12159")]
    [InlineData(250000, true, "4.47610781573e34857", "9.08484732060e15196")]
    public void Monsters_grow_with_their_level(int level, bool isBoss, string life, string gold)
    {
        var monster = new MonsterModel { id = 1, level = level, isBoss = isBoss };
        AssertNear(life, Formulas.MonsterLifeFormula1(monster));
        AssertNear(gold, Formulas.MonsterGoldFormula1(monster, false));
    }

    [Fact]
    public void Whoever_was_far_along_keeps_the_old_curve()
    {
        var monster = new MonsterModel { id = 1, level = 1234 };
        // With zone 501 finished and no transcendence, the same monster has about 4168 times the
        // life that the table above gives for level 1234. Transcendence brings back the value from
        // the table.
        Save.highestFinishedZonePersist = 501;
        AssertNear("5.97193312869e95", Formulas.MonsterLifeFormula1(monster));
        Save.transcendent = true;
        AssertNear("1.43290637756e92", Formulas.MonsterLifeFormula1(monster));
    }

    [Fact]
    public void Chests_and_advertisements_multiply_gold()
    {
        var monster = new MonsterModel { id = 1, level = 50 };
        // The plain amount has to be taken before the bonus starts, because the bonus would
        // otherwise be in both sides of the comparison.
        var plain = Formulas.MonsterGoldFormula1(monster, false);
        Controllers.goldController.StartAdBonus();
        monster.id = 86;
        // The factor of 20 is the product of both effects, the chest with id 86 and the running
        // bonus. Neither is checked alone.
        AssertNear((plain * 20).ToString(), Formulas.MonsterGoldFormula1(monster, false));
    }

    /// <summary>
    /// The cost covers the levels after the first number up to and including the second. From 99 to
    /// 100 is a single level and costs 40547, a part of the 619083 for the first hundred levels of
    /// that hero.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 1, "5")]
    [InlineData(1, 0, 10, "138")]
    [InlineData(1, 10, 16, "249")]
    [InlineData(1, 16, 17, "59")]
    [InlineData(1, 0, 1000, "6.91368583489e31")]
    [InlineData(1, 14, 20000, "1.35358539531e590")]
    [InlineData(1, 5000, 5100, "2.05445843286e152")]
    [InlineData(2, 0, 1, "50")]
    [InlineData(2, 0, 100, "619083")]
    [InlineData(2, 99, 100, "40547")]
    [InlineData(2, 100000, 100010, "1.64867453855e2941")]
    [InlineData(51, 0, 2, "2.22e13000")]
    public void Hero_levels_get_dearer(uint hero, long from, long to, string cost) =>
        AssertNear(cost, Formulas.HeroCostFormula1(new HeroModel { id = hero, uid = hero }, from, to));

    [Fact]
    public void Unknown_formulas_are_worth_nothing()
    {
        // Even the name of the C# method is no key for this lookup. Names it does not know give 0
        // instead of an exception, so a wrong name in the data shows up as a worthless result.
        Assert.Equal(0, Formulas.ProcessMonsterFormula("MonsterLifeFormula1", new MonsterModel { id = 1, level = 9 }));
        Assert.Equal(0, Formulas.ProcessHeroFormula("", new HeroModel { id = 2, level = 9 }, 0, 1));
    }
}
