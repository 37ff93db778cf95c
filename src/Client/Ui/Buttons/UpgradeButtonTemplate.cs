/*
 * Builds the scene object of an upgrade button and returns its controller, which still needs
 * SetUpgrade to know what it sells. Controller and view sit on the same object, since SetUpgrade
 * looks the view up there. Icon, glow and check mark hang below one child, so the view can hide
 * them all while the button stays active.
 */
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

public static class UpgradeButtonTemplate
{
    public const float Size = 24;

    private const float GlowReach = 2;

    public static UpgradeButtonController Build()
    {
        var controller = new UpgradeButtonController();
        var view = new UpgradeButtonView();
        new SceneObject("Upgrade", controller, view)
        {
            Box = { Size = new(Size, Size) },
            Children =
            {
                (view.spriteGroup = new("Looks")
                {
                    Box = { Anchors = Anchors.Fill },
                    Children =
                    {
                        (view.glow = new("Glow", new Shape { Color = Theme.Go, Radius = Theme.Radius })
                        {
                            // The negative margin widens the glow beyond the button by 2 on each
                            // side: 24 + 2 * 2 = 28.
                            Box = { Anchors = Anchors.Fill, Margin = -GlowReach },
                        }),
                        new("Icon", view.icon = new Image()) { Box = { Anchors = Anchors.Fill } },
                        new("Bought", view.checkmark = Icons.Of("check", Size / 2)) { Box = { Anchors = Anchors.BottomRight, Offset = new(3, -3) } },
                    },
                }),
            },
        };
        return controller;
    }
}
