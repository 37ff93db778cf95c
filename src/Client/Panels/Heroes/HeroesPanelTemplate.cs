using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Panels;

/// <summary>What the tab of the heroes holds: the steps of purchases above their list. Left of the steps there is room for the gold.</summary>
public static class HeroesPanelTemplate
{
    internal const float RowSpacing = 6;

    public static SceneObject Build()
    {
        var steps = LevelScalePanelTemplate.Build(TabButtonType.HeroesTab);
        steps.Box.Anchors = Anchors.TopRight;
        steps.Box.Height = 32;
        steps.Box.Margin = new Edges(0, 20, 24, 0);

        var scrollbar = new ScrollBar(ScrollZero.Start);
        var entries = new SceneObject("Heroes",
            new HeroListModel(),
            new EntryListContentController { entryPrefab = HeroEntryTemplate.Build, scrollbar = scrollbar },
            new Column { Spacing = RowSpacing, Padding = new Edges(0, 2) });
        var list = ScrollLists.Build("HeroList", new ScrollArea(), scrollbar, entries);
        list.Box.Anchors = Anchors.Fill;
        list.Box.Margin = new Edges(16, 60, 16, 16);

        return new("HeroesPanel", new HeroLevelInputChecker(), new AutoclickerLevelInputChecker())
        {
            Box = { Anchors = Anchors.Fill },
            Children = { steps, list },
        };
    }
}
