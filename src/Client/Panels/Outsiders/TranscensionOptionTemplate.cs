/*
 * Builds the row with the Transcend button, and hands that button to the row's controller through
 * view.button while the row is put together.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

static class TranscensionOptionTemplate
{
    public static SceneObject Build()
    {
        var view = new TranscensionOptionEntryController();
        var button = Buttons.Primary("Transcend", view.button = new ButtonView());
        (button.Box.MinWidth, button.Box.Height) = (200, 44);
        return new("TranscendRow", view, new Row { Padding = new Edges(0, 4), Justify = Align.Middle }) { Children = { button } };
    }
}
