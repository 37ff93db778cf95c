using Logic.Clans;
using Logic.Core;

namespace Logic.Gameplay;

/// <summary>The life and death of monsters. Which one comes is up to the zone, and when up to the game.</summary>
public sealed partial class MonsterController : BaseController
{
    private const float MINIMUM_BOSS_HP_MULTIPLIER = 5;
    private const float BOSS_HP_MULTIPLIER = 10;
    private const int BOSS_HEALTH_INCREASE_ZONE_INTERVAL = 500;
    private const float BOSS_HEALTH_INCREASE_PER_ZONE_INTERVAL = 0.04f;

    public MonsterModel SpawnMonster(uint monsterId, int level) =>
        SpawnMonster(new MonsterModel { id = monsterId, level = level });

    public MonsterModel SpawnMonster(MonsterModel monster)
    {
        MonsterEvents.MonsterSpawned(monster);
        return monster;
    }

    /// <summary>An ordinary monster of the next zone, to estimate by.</summary>
    public MonsterModel GetDefaultMonster() => new()
    {
        id = MonsterIds.DEFAULT,
        level = Controllers.userDataController.GetHighestFinishedZone() + 1,
    };

    /// <summary>Works the whole life of a monster out anew, and gives it to the monster, which stays as wounded as it was.</summary>
    public BigNumber GetMaxLife(MonsterModel monster)
    {
        if (monster.isTitan)
            return monster.curMaxLife = GetLegacyImmortalMaxHealth(monster.level);
        if (monster.isNewImmortal)
            return monster.curMaxLife = Controllers.guildController.GetNewRaidImmortalMaxHealth(monster.level);

        var before = monster.curMaxLife;
        var life = Formulas.ProcessMonsterFormula(GetLifeFormula(monster), monster) * GetLifeFactor(monster);
        monster.curMaxLife = life;
        if (life > 0 && life != before && monster.curLife > 0 && before > 0)
            monster.curLife = life * (monster.curLife / before);
        return life;
    }

    /// <summary>An ancient makes chests last longer while each click on them brings gold.</summary>
    private static double GetLifeFactor(MonsterModel monster)
    {
        if (monster.id != MonsterIds.TREASURE_CHEST)
            return 1;
        bool isWildGoldActive = Controllers.skillsController.GetSkillBonus(SkillType.WildGold) > 0;
        return isWildGoldActive ? 1 + Controllers.ancientsController.GetTreasureChestLifePercent().ToDouble() * 0.01f : 1;
    }

    public void Restore(MonsterModel monster) => monster.curLife = monster.curMaxLife;
    public void SetCurLife(MonsterModel monster, BigNumber life) => monster.curLife = life;
    public bool IsDead(MonsterModel monster) => monster.curLife <= 0;
    public bool IsAlive(MonsterModel monster) => monster.curLife > 0;
    public bool IsSpecialMonster(MonsterModel monster) => monster.isTitan || monster.isNewImmortal || monster.isMiniGame;

    public void TakeDamage(MonsterModel monster, ZoneModel zone, BigNumber damage)
    {
        if (damage == 0 || !IsAlive(monster))
            return;
        monster.curLife -= damage;
        if (IsDead(monster))
            Die(monster, zone);
        else
            MonsterEvents.MonsterHealthChanged(monster);
    }

    public void ApplyClickDamage(MonsterModel monster, ZoneModel zone, BigNumber damagePerClick)
    {
        if (damagePerClick <= 0)
            return;
        TakeDamage(monster, zone, damagePerClick);
        MonsterEvents.ClickDamageApplied(damagePerClick);
    }

    public void Die(MonsterModel monster, ZoneModel zone)
    {
        if (zone.isNormalZone)
            RewardKill(monster, zone);
        else if (zone.isTitanZone)
            Controllers.userDataController.SetDefeatedTitan(monster.id, (uint)monster.level);
        MonsterEvents.MonsterDied(monster);
    }

    private static void RewardKill(MonsterModel monster, ZoneModel zone)
    {
        if (Controllers.itemsController.GetBonusItemZone() == zone.height)
            Controllers.itemsController.OnGetAscensionItem();
        Controllers.userDataController.KillMonster(monster, true);
        Controllers.goldController.SpawnGoldFromMonsterToCollect(monster);
        Controllers.zoneController.IncrProgress(zone, 1);
    }

    public BigNumber GetGoldReward(MonsterModel monster) =>
        Formulas.ProcessMonsterFormula(GetGoldFormula(monster), monster);

    public float GetBossHpMultiplier(int zone) => Math.Max(GetUncappedBossHpMultiplier(zone), MINIMUM_BOSS_HP_MULTIPLIER);

    /// <summary>How many times an ordinary monster's life a boss has. An ancient takes off a part of that, or all.</summary>
    public float GetUncappedBossHpMultiplier(int zone)
    {
        float increase = BOSS_HEALTH_INCREASE_PER_ZONE_INTERVAL * (zone / BOSS_HEALTH_INCREASE_ZONE_INTERVAL);
        return (1 + increase) * BOSS_HP_MULTIPLIER - Controllers.ancientsController.GetBossLifePercent().ToFloat();
    }

    public BigNumber GetLegacyImmortalMaxHealth(int level) => RaidFormulas.GetTitanLife(level);

    /// <summary>Does nothing: no monster has a rule of its own.</summary>
    public void HandleMonsterEvent(MonsterModel monster) { }
}
