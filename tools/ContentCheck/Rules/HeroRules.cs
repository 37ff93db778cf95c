/*
 * Checks the number of heroes, then walks through them in table order and compares each with its
 * position and with the price of the one before. The order matters: ids must run from 1 without
 * gaps and prices must rise. The formula names are fixed, so a hero differs by its base values,
 * not by its formulas.
 */
using Logic.Content;
using Logic.Core;

namespace ContentCheck.Rules;

internal static class HeroRules
{
    private const string Table = "heroes";

    // The code has rules for each of the first heroes.
    private const int LeastHeroes = 54;
    private const int MostHeroes = 256;

    public static void Check(Findings findings)
    {
        var heroes = StaticData.GetAllData<HeroData>();
        findings.Require(heroes.Length is >= LeastHeroes and <= MostHeroes, "StaticData/heroes.json",
            $"there are {heroes.Length} heroes; the game needs {LeastHeroes} to {MostHeroes}.");

        // Starting from 0 makes the first hero cost something too.
        BigNumber priceBefore = 0;
        for (int i = 0; i < heroes.Length; i++)
        {
            var hero = heroes[i];
            void Require(bool isRight, string advice) => findings.Require(isRight, Table, hero.id, advice);

            Require(hero.id == i + 1, $"heroes are numbered without gaps; this one should be {i + 1}.");
            Require(hero.name.Length > 0 && hero.description.Length > 0, "name and description must not be empty.");
            BigNumber price = new(hero.baseCost);
            Require(price > priceBefore, $"baseCost {hero.baseCost} must be above that of the hero before.");
            // Taken over even after a fault: with prices 5, 3, 4 only the second hero is reported,
            // as 4 is above 3.
            priceBefore = price;

            bool clicks = new BigNumber(hero.baseClickDamage) > 0;
            // Works both ways: hero 1 without click damage is a fault, as is another hero with it.
            Require(clicks == (hero.id == 1), "hero 1, and no other, has a baseClickDamage above 0.");
            Require(hero.costFormula == "heroCostFormula1", "costFormula must be heroCostFormula1, or the hero is free.");
            Require(hero.attackFormula == "heroAttackFormula1", "attackFormula must be heroAttackFormula1, or the hero is harmless.");
            Require(hero.clickDamageFormula == "heroClickDamageFormula1", "clickDamageFormula must be heroClickDamageFormula1.");
            Require(hero.goldPerSecondFormula == "heroGoldPerSecondFormula1", "goldPerSecondFormula must be heroGoldPerSecondFormula1.");
            Require(double.TryParse(hero.baseGoldPerSecond, out _), "baseGoldPerSecond must be a number.");
        }
    }
}
