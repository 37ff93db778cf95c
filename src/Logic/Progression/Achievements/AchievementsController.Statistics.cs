/*
 * Connects the statistic names in the content to values in the player's save. CreateCheckers goes
 * through all achievement data, finds the reader and family for each, builds its checker and sorts
 * it into the group for its statistic. The queries below then answer from the checkers, by
 * achievement, or from the groups, by number or name. The groups are static and empty until
 * CreateCheckers has run, so group queries before that find nothing.
 */
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>The statistics that achievements can ask for, by the names that the content uses.</summary>
public sealed partial class AchievementsController
{
    /// <summary>
    /// The one statistic that is a yes or no. The table turns it into 1 or 0, so a goal of 1 is
    /// reached once the flag is set.
    /// </summary>
    public const string AccountLogin = "tallowmereLogin";

    /// <summary>
    /// Each entry holds a function rather than a value, so the save is read when a statistic is
    /// asked for, not when this table is built. The keys must match the content's checkFunction
    /// exactly, including case. A new statistic needs an entry here before the content may use it.
    /// </summary>
    private static readonly Dictionary<string, AchievementFuncFlag> _statistics = new()
    {
        ["gold"] = new(() => Save.gold, AchievementFlags.GOLD),
        ["totalGold"] = new(() => Save.totalGold, AchievementFlags.GOLD),
        ["totalKills"] = new(() => Save.totalKills, AchievementFlags.KILLS),
        ["totalBossKills"] = new(() => Save.totalBossKills, AchievementFlags.KILLS),
        ["treasureChestsKilled"] = new(() => Save.treasureChestsKilled, AchievementFlags.KILLS),
        ["totalClicks"] = new(() => Save.totalClicks, AchievementFlags.CLICKS),
        ["mostClicksPerSecond"] = new(() => Save.mostClicksPerSecond, AchievementFlags.CLICKS),
        ["totalUpgrades"] = new(() => Save.totalUpgrades, AchievementFlags.UPGRADES),
        ["totalHeroLevels"] = new(() => Save.totalHeroLevels, AchievementFlags.HEROES),
        ["maxDps"] = new(() => Save.maxDps, AchievementFlags.DAMAGE),
        ["mostCritsPerSecond"] = new(() => Save.mostCritsPerSecond, AchievementFlags.CRITS),
        ["numWorldResets"] = new(() => Save.numWorldResets, AchievementFlags.RESETS),
        ["numberOfTranscensions"] = new(() => Save.numberOfTranscensions, AchievementFlags.RESETS),
        ["goldQuestsCompleted"] = new(() => Save.goldQuestsCompleted, AchievementFlags.QUESTS),
        ["relicQuestsCompleted"] = new(() => Save.relicQuestsCompleted, AchievementFlags.QUESTS),
        ["rubyQuestsCompleted"] = new(() => Save.rubyQuestsCompleted, AchievementFlags.QUESTS),
        ["skillQuestsCompleted"] = new(() => Save.skillQuestsCompleted, AchievementFlags.QUESTS),
        ["heroSoulQuestsCompleted"] = new(() => Save.heroSoulQuestsCompleted, AchievementFlags.QUESTS),
        ["total5MinuteQuests"] = new(() => Save.total5MinuteQuests, AchievementFlags.QUESTS),
        ["totalMercenariesBuried"] = new(() => Save.totalMercenariesBuried, AchievementFlags.MERCENARIES),
        ["totalMercenariesRevived"] = new(() => Save.totalMercenariesRevived, AchievementFlags.MERCENARIES),
        ["rushwickBuried"] = new(() => Save.rushwickBuried, AchievementFlags.MERCENARIES),
        ["highestMercenaryLevelEver"] = new(() => Save.highestMercenaryLevelEver, AchievementFlags.MERCENARIES),
        ["rarestMercenaryEver"] = new(() => Save.rarestMercenaryEver, AchievementFlags.MERCENARIES),
        ["mercenaryCount"] = new(() => Save.mercenaryCount, AchievementFlags.MERCENARIES),
        ["highestFinishedZone"] = new(() => Save.highestFinishedZone, AchievementFlags.ZONES),
        ["transcendentHighestFinishedZone"] = new(() => Save.transcendentHighestFinishedZone, AchievementFlags.ZONES),
        ["ancientSoulsTotal"] = new(() => Save.ancientSoulsTotal, AchievementFlags.ANCIENT_SOULS),
        ["totalRelicsReceived"] = new(() => Save.totalRelicsReceived, AchievementFlags.RELICS),
        [AccountLogin] = new(() => Save.hasLoggedIntoTallowmereAccount ? 1 : 0, AchievementFlags.ACCOUNT),
    };

    /// <summary>One group for each statistic, numbered from 1 in the order of the content.</summary>
    private static readonly List<AchievementGroup> _achievementGroups = [];

    /// <summary>How to read a statistic, and the family that says when it may have changed.</summary>
    public readonly record struct AchievementFuncFlag(AchievementCheckFunc func, int flags);

    /// <summary>
    /// Asks the controller each time instead of keeping the model, so the readers above follow
    /// whichever save it currently returns.
    /// </summary>
    private static UserDataModel Save => Controllers.userDataController.GetUserDataModel();

    /// <summary>
    /// Throws for an unknown name, so a misspelt check function in the content stops CreateCheckers
    /// instead of leaving an achievement that can't be earned. FindGroup, by contrast, answers
    /// null.
    /// </summary>
    private static AchievementFuncFlag GetAchievementFuncFlags(string checkFunction) =>
        _statistics.TryGetValue(checkFunction, out var statistic)
            ? statistic
            : throw new ArgumentException("Could not find achievement function for" + checkFunction);

    private static AchievementChecker[] CreateCheckers()
    {
        // The list is static and outlives a call. Without this, a second run would add every id to
        // its group again and double the counts.
        _achievementGroups.Clear();
        // Keeps the order of the data, and CreateChecker fills the groups as it goes, so the order
        // of the content also decides the group numbers.
        var checkers = Array.ConvertAll(StaticData.GetAllData<AchievementData>(), CreateChecker);
        // Has to wait until every achievement is in. Sorting is by id, and the group's first,
        // final and next lookups rely on that order, so ids within a statistic should rise with
        // difficulty.
        _achievementGroups.ForEach(group => group.Sort());
        return checkers;
    }

    private static AchievementChecker CreateChecker(AchievementData achievement)
    {
        // Comes before the group lookup, so an unknown statistic throws without leaving an empty
        // group behind.
        var (func, flags) = GetAchievementFuncFlags(achievement.checkFunction);
        var group = FindGroup(achievement.checkFunction);
        // The count is taken before the new group is added: the first group gets 1, the next 2.
        // GetAchievementGroup relies on this to turn a number back into an index.
        if (group is null)
            _achievementGroups.Add(group = new AchievementGroup((uint)_achievementGroups.Count + 1, achievement.checkFunction));
        // A new group gets its first achievement at once, so none stays empty and
        // GetAchievementProgressByPercentage never divides by zero. With 3 of 12 obtained it
        // answers 0.25.
        group.AddAchievement(achievement.id);
        return new AchievementChecker(achievement, func, flags);
    }

    private static AchievementGroup? FindGroup(string checkFunction) =>
        _achievementGroups.Find(group => group.checkFunction == checkFunction);

    /// <summary>
    /// Works for any statistic in the table, even one that no achievement uses, but throws for an
    /// unknown name.
    /// </summary>
    public BigNumber GetResultByCheckFunction(string checkFunction) => GetAchievementFuncFlags(checkFunction).func();

    /// <summary>
    /// Null and an achievement without a checker both give 0, which a caller can't tell from a
    /// statistic that really is 0.
    /// </summary>
    public BigNumber GetAchievementProgress(AchievementData? achievementData) =>
        achievementData is null ? 0 : FindChecker(achievementData.id)?.GetProgress() ?? 0;

    /// <summary>
    /// The goal was parsed from the content when the checker was made, so unlike the progress it
    /// doesn't change during play.
    /// </summary>
    public BigNumber GetAchievementGoal(AchievementData? achievementData) =>
        achievementData is null ? 0 : FindChecker(achievementData.id)?.goal ?? 0;

    public int GetTotalAchievementGroups() => _achievementGroups.Count;
    /// <summary>
    /// Group 1 is at index 0. Number 0 becomes index -1, which like any number past the end gives
    /// null rather than an exception.
    /// </summary>
    public AchievementGroup? GetAchievementGroup(uint groupId) => _achievementGroups.ElementAtOrDefault((int)groupId - 1);
    /// <summary>
    /// Null also for a known statistic when no achievement in the content uses it.
    /// </summary>
    public AchievementGroup? GetAchievementGroupByFunction(string checkFunction) => FindGroup(checkFunction);
    public int GetTotalAchievementsInGroup(uint groupId) => GetAchievementGroup(groupId)?.numAchievementsInGroup ?? 0;

    /// <summary>
    /// An unknown group simply contains nothing, so the answer is false.
    /// </summary>
    public bool IsAchievementInGroup(uint achievementId, uint groupId) =>
        GetAchievementGroup(groupId)?.IsAchievementInGroup(achievementId) ?? false;

    /// <summary>
    /// Counted afresh through the achievements controller at each call, so it needs no update when
    /// an achievement is earned.
    /// </summary>
    public int GetTotalAchievementsObtainedInGroup(uint groupId) =>
        GetAchievementGroup(groupId)?.GetNumAchievementsInGroupObtained() ?? 0;

    public int GetTotalAchievementsObtainedByFunction(string checkFunction) =>
        FindGroup(checkFunction)?.GetNumAchievementsInGroupObtained() ?? 0;

    /// <summary>From 0 to 1.</summary>
    public double GetAchievementProgressByPercentage(string checkFunction) => FindGroup(checkFunction) is { } group
        ? (double)group.GetNumAchievementsInGroupObtained() / group.numAchievementsInGroup
        : 0;
}
