/*
 * Builds smooth outlines from a few points. Through joins knots with cubic curves; its local
 * Direction finds the tangent at each knot, and Handle turns a tangent into a control point. Limb
 * runs a spine through Through, samples it and draws an outline of changing width around it, while
 * Oval stretches a circle made by Through. Callers get a path of their own and have to dispose of
 * it.
 */
using SkiaSharp;

namespace Draw;

/// <summary>Soft curves through points: four of them make a circle.</summary>
internal static class Curves
{
    /// <summary>
    /// A closed curve has one piece for each knot, the last leading back to the first; an open one
    /// has one piece fewer. Corners and the ends of an open curve have no tangent of their own.
    /// </summary>
    public static SKPath Through(IReadOnlyList<Knot> knots, bool isClosed)
    {
        int count = knots.Count;
        if (count < 2)
            throw new FormatException("a curve needs at least 2 points.");
        using var path = new SKPathBuilder();
        path.MoveTo(knots[0].Place);
        for (int i = 0; i < (isClosed ? count : count - 1); i++)
        {
            var from = knots[i].Place;
            var to = knots[(i + 1) % count].Place;
            SKPoint? leaving = Direction(i), arriving = Direction((i + 1) % count);
            if (leaving == null && arriving == null)
            {
                path.LineTo(to);
                continue;
            }
            // At least one of the two directions exists here, since the case without any was drawn
            // as a straight line above. That is why the side without a handle can rely on the
            // value of the other.
            SKPoint? first = leaving is { } out1 ? from + Handle(from, to, out1) : null;
            SKPoint? second = arriving is { } in1 ? to - Handle(from, to, in1) : null;
            // A corner leans towards the handle of the other end.
            path.CubicTo(first ?? Between(from, second!.Value), second ?? Between(to, first!.Value), to);
        }
        if (isClosed)
            path.Close();
        return path.Detach();

        // The direction of the circle through the point and its neighbours.
        SKPoint? Direction(int i)
        {
            // A null direction marks a place where the curve is not smooth. In an open curve the
            // first and the last knot lack a neighbour, so they count as corners.
            if (knots[i].IsCorner || !isClosed && (i == 0 || i == count - 1))
                return null;
            var here = knots[i].Place;
            // Adding count before taking the remainder keeps the index from going below 0: for i =
            // 0 of 4 knots it is 3.
            var before = here - knots[(i + count - 1) % count].Place;
            var after = knots[(i + 1) % count].Place - here;
            // These are simply the lengths of before and after, whichever is longer. The lower
            // limit avoids a division by zero if two knots share a place.
            float shortOne = Math.Max(before.Length, 0.01f), longOne = Math.Max(after.Length, 0.01f);
            // Each chord is scaled by the length of the other, so the shorter one weighs more.
            // With before (1, 0) and after (0, 2) the sum is (2, 1), the tangent of the circle
            // through the three points.
            var sum = new SKPoint(
                before.X / shortOne * longOne + after.X / longOne * shortOne,
                before.Y / shortOne * longOne + after.Y / longOne * shortOne);
            // If the curve turns straight back, the two parts cancel out and leave no direction,
            // so the knot is treated as a corner.
            return sum.Length < 0.01f ? null : new(sum.X / sum.Length, sum.Y / sum.Length);
        }
    }

    /// <summary>An arm, a tail, a horn: a line that is thick at its start and thin at its end, or the other way round.</summary>
    public static SKPath Limb(IReadOnlyList<Knot> knots, float startWidth, float endWidth)
    {
        // Through also rejects fewer than 2 knots, so steps below is at least 1 and can divide.
        using var spine = Through(knots, isClosed: false);
        using var measure = new SKPathMeasure(spine);
        // Two knots make a straight spine, for which start and end are enough. Otherwise there are
        // two steps for each piece: 4 knots give 6 steps and 7 places.
        int steps = knots.Count == 2 ? 1 : (knots.Count - 1) * 2;
        var there = new List<(SKPoint Place, SKPoint Direction)>();
        var back = new List<(SKPoint Place, SKPoint Direction)>();
        for (int i = 0; i <= steps; i++)
        {
            // The share is taken of the measured length, so the places are evenly spaced along the
            // spine however far apart the knots are.
            float way = (float)i / steps;
            measure.GetPositionAndTangent(measure.Length * way, out var place, out var along);
            // The width changes evenly from start to end: from 10 to 4 it is 7 halfway, so half is
            // 3.5.
            float half = (startWidth + (endWidth - startWidth) * way) / 2;
            var across = new SKPoint(-along.Y, along.X);
            var side = new SKPoint(across.X * half, across.Y * half);
            var tip = new SKPoint(along.X * half, along.Y * half);
            // A point half a width before the start, passed crosswise, makes a round cap together
            // with the two sides. The last step adds its counterpart beyond the end.
            if (i == 0)
                there.Add((place - tip, across));
            there.Add((place + side, along));
            back.Add((place - side, new(-along.X, -along.Y)));
            if (i == steps)
                there.Add((place + tip, new(-across.X, -across.Y)));
        }
        // The second side was collected from start to end, but the outline comes back from end to
        // start. Its directions were already turned round when they were added.
        back.Reverse();
        there.AddRange(back);

        using var path = new SKPathBuilder();
        path.MoveTo(there[0].Place);
        for (int i = 0; i < there.Count; i++)
        {
            (var from, var leaving) = there[i];
            (var to, var arriving) = there[(i + 1) % there.Count];
            path.CubicTo(from + Handle(from, to, leaving), to - Handle(from, to, arriving), to);
        }
        path.Close();
        return path.Detach();
    }

    /// <summary>
    /// Four knots at the top, right, bottom and left give a circle of radius 1, which the matrix
    /// stretches to the half sizes and moves to the center.
    /// </summary>
    public static SKPath Oval(SKPoint center, float halfWidth, float halfHeight)
    {
        using var circle = Through([new(new(0, -1)), new(new(1, 0)), new(new(0, 1)), new(new(-1, 0))], isClosed: true);
        return circle.Moved(new SKMatrix(halfWidth, 0, center.X, 0, halfHeight, center.Y, 0, 0, 1));
    }

    /// <summary>The handle that makes a circle through both ends.</summary>
    private static SKPoint Handle(SKPoint from, SKPoint to, SKPoint direction)
    {
        var chord = to - from;
        float length = Math.Max(chord.Length, 0.01f);
        // The cosine of the angle between chord and tangent. Holding it at 0 or above keeps the
        // divisor below from nearing zero at sharp turns, so a handle is at most two thirds of the
        // chord.
        float cosine = Math.Max(0, (chord.X * direction.X + chord.Y * direction.Y) / length);
        // A straight piece has cosine 1 and a handle of a third of its length. A quarter of a
        // circle of radius 1 has a chord of 1.414 and cosine 0.707, which gives 0.552.
        float reach = length * 2 / (3 * (1 + cosine));
        return new(direction.X * reach, direction.Y * reach);
    }

    /// <summary>
    /// The point halfway between the corner and the other end's handle: corner (0, 0) and handle
    /// (4, 2) give (2, 1).
    /// </summary>
    private static SKPoint Between(SKPoint corner, SKPoint handle) =>
        new(corner.X + (handle.X - corner.X) / 2, corner.Y + (handle.Y - corner.Y) / 2);
}
