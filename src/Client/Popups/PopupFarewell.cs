/*
 * Leaves a snapshot of a closing popup in the popup's parent layer, where it shrinks to 96 % and
 * fades out; PopupView.TriggerClose calls it before destroying the popup, whose box, position and
 * parent it reads.
 */
using Engine.Animation;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Popups;

/// <summary>Lets the picture of a popup fade that has ended.</summary>
static class PopupFarewell
{
    private const float Seconds = 0.09f;

    private static readonly ClipSet _clips = new()
    {
        new Clip("fade", Seconds)
        {
            { "", Channel.Scale, (0, 1), (Seconds, 0.96f) },
            { "", Channel.Alpha, (0, 1), (Seconds, 0) },
        },
    };

    public static void Show(SceneObject popup)
    {
        if (!popup.IsActiveInScene || popup.Parent is not { } layer)
            return;
        var picture = new SceneObject("Farewell", new Snapshot(popup), new Animator(_clips)) { Box = { Size = popup.Box.Size } };
        layer.Children.Add(picture);
        picture.Position = popup.Position;
        // The task belongs to the stage because the popup itself is destroyed right after this
        // call.
        popup.Stage.Tasks.After(Seconds, picture.Destroy);
    }
}
