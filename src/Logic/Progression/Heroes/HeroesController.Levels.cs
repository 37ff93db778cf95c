using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>Buying levels, and the marks at which damage jumps.</summary>
public sealed partial class HeroesController
{
    private const long FirstMark = 200;
    private const int LevelsBetweenMarks = 25;
    private const int LevelsBetweenGreatMarks = 1000;
    private const int GreatMarks = 8;

    // Heroes 27 to 45 jump higher at these marks.
    private const long LevelBeforeHighMarks = 500;
    private const int HighMarks = 9;
    private const float HighMarkFactor = 5;

    public BigNumber GetBaseCost(HeroModel hero) => FindRecord(hero.id) is { } record ? record.BaseCost : 0;

    /// <summary>The gold for the next level.</summary>
    public BigNumber GetCurrentCost(HeroModel hero) => GetCostUpToLevel(hero, hero.level + 1);

    /// <summary>The gold for all levels from the current one.</summary>
    public BigNumber GetCostUpToLevel(HeroModel hero, long targetLevel) => _prices.Get(hero, targetLevel);

    public bool CanAfford(HeroModel hero) => CanAffordLevel(hero, hero.level + 1);

    public bool CanAffordLevel(HeroModel hero, long targetLevel) =>
        GetCostUpToLevel(hero, targetLevel) <= Controllers.goldController.GetCurrentGold();

    /// <returns>False, and nothing is bought, when the gold doesn't cover all levels.</returns>
    public bool LevelUpHero(HeroModel hero, uint amount)
    {
        if (!Controllers.goldController.DeductGold(GetCostUpToLevel(hero, hero.level + amount)))
            return false;
        AddLevel(hero, amount);
        return true;
    }

    private void AddLevel(HeroModel hero, uint amount)
    {
        long before = hero.level;
        hero.level += amount;
        RecalculateDamageMultiplier(hero);
        Controllers.userDataController.AddHeroLevels(amount);
        HeroEvents.HeroLeveledUp(hero, before, hero.level);
        Controllers.achievementsController.CheckAchievements(AchievementFlags.HEROES);
    }

    /// <summary>Works out anew what upgrades and level marks make of the hero's damage.</summary>
    public void RecalculateDamageMultiplier(HeroModel hero)
    {
        hero.damageMultiplier = hero.upgradeDamageMultiplier * GetMarksFactor(hero);
        Controllers.attributes.Recalculate(hero);
    }

    private BigNumber GetMarksFactor(HeroModel hero)
    {
        if (hero.level < FirstMark)
            return 1;

        int greatMarks = Math.Min(CountMarks(hero.level, LevelsBetweenGreatMarks), GreatMarks);
        int highMarks = HasHighMarks(hero)
            ? Math.Clamp(CountMarks(hero.level - LevelBeforeHighMarks, LevelsBetweenMarks), 0, HighMarks)
            : 0;
        int marksBeforeFirst = (int)FirstMark / LevelsBetweenMarks - 1;
        int marks = CountMarks(hero.level, LevelsBetweenMarks) - marksBeforeFirst - greatMarks - highMarks;

        return new BigNumber(HighMarkFactor).Pow(highMarks)
            * new BigNumber(GetMultiplierFor1000Levels(hero)).Pow(greatMarks)
            * new BigNumber(GetMultiplierFor25Levels(hero)).Pow(marks);
    }

    /// <summary>Counts in single precision, which matters beyond level 16 million.</summary>
    private static int CountMarks(long level, int distance) => (int)MathF.Floor((float)level / distance);

    private static bool HasHighMarks(HeroModel hero) => hero.id is >= 27 and <= 45;

    /// <summary>How many times stronger the hero gets at each multiple of 25 levels, from 200 on.</summary>
    public float GetMultiplierFor25Levels(HeroModel hero) => hero.id switch
    {
        1 => 1,
        >= 2 and <= 45 => 4,
        >= 46 and <= 50 => 4.5f,
        _ => 1000,
    };

    /// <summary>How many times stronger the hero gets at each of the first eight multiples of 1000 levels.</summary>
    public float GetMultiplierFor1000Levels(HeroModel hero) => hero.id switch
    {
        1 => 1,
        >= 2 and <= 45 => 10,
        >= 46 and <= 50 => 4.5f,
        _ => 1000,
    };

    /// <summary>How many times stronger the hero gets by reaching the mark at this level.</summary>
    public float GetNextMultiplierForHeroLevel(HeroModel hero, long targetLevel)
    {
        if (targetLevel % LevelsBetweenGreatMarks == 0 && targetLevel <= GreatMarks * LevelsBetweenGreatMarks)
            return GetMultiplierFor1000Levels(hero);
        return HasHighMarks(hero)
            && targetLevel is > LevelBeforeHighMarks and <= LevelBeforeHighMarks + HighMarks * LevelsBetweenMarks
                ? HighMarkFactor
                : GetMultiplierFor25Levels(hero);
    }
}
