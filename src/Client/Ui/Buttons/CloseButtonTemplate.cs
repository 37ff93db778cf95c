/*
 * Builds the cross with both its looks centred in one square, of which CloseButtonController shows
 * one at a time.
 */
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

public static class CloseButtonTemplate
{
    public static CloseButtonController Build(float size)
    {
        var view = new CloseButtonController();
        new SceneObject("Remove", view, new HitArea())
        {
            // The box keeps the full size under either look: for 18, the crosses measure 13.5 at
            // rest and 18 when pointed at.
            Box = { Size = new(size, size) },
            Children =
            {
                (view._mouseOutObject = Cross("AtRest", size * 0.75f)),
                (view._mouseOverObject = Cross("PointedAt", size)),
            },
        };
        return view;
    }

    private static SceneObject Cross(string name, float size) => new(name, Icons.Of("cross", size)) { Box = { Anchors = Anchors.Center } };
}
