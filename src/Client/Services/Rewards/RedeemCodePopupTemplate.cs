/*
 * Builds the popup in which the player types a code: message, prompt with input field, line for
 * the answer, and button. The widgets are stored in a RedeemCodePopupView, which sits on the root
 * object.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Services;

static class RedeemCodePopupTemplate
{
    /// <summary>
    /// AnswerHeight is a minimum. The empty line already takes 40, so the button moves only when an
    /// answer needs more room than that.
    /// </summary>
    private const float Width = 380, ButtonHeight = 46, AnswerHeight = 40;

    public static SceneObject Build()
    {
        var view = new RedeemCodePopupView { errorText = Labels.Sentence(align: TextAlign.Center), inputField = new() { MaxLength = 100 } };
        return new("Redeem", view, new Column { Spacing = 12 })
        {
            Box = { Width = Width },
            Children =
            {
                new("Message", view.messageText = Labels.Speech()),
                new("Entry", new Column { Spacing = 2 })
                {
                    Children = { new("Prompt", view.promptText = Labels.Small()), Fields.Text("Code", view.inputField) },
                },
                new("Answer", view.errorText) { Box = { MinHeight = AnswerHeight } },
                BuildButton(view),
            },
        };
    }

    /// <summary>
    /// Also sets redeemButton on the view, so the view has no button before this has run.
    /// </summary>
    private static SceneObject BuildButton(RedeemCodePopupView view)
    {
        var button = Buttons.Primary("RedeemButton", view.redeemButton = new ButtonView());
        button.Box.Height = ButtonHeight;
        return button;
    }
}
