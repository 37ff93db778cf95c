/*
 * Builds the banner that RaidBanner fills with a portrait and two colours. Cloth, trim, medal and
 * pole come from one drawing, loaded once for each part with the other groups hidden, so that
 * cloth and trim can be tinted apart. Two objects start inactive: the panel's controller switches
 * the outer one, and RaidBanner the inner one once the portrait is ready.
 */
using Client.Ui;
using Engine.Animation;
using Engine.Graphics;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Panels;

static class RaidBannerTemplate
{
    internal const float PortraitWidth = 210;

    private const float Width = 400;
    private const string Cloth = "cloth", Trim = "trim", Medal = "medal", Pole = "pole";

    /// <summary>
    /// The cloth overshoots to 1.05 and swings back through 0.98 to 1. The portrait starts to grow
    /// at 0.2, while the cloth is still opening.
    /// </summary>
    private static readonly ClipSet _clips = new()
    {
        new Clip("unfold", 0.5f)
        {
            { "Cloth", Channel.ScaleY, (0, 0.05f), (0.28f, 1.05f), (0.4f, 0.98f), (0.5f, 1) },
            { "Portrait", Channel.Scale, (0.2f, 0), (0.38f, 1.08f), (0.48f, 1) },
        },
    };

    public static SceneObject Build()
    {
        var view = new RaidBanner { portrait = new Sprite(), cloth = Part(Cloth), trim = Part(Trim) };
        // The height is that of the cloth's picture at width 400, so the cloth must have its
        // picture by now.
        float height = view.cloth.Picture!.Height;
        view.banner = new("Banner", new Animator(_clips))
        {
            Active = false,
            Box = { Size = new(Width, height) },
            Children =
            {
                new("Cloth")
                {
                    // The banner unfolds downwards.
                    Box = { Anchors = Anchors.Fill, Pivot = new(0.5f, 0.9f) },
                    Children = { new("Ground", view.cloth), new("Trim", view.trim), new("Medal", Part(Medal)) },
                },
                new("Portrait", view.portrait) { Box = { Offset = new(0, 28) } },
                new("Pole", Part(Pole)),
            },
        };
        return new("RaidBanner", view) { Active = false, Box = { Anchors = Anchors.Fill }, Children = { view.banner } };
    }

    /// <summary>One group of the drawing, to be tinted alone.</summary>
    private static Sprite Part(string name)
    {
        // For the cloth this hides trim, medal and pole. A group missing from this list would show
        // in every part.
        string[] others = [.. new[] { Cloth, Trim, Medal, Pole }.Where(part => part != name)];
        return new() { Picture = new Picture(UiPictures.Load("raid-banner").With(hidden: others), Width) };
    }
}
