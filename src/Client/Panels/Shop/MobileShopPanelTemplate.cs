using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Panels;

/// <summary>What the tab of the shop holds on phones.</summary>
public static class MobileShopPanelTemplate
{
    private const float IconWidth = 64, ButtonWidth = 110, Edge = 16, HeadHeight = 56;

    public static PanelController Build()
    {
        var scrollbar = new ScrollBar(ScrollZero.Start);
        var view = new MobileShopPanelController
        {
            scrollbar = scrollbar,
            halloweenIcon = Icons.Of("shop-halloween", 34),
            christmasIcon = Icons.Of("shop-christmas", 34),
            itemHolder = new("Items", new Column { Spacing = 6, Align = Align.Stretch }),
        };
        var list = ScrollLists.Build("List", new ScrollArea(), scrollbar, view.itemHolder);
        list.Box.Anchors = Anchors.Fill;
        list.Box.Margin = new(Edge, HeadHeight + Edge, Edge, Edge);
        new SceneObject("ShopPanel", view)
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                new("Head", new Row { Spacing = 8, Align = Align.Middle, Justify = Align.End })
                {
                    Box = { Anchors = Anchors.TopEdge, Height = HeadHeight, Margin = new(Edge, Edge / 2, Edge, 0) },
                    Children =
                    {
                        new("Halloween", view.halloweenIcon),
                        new("Christmas", view.christmasIcon),
                        Buttons.Primary("Free", view.rubiesAdButton = new EarnRubiesButtonView()),
                        Buttons.Secondary("Skins", view.autoclickSkinsButton = new ButtonView()),
                        Buttons.Primary("GetRubies", view.getMoreRubiesButton = new ButtonView()),
                    },
                },
                list,
            },
        };
        return view;
    }

    internal static ShopPurchaseOptionView BuildRow(string itemId)
    {
        var view = new ShopPurchaseOptionView
        {
            ItemText = Labels.Title(),
            DescriptionText = Labels.Small(),
            CostText = Labels.Body(),
            icon = Icons.Of("shop-" + itemId, IconWidth),
        };
        var ground = Frames.Of("row");
        ground.IsHitTarget = false;
        var use = Buttons.Primary("Use", view.BuyButton = new ButtonView());
        use.Box.MinWidth = ButtonWidth;
        new SceneObject("Item", view, ground, new Row { Padding = 10, Spacing = 10, Align = Align.Middle })
        {
            Children =
            {
                new("Icon", view.icon),
                new("Texts", new Column { Spacing = 2, Align = Align.Stretch })
                {
                    Box = { Grow = 1 },
                    Children = { new("Name", view.ItemText), new("Description", view.DescriptionText) },
                },
                new("Buy", new Column { Spacing = 4, Align = Align.Middle }) { Children = { RubyPrice.Build(view.CostText), use } },
            },
        };
        return view;
    }
}
