/*
 * Builds the account popup: a welcome text, the account card and three buttons in a column. The
 * text and the buttons are stored in a TallowmereAccountPopupView while the tree is made, and the
 * view gives them their words and actions when it starts.
 */
using Client.Services;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Account;

static class TallowmereAccountPopupTemplate
{
    private const float Width = 300, ButtonHeight = 46;

    public static SceneObject Build()
    {
        var view = new TallowmereAccountPopupView();
        return new("TallowmereAccount", view, new Column { Spacing = 12 })
        {
            Box = { Width = Width },
            Children =
            {
                new("Welcome", view.welcomeText = Labels.Speech()),
                AccountCardTemplate.Build(),
                BuildButton(Buttons.Secondary("EditProfile", view.editProfileButton = new ButtonView())),
                BuildButton(Buttons.Secondary("Logout", view.logoutButton = new ButtonView())),
                BuildButton(Buttons.Primary("Dismiss", view.dismissButton = new ButtonView())),
            },
        };
    }

    private static SceneObject BuildButton(SceneObject button)
    {
        button.Box.Height = ButtonHeight;
        return button;
    }
}
