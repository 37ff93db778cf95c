/*
 * Builds the heroes tab as a tree of scene objects, in one version with the purchase steps above
 * the list and one for phones with just the list. Both hang a fresh PanelController on the root
 * and return it, so the caller reaches the tree through that component.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

/// <summary>What the tab of the heroes holds: the steps of purchases above their list.</summary>
public static class HeroesPanelTemplate
{
    public static PanelController Build()
    {
        var panel = new PanelController();
        new SceneObject("HeroesPanel", panel, new HeroLevelInputChecker(), new AutoclickerLevelInputChecker())
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                LevelScalePanelTemplate.Build(TabButtonType.HeroesTab).AtHead(),
                PanelParts.BuildList("HeroList", new HeroListModel(), HeroEntryTemplate.Build).BelowHead(),
            },
        };
        return panel;
    }

    public static PanelController BuildForPhone()
    {
        var panel = new PanelController();
        new SceneObject("HeroesPanel", panel, new HeroLevelInputChecker())
        {
            // With no head to leave room for, OnPhone sets a margin of 8 on all sides.
            Box = { Anchors = Anchors.Fill },
            Children = { PanelParts.BuildList("HeroList", new HeroListModel(), MobileHeroEntryTemplate.Build).OnPhone() },
        };
        return panel;
    }
}
