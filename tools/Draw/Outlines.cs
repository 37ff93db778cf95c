/*
 * Turns one stroke of a sketch into a closed surface. Build has Read choose the shape by the
 * stroke's kind, and then turns it if the stroke asks for that. Lines and rings become surfaces
 * too, by way of the pen in PathTools, so callers can cut, join and shade all kinds alike. Each
 * result is a path that the caller has to dispose of, and an unknown kind ends in a
 * FormatException.
 */
using SkiaSharp;

namespace Draw;

/// <summary>The surface that a line of a sketch describes.</summary>
internal static class Outlines
{
    /// <param name="axis">Where the mirror of <c>half</c> stands.</param>
    public static SKPath Build(Stroke stroke, float axis)
    {
        var path = Read(stroke, axis);
        float turn = stroke.Option("turn", 0);
        if (turn == 0)
            return path;
        var bounds = path.TightBounds;
        // Without "around" the shape turns about the middle of its own bounds and so stays in
        // place. Positive angles run clockwise on the screen.
        var pivot = stroke.Option("around", new SKPoint(bounds.MidX, bounds.MidY));
        // Moved answers with a new path, so the unturned one is disposed of here.
        using (path)
            return path.Moved(SKMatrix.CreateRotationDegrees(turn, pivot.X, pivot.Y));
    }

    private static SKPath Read(Stroke stroke, float axis)
    {
        switch (stroke.Kind)
        {
            case "blob":
                return Curves.Through(stroke.Points, isClosed: true);
            case "half":
                // The mirrored points follow in reverse, so the outline goes down one side and
                // back up the other. Points within 0.5 of the axis are not repeated, as they would
                // lie double. With the axis at 100, the points (100,20), (140,60) and (100,90)
                // gain only (60,60).
                var others = stroke.Points.Where(knot => Math.Abs(knot.Place.X - axis) > 0.5f).Reverse()
                    .Select(knot => knot with { Place = new(2 * axis - knot.Place.X, knot.Place.Y) });
                return Curves.Through([.. stroke.Points, .. others], isClosed: true);
            case "poly":
                return Curves.Through([.. stroke.Points.Select(knot => knot with { IsCorner = true })], isClosed: true);
            case "limb":
                // The second number falls back to the first, here as for ovals and dots, where
                // that gives circles.
                return Curves.Limb(stroke.Points, stroke.Number(0), stroke.Number(1, stroke.Number(0)));
            case "line":
                using (var line = Curves.Through(stroke.Points, isClosed: false))
                    return line.Inked(stroke.Number(0, 4));
            case "oval":
                return Curves.Oval(stroke.Point(0), stroke.Number(0), stroke.Number(1, stroke.Number(0)));
            case "dots":
                // The dots are joined into one surface. At least one point is needed, since
                // Aggregate throws on an empty list.
                return stroke.Points.Select(knot => Curves.Oval(knot.Place, stroke.Number(0), stroke.Number(1, stroke.Number(0))))
                    .Aggregate(PathTools.And);
            case "ring":
                // The two radii describe the middle of the band, and the pen spreads to both
                // sides: radii of 30 with a width of 6 cover 27 to 33.
                using (var middle = Curves.Oval(stroke.Point(0), stroke.Number(0), stroke.Number(1)))
                    return middle.Inked(stroke.Number(2));
            case "box":
                return Box(stroke.Point(0), stroke.Number(0), stroke.Number(1), stroke.Number(2, 6));
            case "star":
                return Star(stroke.Point(0), stroke.Number(0), (int)stroke.Number(1, 5), stroke.Option("inner", 0.5f), !stroke.Has("soft"));
            case "path":
                // Underscores stand for the spaces in the path data. The parser answers null for
                // text that it can't read.
                return SKPath.ParseSvgPathData(stroke.Option("d", "").Replace('_', ' ')) ?? throw new FormatException("the path can't be read.");
            default:
                throw new FormatException($"there is no \"{stroke.Kind}\"; docs/art.md lists what there is.");
        }
    }

    /// <param name="center">The middle of the box.</param>
    private static SKPath Box(SKPoint center, float width, float height, float radius)
    {
        using var path = new SKPathBuilder();
        // The rounding never exceeds half the shorter side, so opposite corners can't overlap: a
        // box of 20 by 8 with a radius of 6 is rounded by 4. The control points stop at 0.45 of
        // that from the corner, which comes close to a quarter circle.
        float round = Math.Min(radius, Math.Min(width, height) / 2), near = round * 0.45f;
        float left = center.X - width / 2, top = center.Y - height / 2, right = left + width, bottom = top + height;
        path.MoveTo(left + round, top);
        path.LineTo(right - round, top);
        path.CubicTo(right - near, top, right, top + near, right, top + round);
        path.LineTo(right, bottom - round);
        path.CubicTo(right, bottom - near, right - near, bottom, right - round, bottom);
        path.LineTo(left + round, bottom);
        path.CubicTo(left + near, bottom, left, bottom - near, left, bottom - round);
        path.LineTo(left, top + round);
        path.CubicTo(left, top + near, left + near, top, left + round, top);
        path.Close();
        return path.Detach();
    }

    private static SKPath Star(SKPoint center, float radius, int tips, float inner, bool isSharp)
    {
        var knots = new List<Knot>();
        for (int i = 0; i < tips * 2; i++)
        {
            // Tips and notches alternate, beginning with a tip straight above the centre and
            // running clockwise. Five tips make ten knots, 36 degrees apart.
            float angle = MathF.PI * i / tips, reach = i % 2 == 0 ? radius : radius * inner;
            knots.Add(new(new(center.X + reach * MathF.Sin(angle), center.Y - reach * MathF.Cos(angle)), isSharp));
        }
        return Curves.Through(knots, isClosed: true);
    }
}
