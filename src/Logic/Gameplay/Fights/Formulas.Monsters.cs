/*
 * Turns a monster's level into its life and its gold. Life follows one of four stretches of a
 * curve, split at levels 140, 500 and 200,000, unless the player's data asks for the old formula.
 * Gold starts from the old formula in either case. The third stretch builds on a static list of
 * life values that grows on demand, and both life formulas scale bosses through the same helper.
 */
using Logic.Core;

namespace Logic.Gameplay;

public static partial class Formulas
{
    private const int levelWhereScaleChanges = 140;
    private const int LastLevelOfCurve = 200_000;
    private const int LevelsPerSegment = 500;
    private const float earlyBase = 1.55f;
    private const float lateBase = 1.145f;
    private const float increasePerFiveHundredLevels = 0.001f;

    private static readonly BigNumber healthAt200k = new("1.240e25409");

    /// <summary>
    /// Life at level 140 for a base life of 10, without the flat part; the later stretches start
    /// from it.
    /// </summary>
    private static readonly BigNumber _lifeWhereScaleChanges =
        new BigNumber(earlyBase).Pow(levelWhereScaleChanges - 1) * 10;

    /// <summary>The life at level 500, 1000, 1500 ..., as far as anybody has asked.</summary>
    private static readonly List<BigNumber> _cachedMonsterLife =
        [new BigNumber(lateBase).Pow(LevelsPerSegment - levelWhereScaleChanges) * _lifeWhereScaleChanges];

    public static BigNumber MonsterLifeFormula1(MonsterModel monster)
    {
        if (Controllers.userDataController.UseOldMonsterLifeFormula())
            return OldMonsterLifeFormula1(monster);

        int level = monster.level;
        // The flat part reaches (140 - 1) * 10 = 1390 at level 140, and the next two stretches
        // keep it at that. Base life counts only up to level 140.
        var life = level switch
        {
            <= levelWhereScaleChanges => new BigNumber(earlyBase).Pow(level - 1) * GetBaseLife(monster) + (level - 1) * 10.0,
            <= LevelsPerSegment => new BigNumber(lateBase).Pow(level - levelWhereScaleChanges) * _lifeWhereScaleChanges + 1390,
            <= LastLevelOfCurve => GetLifeInSegment(level) + 1390,
            _ => healthAt200k * new BigNumber(1.545).Pow(level - LastLevelOfCurve - 1) - 10,
        };
        return ApplyBossMultiplier(life, monster).Ceiling();
    }

    /// <summary>Every 500 levels life grows a little faster per level.</summary>
    private static BigNumber GetLifeInSegment(int level)
    {
        // Level 1234 is in segment 2: growth is 1.145 + 0.002 = 1.147, raised to 234 and
        // multiplied by the life at level 1000. The segment is at least 1 here, as lower levels
        // take an earlier branch.
        int segment = level / LevelsPerSegment;
        float growth = lateBase + increasePerFiveHundredLevels * segment;
        return new BigNumber(growth).Pow(level % LevelsPerSegment) * MonsterLifeByFiveHundreds(segment);
    }

    private static BigNumber MonsterLifeByFiveHundreds(int segment)
    {
        // Entry i holds the life at level 500 * (i + 1). Each new entry multiplies the last one,
        // so they must be added in order.
        while (_cachedMonsterLife.Count < segment)
        {
            // With one entry in the list this gives 1.146, the growth from level 500 to 1000, to
            // match GetLifeInSegment.
            double growth = _cachedMonsterLife.Count * (double)increasePerFiveHundredLevels + lateBase;
            _cachedMonsterLife.Add(new BigNumber(growth).Pow(LevelsPerSegment) * _cachedMonsterLife[^1]);
        }
        return _cachedMonsterLife[segment - 1];
    }

    /// <summary>The steeper curve. Gold follows it for all, life for those who should have transcended by now.</summary>
    public static BigNumber OldMonsterLifeFormula1(MonsterModel monster)
    {
        int earlyLevels = Math.Min(monster.level, levelWhereScaleChanges) - 1;
        var life = new BigNumber(1.6).Pow(earlyLevels) * GetBaseLife(monster) + 10 * earlyLevels;
        life = ApplyBossMultiplier(life, monster);
        // This scales the flat part as well, unlike MonsterLifeFormula1, where it stops growing.
        if (monster.level > levelWhereScaleChanges)
            life *= new BigNumber(1.15).Pow(monster.level - levelWhereScaleChanges);
        return life.Ceiling();
    }

    public static BigNumber MonsterGoldFormula1(MonsterModel monster, bool ignoreGoldBonus)
    {
        // Stays 1 up to level 75, is 1.025 at 76 and reaches its cap of 3 at level 120.
        double levelFactor = monster.level < 76 ? 1 : Math.Min(3, Math.Pow(1.025, monster.level - 75));
        // The old life already includes the boss multiplier, so bosses pay more by the same
        // factor.
        var gold = OldMonsterLifeFormula1(monster) / 15 * Controllers.goldController.GetGoldMultiplier();
        // The flag leaves out only the skill's bonus; all other multipliers still apply.
        if (!ignoreGoldBonus)
            gold *= 1 + Controllers.skillsController.GetSkillBonus(SkillType.GoldBonus);
        if (monster.id == MonsterIds.TREASURE_CHEST)
            gold *= Controllers.userDataController.GetTreasureChestMultiplier();
        gold *= Controllers.ancientsController.GetGoldPercent().PercentIncreaseToMultiplier();
        gold *= levelFactor;
        if (Controllers.goldController.IsAdBonusActive())
            gold *= UserDataController.AD_BONUS_MULTIPLIER;
        return gold.Ceiling();
    }

    private static BigNumber ApplyBossMultiplier(BigNumber life, MonsterModel monster) =>
        monster.isBoss ? life * Controllers.monsterController.GetBossHpMultiplier(monster.level) : life;

    private static BigNumber GetBaseLife(MonsterModel monster) => Controllers.monsterController.GetBaseLife(monster);
}
