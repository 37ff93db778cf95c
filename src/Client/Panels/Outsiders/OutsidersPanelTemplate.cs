/*
 * Puts together the panel of the outsiders, with one private Build shared by the desktop and
 * phones. The two public methods differ in the level steps, which phones go without, and in how
 * the list is placed. The access checker gets the header, the content and the teaser, and shows
 * either the first two or the teaser. The picture of the realm is not among them, so the checker
 * leaves it in view in both cases.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Panels;

/// <summary>What the tab of the outsiders holds: their realm with the souls that were brought there, and their list.</summary>
public static class OutsidersPanelTemplate
{
    private const float HeaderHeight = 118, HeaderWidth = 464, LockSize = 64, RealmWidth = 900;

    /// <summary>Brings the moon of the realm behind the texts.</summary>
    private const float MoonAside = -184;

    /// <summary>
    /// HeaderHeight sizes the header and also shifts the list, so a change to it moves both
    /// together.
    /// </summary>
    public static PanelController Build() => Build(
        LevelScalePanelTemplate.Build(TabButtonType.OutsidersTab).AtHead(), list => list.BelowHead(above: HeaderHeight + Theme.Grid));

    public static PanelController BuildForPhone() => Build(null, list => list.OnPhone(above: HeaderHeight));

    private static PanelController Build(SceneObject? steps, Func<SceneObject, SceneObject> place)
    {
        var access = new OutsidersAccessChecker { teaserText = Labels.Outlined(), header = BuildHeader() };
        access.content = new("Content", new OutsiderLevelInputChecker())
        {
            Box = { Anchors = Anchors.Fill },
            Children = { place(PanelParts.BuildList("OutsiderList", new OutsiderListModel(), OutsiderEntryTemplate.Build)) },
        };
        // The steps belong to the content, so they stay hidden with the list until the player has
        // access.
        if (steps != null)
            access.content.Children.Add(steps);
        var panel = new PanelController();
        // The checker sits on the outer object, not on the header or content that it turns off, so
        // it can go on checking and turn them back on.
        new SceneObject("OutsidersPanel", panel, access)
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                BuildRealm(),
                access.content,
                access.header,
                new("Teaser", access.teaserText)
                {
                    Box = { Anchors = Anchors.Center, Width = 380 },
                    Children = { new("Lock", Icons.Of("lock", LockSize)) { Box = { Anchors = Anchors.TopMiddle, Offset = new(0, LockSize + Theme.Grid) } } },
                },
            },
        };
        return panel;
    }

    /// <summary>The picture of the realm. The list covers most of it, once there is one.</summary>
    private static SceneObject BuildRealm() => new SceneObject("Realm", new Mask { Radius = Theme.Radius })
    {
        // Moved 184 to the left, the 900 wide picture can reach past the edge of the realm; the
        // mask cuts off what sticks out.
        Children = { new("Picture", Icons.Of("outsiders-realm", RealmWidth)) { Box = { Anchors = Anchors.TopMiddle, Offset = new(MoonAside, 0) } } },
    }.BelowHead();

    private static SceneObject BuildHeader()
    {
        var view = new OutsidersHeaderController
        {
            ancientSoulsText = Labels.Outlined(),
            transcendPromptText = Outlined(),
            nextAscensionText = Outlined(),
            transcendentPowerText = Outlined(),
            totalHeroSoulsText = Outlined(),
        };
        view.ancientSoulsText.Color = Theme.TextGold;
        // The controller hangs its tooltip listeners on this object, so it must be set before
        // OnStarted runs.
        view.ancientSoulsHover = new("AncientSouls", new HitArea(), new Row { Spacing = 6, Align = Align.Middle })
        {
            Children = { new("Sign", Icons.Of("ancient-soul", 32)), new("Amount", view.ancientSoulsText), ThumbReach.Build() },
        };
        view.transcendentPowerHover = new("Power", new HitArea(), new Stack()) { Children = { new("Text", view.transcendentPowerText), ThumbReach.Build() } };
        // Without level steps at the head, the header can sit 4 from the top on phones; on the
        // desktop it starts at 60.
        return new("Header", view)
        {
            Box = { Anchors = Anchors.TopMiddle, Offset = new(0, Platform.IsMobileDisplay() ? -4 : -60), Size = new(HeaderWidth, HeaderHeight) },
            Children =
            {
                new("Texts", new Column { Spacing = 1, Align = Align.Middle, Justify = Align.Middle })
                {
                    Box = { Anchors = Anchors.Fill },
                    Children =
                    {
                        view.ancientSoulsHover,
                        new("Souls", new Row { Spacing = 20 })
                        {
                            Children = { new("Gain", view.transcendPromptText), new("Next", view.nextAscensionText) },
                        },
                        view.transcendentPowerHover,
                        new("Sacrificed", view.totalHeroSoulsText),
                    },
                },
            },
        };
    }

    private static Label Outlined() => Labels.Outlined(size: Theme.BodySize);
}
