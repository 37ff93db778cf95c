using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Popups;

static class NotificationPopupTemplate
{
    private const float MessageWidth = 380;

    /// <summary>What a server has to say can be long. The buttons below stay within reach.</summary>
    private const int MostLines = 19;

    /// <param name="warns">The second button is the one to press.</param>
    public static NotificationPopupView Build(bool warns)
    {
        var view = new NotificationPopupView { Message = Labels.Speech() };
        view.Message.Style = view.Message.Style with { MaxLines = MostLines, HasEllipsis = true };
        new SceneObject("Notification", view, new Column { Spacing = 24, Align = Align.Middle })
        {
            Children =
            {
                new("Message", view.Message) { Box = { Width = MessageWidth } },
                new("Buttons", new Row { Spacing = 16 })
                {
                    Children =
                    {
                        Buttons.Large("Button A", view.ButtonA = new ButtonView(), isGreen: !warns),
                        Buttons.Large("Button B", view.ButtonB = new ButtonView(), isGreen: warns),
                    },
                },
            },
        };
        return view;
    }
}
