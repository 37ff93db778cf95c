/*
 * Plain state that MonsterController changes; a curLife of 0 or less means dead.
 */
using Logic.Core;

namespace Logic.Gameplay;

/// <summary>The monster on screen.</summary>
public sealed class MonsterModel
{
    public uint id;
    public int level;
    public bool isBoss;
    public bool isPrimal;
    public bool isTitan;
    public bool isNewImmortal;
    public bool isMiniGame;
    public BigNumber curLife;
    /// <summary>
    /// GetMaxLife rewrites this and scales curLife to keep their ratio.
    /// </summary>
    public BigNumber curMaxLife;
}
