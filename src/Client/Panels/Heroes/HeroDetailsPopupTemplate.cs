/*
 * Builds the scene tree of the phone popup for one hero: a head of fixed height with the picture
 * and texts, and a scrolling list below it. Build first creates the view together with its
 * widgets, then hangs these same widgets into the tree, and calls Setup last to fill them. The
 * upgrade rows are made by the view, which gets BuildUpgrade as a factory and calls it once per
 * upgrade.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Saves;

namespace Client.Panels;

/// <summary>Fills the screen of a phone: the hero above, its upgrades below.</summary>
static class HeroDetailsPopupTemplate
{
    /// <summary>
    /// The view reads PictureWidth too, to ask for the hero's picture at that width.
    /// </summary>
    internal const float PictureWidth = 120, UpgradeWidth = 52;

    /// <summary>
    /// HeadHeight serves twice, as the height of the head and as the room kept free above the list,
    /// so the two cannot drift apart. An upgrade row takes 52 + 210 + 112 for its columns and two
    /// gaps of 10, which makes 394 before padding.
    /// </summary>
    private const float HeadHeight = 156, TextWidth = 280, ButtonWidth = 112, UpgradeTextWidth = 210;

    public static SceneObject Build(HeroModel hero)
    {
        var view = new HeroDetailsPopupView
        {
            nameText = Labels.Title(align: TextAlign.Left),
            levelText = Labels.Body(align: TextAlign.Left),
            dpsText = Labels.Body(align: TextAlign.Left),
            gildText = Labels.Small(align: TextAlign.Left),
            bonusText = Labels.Small(align: TextAlign.Left),
            descriptionText = Labels.Sentence(),
            heroIcon = new Sprite(),
            upgradeEntryPrefab = BuildUpgrade,
            upgradesParent = new("Upgrades", new Column { Spacing = EntryRows.Spacing }),
        };
        // The description lies inside the scrolled content, so a long one moves away with the
        // upgrades and takes no room from the head.
        var content = new SceneObject("Entries", new Column { Spacing = 10, Padding = new Edges(4, 6) })
        {
            Children = { new("Description", view.descriptionText), view.upgradesParent },
        };
        var popup = new SceneObject("HeroDetails", view)
        {
            Children =
            {
                BuildHead(view),
                ScrollLists.Build("UpgradeList", new ScrollArea(), new ScrollBar(ScrollZero.Start), content).OnPhone(above: HeadHeight),
            },
        };
        // Setup switches the labels' scene objects on or off and adds rows to upgradesParent, so
        // it has to follow the building of the tree that holds them.
        view.Setup(hero);
        return popup;
    }

    private static SceneObject BuildHead(HeroDetailsPopupView view) => new("Head", new Row { Spacing = 14, Align = Align.Middle })
    {
        Box = { Anchors = Anchors.TopEdge, Height = HeadHeight, Margin = new Edges(20, 8, 20, 0) },
        Children =
        {
            new("Picture", view.heroIcon),
            new("About", new Column { Spacing = 3 })
            {
                Box = { Width = TextWidth },
                Children =
                {
                    new("Name", view.nameText),
                    new("Level", view.levelText),
                    new("Damage", view.dpsText),
                    new("Gilds", view.gildText),
                    new("Marks", view.bonusText),
                },
            },
        },
    };

    /// <summary>
    /// Returns the component, not its scene object; the view reaches the row through entry.Object.
    /// </summary>
    private static UpgradeEntryController BuildUpgrade()
    {
        var view = new UpgradeEntryController
        {
            icon = new Sprite(),
            checkMark = Icons.Of("check", 40),
            nameText = Labels.Body(align: TextAlign.Left),
            descriptionText = Labels.Small(align: TextAlign.Left),
            flavorText = Labels.Small(align: TextAlign.Left),
            unlockText = Labels.Small(align: TextAlign.Center),
        };
        view.descriptionText.Color = Theme.TextGood;
        view.flavorText.Weight = Theme.Sentence.Weight;
        // The button view is assigned inside the call, so the controller and the tree share one
        // instance.
        var buy = Buttons.LevelUp("Buy", view.purchaseButton = new LevelUpButtonView());
        buy.Box.Size = new(ButtonWidth, Buttons.TouchSize);
        // No variable is needed for the row, as the controller it is built with leads back to it.
        // Button, check mark and unlock text lie in one Stack and so share the same place.
        new SceneObject("Upgrade", view, Frames.Of("row"), new Row { Padding = new Edges(10, 8), Spacing = 10, Align = Align.Middle })
        {
            Box = { MinHeight = EntryRows.Height },
            Children =
            {
                new("Icon", view.icon) { Box = { Size = new(UpgradeWidth, UpgradeWidth) } },
                new("About", new Column { Spacing = 2 })
                {
                    Box = { Width = UpgradeTextWidth },
                    Children = { new("Name", view.nameText), new("Effect", view.descriptionText), new("Flavor", view.flavorText) },
                },
                new("Purchase", new Stack())
                {
                    Box = { Width = ButtonWidth, Height = Buttons.TouchSize },
                    Children = { buy, new("Bought", view.checkMark) { Box = { Size = new(40, 40) } }, new("Unlock", view.unlockText) },
                },
            },
        };
        return view;
    }
}
