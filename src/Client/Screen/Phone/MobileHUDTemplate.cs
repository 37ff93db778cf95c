/*
 * Assembles the phone's head-up display as one tree of scene objects and ties it to a single
 * MobileHUDController. Build creates that controller first and passes it to one builder per
 * region; each builder stores the widgets it makes in the controller's fields, so the layout is
 * decided here and the controller only receives references. The helpers at the end make the pieces
 * that repeat, such as doors, columns and badges. BuildZoneInfo returns a tree of its own that
 * Build does not include, so its caller has to place it in the scene.
 */
using Client.Panels;
using Client.Services;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Economy;

namespace Client.Screen;

/// <summary>Counters, zones and the two columns of buttons beside the monster.</summary>
static class MobileHUDTemplate
{
    /// <summary>As large as a thumb needs it on the narrowest phones.</summary>
    private const float ButtonSize = 60;

    /// <summary>
    /// These sizes depend on each other: the options door starts 6 below the top and is built with
    /// size 60, so it ends at 66, just inside the ground's 68. A larger ButtonSize or Edge needs a
    /// larger TopHeight too.
    /// </summary>
    private const float Edge = 6, TopHeight = 68, ColumnTop = 194, NoteSize = 20, GoldWidth = 210, ModeSignWidth = 32, SignWidth = 16;

    /// <param name="coin">The sign that collected coins fly to.</param>
    /// <param name="rubies">The counter that won rubies fly to.</param>
    public static SceneObject Build(out Image coin, out SceneObject rubies)
    {
        // The HUD object's constructor receives this view before the children exist, because C#
        // runs a constructor ahead of its initializer. The fields of the view fill up only while
        // the children are built, so nothing may read them earlier.
        var view = new MobileHUDController();
        // Keeps clear of the options door, which takes 6 + 60 from the right edge; another 6 is
        // the gap, so the counter ends 72 from the edge.
        rubies = RubyCounterTemplate.Build().AtRightEdge(ButtonSize + 2 * Edge, 10);
        return new("HUD", view)
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                // The counters are bright, and so are some skies.
                new("Ground", new Shape { Color = Theme.PanelInner.WithAlpha(0xD0), IsHitTarget = false }) { Box = { Anchors = Anchors.TopEdge, Height = TopHeight } },
                BuildGold(view, out coin).AtLeftEdge(Edge, 3),
                BuildNumbers(view).AtLeftEdge(Edge, 35),
                rubies,
                Door("Options", view.optionsButton = new ButtonView(), "gear").AtRightEdge(Edge, 6),
                AtTop(ZoneStripTemplate.BuildForPhone(), 70),
                BuildLeftColumn(view).AtLeftEdge(Edge, ColumnTop),
                BuildRightColumn(view).AtRightEdge(Edge, ColumnTop),
                BuildBubbles(view),
            },
        };
    }

    /// <summary>The zone's name and bars stay when a raid takes the rest away: they have the clock of the fight.</summary>
    public static SceneObject BuildZoneInfo() => AtTop(ZoneInfoTemplate.Build(), 148);

    /// <summary>
    /// Offsets grow upwards, so a distance from the top is negated: 70 becomes (0, -70). Only
    /// anchor and offset change, which keeps the size that the item's own template chose, and the
    /// same item is returned so that the call can stand in a list of children.
    /// </summary>
    private static SceneObject AtTop(SceneObject item, float top)
    {
        (item.Box.Anchors, item.Box.Offset) = (Anchors.TopMiddle, new(0, -top));
        return item;
    }

    private static SceneObject BuildGold(MobileHUDController view, out Image coin) => new("Gold", new Row { Spacing = Theme.Grid, Align = Align.Middle })
    {
        // The amount's box has a fixed size, as high as the coin's 32, so it does not depend on
        // how long the number is.
        Children =
        {
            new("Coin", coin = Icons.Of("coin", 32)),
            new("Amount", view.goldText = Numbers.Display()) { Box = { Size = new(GoldWidth, 32) } },
        },
    };

    /// <summary>The numbers of late players need two lines.</summary>
    private static SceneObject BuildNumbers(MobileHUDController view) => new("Numbers", new Column())
    {
        Children =
        {
            new("Damage", new Row { Spacing = 5, Align = Align.Middle })
            {
                Children =
                {
                    new("DPS", Icons.Of("dps", SignWidth)),
                    new("DPSAmount", view.dpsText = Number()),
                    new("DPSNote", view.extraDPSText = Note()),
                    new("Click", Icons.Of("click", SignWidth)),
                    new("ClickAmount", view.clickDamageText = Number()),
                    new("ClickNote", view.extraClickDamageText = Note()),
                },
            },
            new("HeroSouls", new Row { Spacing = 5, Align = Align.Middle })
            {
                Children =
                {
                    new("Souls", view.soulsIcon = Icons.Of("hero-soul", SignWidth)),
                    new("SoulsAmount", view.soulsText = Number()),
                    new("SoulsGain", view.ascensionSoulsText = Number()),
                },
            },
        },
    };

    private static NumberLabel Number() => Numbers.Outlined(Theme.SmallSize, TextAlign.Left);

    private static Label Note() => Labels.Outlined(size: Theme.SmallSize);

    /// <summary>
    /// The alerts are children of their doors, not of the column, so each moves and hides together
    /// with its door.
    /// </summary>
    private static SceneObject BuildLeftColumn(MobileHUDController view)
    {
        var relics = Door("Relics", view.relicsButton = new ButtonView(), "tab-relics");
        var achievements = Door("Achievements", view.achievementsButton = new ButtonView(), "tab-achievements");
        var clan = Door("Clan", view.clanButton = new ButtonView(), "tab-clans");
        // Relies on the door having a descendant named "Sign" that carries an Image. If
        // Buttons.Sign named it otherwise, building the HUD would fail here and at the progress
        // mode door.
        var clanSign = clan.Find("Sign")!;
        clanSign.Children.Add(NoInternetTemplate.BuildOver(clanSign.Require<Image>()));
        relics.Children.Add(view.itemAlert = Alert());
        achievements.Children.Add(view.achievementAlert = Alert());
        clan.Children.Add(view.clanAlert = Alert());
        // The same two empty places go to the controller and, by the spread below, to the end of
        // the column. With the four doors above them shown, they are the fifth and sixth slots.
        view.bubblePositions = [Place(), Place()];
        return Column("Doors",
        [
            achievements,
            Door("HelpDoor", view.helpButton = new ButtonView(), "help"),
            relics,
            clan,
            .. view.bubblePositions,
        ]);
    }

    private static SceneObject BuildRightColumn(MobileHUDController view)
    {
        var mode = Door("ProgressMode", view.progressButton = new ButtonView(), "mode-progress");
        // The controller gets the image inside the door together with a sprite for either mode, so
        // it can exchange the picture without rebuilding the button. Both sprites use the same
        // width, which keeps the sign's size steady.
        view.progressButtonIcon = mode.Find("Sign")!.Require<Image>();
        view.progressModeSprite = UiPictures.Sign("mode-progress", ModeSignWidth);
        view.farmModeSprite = UiPictures.Sign("mode-farm", ModeSignWidth);
        return Column("Tools",
            AutoclickerTrayTemplate.Build().Object,
            mode,
            Door("Ascension", view.quickAscensionButton = new ButtonView(), "hero-soul"),
            Door("HeroGift", view.gildedHeroGiftButton = new ButtonView(), "hero-chest"),
            Door("Present", view.yulbrightPresent = new ButtonView(), "present"),
            BonusButtons.BuildSpikedNog("SpikedNog", view.spikedNogButton = new ButtonView(), ButtonSize),
            BonusButtons.BuildFasterRespawn("FasterRespawn", view.fasterRespawnButton = new ButtonView(), ButtonSize));
    }

    /// <summary>
    /// The four offers get no position here, unlike the doors in the columns. The controller holds
    /// what is needed to move them: their buttons, the two places in the left column and the parked
    /// spot.
    /// </summary>
    private static SceneObject BuildBubbles(MobileHUDController view)
    {
        // Four button sizes, 240, to the right of the window's right edge, so a door of size 60
        // put here is out of sight.
        view.offscreenBubblePosition = new("Parked") { Box = { Anchors = Anchors.MiddleRight, Offset = new(4 * ButtonSize, 0) } };
        return new("Bubbles")
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                view.offscreenBubblePosition,
                Door("HourlyRubies", view.mainScreenAdsButton = new ButtonView(), "rubies-2"),
                Door("DailyRubies", view.eventAdsButton = new ButtonView(), "rubies-3"),
                Door("Offerwall", view.offerwallButton = new OfferwallButtonView { displayType = OfferwallDisplayType.ButtonInHUD }, "rubies-5"),
                Door("Bundle", view.bundleButton = new ButtonView(), "shop-heropack1"),
            },
        };
    }

    /// <summary>A place where an offer can stand.</summary>
    private static SceneObject Place() => new("Place") { Box = { Size = new(ButtonSize, ButtonSize) } };

    private static SceneObject Door(string name, ButtonView view, string sign) => Buttons.Sign(name, view, sign, ButtonSize);

    private static SceneObject Column(string name, params SceneObject[] buttons) => new(name, new Column { Spacing = 2 }) { Children = { buttons } };

    /// <summary>
    /// Each call builds a new badge, since an object has one parent. The positive offset pushes it
    /// 2 beyond the door's right edge and 2 above its top.
    /// </summary>
    private static SceneObject Alert() => new("News", Frames.Badge())
    {
        Box = { Size = new(NoteSize, NoteSize), IsFloating = true, Anchors = Anchors.TopRight, Offset = new(2, 2) },
        Children = { new("Mark", Labels.Small("!", TextAlign.Center)) },
    };
}
