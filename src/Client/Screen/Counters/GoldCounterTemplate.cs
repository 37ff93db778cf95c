/*
 * Lays out the gold counter as a row of coin and amount. GoldUIController gets the same label that
 * stands in the row and fills it, while the icon goes out to the caller.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

static class GoldCounterTemplate
{
    /// <param name="icon">The sign that collected coins fly to.</param>
    public static SceneObject Build(out Image icon)
    {
        var view = new GoldUIController();
        return new("Gold", view, new Row { Spacing = Theme.Grid, Align = Align.Middle })
        {
            Children =
            {
                new("Coin", icon = Icons.Of("coin", 32)),
                new("Amount", view.goldText = Numbers.Display()) { Box = { Size = new(160, 32) } },
            },
        };
    }
}
