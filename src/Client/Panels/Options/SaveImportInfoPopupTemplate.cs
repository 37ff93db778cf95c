/*
 * Builds the popup that shows a save's key numbers before it is imported. Build hands the save to
 * the view first and fills the view's fields while the tree is made; once started, the view calls
 * BuildEntry for each line and adds the results to the content.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Logic.Saves;

namespace Client.Panels;

static class SaveImportInfoPopupTemplate
{
    private static float Width => PopupSizes.FitWidth(480);

    public static SceneObject Build(UserDataModel save, bool noRedirectOnCancel)
    {
        var view = new SaveImportInfoPopupView { saveDataEntryPrefab = BuildEntry };
        // Must happen before the view starts, because OnStarted creates the entries from this
        // save.
        view.SetUserDataModel(save, noRedirectOnCancel);
        return new("ImportInfo", view, new Column { Spacing = 16, Align = Align.Middle })
        {
            // The message is 20 narrower than the popup: at the full width of 480 it gets 460.
            Box = { Width = Width },
            Children =
            {
                new("Message", view.message = Labels.Speech()) { Box = { Width = Width - 20 } },
                (view.content = new("Entries", Frames.Inner(), new Column { Padding = new Edges(18, 12), Spacing = 6 }) { Box = { Width = Width } }),
                (view.buttons = new("Buttons", new Row { Spacing = 16 })
                {
                    // Cancel is the green one here, and the view also selects it first, so the
                    // harmless choice stands out.
                    Children =
                    {
                        Buttons.Large("Import", view.confirmButton = new ButtonView()),
                        Buttons.Large("Cancel", view.cancelButton = new ButtonView(), isGreen: true),
                    },
                }),
                (view.overlay = new("Loading", new Row { Spacing = 12, Align = Align.Middle })
                {
                    Children = { Hourglass.Build(), new("Text", view.loadingMessage = Labels.Title()) },
                }),
            },
        };
    }

    /// <summary>
    /// One line of the list. The title grows and takes the free width, which pushes the value to
    /// the far end; for languages written from right to left the row is reversed.
    /// </summary>
    private static SceneObject BuildEntry(string title, string data)
    {
        var name = Labels.Sentence();
        var value = Labels.Body(align: TextAlign.End);
        var entry = new SceneObject("Entry", new Row { Spacing = 12, IsReversed = Fonts.IsRightToLeft })
        {
            Children = { new("Title", name) { Box = { Grow = 1 } }, new("Data", value) },
        };
        TextFuncs.SetText(name, title);
        TextFuncs.SetText(value, data);
        return entry;
    }
}
