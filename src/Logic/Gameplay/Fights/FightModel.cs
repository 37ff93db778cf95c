/*
 * Carries the state of one fight, built only through the static factories because both
 * constructors are private. A normal fight starts from default values. A minigame, titan or
 * immortal fight goes through the second constructor, which copies click times, skill end times
 * and the raid window from the controllers at that moment, so later changes there do not reach the
 * model.
 */
using Logic.Core;
using Logic.Machine;

namespace Logic.Gameplay;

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

    /// <summary>
    /// Leaves fightType at its default of 0, which is FightType.Normal.
    /// </summary>
    private FightModel() { }

    /// <summary>A special fight, with the times that it must put back.</summary>
    private FightModel(FightType type, int level)
    {
        fightType = type;
        curLevel = level;
        startLevel = level;
        lastClickTime = Controllers.clickCounter.GetLastClickTime();
        lastClickTimeIgnoreIdle = Controllers.clickCounter.GetLastClickTimeIgnoreIdle();
        clickstormEnd = Controllers.skillsController.GetClickstormEnd();
        wildGoldEnd = Controllers.skillsController.GetWildGoldEnd();
        // Must be set before raidStartDate, which is this minus one day: the window runs from
        // today's raid start to tomorrow's.
        raidEndDate = Controllers.guildController.GetTomorrowsRaidStartTime();
        raidStartDate = raidEndDate - ServerTimeKeeper.MS_IN_ONE_DAY;
    }

    public FightType fightType { get; }
    /// <summary>
    /// Only the immortal factory can set this; it stays false for the other kinds.
    /// </summary>
    public bool isBonusFight { get; private init; }
    public bool isTestFight { get; private init; }
    public bool isPurchasedFight { get; private init; }

    public static FightModel GetNormalFightModel() => new();

    public static FightModel GetMinigameFightModel(int level) => new(FightType.Minigame, level);

    public static FightModel GetTitanModel(int level, bool isPurchasedFight, bool isTestFight) =>
        new(FightType.Titan, level) { isPurchasedFight = isPurchasedFight, isTestFight = isTestFight };

    public static FightModel GetNewImmortalFightModel(
        int level, bool isBonusFight, bool isPurchasedFight, bool isTestFight) =>
        new(FightType.Immortal, level)
        {
            isBonusFight = isBonusFight,
            isPurchasedFight = isPurchasedFight,
            isTestFight = isTestFight,
        };
}
