/*
 * Assembles the mercenary tab: the header controller sits on the root object, the list of rows is
 * its only child, placed differently on phones, and the caller gets the controller back.
 */
using Engine.Layout;
using Engine.Scenes;
using Logic.Machine;

namespace Client.Panels;

/// <summary>What the tab of the mercenaries holds.</summary>
public static class MercenariesPanelTemplate
{
    public static PanelController Build()
    {
        var panel = new MercenaryHeaderController();
        var list = PanelParts.BuildList("MercenaryList", new MercenaryListModel(), MercenaryEntryTemplate.Build);
        new SceneObject("MercenariesPanel", panel)
        {
            Box = { Anchors = Anchors.Fill },
            Children = { Platform.IsMobileDisplay() ? list.OnPhone() : list.BelowHead() },
        };
        return panel;
    }
}
