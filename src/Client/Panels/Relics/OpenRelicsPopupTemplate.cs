/*
 * Builds the popup that shows new relics in three chests, with a message above them and a prompt
 * or an offer below. Most parts are made first, as fields of an OpenRelicsPopupView, and then hung
 * into the tree. Setup gets the relics and the message last, when the parts are in place.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Logic.Saves;

namespace Client.Panels;

static class OpenRelicsPopupTemplate
{
    private static float Width => PopupSizes.FitWidth(560);

    /// <summary>
    /// Three chests are built whatever the length of the array, and the message may be null; both
    /// are left to Setup.
    /// </summary>
    public static SceneObject Build(ItemModel[] relics, string? message)
    {
        var view = new OpenRelicsPopupView
        {
            _tweens = new Tweens(),
            messageText = Labels.Speech(),
            promptText = Labels.Title(),
            chest1 = RelicChestTemplate.Build(),
            chest2 = RelicChestTemplate.Build(),
            chest3 = RelicChestTemplate.Build(),
            rubiesUI = RubyPurchaseTemplate.Build(),
        };
        // The view and the root share one Tweens object: the view holds it in a field, and the
        // root carries it as a component.
        var root = new SceneObject("NewRelics", view, view._tweens, new Column { Spacing = 12, Align = Align.Middle })
        {
            Box = { Width = Width },
            Children =
            {
                new("Message", view.messageText) { Box = { Width = Width - 40 } },
                PopupSizes.Shrink(new("Chests", new Row { Spacing = 24 }) { Children = { view.chest1.Object, view.chest2.Object, view.chest3.Object } }, Width),
                // The offer takes the place of the prompt.
                new("Foot", new Stack())
                {
                    Box = { Height = 56 },
                    Children =
                    {
                        new("Prompt", view.promptText),
                        new("Offer", new Row { Spacing = 20, Align = Align.Middle })
                        {
                            Children =
                            {
                                view.rubiesUI.Object,
                                Buttons.Secondary("Buy", view.purchaseButton = new ButtonView()),
                                (view.price = RubyPrice.Build(view.priceText = Labels.Body())),
                            },
                        },
                    },
                },
            },
        };
        // Must stay behind the tree, since purchaseButton, price and priceText are only assigned
        // while it is built.
        view.Setup(relics, message);
        return root;
    }
}
