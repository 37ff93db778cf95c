/*
 * Collects a silhouette and its markings, and paints them as flat layers of SVG. Draw places the
 * outline first and works out the shaded strip afterwards, so the light keeps its direction
 * however the shape is turned. The layers go from the ground colour and its shade through the
 * markings, in the order of the Paint calls, to the gleam on top. Markings are cut to the
 * silhouette only in Draw, so the silhouette may still be replaced after painting.
 */
using SkiaSharp;

namespace Draw;

/// <summary>A silhouette in one colour with what is painted on it. Light comes from the top left.</summary>
internal sealed class Shape(SKPath silhouette, Tone tone, float ink)
{
    private const float Light = 0.75f;

    private readonly List<(SKPath Path, Tone Tone, bool IsFlat)> _markings = [];

    public SKPath Silhouette { get; set; } = silhouette;
    public bool IsFlat { get; init; }
    public bool IsGlossy { get; init; }
    public float Opacity { get; init; } = 1;

    public void Paint(SKPath marking, Tone color, bool isFlat) => _markings.Add((marking, color, isFlat));

    /// <param name="placing">Also mirrors or turns the shape; the light stays where it is.</param>
    public void Draw(SvgText svg, SKMatrix placing)
    {
        using var outline = Silhouette.Moved(placing);
        svg.Path(outline.ToText(), tone.Color, ink, Opacity);
        // What is painted stays within the inner edge of the ink, but runs 0.2 under it so that no
        // gap shows. Without ink a copy is taken, since both paths are disposed of.
        using var inside = ink == 0 ? outline.Moved(0, 0) : outline.Shrunk(ink / 2 - 0.2f);
        using var dark = Shade(outline, inside);
        if (!IsFlat)
            svg.Path(dark.ToText(), tone.Shade, 0, Opacity);
        foreach ((var path, var color, bool isFlat) in _markings)
        {
            using var placed = path.Moved(placing);
            using var seen = placed.Within(inside);
            svg.Path(seen.ToText(), color.Color, 0, Opacity);
            if (IsFlat || isFlat)
                continue;
            // The marking has covered the shade beneath it, so the strip is painted again in the
            // marking's own shade.
            using var shaded = seen.Within(dark);
            svg.Path(shaded.ToText(), color.Shade, 0, Opacity);
        }
        if (IsGlossy)
            DrawGleam(svg, outline);
    }

    private static SKPath Shade(SKPath outline, SKPath inside)
    {
        var bounds = outline.TightBounds;
        // The strip is 9 percent of the smaller side, within limits: 60 gives 5.4, 30 gives 4 and
        // 200 gives 13.
        float way = Math.Clamp(Math.Min(bounds.Width, bounds.Height) * 0.09f, 4, 13);
        // The outline shifted to the upper left stands for the lit part; what it leaves uncovered
        // is a strip along the lower right.
        using var lit = outline.Moved(-way, -way);
        return inside.Without(lit);
    }

    /// <summary>A short stroke along the upper left edge, and a dot after it.</summary>
    private void DrawGleam(SvgText svg, SKPath outline)
    {
        var bounds = outline.TightBounds;
        float size = Math.Min(bounds.Width, bounds.Height), width = Math.Clamp(size * 0.05f, 3, 6);
        using var edge = outline.Shrunk(ink / 2 + Math.Clamp(size * 0.08f, 4, 10));
        using var measure = new SKPathMeasure(edge);
        float length = measure.Length, best = 0, highest = float.MaxValue;
        // The smallest sum of x and y marks the point farthest to the upper left, looked for in
        // steps of 2 along the inset edge.
        for (float way = 0; way < length; way += 2)
        {
            var place = measure.GetPosition(way);
            if (place.X + place.Y < highest)
                (best, highest) = (way, place.X + place.Y);
        }
        // Small shapes get no gleam. This has to come before the first call of At, which divides
        // by the length, and a thin shape may have shrunk to nothing.
        if (length < 20)
            return;
        float reach = Math.Clamp(length * 0.045f, 5, 16);
        // Outlines may run either way round, so the direction at the brightest point is tested to
        // put the dot at the right-hand end.
        bool runsRight = At(best + 5).X > At(best - 5).X;
        float step = runsRight ? reach : -reach;
        using var line = Curves.Through([new(At(best - step)), new(At(best)), new(At(best + step))], isClosed: false);
        svg.Line(line.ToText(), "#FFFFFF", width, Light);
        svg.Oval(At(best + step + Math.Sign(step) * width * 1.9f), width / 2, width / 2, "#FFFFFF", 0, Light);

        // Wraps around the start of the contour: on a length of 100, -6 becomes 94.
        SKPoint At(float way) => measure.GetPosition((way + length) % length);
    }
}
