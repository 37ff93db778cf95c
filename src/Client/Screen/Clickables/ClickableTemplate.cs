/*
 * Builds the two places on the field: the box where ClickableSpawnController scatters items, and
 * the strip along which the floater drifts. Build hands BuildItem over as the prefab, so items are
 * made when the spawner's cache asks for them. BuildFloater wires one component that moves the
 * floater and one that animates it. Both kinds of thing blink by swapping an "Open" and a "Shut"
 * sprite, which the clips address by name.
 */
using Client.Ui;
using Engine.Animation;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Screen;

/// <summary>The places where things to find turn up, and the floater's way above the monster.</summary>
static class ClickableTemplate
{
    private const float FloaterWidth = 92;

    /// <summary>
    /// Keys are pairs of seconds and value. Idle ends on the values it began with, so the loop has
    /// no jump. The eyes swap within 0.01 s, too fast to look like a fade, and stay shut from 2.61
    /// to 2.75. Clicked squashes the floater and leads back to Idle; it must end at scale 1, as
    /// Idle has no scale track to restore it.
    /// </summary>
    private static readonly ClipSet _floaterClips = new()
    {
        new Clip(FloatingClickableAnimationController.Idle, 4, isLoop: true)
        {
            { "", Channel.Y, (0, 0), (1, 7), (2, 0), (3, -7), (4, 0) },
            { "", Channel.Turn, (0, -4), (2, 4), (4, -4) },
            { "Open", Channel.Alpha, (0, 1), (2.6f, 1), (2.61f, 0), (2.75f, 0), (2.76f, 1) },
            { "Shut", Channel.Alpha, (0, 0), (2.6f, 0), (2.61f, 1), (2.75f, 1), (2.76f, 0) },
        },
        {
            new Clip(FloatingClickableAnimationController.Clicked, 0.22f)
            {
                { "", Channel.ScaleY, (0, 0.86f), (0.08f, 0.84f), (0.15f, 1.06f), (0.22f, 1) },
                { "", Channel.ScaleX, (0, 1.1f), (0.08f, 1.12f), (0.15f, 0.96f), (0.22f, 1) },
                { "Open", Channel.Alpha, (0, 0), (0.2f, 0), (0.22f, 1) },
                { "Shut", Channel.Alpha, (0, 1), (0.2f, 1), (0.22f, 0) },
            },
            FloatingClickableAnimationController.Idle
        },
    };

    /// <summary>
    /// Both clips blink in their later half: Hops from 2.2 of 2.8 s, Floats from 3.2 of 4.2 s. With
    /// animations off, SetClickable freezes them at 0.5, where the eyes must be open, so a blink
    /// moved to the front could leave things asleep.
    /// </summary>
    private static readonly ClipSet _itemClips = new()
    {
        // A hop, a smaller one, and a long rest.
        new Clip(ClickableItemController.Hops, 2.8f, isLoop: true, isOutOfStep: true)
        {
            { "", Channel.Y, (0, 0), (0.14f, 9), (0.28f, 0), (0.38f, 4), (0.48f, 0) },
            { "", Channel.ScaleY, (0, 1), (0.1f, 1.05f), (0.28f, 0.92f), (0.38f, 1.02f), (0.48f, 0.96f), (0.58f, 1) },
            { "Open", Channel.Alpha, (0, 1), (2.2f, 1), (2.21f, 0), (2.34f, 0), (2.35f, 1) },
            { "Shut", Channel.Alpha, (0, 0), (2.2f, 0), (2.21f, 1), (2.34f, 1), (2.35f, 0) },
        },
        new Clip(ClickableItemController.Floats, 4.2f, isLoop: true, isOutOfStep: true)
        {
            { "", Channel.Y, Curve.Wave(-6, 6, 4.2f) },
            { "", Channel.Turn, Curve.Wave(-5, 5, 4.2f, start: 0.25f) },
            { "Open", Channel.Alpha, (0, 1), (3.2f, 1), (3.21f, 0), (3.34f, 0), (3.35f, 1) },
            { "Shut", Channel.Alpha, (0, 0), (3.2f, 0), (3.21f, 1), (3.34f, 1), (3.35f, 0) },
        },
    };

    /// <summary>
    /// Read anew at every use, so the builders go by the plan in force when they run.
    /// </summary>
    private static SKRect Field => FieldPlan.Current.Findings;

    /// <summary>
    /// The size of the box matters beyond layout: the spawner draws its random positions from the
    /// box's corners.
    /// </summary>
    public static SceneObject Build() => new("Clickables", new ClickableSpawnController { clickablePrefab = BuildItem })
    {
        LocalPosition = FieldPlaces.At(Field.MidX, Field.MidY),
        Box = { Size = new(Field.Width, Field.Height) },
    };

    public static SceneObject BuildFloater()
    {
        var way = new FloatingClickableSpawnController();
        var look = new FloatingClickableAnimationController { _animator = new Animator(_floaterClips) };
        var drawing = UiPictures.Load("floater");
        var clicks = new UIEventHandler();
        way.floater = new("Floater", look, look._animator, new HitArea { Order = FieldPlaces.ClickableOrder }, clicks)
        {
            Box = { Size = new(FloaterWidth, FloaterWidth) },
            Children =
            {
                new("Open", new Sprite { Picture = new(drawing, FloaterWidth), Order = FieldPlaces.ClickableOrder }),
                new("Shut", new Sprite { Picture = new(drawing.With(shown: ["eyes-shut"], hidden: ["eyes"]), FloaterWidth), Order = FieldPlaces.ClickableOrder }),
            },
        };
        // The same method that ClickableCatcher calls for a controller, so both ways of clicking
        // reach the rules alike.
        clicks.AddListener(UIEventType.LeftClick, _ => look.OnClick());
        UIFuncs.ShowFingerCursorOnMouseOver(way.floater);
        // The spawn controller reads this box's corners at its start. The drift runs over the full
        // field width; the height of 100 doesn't affect it, as just the X values are used.
        way.rectTransform = new("Way") { Box = { Size = new(Field.Width, 100) } };
        // The way and the floater are siblings, so moving the floater leaves its way in place.
        return new("FloaterArea", way)
        {
            LocalPosition = FieldPlaces.At(Field.MidX, FieldPlan.Current.FloaterHeight),
            Children = { way.rectTransform, way.floater },
        };
    }

    private static ClickableItemController BuildItem()
    {
        var open = new Sprite { Order = FieldPlaces.ClickableOrder };
        var shut = new Sprite { Order = FieldPlaces.ClickableOrder };
        var view = new ClickableItemController
        {
            image = new Image { Order = FieldPlaces.ClickableOrder },
            animator = new Animator(_itemClips),
            face = new("Face") { Children = { new("Open", open), new("Shut", shut) } },
            open = open,
            shut = shut,
        };
        // The body image sits on the root and the face on a child, which lets Lay turn the whole
        // thing and then turn the face back.
        new SceneObject("Clickable", view, view.image, view.animator) { Children = { view.face } };
        return view;
    }
}
