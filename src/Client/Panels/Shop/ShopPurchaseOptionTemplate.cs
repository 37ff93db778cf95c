using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Panels;

static class ShopPurchaseOptionTemplate
{
    private const float Width = 250, Height = 188, IconWidth = 76;

    /// <param name="icon">A picture of <c>content/Art/Ui</c>.</param>
    public static ShopPurchaseOptionView Build(string icon)
    {
        var view = new ShopPurchaseOptionView { ItemText = Labels.Sentence(), CostText = Labels.Title() };
        view.ItemText.Align = TextAlign.Center;
        var ground = Frames.Of("row");
        ground.IsHitTarget = false;
        var buy = Buttons.Primary("Buy", view.BuyButton = new ButtonView());
        buy.Box.Anchors = Anchors.BottomRight;
        buy.Box.Margin = 10;
        buy.Box.MinWidth = 120;
        var price = RubyPrice.Build(view.CostText);
        price.Box.Anchors = Anchors.TopRight;
        price.Box.Margin = new(0, 14, 16, 0);
        new SceneObject("Option", view, ground)
        {
            Box = { Size = new(Width, Height) },
            Children =
            {
                new("Icon", view.icon = Icons.Of(icon, IconWidth)) { Box = { Anchors = Anchors.BottomLeft, Margin = new(10, 0, 0, 6) } },
                new("Item", view.ItemText) { Box = { Area = (12, 10, Width - 24, 96) } },
                price,
                buy,
                (view.checkMark = new("Bought", Icons.Of("check", 48)) { Box = { Anchors = Anchors.BottomRight, Margin = new(0, 0, 44, 14) } }),
            },
        };
        return view;
    }
}
