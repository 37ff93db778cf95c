/*
 * Builds the scene object of a zone button: a column of the badge and, below it, the number. The
 * returned controller holds the icon, the glow, the attention mark and three labels, and its
 * SetLevel fills the icon and the labels. The labels share a row because SetLevel splits the
 * number: 1234567 becomes 1M, 234K and 567.
 */
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Ui;

public static class ZoneSelectorButtonTemplate
{
    /// <summary>
    /// SetLevel also requests the zone's icon at this width.
    /// </summary>
    internal const float IconWidth = 38;

    /// <summary>A phone draws the whole button larger.</summary>
    internal static float NumberSize => Platform.IsMobileDisplay() ? 8.5f : Theme.SmallSize;

    /// <summary>
    /// The overlap becomes a spacing of -4, which draws the number up into the badge.
    /// </summary>
    private const float GlowReach = 3, NumberOverlap = 4;

    public static ZoneSelectorButtonController Build()
    {
        var view = new ZoneSelectorButtonController();
        new SceneObject("ZoneButton", view, new HitArea(), new Column { Align = Align.Middle, Spacing = -NumberOverlap })
        {
            Box = { Width = 56 },
            Children =
            {
                new("Badge", new Stack())
                {
                    Children =
                    {
                        (view.glow = new("Glow", new Shape { Color = Theme.GoldEdge, Radius = 12, IsHitTarget = false })
                        {
                            // Starts inactive, as the attention mark does, until SetActive or
                            // SetAttention turns it on. Neither is a hit target, so clicks are
                            // left to the button.
                            Box = { Anchors = Anchors.Fill, Margin = -GlowReach, IsFloating = true },
                            Active = false,
                        }),
                        new("Icon", view.zoneIcon = new Sprite()),
                        (view.attention = new("Attention", new Shape { Color = Theme.Alert, Radius = 7, EdgeColor = Theme.Ink, EdgeWidth = 2, IsHitTarget = false })
                        {
                            // The radius is half of the 14 by 14 box, which rounds the mark into a
                            // circle.
                            Box = { Anchors = Anchors.TopRight, Size = new(14, 14), Offset = new(4, 4), IsFloating = true },
                            Active = false,
                        }),
                    },
                },
                new("Number", new Row())
                {
                    Children =
                    {
                        new("Millions", view.zoneTextMillions = Labels.Outlined(size: NumberSize)),
                        new("Thousands", view.zoneTextThousands = Labels.Outlined(size: NumberSize)),
                        new("Ones", view.zoneText = Labels.Outlined(size: NumberSize)),
                    },
                },
            },
        };
        return view;
    }
}
