/*
 * Puts together a notice of a title, three messages, the ruby balance and one button to dismiss
 * it. Build makes the labels and the button and stores them in the view, whose OnStarted later
 * gives them their texts and callback.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Panels;

static class UnifiedRubyExperiencePopupTemplate
{
    /// <summary>
    /// The title and the three messages share this width, so their boxes line up in the column.
    /// </summary>
    private static float Width => PopupSizes.FitWidth(440);

    public static SceneObject Build()
    {
        var view = new UnifiedRubyExperiencePopupView
        {
            headerText = Labels.Title(align: TextAlign.Center),
            messageAText = Labels.Speech(),
            messageBText = Labels.Speech(),
            messageCText = Labels.Speech(),
        };
        var balance = RubyPurchaseTemplate.Build();
        // The balance comes from the template for buying rubies; purchasing is turned off so that
        // here it just informs.
        balance.DisablePurchasing();
        var okay = Buttons.Primary("Okay", view.okayButton = new ButtonView());
        okay.Box.MinWidth = 150;
        return new("RubyNotice", view, new Column { Spacing = 16, Align = Align.Middle })
        {
            Children =
            {
                new("Header", view.headerText) { Box = { Width = Width } },
                new("MessageA", view.messageAText) { Box = { Width = Width } },
                new("MessageB", view.messageBText) { Box = { Width = Width } },
                new("MessageC", view.messageCText) { Box = { Width = Width } },
                balance.Object,
                okay,
            },
        };
    }
}
