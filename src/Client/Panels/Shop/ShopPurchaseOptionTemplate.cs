using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Panels;

static class ShopPurchaseOptionTemplate
{
    private const float Width = 250, Height = 206, IconWidth = 76;

    /// <param name="icon">A picture of <c>content/Art/Ui</c>.</param>
    public static ShopPurchaseOptionView Build(string icon)
    {
        var view = new ShopPurchaseOptionView { ItemText = Labels.Sentence(), CostText = Labels.Body() };
        view.ItemText.Align = TextAlign.Center;
        var ground = Frames.Of("row");
        ground.IsHitTarget = false;
        new SceneObject("Option", view, ground)
        {
            Box = { Size = new(Width, Height) },
            Children =
            {
                new("Icon", view.icon = Icons.Of(icon, IconWidth)) { Box = { Anchors = Anchors.BottomLeft, Margin = new(10, 0, 0, 6) } },
                new("Item", view.ItemText) { Box = { Area = (12, 8, Width - 24, 116) } },
                BuildButton(view),
                (view.checkMark = new("Bought", Icons.Of("check", 48)) { Box = { Anchors = Anchors.BottomRight, Margin = new(0, 0, 44, 14) } }),
            },
        };
        return view;
    }

    /// <summary>What one gets, and below the price.</summary>
    private static SceneObject BuildButton(ShopPurchaseOptionView view)
    {
        var text = Labels.Small(align: TextAlign.Center);
        text.Color = view.CostText.Color = Theme.TextInk;
        var button = Buttons.Make("Buy", "button-primary", view.BuyButton = new ButtonView(), new SceneObject("Lines", new Column { Align = Align.Middle, Justify = Align.Middle })
        {
            Children = { (view.BuyButton.TextObject = new("Text", text)), RubyPrice.Build(view.CostText) },
        });
        button.Box.Anchors = Anchors.BottomRight;
        button.Box.Margin = 10;
        (button.Box.MinWidth, button.Box.MinHeight) = (132, 70);
        return button;
    }
}
