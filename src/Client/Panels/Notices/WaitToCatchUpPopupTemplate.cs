/*
 * Builds the cover that hides the game while it catches up on missed time. The outer object
 * carries a canvas and the view, and the inner notice fills it with an hourglass, a meter and
 * three texts. The view's fields are assigned during the layout, and it later switches only the
 * inner notice on and off.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Panels;

/// <summary>Stands in the game's scene all the time, above its popups.</summary>
public static class WaitToCatchUpPopupTemplate
{
    private static float Width => PopupSizes.FitWidth(460);

    public static SceneObject Build()
    {
        var view = new WaitToCatchUpPopupView();
        // The view sits outside the notice it hides, so turning the notice off doesn't turn off
        // the view that must show it again. The order places the canvas two steps above the popup
        // root.
        return new("CatchUp", new Canvas { Order = PopupRootTemplate.Order + 2 }, view)
        {
            Children =
            {
                (view.elements = new("Notice", new Shape { Color = Theme.Panel })
                {
                    Box = { Anchors = Anchors.Fill },
                    Children =
                    {
                        new("Lines", new Column { Spacing = 20, Align = Align.Middle })
                        {
                            Children =
                            {
                                (view.hourGlass = new("Hourglass", Icons.Of("hourglass", 72))),
                                new("Message", view.message = Labels.Speech()) { Box = { Width = Width } },
                                new("Meter", view.meter = Bars.Gold()) { Box = { Width = Width, Height = 24 } },
                                new("Explanation", view.message2 = Labels.Sentence(align: TextAlign.Center)) { Box = { Width = Width } },
                                new("Speed", view.speedMessage = Labels.Small()),
                            },
                        },
                    },
                }),
            },
        };
    }
}
