/*
 * Builds the popup in which the player picks one of four timelapse lengths. Build makes the
 * entries and arranges them under a picture and a title, but leaves durations and prices blank;
 * PurchaseTimelapsePopupView fills them in when it starts.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Logic.Machine;

namespace Client.Panels;

static class PurchaseTimelapsePopupTemplate
{
    public static SceneObject Build()
    {
        var view = new PurchaseTimelapsePopupView
        {
            selectDurationText = Labels.Title(),
            entryA = BuildEntry(),
            entryB = BuildEntry(),
            entryC = BuildEntry(),
            entryD = BuildEntry(),
        };
        return new("Timelapse", view, new Column { Spacing = 16, Align = Align.Middle })
        {
            // On phones the four entries form two columns of 200 with a gap of 12, so 412 across.
            // Elsewhere they share one row, at least 4 * 150 + 3 * 12 = 636 wide.
            Children =
            {
                new("Picture", Icons.Of("shop-timelapse", 96)),
                new("Title", view.selectDurationText),
                new("Durations", Platform.IsMobileDisplay() ? new Grid { Columns = 2, Cell = new(200, 0), Spacing = 12 } : new Row { Spacing = 12 })
                {
                    Children = { view.entryA.Object, view.entryB.Object, view.entryC.Object, view.entryD.Object },
                },
            },
        };
    }

    private static TimelapsePurchaseEntry BuildEntry()
    {
        var view = new TimelapsePurchaseEntry { durationText = Labels.Display(), costText = Labels.Title() };
        // The object is not kept in a variable, as Build finds it again through the Object of the
        // returned view.
        new SceneObject("Duration", view, Frames.Of("row"), new Column { Padding = 10, Spacing = 10, Align = Align.Middle })
        {
            Box = { MinWidth = 150 },
            Children =
            {
                new("Hours", view.durationText),
                RubyPrice.Build(view.costText),
                Buttons.Primary("Buy", view.button = new ButtonView()),
            },
        };
        return view;
    }
}
