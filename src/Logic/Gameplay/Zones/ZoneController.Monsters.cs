/*
 * Chooses the monster a zone puts up and gets it ready to fight. GetNewMonster marks the kind of
 * fight, lets GetNormalMonster or GetSpecialMonster fill in level and id, and only then has the
 * monster controller work out its life. Rare bosses and treasure chests share one roll,
 * RollForRareSpawn, which takes its seed from rareSpawnRandom and uses the zone's own generator as
 * scratch space. Seasonal bosses and the pick among ordinary monsters draw from Rnd instead.
 */
using Logic.Content;
using Logic.Core;
using Logic.Machine;

namespace Logic.Gameplay;

/// <summary>Who waits in a zone.</summary>
public sealed partial class ZoneController
{
    /// <summary>
    /// Compared with the zone's level, not with its id.
    /// </summary>
    private const int FirstZoneOfRareBoss = 30;
    private const double RareBossChance = 0.005;

    /// <summary>For developers: unless it is 0, every monster but the bosses is this one.</summary>
    public static uint TEST_MONSTER;

    private readonly Dictionary<uint, uint[]> _cachedMonsterIDs = [];

    static ZoneController() => FreshProcess.OnReset(() => TEST_MONSTER = 0);

    /// <summary>
    /// Decides on rare monsters. It moves on with every kill, so leaving a zone and coming back changes nothing.
    /// </summary>
    public Random rareSpawnRandom { get; } =
        new Random().SRand(Random.SafeSeed(ServerTimeKeeper.instance.timestamp));

    /// <param name="monster">Filled and returned; a new one if there is none.</param>
    public MonsterModel GetNewMonster(ZoneModel zone, MonsterModel? monster)
    {
        monster ??= new MonsterModel();
        // A reused model may still carry the last monster's marks, so they are set again. Special
        // fights keep isBoss false even at a level divisible by 5.
        monster.isBoss = false;
        monster.isTitan = zone.isTitanZone;
        monster.isNewImmortal = zone.isNewImmortalZone;
        monster.isMiniGame = zone.isMiniGameZone;
        if (zone.isNormalZone)
            GetNormalMonster(zone, monster);
        else
            GetSpecialMonster(zone.fightModel, monster);

        var monsters = Controllers.monsterController;
        monsters.GetMaxLife(monster);
        monsters.Restore(monster);
        // Other members of the clan may have fought a raid's monster already.
        if (!zone.isNormalZone)
            monsters.SetCurLife(monster, zone.fightModel.startLife);
        return monster;
    }

    public void GetNormalMonster(ZoneModel zone, MonsterModel monster)
    {
        monster.level = zone.level;
        monster.isBoss = IsBossZone(zone);
        monster.id = monster.isBoss ? GetBossMonsterId(zone) : GetOrdinaryMonsterId(zone);
    }

    public uint GetBossMonsterId(ZoneModel zone)
    {
        // The first match wins, so the order sets the odds: a seasonal boss, if there is one,
        // takes half of the calls, and on a mobile display Grubhollow monsters take a fifth of the
        // rest.
        if (Rnd.ToBoolean(0.5) && MonsterController.GetSeasonalBoss() is uint seasonalBoss)
            return seasonalBoss;
        if (Rnd.ToBoolean(0.2) && Platform.IsMobileDisplay())
            return Controllers.monsterController.GetRandomGrubhollowMonster();
        if (MonsterController.GetMilestoneBoss(zone.level) is uint milestoneBoss)
            return milestoneBoss;

        var data = StaticData.GetData<ZoneData>(zone.id)!;
        // Level 15 or 25 gets the sub-boss, or the main boss where the data has 0. Level 5 is left
        // out because the first zone ends there, with its main boss.
        if (zone.level > 10 && IsSubBossZone(zone))
            return data.subBossId != 0 ? data.subBossId : data.bossId;
        return RollForRareSpawn(zone.random, RareBossChance) && zone.level >= FirstZoneOfRareBoss
            ? MonsterIds.RARE_BOSS
            : data.bossId;
    }

    /// <summary>Gives the same answer until a monster dies or the roll succeeds.</summary>
    /// <param name="temporaryRandom">Overwritten.</param>
    public bool RollForRareSpawn(Random temporaryRandom, double chance)
    {
        temporaryRandom.seed = rareSpawnRandom.seed;
        if (!temporaryRandom.Boolean(chance))
            return false;
        // Only a success moves the shared generator on. After a failure its seed is unchanged, so
        // asking again with the same chance fails again.
        rareSpawnRandom.Rand();
        return true;
    }

    private static void GetSpecialMonster(FightModel fight, MonsterModel monster)
    {
        var monsters = Controllers.monsterController;
        monster.level = fight.curLevel;
        monster.id = fight.fightType switch
        {
            FightType.Titan => monsters.GetTitanIdForLevel(fight.curLevel),
            FightType.Immortal => monsters.GetTodaysNewImmortal(),
            _ => monsters.GetMinigameMonsterId(),
        };
    }

    private uint GetOrdinaryMonsterId(ZoneModel zone)
    {
        if (TEST_MONSTER != 0)
            return TEST_MONSTER;
        if (Controllers.itemsController.GetBonusItemZone() == zone.level)
            return MonsterIds.BONUS_RELIC;
        if (RollForRareSpawn(zone.random, Controllers.userDataController.GetTreasureChestChance(zone.level)))
        {
            rareSpawnRandom.Rand();
            return MonsterIds.TREASURE_CHEST;
        }

        uint[] ids = GetMonsterIds(zone.id);
        return ids[Rnd.ToInteger(0, ids.Length)];
    }

    /// <summary>The ordinary monsters of the zone.</summary>
    internal uint[] GetMonsterIds(uint zoneId)
    {
        if (!_cachedMonsterIDs.TryGetValue(zoneId, out uint[]? ids))
        {
            // An empty list in the data makes uint.Parse throw instead of giving an empty array.
            // Callers get the cached array itself and must not change it.
            ids = [.. StaticData.GetData<ZoneData>(zoneId)!.monsterIds.Split(',').Select(uint.Parse)];
            _cachedMonsterIDs[zoneId] = ids;
        }
        return ids;
    }
}
