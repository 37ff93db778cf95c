/*
 * Builds the popup in which newly found gilds are unpacked: a message, a row of three chests and a
 * place below them for a hint, a result and two buttons. The view receives its labels, buttons and
 * chests as the scene is made. Build ends by passing the found heroes to the view's Setup, which
 * decides how many chests appear.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Panels;

static class OpenGildedHeroPopupTemplate
{
    private const float ButtonHeight = 46;

    /// <summary>
    /// The full 640 holds three chests and their gaps, 3 * 200 + 2 * 16 = 632. When FitWidth gives
    /// less, Shrink gets that smaller width for the row of chests.
    /// </summary>
    private static float Width => PopupSizes.FitWidth(640);

    public static SceneObject Build(GildedHeroesFound found)
    {
        var view = new OpenGildedHeroPopupView
        {
            chests = [GildedHeroChestTemplate.Build("Chest1"), GildedHeroChestTemplate.Build("Chest2"), GildedHeroChestTemplate.Build("Chest3")],
            messageText = Labels.Speech(),
            clickToOpenText = Labels.Title(align: TextAlign.Center),
            gildsRestoredText = Labels.Title(align: TextAlign.Center),
        };
        var popup = new SceneObject("OpenGildedHeroes", view, new Column { Spacing = 10, Align = Align.Middle })
        {
            Box = { Width = Width },
            Children =
            {
                new("Message", view.messageText) { Box = { Width = Width } },
                PopupSizes.Shrink(new("Chests", new Row { Spacing = 16, Justify = Align.Middle }) { Children = { view.chests.Select(chest => chest.Object) } }, Width),
                // What is said and what can be pressed take turns in the same place.
                new("Below")
                {
                    Box = { Size = new(Width, ButtonHeight + 30) },
                    Children =
                    {
                        new("ClickToOpen", view.clickToOpenText) { Box = { Anchors = Anchors.Center, Width = Width } },
                        new("Restored", view.gildsRestoredText) { Box = { Anchors = Anchors.TopMiddle, Width = Width } },
                        new("Buttons", new Row { Spacing = 16, Justify = Align.Middle })
                        {
                            // The place is 46 + 30 = 76 high: the buttons take the lower 46, which
                            // leaves 30 above them for the restored text. The hint in the centre
                            // would overlap both, so the view turns it off when a chest is opened.
                            Box = { Anchors = Anchors.BottomEdge, Height = ButtonHeight },
                            Children =
                            {
                                Buttons.Secondary("GetMore", view.getMoreButton = new ButtonView()),
                                Buttons.Primary("OpenAll", view.openAllButton = new ButtonView()),
                            },
                        },
                    },
                },
            },
        };
        // Has to run before the view's OnStarted, which looks for the first active chest to
        // select.
        view.Setup(found);
        return popup;
    }
}
