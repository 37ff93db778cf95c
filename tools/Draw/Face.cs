/*
 * Draws the eyes, mouth and cheeks of a figure into the SvgText it is given. DrawEyes settles one
 * mood for all eyes of a stroke, finds their centres with FindEyes and sends each to DrawEye or
 * DrawShut. A stroke that has "blink" gets a second, hidden group with the same eyes shut, which
 * takes its places from the same array. Lids are real surfaces cut to the eye by the path tools,
 * while shut eyes and most mouths are lines through a few points. Everything is measured from a
 * centre and a radius or half width, with y growing downwards.
 */
using SkiaSharp;

namespace Draw;

/// <summary>Eyes, cheeks and mouths: the hand by which all figures are known to belong together.</summary>
internal sealed class Face(SvgText svg)
{
    private const float EyeInk = 4;
    private const string White = "#FFFFFF";

    /// <summary>
    /// The order decides when a stroke has several of these words: DrawEyes takes the first that
    /// matches, so "cross sleepy" is drawn sleepy. A stroke with none of them has the mood "open".
    /// </summary>
    private static readonly string[] _moods = ["wide", "sleepy", "smug", "cross", "worried", "happy", "shut"];

    /// <param name="place">Finds a point of the sketch in the picture.</param>
    /// <param name="size">By how much the part that the face belongs to is enlarged.</param>
    /// <param name="lid">The colour of the lids.</param>
    /// <param name="line">The colour of shut eyes.</param>
    public void DrawEyes(Stroke stroke, Func<SKPoint, SKPoint> place, float size, Tone lid, string line)
    {
        string mood = _moods.FirstOrDefault(stroke.Has, "open");
        (SKPoint Center, float Radius)[] eyes = [.. FindEyes(stroke).Select(eye => (place(eye.Center), eye.Radius * size))];
        // The eyes are kept as an array because both groups below go through them, and the shut
        // eyes must lie just where the open ones do.
        svg.Begin("eyes");
        for (int i = 0; i < eyes.Length; i++)
        {
            // The first eye counts as the left one and every later one as a right one, so the
            // points of a stroke have to name the left eye first. A single eye gets 0, which keeps
            // its lid level.
            float side = eyes.Length == 1 ? 0 : i == 0 ? -1 : 1;
            // These two moods have no eyeball at all: "happy" is an arch and "shut" hangs down.
            if (mood is "happy" or "shut")
                DrawShut(eyes[i].Center, eyes[i].Radius, mood == "happy" ? -1 : 1, SvgText.Ink);
            else
                DrawEye(eyes[i].Center, eyes[i].Radius, mood, side, stroke, lid);
        }
        svg.End();
        if (!stroke.Has("blink"))
            return;
        // FigureCheck looks for the ids "eyes" and "eyes-shut" to swap the two groups, so a new
        // name here has to be changed there too.
        svg.Begin("eyes-shut", isHidden: true);
        for (int i = 0; i < eyes.Length; i++)
        {
            // Eyes that are lines already bend the other way in a blink, as it could not be told
            // from the open state otherwise. Sleepy and single eyes just close to a hanging line,
            // and the other pairs are squeezed.
            if (mood is "sleepy" or "happy" or "shut" || eyes.Length == 1)
                DrawShut(eyes[i].Center, eyes[i].Radius, mood == "happy" ? 1 : mood == "shut" ? -1 : 1, line);
            else
                DrawSqueezed(eyes[i].Center, eyes[i].Radius, i == 0 ? -1 : 1, line);
        }
        svg.End();
    }

    public void DrawMouth(SKPoint center, float width, string mood)
    {
        // All mouths are laid out in half widths around the centre. With a width of 40 the smile
        // runs from 20 left to 20 right and passes 11 below the centre.
        float half = width / 2;
        svg.Begin("mouth");
        switch (mood)
        {
            case "" or "smile":
                Line(4.5f, (-half, 0), (0, half * 0.55f), (half, 0));
                break;
            case "frown":
                Line(4.5f, (-half, half * 0.4f), (0, 0), (half, half * 0.4f));
                break;
            case "smirk":
                Line(4.5f, (-half, half * 0.2f), (half * 0.1f, half * 0.45f), (half, -half * 0.4f));
                break;
            case "flat":
                Line(4.5f, (-half, 0), (half, 0));
                break;
            case "wavy":
                Line(4.5f, (-half, 0), (-half * 0.5f, -half * 0.3f), (0, 0), (half * 0.5f, half * 0.3f), (half, 0));
                break;
            case "oh":
                svg.Oval(center, half * 0.8f, half, "#7A2E4A", 4);
                break;
            case "grin" or "teeth" or "fang":
                using (var open = Curves.Through(
                    [new(At(-half, 0), true), new(At(0, half * 0.18f)), new(At(half, 0), true), new(At(half * 0.62f, half * 0.85f)), new(At(-half * 0.62f, half * 0.85f))], isClosed: true))
                using (var inside = open.Shrunk(2))
                using (var more = mood switch
                {
                    "grin" => Curves.Oval(At(half * 0.1f, half * 1.15f), half * 0.6f, half * 0.55f),
                    "teeth" => Curves.Oval(At(0, -half * 0.1f), half * 1.2f, half * 0.45f),
                    _ => Curves.Through([new(At(-half * 0.62f, -2), true), new(At(-half * 0.42f, half * 0.62f), true), new(At(-half * 0.14f, -2), true)], isClosed: true),
                })
                {
                    svg.Path(open.ToText(), "#7A2E4A", 4);
                    // The inside is the opening less 2 all around, half of the ink of 4, so what
                    // lies in the mouth doesn't cover the inner half of its outline.
                    using var seen = more.Within(inside);
                    svg.Path(seen.ToText(), mood == "grin" ? "#F2705B" : White);
                }
                break;
            default:
                throw new FormatException($"there is no mouth \"{mood}\".");
        }
        svg.End();

        SKPoint At(float x, float y) => new(center.X + x, center.Y + y);
        void Line(float ink, params (float X, float Y)[] points)
        {
            using var path = Curves.Through([.. points.Select(point => new Knot(At(point.X, point.Y)))], isClosed: false);
            svg.Line(path.ToText(), SvgText.Ink, ink);
        }
    }

    public void DrawCheek(SKPoint center, float radius) => svg.Oval(center, radius, radius * 0.66f, "#FF8F8F", 0, 0.6f);

    /// <summary>One point between two eyes, or a point for each.</summary>
    private static IEnumerable<(SKPoint Center, float Radius)> FindEyes(Stroke stroke)
    {
        // The first number is the radius of every eye that brings none of its own.
        float radius = stroke.Number(0);
        if (stroke.Points.Count > 1 || stroke.Has("one"))
            return stroke.Points.Select((knot, i) => (knot.Place, stroke.Number(i, radius)));
        // The centres move out by the radius and half the gap. With a radius of 10 and the usual
        // gap of 5 they lie 12.5 to either side, which leaves 5 between the two whites.
        float apart = radius + stroke.Option("gap", 5f) / 2;
        return [(stroke.Point(0) - new SKPoint(apart, 0), radius), (stroke.Point(0) + new SKPoint(apart, 0), stroke.Number(1, radius))];
    }

    private void DrawEye(SKPoint center, float radius, string mood, float side, Stroke stroke, Tone lid)
    {
        // Eyes are a little taller than wide, and a wide stare comes from a smaller pupil, not
        // from a larger eye.
        float high = radius * 1.18f, pupil = mood == "wide" ? 0.36f : 0.6f;
        var look = stroke.Option("look", new SKPoint(0.12f, 0.1f));
        var middle = new SKPoint(center.X + look.X * radius, center.Y + look.Y * high);
        svg.Oval(center, radius, high, White, EyeInk);
        svg.Oval(middle, radius * pupil, high * (pupil + 0.04f), SvgText.Ink);
        svg.Oval(new(middle.X - radius * 0.2f, middle.Y - high * 0.24f), radius * pupil * 0.36f, radius * pupil * 0.36f, White);
        // The second glint is a tenth of the radius and is left out on small eyes.
        if (radius > 12)
            svg.Oval(new(middle.X + radius * 0.2f, middle.Y + high * 0.26f), radius * 0.1f, radius * 0.1f, White);

        (float depth, float slope) = mood switch
        {
            "sleepy" => (0.5f, 0f),
            "cross" => (0.32f, 20f),
            "worried" => (0.26f, -18f),
            "smug" => (0.4f, 8f),
            _ => (0, 0),
        };
        // The depth is the share of the eye's height that the lid covers from the top, so 0 means
        // no lid. At 0.5 the sleepy lid ends at the centre.
        if (depth == 0)
            return;
        // The left lid falls towards the nose when somebody is cross.
        float edge = center.Y - high + 2 * high * depth;
        using var eye = Curves.Oval(center, radius, high);
        // The lid starts as a box twice as wide as the eye and far taller than it, so that only
        // its lower edge shows within the eye even after the turn.
        using var above = Curves.Through(
            [.. new[] { (-2f, -4f), (2f, -4f), (2f, 0f), (-2f, 0f) }.Select(corner => new Knot(new(center.X + corner.Item1 * radius, edge + corner.Item2 * high), true))], isClosed: true);
        // The side flips the turn, so both lids mirror each other. Cross gives the left eye +20
        // degrees, clockwise on the screen, and the right eye -20; the negative slope of "worried"
        // lifts the inner ends instead.
        using var turned = above.Moved(SKMatrix.CreateRotationDegrees(-side * slope, center.X, edge));
        using var cover = eye.Within(turned);
        svg.Path(cover.ToText(), lid.Color, EyeInk);
    }

    /// <summary>
    /// A bow of 1 puts the middle 0.4 radii below the centre and the ends 0.2 above, so the line
    /// hangs; -1 turns it into an arch.
    /// </summary>
    private void DrawShut(SKPoint center, float radius, float bow, string color)
    {
        using var line = Curves.Through(
            [new(new(center.X - radius * 0.85f, center.Y - bow * radius * 0.2f)), new(new(center.X, center.Y + bow * radius * 0.4f)), new(new(center.X + radius * 0.85f, center.Y - bow * radius * 0.2f))], isClosed: false);
        svg.Line(line.ToText(), color, 5);
    }

    /// <summary>
    /// Both strokes meet at the inner end, so a pair looks like "&gt; &lt;" with the tips towards
    /// the nose.
    /// </summary>
    private void DrawSqueezed(SKPoint center, float radius, float side, string color)
    {
        float outer = center.X + side * radius * 0.6f, inner = center.X - side * radius * 0.6f;
        using var line = Curves.Through(
            [new(new(outer, center.Y - radius * 0.5f), true), new(new(inner, center.Y), true), new(new(outer, center.Y + radius * 0.5f), true)], isClosed: false);
        svg.Line(line.ToText(), color, 5);
    }
}
