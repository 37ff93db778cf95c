/*
 * Builds the object tree of the phone's start screen: the sky, the land, the title with its texts
 * and hourglass, and the root of the popups. MobileStartScreenView and StartTrouble are made
 * first, because building the tree also writes labels and objects into their fields, which both
 * use once they run.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

public static class MobileStartScreenTemplate
{
    public static SceneObject Build()
    {
        var view = new MobileStartScreenView { trouble = new StartTrouble() };
        // Has to come before the root is made: the scaler on the root takes the background that
        // this call hands out. The finished land is put among the children further down, after the
        // sky.
        var land = StartLandTemplate.Build(out var background);
        return new("StartScreen", new MobileDisplayScaler { backgroundSprite = background })
        {
            Children =
            {
                StartLandTemplate.BuildSky(),
                land,
                new("Title", new Canvas(), view, view.trouble)
                {
                    Children =
                    {
                        new("Logo", Icons.Of("logo", 440), new UIScaler()) { Box = { Anchors = Anchors.TopMiddle, Margin = new Edges(0, 64, 0, 0) } },
                        (view.hourGlass = new("Hourglass", Icons.Of("hourglass", 52)) { Box = { Offset = new(0, -60) } }),
                        new("Status", view.statusText = Labels.Outlined()) { Box = { Offset = new(0, -120) } },
                        new("Version", view.versionText = Labels.Outlined(size: Theme.SmallSize)) { Box = { Anchors = Anchors.TopRight, Margin = new Edges(0, 12, 16, 0) } },
                        StartTroubleTemplate.Build(view.trouble),
                    },
                },
                PopupRootTemplate.Build(allowPrompts: false),
            },
        };
    }
}
