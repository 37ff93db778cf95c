/*
 * Lists the groups by number and sets up a row for each, with the same test for visibility as the
 * list of single achievements.
 */
using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;

namespace Client.Panels;

/// <summary>For phones: one entry for all achievements that count the same thing.</summary>
public sealed class AchievementGroupListModel : ListModel
{
    /// <summary>
    /// Groups are numbered from 1 without gaps: three groups give 1, 2, 3.
    /// </summary>
    public override uint[] GetIdsInList() =>
        [.. Enumerable.Range(1, Controllers.achievementsController.GetTotalAchievementGroups()).Select(id => (uint)id)];

    /// <summary>
    /// The first achievement decides for its whole group.
    /// </summary>
    public override bool IsEntryVisible(uint id) =>
        AchievementListModel.CanBeHad(Controllers.achievementsController.GetAchievementGroup(id)!.GetFirstAchievementId());

    public override TabButtonType GetTabType() => TabButtonType.AchievementsTab;

    public override EntryController InitializeEntry(SceneObject entry, uint entryId)
    {
        var controller = entry.Require<AchievementGroupEntryController>();
        controller.SetId(entryId);
        return controller;
    }
}
