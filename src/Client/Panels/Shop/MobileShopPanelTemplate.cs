using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Persistence;

namespace Client.Panels;

/// <summary>What the tab of the shop holds on a phone.</summary>
static class MobileShopPanelTemplate
{
    private const float ButtonHeight = 60, HolidaySize = 48, TextWidth = 200;

    public static PanelController Build()
    {
        var panel = new MobileShopPanelController
        {
            itemPrefab = BuildItem,
            itemHolder = new("Items", new Column { Spacing = EntryRows.Spacing }),
            scrollbar = new ScrollBar(ScrollZero.Start),
        };
        var rows = new SceneObject("Entries", new Column { Spacing = EntryRows.Spacing, Padding = new Edges(0, 2) })
        {
            Children = { panel.itemHolder, BuildFoot(panel) },
        };
        new SceneObject("ShopPanel", panel)
        {
            Box = { Anchors = Anchors.Fill },
            Children = { ScrollLists.Build("ShopList", new ScrollArea(), panel.scrollbar, rows).OnPhone() },
        };
        return panel;
    }

    private static SceneObject BuildFoot(MobileShopPanelController panel)
    {
        SceneObject skins = Buttons.Secondary("Skins", panel.autoclickSkinsButton = new ButtonView()), rubies = Buttons.Primary("MoreRubies", panel.getMoreRubiesButton = new ButtonView());
        skins.Box.Height = rubies.Box.Height = ButtonHeight;
        return new("Foot", new Row { Spacing = Theme.Grid, Align = Align.Middle, Justify = Align.Middle })
        {
            Children =
            {
                (panel.christmasIcon = new("Christmas", Icons.Of("shop-christmas", HolidaySize))),
                (panel.halloweenIcon = new("Halloween", Icons.Of("shop-halloween", HolidaySize))),
                skins,
                rubies,
            },
        };
    }

    private static ShopPurchaseOptionView BuildItem(PremiumItemData item)
    {
        var view = new ShopPurchaseOptionView
        {
            ItemText = Labels.Body(align: TextAlign.Left),
            DescriptionText = Labels.Small(align: TextAlign.Left),
            CostText = Labels.Body(),
            icon = Icons.Of("shop-" + item.internalName, 56),
        };
        // On parchment: what a purchase brings is written in dark blue.
        (view.ItemText.Color, view.DescriptionText.Color) = (Theme.TextInk, Theme.TextInkSoft);
        var buy = Buttons.Priced("Buy", view.BuyButton = new ButtonView(), view.CostText, "ruby", isPrimary: true);
        buy.Box.Size = new(116, ButtonHeight);
        new SceneObject("Item", view, Frames.Tooltip(), new Row { Padding = new Edges(10, 8), Spacing = 10, Align = Align.Middle })
        {
            Box = { MinHeight = EntryRows.Height },
            Children =
            {
                new("Icon", view.icon),
                new("About", new Column { Spacing = 2 })
                {
                    Box = { Grow = 1 },
                    Children = { new("Name", view.ItemText) { Box = { MaxWidth = TextWidth } }, new("Description", view.DescriptionText) { Box = { MaxWidth = TextWidth } } },
                },
                buy,
            },
        };
        return view;
    }
}
