using Logic.Core;
using Logic.Persistence;

namespace Logic.Gameplay;

public static class Formulas
{
    public static BigNumber MonsterLifeFormula1(MonsterModel monster) => throw new NotImplementedException();
    public static BigNumber MonsterGoldFormula1(MonsterModel monster, bool ignoreGoldBonus) => throw new NotImplementedException();
}
