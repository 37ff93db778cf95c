/*
 * Builds the scene objects of a relic slot and hands the parts that change to an
 * ItemEntryController, which later shows, hides and colours them. The children are listed from the
 * socket at the back to the mark in front.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Panels;

/// <summary>A relic on the colour of its rarity. Equipped ones have a frame.</summary>
public static class ItemEntryTemplate
{
    public const float Size = 64;
    /// <summary>
    /// In a slot of 64, a centred picture of this size leaves (64 - 46) / 2 = 9 free on each side.
    /// </summary>
    internal const float IconSize = 46;

    /// <summary>
    /// The controller comes back without an id, so the caller must call SetId before it stands for
    /// a slot. The root object is reached through its Object.
    /// </summary>
    public static ItemEntryController Build()
    {
        var view = new ItemEntryController();
        Image socket = Frames.Of("portrait-ground"), frame = Frames.Of("portrait-frame");
        // Both pictures give up the pointer, which is left to the HitArea on the root.
        socket.IsHitTarget = frame.IsHitTarget = false;
        socket.Alpha = 0.6f;
        new SceneObject("Relic", view, new HitArea())
        {
            Box = { Size = new(Size, Size) },
            Children =
            {
                new("Socket", socket) { Box = { Anchors = Anchors.Fill, Margin = 2 } },
                new("Ground", view.background = new Shape { Radius = Theme.Radius, EdgeColor = Theme.Ink, EdgeWidth = 2, IsHitTarget = false })
                {
                    Box = { Anchors = Anchors.Fill, Margin = 4 },
                },
                new("Sheen", new Shape { Color = Theme.Text.WithAlpha(0x30), Radius = Theme.Radius, IsHitTarget = false })
                {
                    Box = { Anchors = Anchors.Fill, Margin = 4 },
                },
                (view.glow = new("Glow", new Shape { Color = Theme.Text.WithAlpha(0x70), Radius = Theme.Radius, IsHitTarget = false })
                {
                    Box = { Anchors = Anchors.Fill, Margin = 4 },
                }),
                new("Icon", view.icon = new Sprite()) { Box = { Anchors = Anchors.Center } },
                (view.frame = new("Frame", frame) { Box = { Anchors = Anchors.Fill } }),
                (view.exclamationMark = BuildMark()),
            },
        };
        return view;
    }

    /// <summary>
    /// A radius of 9 on a size of 18 makes the shape a circle.
    /// </summary>
    private static SceneObject BuildMark() => new("New", new Shape { Color = Theme.Alert, Radius = 9, EdgeColor = Theme.Ink, EdgeWidth = 2, IsHitTarget = false })
    {
        Box = { Anchors = Anchors.TopRight, Size = new(18, 18), Offset = new(3, 3) },
        Children = { new("Mark", Labels.Small("!", TextAlign.Center)) { Box = { Anchors = Anchors.Center } } },
    };
}
