/*
 * Builds the popup for one hint and hands its label, button and checkbox to HintPopupView.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

static class HintPopupTemplate
{
    public static SceneObject Build(HintType hint)
    {
        var view = new HintPopupView();
        var popup = new SceneObject("Hint", view, new Column { Spacing = 20, Align = Align.Middle })
        {
            Children =
            {
                Tale.Build(view.message = Labels.Speech()),
                Buttons.Large("AdvancedHelp", view.advancedHelpButton = new ButtonView(), isGreen: true),
                Buttons.Checkbox("DontShow", view.toggle = new CheckboxButtonView()),
            },
        };
        // Must come after the children are made, since ShowHint writes to the message and switches
        // the button on or off.
        view.ShowHint(hint);
        return popup;
    }
}
