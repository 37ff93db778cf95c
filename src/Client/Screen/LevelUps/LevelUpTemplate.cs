/*
 * Builds the flash that plays over a row when levels are bought. Build lays out one fixed set of
 * rays and sparks, hidden at first, and MakeClip writes a clip per purchase size that shows only
 * some of them. Clips find parts by name, so "Gleam", "Ray" and "Spark" with their numbers must be
 * the same in both methods.
 */
using Client.Ui;
using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Screen;

/// <summary>The flash of a bought level: a golden sheen, with more rising arrows and sparks the larger the purchase is.</summary>
public static class LevelUpTemplate
{
    /// <summary>
    /// The largest numbers that a clip can show. Build makes this many parts for each flash,
    /// whatever the purchase.
    /// </summary>
    private const int Rays = 7, Sparks = 10;

    private static readonly ClipSet _clips = new()
    {
        MakeClip(LevelUpAnimationController.LEVEL_UP_1_TRIGGER, rays: 2, sparks: 2, gleam: 0.4f),
        MakeClip(LevelUpAnimationController.LEVEL_UP_10_TRIGGER, rays: 3, sparks: 4, gleam: 0.5f),
        MakeClip(LevelUpAnimationController.LEVEL_UP_25_TRIGGER, rays: 5, sparks: 7, gleam: 0.65f),
        MakeClip(LevelUpAnimationController.LEVEL_UP_100_TRIGGER, Rays, Sparks, gleam: 0.9f),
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
                new("Gleam", new Shape { Color = Theme.TextGold, BottomColor = (SKColorF)Theme.GoldEdge, Radius = Theme.Radius, IsHitTarget = false })
                {
                    Box = { Anchors = Anchors.Fill },
                },
            },
        };
        for (int i = 0; i < Rays; i++) item.Children.Add(At(i, new("Ray" + i, Icons.Of("level-up-ray", height * 0.66f))));
        // The shift of 0.37 keeps the sparks from standing at the same x as the rays.
        for (int i = 0; i < Sparks; i++) item.Children.Add(At(i + 0.37f, new("Spark" + i, Icons.Of("spark", height * 0.3f))));
        return flash;

        // Gives part i a fixed place that is the same in each flash. For i = 1 and a width of 200,
        // x is 0.758 and the offset (0.758 - 0.5) * 200 * 0.92, about 47 to the right. Names that
        // begin with S are spread in height as well; rays stay on the middle line.
        SceneObject At(float i, SceneObject part)
        {
            // Steps of the golden section spread any number of parts evenly.
            float x = (0.14f + i * 0.618034f) % 1, y = (0.3f + i * 0.7548777f) % 1;
            part.Box.Offset = new((x - 0.5f) * width * 0.92f, part.Name.StartsWith('S') ? (y - 0.5f) * height * 0.7f : 0);
            return part;
        }
    }

    private static Clip MakeClip(string name, int rays, int sparks, float gleam)
    {
        // Must outlast the latest part: the last ray starts at 0.24 and fades until 0.99, the last
        // spark ends at 0.9. More parts or longer delays need a longer clip.
        const float Length = 1.1f;
        var clip = new Clip(name, Length)
        {
            { "Gleam", Channel.Alpha, (0, gleam * 0.6f), (0.05f, gleam), (0.45f, 0) },
        };
        // Goes through all rays, not just those shown: the parts are shared by all clips, so each
        // clip has to hide the ones it does not use.
        for (int i = 0; i < Rays; i++)
        {
            float start = i * 0.04f;
            if (i >= rays) clip.Add("Ray" + i, Channel.Alpha, (0, 0));
            else
            {
                clip.Add("Ray" + i, Channel.Alpha, (start, 0), (start + 0.1f, 1), (start + 0.4f, 1), (start + 0.75f, 0));
                clip.Add("Ray" + i, Channel.Y, (start, -16), (start + 0.75f, 14));
            }
        }
        for (int i = 0; i < Sparks; i++)
        {
            float start = 0.05f + i * 0.05f;
            // Sparks beyond the wanted number get a peak of 0 and so stay invisible.
            clip.Add("Spark" + i, Channel.Scale, (start, 0), (start + 0.12f, i < sparks ? 1.1f : 0), (start + 0.4f, 0));
            clip.Add("Spark" + i, Channel.Turn, (start, -30), (start + 0.4f, 50));
        }
        return clip;
    }
}
