using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

public static class CloseButtonTemplate
{
    /// <param name="order">On the play field: what it lies above.</param>
    public static CloseButtonController Build(float size = 20, int order = 0)
    {
        var view = new CloseButtonController();
        new SceneObject("Remove", view, new HitArea { Order = order })
        {
            Box = { Size = new(size, size) },
            Children =
            {
                (view._mouseOutObject = Cross("AtRest", size * 0.75f, order)),
                (view._mouseOverObject = Cross("PointedAt", size, order)),
            },
        };
        return view;
    }

    private static SceneObject Cross(string name, float size, int order)
    {
        var cross = Icons.Of("cross", size);
        cross.Order = order;
        return new(name, cross) { Box = { Anchors = Anchors.Center } };
    }
}
