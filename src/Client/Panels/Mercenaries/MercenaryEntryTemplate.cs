/*
 * Builds the object tree of a mercenary's row and hands its widgets to the controller. Build
 * creates the controller first; each helper then adds a branch and stores the widgets it makes in
 * the view, and the root that carries the controller is made last, when those fields are filled.
 * Pictures, most texts and what is visible are left to the controller. Phones get a taller row,
 * with the signs in a grid.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Panels;

/// <summary>Portrait at the left, who it is in the middle, what can be done at the right, and below what the quest brings.</summary>
public static class MercenaryEntryTemplate
{
    /// <summary>
    /// The controller fits its picture and texts to these same widths. A name of 180, a spacing of
    /// 4 and the pencil's 28 add up to the 212 of AboutArea.
    /// </summary>
    internal const float PictureWidth = 54, NameWidth = 180, RarityWidth = 76;

    /// <summary>Where the line with the name ends. What a mercenary says begins below.</summary>
    private const float NameFoot = 30;

    /// <summary>On a phone the signs need a line of their own below the button of the quest.</summary>
    private static float Height => Platform.IsMobileDisplay() ? 136 : 112;

    /// <summary>
    /// Reaches from 82 to 294 across. In height it leaves 6 above and below: 112 - 12 = 100, or 124
    /// on a phone.
    /// </summary>
    private static (float Left, float Top, float Width, float Height) AboutArea => (82, 6, 212, Height - 12);
    /// <summary>
    /// Starts at 300, which is 6 beyond the end of AboutArea, and leaves 7 above and below: 112 -
    /// 14 = 98, or 122 on a phone.
    /// </summary>
    private static (float Left, float Top, float Width, float Height) ActionArea => (300, 7, 128, Height - 14);

    public static MercenaryEntryController Build()
    {
        var view = new MercenaryEntryController
        {
            levelUpAnimationController = LevelUpTemplate.Build(EntryRows.Width, Height),
            dismissButton = CloseButtonTemplate.Build(22),
        };
        view.dismissButton.Object.Box.Anchors = Anchors.TopLeft;
        // Negative is downwards here, so the cross sits 2 in from the left and 2 below the top.
        view.dismissButton.Object.Box.Offset = new(2, -2);
        var content = new SceneObject("Content", view.background = Frames.Of("row"))
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                BuildPortrait(view),
                BuildAbout(view),
                BuildActions(view),
                BuildBalloon(view),
                view.dismissButton.Object,
                new("Flash") { Box = { Anchors = Anchors.Fill }, Children = { view.levelUpAnimationController.Object } },
            },
        };
        // The new object needs no variable: it carries the view, and callers reach it through the
        // controller's Object. The height is set on this root, and the content merely fills it.
        new SceneObject("Mercenary", view, new EntryContentEnabler { content = content })
        {
            Box = { Height = Height },
            Children = { content },
        };
        return view;
    }

    /// <summary>
    /// Avatar and tombstone share one portrait, and UpdateStatus shows one of them at a time. The
    /// rarity has its own box below, as wide as the RarityWidth its text is fitted to.
    /// </summary>
    private static SceneObject BuildPortrait(MercenaryEntryController view)
    {
        view.rarityText = Labels.Small(align: TextAlign.Center);
        return new("Who")
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                (view.portrait = EntryRows.Portrait(view.avatar = new Sprite(),
                    view.tombstone = new("Tombstone", Icons.Of("tombstone", PictureWidth)) { Box = { Anchors = Anchors.Center } })),
                new("Rarity", view.rarityText) { Box = { Area = (2, 74, RarityWidth, 32) } },
            },
        };
    }

    /// <summary>
    /// The fate line and the quest line are both built for each row; the controller shows the first
    /// for the dead and the second for the living.
    /// </summary>
    private static SceneObject BuildAbout(MercenaryEntryController view)
    {
        view.rewardIcon = QuestRewardIconTemplate.Build(22);
        var title = new SceneObject("Title", new Row { Spacing = 4, Align = Align.Middle })
        {
            Children = { new("Name", view.nameText = Labels.Body(align: TextAlign.Left)) { Box = { Grow = 1 } } },
        };
        // Beside the name on larger displays, among the signs on phones. The two conditions
        // exclude each other, so the rename button is built exactly once and SetupButtons can rely
        // on it.
        if (!Platform.IsMobileDisplay())
            title.Children.Add(BuildRename(view));
        view.levelText = Labels.Small(align: TextAlign.Left);
        view.levelText.Color = Theme.TextGold;
        view.topLabelText = Labels.Small(align: TextAlign.Left);
        view.topLabelText.Color = Theme.TextBad;
        return new("About", new Column { Spacing = 1 })
        {
            Box = { Area = AboutArea },
            Children =
            {
                title,
                new("Level", view.levelText),
                new("Bonus", view.buffText = Labels.Small(align: TextAlign.Left)),
                new("Fate", view.topLabelText),
                new("Quest", new Row { Spacing = 4, Align = Align.Middle })
                {
                    Children = { view.rewardIcon.Object, new("Text", view.bottomLabelText = Labels.Small(align: TextAlign.Left)) { Box = { Grow = 1 } } },
                },
            },
        };
    }

    /// <summary>
    /// Start, collect and progress stand in the same column, and the controller switches them so
    /// that a living mercenary has one of the three. The signs come last.
    /// </summary>
    private static SceneObject BuildActions(MercenaryEntryController view) => new("Actions", new Column { Spacing = 4, Align = Align.Stretch, Justify = Align.Middle })
    {
        Box = { Area = ActionArea },
        Children =
        {
            Buttons.Primary("StartQuest", view.questButton = new ButtonView()),
            Buttons.Primary("Collect", view.collectButton = new ButtonView()),
            new("Progress", view.progressBar = Bars.Time())
            {
                Box = { Height = 24 },
                Children = { new("Timer", view.timerText = Labels.Outlined(size: Theme.BodySize)) { Box = { Anchors = Anchors.Center } } },
            },
            BuildSigns(view),
        },
    };

    private static SceneObject BuildSigns(MercenaryEntryController view)
    {
        // On a phone four signs in two columns give two rows of touch-sized cells; elsewhere the
        // three signs stand side by side, as the pencil is in the title.
        LayoutGroup arrangement = Platform.IsMobileDisplay()
            ? new Grid { Columns = 2, Cell = new(Buttons.TouchSize, Buttons.TouchSize), Spacing = 4 }
            : new Row { Spacing = 4, Justify = Align.Middle };
        var signs = new SceneObject("Signs", arrangement)
        {
            Children =
            {
                Buttons.Sign("Revive", view.reviveButton = new ButtonView(), "heart", 40),
                Buttons.Sign("CandyCane", view.candyCane = new ButtonView(), "gift-candyCanes", 40),
                Buttons.Sign("Bury", view.buryButton = new ButtonView(), "skull", 40),
            },
        };
        if (Platform.IsMobileDisplay())
            signs.Children.Add(BuildRename(view));
        return signs;
    }

    /// <summary>
    /// Each call makes a new button and overwrites labelMaker, so a row may call it only once.
    /// </summary>
    private static SceneObject BuildRename(MercenaryEntryController view) =>
        Buttons.Sign("Rename", view.labelMaker = new ButtonView(), "pencil", 28);

    private static SceneObject BuildBalloon(MercenaryEntryController view)
    {
        view.dialogueBalloonText = Labels.Small(align: TextAlign.Left);
        view.dialogueBalloonText.Color = Theme.TextInk;
        var parchment = Frames.Tooltip();
        // The balloon lies over the row, and must not catch the pointer meant for what is behind
        // it.
        parchment.IsHitTarget = false;
        return view.dialogueBalloon = new("Balloon", parchment, new Stack { Padding = new Edges(14, 8, 14, 10) })
        {
            // Begins 30 below the top, so the name stays readable, and ends at most at 66 + 228 =
            // 294, the right edge of AboutArea.
            Box = { Anchors = Anchors.TopLeft, Offset = new(66, -NameFoot), MaxWidth = 228 },
            Children = { new("Quip", view.dialogueBalloonText) },
        };
    }
}
