/*
 * Answers a run's questions about a zone: how much life its monsters and boss have, how long the
 * boss may take, and what they pay. It combines the game's own formulas with the blessings. Life,
 * gold and souls are logarithms; seconds and monster counts are plain numbers.
 */
using Logic.Gameplay;
using Logic.Persistence;

namespace Balance.LongRoad;

/// <summary>What zones ask for and pay, once what souls buy is taken into account.</summary>
internal sealed class Lands(Blessings blessings)
{
    public const double SecondsBetweenMonsters = 0.5;

    private const double LeastBossMultiplier = 5;

    /// <summary>
    /// Shared by the life and gold formulas, so its level has to be set before each of them.
    /// </summary>
    private readonly MonsterModel _monster = Controllers.monsterController.GetDefaultMonster();

    public double GetLife(int zone)
    {
        _monster.level = zone;
        return Logs.Of(Formulas.MonsterLifeFormula1(_monster));
    }

    public double GetBossLife(int zone)
    {
        double multiplier = Controllers.monsterController.GetUncappedBossHpMultiplier(zone) - blessings.BossLife;
        return GetLife(zone) + Math.Log10(Math.Max(multiplier, LeastBossMultiplier));
    }

    public double GetBossSeconds(int zone)
    {
        double decrease = ZoneController.BOSS_TIME_DECREASE_PER_ZONE_INTERVAL
            * Math.Floor(zone / ZoneController.BOSS_TIME_DECREASE_ZONE_INTERVAL);
        return Math.Max(30 - decrease + blessings.BossSeconds, ZoneController.MINIMUM_BOSS_TIME);
    }

    /// <summary>
    /// The integer division raises the count in steps: zone 1200 gives 10 + 2 * 0.1 = 10.2 before
    /// the blessing.
    /// </summary>
    public double CountMonsters(int zone) => Math.Max(10 + zone / 500 * 0.1 - blessings.FewerMonsters, 2);

    public double GetGold(int zone)
    {
        _monster.level = zone;
        return Logs.Of(Formulas.MonsterGoldFormula1(_monster, true)) + blessings.Gold;
    }

    /// <summary>The souls that the boss of a zone is worth on average.</summary>
    public double GetPrimalSouls(int zone, double transcendentPower)
    {
        // A logarithm of 0 is one soul, so the boss of zone 100 is worth exactly one, whatever the
        // chance.
        if (zone <= 100)
            return zone == 100 ? 0 : Logs.Nothing;
        // Counts the bosses after zone 100. Zone 125 gives 5, and so 1.8 to the power of 1.3,
        // about 2.1 souls, before blessings.
        int boss = (zone - 100) / 5;
        double chance = 25 + blessings.PrimalChance
            - UserDataController.PRIMAL_BOSS_CHANCE_DECREASE_PERCENT * (zone / UserDataController.ZONES_BETWEEN_PRIMAL_BOSS_CHANCE_DECREASE);
        double souls = 1.3 * Math.Log10((boss + 4) / 5.0) + blessings.PrimalSouls;
        if (transcendentPower > 0)
            souls = Logs.Add(souls, Math.Log10(20) + boss * Math.Log10(1 + transcendentPower)) + blessings.TranscendentPrimalSouls;
        // Weighs the souls by the chance, held between 5 and 100 percent: at 25 percent the
        // logarithm drops by 0.6.
        return souls + Math.Log10(Math.Clamp(chance, 5, 100) * 0.01);
    }
}
