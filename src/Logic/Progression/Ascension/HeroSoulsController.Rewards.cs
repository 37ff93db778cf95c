using Logic.Core;
using Logic.Gameplay;

namespace Logic.Progression;

/// <summary>What ascensions pay: the player's own, and those that are bought.</summary>
public sealed partial class HeroSoulsController
{
    private const float HeroLevelsPerSoul = 2000;
    private const int FirstPrimalZone = 100;
    private const int ZonesBetweenBosses = 5;
    private const int SoulsOfFirstBoss = 20;

    // A bought ascension is reckoned in blocks of zones, and only by the last ones where there are very many.
    private const int ZonesPerBlock = 500;
    private const int ZonesThatCountFarOut = 1000;
    private const int LastZoneThatCountsAll = 200_000;
    private const int LastZoneOfPurchase = 1_000_000;
    private const int LeastSoulsOfPurchase = 7;

    public BigNumber GetAscensionHeroSoulsFromHeroLevels() => MathF.Floor(_userData.totalHeroLevels / HeroLevelsPerSoul);

    /// <summary>What ascending now pays.</summary>
    public BigNumber GetAscensionHeroSouls() => GetAscensionHeroSoulsFromHeroLevels() + _userData.primalSouls;

    /// <summary>What one bought ascension pays: about as much as all primal bosses on the way to the highest zone.</summary>
    public BigNumber GetPurchaseAscensionHeroSouls(bool isZoneCapped)
    {
        int lastZone = _userData.highestFinishedZonePersist;
        if (isZoneCapped)
            lastZone = Math.Min(lastZone, LastZoneOfPurchase);

        BigNumber souls = 0;
        int zone = lastZone > LastZoneThatCountsAll ? lastZone - ZonesThatCountFarOut : 0;
        while (zone < lastZone)
        {
            int end = Math.Min(zone + ZonesPerBlock, lastZone);
            souls += GetSoulsBetween(zone, end);
            zone = end;
        }
        return BigNumber.Max(souls.Floor(), LeastSoulsOfPurchase);
    }

    private BigNumber GetSoulsBetween(int start, int end)
    {
        var primalSoulMultiplier = Controllers.outsidersController.GetPrimalSoulPercent().PercentIncreaseToMultiplier();
        var powerMultiplier = 1 + Controllers.ancientSoulsController.GetTranscendentPower();
        double primalChance = Controllers.userDataController.GetPrimalChance(end) * 0.01;
        return GetPurchaseAscensionHeroSoulsAtLevel(end, primalSoulMultiplier, powerMultiplier, primalChance)
            - GetPurchaseAscensionHeroSoulsAtLevel(start, primalSoulMultiplier, powerMultiplier, primalChance);
    }

    /// <summary>What all primal bosses up to a zone pay together.</summary>
    public BigNumber GetPurchaseAscensionHeroSoulsAtLevel(
        int zone, BigNumber primalSoulMultiplier, BigNumber transcendentPowerMultiplier, double primalBossChance)
    {
        int boss = (int)MathF.Floor((zone - FirstPrimalZone) / (float)ZonesBetweenBosses);
        var power = Controllers.ancientSoulsController.GetTranscendentPower();
        var sumOfPowers = transcendentPowerMultiplier.Pow(boss + 1) / power - 1 / power;
        var souls = sumOfPowers * SoulsOfFirstBoss + Controllers.userDataController.GetBasePrimalRewardsUpToBoss(boss);
        return BigNumber.Max(souls * primalSoulMultiplier * primalBossChance, 0).Floor();
    }

    /// <summary>What a bought ascension once paid.</summary>
    public BigNumber OldGetPurchaseAscensionHeroSouls() =>
        Controllers.userDataController.GetOldGetPurchaseAscensionHeroSouls();

    /// <summary>How many more souls it takes until a transcension pays one ancient soul more.</summary>
    public BigNumber GetHeroSoulsToNextAncientSoul()
    {
        double power = (_userData.ancientSoulsTotal + Controllers.ancientSoulsController.GetTranscensionAncientSouls() + 1)
            / AncientSoulsController.SoulsPerPowerOfTen;
        double wholePower = Math.Floor(power);
        var target = BigNumber.FromParts(Math.Pow(10, power - wholePower), wholePower);
        var held = GetTotalHeroSoulsSpent() + _userData.heroSouls + _userData.primalSouls + _userData.heroSoulsSacrificed;
        // The difference of 100 and 96 souls can come out a trace above 4, which must not become 5.
        return (target.Ceiling() - held).Round();
    }
}
