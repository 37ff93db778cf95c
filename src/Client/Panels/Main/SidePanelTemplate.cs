using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

/// <summary>The panel at the left of the play field, its tabs, and the counters beside it.</summary>
public static class SidePanelTemplate
{
    private const int TabWidth = 46, TabHeight = 56, TabIcon = 32;

    /// <param name="buildClans">The panel of the clans, who know this one.</param>
    public static SceneObject Build(Func<PanelController>? buildClans = null)
    {
        var view = new MainPanelController { tabsBehind = Layer("Tabs"), tabInFront = Layer("OpenTab") };
        (TabButtonType Type, string Sign, Func<PanelController>? Panel)[] tabs =
        [
            (TabButtonType.HeroesTab, "heroes", HeroesPanelTemplate.Build),
            (TabButtonType.AncientsTab, "ancients", AncientsPanelTemplate.Build),
            (TabButtonType.OutsidersTab, "outsiders", OutsidersPanelTemplate.Build),
            (TabButtonType.RelicsTab, "relics", RelicsPanelTemplate.Build),
            (TabButtonType.MercenariesTab, "mercenaries", MercenariesPanelTemplate.Build),
            (TabButtonType.ClansTab, "clans", buildClans),
            (TabButtonType.AchievementsTab, "achievements", AchievementsPanelTemplate.Build),
            (TabButtonType.StatsTab, "statistics", StatsPanelTemplate.Build),
        ];
        foreach (var (type, sign, panel) in tabs)
        {
            if (panel != null)
                view.tabsBehind.Children.Add(BuildTab(type, sign, panel));
        }
        return new("SidePanel", view)
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                view.tabsBehind,
                (view.panelHolder = new("Panel", Frames.Panel()) { Box = { Area = (8, 52, 496, 580) } }),
                view.tabInFront,
                PanelHeaderTemplate.Build(),
            },
        };
    }

    private static SceneObject Layer(string name) => new(name) { Box = { Anchors = Anchors.Fill } };

    private static SceneObject BuildTab(TabButtonType type, string sign, Func<PanelController> panel)
    {
        var ground = Frames.Of("tab");
        var tab = new TabButtonController
        {
            id = (int)type,
            tabButtonType = type,
            panel = panel,
            _image = ground,
            _selectedSprite = UiPictures.Frame("tab-active"),
            _unselectedSprite = UiPictures.Frame("tab"),
        };
        return new(type.ToString(), ground, tab, new UIEventHandler().AddListener(UIEventType.LeftClick, _ => tab.OnClick()))
        {
            Box = { Anchors = Anchors.TopLeft, Size = new(TabWidth, TabHeight) },
            Children =
            {
                new("Sign", Icons.Of("tab-" + sign, TabIcon)) { Box = { Anchors = Anchors.TopMiddle, Margin = new Edges(0, 9, 0, 0) } },
                TabAttentionTemplate.Build(type).Object,
            },
        };
    }
}
