/*
 * Builds the clan panel's controller together with its tree of scene objects. Build makes the
 * controller first, and the helpers then store in its public fields the parts that it later shows,
 * hides and fills with text. Positions follow from a few constants, and from the room that a
 * phone's or a desktop's display needs beside the heading. The screens themselves are not built
 * here: the controller adds them to one of the two holders when they are first shown.
 */
using Client.Panels;
using Client.Ui;
using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Logic.Machine;

namespace Client.Clans;

/// <summary>Heading and tabs above the place for the screens.</summary>
public static class ClanPanelTemplate
{
    /// <summary>
    /// RoomForSigns is kept free at the right of the heading. On the desktop the refresh button
    /// begins 16 + 10 = 26 from the edge and the turning sign 16 + 40 = 56, both within these 80.
    /// </summary>
    private const float Inset = 16, HeaderHeight = 34, TabHeight = 44, TabTextSize = 11, RoomForSigns = 80;

    /// <summary>What the heading leaves to the gold on the desktop, and to the cross on a phone.</summary>
    private static float RoomAtLeft => Platform.IsMobileDisplay() ? 100 : 176;
    /// <summary>
    /// Added to the right margins of the heading, the refresh button and the turning sign alike, so
    /// the three move together.
    /// </summary>
    private static float RoomAtRight => Platform.IsMobileDisplay() ? Buttons.TouchSize : 0;

    /// <summary>The longest names of clans need smaller letters on a phone.</summary>
    internal static float HeadingWidthOnPhone => MobileDisplayScaler.Width - RoomAtLeft - RoomForSigns - RoomAtRight;

    /// <summary>
    /// The last key is one full turn from the first, so the loop starts over without a jump.
    /// </summary>
    private static readonly ClipSet _turning = new() { new Clip("turn", 1, isLoop: true) { { "", Channel.Turn, (0, 0), (1, -360) } } };

    public static ClanPanelController Build()
    {
        // The controller has to exist before the tree: BuildHeader places its headerTF, and
        // BuildTab writes into tabTexts, which would be null without the empty dictionary.
        var view = new ClanPanelController { headerTF = ClanLayout.Name(Labels.Title("", TextAlign.Center)), tabTexts = [] };
        // The tabs begin at 16 + 34 = 50 plus one Theme.Grid. Screens without tabs begin at the
        // same height, those with tabs 44 and another Theme.Grid lower.
        float tabsTop = Inset + HeaderHeight + Theme.Grid;
        // Needs no variable, because the controller's Object leads to it. The notice and the
        // turning sign stand outside topUI, so they can be seen while Init has switched that off.
        new SceneObject("ClanPanel", view)
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                new("Notice", view.messageTF = Labels.Speech()) { Box = { Anchors = Anchors.Fill, Margin = 64 } },
                (view.subPanelHolder = Holder("Screens", tabsTop)),
                (view.tabbedSubPanelHolder = Holder("MemberScreens", tabsTop + TabHeight + Theme.Grid)),
                (view.topUI = new("Top")
                {
                    Box = { Anchors = Anchors.Fill },
                    Children = { BuildHeader(view), BuildTabs(view, tabsTop) },
                }),
                BuildLoading(view),
            },
        };
        return view;
    }

    /// <summary>
    /// The bottom margin is 16 + 4 = 20.
    /// </summary>
    private static SceneObject Holder(string name, float top) =>
        new(name) { Box = { Anchors = Anchors.Fill, Margin = new Edges(Inset, top, Inset, Inset + 4) } };

    private static SceneObject BuildHeader(ClanPanelController view)
    {
        // The button is a sibling of the plate and not its child, because UpdateDisplay switches
        // the two on and off separately.
        var refresh = ClanLayout.Sign("Refresh", view.refreshButton = new ButtonView(), "refresh");
        refresh.Box.Anchors = Anchors.TopRight;
        refresh.Box.Margin = new Edges(0, Platform.IsMobileDisplay() ? 0 : Inset + 6, Inset + 10 + RoomAtRight, 0);
        return new("Header")
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                (view.headerPlate = new("Plate")
                {
                    Box = { Anchors = Anchors.TopEdge, Height = HeaderHeight, Margin = new Edges(RoomAtLeft, Inset, RoomForSigns + RoomAtRight, 0) },
                    Children = { new("Text", view.headerTF) { Box = { Anchors = Anchors.Fill } } },
                }),
                refresh,
            },
        };
    }

    /// <summary>The sign that turns beside the button while the server is asked.</summary>
    private static SceneObject BuildLoading(ClanPanelController view) => view.loadingAnimation = new("Loading", Icons.Of("refresh", ClanLayout.SignSize), new Animator(_turning))
    {
        Active = false,
        Box = { Anchors = Anchors.TopRight, Margin = new Edges(0, Inset + 6, Inset + 40 + RoomAtRight, 0), Pivot = new(0.5f, 0.5f) },
    };

    /// <summary>
    /// ClanManagement has to stay last, since managementTab is taken from the end of the array.
    /// </summary>
    private static SceneObject BuildTabs(ClanPanelController view, float top)
    {
        (ClanSubpanelType Type, TabButtonType? Mark)[] kinds =
        [
            (ClanSubpanelType.ClanMessages, null),
            (ClanSubpanelType.ImmortalRaids, TabButtonType.ImmortalsRaidTab),
            (ClanSubpanelType.LegacyRaids, TabButtonType.LegacyRaidTab),
            (ClanSubpanelType.ClanOptions, null),
            (ClanSubpanelType.ClanManagement, null),
        ];
        var marks = new List<TabAttentionComponent>();
        // The spread runs BuildTab at once for each kind, which also fills marks. Copying marks
        // into attentions before this would leave that array empty.
        view.tabs = [.. kinds.Select(kind => BuildTab(view, kind.Type, kind.Mark, marks))];
        view.attentions = [.. marks];
        // ShowParticularScreen shows this tab to the clan's master only.
        view.managementTab = view.tabs[^1].Object;
        return view.contentHolder = new("Tabs", new Row { Spacing = 4 })
        {
            Box = { Anchors = Anchors.TopEdge, Height = TabHeight, Margin = new Edges(Inset, top, Inset, 0) },
            Children = { view.tabs.Select(tab => tab.Object) },
        };
    }

    private static TabButtonController BuildTab(ClanPanelController view, ClanSubpanelType type, TabButtonType? mark, List<TabAttentionComponent> marks)
    {
        // The tree and the tab controller share this one frame, so a picture that the controller
        // sets on it appears on the tab.
        var ground = Frames.Of("button-secondary");
        var tab = new TabButtonController
        {
            id = (int)type,
            _image = ground,
            _selectedSprite = UiPictures.Frame("button-selected"),
            _unselectedSprite = UiPictures.Frame("button-secondary"),
        };
        // Empty until UpdateTabTexts runs in OnStarted. ShowContentForTab turns each tab's id back
        // into a type and looks up its label here, so a tab without an entry would make that
        // lookup throw.
        var text = view.tabTexts[type] = Labels.Small("", TextAlign.Center);
        text.Color = Theme.Text;
        text.Size = TabTextSize;
        var item = new SceneObject(type.ToString(), ground, tab, new Stack { Padding = new Edges(7, 5, 7, 6) })
        {
            Box = { Grow = 1 },
            Children = { new("Text", text) },
        };
        // Just the two raid tabs carry a mark. OnUpdate switches it on and off by whether rewards
        // of that raid are waiting.
        if (mark != null)
        {
            var attention = TabAttentionTemplate.Build(mark.Value);
            marks.Add(attention);
            item.Children.Add(attention.Object);
        }
        return tab;
    }
}
