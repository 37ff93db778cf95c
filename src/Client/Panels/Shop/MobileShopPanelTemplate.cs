/*
 * Builds the shop tab for phones as a tree of scene objects and hands back the controller that
 * holds its working parts. Build creates the widgets, stores them in the controller's fields and
 * hangs the same instances in the tree, so both always mean the same objects. It leaves itemHolder
 * empty; BuildRow makes a single row for one of the goods, already bound to a
 * ShopPurchaseOptionView. A row shows no name, price or action until Setup has run on that view
 * and its labels are filled.
 */
using Client.Services;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Economy;

namespace Client.Panels;

/// <summary>What the tab of the shop holds on phones.</summary>
public static class MobileShopPanelTemplate
{
    /// <summary>
    /// ButtonHeight serves the foot buttons, through High, as well as the buy button of a row, so a
    /// change moves both.
    /// </summary>
    private const float IconWidth = 56, ButtonWidth = 116, ButtonHeight = 60, HolidaySize = 40;

    public static PanelController Build()
    {
        var view = new MobileShopPanelController
        {
            scrollbar = new ScrollBar(ScrollZero.Start),
            halloweenIcon = Icons.Of("shop-halloween", HolidaySize),
            christmasIcon = Icons.Of("shop-christmas", HolidaySize),
            itemHolder = new("Items", new Column { Spacing = EntryRows.Spacing }),
        };
        // The assignment inside the argument stores the button view before the next statement
        // needs it to attach adCount.
        var free = High(Buttons.Primary("Free", view.rubiesAdButton = new EarnRubiesButtonView()));
        free.Children.Add(new("Videos", view.rubiesAdButton.adCount = Labels.Title(align: TextAlign.Center))
        {
            Box = { IsFloating = true, Anchors = Anchors.BottomMiddle, Offset = new(0, 10) },
        });
        // The label is created inside the Children.Add call above, so its colour can only be set
        // after that.
        view.rubiesAdButton.adCount.Color = Theme.TextInk;
        var offers = High(Buttons.Primary("Offers", new OfferwallButtonView { displayType = OfferwallDisplayType.ButtonInShop }));
        offers.Children.Add(new("Sign", Icons.Of("rubies-5", 40)) { Box = { IsFloating = true, Anchors = Anchors.MiddleLeft, Offset = new(16, 0) } });
        // The outer column, itemHolder and the foot share EntryRows.Spacing, which keeps the gaps
        // even where one group ends and the next begins.
        var entries = new SceneObject("Entries", new Column { Spacing = EntryRows.Spacing, Padding = new Edges(0, 2) })
        {
            Children =
            {
                new("Holidays", new Row { Spacing = Theme.Grid, Justify = Align.Middle }) { Children = { new("Halloween", view.halloweenIcon), new("Christmas", view.christmasIcon) } },
                view.itemHolder,
                new("Foot", new Column { Spacing = EntryRows.Spacing, Padding = new Edges(64, 8) })
                {
                    Children =
                    {
                        free,
                        offers,
                        High(Buttons.Primary("GetRubies", view.getMoreRubiesButton = new ButtonView())),
                        High(Buttons.Secondary("Skins", view.autoclickSkinsButton = new ButtonView())),
                    },
                },
            },
        };
        // The new object needs no variable: passing the view to the constructor ties the two
        // together, and the caller reaches the tree through the view.
        new SceneObject("ShopPanel", view)
        {
            Box = { Anchors = Anchors.Fill },
            Children = { ScrollLists.Build("List", new ScrollArea(), view.scrollbar, entries).OnPhone() },
        };
        return view;
    }

    /// <summary>
    /// Here itemId only picks the picture, so "timelapse" gives "shop-timelapse". No checkMark is
    /// set, which the view allows for: marking such a row as bought just hides its button.
    /// </summary>
    internal static ShopPurchaseOptionView BuildRow(string itemId)
    {
        var view = new ShopPurchaseOptionView
        {
            ItemText = Labels.Body(align: TextAlign.Left),
            DescriptionText = Labels.Small(align: TextAlign.Left),
            CostText = Labels.Body(),
            icon = Icons.Of("shop-" + itemId, IconWidth),
        };
        // On parchment: what a purchase brings is written in dark blue.
        (view.ItemText.Color, view.DescriptionText.Color) = (Theme.TextInk, Theme.TextInkSoft);
        var ground = Frames.Tooltip();
        ground.IsHitTarget = false;
        var use = Buttons.Priced("Use", view.BuyButton = new ButtonView(), view.CostText, "ruby", isPrimary: true);
        use.Box.Size = new(ButtonWidth, ButtonHeight);
        // Padding takes 24 of the width, two gaps 20, the icon 56 and the button 116, or 216 in
        // all. The texts grow over whatever is left.
        new SceneObject("Item", view, ground, new Row { Padding = new Edges(12, 8), Spacing = 10, Align = Align.Middle })
        {
            Box = { MinHeight = EntryRows.Height },
            Children =
            {
                new("Icon", view.icon),
                new("Texts", new Column { Spacing = 2, Align = Align.Stretch })
                {
                    Box = { Grow = 1 },
                    Children = { new("Name", view.ItemText), new("Description", view.DescriptionText) },
                },
                use,
            },
        };
        return view;
    }

    /// <summary>
    /// Changes only the height and returns the same object, so it can wrap a button in the middle
    /// of a child list.
    /// </summary>
    private static SceneObject High(SceneObject button)
    {
        button.Box.Height = ButtonHeight;
        return button;
    }
}
