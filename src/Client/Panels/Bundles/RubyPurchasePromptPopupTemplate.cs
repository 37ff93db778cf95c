/*
 * Puts together the prompt that offers to buy rubies: a fish beside or above a panel with the
 * message and two buttons. Build hands its label and buttons to the view while it makes the scene,
 * because the view's OnStarted writes the texts and sets the callbacks through those fields.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Logic.Machine;

namespace Client.Panels;

static class RubyPurchasePromptPopupTemplate
{
    private const float ButtonWidth = 130;

    public static SceneObject Build()
    {
        var view = new RubyPurchasePromptPopupView { message = Labels.Speech() };
        SceneObject yes = Buttons.Primary("Yes", view.yesButton = new ButtonView()), no = Buttons.Secondary("No", view.noButton = new ButtonView());
        // Both buttons and the gap between them take at least 130 + 16 + 130 = 276, which fits
        // within the message's width of 330.
        yes.Box.MinWidth = no.Box.MinWidth = ButtonWidth;
        // On a phone the fish swims above what it says.
        LayoutGroup arrangement = Platform.IsMobileDisplay() ? new Column { Align = Align.Middle } : new Row { Spacing = 18, Align = Align.Middle };
        return new("BuyRubies", view, arrangement)
        {
            Children =
            {
                new("Plimsy", Icons.Of("purple-fish", 130)),
                new("Speech", Frames.Panel(), new Column { Padding = 26, Spacing = 20, Align = Align.Middle })
                {
                    Children =
                    {
                        new("Message", view.message) { Box = { Width = 330 } },
                        new("Buttons", new Row { Spacing = 16 }) { Children = { yes, no } },
                    },
                },
            },
        };
    }
}
