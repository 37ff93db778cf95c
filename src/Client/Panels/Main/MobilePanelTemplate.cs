/*
 * Builds the scene tree of the phone's panel around a single MainPanelController. Build puts the
 * tabs into the layer behind the panel, then hangs both layers, the panel holder and the step
 * button into one sliding object, so that they move together. The panels themselves are not made
 * here: a tab only carries a function, and the controller calls it when it first needs the panel.
 * The controller's fields have to be filled before the tree is put together, because the tree
 * takes its children from them.
 */
using System.Numerics;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Panels;

/// <summary>The panel of the phone. Its tabs stand at the lower edge of the screen, and go up with it when one is opened.</summary>
public static class MobilePanelTemplate
{
    public const float TabsHeight = 66;

    /// <summary>
    /// StepWidth is the width of the button for the step of purchases, which shares the front bar
    /// with the open tab.
    /// </summary>
    private const float TabDistance = 66, TabIcon = 38, CrossSize = 18, StepWidth = 76;

    /// <summary>
    /// A tab is 66 + 6 = 72 high, so it is 6 higher than its bar.
    /// </summary>
    private static readonly Vector2 _tabSize = new(TabDistance, TabsHeight + 6);

    /// <param name="field">The play field, which goes up with the panel.</param>
    /// <param name="monster">The monster, which makes itself small above the panel.</param>
    public static SceneObject Build(SceneObject field, SceneObject monster)
    {
        var view = new MainPanelController
        {
            tabsBehind = Layer("Tabs"),
            tabInFront = Layer("OpenTab"),
            tabPlaces = (2, 0, TabDistance),
            levelQuantityToggle = new LevelScaleButtonView(),
        };
        (int Id, TabButtonType Type, string Sign, Func<PanelController> Panel)[] tabs =
        [
            (0, TabButtonType.HeroesTab, "tab-heroes", HeroesPanelTemplate.BuildForPhone),
            (1, TabButtonType.SkillsTab, "tab-skills", MobileSkillsPanelTemplate.Build),
            (2, TabButtonType.AncientsTab, "tab-ancients", AncientsPanelTemplate.BuildForPhone),
            (SidePanelTemplate.OutsidersTabOnPhone, TabButtonType.OutsidersTab, "tab-outsiders", OutsidersPanelTemplate.BuildForPhone),
            (3, TabButtonType.MercenariesTab, "tab-mercenaries", MercenariesPanelTemplate.Build),
            (4, TabButtonType.ShopTab, "tab-shop", MobileShopPanelTemplate.Build),
        ];
        // The order of the list, not the id, decides the order of the children: the outsiders have
        // id 5 but come fourth. Ids must differ, since the controller keeps its tabs by id, and id
        // 0 must exist, since it builds that panel at the start.
        foreach (var (id, type, sign, panel) in tabs)
            view.tabsBehind.Children.Add(MainTabTemplate.Build(id, type, sign, panel, _tabSize, TabIcon));

        // This is only the cross's first place. When a tab is opened, the controller moves the
        // cross onto it and makes it active.
        view.tabInFront.Children.Add(BuildCross(view.panelCloseButton = new UIEventHandler()));
        var step = Buttons.Secondary("Step", view.levelQuantityToggle);
        // The button starts 80 before the right edge and is 76 wide, which leaves a gap of 4.
        step.Box.Area = (MobileDisplayScaler.Width - StepWidth - 4, 4, StepWidth, TabsHeight - 6);
        view.panelHolder = new("Panel", Frames.Panel(), new KeepsClear()) { Box = { Anchors = Anchors.Fill } };
        return new("MainPanel", view)
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                new("Sliding", new MobilePanelSizer { worldElements = [field], shrunkElement = monster, panelElements = [view.panelHolder] })
                {
                    Box = { Width = MobileDisplayScaler.Width, Pivot = new(0.5f, 1) },
                    Children =
                    {
                        Bar("TabsBehind", view.tabsBehind),
                        view.panelHolder,
                        Bar("TabsInFront", view.tabInFront, step),
                        BuildTooltipPlace(),
                    },
                },
            },
        };
    }

    /// <summary>Tells that another tap on the open tab closes the panel.</summary>
    private static SceneObject BuildCross(UIEventHandler button) => new("ClosePanel", button, new HitArea(), new IgnoreControllerNavigation())
    {
        Active = false,
        Box = { Anchors = Anchors.Fill },
        Children = { new("Cross", Icons.Of("cross", CrossSize)) { Box = { Anchors = Anchors.BottomMiddle, Offset = new(0, 8) } } },
    };

    /// <summary>What the rows explain stands above the tabs.</summary>
    private static SceneObject BuildTooltipPlace()
    {
        // The positioner sits on the very object that it uses as its target. The offset is 66 + 4
        // = 70, 4 more than that of the bars.
        var positioner = new MobileTooltipPositioner();
        return positioner.bottomPanelTooltipTarget = new("TooltipPlace", positioner)
        {
            Box = { Anchors = Anchors.TopMiddle, Offset = new(0, TabsHeight + 4), Size = new(1, 1) },
        };
    }

    /// <summary>
    /// Both layers fill bars of the same size and offset, so a tab keeps its place when the
    /// controller moves it from one to the other.
    /// </summary>
    private static SceneObject Layer(string name) => new(name) { Box = { Anchors = Anchors.Fill } };

    /// <summary>A bar above the panel.</summary>
    private static SceneObject Bar(string name, params SceneObject[] children) => new(name, new KeepsClear())
    {
        Box = { Anchors = Anchors.TopEdge, Height = TabsHeight, Offset = new(0, TabsHeight) },
        Children = { children },
    };
}
