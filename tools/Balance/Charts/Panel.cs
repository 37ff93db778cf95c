/*
 * Draws one chart as SVG elements into a StringBuilder. Add gathers the series, then Draw writes
 * the frame, the grid with its limit, and the series, since later elements cover earlier ones. X
 * and Y scale by the highest values of all series together, so everything must be added before
 * Draw. The surrounding svg element is left to the caller.
 */
using System.Globalization;
using System.Text;

namespace Balance.Charts;

/// <summary>One diagram: lines, dots and labels over two axes that fit themselves to what is drawn.</summary>
internal sealed class Panel(string title, string xUnit, string yUnit)
{
    public const int Width = 760;
    public const int Height = 380;

    private const int Left = 64;
    private const int Right = 20;
    private const int Top = 48;
    private const int Bottom = 48;

    /// <summary>Labels that would cover each other are left out.</summary>
    private const int LabelWidth = 16;

    private readonly List<Series> _series = [];

    /// <summary>For values that grow by factors.</summary>
    public bool IsLogarithmic { get; init; }

    /// <summary>A dashed line across.</summary>
    public double? Limit { get; init; }

    /// <summary>
    /// Max throws when there is no point at all, so at least one is needed. The tiny minimum keeps
    /// X from dividing by zero when all points lie at 0.
    /// </summary>
    private double HighestX => Math.Max(_series.SelectMany(series => series.Points).Max(point => point.X), 1e-9);
    /// <summary>
    /// The limit takes part, so its line stays inside the chart even when all points are lower.
    /// </summary>
    private double HighestY => _series.SelectMany(series => series.Points).Select(point => point.Y).Append(Limit ?? 0).Max();

    /// <summary>
    /// The points are copied, so a lazy sequence runs only once although the scales read them again
    /// and again. Label i belongs to point i, so there must not be more labels than points.
    /// </summary>
    public Panel Add(string color, IEnumerable<(double X, double Y)> points, bool isLine = true, IReadOnlyList<string>? labels = null)
    {
        _series.Add(new Series(color, [.. points], isLine, labels));
        return this;
    }

    public void Draw(StringBuilder svg)
    {
        Write(svg, $"<rect width='{Width}' height='{Height}' rx='16' fill='#FFFDF8' stroke='#E4D9C4'/>");
        Write(svg, $"<text x='{Left}' y='28' font-size='18' font-weight='bold'>{title}</text>");
        Write(svg, $"<text x='{Width - Right}' y='{Height - 12}' text-anchor='end'>{xUnit}</text>");
        Write(svg, $"<text x='{Width - Right}' y='28' text-anchor='end'>{yUnit}</text>");
        DrawGrid(svg);
        foreach (var series in _series)
            Draw(svg, series);
    }

    private void DrawGrid(StringBuilder svg)
    {
        foreach (double x in GetMarks(HighestX))
        {
            Write(svg, $"<line x1='{X(x)}' y1='{Top}' x2='{X(x)}' y2='{Height - Bottom}' stroke='#EFE7D6'/>");
            Write(svg, $"<text x='{X(x)}' y='{Height - Bottom + 18}' text-anchor='middle'>{x:#,0.##}</text>");
        }
        // Powers of ten up to the highest value: 5000 gives 1, 10, 100 and 1000.
        var marks = IsLogarithmic
            ? Enumerable.Range(0, (int)Math.Log10(HighestY) + 1).Select(digits => Math.Pow(10, digits))
            : GetMarks(HighestY);
        foreach (double y in marks)
        {
            Write(svg, $"<line x1='{Left}' y1='{Y(y)}' x2='{Width - Right}' y2='{Y(y)}' stroke='#EFE7D6'/>");
            Write(svg, $"<text x='{Left - 8}' y='{Y(y) + 4}' text-anchor='end'>{y:#,0.##}</text>");
        }
        if (Limit is double limit)
            Write(svg, $"<line x1='{Left}' y1='{Y(limit)}' x2='{Width - Right}' y2='{Y(limit)}' stroke='#C9374A' stroke-dasharray='6 5'/>");
    }

    private void Draw(StringBuilder svg, Series series)
    {
        if (series.IsLine)
        {
            // A comma parts x from y, so a decimal comma would break the pairs. The path enters
            // the next line as finished text and must be made invariant here.
            string path = string.Join(' ', series.Points.Select(point => Invariant($"{X(point.X):0.#},{Y(point.Y):0.#}")));
            Write(svg, $"<polyline points='{path}' fill='none' stroke='{series.Color}' stroke-width='2'/>");
        }
        else
        {
            foreach ((double x, double y) in series.Points)
                Write(svg, $"<circle cx='{X(x):0.#}' cy='{Y(y):0.#}' r='3' fill='{series.Color}'/>");
        }
        // Where the last label ends. For points at pixels 100 and 110 the first label starts at
        // 105 and fills up to 121, so the second, at 115, is left out. This relies on points that
        // run from left to right.
        double occupied = 0;
        for (int i = 0; i < series.Labels?.Count; i++)
        {
            double x = Math.Min(X(series.Points[i].X) + 5, Width - Right);
            if (x < occupied)
                continue;
            occupied = x + LabelWidth;
            Write(svg, $"<text x='{x:0.#}' y='{Y(series.Points[i].Y) + 14:0.#}' font-size='11' fill='{series.Color}'>{series.Labels[i]}</text>");
        }
    }

    /// <summary>
    /// The area is 676 wide, so half the highest value lands at 64 + 338 = 402.
    /// </summary>
    private double X(double value) => Left + value / HighestX * (Width - Left - Right);

    private double Y(double value)
    {
        // Values below 1 are raised to 1, whose logarithm is 0, and lie on the bottom line. With a
        // highest value of 10000, 100 gets 2/4 of the height.
        double share = IsLogarithmic ? Math.Log10(Math.Max(value, 1)) / Math.Log10(HighestY) : value / HighestY;
        // SVG counts y downwards, so the share is taken off the bottom line: half gives 332 - 142
        // = 190.
        return Height - Bottom - share * (Height - Top - Bottom);
    }

    /// <summary>Four to ten round numbers from 0 on.</summary>
    private static IEnumerable<double> GetMarks(double highest)
    {
        double power = Math.Pow(10, Math.Floor(Math.Log10(highest)));
        // For 150 the power is 100 and the step 20, for 730 the step is 100. Both give eight
        // marks.
        double step = (highest / power) switch { < 2 => 0.2, < 5 => 0.5, _ => 1 } * power;
        // The small extra keeps the top mark when the summed steps overshoot by rounding.
        for (double mark = 0; mark <= highest * 1.0001; mark += step)
            yield return mark;
    }

    /// <summary>
    /// The FormattableString keeps its numbers unformatted until the invariant culture is applied,
    /// whatever the machine's own culture is.
    /// </summary>
    private static void Write(StringBuilder svg, FormattableString line) => svg.AppendLine(Invariant(line));

    private static string Invariant(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);

    private sealed record Series(string Color, (double X, double Y)[] Points, bool IsLine, IReadOnlyList<string>? Labels);
}
