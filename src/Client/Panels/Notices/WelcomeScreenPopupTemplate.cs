/*
 * Builds the popup that greets a returning player with the result of a timelapse. Build makes the
 * view, lets one of two builders hang its labels and buttons into a scene tree, and then hands the
 * view the figures. The desktop tree holds one text and a button; the phone tree adds separate
 * lines for gold, zones and souls, and an offer to multiply the gold. The builders only create and
 * place things: words, callbacks and visibility come from the view.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Panels;

static class WelcomeScreenPopupTemplate
{
    /// <summary>
    /// The hourglass is small because it shares the watch button with its caption.
    /// </summary>
    private const float BagSize = 110, HourglassSize = 30;

    public static SceneObject Build(TimelapseInfo info)
    {
        var view = new WelcomeScreenPopupView();
        var popup = Platform.IsDesktopDisplay() ? BuildForDesktop(view) : BuildForPhone(view);
        // Must come after the tree is built: the view writes into its labels at once, and
        // progressText is null until a builder has set it.
        view.SetTimelapseInfo(info);
        return popup;
    }

    /// <summary>
    /// Sets only progressText and closeButton. The phone fields of the view stay null, and the view
    /// relies on that, for instance to skip the advertisement check.
    /// </summary>
    private static SceneObject BuildForDesktop(WelcomeScreenPopupView view) => new("Welcome", view, new Column { Spacing = 20, Align = Align.Middle })
    {
        Children =
        {
            Tale.Build(view.progressText = Labels.Speech()),
            Buttons.Large("Okay", view.closeButton = new ButtonView(), isGreen: true),
        },
    };

    private static SceneObject BuildForPhone(WelcomeScreenPopupView view) => new("Welcome", view, new Column { Spacing = 10, Align = Align.Middle })
    {
        // Keeps the popup at least 420 wide when the view hides lines or the whole offer.
        Box = { MinWidth = 420 },
        Children =
        {
            new("Headline", view.progressText = Labels.Display()),
            new("Bag", Icons.Of("gold-bag", BagSize)),
            (view.goldEarnedDisplay = new("Earned", new Column { Spacing = 10, Align = Align.Middle })
            {
                // These three share a parent, so the view can hide them together through
                // goldEarnedDisplay when no gold was earned.
                Children =
                {
                    new("Who", view.youEarned = Labels.Sentence()),
                    new("Gold", view.goldAmountEarned = Labels.Display()),
                    new("When", view.whileYouWereAway = Labels.Sentence()),
                },
            }),
            new("Zones", view.zonesBeatenText = Labels.Body()),
            new("Souls", view.heroSoulsGainedText = Labels.Body()),
            // Above the offer, which else lies where thumbs look for the monster.
            Buttons.Large("Okay", view.closeButton = new ButtonView(), isGreen: true),
            (view.adOffer = new("Offer", Frames.Inner(), new Column { Padding = 14, Spacing = 8, Align = Align.Middle })
            {
                Children =
                {
                    new("Text", view.adText = Labels.Body()),
                    new("Choices", new Row { Spacing = 16 })
                    {
                        // Only the first choice is kept in a field, as the view hides it with its
                        // price when advertisements were not initialized. The ruby choice stays as
                        // long as the offer does.
                        Children =
                        {
                            (view.watchAdChoice = BuildChoice("Watch", BuildWatchButton(view), new("Price", view.watchAdCostText = Labels.Body()))),
                            BuildChoice("Rubies", Buttons.Large("Button", view.useRubiesButton = new ButtonView()), new("Price", new Row { Spacing = 4, Align = Align.Middle })
                            {
                                Children = { new("Ruby", Icons.Of("ruby", 18)), new("Amount", view.useRubiesCostText = Labels.Body()) },
                            }),
                        },
                    },
                },
            }),
        },
    };

    private static SceneObject BuildWatchButton(WelcomeScreenPopupView view)
    {
        var button = Buttons.Large("Button", view.watchAdButton = new ButtonView());
        // Kept in the view, which shows the hourglass while no video is ready and hides it once
        // there is one.
        var hourglass = view.adLoadingAnimation = Hourglass.Build(HourglassSize);
        (hourglass.Box.IsFloating, hourglass.Box.Offset) = (true, new(-44, 2)); // Beside the "x2".
        button.Children.Add(hourglass);
        return button;
    }

    /// <summary>
    /// Stacks a price under its button, so that hiding the returned object takes both away.
    /// </summary>
    private static SceneObject BuildChoice(string name, SceneObject button, SceneObject price) => new(name, new Column { Spacing = 2, Align = Align.Middle })
    {
        Children = { button, price },
    };
}
