/*
 * Builds the popup that asks for a cloud save's name and hands its widgets to a
 * CloudSaveEnterNamePopupView, which sets the texts and reacts to input.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Services;

static class CloudSaveEnterNamePopupTemplate
{
    private const float Width = 360, ButtonHeight = 46;
    private const int LongestName = 27;

    public static SceneObject Build(Action<string> successCallback, string initialText)
    {
        // The field has to exist before the tree below, which lays out this same instance, so the
        // view reads what the player types there.
        var view = new CloudSaveEnterNamePopupView { successCallback = successCallback, inputField = new() { MaxLength = LongestName, Text = initialText } };
        var confirm = Buttons.Primary("Confirm", view.confirmButton = new ButtonView());
        confirm.Box.Height = ButtonHeight;
        return new("SaveName", view, new Column { Spacing = 12 })
        {
            Box = { Width = Width },
            Children =
            {
                new("Prompt", view.promptText = Labels.Speech()),
                Fields.Text("Alias", view.inputField),
                new("Error", view.errorText = Labels.Sentence(align: TextAlign.Center)),
                confirm,
            },
        };
    }
}
