/*
 * Supplies the list with its ids, its scroll memory and its tab, and binds each built entry to an
 * outsider through SetId.
 */
using Client.Ui;
using Engine.Scenes;
using Logic.Content;

namespace Client.Panels;

/// <summary>The way to transcend, and all outsiders but one that has retired.</summary>
public sealed class OutsiderListModel : ListModel
{
    private const uint Retired = 4;

    public Func<SceneObject> transcensionOptionEntry = TranscensionOptionTemplate.Build;

    public override uint[] GetIdsInList() => [.. StaticData.GetAllIDs<OutsiderData>().Where(id => id != Retired)];
    public override int GetScrollId() => ScrollMemory.OUTSIDERS_SCROLL_ID;
    public override TabButtonType GetTabType() => TabButtonType.OutsidersTab;

    public override EntryController InitializeEntry(SceneObject entry, uint entryId)
    {
        var controller = entry.Require<OutsiderEntryController>();
        controller.SetId(entryId);
        return controller;
    }

    /// <summary>
    /// Added straight to the parent and not through an id, so the option needs no outsider entry
    /// and GetIdsInList needn't know of it.
    /// </summary>
    protected override void OnPreInit(SceneObject targetParent) => targetParent.Children.Add(transcensionOptionEntry());
}
