/*
 * Lays out the account part of the options menu as a framed column and stores each button and the
 * backup status label in an AccountOptions view, which supplies texts, callbacks and visibility.
 * Build expects its caller to have checked AccountOptions.AreOffered.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Panels;

static class AccountOptionsTemplate
{
    private const float Width = 230, ButtonHeight = 46;

    public static SceneObject Build()
    {
        var view = new AccountOptions();
        return new("AccountOptions", view, Frames.Inner(), new Column { Spacing = 10, Padding = 14 })
        {
            Box = { Width = Width },
            Children =
            {
                BuildButton("Auth", view.AuthButton = new ButtonView()),
                BuildButton("CloudSaves", view.CloudSaveButton = new ButtonView()),
                new("BackupStatus", view.AdditionalMessages = Labels.Small(align: TextAlign.Center)),
                BuildButton("Rewards", view.RedeemButton = new ButtonView()),
                BuildButton("SignUp", view.EmailSignUpButton = new ButtonView()),
            },
        };
    }

    private static SceneObject BuildButton(string name, ButtonView view)
    {
        var button = Buttons.Secondary(name, view);
        // One fixed height for all four buttons, whatever Buttons.Secondary would choose.
        button.Box.Height = ButtonHeight;
        return button;
    }
}
