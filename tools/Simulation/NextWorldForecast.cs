using Logic.Core;
using Logic.Gameplay;

namespace Simulation;

/// <summary>
/// How fast the next world will go, as a logarithm, by what ancients and kept souls do now. Only differences mean
/// anything: 0.7 more is twice as fast.
/// </summary>
/// <param name="clicksPerSecond">What the player does while playing; the heroes are alone for the rest of the day.</param>
internal sealed class NextWorldForecast(double clicksPerSecond)
{
    // Most progress is made while somebody plays.
    private const double Playing = 0.7;
    private const double Away = 1 - Playing;

    /// <summary>Ten times the gold buys hardly seven times the damage.</summary>
    private const double GoldToDamage = 0.82;

    private const double ClicksInCombo = 2000;

    // What skills add while they run: clicks a second, and to the chance of a critical one.
    private const double ClicksInStorm = 10;
    private const double LuckyStrikes = 50;

    /// <summary>More souls help in the worlds after the next.</summary>
    private const double SoulsToCome = 0.5;

    // Upgrades are lost with each world; the next one will have them as well.
    private double _clickDpsPercent;
    private double _criticalChance;
    private double _criticalMultiplier = 10;
    private double _gildsEach;

    /// <summary>To be called before leaving a world.</summary>
    public void Remember()
    {
        var save = Controllers.userDataController.GetUserDataModel();
        _clickDpsPercent = save.clickDpsPercent;
        _criticalChance = Math.Min(save.baseCriticalClickChance, 100);
        _criticalMultiplier = save.criticalMultiplier;
        _gildsEach = (double)Controllers.heroesController.GetTotalEpicLevels() / Controllers.heroesController.GetHighestHeroSeen();
    }

    /// <param name="souls">The hero souls that are kept.</param>
    /// <param name="changedAncient">The ancient whose bonus would be another; 0 for none.</param>
    public double Estimate(BigNumber souls, uint changedAncient = 0, BigNumber changedBonus = default)
    {
        double heroes = Increase(souls * 10 + GetBonus(16)) + Log(1 + _gildsEach * (0.5 + GetBonus(28) * 0.01));
        double chance = Math.Min(_criticalChance + LuckyStrikes * GetSkillShare(25, cooldownMinutes: 30), 100) / 100;
        var criticals = 1 + chance * (_criticalMultiplier * GetFactor(15) - 1);
        double clicksEach = clicksPerSecond + ClicksInStorm * GetSkillShare(22, cooldownMinutes: 10);
        var clicks = clicksEach * _clickDpsPercent / 100 * GetFactor(19) * criticals * (1 + 2 * GetSkillShare(23, cooldownMinutes: 60));
        double playing = Log(1 + clicks) + Increase(GetBonus(29) * ClicksInCombo) + Math.Log(1 + GetSkillShare(24, cooldownMinutes: 10));
        double idle = Increase(GetBonus(5)) + GoldToDamage * Increase(GetBonus(4));

        double chests = Math.Min(0.01 * (1 + Get(14) / 100), 1);
        double gold = Increase(GetBonus(8)) + Log(1 + chests * (10 * GetFactor(9) - 1))
            + Math.Log(1 + 0.09 * Get(12)) - Math.Log(1 - Get(11) / 100);
        double goldOfSkills = Math.Log(1 + GetSkillShare(27, cooldownMinutes: 30))
            + Log(1 + GetSkillShare(26, cooldownMinutes: 60) * clicksEach * 0.01 * GetFactor(10));
        double boss = Math.Log(1 + Get(17) / 30) - Math.Log(1 - Math.Min(Get(18), 5) / 10);
        double walk = -0.5 * Math.Log(1 - Math.Min(Get(21), 8) / 10) + 0.001 * Get(30);
        double soulsToCome = Increase(GetBonus(3)) + Math.Log(1 + Get(13) / 25);

        return heroes + boss + walk + GoldToDamage * gold + SoulsToCome * soulsToCome
            + Playing * (playing + GoldToDamage * goldOfSkills) + Away * idle;

        // The part of the time in which a skill runs that this ancient makes longer.
        double GetSkillShare(uint ancient, double cooldownMinutes) =>
            Math.Min((30 + Get(ancient)) / (cooldownMinutes * 60 * (1 - Get(20) / 100)), 1);

        BigNumber GetFactor(uint ancient) => GetBonus(ancient).PercentIncreaseToMultiplier();

        double Get(uint ancient) => GetBonus(ancient).ToDouble();

        BigNumber GetBonus(uint ancient) =>
            ancient == changedAncient ? changedBonus : Controllers.ancientsController.GetAncientBonus(ancient);
    }

    private static double Increase(BigNumber percent) => Log(percent.PercentIncreaseToMultiplier());

    private static double Log(BigNumber value) => value.numPower * Math.Log(10) + Math.Log(value.numBase);
}
