/*
 * Wraps a text field in the field frame, giving its ink the parchment style and a height that
 * depends on the display.
 */
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Ui;

/// <summary>Parchment to write on: <c>Fields.Text("Code", view.codeInput = new TextField())</c>.</summary>
public static class Fields
{
    public static SceneObject Text(string name, TextField field)
    {
        // IsSecret is read once here, so set it on the field before this call.
        field.Ink.Style = Theme.Body with { IsSecret = field.IsSecret };
        field.Ink.Color = field.Ink.CaretColor = Theme.TextInk;
        return new(name, Frames.Field(), field) { Box = { Height = Platform.IsMobileDisplay() ? Buttons.TouchSize : 36 } };
    }
}
