using Logic.Core;

namespace Logic.Gameplay;

/// <summary>
/// Some bosses from zone 100 on are primal: they hold hero souls, which the player gets at the next ascension.
/// </summary>
public sealed partial class UserDataController
{
    public const int PRIMAL_BOSS_CHANCE_DECREASE_PERCENT = 2;
    public const int ZONES_BETWEEN_PRIMAL_BOSS_CHANCE_DECREASE = 500;

    private const int FirstPrimalZone = 100;
    private const int LeastPrimalChance = 5;
    private const int BossesPerSum = 100;

    /// <summary>The base rewards of the first 0, 100, 200 ... bosses after the first primal one.</summary>
    private readonly List<BigNumber> cachedPrimalRewardsSum = [0];

    public bool IsPrimalLevel(int level) => IsPrimalLevel(level, false);

    /// <summary>
    /// Decided once for each zone and kept in the save, so that whoever asks gets the same answer.
    /// Only the next zone to finish can be primal.
    /// </summary>
    /// <param name="isFromTimelapse">Zones further ahead can be, too.</param>
    public bool IsPrimalLevel(int level, bool isFromTimelapse)
    {
        bool isNext = level == _userData.highestFinishedZone + 1;
        if (level <= _userData.highestFinishedZone || !isNext && !isFromTimelapse || level < _userData.lastPrimalLevelChecked)
            return false;
        if (level > _userData.lastPrimalLevelChecked)
        {
            _userData.lastPrimalLevelChecked = level;
            _userData.lastPrimalLevelResult = RollForPrimal(level);
        }
        return _userData.lastPrimalLevelResult;
    }

    /// <summary>For the zone that has just been finished, whose next boss is an ordinary one.</summary>
    public bool WasPrimalLevel(int level) => level == _userData.lastPrimalLevelChecked && _userData.lastPrimalLevelResult;

    private bool RollForPrimal(int level)
    {
        if (level < FirstPrimalZone || level % 5 != 0)
            return false;
        bool isAlwaysPrimal = level <= 1000 && level % 100 == 0 || level is 110 or 120 or 130;
        return isAlwaysPrimal || GetPrimalChance(level) > _userData.primalNumberGenerator.Rand() % 100;
    }

    public int GetLastPrimalLevelChecked() => _userData.lastPrimalLevelChecked;

    // All chances are percentages.

    public double GetPrimalChance(int zone) => Math.Min(GetUncappedPrimalChance(zone), 100);

    public double GetUncappedPrimalChance(int zone)
    {
        int decrease = PRIMAL_BOSS_CHANCE_DECREASE_PERCENT * (zone / ZONES_BETWEEN_PRIMAL_BOSS_CHANCE_DECREASE);
        return Math.Max(GetOldPrimalChance() - decrease, LeastPrimalChance);
    }

    public double GetOldPrimalChance() => Controllers.ancientsController.GetPrimalBossSpawnPercent().ToDouble() + 25;

    public void DoGetPrimalRewards(int level) => AddPrimalRewards(GetPrimalHeroSoulRewards(level), 1);

    public void AddPrimalRewards(BigNumber rewards, long numKills)
    {
        if (rewards <= 0)
            return;
        AddPrimalSouls(rewards);
        _userData.titanDamage += rewards;
        _userData.totalPrimalsKilled += numKills;
    }

    public void AddPrimalSouls(BigNumber amount)
    {
        _userData.primalSouls += amount;
        UserDataEvents.PrimalSoulsAmountChanged(_userData.primalSouls, amount);
    }

    /// <summary>The hero souls of a primal boss; none in a zone that can't have one.</summary>
    public BigNumber GetPrimalHeroSoulRewards(int level)
    {
        if (_userData.transcendent)
            return GetTranscendentPrimalHeroSoulRewards(level) + GetNonTranscendentPrimalHeroSoulRewards(level);
        double factor = 1 + Controllers.ancientsController.GetPrimalHeroSoulPercent().ToDouble() * 0.01;
        return GetRewards(level, GetBasePrimalReward(GetBossNumber(level)) * factor);
    }

    public BigNumber GetNonTranscendentPrimalHeroSoulRewards(int level) =>
        GetRewards(level, GetBasePrimalReward(GetBossNumber(level)) * GetPrimalSoulFactor());

    public BigNumber GetTranscendentPrimalHeroSoulRewards(long level)
    {
        if (level <= FirstPrimalZone || level % 5 != 0)
            return 0;
        var growth = 1 + Controllers.ancientSoulsController.GetTranscendentPower();
        return (20 * growth.Pow(GetBossNumber(level)) * GetPrimalSoulFactor()).Floor();
    }

    private static BigNumber GetRewards(int level, BigNumber rewards) => level switch
    {
        FirstPrimalZone => 1,
        < FirstPrimalZone => 0,
        _ => level % 5 == 0 ? rewards.Floor() : 0,
    };

    private static long GetBossNumber(long level) => (level - FirstPrimalZone) / 5;
    private static double GetBasePrimalReward(long bossNumber) => Math.Pow((bossNumber + 4) / 5.0, 1.3);

    private static BigNumber GetPrimalSoulFactor() =>
        Controllers.outsidersController.GetPrimalSoulPercent().PercentIncreaseToMultiplier();

    /// <summary>The cap for what one boss pays, in percent of all hero souls ever sacrificed. No rule applies it.</summary>
    public BigNumber GetTranscendentPrimalHeroSoulPercentCap() =>
        Controllers.outsidersController.GetTranscendentRewardCapBonus().PercentIncreaseToMultiplier() * 5;

    /// <returns>The last boss up to this one who pays less than the cap.</returns>
    public long GetLastUncappedBossNumberBelow(long maxBossNumber)
    {
        var cap = (_userData.heroSoulsSacrificed / 20
            * Controllers.outsidersController.GetTranscendentRewardCapBonus().PercentIncreaseToMultiplier()).Floor();
        bool isUncapped(long boss) => GetTranscendentPrimalHeroSoulRewards(FirstPrimalZone + 5 * boss) < cap;

        if (isUncapped(maxBossNumber))
            return maxBossNumber;
        long uncapped = 0;
        long capped = Math.Max(maxBossNumber, 0);
        while (capped - uncapped > 1)
        {
            long middle = (uncapped + capped) / 2;
            if (isUncapped(middle))
                uncapped = middle;
            else
                capped = middle;
        }
        return uncapped;
    }

    /// <summary>What all bosses after the first primal one pay together, without any bonus.</summary>
    public BigNumber GetBasePrimalRewardsUpToBoss(int bossNumber)
    {
        if (bossNumber <= 0)
            return 0;
        int fullSums = (bossNumber - 1) / BossesPerSum;
        while (cachedPrimalRewardsSum.Count <= fullSums)
            cachedPrimalRewardsSum.Add(AddBasePrimalRewards(cachedPrimalRewardsSum.Count * BossesPerSum));
        return AddBasePrimalRewards(bossNumber);
    }

    private BigNumber AddBasePrimalRewards(int lastBoss)
    {
        int fullSums = (lastBoss - 1) / BossesPerSum;
        var sum = cachedPrimalRewardsSum[fullSums];
        for (int boss = fullSums * BossesPerSum + 1; boss <= lastBoss; boss++)
            sum += GetBasePrimalReward(boss);
        return sum;
    }

    /// <summary>The hero souls of a bought ascension as they were once reckoned.</summary>
    public BigNumber GetOldGetPurchaseAscensionHeroSouls()
    {
        var power = Controllers.ancientSoulsController.GetTranscendentPower();
        int lastBoss = (int)MathF.Floor((_userData.highestFinishedZonePersist - FirstPrimalZone) / 5f);
        var sumOfPowers = (1 + power).Pow(lastBoss + 1) / power - 1 / power;
        var souls = (20 * sumOfPowers + GetBasePrimalRewardsUpToBoss(lastBoss))
            * GetPrimalSoulFactor()
            * (GetOldPrimalChance() * 0.01);
        return BigNumber.Max(souls.Floor(), 7);
    }
}
