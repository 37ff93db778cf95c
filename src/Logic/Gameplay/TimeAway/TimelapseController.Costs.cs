using Logic.Core;

namespace Logic.Gameplay;

/// <summary>What zones and monsters cost in seconds and bring in gold. Asking changes nothing.</summary>
public sealed partial class TimelapseController
{
    /// <summary>In seconds. Nobody gets past a zone that takes longer.</summary>
    private const double TooLong = 1e50;

    private static readonly BigNumber _never = new("1e10000");

    /// <summary>How far the heroes get on their own.</summary>
    /// <returns>The zone where they are stuck or out of time, and the seconds until then.</returns>
    public TimelapseInfo GetNextBossStuckZone(BigNumber maxSecondsOfProgress)
    {
        var dps = GetIdleDps();
        int zone = FirstUnfinishedZone;
        BigNumber total = 0;
        var seconds = GetSecondsToFinishZone(zone, dps, false);
        while (seconds < TooLong && total < maxSecondsOfProgress)
        {
            total += seconds;
            zone++;
            seconds = GetSecondsToFinishZone(zone, dps, false);
        }
        return new TimelapseInfo { currentZone = zone, secondsOfProgression = total };
    }

    /// <returns>Practically forever for a boss who outlasts his timer.</returns>
    public BigNumber GetSecondsToFinishZone(int zone, BigNumber dps, bool withFasterMosterRespawn)
    {
        var zones = Controllers.zoneController;
        if (zones.IsBossZone(zone))
        {
            _defaultBoss.level = zone;
            var fight = Formulas.MonsterLifeFormula1(_defaultBoss) / dps;
            return fight < zones.GetBossZoneTime(zone) ? fight : _never;
        }

        _defaultMonster.level = zone;
        var secondsPerKill = Formulas.MonsterLifeFormula1(_defaultMonster) / dps;
        int kills = zones.GetZoneMonsterRequirement(zone);
        int fastKills = withFasterMosterRespawn ? Math.Min(GetFasterRespawns(), kills) : 0;
        return secondsPerKill * kills
            + (Game.SecondsBetweenMonsters * (kills - fastKills) + FasterSecondsBetweenMonsters * fastKills);
    }

    public BigNumber GetBaseGoldFromFinishingZone(int zone)
    {
        _defaultMonster.level = zone;
        return Formulas.MonsterGoldFormula1(_defaultMonster, true) * Controllers.zoneController.GetZoneMonsterRequirement(zone);
    }

    public long GetNumberOfEnemiesKilledInTime(MonsterModel monster, double hours, bool withFasterMosterRespawn) =>
        CountKills(monster, hours, withFasterMosterRespawn).Total;

    public BigNumber GetPurchaseGoldAmount(float hours, bool minimumGoldReward, bool withFasterMonsterRespawn) =>
        Controllers.userDataController.GetPurchaseGoldAmount(hours, minimumGoldReward, withFasterMonsterRespawn);

    private static float FasterSecondsBetweenMonsters =>
        Controllers.fasterMonsterRespawnController.GetFasterRespawnTimeSeconds();

    internal static int GetFasterRespawns()
    {
        var faster = Controllers.fasterMonsterRespawnController;
        return faster.FasterRespawnIsActive ? faster.GetFasterRespawnsCounter() : 0;
    }

    /// <returns>The kills, and how many of them came after a faster respawn.</returns>
    private static (long Total, int Fast) CountKills(MonsterModel monster, double hours, bool withFasterRespawn)
    {
        var secondsPerFight = Formulas.MonsterLifeFormula1(monster) / GetIdleDps();
        BigNumber seconds = hours * TimeFormatter.SECONDS_IN_HOUR;
        int fastKills = 0;
        if (withFasterRespawn)
        {
            var secondsPerFastKill = secondsPerFight + FasterSecondsBetweenMonsters;
            fastKills = (int)Math.Min((seconds / secondsPerFastKill).ToFloat(), GetFasterRespawns());
            seconds -= fastKills * secondsPerFastKill;
        }
        double kills = (seconds / (secondsPerFight + Game.SecondsBetweenMonsters)).ToDouble() + fastKills;
        return ((long)kills, fastKills);
    }

    /// <summary>The damage per second of heroes who are left alone.</summary>
    private static BigNumber GetIdleDps()
    {
        var attack = Controllers.attributes.GetCurrentAttackUnmodified();
        if (attack.IsNotANumber() || attack < 1)
            attack = 1;
        return attack * DamageController.GetIdleFactor();
    }
}
