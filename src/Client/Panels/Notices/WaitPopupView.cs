/*
 * Shows an hourglass above a text while the player has to wait; the view has no button and doesn't
 * close itself, so its opener must do that.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Panels;

public sealed class WaitPopupView : Component
{
    public Label message = null!;

    public static SceneObject Build(string text)
    {
        var view = new WaitPopupView { message = Labels.Title() };
        var popup = new SceneObject("Wait", view, new Column { Spacing = 16, Align = Align.Middle, Justify = Align.Middle })
        {
            Children = { Hourglass.Build(64), new("Message", view.message) },
        };
        TextFuncs.SetText(view.message, text);
        return popup;
    }
}
