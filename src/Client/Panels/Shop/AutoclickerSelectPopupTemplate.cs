using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Logic.Machine;

namespace Client.Panels;

static class AutoclickerSelectPopupTemplate
{
    /// <summary>A phone shows three looks in a row, and a little smaller.</summary>
    private const float SizeOnPhone = 0.78f;

    public static SceneObject Build()
    {
        bool isPhone = Platform.IsMobileDisplay();
        var view = new AutoclickerSelectPopupView { entryHeaderTF = Labels.Title(), entryPrefab = AutoZararidPurchaseEntryTemplate.Build };
        if (isPhone)
            view.tooltipPlaceholder = new("TooltipPlace") { Box = { IsFloating = true, Anchors = Anchors.BottomMiddle, Size = new(1, 1) } };
        var skins = new SceneObject("Skins", view, new Column { Spacing = 12, Align = Align.Middle })
        {
            Children =
            {
                new("Title", view.entryHeaderTF),
                new("Tiles")
                {
                    Box = { Width = 420 }, // On a phone. The view finds out the rest from the number of tiles.
                    // The middle of the first tile.
                    Children =
                    {
                        (view.entryHolder = new("Holder")
                        {
                            Box = { Anchors = Anchors.TopLeft, Offset = isPhone ? new(72, -68) : new(86, -86) },
                            Scale = isPhone ? SizeOnPhone : 1,
                        }),
                    },
                },
            },
        };
        if (view.tooltipPlaceholder == null)
            return skins;
        var page = FitsContent.Build("SkinPage", skins);
        page.Children.Add(view.tooltipPlaceholder);
        return page;
    }
}
