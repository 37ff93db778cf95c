using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>
/// Keeps the last prices asked for: lists and autoclickers ask for the same ones again and again until they can pay.
/// </summary>
internal sealed class HeroPriceCache(int heroCount)
{
    private record struct Price(long FromLevel, long ToLevel, BigNumber Discount, BigNumber Gold);

    private readonly Price[] _nextLevels = new Price[heroCount];
    private readonly Price[] _manyLevels = new Price[heroCount];

    public BigNumber Get(HeroModel hero, long targetLevel)
    {
        if (hero.id >= heroCount)
            return Formulas.HeroCostFormula1(hero, hero.level, targetLevel);

        ref var price = ref (targetLevel == hero.level + 1 ? _nextLevels : _manyLevels)[hero.id];
        var discount = Controllers.ancientsController.GetHeroLevelCostPercent();
        if (price.ToLevel != targetLevel || price.FromLevel != hero.level || price.Discount != discount)
        {
            var gold = Formulas.HeroCostFormula1(hero, hero.level, targetLevel);
            price = new(hero.level, targetLevel, discount, gold);
        }
        return price.Gold;
    }
}
