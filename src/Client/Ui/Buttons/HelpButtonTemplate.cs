/*
 * Builds the scene object of a help button. Two icons share its center, the one for pointing full
 * size and the one at rest at 0.8 of it, and the returned view keeps both to switch between.
 */
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

public static class HelpButtonTemplate
{
    public static HelpButtonView Build(float size = 28)
    {
        var view = new HelpButtonView();
        new SceneObject("Help", view, new HitArea())
        {
            Box = { Size = new(size, size) },
            Children =
            {
                ThumbReach.Build(),
                (view._mouseOutView = new("AtRest", Icons.Of("help", size * 0.8f)) { Box = { Anchors = Anchors.Center } }),
                (view._mouseOverView = new("PointedAt", Icons.Of("help", size)) { Box = { Anchors = Anchors.Center } }),
            },
        };
        return view;
    }
}
