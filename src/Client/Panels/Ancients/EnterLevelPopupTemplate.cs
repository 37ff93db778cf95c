/*
 * Builds the popup as one column of picture, prompt, field, error line and confirm button. The
 * view is made first, and its fields are filled while the column is put together, so that all of
 * them are set when Build returns.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Saves;

namespace Client.Panels;

static class EnterLevelPopupTemplate
{
    /// <summary>
    /// Shared by prompt, field and error line, which keeps their edges aligned.
    /// </summary>
    private const float Width = 320;

    public static SceneObject Build(AncientModel ancient, Action successCallback)
    {
        var view = new EnterLevelPopupView { errorText = Labels.Small(align: TextAlign.Center) };
        view.errorText.Color = Theme.TextBad;
        // OnConfirm buys levels for this ancient, so it has to be known before the player can
        // confirm.
        view.SetAncient(ancient, successCallback);
        var confirm = Buttons.Primary("Confirm", view.confirmButton = new ButtonView());
        confirm.Box.Size = new(150, 46);
        var field = Fields.Text("Levels", view.inputField = new TextField());
        field.Box.Width = Width;
        return new("EnterLevel", view, new Column { Spacing = 12, Align = Align.Middle })
        {
            Children =
            {
                new("Ancient", new Sprite { Picture = Sprites.GetAncient(ancient).At(88) }),
                new("Prompt", view.promptText = Labels.Speech()) { Box = { Width = Width } },
                field,
                new("Error", view.errorText) { Box = { Width = Width } },
                confirm,
            },
        };
    }
}
