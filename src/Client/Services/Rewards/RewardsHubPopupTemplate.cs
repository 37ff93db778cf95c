/*
 * Builds the rewards hub as a column of three buttons. Each ButtonView is created inside the child
 * list and stored in its field of RewardsHubPopupView in the same expression, so that the view
 * holds the very instances on screen. The view gives them text and callbacks in OnStarted and
 * would fail there on a field left unset.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Services;

static class RewardsHubPopupTemplate
{
    private const float Width = 280, ButtonHeight = 48;

    public static SceneObject Build()
    {
        var view = new RewardsHubPopupView();
        return new("RewardsHub", view, new Column { Spacing = 12, Padding = new Edges(0, 16, 0, 0) })
        {
            Box = { Width = Width },
            Children =
            {
                BuildButton("PendingRewards", view.pendingRewardsButton = new ButtonView()),
                BuildButton("RedeemCode", view.redeemButton = new ButtonView()),
                BuildButton("PointsShop", view.pointsShopButton = new ButtonView()),
            },
        };
    }

    private static SceneObject BuildButton(string name, ButtonView view)
    {
        var button = Buttons.Secondary(name, view);
        button.Box.Height = ButtonHeight;
        return button;
    }
}
