using Client.Ui;
using Engine.Scenes;
using Logic.Content;
using Logic.Gameplay;
using Logic.Progression;

namespace Client.Panels;

/// <summary>All achievements, alike beside alike. Those that pay rubies come last.</summary>
public sealed class AchievementListModel : ListModel
{
    public override uint[] GetIdsInList() =>
    [
        .. StaticData.GetAllData<AchievementData>()
            .OrderBy(achievement => achievement.desktopRewarded)
            .ThenBy(achievement => achievement.checkFunction, StringComparer.CurrentCulture)
            .ThenBy(achievement => achievement.id)
            .Select(achievement => achievement.id),
    ];

    /// <summary>Where nobody can sign in, the achievement for that is neither shown nor counted, unless it is earned.</summary>
    internal static bool CanBeHad(uint id) =>
        StaticData.GetData<AchievementData>(id)!.checkFunction != AchievementsController.AccountLogin
        || AccountOptions.AreOffered || Controllers.achievementsController.HasAchievement(id);

    public override bool IsEntryVisible(uint id) => CanBeHad(id);
    public override int GetScrollId() => ScrollMemory.ACHIEVEMENT_SCROLL_ID;
    public override TabButtonType GetTabType() => TabButtonType.AchievementsTab;

    public override EntryController InitializeEntry(SceneObject entry, uint entryId)
    {
        var controller = entry.Require<AchievementEntryController>();
        controller.SetId(entryId);
        return controller;
    }
}
