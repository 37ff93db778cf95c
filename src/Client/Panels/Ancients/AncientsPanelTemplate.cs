/*
 * Builds the tab of the ancients in two layouts. Both put the panel controller and an
 * AncientLevelInputChecker on one root object and fill it with a list whose entries come from
 * AncientEntryTemplate. The desktop layout adds the level scale panel at the head, while the phone
 * layout gives its list model a sorting row.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

/// <summary>What the tab of the ancients holds.</summary>
public static class AncientsPanelTemplate
{
    public static PanelController Build()
    {
        var panel = new AncientsPanelController();
        new SceneObject("AncientsPanel", panel, new AncientLevelInputChecker())
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                LevelScalePanelTemplate.Build(TabButtonType.AncientsTab).AtHead(),
                PanelParts.BuildList("AncientList", new AncientListModel(), AncientEntryTemplate.Build).BelowHead(),
            },
        };
        return panel;
    }

    public static PanelController BuildForPhone()
    {
        var panel = new AncientsPanelController();
        // The builder is passed on without being called, so no sorting row exists yet at this
        // point.
        var model = new AncientListModel { sortAncientEntry = AncientRowTemplates.BuildSorting };
        new SceneObject("AncientsPanel", panel, new AncientLevelInputChecker())
        {
            Box = { Anchors = Anchors.Fill },
            Children = { PanelParts.BuildList("AncientList", model, AncientEntryTemplate.Build).OnPhone() },
        };
        return panel;
    }
}
