/*
 * Builds the immortal's page with the class choice and the fight as its two children, of which the
 * controller activates at most one.
 */
using Engine.Layout;
using Engine.Scenes;

namespace Client.Clans;

static class ClanImmortalRaidTemplate
{
    public static ClanImmortalRaidPanelController Build()
    {
        // Both panels are set before the view joins a scene object, as its OnCreated uses them.
        var view = new ClanImmortalRaidPanelController
        {
            classSelectionPanel = ClanClassSelectionTemplate.Build(),
            fightImmortalPanel = ClanFightImmortalsTemplate.Build(),
        };
        new SceneObject("ImmortalRaid", view)
        {
            Box = { Anchors = Anchors.Fill },
            Children = { view.classSelectionPanel.Object, view.fightImmortalPanel.Object },
        };
        return view;
    }
}
