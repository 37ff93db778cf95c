/*
 * Builds one square skin tile and returns its controller with the labels and icons already
 * assigned. On a mobile display BuildPurchase adds a buy button under the picture and sets
 * buyButton and unlockText; elsewhere both stay null, which the controller allows for.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Panels;

static class AutoZararidPurchaseEntryTemplate
{
    /// <summary>
    /// AutoclickerSelectPopupView also reads this to work out how much room its tiles need.
    /// </summary>
    internal const float Size = 172;

    /// <summary>The tiles of a phone are drawn smaller, yet a thumb must hit the button.</summary>
    private const float ButtonHeight = 78;

    /// <summary>A phone's button leaves less room.</summary>
    private static float HelperSize => Platform.IsMobileDisplay() ? 82 : 116;

    public static AutoZararidPurchaseEntryController Build()
    {
        var view = new AutoZararidPurchaseEntryController
        {
            autoZararid = AutoclickerTemplate.Build(HelperSize),
            descriptionText = Labels.Small(align: TextAlign.Center),
        };
        view.descriptionText.Color = Theme.TextGood;
        // The helper grows to fill the column, so it gives up height when the buy button is added
        // below it.
        var content = new SceneObject("Content", new Column())
        {
            Box = { Anchors = Anchors.Fill },
            Children = { new("Helper") { Box = { Grow = 1 }, Children = { view.autoZararid.Object } } },
        };
        if (Platform.IsMobileDisplay())
            content.Children.Add(BuildPurchase(view));
        // The object needs no variable, since the returned view is its component and leads to it.
        // Lock and check mark can share a corner because the controller shows at most one of them.
        _ = new SceneObject("Skin", view, Frames.Of("row"))
        {
            Box = { Size = new(Size, Size) },
            Children =
            {
                content,
                new("Random", view.randomIcon = Icons.Of("skin", 96)) { Box = { Anchors = Anchors.Center } },
                new("Lock", view.lockIcon = Icons.Of("lock", 34)) { Box = { Anchors = Anchors.TopRight, Margin = 8 } },
                new("Chosen", view.checkmarkIcon = Icons.Of("check", 34)) { Box = { Anchors = Anchors.TopRight, Margin = 8 } },
                new("Gift", view.descriptionText) { Box = { Anchors = Anchors.BottomEdge, Margin = new(4, 0, 4, 10) } },
            },
        };
        return view;
    }

    private static SceneObject BuildPurchase(AutoZararidPurchaseEntryController view)
    {
        var price = Labels.Title();
        // The button's first caption becomes the unlock text and the price label takes over as its
        // TextObject, which fits SetSkin, where the ruby price is set as the button's text. The
        // right side of the tuple is read before anything is assigned, so the old caption is not
        // lost.
        var button = Buttons.Priced("Buy", view.buyButton = new ButtonView(), price, "ruby", isPrimary: true);
        (view.unlockText, view.buyButton.TextObject) = (view.buyButton.TextObject!.Require<Label>(), price.Object);
        view.unlockText.Style = Theme.Body;
        (button.Box.Margin, button.Box.Height) = (6, ButtonHeight);
        return button;
    }
}
