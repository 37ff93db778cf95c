using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

/// <summary>What the tab of the mercenaries holds.</summary>
public static class MercenariesPanelTemplate
{
    public static PanelController Build()
    {
        var panel = new MercenaryHeaderController();
        new SceneObject("MercenariesPanel", panel)
        {
            Box = { Anchors = Anchors.Fill },
            Children = { PanelParts.BuildList("MercenaryList", new MercenaryListModel(), MercenaryEntryTemplate.Build).BelowHead() },
        };
        return panel;
    }
}
