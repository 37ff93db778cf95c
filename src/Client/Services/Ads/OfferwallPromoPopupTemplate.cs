/*
 * Builds the scene tree of the offer wall promotion around the label and button that its view
 * holds; the view itself fills in their texts and the click when it starts.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Services;

static class OfferwallPromoPopupTemplate
{
    public static SceneObject Build()
    {
        var view = new OfferwallPromoPopupView { header = Labels.Speech() };
        return new("OfferwallPromo", view, new Column { Spacing = 18, Align = Align.Middle })
        {
            Children =
            {
                new("Rubies", Icons.Of("rubies-5", 72)),
                new("Header", view.header) { Box = { Width = 340 } },
                Buttons.Primary("Close", view.closeButton = new ButtonView()),
            },
        };
    }
}
