/*
 * Builds one card of the desktop shop: name, picture, description and a buy button with its price,
 * stacked in a frame of fixed size. Build stores each widget in the returned
 * ShopPurchaseOptionView, whose Object is the card itself. BuildButton sets the view's BuyButton
 * and takes the CostText created before it.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Panels;

static class ShopPurchaseOptionTemplate
{
    /// <summary>
    /// The padding leaves 250 - 2 * 12 = 226 for the content, which the name, the description and
    /// the button all use as their width.
    /// </summary>
    private const float Width = 250, Height = 224, Padding = 12, IconWidth = 96, ButtonHeight = 46;

    /// <param name="icon">A picture of <c>content/Art/Ui</c>.</param>
    public static ShopPurchaseOptionView Build(string icon)
    {
        var view = new ShopPurchaseOptionView
        {
            ItemText = Labels.Title(align: TextAlign.Center),
            DescriptionText = Labels.Small(align: TextAlign.Center),
            CostText = Labels.Body(),
            icon = Icons.Of(icon, IconWidth),
        };
        view.ItemText.Size = Theme.SpeechSize;
        // The box of the icon changes height with the length of the texts, and without this the
        // picture would be distorted to fit.
        view.icon.KeepsAspect = true;
        var ground = Frames.Of("row");
        ground.IsHitTarget = false;
        // The check mark is made as high as the button, 46, because the view shows just one of the
        // two and the rest of the card should not shift. With one of them hidden, 224 less 20
        // padding, 46 and three gaps of 4 leaves 146 for name, icon and description.
        new SceneObject("Option", view, ground, new Column { Padding = new Edges(Padding, 10), Spacing = 4, Align = Align.Middle })
        {
            Box = { Size = new(Width, Height) },
            Children =
            {
                new("Item", view.ItemText) { Box = { Width = Width - 2 * Padding } },
                // The icon makes room for a long description.
                new("Icon", view.icon) { Box = { Width = IconWidth, Grow = 1 } },
                new("Description", view.DescriptionText) { Box = { Width = Width - 2 * Padding } },
                BuildButton(view),
                (view.checkMark = new("Bought", Icons.Of("check", ButtonHeight))),
            },
        };
        return view;
    }

    /// <summary>What one gets, and the price.</summary>
    private static SceneObject BuildButton(ShopPurchaseOptionView view)
    {
        var text = Labels.Small(align: TextAlign.Center);
        text.Color = view.CostText.Color = Theme.TextInk;
        var button = Buttons.Make("Buy", "button-primary", view.BuyButton = new ButtonView(), new SceneObject("Lines", new Row { Spacing = 12, Align = Align.Middle, Justify = Align.Middle })
        {
            // The text may take 134 of the 226; after the gap of 12, at most 80 is certain to
            // remain for the price.
            Children = { (view.BuyButton.TextObject = new("Text", text) { Box = { MaxWidth = 134 } }), RubyPrice.Build(view.CostText) },
        });
        button.Box.Size = new(Width - 2 * Padding, ButtonHeight);
        return button;
    }
}
