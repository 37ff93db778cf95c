/*
 * Builds the ruby shop popup: a head with balances and the skins button, two rows of three cards,
 * and a foot with a message. Cards come from ShopPurchaseOptionTemplate with only their picture
 * chosen; ShopPopupView adds texts, prices and actions when it starts.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Panels;

static class ShopPopupTemplate
{
    /// <summary>
    /// The width is exactly three cards of 250 and two gaps of 12: 750 + 24 = 774. A change to the
    /// card width, the spacing or the number of cards in a row has to be carried over here.
    /// </summary>
    private const float Width = 774, Spacing = 12;

    public static SceneObject Build()
    {
        // The view is not complete yet: BuildHead sets goldText, heroSoulsText and
        // autoclickerSkinButton while the tree below is put together.
        var view = new ShopPopupView
        {
            timelapseItem = ShopPurchaseOptionTemplate.Build("shop-timelapse"),
            autoZararidItem = ShopPurchaseOptionTemplate.Build("shop-1autoclicker"),
            ascensionItem = ShopPurchaseOptionTemplate.Build("shop-soulpack1"),
            damageMultiplierItem = ShopPurchaseOptionTemplate.Build("shop-2xdamage"),
            gildedHeroesItem = ShopPurchaseOptionTemplate.Build("shop-heropack1"),
            randomRelicsItem = ShopPurchaseOptionTemplate.Build("shop-3relics"),
            gildedHeroesHelpButton = HelpButtonTemplate.Build(22),
            thankYouMessage = Labels.Title(align: TextAlign.Center),
            purchaseMessage = Labels.Small(align: TextAlign.Center),
        };
        // The help button joins the finished card as a floating child, so it lies over the corner
        // without pushing the card's column down.
        var help = view.gildedHeroesHelpButton.Object;
        (help.Box.Anchors, help.Box.IsFloating) = (Anchors.TopLeft, true);
        help.Box.Margin = new(14, 40, 0, 0);
        view.gildedHeroesItem.Object.Children.Add(help);
        return new("Shop", view, new Column { Spacing = Spacing, Align = Align.Stretch })
        {
            Box = { Width = Width },
            Children =
            {
                BuildHead(view),
                BuildRow(view.timelapseItem, view.autoZararidItem, view.ascensionItem),
                BuildRow(view.damageMultiplierItem, view.gildedHeroesItem, view.randomRelicsItem),
                new("Foot", new Stack())
                {
                    Box = { Height = 24 },
                    Children = { new("Message", view.purchaseMessage) { Box = { Anchors = Anchors.Center } } },
                },
            },
        };
    }

    private static SceneObject BuildHead(ShopPopupView view) => new("Head", new Row { Spacing = 10, Align = Align.Middle })
    {
        // While the thanks are hidden, Gap alone takes the free width and holds the skins button
        // at the right edge. Once they show, both grow by 1 and share that width.
        Box = { Height = 44 },
        Children =
        {
            RubyPurchaseTemplate.Build().Object,
            new("Coin", Icons.Of("coin", 22)),
            new("Gold", view.goldText = Labels.Body()),
            new("Soul", Icons.Of("hero-soul", 22)),
            new("Souls", view.heroSoulsText = Labels.Body()),
            new("ThankYou", view.thankYouMessage) { Box = { Grow = 1 } },
            new("Gap") { Box = { Grow = 1 } },
            Buttons.Secondary("Skins", view.autoclickerSkinButton = new ButtonView()),
        },
    };

    /// <summary>
    /// ShopPopupView can hide the relics card. The other two then take 512 of the 774 and stay
    /// centred, with 131 free on either side.
    /// </summary>
    private static SceneObject BuildRow(params ShopPurchaseOptionView[] options) => new("Row", new Row { Spacing = Spacing, Justify = Align.Middle })
    {
        Children = { options.Select(option => option.Object) },
    };
}
