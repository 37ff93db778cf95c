/*
 * Holds the state of one fight. The constructor is private, so a fight comes from one of the
 * static factories, which fix its type and flags. Levels, damage, clicks and timestamps are open
 * fields that change while the fight runs.
 */
using Logic.Core;

namespace Logic.Persistence;

/// <summary>The state of a fight. Special fights remember what to put back when they end.</summary>
public sealed class FightModel
{
    public int curLevel;
    public int startLevel;
    public uint weakness;
    public BigNumber startLife;
    public BigNumber damageDone;
    public int prefightZone;
    public long lastClickTime;
    public long lastClickTimeIgnoreIdle;
    public long clickstormEnd;
    public long wildGoldEnd;
    public long raidStartDate;
    public long raidEndDate;
    public double totalClicks;
    public bool monsterKilled;

    private FightModel() { }

    /// <summary>
    /// Settable only during construction, so a running fight can't change its kind; another kind
    /// needs a new model.
    /// </summary>
    public FightType fightType { get; private init; }
    public bool isBonusFight { get; private init; }
    public bool isTestFight { get; private init; }
    public bool isPurchasedFight { get; private init; }

    /// <summary>
    /// Sets nothing: the type is the enum's zero value and both levels are 0 until the caller fills
    /// them in.
    /// </summary>
    public static FightModel GetNormalFightModel() => new();

    /// <summary>
    /// Both levels start equal: level 5 gives 5 and 5, and moving curLevel later leaves startLevel
    /// alone.
    /// </summary>
    public static FightModel GetMinigameFightModel(int level) =>
        new() { fightType = FightType.Minigame, curLevel = level, startLevel = level };

    public static FightModel GetTitanModel(int level, bool isPurchasedFight, bool isTestFight) => new()
    {
        fightType = FightType.Titan,
        curLevel = level,
        startLevel = level,
        isPurchasedFight = isPurchasedFight,
        isTestFight = isTestFight,
    };

    public static FightModel GetNewImmortalFightModel(
        int level, bool isBonusFight, bool isPurchasedFight, bool isTestFight) => new()
    {
        fightType = FightType.Immortal,
        curLevel = level,
        startLevel = level,
        isBonusFight = isBonusFight,
        isPurchasedFight = isPurchasedFight,
        isTestFight = isTestFight,
    };
}
