/*
 * Builds the desktop row of a hero in both its forms, full and folded, and wires the widgets into
 * the HeroEntryController that Build returns. Both forms exist from the start, and the controller
 * switches between them. The order inside Build matters: Portrait and About fill the view's fields
 * first, and FoldedRow then extends the name and level arrays and reuses the portrait. Portrait
 * and Purchase ask only for the base controller, so they do not depend on the folding parts.
 */
using Client.Ui;
using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Panels;

/// <summary>Portrait at the left, what there is to know in the middle, the button that buys at the right.</summary>
public static class HeroEntryTemplate
{
    /// <summary>
    /// HeroEntryController.SetId reads this as well, when it picks the sign for click or damage.
    /// </summary>
    public const float DamageIconWidth = 15;

    /// <summary>
    /// The arrow moves 8 along X and is back at 0 after 0.8 seconds. Start and end are equal, so
    /// the loop repeats without a jump. The rows share this one set of clips.
    /// </summary>
    private static readonly ClipSet _arrowClips = new()
    {
        new Clip("beckon", 0.8f, isLoop: true) { { "", Channel.X, (0, 0), (0.4f, 8), (0.8f, 0) } },
    };

    public static HeroEntryController Build()
    {
        // A factory, not a finished animation: a flash is built only when the controller calls it,
        // at the size of the full row.
        var view = new HeroEntryController { levelUpAnimationPrefab = () => LevelUpTemplate.Build(EntryRows.Width, EntryRows.Height) };
        var content = new SceneObject("Content", view.background = Frames.Of("row"))
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                (view.maximizedContent = new("Maximized")
                {
                    Box = { Anchors = Anchors.Fill },
                    Children =
                    {
                        Portrait(view, view.minimizeButton = EntryRows.MinimizeButton()),
                        About(view),
                        Purchase(view),
                    },
                }),
                (view.minimizedContent = FoldedRow(view)),
                (view.levelUpAnimHolder = new("Flash") { Box = { Anchors = Anchors.Fill } }),
            },
        };
        new SceneObject("HeroEntry", view, new EntryContentEnabler { content = content })
        {
            // Only the height to start with; UpdateSize in the controller sets the full or the
            // folded height later.
            Box = { Height = EntryRows.Height },
            Children = { content },
        };
        return view;
    }

    /// <summary>
    /// Whatever is passed as inFront comes after the frames and the gild count among the children;
    /// the full row passes its folding button. It may be left out.
    /// </summary>
    internal static SceneObject Portrait(BaseHeroEntryController view, params SceneObject[] inFront)
    {
        Image normalFrame = Frames.Of("portrait-frame"), goldenFrame = Frames.Of("portrait-frame-golden");
        var gilds = Labels.Outlined(size: Theme.BodySize);
        // Two sets of graphics for the two states of a hero. The gild count belongs to the golden
        // set only, so it comes and goes with the golden frame.
        view.normalGraphics = [normalFrame];
        view.gildedGraphics = [goldenFrame, gilds];
        view.gildedLevelText = [gilds];
        // The frames cover the whole portrait, so they must let the pointer through to the
        // clickable picture beneath.
        normalFrame.IsHitTarget = goldenFrame.IsHitTarget = false;
        return new("Portrait")
        {
            Box = { Area = EntryRows.PortraitArea },
            Children =
            {
                new("Ground", view.portraitGround = new Shape { Radius = Theme.Radius }) { Box = { Anchors = Anchors.Fill, Margin = 4 } },
                new("Picture", view.clickablePortrait = new Image()) { Box = { Anchors = Anchors.Fill, Margin = 5 }, Children = { ThumbReach.Build() } },
                new("Frame", normalFrame) { Box = { Anchors = Anchors.Fill } },
                new("GoldenFrame", goldenFrame) { Box = { Anchors = Anchors.Fill } },
                new("Gilds", gilds) { Box = { Anchors = Anchors.BottomRight, Margin = new(0, 0, 4, 0) } },
                inFront,
            },
        };
    }

    private static SceneObject About(HeroEntryController view)
    {
        // Name and level stand beside the portrait, also where texts start at the right.
        Label name = Labels.Body(align: TextAlign.Left), level = Labels.Small();
        // Starts the arrays with the labels of the full row. FoldedRow appends its own, so running
        // it earlier would lose them here.
        view.nameText = [name];
        view.levelText = [level];
        view.descriptionText = Labels.Small(align: TextAlign.Left);
        view.descriptionText.Weight = Theme.Sentence.Weight;
        return new("About", new Column())
        {
            Box = { Area = EntryRows.TextArea },
            Children =
            {
                new("Name", name),
                new("Description", view.descriptionText),
                (view.numbers = new("Numbers", new Row { Spacing = 4, Align = Align.Middle })
                {
                    // This row and the description are both built; the controller shows the
                    // numbers once the hero is hired, and the description before that, unless the
                    // tutorial's arrow is there.
                    Children =
                    {
                        new("Level", level) { Box = { Margin = new(0, 0, 8, 0) } },
                        new("DamageIcon", view.damageIcon = new Sprite()),
                        new("Damage", view.damageText = Labels.Small()),
                    },
                }),
                (view.upgradeButtonContainer = new("Upgrades", new Row { Spacing = 3 })
                {
                    Box = { Anchors = Anchors.BottomLeft, Height = UpgradeButtonTemplate.Size, IsFloating = true },
                }),
            },
        };
    }

    /// <summary>
    /// The autoclicker and the tutorial arrow are anchored to the left edge of the purchase area,
    /// and their negative offsets move them out beyond it. The animation moves the inner Arrow
    /// object, so the offset of -26 on the outer one stays untouched.
    /// </summary>
    internal static SceneObject Purchase(BaseHeroEntryController view)
    {
        var button = Buttons.LevelUp("LevelUp", view.levelButton = new LevelUpButtonView());
        button.Box.Anchors = Anchors.Fill;
        return new("Purchase")
        {
            Box = { Area = EntryRows.PurchaseArea },
            Children =
            {
                button,
                (view.autoclickerPositioner = new("Autoclicker") { Box = { Anchors = Anchors.MiddleLeft, Offset = new(-10, 0) } }),
                (view.tutorialArrow = new("TutorialArrow")
                {
                    Box = { Anchors = Anchors.MiddleLeft, Offset = new(-26, 0) },
                    Children = { new("Arrow", Icons.Of("tutorial-arrow", 40), new Animator(_arrowClips)) { Rotation = 90 } },
                }),
            },
        };
    }

    /// <summary>
    /// Needs Portrait and About to have run, since it reads nameText, levelText and
    /// clickablePortrait. By adding its widgets to the same arrays it lets the controller write
    /// both forms in one loop, and the folded one is up to date when it appears.
    /// </summary>
    private static SceneObject FoldedRow(HeroEntryController view)
    {
        Label name = Labels.Body(align: TextAlign.Left), level = Labels.Small();
        var portrait = new Sprite();
        view.nameText = [.. view.nameText, name];
        view.levelText = [.. view.levelText, level];
        view.portraits = [view.clickablePortrait, portrait];
        return EntryRows.Minimized(portrait, name, level, out view.maximizeButton);
    }
}
