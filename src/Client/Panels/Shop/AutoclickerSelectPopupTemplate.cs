using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

static class AutoclickerSelectPopupTemplate
{
    public static SceneObject Build()
    {
        var view = new AutoclickerSelectPopupView { entryHeaderTF = Labels.Title(), entryPrefab = AutoZararidPurchaseEntryTemplate.Build };
        return new("Skins", view, new Column { Spacing = 12, Align = Align.Middle })
        {
            Children =
            {
                new("Title", view.entryHeaderTF),
                new("Tiles")
                {
                    Box = { Size = new(972, 372) },
                    // The middle of the first tile.
                    Children = { (view.entryHolder = new("Holder") { Box = { Anchors = Anchors.TopLeft, Offset = new(86, -86) } }) },
                },
            },
        };
    }
}
