/*
 * Keeps what happens to a monster apart from what should be shown or played for it. The two groups
 * use separate wrappers: raising MonsterDied does not raise ShowMonsterDeath, so a sender that
 * wants both must invoke both. That lets the state of the game change without a visible effect.
 * Handlers run within the call, in the order they were added.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Gameplay;

namespace Logic.Core;

/// <summary>The life of a monster, and what its view must show of it.</summary>
public static class MonsterEvents
{
    public delegate void MonsterEventDelegate(MonsterModel monster);
    /// <summary>
    /// Names no monster: a handler learns the amount and whether it was a critical hit, but must
    /// already know which monster to show it on.
    /// </summary>
    public delegate void MonsterDamageEvent(BigNumber damageTaken, bool isCrit);

    [AllowNull]
    public static MonsterEventDelegate MonsterDied { get => _onMonsterDie.value; set => _onMonsterDie.value = value; }
    private static readonly EventWrapper<MonsterEventDelegate> _onMonsterDie = new(_ => { });

    [AllowNull]
    public static MonsterEventDelegate MonsterSpawned { get => _onMonsterSpawned.value; set => _onMonsterSpawned.value = value; }
    private static readonly EventWrapper<MonsterEventDelegate> _onMonsterSpawned = new(_ => { });

    /// <summary>
    /// Passes the model without the size of the change; a handler that needs the difference must
    /// remember the earlier health.
    /// </summary>
    [AllowNull]
    public static MonsterEventDelegate MonsterHealthChanged { get => _onMonsterHealthChanged.value; set => _onMonsterHealthChanged.value = value; }
    private static readonly EventWrapper<MonsterEventDelegate> _onMonsterHealthChanged = new(_ => { });

    [AllowNull]
    public static MonsterDamageEvent ShowMonsterDamage { get => _onShowMonsterDamage.value; set => _onShowMonsterDamage.value = value; }
    private static readonly EventWrapper<MonsterDamageEvent> _onShowMonsterDamage = new((_, _) => { });

    [AllowNull]
    public static MonsterEventDelegate ShowSpawnedMonster { get => _onShowMonsterSpawn.value; set => _onShowMonsterSpawn.value = value; }
    private static readonly EventWrapper<MonsterEventDelegate> _onShowMonsterSpawn = new(_ => { });

    [AllowNull]
    public static MonsterEventDelegate ShowMonsterDeath { get => _onShowMonsterDie.value; set => _onShowMonsterDie.value = value; }
    private static readonly EventWrapper<MonsterEventDelegate> _onShowMonsterDie = new(_ => { });

    /// <summary>
    /// Carries neither damage nor the critical flag; a handler that depends on those belongs on
    /// ShowMonsterDamage.
    /// </summary>
    [AllowNull]
    public static Action PlayMonsterHit { get => _onPlayMonsterHit.value; set => _onPlayMonsterHit.value = value; }
    private static readonly EventWrapper<Action> _onPlayMonsterHit = new(() => { });

    /// <summary>Carries the damage per click.</summary>
    [AllowNull]
    public static Action<BigNumber> ClickDamageApplied { get => _onClickDamageApplied.value; set => _onClickDamageApplied.value = value; }
    private static readonly EventWrapper<Action<BigNumber>> _onClickDamageApplied = new(_ => { });
}
