namespace Logic.Gameplay;

/// <summary>What a level means: its kind of zone, the time for its boss, the kills it takes.</summary>
public sealed partial class ZoneController
{
    public const float BOSS_TIME_DECREASE_PER_ZONE_INTERVAL = 2;
    public const float BOSS_TIME_DECREASE_ZONE_INTERVAL = 500;
    public const float MINIMUM_BOSS_TIME = 2;
    public const int BOSS_ZONE_MODULUS = 5;

    private const float BossTime = 30;
    private const int ZonesInWorld = 11;
    private const int NotDrawn = -1;

    // Both numbers stay the same until a zone is finished, so that the goal doesn't move during the fight.
    private int _monstersRemovedThisZone = NotDrawn;
    private int _monstersAddedThisZone = NotDrawn;

    public bool IsBossZone(ZoneModel zone) => IsBossZone(zone.level);
    public bool IsBossZone(int level) => level % BOSS_ZONE_MODULUS == 0;
    public bool IsSubBossZone(ZoneModel zone) => IsSubBossZone(zone.level);
    public bool IsSubBossZone(int level) => level % 10 == 5;

    /// <summary>A raid or the mini-game, on top of the player's own zone.</summary>
    public bool IsSpecialZone(ZoneModel zone) => !zone.isNormalZone;

    /// <summary>The first two zones are five levels long, all later ones ten; after the last the first comes again.</summary>
    public int GetZoneIdForLevel(int level)
    {
        float zonesBefore = MathF.Floor(level <= 10 ? (level - 1) / 5f : (level + 9) / 10f);
        return (int)zonesBefore % ZonesInWorld + 1;
    }

    /// <returns>The seconds that a fight lasts at most.</returns>
    public float GetFightTime(ZoneModel zone) => zone.fightModel.fightType switch
    {
        FightType.Titan => 31,
        FightType.Immortal or FightType.Minigame => 16,
        _ => GetBossZoneTime(zone.level),
    };

    /// <returns>In seconds.</returns>
    public float GetBossZoneTime(int level)
    {
        float decrease = BOSS_TIME_DECREASE_PER_ZONE_INTERVAL * MathF.Floor(level / BOSS_TIME_DECREASE_ZONE_INTERVAL);
        float bonus = Controllers.ancientsController.GetBossTimerSeconds().ToFloat();
        return Math.Max(BossTime - decrease + bonus, MINIMUM_BOSS_TIME);
    }

    public int GetProgressGoal(ZoneModel zone) => IsBossZone(zone) ? 1 : GetZoneMonsterRequirement(zone.level);

    public int GetZoneMonsterRequirement(int level) => Math.Max(GetUncappedZoneMonsterRequirement(level), 2);

    public int GetUncappedZoneMonsterRequirement(int level)
    {
        if (_monstersRemovedThisZone < 0)
            _monstersRemovedThisZone = DrawWhole(Controllers.ancientsController.GetMonsterLevelRequirement().ToDouble());
        if (_monstersAddedThisZone < 0)
            _monstersAddedThisZone = DrawWhole(level / 500 * 0.1);
        return 10 + _monstersAddedThisZone - _monstersRemovedThisZone;
    }

    private void ForgetMonsterRequirement() => _monstersRemovedThisZone = _monstersAddedThisZone = NotDrawn;

    /// <summary>2.3 comes out as 3 in three cases of ten, else as 2.</summary>
    private static int DrawWhole(double value)
    {
        int whole = (int)Math.Floor(value);
        return Core.Rnd.ToBoolean(value - whole) ? whole + 1 : whole;
    }
}
