/*
 * Tells listeners about gold that spawns and about changes of the gold total, through the same
 * wrapped chains as GameEvents. The hub stores no amount and links none of its events, so the code
 * that changes the gold raises each one that applies.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Gameplay;

namespace Logic.Core;

/// <summary>The gold total, and gold that waits to be collected.</summary>
public static class GoldEvents
{
    public delegate void GoldEventDelegate(BigNumber goldAmount);
    /// <summary>
    /// Adds the monster to the amount. Listeners that need only the amount still have to take both
    /// parameters.
    /// </summary>
    public delegate void MonsterGoldEventDelegate(BigNumber gold, MonsterModel monsterModel);

    [AllowNull]
    public static GoldEventDelegate GoldCoinSpawned { get => _onGoldCoinSpawned.value; set => _onGoldCoinSpawned.value = value; }
    private static readonly EventWrapper<GoldEventDelegate> _onGoldCoinSpawned = new(_ => { });

    [AllowNull]
    public static GoldEventDelegate GoldAmountChanged { get => _onGoldAmountChanged.value; set => _onGoldAmountChanged.value = value; }
    private static readonly EventWrapper<GoldEventDelegate> _onGoldAmountChanged = new(_ => { });

    [AllowNull]
    public static MonsterGoldEventDelegate GoldSpawnedFromMonster { get => _onGoldSpawnedFromMonster.value; set => _onGoldSpawnedFromMonster.value = value; }
    private static readonly EventWrapper<MonsterGoldEventDelegate> _onGoldSpawnedFromMonster = new((_, _) => { });

    [AllowNull]
    public static Action TripleGoldRewarded { get => _onTripleGoldRewarded.value; set => _onTripleGoldRewarded.value = value; }
    /// <summary>
    /// Carries no amount, so a handler that shows one has to get it elsewhere.
    /// </summary>
    private static readonly EventWrapper<Action> _onTripleGoldRewarded = new(() => { });
}
