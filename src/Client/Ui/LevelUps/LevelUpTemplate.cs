/*
 * Builds the level-up flash of a row and the clips that move it. The clips are made once and
 * handed to the animator of each flash that Build makes. They address their targets by name, so
 * "Glow", "Gleam", "Ray" and "Spark0" to "Spark13" have to read the same in Build and in MakeClip.
 * Build leaves the new object inactive and returns its controller, through which the caller
 * reaches the rest.
 */
using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Ui;

/// <summary>
/// The flash of a bought level: a gleam runs over the row, the portrait at its left is lifted, and the larger the purchase
/// is, the more sparks fly.
/// </summary>
public static class LevelUpTemplate
{
    /// <summary>
    /// Build makes this many spark objects and MakeClip as many pairs of tracks, so both loops must
    /// use the same count.
    /// </summary>
    private const int Sparks = 14;
    /// <summary>
    /// PortraitX counts from the row's left edge. Offsets count from the middle, hence the
    /// subtraction of half the width in Build.
    /// </summary>
    private const float PortraitX = 40, PortraitSize = 64;

    /// <summary>
    /// Each clip carries the name of the trigger that starts it. The constant Sparks in the last
    /// one lets all the sparks appear.
    /// </summary>
    private static readonly ClipSet _clips = new()
    {
        MakeClip(LevelUpAnimationController.LEVEL_UP_1_TRIGGER, sparks: 3, glow: 0.25f),
        MakeClip(LevelUpAnimationController.LEVEL_UP_10_TRIGGER, sparks: 5, glow: 0.35f),
        MakeClip(LevelUpAnimationController.LEVEL_UP_25_TRIGGER, sparks: 9, glow: 0.45f),
        MakeClip(LevelUpAnimationController.LEVEL_UP_100_TRIGGER, Sparks, glow: 0.6f),
    };

    /// <summary>A hidden flash for a row of this size. It stands in the middle of its parent: a child that fills the row.</summary>
    public static LevelUpAnimationController Build(float width, float height)
    {
        var flash = new LevelUpAnimationController();
        var item = new SceneObject("LevelUp", flash, new Animator(_clips))
        {
            Box = { Width = width, Height = height, IsFloating = true },
            Active = false,
            Children =
            {
                new("Row", new Mask { Radius = Theme.Radius })
                {
                    Box = { Anchors = Anchors.Fill },
                    Children =
                    {
                        new("Glow", new Shape { Color = Theme.Text, EdgeColor = Theme.TextGold, EdgeWidth = 3, Radius = Theme.Radius, IsHitTarget = false })
                        {
                            Box = { Anchors = Anchors.Fill },
                        },
                        new("Gleam")
                        {
                            Children =
                            {
                                new("Light", new Shape { Color = SKColors.White.WithAlpha(0x60), IsHitTarget = false })
                                {
                                    // Twice the row's height, so that the ends of the bar stay
                                    // outside the row although it is tilted by 20 degrees. The
                                    // mask on "Row" cuts off what sticks out.
                                    Box = { Width = height * 0.6f, Height = height * 2 },
                                    Rotation = -20,
                                },
                            },
                        },
                        new("Ray", Icons.Of("level-up-ray", PortraitSize)) { Box = { Offset = new(PortraitX - width / 2, 0) } },
                    },
                },
            },
        };
        for (int i = 0; i < Sparks; i++)
        {
            // Steps of the golden section spread any number of sparks evenly.
            float x = (0.1f + i * 0.618034f) % 1 - 0.5f, y = (0.3f + i * 0.7548777f) % 1 - 0.5f;
            // Sizes repeat in threes: 0.25, 0.33 and 0.41 of the height. The factors 0.94 and 0.8
            // keep the centres a little inside the edges: spark 0 has x = -0.4 and y = -0.2, so it
            // stands 0.376 widths left of the middle and 0.16 heights from it.
            item.Children.Add(new("Spark" + i, Icons.Of("spark", height * (0.25f + i % 3 * 0.08f))) { Box = { Offset = new(x * width * 0.94f, y * height * 0.8f) } });
        }
        return flash;
    }

    private static Clip MakeClip(string name, int sparks, float glow)
    {
        // The gleam runs from -280 to 280 whatever the row's width is, since the clips are shared
        // by flashes of all sizes.
        var clip = new Clip(name, 1)
        {
            { "Glow", Channel.Alpha, (0, glow * 0.7f), (0.05f, glow), (0.5f, 0) },
            { "Gleam", Channel.X, (0, -280), (0.5f, 280) },
            { "Ray", Channel.Alpha, (0, 0), (0.08f, 1), (0.4f, 1), (0.7f, 0) },
            { "Ray", Channel.Y, (0, -24), (0.7f, 16) },
        };
        for (int i = 0; i < Sparks; i++)
        {
            // The sparks start one after another. The last, number 13, starts at 0.43 and ends at
            // 0.85, still within the clip's length of 1; more sparks or a longer delay must leave
            // that room.
            float start = 0.04f + i * 0.03f;
            // Sparks beyond the wanted number get a track too, with a peak of 0, which keeps them
            // invisible. With sparks: 3, numbers 0 to 2 grow to 1.1 and numbers 3 to 13 stay at 0.
            clip.Add("Spark" + i, Channel.Scale, (start, 0), (start + 0.12f, i < sparks ? 1.1f : 0), (start + 0.42f, 0));
            clip.Add("Spark" + i, Channel.Turn, (start, -30), (start + 0.42f, 50));
        }
        return clip;
    }
}
