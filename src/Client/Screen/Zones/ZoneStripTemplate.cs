using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Screen;

static class ZoneStripTemplate
{
    private const float Width = 392, Height = 70, ArrowSize = 28;

    public static SceneObject Build()
    {
        var view = new ZoneSelectorUIController
        {
            buttonTemplate = ZoneSelectorButtonTemplate.Build,
            numButtons = 5,
            buttonSpacing = 64,
            arrow = Icons.Of("tutorial-arrow", 48),
        };
        return new("ZoneStrip", Frames.Small(), view)
        {
            Box = { Size = new(Width, Height) },
            Children =
            {
                NavButton("Left", "arrow-left", view.leftNavButton = new ButtonView(), Anchors.MiddleLeft),
                NavButton("Right", "arrow-right", view.rightNavButton = new ButtonView(), Anchors.MiddleRight),
                // Upside down, with its tip below the button that it points at.
                new("TutorialArrow", view.arrow) { Box = { Pivot = new(0.5f, -0.65f), IsFloating = true }, LocalAngles = new(0, 0, 180), Active = false },
            },
        };
    }

    private static SceneObject NavButton(string name, string sign, ButtonView view, Anchors anchors) => new(name, new Engine.Widgets.HitArea(), view)
    {
        Box = { Anchors = anchors, Size = new(ArrowSize + 12, Height) },
        Children = { new("Sign", Icons.Of(sign, ArrowSize)) },
    };
}
