using Logic.Core;

namespace Logic.Gameplay;

/// <summary>What monsters pay in gold.</summary>
public sealed partial class UserDataController
{
    public const int TREASURE_CHANCE_DECREASE_ZONE_INTERVAL = 500;
    public const double TREASURE_MULTIPLIER = 10;
    public const double CHANCE_OF_TREASURE_MONSTER = 0.01;
    public const double MINIMUM_TREASURE_CHANCE_MULTIPLIER = 0.01;

    /// <summary>With luck ten times as much as usual, so each call can answer differently.</summary>
    public BigNumber GetMonsterReward(MonsterModel monster)
    {
        var gold = Controllers.monsterController.GetGoldReward(monster);
        if (Rnd.ToBoolean(Controllers.ancientsController.GetTenXGoldChance().ToDouble() * 0.01))
        {
            GoldEvents.TripleGoldRewarded();
            gold *= 10;
        }
        return Controllers.clickCounter.IsIdle() ? gold * GetIdleGoldFactor() : gold;
    }

    /// <summary>
    /// Chests get rarer further on, down to the least chance. Above 1 when more of them are called than there are monsters.
    /// </summary>
    public double GetTreasureChestChance(int zone)
    {
        double decrease = 0.0099999999 * (1 - Math.Exp(-0.006 * (zone / TREASURE_CHANCE_DECREASE_ZONE_INTERVAL)));
        double bonus = 1 + Controllers.ancientsController.GetTreasureChestSpawnPercent().ToDouble() * 0.01;
        return Math.Max((CHANCE_OF_TREASURE_MONSTER - decrease) * bonus, MINIMUM_TREASURE_CHANCE_MULTIPLIER);
    }

    public BigNumber GetTreasureChestMultiplier() =>
        Controllers.ancientsController.GetTreasureChestGoldPercent().PercentIncreaseToMultiplier() * TREASURE_MULTIPLIER;

    /// <summary>Over many kills, by how much the chests among them raise the gold of each.</summary>
    internal BigNumber GetMeanTreasureChestFactor(int zone) =>
        (GetTreasureChestMultiplier() - 1) * Math.Min(GetTreasureChestChance(zone), 1) + 1;

    /// <summary>The gold that the heroes would earn alone in some hours.</summary>
    /// <param name="minimumGoldReward">At least the gold of one monster.</param>
    public BigNumber GetPurchaseGoldAmount(double hours, bool minimumGoldReward, bool withFasterMonsterRespawn)
    {
        var monster = Controllers.monsterController.GetDefaultMonster();
        long kills = Controllers.timelapseController.GetNumberOfEnemiesKilledInTime(monster, hours, withFasterMonsterRespawn);

        var perKill = Formulas.MonsterGoldFormula1(monster, true)
            * GetMeanTreasureChestFactor(monster.level)
            * GetMeanIdleGoldFactor();
        return BigNumber.Max(kills * perKill, minimumGoldReward ? perKill : 0);
    }

    private static BigNumber GetIdleGoldFactor() =>
        Controllers.ancientsController.GetIdleGoldPercent().PercentIncreaseToMultiplier();

    /// <summary>Over many kills, with the lucky ones that pay tenfold.</summary>
    internal static BigNumber GetMeanIdleGoldFactor() =>
        GetIdleGoldFactor() * (1 + Controllers.ancientsController.GetTenXGoldChance() * 0.09);

    /// <summary>For developers: the first zone from here on whose monsters survive a second.</summary>
    public int GetInstakillStopZone()
    {
        var attack = Controllers.attributes.GetCurrentAttack();
        var monster = new MonsterModel { id = MonsterIds.DEFAULT, level = _userData.currentZoneHeight };
        while (true)
        {
            monster.isBoss = Controllers.zoneController.IsBossZone(monster.level);
            if (Formulas.MonsterLifeFormula1(monster) > attack)
                return monster.level;
            monster.level++;
        }
    }
}
