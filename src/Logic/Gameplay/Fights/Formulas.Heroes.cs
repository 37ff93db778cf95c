/*
 * Works out what a hero's levels cost and what damage they bring, from content values multiplied
 * by the player's current bonuses. Costs are geometric sums over a range of levels, with a cheaper
 * start for the clicking hero. The damage formulas share the two soul factors at the end, which
 * ask their controllers anew on each call.
 */
using Logic.Core;
using Logic.Progression;
using Logic.Saves;

namespace Logic.Gameplay;

public static partial class Formulas
{
    private const uint LastHeroOfModestGrowth = 50;

    /// <summary>Up to this one the clicking hero's levels are cheaper: the first costs a quarter of the full price.</summary>
    private const int ClickingHeroFullPriceLevel = 15;

    /// <summary>From here on a double cannot hold the price.</summary>
    private const int HugeLevel = 10_000;

    /// <returns>The gold for the levels from <paramref name="level"/> up to <paramref name="numLevels"/>.</returns>
    public static BigNumber HeroCostFormula1(HeroModel hero, long level, long numLevels)
    {
        // A level of 0 stands for the hero's own, for callers that skip ProcessHeroFormula.
        if (level == 0)
            level = hero.level;
        double growth = hero.id <= LastHeroOfModestGrowth ? 1.07 : 1.22;
        // A cost percent of 25 gives a factor of 0.75.
        double discount = (1 - Controllers.ancientsController.GetHeroLevelCostPercent() * 0.01).ToDouble();

        if (hero.id != HeroRecord.ClickingHero)
            return (Controllers.heroesController.GetBaseCost(hero) * SumOfPowers(growth, level, numLevels) * discount).Floor();
        // Level 15 itself falls through to the code below, where the loop adds nothing and the
        // full-price sum starts at 15.
        if (level > ClickingHeroFullPriceLevel)
            return (discount * 20 * SumOfPowers(growth, level, numLevels)).Floor();

        // Below level 15 the price factor is level + 5 instead of 20. From level 1 to 3, with
        // growth 1.07 and no discount: 1.07 * 6 + 1.1449 * 7 = 14.43, floored to 14.
        BigNumber cost = 0;
        for (long next = level; next < Math.Min(numLevels, ClickingHeroFullPriceLevel); next++)
            cost += discount * (Math.Pow(growth, next) * (next + 5));
        // Both branches add the same sum from level 15 on; only the larger one raises the powers
        // as BigNumber, so that they cannot overflow.
        if (numLevels > HugeLevel)
            cost += discount * 20 * SumOfPowers(growth, ClickingHeroFullPriceLevel, numLevels);
        else if (numLevels > ClickingHeroFullPriceLevel)
            cost += discount * ((Math.Pow(growth, numLevels) - Math.Pow(growth, ClickingHeroFullPriceLevel)) / (growth - 1) * 20);
        return cost.Floor();
    }

    /// <summary>growth^from + ... + growth^(to - 1)</summary>
    private static BigNumber SumOfPowers(BigNumber growth, long from, long to) =>
        (growth.Pow(to) - growth.Pow(from)) / (growth - 1);

    /// <returns>Damage per second.</returns>
    public static BigNumber HeroAttackFormula1(HeroModel hero, long level) => level == 0
        ? 0
        : Controllers.heroesController.GetBaseAttack(hero)
            * level
            * hero.damageMultiplier
            * Controllers.userDataController.GetAllDpsMultiplier()
            * HeroSoulFactor
            * AncientSoulFactor
            * Controllers.heroesController.GetEpicBonus(hero)
            * Controllers.userDataController.GetRubyDamageMultiple();

    /// <summary>
    /// Click damage takes the click multiplier on top of the one for all damage, but neither the
    /// epic bonus nor the ruby multiple.
    /// </summary>
    public static BigNumber GetHeroClickDamageFormula1(HeroModel hero, long level) => level == 0
        ? 0
        : Controllers.heroesController.GetBaseClickDamage(hero)
            * level
            * hero.damageMultiplier
            * Controllers.userDataController.GetClickMultiplier()
            * Controllers.userDataController.GetAllDpsMultiplier()
            * HeroSoulFactor
            * AncientSoulFactor;

    /// <summary>Always 0: no hero brings gold by being there.</summary>
    public static BigNumber GetGoldPerSecond(HeroModel hero, long level) => 0;

    private static BigNumber HeroSoulFactor =>
        Controllers.heroSoulsController.GetHeroSoulWorldDamageBonus().PercentIncreaseToMultiplier();

    private static BigNumber AncientSoulFactor =>
        Controllers.outsidersController.GetAncientSoulDamageBonus().PercentIncreaseToMultiplier();
}
