/*
 * Walks a tree of SVG elements and paints it on the canvas it is given. For each visible element
 * it merges the attributes into the style handed down and applies the transform; then it either
 * goes on to the children or builds a path to fill and outline. The canvas is saved before an
 * element and restored after it, so transforms and layers end there. One paint is shared by
 * filling, outlining and fading, so each of them sets what it needs before drawing. Unknown
 * elements, attributes and transform steps met on the way throw.
 */
using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Engine.Graphics;

/// <summary>
/// Draws the part of SVG that the game's drawings are made of: groups, paths, rectangles, circles and ellipses in plain
/// colours. That takes a tenth of the time that a library for all of SVG needs.
/// </summary>
internal sealed class DrawingPainter(string name, SKCanvas canvas) : IDisposable
{
    /// <summary>Elements without a look.</summary>
    public static readonly HashSet<string> Unseen = ["title", "desc", "metadata"];

    /// <summary>Attributes that say nothing about the look, or that are read with others.</summary>
    private static readonly HashSet<string> _others =
        ["id", "display", "viewBox", "transform", "opacity", "d", "x", "y", "width", "height", "rx", "ry", "r", "cx", "cy", "data-pivot", "version"];

    /// <summary>What elements hand down to those inside them.</summary>
    private sealed record Style
    {
        /// <summary>
        /// Null stands for "none": nothing is filled. The defaults are those of SVG, so a shape
        /// without attributes is black and has no outline.
        /// </summary>
        public SKColor? Fill { get; init; } = SKColors.Black;
        public SKColor? Stroke { get; init; }
        public float FillOpacity { get; init; } = 1;
        public float StrokeOpacity { get; init; } = 1;
        public float StrokeWidth { get; init; } = 1;
        public SKStrokeCap Cap { get; init; }
        public SKStrokeJoin Join { get; init; }
        public float[]? Dashes { get; init; }
        public bool IsEvenOdd { get; init; }
    }

    private readonly SKPaint _paint = new() { IsAntialias = true };

    public void Draw(XElement root) => Draw(root, new Style());

    public void Dispose() => _paint.Dispose();

    private void Draw(XElement element, Style inherited)
    {
        string kind = element.Name.LocalName;
        // This comes before anything else is read, so a hidden group may hold things that would
        // otherwise throw.
        if (Unseen.Contains(kind) || (string?)element.Attribute("display") == "none")
            return;
        var style = Read(element, inherited);
        // Opacity is not part of the style: children that inherited it would be faded once by
        // themselves and again with their group.
        float opacity = Number(element, "opacity", 1);

        int saved = canvas.Save();
        if ((string?)element.Attribute("transform") is { } transform)
            Transform(transform);
        if (kind is "g" or "svg")
        {
            // A group fades as one layer. Fading each child instead would let overlapping children
            // show through each other.
            if (opacity < 1)
                Fade(opacity);
            // Document order decides what lies on top: later children cover earlier ones.
            foreach (var child in element.Elements())
                Draw(child, style);
        }
        else
        {
            using var shape = Shape(element, kind);
            shape.FillType = style.IsEvenOdd ? SKPathFillType.EvenOdd : SKPathFillType.Winding;
            // Where filling and outline overlap, they must not shine through each other.
            if (opacity < 1 && style is { Fill: not null, Stroke: not null })
                (opacity, _) = (1, Fade(opacity));
            // Opacity is 1 by now if a layer carries it. A shape with only a filling or only an
            // outline has it multiplied into its colour, which spares the layer. The outline comes
            // second because its inner half lies over the filling.
            Fill(shape, style, opacity);
            Outline(shape, style, opacity);
        }
        // Going back to the count undoes the layer from Fade as well, whether or not there was
        // one.
        canvas.RestoreToCount(saved);
    }

    private SKPath Shape(XElement element, string kind)
    {
        if (kind == "path")
            return SKPath.ParseSvgPathData((string?)element.Attribute("d")) ?? throw new InvalidDataException($"The drawing \"{name}\" has a path that can't be read.");

        using var path = new SKPathBuilder();
        switch (kind)
        {
            case "circle":
                path.AddCircle(Number(element, "cx"), Number(element, "cy"), Number(element, "r"));
                break;
            case "ellipse":
                float x = Number(element, "rx"), y = Number(element, "ry");
                // Turns middle and radii into a corner and a size: cx 10 and rx 4 give a left edge
                // at 6 and a width of 8.
                path.AddOval(SKRect.Create(Number(element, "cx") - x, Number(element, "cy") - y, x * 2, y * 2));
                break;
            case "rect":
                // Each radius stands in for the other when one is missing: only ry = 2 gives 2 and
                // 2, and neither gives 0, a plain corner.
                float radius = Number(element, "rx", Number(element, "ry"));
                path.AddRoundRect(new SKRoundRect(SKRect.Create(Number(element, "x"), Number(element, "y"), Number(element, "width"), Number(element, "height")),
                    radius, Number(element, "ry", radius)));
                break;
            default:
                throw Unknown($"<{kind}>");
        }
        return path.Detach();
    }

    private void Fill(SKPath shape, Style style, float opacity)
    {
        if (style.Fill is not { } color)
            return;
        _paint.Style = SKPaintStyle.Fill;
        _paint.Color = Faded(color, style.FillOpacity * opacity);
        canvas.DrawPath(shape, _paint);
    }

    private void Outline(SKPath shape, Style style, float opacity)
    {
        if (style.Stroke is not { } color)
            return;
        _paint.Style = SKPaintStyle.Stroke;
        _paint.Color = Faded(color, style.StrokeOpacity * opacity);
        _paint.StrokeWidth = style.StrokeWidth;
        _paint.StrokeCap = style.Cap;
        _paint.StrokeJoin = style.Join;
        using var dashes = style.Dashes == null ? null : SKPathEffect.CreateDash(style.Dashes, 0);
        _paint.PathEffect = dashes;
        canvas.DrawPath(shape, _paint);
        // The dashes are disposed on return, but the paint lives on and must not keep them for the
        // next shape.
        _paint.PathEffect = null;
    }

    /// <summary>What is drawn until the canvas is restored becomes transparent as a whole.</summary>
    private int Fade(float opacity)
    {
        // Only the alpha matters to the layer; the black never shows.
        _paint.Color = Faded(SKColors.Black, opacity);
        return canvas.SaveLayer(_paint);
    }

    private Style Read(XElement element, Style style)
    {
        // Each "with" makes a new record, so the parent's style stays as it was for the siblings.
        // What an element doesn't mention keeps the inherited value.
        foreach (var attribute in element.Attributes())
        {
            string value = attribute.Value;
            switch (attribute.Name.LocalName)
            {
                case "fill":
                    style = style with { Fill = Color(value) };
                    break;
                case "stroke":
                    style = style with { Stroke = Color(value) };
                    break;
                case "fill-opacity":
                    style = style with { FillOpacity = Number(value) };
                    break;
                case "stroke-opacity":
                    style = style with { StrokeOpacity = Number(value) };
                    break;
                case "stroke-width":
                    style = style with { StrokeWidth = Number(value) };
                    break;
                case "stroke-linecap":
                    // Works because SVG's words (butt, round, square) are also the names in the
                    // enum, apart from case. Another word throws.
                    style = style with { Cap = Enum.Parse<SKStrokeCap>(value, ignoreCase: true) };
                    break;
                case "stroke-linejoin":
                    style = style with { Join = Enum.Parse<SKStrokeJoin>(value, ignoreCase: true) };
                    break;
                case "stroke-dasharray":
                    style = style with { Dashes = Numbers(value) };
                    break;
                case "fill-rule":
                    style = style with { IsEvenOdd = value == "evenodd" };
                    break;
                // A new attribute needs a case above or a place in _others, or every drawing that
                // has it on a visible element fails here.
                case var other when !attribute.IsNamespaceDeclaration && !_others.Contains(other):
                    throw Unknown(other);
            }
        }
        return style;
    }

    private void Transform(string list)
    {
        // "translate(10 20) rotate(30)" becomes "translate(10 20" and "rotate(30". The steps go to
        // the canvas from left to right, so the last one acts on the shape first.
        foreach (string step in list.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            int bracket = step.IndexOf('(');
            // Trimming the comma allows "translate(1 2), scale(3)", where the second step begins
            // with it.
            switch (step[..bracket].Trim(' ', ','), Numbers(step[(bracket + 1)..]))
            {
                // A missing second number counts as 0: translate(5) moves only sideways.
                case ("translate", [var x, .. var y]):
                    canvas.Translate(x, y.FirstOrDefault());
                    break;
                case ("scale", [var both]):
                    canvas.Scale(both);
                    break;
                case ("scale", [var x, var y]):
                    canvas.Scale(x, y);
                    break;
                case ("rotate", [var angle]):
                    canvas.RotateDegrees(angle);
                    break;
                case ("rotate", [var angle, var x, var y]):
                    canvas.RotateDegrees(angle, x, y);
                    break;
                default:
                    // Puts back the bracket that the split took away.
                    throw Unknown(step + ")");
            }
        }
    }

    private SKColor? Color(string value)
    {
        if (value == "none")
            return null;
        // Reads hexadecimal colours only; a name such as "red" throws.
        return SKColor.TryParse(value, out var color) ? color : throw Unknown(value);
    }

    /// <summary>
    /// Expects an opacity from 0 to 1, so that the result fits a byte: 255 * 0.5 = 127.5 becomes
    /// 128.
    /// </summary>
    private static SKColor Faded(SKColor color, float opacity) => color.WithAlpha((byte)MathF.Round(color.Alpha * opacity));

    private static float Number(XElement element, string attribute, float other = 0) =>
        (string?)element.Attribute(attribute) is { } value ? Number(value) : other;

    /// <summary>
    /// The invariant culture keeps "0.5" readable on systems that write a decimal comma. A unit, as
    /// in "10px", throws.
    /// </summary>
    private static float Number(string value) => float.Parse(value, CultureInfo.InvariantCulture);

    /// <summary>Reads numbers between spaces or commas.</summary>
    public static float[] Numbers(string list) => [.. list.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(Number)];

    private NotSupportedException Unknown(string what) => new($"The drawing \"{name}\" has {what}, which the game does not draw: docs/art.md lists what it does.");
}
