using System.Globalization;
using Logic.Content;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>
/// Achievements. Rules that change a statistic only say so; once in each frame those that it concerns are checked.
/// </summary>
public sealed partial class AchievementsController : BaseController
{
    private const int AllFlags = 0xFFFFFF;
    /// <summary>Made once, for all saves of this process.</summary>
    private static AchievementChecker[]? _achievementCheckers;

    private readonly UserDataModel _userData;

    /// <summary>The achievements earned, by id.</summary>
    private readonly Dictionary<uint, bool> _achievements;

    /// <summary>Whether the rubies for an achievement were collected; without an entry there are none to collect.</summary>
    private readonly Dictionary<uint, bool> _collectedAchievements;

    private int _flags = AllFlags;
    private bool _hasUncollectedAchievement;

    static AchievementsController() => FreshProcess.OnReset(() =>
    {
        _achievementCheckers = null;
        _achievementGroups.Clear();
    });

    public AchievementsController(UserDataModel userData)
    {
        _userData = userData;
        _achievements = userData.achievements;
        _collectedAchievements = userData.collectedAchievements;
        _achievementCheckers ??= CreateCheckers();
    }

    public override void Init()
    {
        foreach (var checker in _achievementCheckers!)
        {
            uint id = checker.achievementData.id;
            checker.obtained = _achievements.GetValueOrDefault(id);
            checker.collectedReward = _collectedAchievements.GetValueOrDefault(id);
        }
    }

    public void CheckAchievements() => _flags |= AllFlags;

    /// <param name="achievementFlags">Bits of <see cref="AchievementFlags"/>.</param>
    public void CheckAchievements(int achievementFlags) => _flags |= achievementFlags;

    public void Update()
    {
        int flags = _flags;
        _flags = 0;
        if (flags == 0)
            return;

        _hasUncollectedAchievement = false;
        foreach (var checker in _achievementCheckers!)
        {
            if ((checker.flags & flags) != 0 && checker.EarnedAchievement())
                Earn(checker);
            if (checker is { obtained: true, collectedReward: false })
                _hasUncollectedAchievement |= _collectedAchievements.ContainsKey(checker.achievementData.id);
        }
        if (_hasUncollectedAchievement && !Platform.IsMobileDisplay())
            PayWaitingRubies();
    }

    private void Earn(AchievementChecker checker)
    {
        var achievement = checker.achievementData;
        checker.obtained = true;
        _achievements[achievement.id] = true;
        Log.Write($"Got achievement '{achievement.id}', '{achievement.name}'");
        GrantRewardFromAchievement(achievement);

        // On a phone the player collects the rubies.
        if (Platform.IsMobileDisplay())
            _collectedAchievements[achievement.id] = false;
        else if (achievement is { desktopRewarded: true, premiumCurrency: > 0 })
            PayRubies(checker);
        AchievementEvents.AchievementUnlocked(achievement);
    }

    private void PayRubies(AchievementChecker checker)
    {
        var achievement = checker.achievementData;
        checker.collectedReward = true;
        _collectedAchievements[achievement.id] = true;
        Controllers.rubiesController.AddRubies(achievement.premiumCurrency, RubiesOrigin.Achievement);
        AchievementEvents.AchievementRewardCollected(achievement);
    }

    /// <summary>Applies what an achievement brings beside rubies.</summary>
    public void GrantRewardFromAchievement(AchievementData achievementData)
    {
        if (achievementData.rewardFunction == "addClickDamage")
            Controllers.userDataController.AddClickDamage(long.Parse(achievementData.rewardParams, CultureInfo.InvariantCulture));
        else if (GrantsSouls(achievementData))
            Controllers.heroSoulsController.AddSouls(new BigNumber(achievementData.rewardParams), recalculateDamage: true, dispatchEvent: true);
    }

    /// <summary>Souls are kept through ascensions; every other reward has to be granted anew.</summary>
    internal static bool GrantsSouls(AchievementData achievement) => achievement.rewardFunction == "addSouls";

    /// <returns>The rubies; 0 when none were waiting.</returns>
    public int CollectAchievementReward(uint achievementId)
    {
        if (!IsAchievementRewardAvailable(achievementId) || FindChecker(achievementId) is not { } checker)
            return 0;
        PayRubies(checker);
        AudioEvents.PlaySFX(SoundIds.Reward);
        _flags |= AchievementFlags.UPDATE_COLLECTED;
        return checker.achievementData.premiumCurrency;
    }

    /// <summary>
    /// For a transcension, which forgets what waits, and for a game that comes from a phone: on a computer nothing collects it.
    /// </summary>
    internal void PayWaitingRubies()
    {
        uint[] waiting = [.. _collectedAchievements.Keys.Where(id => !_collectedAchievements[id])];
        foreach (uint id in waiting)
        {
            _collectedAchievements[id] = true;
            FindChecker(id)?.collectedReward = true;
        }
        int rubies = waiting.Sum(id => StaticData.GetData<AchievementData>(id)?.premiumCurrency ?? 0);
        if (rubies > 0)
            Controllers.rubiesController.AddRubies(rubies, RubiesOrigin.Achievement);
    }

    /// <summary>For developers: lets the achievement be earned once more.</summary>
    public void ClearAchievement(uint achievementId)
    {
        _achievements.Remove(achievementId);
        _collectedAchievements.Remove(achievementId);
        var checker = FindChecker(achievementId);
        checker?.Reset();
        if (checker?.achievementData.checkFunction == AccountLogin)
            _userData.hasLoggedIntoTallowmereAccount = false;
    }

    /// <summary>The rubies of some achievement wait for the player.</summary>
    public bool HasUncollectedAchievements() => _hasUncollectedAchievement;

    public bool HasAchievement(uint achievementId) => _achievements.ContainsKey(achievementId);
    public bool IsAchievementRewardAvailable(uint achievementId) => IsRewardCollected(achievementId) == false;
    public bool HasClaimedAchievementReward(uint achievementId) => IsRewardCollected(achievementId) == true;

    private bool? IsRewardCollected(uint achievementId) =>
        Platform.IsMobileDisplay() && _collectedAchievements.TryGetValue(achievementId, out bool isCollected) ? isCollected : null;

    private static AchievementChecker? FindChecker(uint achievementId) =>
        Array.Find(_achievementCheckers!, checker => checker.achievementData.id == achievementId);
}
