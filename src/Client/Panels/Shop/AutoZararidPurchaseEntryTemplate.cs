using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Panels;

static class AutoZararidPurchaseEntryTemplate
{
    private const float Size = 172, HelperSize = 116;

    public static AutoZararidPurchaseEntryController Build()
    {
        var view = new AutoZararidPurchaseEntryController
        {
            autoZararid = AutoclickerTemplate.Build(HelperSize),
            descriptionText = Labels.Small(align: TextAlign.Center),
        };
        view.descriptionText.Color = Theme.TextGood;
        new SceneObject("Skin", view, Frames.Of("row"))
        {
            Box = { Size = new(Size, Size) },
            Children =
            {
                view.autoZararid.Object,
                new("Random", view.randomIcon = Icons.Of("skin", 96)) { Box = { Anchors = Anchors.Center } },
                new("Lock", view.lockIcon = Icons.Of("lock", 34)) { Box = { Anchors = Anchors.TopRight, Margin = 8 } },
                new("Chosen", view.checkmarkIcon = Icons.Of("check", 34)) { Box = { Anchors = Anchors.TopRight, Margin = 8 } },
                new("Gift", view.descriptionText) { Box = { Anchors = Anchors.BottomEdge, Margin = new(4, 0, 4, 10) } },
            },
        };
        return view;
    }
}
