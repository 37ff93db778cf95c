/*
 * Builds the small switches for zone progress, effects and music, and the gear that opens the
 * options. Each button is written into the UIButtonController given by the caller, which has to
 * exist beforehand; no callbacks are set here. The switches share the private Build, which gives
 * each a picture for on and one for off.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

/// <summary>Small signs on the play field that switch something on and off.</summary>
static class SwitchTemplate
{
    private const float Size = 24;

    /// <summary>Onwards to the next zone, or stay here.</summary>
    public static SceneObject BuildMode(UIButtonController buttons)
    {
        // The view is created within the argument, so the controller and the new object hold the
        // same one.
        var item = Build("ProgressMode", buttons.ProgressModeButton = new CircleButtonView(), "mode-progress", "mode-farm");
        item.Box.Anchors = Anchors.MiddleRight;
        item.Box.Offset = new(Size + Theme.Grid, 0);
        return item;
    }

    /// <summary>
    /// The gear is a plain button with one picture, as it has no state to show; the two beside it
    /// are switches. The row sets their places, so they need no offsets.
    /// </summary>
    public static SceneObject BuildSound(UIButtonController buttons) => new("Sound", Frames.Inner(), new Row { Padding = new Edges(6, 2), Spacing = 4 })
    {
        Box = { Anchors = Anchors.BottomLeft, Offset = new(514, 12) },
        Children =
        {
            new("Options", buttons.SettingsButton = new ButtonView(), new HitArea())
            {
                // 24 + 4 = 28 on each side, so that the area to press reaches a little beyond the
                // picture. The switches use the same size to line up with it.
                Box = { Size = new(Size + 4, Size + 4) },
                Children = { new("Gear", Icons.Of("gear", Size)) },
            },
            Build("Effects", buttons.SFXButton = new CircleButtonView(), "speaker-on", "speaker-off"),
            Build("Music", buttons.MusicButton = new CircleButtonView(), "music-on", "music-off"),
        },
    };

    /// <summary>
    /// Makes both pictures at once and hands them to the view, "on" as _sign and "off" as
    /// _strikeThrough. Which of them is seen is not decided here.
    /// </summary>
    private static SceneObject Build(string name, CircleButtonView view, string on, string off) => new(name, view, new HitArea())
    {
        Box = { Size = new(Size + 4, Size + 4) },
        Children =
        {
            (view._sign = new("On", Icons.Of(on, Size))),
            (view._strikeThrough = new("Off", Icons.Of(off, Size))),
        },
    };
}
