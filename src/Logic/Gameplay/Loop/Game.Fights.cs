/*
 * Keeps the fight going in the current zone and decides what a monster's death leads to. Each
 * logic step calls UpdateMonster, which either counts down to the next monster or lets the heroes'
 * damage hit the living one. A death arrives in OnMonsterKill, which queues another monster or the
 * end of a special fight, by the kind of zone. _isMonsterSpawned and _spawnDelay carry the state
 * between these calls, and zone changes start it over with RestartMonster.
 */
using Logic.Core;
using Logic.Texts;

namespace Logic.Gameplay;

/// <summary>Which monster is fought, and when the next one comes.</summary>
public sealed partial class Game
{
    internal const float SecondsBetweenMonsters = 0.5f;

    // The monsters are used in turn, so that one that still falls over on screen is not yet the next one.
    private readonly MonsterModel[] _monsters = [.. Enumerable.Range(0, 10).Select(_ => new MonsterModel())];

    private int _monsterIndex;
    private bool _isZoneReady;
    private bool _isMonsterSpawned;
    /// <summary>
    /// Seconds until the next monster, counted down only while none is spawned and the zone may
    /// update. Infinity means that none is queued.
    /// </summary>
    private float _spawnDelay;

    public MonsterModel currentMonster => _currentMonster;
    public MonsterModel GetCurrentMonster() => _currentMonster;

    private MonsterModel _currentMonster => _monsters[_monsterIndex];

    private bool CanUpdateZone() => _isZoneReady || SettingsController.IsGameLogicInBackgroundMode();

    private void UpdateMonster(float deltaTime, BigNumber dps)
    {
        if (!CanUpdateZone())
            return;
        if (!_isMonsterSpawned)
        {
            _spawnDelay -= deltaTime;
            if (_spawnDelay <= 0)
                FightNewMonster();
        }
        else if (!Controllers.monsterController.IsSpecialMonster(_currentMonster))
        {
            Controllers.monsterController.TakeDamage(_currentMonster, currentZone, dps * deltaTime);
        }
    }

    private void FightNewMonster()
    {
        _isMonsterSpawned = true;
        // After a special fight nobody asks for another one.
        _spawnDelay = float.PositiveInfinity;
        // Wraps from 9 to 0. It must come before the calls below, since _currentMonster looks its
        // model up by this index.
        _monsterIndex = (_monsterIndex + 1) % _monsters.Length;
        Controllers.zoneController.GetNewMonster(currentZone, _currentMonster);
        Controllers.monsterController.SpawnMonster(_currentMonster);
        if (_state == GameState.Normal)
            MonsterEvents.ShowSpawnedMonster(_currentMonster);
    }

    private void QueueNextMonster()
    {
        var faster = Controllers.fasterMonsterRespawnController;
        _spawnDelay = faster.UseFasterRespawn(1) ? faster.GetFasterRespawnTimeSeconds() : SecondsBetweenMonsters;
    }

    /// <summary>The monster leaves, and the next one comes as soon as the zone is ready.</summary>
    private void RestartMonster()
    {
        _isZoneReady = false;
        _isMonsterSpawned = false;
        _spawnDelay = 0;
        // It is still seen while another land loads. Clicks count then, but must not kill it in place of the boss there.
        Controllers.monsterController.SetCurLife(_currentMonster, 0);
    }

    private void OnMonsterKill(MonsterModel monster)
    {
        // Cleared first, because a zone change further down may spawn a monster at once, and that
        // one must stay marked as spawned.
        _isMonsterSpawned = false;
        if (_state == GameState.Normal)
            MonsterEvents.ShowMonsterDeath(monster);
        currentZone.fightModel.monsterKilled = true;

        if (currentZone.isNormalZone)
            OnNormalMonsterKill();
        else if (currentZone.isMiniGameZone)
            QueueFightOver();
        else
            OnRaidMonsterKill(monster);
    }

    private void OnNormalMonsterKill()
    {
        // Queued before the zone is looked at, so that ChangeZone below can replace this delay
        // with its own.
        QueueNextMonster();
        var player = Controllers.userDataController;
        if (currentZone.level < player.GetHighestAvailableZoneLevel())
            Controllers.zoneController.Reset(currentZone);
        else if (Controllers.zoneController.IsCompleted(currentZone))
            Controllers.zoneController.CompleteZone(currentZone);

        // Read again, because completing the zone may have raised it: if 12 has become 13,
        // progress mode moves the player on to 13.
        int highestAvailable = player.GetHighestAvailableZoneLevel();
        if (Controllers.settingsController.IsProgressModeEnabled() && currentZone.level < highestAvailable)
            ChangeZone(highestAvailable);
    }

    private void OnRaidMonsterKill(MonsterModel monster)
    {
        var fight = currentZone.fightModel;
        // A titan whose full life equals the fight's start life is followed by another fight one
        // level up, so the zone is neither frozen nor left.
        if (currentZone.isTitanZone && fight.startLife == monster.curMaxLife)
        {
            GameEvents.ShowGeneralMessage(OTexts.OVERKILL);
            fight.curLevel++;
            fight.startLife = Controllers.monsterController.GetLegacyImmortalMaxHealth(fight.curLevel);
            QueueNextMonster();
            return;
        }

        currentZone.frozen = true;
        if (currentZone.isNewImmortalZone)
            Controllers.autoClickController.DetachAllMonsterAutoclickers();
        GameEvents.ShowGeneralMessage(ITexts.immortal_defeated);
        QueueFightOver();
    }
}
