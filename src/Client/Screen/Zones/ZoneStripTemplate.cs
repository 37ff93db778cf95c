/*
 * Builds the strip of zones for both display sizes, and separately the tutorial arrow that belongs
 * to it. The template supplies the frame, the empty sockets, the two navigation buttons and the
 * seasonal decoration; the zone buttons themselves are made by ZoneSelectorUIController when it
 * starts, from the template and numbers given here. BuildArrow needs a finished strip, because it
 * stores the arrow in that strip's controller.
 */
using System.Numerics;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

static class ZoneStripTemplate
{
    /// <summary>
    /// The sizes depend on each other: the outer zones have their middles 2 * 64 = 128 from the
    /// centre, and the navigation buttons take 40 at each end of 392, which leaves 156 on either
    /// side.
    /// </summary>
    private const int NumZones = 5, Spacing = 64;
    private const float Width = 392, Height = 70, ArrowSize = 28, DecorSize = 34;

    public static SceneObject Build() => Build(new(Width, Height), Spacing, ArrowSize + 12);

    /// <summary>A phone draws the zones larger.</summary>
    public static SceneObject BuildForPhone() => Build(new(468, 78), 68, Buttons.TouchSize);

    private static SceneObject Build(Vector2 size, int spacing, float arrowWidth)
    {
        // The controller reads these values when it starts, so they are set before it joins the
        // tree. Sockets and buttons must share one spacing to lie over each other.
        var view = new ZoneSelectorUIController
        {
            buttonTemplate = ZoneSelectorButtonTemplate.Build,
            numButtons = NumZones,
            buttonSpacing = spacing,
        };
        return new("ZoneStrip", Frames.Small(), view, new KeepsClear())
        {
            Box = { Size = size },
            Children =
            {
                Enumerable.Range(0, NumZones).Select(index => BuildSocket(index, spacing)),
                NavButton("Left", "arrow-left", view.leftNavButton = new ButtonView(), Anchors.MiddleLeft, new(arrowWidth, size.Y)),
                NavButton("Right", "arrow-right", view.rightNavButton = new ButtonView(), Anchors.MiddleRight, new(arrowWidth, size.Y)),
                BuildDecor(),
            },
        };
    }

    /// <summary>The arrow that points at the strip's next zone. It flies behind the names and bars that lie on its way.</summary>
    public static SceneObject BuildArrow(SceneObject strip) => new("Pointer", new Canvas { Order = FieldPlaces.AutoclickerOrder })
    {
        // The arrow starts inactive, and UpdateArrow turns it on when its conditions are met.
        Children =
        {
            // Upside down, with its tip below the button that it points at.
            new("TutorialArrow", strip.Require<ZoneSelectorUIController>().arrow = Icons.Of("tutorial-arrow", 48))
            {
                Box = { Pivot = new(0.5f, -0.65f), IsFloating = true },
                LocalAngles = new(0, 0, 180),
                Active = false,
            },
        },
    };

    private static SceneObject BuildDecor()
    {
        // Hang is passed as a function and receives the season's name, which also selects the
        // icon. The box fills the strip, so that the decorations' corners are the strip's corners.
        var decor = HolidayDecorTemplate.Build(Hang);
        decor.Box.Anchors = Anchors.Fill;
        return decor;
    }

    /// <summary>Hangs a season's decoration from both ends of the strip.</summary>
    private static SceneObject Hang(string season) => new(season)
    {
        Box = { Anchors = Anchors.Fill },
        Children =
        {
            new("Left", Icons.Of("decor-" + season, DecorSize)) { Box = { Anchors = Anchors.BottomLeft, Pivot = new(0.5f, 1), Offset = new(26, 5) } },
            new("Right", Icons.Of("decor-" + season, DecorSize)) { Box = { Anchors = Anchors.BottomRight, Pivot = new(0.5f, 1), Offset = new(-26, 5) } },
        },
    };

    /// <summary>The place of a zone that is not open yet.</summary>
    private static SceneObject BuildSocket(int index, int spacing) => new("Socket", new Shape { Color = Theme.PanelInner, Radius = 10, IsHitTarget = false })
    {
        // The horizontal places follow the same rule as the controller's MakeButton: index 0 of 5
        // with a spacing of 64 gives -128, and index 2 gives 0.
        Box = { Size = new(34, 34), Offset = new((index - NumZones / 2) * spacing, 6) },
    };

    /// <summary>
    /// The area that takes presses is as high as the strip and wider than the sign, so the arrow is
    /// easier to hit than it looks.
    /// </summary>
    private static SceneObject NavButton(string name, string sign, ButtonView view, Anchors anchors, Vector2 size) => new(name, new HitArea(), view)
    {
        Box = { Anchors = anchors, Size = size },
        Children = { new("Sign", Icons.Of(sign, ArrowSize)) },
    };
}
