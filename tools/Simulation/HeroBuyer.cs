using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Simulation;

/// <summary>Spends gold on every upgrade, then on the hero levels that add most damage for their price.</summary>
internal sealed class HeroBuyer(double clicksPerSecond)
{
    // Damage jumps at these levels.
    private const int FirstMark = 200;
    private const int LevelsBetweenMarks = 25;

    private const int SecondsWorthWaiting = 30;

    /// <summary>The levels bought by hero name since the last <see cref="TakePurchases"/>.</summary>
    private readonly Dictionary<string, long> _levels = [];
    private long _upgrades;

    public void Buy()
    {
        long upgradesBefore = Controllers.userDataController.GetTotalUpgrades();
        Controllers.upgradesController.BuyAllAvailableUpgrades();
        _upgrades += Controllers.userDataController.GetTotalUpgrades() - upgradesBefore;

        var heroes = Controllers.heroesController;
        while (ChooseLevel() is (HeroModel hero, long level))
        {
            long levels = level - hero.level;
            if (!heroes.LevelUpHero(hero, (uint)levels))
                return;
            string name = heroes.GetHeroName(hero);
            _levels[name] = _levels.GetValueOrDefault(name) + levels;
        }
    }

    public string TakePurchases()
    {
        string text = string.Join(", ", _levels.Select(hero => $"{hero.Key} +{hero.Value}"));
        if (_upgrades > 0)
            text += $"{(text.Length > 0 ? ", " : "")}{_upgrades} upgrades";
        _levels.Clear();
        _upgrades = 0;
        return text;
    }

    /// <summary>It may cost a little more than there is: then it is worth waiting for.</summary>
    private (HeroModel, long)? ChooseLevel()
    {
        var heroes = Controllers.heroesController;
        var limit = Controllers.goldController.GetCurrentGold()
            + Controllers.goldController.GetGoldInLastMinute() * (SecondsWorthWaiting / 60.0);
        (HeroModel, long)? best = null;
        BigNumber bestValue = 0;
        foreach (var hero in heroes.GetHeroes().Values)
        {
            if (!Consider(hero, hero.level + 1, 1))
                continue;
            long mark = (hero.level / LevelsBetweenMarks + 1) * LevelsBetweenMarks;
            if (mark >= FirstMark)
                Consider(hero, mark, heroes.GetNextMultiplierForHeroLevel(hero, mark));
        }
        return best;

        bool Consider(HeroModel hero, long level, float jump)
        {
            var price = heroes.GetCostUpToLevel(hero, level);
            if (price > limit)
                return false;
            var value = (GetDamage(hero, level) * jump - GetDamage(hero, hero.level)) / price;
            if (value > bestValue)
            {
                bestValue = value;
                best = (hero, level);
            }
            return true;
        }
    }

    private BigNumber GetDamage(HeroModel hero, long level) =>
        Formulas.HeroAttackFormula1(hero, level) + Formulas.GetHeroClickDamageFormula1(hero, level) * clicksPerSecond;
}
