/*
 * Lays out the popup for controller bindings: a framed list of actions, a message and a reset
 * button. The list starts empty, and the view fills it by calling BuildRow for each action.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Panels;

static class ControlRemappingPopupTemplate
{
    private const float Width = 470, ButtonWidth = 230, RowHeight = 38;

    public static SceneObject Build()
    {
        // The row builder is set here because the view calls it in OnCreated and has no other way
        // to make a row.
        var view = new ControlRemappingPopupView { rowPrefab = BuildRow };
        return new("ControllerBindings", view, new Column { Spacing = 10, Align = Align.Middle })
        {
            Children =
            {
                (view.rows = new("Actions", Frames.Inner(), new Column { Spacing = 4, Padding = new Edges(16, 12) }) { Box = { Width = Width } }),
                new("Message", view.message = Labels.Body("", TextAlign.Center)),
                Buttons.Secondary("Reset", view.resetButton = new ButtonView()),
            },
        };
    }

    private static SceneObject BuildRow(Label name, ButtonView button)
    {
        var face = Buttons.Secondary("Button", button);
        (face.Box.Width, face.Box.Height) = (ButtonWidth, RowHeight);
        return new("Action", new Row { Spacing = 10, Align = Align.Middle })
        {
            // The name grows to take the space left over, so the buttons of fixed width line up at
            // the right edge.
            Children = { new("Name", name) { Box = { Grow = 1 } }, face },
        };
    }
}
