/*
 * Declares static entry points for monster and hero formulas and for timelapse durations. Each
 * throws NotImplementedException when called, whatever its arguments, except GetGoldPerSecond. No
 * state is read or changed.
 */
using Logic.Core;
using Logic.Persistence;

namespace Logic.Gameplay;

public static partial class Formulas
{
    public static BigNumber ProcessMonsterFormula(string? formulaName, MonsterModel monster) => throw new NotImplementedException();
    public static BigNumber MonsterLifeFormula1(MonsterModel monster) => throw new NotImplementedException();
    public static BigNumber OldMonsterLifeFormula1(MonsterModel monster) => throw new NotImplementedException();
    public static BigNumber MonsterGoldFormula1(MonsterModel monster, bool ignoreGoldBonus) => throw new NotImplementedException();
    public static BigNumber ProcessHeroFormula(string? formulaName, HeroModel hero, long level, long numLevels) => throw new NotImplementedException();
    public static BigNumber HeroCostFormula1(HeroModel hero, long level, long numLevels) => throw new NotImplementedException();
    public static BigNumber HeroAttackFormula1(HeroModel hero, long level) => throw new NotImplementedException();
    public static BigNumber GetHeroClickDamageFormula1(HeroModel hero, long level) => throw new NotImplementedException();
    /// <summary>
    /// Returns 0 without looking at the hero or the level, so a null hero is no problem here.
    /// </summary>
    public static BigNumber GetGoldPerSecond(HeroModel hero, long level) => 0;
    public static int GetTimelapseHoursDuration(string itemId) => throw new NotImplementedException();
}
