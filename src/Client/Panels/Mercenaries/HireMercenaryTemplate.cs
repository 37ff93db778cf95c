/*
 * Builds the entry that hires mercenaries, a column of countdown, hire button and ascension
 * button, and returns its controller. The labels and buttons are handed to the controller while
 * the tree is built, so its fields are complete before it starts.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

static class HireMercenaryTemplate
{
    public static HireMercenaryEntryController Build()
    {
        var price = new RubyCountController { _label = Labels.Body() };
        var view = new HireMercenaryEntryController { countdown = Labels.Speech(), rubyCount = price };
        // The price stands on the button, and is as dark as its text.
        price._label.Color = Theme.TextInk;
        var hire = BuildHireButton(view, RubyPrice.Build(price._label));
        // The same price component is known to the controller as rubyCount, through which it
        // writes the cost into the label on this button.
        hire.Add(price);
        new SceneObject("Hire", view, new Column { Padding = new Edges(8, 12), Spacing = 12, Align = Align.Middle })
        {
            Children =
            {
                new("Countdown", view.countdown) { Box = { Width = 380 } },
                hire,
                Buttons.Primary("Ascend", view.ascensionButton = new ButtonView()),
            },
        };
        return view;
    }

    private static SceneObject BuildHireButton(HireMercenaryEntryController view, SceneObject price)
    {
        var text = Labels.Body();
        text.Color = Theme.TextInk;
        // The arguments are evaluated in order: view.button is set first, and the face after it
        // already needs it to store its text object.
        var button = Buttons.Make("HireButton", "button-primary", view.button = new ButtonView(), new SceneObject("Face", new Row { Spacing = 12, Align = Align.Middle })
        {
            Children = { (view.button.TextObject = new("Text", text)), price },
        });
        button.Box.Height = 48;
        return button;
    }
}
