/*
 * Builds the figure of an autoclicker and holds the two clips that its animator plays. The clips
 * address layers by the names "Arm", "Body" and "Blink", so a layer renamed in Build must be
 * renamed in the clips too. Autoclicker later supplies the pictures and chooses between Playing
 * and Stopped.
 */
using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

public static class AutoclickerTemplate
{
    public const string Playing = "play_animation", Stopped = "stop_animation";

    private const float CrossSize = 18;

    /// <summary>
    /// To blink, the two bodies swap opacity: from 1.91 to 2.03 seconds the open eyes are at 0 and
    /// the shut ones at 1. Both share the same ScaleY keys, so the swap does not show as a jump in
    /// height.
    /// </summary>
    private static readonly ClipSet _clips = new()
    {
        new Clip(Playing, 2.4f, isLoop: true, isOutOfStep: true)
        {
            { "Arm", Channel.Turn, Taps(rest: 0, tap: -26) },
            { "Body", Channel.ScaleY, Taps(rest: 1, tap: 0.97f) },
            { "Blink", Channel.ScaleY, Taps(rest: 1, tap: 0.97f) },
            { "Body", Channel.Alpha, (0, 1), (1.9f, 1), (1.91f, 0), (2.03f, 0), (2.04f, 1) },
            { "Blink", Channel.Alpha, (0, 0), (1.9f, 0), (1.91f, 1), (2.03f, 1), (2.04f, 0) },
        },
        new Clip(Stopped, 1) { { "Blink", Channel.Alpha, (0, 0) } },
    };

    /// <param name="size">The size of the figure, in canvas pixels.</param>
    public static Autoclicker Build(float size)
    {
        var view = new Autoclicker
        {
            pictureWidth = size,
            _animator = new Animator(_clips),
            _arm = new Sprite(),
            _image = new Sprite(),
            _blink = new Sprite(),
            _stacksText = Labels.Outlined(size: Theme.BodySize),
            _closeButtonController = CloseButtonTemplate.Build(CrossSize),
        };
        var cross = view._closeButtonController.Object;
        cross.Box.Anchors = Anchors.TopRight;
        // The new object needs no variable, since the view reaches it through its Object.
        new SceneObject("Autoclicker", view, view._animator)
        {
            Box = { Size = new(size, size), IsFloating = true },
            Children =
            {
                // The arm turns around the shoulder.
                Layer("Arm", view._arm, new(0.7f, 0.35f)),
                Layer("Body", view._image, new(0.5f, 0.1f)),
                Layer("Blink", view._blink, new(0.5f, 0.1f)),
                new("Count", view._stacksText) { Box = { Anchors = Anchors.BottomRight } },
                cross,
            },
        };
        return view;
    }

    private static SceneObject Layer(string name, Image picture, System.Numerics.Vector2 pivot) =>
        new(name, picture) { Box = { Anchors = Anchors.Fill, Pivot = pivot } };

    /// <summary>Eight taps in a round; more than the eye can count.</summary>
    private static (float, float)[] Taps(float rest, float tap)
    {
        // Eight taps of 0.3 seconds fill the 2.4 seconds of the Playing clip, so these numbers
        // must change together. The last tap, i = 7, has its keys at 2.1, 2.2 and 2.3.
        const float Every = 0.3f;
        return [.. Enumerable.Range(0, 8).SelectMany(i => new[] { (i * Every, rest), (i * Every + 0.1f, tap), (i * Every + 0.2f, rest) })];
    }
}
