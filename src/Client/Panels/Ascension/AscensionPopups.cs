/*
 * Builds the scene trees of the three popups around starting over and hands PopupAssets a builder
 * for each, so that a tree is made only when its builder is called. The ascension and transcension
 * builders each make their own view and one extra control, then pass both to BuildReset. That
 * method creates the labels and buttons which the shared ResetPopupView writes to, and lays them
 * out around the extra control. The forced popup has a layout of its own, and its builder takes
 * the ruby amount as an argument.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Logic.Machine;

namespace Client.Panels;

/// <summary>What stands in the popups around starting over.</summary>
static class AscensionPopups
{
    private const float Spacing = 12;

    private static float Width => PopupSizes.FitWidth(452);
    /// <summary>
    /// Two columns and the gap between them fill Width exactly. With a Width of 452 each column
    /// gets (452 - 12) / 2 = 220.
    /// </summary>
    private static float ColumnWidth => (Width - Spacing) / 2;

    public static void Register()
    {
        PopupAssets.AscensionPopupPrefab = BuildAscension;
        PopupAssets.TranscensionPopupPrefab = BuildTranscension;
        PopupAssets.ForcedTranscensionPopupPrefab = BuildForcedTranscension;
    }

    private static SceneObject BuildAscension()
    {
        // The view and the button share this one label, so a price that the view writes to its tag
        // appears on the button.
        var view = new AscensionPopupView { quickAscensionPriceTag = Labels.Body() };
        var quick = Buttons.Priced("QuickAscension", view.buyQuickAscensionButton = new ButtonView(), view.quickAscensionPriceTag, "ruby");
        return BuildReset("Ascension", view, "hero-soul", quick, isWorthIt: true);
    }

    private static SceneObject BuildTranscension()
    {
        var view = new TranscensionPopupView();
        var respec = Buttons.Checkbox("Respec", view.respecCheckbox = new CheckboxButtonView());
        // The help button takes the place of the hover tooltip here and shares a row with the
        // check box. On other displays the field stays null, and the view allows for that.
        if (Platform.IsMobileDisplay())
        {
            view.mobileHelpButton = HelpButtonTemplate.Build();
            view.mobileHelpButton.SetTooltipVerticalPosition(TooltipVerticalPosition.Above);
            respec = new("RespecRow", new Row { Spacing = Theme.Grid, Align = Align.Middle }) { Children = { respec, view.mobileHelpButton.Object } };
        }
        // The gain is read once here, to choose which answer is green; later refreshes in the view
        // rewrite only the texts. BuildReset has to run before the tooltip target is set, because
        // it is what creates loseMessage.
        var popup = BuildReset("Transcension", view, "ancient-soul", respec, TranscensionPopupView.GetGain() > 0);
        // As wide as the popup, so that the answers stay in view.
        view.checkboxTooltipTarget = view.loseMessage.Object;
        return popup;
    }

    /// <param name="choice">Stands above the answers.</param>
    /// <param name="isWorthIt">Whether starting over pays. If not, no is the answer to press.</param>
    private static SceneObject BuildReset(string name, ResetPopupView view, string reward, SceneObject choice, bool isWorthIt)
    {
        // The view's texts are written through these fields in its OnCreated, so every label and
        // button must be assigned while the tree is built. Those assigned inside the initializer
        // below follow the order of the layout.
        view.gainList = Labels.Title(align: TextAlign.Center);
        view.keepList = Labels.Body(align: TextAlign.Center);
        return new(name, view, new Column { Spacing = 14, Align = Align.Middle })
        {
            Children =
            {
                Ribbon.Build(view.header = Labels.Title(align: TextAlign.Center), padding: 28),
                new("Trade", new Row { Spacing = Spacing })
                {
                    Box = { Margin = new(0, 12, 0, 0) },
                    Children =
                    {
                        BuildColumn("Keep", new("Title", view.keepHeader = Labels.Small(align: TextAlign.Center)), new("List", view.keepList)),
                        BuildColumn("Gain",
                            new("Title", view.gainHeader = Labels.Small(align: TextAlign.Center)),
                            new("Reward", Icons.Of(reward, 72)) { Box = { Width = 72 } },
                            new("List", view.gainList)),
                    },
                },
                new("Loss", view.loseMessage = Labels.Speech()) { Box = { Width = Width } },
                choice,
                new("Answers", new Row { Spacing = 16 })
                {
                    // One answer is green at a time: with isWorthIt false, "No" takes the colour
                    // that "Yes" would have had.
                    Children =
                    {
                        Buttons.Large("Yes", view.confirmButton = new ButtonView(), isGreen: isWorthIt),
                        Buttons.Large("No", view.cancelButton = new ButtonView(), isGreen: !isWorthIt),
                    },
                },
            },
        };
    }

    /// <summary>
    /// The width is fixed rather than taken from the content, so both columns stay equal however
    /// long their lists are. The content is stacked in the order of the arguments.
    /// </summary>
    private static SceneObject BuildColumn(string name, params SceneObject[] content) =>
        new(name, Frames.Inner(), new Column { Spacing = 8, Padding = new Edges(12, 14), Align = Align.Middle })
        {
            Box = { Width = ColumnWidth },
            Children = { content },
        };

    private static SceneObject BuildForcedTranscension(long rubies)
    {
        var view = new ForcedTranscensionPopupView { rubyAmount = Labels.Display(align: TextAlign.Center) };
        var popup = new SceneObject("ForcedTranscension", view, new Column { Spacing = 16, Align = Align.Middle })
        {
            Children =
            {
                new("Reason", view.topMessage = Labels.Speech()) { Box = { Width = Width } },
                new("Rubies", Icons.Of("rubies-5", 96)),
                new("Amount", view.rubyAmount),
                new("Wish", view.bottomMessage = Labels.Speech()) { Box = { Width = Width } },
                Buttons.Large("Okay", view.okayButton = new ButtonView(), isGreen: true),
            },
        };
        // Has to come after the label exists. The view's OnStarted fills in the other texts but
        // not the amount, so it must be set here.
        view.SetRubyAmount(rubies);
        return popup;
    }
}
