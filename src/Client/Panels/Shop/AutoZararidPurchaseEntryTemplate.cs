using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Panels;

static class AutoZararidPurchaseEntryTemplate
{
    private const float Size = 172, HelperSize = 116;

    /// <summary>The tiles of a phone are drawn smaller, yet a thumb must hit the button.</summary>
    private const float ButtonHeight = 78;

    internal static float Height => Platform.IsMobileDisplay() ? Size + ButtonHeight - 20 : Size;

    public static AutoZararidPurchaseEntryController Build()
    {
        var view = new AutoZararidPurchaseEntryController
        {
            autoZararid = AutoclickerTemplate.Build(HelperSize),
            descriptionText = Labels.Small(align: TextAlign.Center),
        };
        view.descriptionText.Color = Theme.TextGood;
        var tile = new SceneObject("Skin", view, Frames.Of("row"))
        {
            Box = { Size = new(Size, Height) },
            Children =
            {
                new("Helper") { Box = { Anchors = Anchors.TopMiddle, Size = new(Size, Size) }, Children = { view.autoZararid.Object } },
                new("Random", view.randomIcon = Icons.Of("skin", 96)) { Box = { Anchors = Anchors.Center } },
                new("Lock", view.lockIcon = Icons.Of("lock", 34)) { Box = { Anchors = Anchors.TopRight, Margin = 8 } },
                new("Chosen", view.checkmarkIcon = Icons.Of("check", 34)) { Box = { Anchors = Anchors.TopRight, Margin = 8 } },
                new("Gift", view.descriptionText) { Box = { Anchors = Anchors.BottomEdge, Margin = new(4, 0, 4, 10) } },
            },
        };
        if (Platform.IsMobileDisplay())
            tile.Children.Add(BuildPurchase(view));
        return view;
    }

    private static SceneObject BuildPurchase(AutoZararidPurchaseEntryController view)
    {
        var price = Labels.Title();
        var button = Buttons.Priced("Buy", view.buyButton = new ButtonView(), price, "ruby", isPrimary: true);
        (view.unlockText, view.buyButton.TextObject) = (view.buyButton.TextObject!.Require<Label>(), price.Object);
        view.unlockText.Style = Theme.Body;
        (button.Box.Anchors, button.Box.Margin, button.Box.Height) = (Anchors.BottomEdge, 6, ButtonHeight);
        return button;
    }
}
