using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

static class ZoneStripTemplate
{
    private const int NumZones = 5, Spacing = 64;
    private const float Width = 392, Height = 70, ArrowSize = 28;

    public static SceneObject Build()
    {
        var view = new ZoneSelectorUIController
        {
            buttonTemplate = ZoneSelectorButtonTemplate.Build,
            numButtons = NumZones,
            buttonSpacing = Spacing,
            arrow = Icons.Of("tutorial-arrow", 48),
        };
        return new("ZoneStrip", Frames.Small(), view, new KeepsClear())
        {
            Box = { Size = new(Width, Height) },
            Children =
            {
                Enumerable.Range(0, NumZones).Select(BuildSocket),
                NavButton("Left", "arrow-left", view.leftNavButton = new ButtonView(), Anchors.MiddleLeft),
                NavButton("Right", "arrow-right", view.rightNavButton = new ButtonView(), Anchors.MiddleRight),
                // Upside down, with its tip below the button that it points at.
                new("TutorialArrow", view.arrow) { Box = { Pivot = new(0.5f, -0.65f), IsFloating = true }, LocalAngles = new(0, 0, 180), Active = false },
            },
        };
    }

    /// <summary>Where a zone will be that is not open yet.</summary>
    private static SceneObject BuildSocket(int index) => new("Socket", new Shape { Color = Theme.PanelInner, Radius = 10, IsHitTarget = false })
    {
        Box = { Size = new(34, 34), Offset = new((index - NumZones / 2) * Spacing, 6) },
    };

    private static SceneObject NavButton(string name, string sign, ButtonView view, Anchors anchors) => new(name, new HitArea(), view)
    {
        Box = { Anchors = anchors, Size = new(ArrowSize + 12, Height) },
        Children = { new("Sign", Icons.Of(sign, ArrowSize)) },
    };
}
