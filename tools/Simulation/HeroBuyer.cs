using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Simulation;

/// <summary>Spends gold on every upgrade, then on the hero levels that add most damage for their price.</summary>
internal sealed class HeroBuyer(double clicksPerSecond)
{
    // Damage jumps at these levels.
    private const int FirstMark = 200;
    private const int LevelsBetweenMarks = 25;

    private const int SecondsWorthWaiting = 30;

    /// <summary>Heroes further back than this matter no longer.</summary>
    private const int HeroesThatCount = 15;

    /// <summary>What costs less than this share of the gold is bought by the dozen.</summary>
    private const double Cheap = 0.02;

    /// <summary>The levels bought by hero name since the last <see cref="TakePurchases"/>.</summary>
    private readonly Dictionary<string, long> _levels = [];
    private long _upgrades;

    /// <summary>What one level of each hero does, by id, as long as nothing changes it.</summary>
    private readonly Dictionary<uint, BigNumber> _damagePerLevel = [];

    public void Buy()
    {
        _damagePerLevel.Clear();
        long upgradesBefore = Controllers.userDataController.GetTotalUpgrades();
        Controllers.upgradesController.BuyAllAvailableUpgrades();
        _upgrades += Controllers.userDataController.GetTotalUpgrades() - upgradesBefore;

        BuyWayOut();
        var heroes = Controllers.heroesController;
        while (ChooseLevel() is (HeroModel hero, long level))
        {
            long levels = level - hero.level;
            var cheap = Controllers.goldController.GetCurrentGold() * Cheap;
            while (heroes.GetCostUpToLevel(hero, hero.level + levels * 2) < cheap)
                levels *= 2;
            if (!heroes.LevelUpHero(hero, (uint)levels))
                return;
            _damagePerLevel.Remove(hero.id);
            string name = heroes.GetHeroName(hero);
            _levels[name] = _levels.GetValueOrDefault(name) + levels;
        }
    }

    /// <summary>The hero who sells ascensions is too weak to be hired for anything else later on.</summary>
    private static void BuyWayOut()
    {
        var ascension = StaticData.GetData<UpgradeData>(UpgradeData.ASCENSION_ID)!;
        var seller = Controllers.heroesController.GetHero(ascension.heroId);
        if (seller.level < ascension.heroLevelRequired
            && Controllers.heroesController.GetCostUpToLevel(seller, ascension.heroLevelRequired) < Controllers.goldController.GetCurrentGold() * Cheap)
        {
            Controllers.heroesController.LevelUpHero(seller, (uint)(ascension.heroLevelRequired - seller.level));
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

    /// <summary>The chosen level may cost a little more than there is: then it is worth waiting for.</summary>
    private (HeroModel, long)? ChooseLevel()
    {
        var heroes = Controllers.heroesController;
        var limit = Controllers.goldController.GetCurrentGold()
            + Controllers.goldController.GetGoldInLastMinute() * (SecondsWorthWaiting / 60.0);
        uint last = 1;
        while (heroes.HasHeroWithId(last + 1) && heroes.GetBaseCost(heroes.GetHero(last + 1)) <= limit)
            last++;

        (HeroModel, long)? best = null;
        BigNumber bestValue = 0;
        for (uint id = last > HeroesThatCount ? last - HeroesThatCount : 1; id <= last; id++)
        {
            var hero = heroes.GetHero(id);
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
            var value = GetDamagePerLevel(hero) * ((double)level * jump - hero.level) / price;
            if (value > bestValue)
            {
                bestValue = value;
                best = (hero, level);
            }
            return true;
        }
    }

    private BigNumber GetDamagePerLevel(HeroModel hero)
    {
        if (!_damagePerLevel.TryGetValue(hero.id, out var damage))
        {
            damage = Formulas.HeroAttackFormula1(hero, 1) + Formulas.GetHeroClickDamageFormula1(hero, 1) * clicksPerSecond;
            _damagePerLevel[hero.id] = damage;
        }
        return damage;
    }
}
