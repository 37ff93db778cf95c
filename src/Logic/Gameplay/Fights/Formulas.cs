using Logic.Core;
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>
/// The game's balance: what monsters and heroes are worth at a level. The content names the formula of each record.
/// Where a constant is a float, its rounding is part of the curve.
/// </summary>
public static partial class Formulas
{
    public static BigNumber ProcessMonsterFormula(string? formulaName, MonsterModel monster) => formulaName switch
    {
        "monsterLifeFormula1" => MonsterLifeFormula1(monster),
        "monsterGoldFormula1" => MonsterGoldFormula1(monster, false),
        _ => 0,
    };

    /// <param name="level">0 for the hero's own.</param>
    /// <param name="numLevels">For a cost: the level to reach.</param>
    public static BigNumber ProcessHeroFormula(string? formulaName, HeroModel hero, long level, long numLevels)
    {
        if (level == 0)
            level = hero.level;
        return formulaName switch
        {
            "heroCostFormula1" => HeroCostFormula1(hero, level, numLevels),
            "heroAttackFormula1" => HeroAttackFormula1(hero, level),
            "heroClickDamageFormula1" => GetHeroClickDamageFormula1(hero, level),
            "heroGoldPerSecondFormula1" or "heroGoldPerSecondFormula" => GetGoldPerSecond(hero, level),
            _ => 0,
        };
    }

    public static int GetTimelapseHoursDuration(string itemId) => itemId switch
    {
        "timelapse8" => 8,
        "timelapse24" => 24,
        "timelapse48" => 48,
        "timelapse168" => 168,
        _ => 0,
    };
}
