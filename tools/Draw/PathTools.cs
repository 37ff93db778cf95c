/*
 * Moves, combines, strokes and shrinks outlines, and writes them as SVG path data. The tools build
 * on each other: Shrunk cuts away what Inked covers, and Inked has its result simplified so that
 * overlapping parts of a stroke become one surface. None of them changes the path it is given, and
 * callers own and dispose of the new ones. ToText comes last, as it rounds and drops tiny parts.
 */
using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Draw;

/// <summary>What sketches need of outlines, each answered as a new path.</summary>
internal static class PathTools
{
    // Slivers of a shade that nobody sees.
    private const float LeastSize = 1.6f;

    public static SKPath Moved(this SKPath path, SKMatrix matrix)
    {
        var moved = new SKPath();
        path.Transform(matrix, moved);
        return moved;
    }

    public static SKPath Moved(this SKPath path, float x, float y) => path.Moved(SKMatrix.CreateTranslation(x, y));

    public static SKPath Without(this SKPath path, SKPath other) => path.Op(other, SKPathOp.Difference);
    public static SKPath And(this SKPath path, SKPath other) => path.Op(other, SKPathOp.Union);
    public static SKPath Within(this SKPath path, SKPath other) => path.Op(other, SKPathOp.Intersect);

    /// <summary>The surface that a pen of this width covers on its way.</summary>
    public static SKPath Inked(this SKPath path, float width)
    {
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        using var outline = pen.GetFillPath(path)!;
        return outline.Simplify();
    }

    /// <summary>The same shape, smaller all around.</summary>
    public static SKPath Shrunk(this SKPath path, float border)
    {
        // A pen on the outline covers as much inside as outside, so it takes twice the border. A
        // bar 20 wide with a border of 2 ends up 16 wide, and one of 4 or less vanishes.
        using var edge = path.Inked(border * 2);
        return path.Without(edge);
    }

    /// <summary>The path in the words of SVG: relative, to a tenth, without specks.</summary>
    public static string ToText(this SKPath path)
    {
        var text = new StringBuilder();
        var part = new StringBuilder();
        // The iterator fills in up to four points, the first being where the segment starts.
        var points = new SKPoint[4];
        SKPoint last = default;
        SKRect bounds = default;
        // Holes must run the other way round, since no fill-rule is written.
        using var winding = path.FillType == SKPathFillType.EvenOdd ? path.ToWinding() : null;
        using var segments = (winding ?? path).CreateRawIterator();
        while (true)
        {
            var verb = segments.Next(points);
            // A contour is complete only when the next one begins or the path ends, so it is
            // gathered in its own text and judged here. At the very first move that text is still
            // empty.
            if (verb is SKPathVerb.Move or SKPathVerb.Done)
            {
                // Whatever is 1.6 or less in width or height is dropped, however long it is. The
                // exception is for paths of straight lines alone, whose first contour stays even
                // if it is flat, as a level line has no height.
                if (Math.Min(bounds.Width, bounds.Height) > LeastSize || part.Length > 0 && text.Length == 0 && path.SegmentMasks == SKPathSegmentMask.Line)
                    text.Append(part);
                part.Clear();
            }
            switch (verb)
            {
                case SKPathVerb.Done:
                    return text.ToString();
                case SKPathVerb.Move:
                    // Measured from the origin, the relative numbers of a move are absolute, as
                    // the capital M demands.
                    last = default;
                    Write('M', points[0]);
                    bounds = new(last.X, last.Y, last.X, last.Y);
                    break;
                case SKPathVerb.Line:
                    Write('l', points[1]);
                    break;
                case SKPathVerb.Quad:
                    Write('q', points[1], points[2]);
                    break;
                case SKPathVerb.Conic:
                    // SVG has no conics, so each becomes two quadratic curves. They share the
                    // middle point, so the five points make two pairs after the start.
                    var quads = SKPath.ConvertConicToQuads(points[0], points[1], points[2], segments.ConicWeight(), 1);
                    Write('q', quads[1], quads[2]);
                    Write('q', quads[3], quads[4]);
                    break;
                case SKPathVerb.Cubic:
                    Write('c', points[1], points[2], points[3]);
                    break;
                case SKPathVerb.Close:
                    part.Append('z');
                    break;
            }
        }

        // All points of one command are relative to where the command starts, not to each other,
        // which is why the start is held fixed through the loop. The bounds take in control points
        // as well, so they may be too large for a curve but not too small.
        void Write(char command, params ReadOnlySpan<SKPoint> targets)
        {
            part.Append(command);
            string before = "";
            var start = last;
            foreach (var target in targets)
            {
                foreach (float way in (float[])[target.X - start.X, target.Y - start.Y])
                {
                    string number = Round(way).ToString(CultureInfo.InvariantCulture);
                    // A minus sign parts two numbers by itself: 3 and -4.5 become "3-4.5", while 3
                    // and 4.5 need the space.
                    if (before != "" && number[0] != '-')
                        part.Append(' ');
                    part.Append(before = number);
                }
                bounds.Left = Math.Min(bounds.Left, target.X);
                bounds.Top = Math.Min(bounds.Top, target.Y);
                bounds.Right = Math.Max(bounds.Right, target.X);
                bounds.Bottom = Math.Max(bounds.Bottom, target.Y);
            }
            // From where the rounded text ends, so that mistakes don't add up.
            var end = targets[^1];
            // Two steps of 0.04 show it: the first is written as 0 and the second, measured from
            // the same place, as 0.1.
            last = new(start.X + (float)Round(end.X - start.X), start.Y + (float)Round(end.Y - start.Y));
        }
    }

    /// <summary>
    /// Adding 0.0 turns a negative zero into a plain one, so that -0.04 is written as "0" and not
    /// as "-0".
    /// </summary>
    private static double Round(float number) => Math.Round(number, 1) + 0.0;
}
