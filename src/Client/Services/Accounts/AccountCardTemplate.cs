/*
 * Lays out the account card as a row, with the picture beside the name and the points.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Services;

public static class AccountCardTemplate
{
    private const float AvatarSize = 56;

    public static SceneObject Build()
    {
        // The labels and the image are made together with the card, because it writes to them as
        // soon as it starts. The avatar stays inactive until AccountCard has loaded a picture.
        var view = new AccountCard { usernameText = Labels.Title(), pointsText = Labels.Body(), avatarImage = new Image() };
        return new("Account", view, new Row { Spacing = 12, Align = Align.Middle, Justify = Align.Middle })
        {
            Children =
            {
                new("Avatar", view.avatarImage) { Active = false, Box = { Size = new(AvatarSize, AvatarSize) } },
                new("About", new Column { Spacing = 2 }) { Children = { new("Username", view.usernameText), new("Points", view.pointsText) } },
            },
        };
    }
}
