/*
 * Stacks the header, the warning, the confirming button and an hourglass, and stores each in a
 * HardResetPopup, which writes the texts, hides the hourglass at first and carries out the reset.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Panels;

static class HardResetPopupTemplate
{
    public static SceneObject Build()
    {
        var view = new HardResetPopup();
        return new("HardReset", view, new Column { Spacing = 20, Align = Align.Middle })
        {
            Children =
            {
                new("Header", view.header = Labels.Title(align: TextAlign.Center)),
                new("Message", view.message = Labels.Speech()) { Box = { Width = PopupSizes.FitWidth(460) } },
                Buttons.Large("Confirm", view.confirmButton = new ButtonView()),
                (view.loadingAnimation = Hourglass.Build()),
            },
        };
    }
}
