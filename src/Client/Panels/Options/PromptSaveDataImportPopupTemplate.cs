/*
 * Lays out the import prompt, a message above a row with the button and the hourglass, and fills
 * the view's fields along the way, since its OnStarted uses them all.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

static class PromptSaveDataImportPopupTemplate
{
    public static SceneObject Build()
    {
        var view = new PromptSaveDataImportPopupView();
        return new("PromptImport", view, new Column { Spacing = 20, Align = Align.Middle })
        {
            Children =
            {
                new("Message", view.message = Labels.Speech()) { Box = { Width = PopupSizes.FitWidth(420) } },
                new("Row", new Row { Spacing = 16, Align = Align.Middle })
                {
                    // The brackets around the assignment are required: C# takes no bare assignment
                    // as an element of such a list.
                    Children = { Buttons.Large("Import", view.importButton = new ButtonView(), isGreen: true), (view.loadingAnimation = Hourglass.Build()) },
                },
            },
        };
    }
}
