using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Balance.LongRoad;

/// <summary>What a run's gold makes of the heroes: the last few share it, and every upgrade in reach is bought.</summary>
internal sealed class HeroTeam
{
    /// <summary>Heroes further back than this no longer matter.</summary>
    private const int HeroesThatCount = 8;

    /// <summary>The gold is spread over several heroes and their upgrades: each gets about a third of it.</summary>
    private const double Share = -0.5;

    private readonly Hero[] _heroes = [.. StaticData.GetAllData<HeroData>().Skip(1).Select(data => new Hero(data.id))];

    /// <summary>Before souls and everything that comes from them.</summary>
    public Strength GetStrength(double gold)
    {
        double damage = Logs.Nothing;
        double everyone = 0;
        double goldFound = 0;
        int hired = 0;
        while (hired < _heroes.Length && _heroes[hired].Cost <= gold)
            hired++;
        for (int i = 0; i < hired; i++)
        {
            var hero = _heroes[i];
            long level = hero.GetLevel(gold + Share);
            double own = i >= hired - HeroesThatCount ? hero.GetDamage(level) : Logs.Nothing;
            foreach (var upgrade in hero.Upgrades)
            {
                if (upgrade.Level > level || upgrade.Cost > gold)
                    continue;
                own += upgrade.Own;
                everyone += upgrade.Everyone;
                goldFound += upgrade.Gold;
            }
            damage = Logs.Add(damage, own);
        }
        return new Strength(damage + everyone, goldFound, hired + 1);
    }

    /// <param name="Damage">Each second.</param>
    /// <param name="Gold">The factor on gold found.</param>
    /// <param name="Newest">The last hero in reach.</param>
    public readonly record struct Strength(double Damage, double Gold, int Newest);

    private sealed record Upgrade(long Level, double Cost, double Own, double Everyone, double Gold);

    private sealed class Hero
    {
        private readonly HeroModel _model;
        private readonly double _attack;
        private readonly double _growth;

        public Hero(uint id)
        {
            _model = Controllers.heroesController.GetHero(id);
            _attack = Logs.Of(Controllers.heroesController.GetBaseAttack(_model));
            Cost = Logs.Of(Controllers.heroesController.GetBaseCost(_model));
            _growth = Logs.Of(Formulas.HeroCostFormula1(_model, 1001, 1002)) - Logs.Of(Formulas.HeroCostFormula1(_model, 1000, 1001));
            Upgrades = [.. Controllers.upgradesController.GetUpgradesForHeroWithID(id).Select(Read)];
        }

        public double Cost { get; }
        public Upgrade[] Upgrades { get; }

        /// <summary>The level that the gold pays for.</summary>
        public long GetLevel(double gold)
        {
            double priceOfFirst = Cost - Math.Log10(Math.Pow(10, _growth) - 1);
            return (long)(Logs.Add(0, gold - priceOfFirst) / _growth);
        }

        public double GetDamage(long level)
        {
            _model.level = level;
            Controllers.heroesController.RecalculateDamageMultiplier(_model);
            return _attack + Math.Log10(Math.Max(level, 1)) + Logs.Of(_model.damageMultiplier);
        }

        private static Upgrade Read(UpgradeData data)
        {
            double factor = data.upgradeFunction is "upgradeHeroPercent" or "upgradeEveryonePercent" or "upgradeGoldFoundPercent"
                ? Logs.OfIncrease(new BigNumber(data.upgradeParams.Split(',')[^1]))
                : 0;
            return new Upgrade(
                data.heroLevelRequired,
                Logs.Of(Controllers.upgradesController.GetCost(data)),
                data.upgradeFunction == "upgradeHeroPercent" ? factor : 0,
                data.upgradeFunction == "upgradeEveryonePercent" ? factor : 0,
                data.upgradeFunction == "upgradeGoldFoundPercent" ? factor : 0);
        }
    }
}
