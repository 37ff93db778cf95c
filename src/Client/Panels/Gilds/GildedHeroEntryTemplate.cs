/*
 * Builds the row for one hero, in one form for the desktop and another for phones, around a shared
 * face of portrait, name and gilds. On the desktop the whole row is a button; on a phone the face
 * stands above three buttons. Either way the controller becomes a component of the row's outermost
 * object, so the popup can add the row through the controller's Object. The caller must still call
 * Init to give it a hero.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

static class GildedHeroEntryTemplate
{
    internal const float PortraitSize = 54;

    private const float Height = 66, ButtonWidth = 84;

    /// <summary>
    /// Sets the width of the text column and is also the width to which the controller fits the
    /// hero's name, so the two can't drift apart.
    /// </summary>
    internal static float TextWidth => Platform.IsMobileDisplay() ? 290 : 174;

    public static GildedHeroEntryController Build()
    {
        var view = new GildedHeroEntryController
        {
            avatar = new Sprite(),
            heroName = Labels.Body(align: TextAlign.Left),
            gildInfo = Labels.Small(align: TextAlign.Left),
        };
        view.gildInfo.Color = Theme.TextGold;
        var face = new SceneObject("Face", new Row { Spacing = 8, Align = Align.Middle })
        {
            Children =
            {
                new("Portrait")
                {
                    // Both grounds fill the same square, and the controller's UpdateDisplay keeps
                    // one of them active at a time.
                    Box = { Size = new(PortraitSize, PortraitSize) },
                    Children =
                    {
                        (view.bgUngilded = new("Plain", Icons.Of("portrait-ground", PortraitSize)) { Box = { Anchors = Anchors.Fill } }),
                        (view.bgGilded = new("Gilded",
                            new Shape { Color = Theme.PanelInner, Radius = Theme.Radius, EdgeColor = Theme.GoldEdge, EdgeWidth = 2, IsHitTarget = false })
                        {
                            Box = { Anchors = Anchors.Fill },
                        }),
                        new("Picture", view.avatar) { Box = { Anchors = Anchors.Fill, Margin = 3 } },
                    },
                },
                new("Texts", new Column())
                {
                    Box = { Width = TextWidth },
                    Children = { new("Name", view.heroName), new("Gilds", view.gildInfo) },
                },
            },
        };
        if (Platform.IsMobileDisplay())
        {
            BuildForPhone(view, face);
            return view;
        }
        var row = Buttons.Make("GildedHero", "button-secondary", view.button = new ButtonView(), face);
        row.Box.Height = Height;
        // Attaches the controller to the button's own object, which makes the row reachable as
        // view.Object.
        row.Add(view);
        return view;
    }

    /// <summary>Without keys to hold, each way to move a gild has a button of its own.</summary>
    private static void BuildForPhone(GildedHeroEntryController view, SceneObject face)
    {
        // The object is discarded here because the controller, passed in as its component, leads
        // back to it.
        _ = new SceneObject("GildedHero", view, Frames.Of("row"), new Column { Padding = new Edges(8, 8), Spacing = 6 })
        {
            Children =
            {
                face,
                new("Buttons", new Row { Spacing = 6 })
                {
                    Children =
                    {
                        Button("Degild", view.degildButton = new ButtonView()),
                        Button("Boost", view.gildButton = new ButtonView()),
                        Button("BoostAll", view.maxGildButton = new ButtonView()),
                    },
                },
            },
        };
        // Set here because the controller's OnStarted gives this button a callback but no text,
        // unlike the other two.
        view.maxGildButton.SetText(MTexts.MAX);
    }

    private static SceneObject Button(string name, ButtonView view)
    {
        // Three buttons need at least 3 * 84 + 2 * 6 = 264, less than the face's 54 + 8 + 290 =
        // 352. An equal Grow lets them share what is left.
        var button = Buttons.Secondary(name, view);
        (button.Box.MinWidth, button.Box.Grow) = (ButtonWidth, 1);
        return button;
    }
}
