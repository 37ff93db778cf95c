/*
 * Builds the start screen that has a "Play" button: sky and land behind, and before them a title
 * with logo, board, progress bar and version. The Build methods fill the fields of one
 * StartScreenView as they go, and the view later decides what is active. The board and the
 * progress bar are both built here, but the view shows the bar only after "Play" has hidden the
 * board.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Screen;

public static class StartScreenTemplate
{
    private const float LogoWidth = 500;

    public static SceneObject Build()
    {
        // Made before the tree, because the methods below write their buttons, labels and objects
        // into it. A field left out here would still be null when the view uses it.
        var view = new StartScreenView { trouble = new StartTrouble() };
        // This root carries no scaler, unlike the phone's, so the background that the land hands
        // out is not needed.
        return new("StartScreen")
        {
            Children =
            {
                StartLandTemplate.BuildSky(),
                StartLandTemplate.Build(out _),
                new("Title", new Canvas(), view, view.trouble)
                {
                    Children =
                    {
                        BuildLogo(),
                        BuildBoard(view),
                        BuildProgress(view),
                        new("Version", view.versionText = Labels.Outlined(size: Theme.SmallSize)) { Box = { Anchors = Anchors.BottomLeft, Margin = new Edges(16, 0, 0, 14) } },
                        StartTroubleTemplate.Build(view.trouble),
                    },
                },
                PopupRootTemplate.Build(allowPrompts: false),
            },
        };
    }

    private static SceneObject BuildLogo()
    {
        // The template returns a finished object, so its place is set afterwards and not in an
        // initializer.
        var logo = LogoTemplate.Build(LogoWidth);
        (logo.Box.Anchors, logo.Box.Margin) = (Anchors.TopMiddle, new Edges(0, 56, 0, 0));
        return logo;
    }

    /// <summary>
    /// Makes the buttons without most of their texts: StartScreenView sets those once the first
    /// steps are done, and again whenever the language changes.
    /// </summary>
    private static SceneObject BuildBoard(StartScreenView view)
    {
        // The label is made here and not by the button, so that it can have its own ink colour.
        var text = Labels.Display(align: TextAlign.Center);
        text.Color = Theme.TextInk;
        // Arguments are evaluated from left to right, so view.playButton already exists when its
        // TextObject is set in the next argument. Swapping the two would fail on null.
        var play = Buttons.Make("Play", "button-primary", view.playButton = new ButtonView(), view.playButton.TextObject = new SceneObject("Text", text));
        play.Box.Height = 72;
        var language = Buttons.Secondary("Language", view.languageButton = new ButtonView());
        (language.Box.MinWidth, language.Box.Height) = (130, 42);
        var monsters = Buttons.Secondary("Monsters", view.monsterButton = new ButtonView());
        monsters.Box.Height = 42;
        // The board is kept in the view as a whole, so that a single Active hides all the buttons
        // on it.
        return view.board = new("Board", Frames.Panel(), new Column { Padding = new Edges(28, 26, 28, 26), Spacing = 16 })
        {
            Box = { Anchors = Anchors.BottomMiddle, Offset = new(0, 96), MinWidth = 340 },
            Children =
            {
                play,
                new("Choices", new Row { Spacing = 20, Align = Align.Middle, Justify = Align.Middle })
                {
                    Children = { language, Buttons.Checkbox("FullScreen", view.fullScreenCheck = new CheckboxButtonView()), monsters },
                },
            },
        };
    }

    /// <summary>
    /// Hourglass and bar share one row, which the view switches on only when loading takes long
    /// enough to be noticed. The view feeds the bar with the load progress.
    /// </summary>
    private static SceneObject BuildProgress(StartScreenView view) =>
        view.progress = new("Progress", new Row { Spacing = 12, Align = Align.Middle })
        {
            Box = { Anchors = Anchors.BottomMiddle, Offset = new(0, 206) },
            Children =
            {
                Hourglass.Build(),
                new("Bar", view.progressSlider = Bars.Gold()) { Box = { Width = 300, Height = 24 } },
            },
        };
}
