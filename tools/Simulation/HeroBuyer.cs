using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;
using Logic.Progression;

namespace Simulation;

/// <summary>Spends gold on every upgrade, then on the hero levels that add most damage for their price.</summary>
internal sealed class HeroBuyer(double clicksPerSecond)
{
    // Damage jumps there.
    private const int LevelsBetweenMarks = 25;

    public List<string> Purchases { get; } = [];

    public void Buy()
    {
        UpgradesController upgrades = Controllers.upgradesController;
        HeroesController heroes = Controllers.heroesController;
        long upgradesBefore = Controllers.userDataController.GetTotalUpgrades();
        upgrades.BuyAllAvailableUpgrades();
        long bought = Controllers.userDataController.GetTotalUpgrades() - upgradesBefore;
        if (bought > 0)
            Purchases.Add($"{bought} upgrades");

        while (ChooseLevels() is (HeroModel hero, long level))
        {
            if (!heroes.LevelUpHero(hero, (uint)(level - hero.level)))
                return;
            Purchases.Add($"{heroes.GetHeroName(hero)} {level}");
        }
    }

    private (HeroModel, long)? ChooseLevels()
    {
        HeroesController heroes = Controllers.heroesController;
        BigNumber gold = Controllers.goldController.GetCurrentGold();
        (HeroModel, long)? best = null;
        BigNumber bestValue = 0;
        foreach (HeroModel hero in heroes.GetHeroes().Values)
        {
            Consider(hero, hero.level + 1, 1);
            long mark = (hero.level / LevelsBetweenMarks + 1) * LevelsBetweenMarks;
            Consider(hero, mark, heroes.GetNextMultiplierForHeroLevel(hero, mark));
        }
        return best;

        void Consider(HeroModel hero, long level, float jump)
        {
            BigNumber price = heroes.GetCostUpToLevel(hero, level);
            if (price > gold)
                return;
            BigNumber value = (GetDamage(hero, level) * Math.Max(jump, 1) - GetDamage(hero, hero.level)) / price;
            if (value <= bestValue)
                return;
            bestValue = value;
            best = (hero, level);
        }
    }

    private BigNumber GetDamage(HeroModel hero, long level) =>
        Formulas.HeroAttackFormula1(hero, level) + Formulas.GetHeroClickDamageFormula1(hero, level) * clicksPerSecond;
}
