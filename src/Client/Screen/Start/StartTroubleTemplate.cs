/*
 * Builds the panel of StartTrouble, a message above a retry button, and writes all three into the
 * component's fields.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Screen;

static class StartTroubleTemplate
{
    public static SceneObject Build(StartTrouble view) => view.panel = new("Trouble", Frames.Panel(), new Column { Padding = 28, Spacing = 20, Align = Align.Middle })
    {
        // Hidden until there is a problem. The component itself has to sit on an object outside
        // the panel, as it does in the start screens, so that it is updated and can switch the
        // panel on.
        Active = false,
        Children =
        {
            new("Message", view.message = Labels.Speech()) { Box = { Width = PopupSizes.FitWidth(460) } },
            Buttons.Primary("Retry", view.retryButton = new ButtonView()),
        },
    };
}
