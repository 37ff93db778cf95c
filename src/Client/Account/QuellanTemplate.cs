/*
 * Builds the object tree of the account screens and returns the QuellanManager that runs it, with
 * its references filled in on the way. Build makes the background, the logo, the intro and the
 * bar, while BuildCard lets each form template add its form to the card. The card, the logo, the
 * messages, the loading panel and the forms start inactive, so that only the intro is seen at
 * first; the manager brings in the rest.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Account;

/// <summary>The bar with the way back, the logo, and below it the card on which the forms take turns.</summary>
internal static class QuellanTemplate
{
    /// <summary>
    /// The logo ends at 60 + 67 = 127, just above the card, which starts at 130.
    /// </summary>
    private const float CardWidth = 420, CardTop = 130, LogoTop = 60, LogoWidth = 190, LogoHeight = 67;

    /// <summary>
    /// A mobile display gets a bar 5 higher than a touch button.
    /// </summary>
    private static float BarHeight => Platform.IsMobileDisplay() ? Buttons.TouchSize + 5 : 56;

    public static QuellanManager Build()
    {
        var view = new QuellanManager();
        new SceneObject("TallowmereQuellan", view, new Group(), new Shape { Color = Theme.Row, BottomColor = Theme.PanelInner })
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                BuildCard(view),
                new("Logo place")
                {
                    Box = { Anchors = Anchors.TopMiddle, Margin = new(0, LogoTop, 0, 0), Size = new(LogoWidth, LogoHeight) },
                    Children = { (view.FormLogo = new("Logo", Icons.Of("logo", LogoWidth)) { Active = false }) },
                },
                new("Intro", Icons.Of("logo", LogoWidth), view.IntroLogo = new() { InitialDelay = 0.3f, TransitionDuration = 0.4f })
                {
                    Box = { Anchors = Anchors.Center },
                },
                BuildBar(view.NavBar = new() { TransitionDuration = 0.3f }),
            },
        };
        // Set only now, because the tree above creates both the intro and the logo it ends on.
        view.IntroLogo.FinalTransform = view.FormLogo;
        return view;
    }

    private static SceneObject BuildCard(QuellanManager view)
    {
        // The three forms that send something to the server get the manager, whose DoSumbitAsync
        // they need. The verification form only raises an event and does without.
        view.FormCard = new("Card", Frames.Panel(), new Column { Padding = new(28, 20), Spacing = 8 })
        {
            Active = false,
            Box = { Anchors = Anchors.TopMiddle, Margin = new(0, CardTop, 0, 0), Width = CardWidth },
            Children =
            {
                BuildMessage("Error", view.ErrorMessage = new(), Theme.TextBad),
                BuildMessage("Success", view.SuccessMessage = new(), Theme.TextGood),
                LoginFormTemplate.Build(view.LoginForm = new() { AuthSceneManager = view }),
                RegisterFormTemplate.Build(view.RegisterForm = new() { AuthSceneManager = view }),
                PasswordResetFormTemplate.Build(view.PasswordResetForm = new() { AuthSceneManager = view }),
                VerifyEmailFormTemplate.Build(view.VerifyEmailForm = new()),
                (view.LoadingPanel = BuildLoadingPanel()),
            },
        };
        return view.FormCard;
    }

    private static SceneObject BuildMessage(string name, FormMessage view, SkiaSharp.SKColor color)
    {
        // What a server says may hold anything.
        view.ErrorText = Labels.Sentence();
        view.ErrorText.Style = Theme.Sentence with { ReadsTags = false };
        view.ErrorText.Color = color;
        return new(name, view, view.ErrorText) { Active = false };
    }

    private static SceneObject BuildLoadingPanel()
    {
        var hourglass = Hourglass.Build(48);
        hourglass.Box.Anchors = Anchors.Center;
        // The panel gets no height here; IsLoading copies it from the form whose place it takes.
        return new("Loading") { Active = false, Children = { hourglass } };
    }

    private static SceneObject BuildBar(NavBar view)
    {
        var back = view.BackButton = new();
        var button = new ButtonView { callback = back.HandleBackButtonClicked };
        var look = Buttons.Secondary("Back", button);
        // Buttons.Secondary has to run first, since the text object is taken from the button it
        // has built.
        back.TextComponent = button.TextObject!.Require<Label>();
        look.Add(back);
        look.Box.Anchors = Anchors.MiddleLeft;
        look.Box.Margin = new(12, 0, 0, 0);
        look.Box.MinWidth = 96;
        return new("Bar", new Shape { Color = Theme.Tab }, new Mask(), view)
        {
            Box = { Anchors = Anchors.TopEdge, Height = BarHeight },
            Children = { look },
        };
    }
}
