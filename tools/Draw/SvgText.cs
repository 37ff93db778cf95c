using System.Globalization;
using System.Security;
using System.Text;
using SkiaSharp;

namespace Draw;

/// <summary>Writes the part of SVG that the game draws.</summary>
internal sealed class SvgText
{
    public const string Ink = "#3B2347";

    private readonly StringBuilder _text = new();
    private readonly HashSet<string> _groups = [];
    private int _depth = 1;

    /// <summary>The colour of the outlines. Scenes have a calmer one than figures.</summary>
    public string InkColor { get; set; } = Ink;

    /// <param name="pivot">The point that the group turns about, as "80 60"; by default what lies nearest to the body.</param>
    public void Begin(string group, bool isHidden = false, string pivot = "")
    {
        // A second pair of eyes moves with the body.
        string id = _groups.Add(group) ? $" id=\"{group}\"" : "";
        Write($"<g{id}{(pivot == "" ? "" : $" data-pivot=\"{pivot}\"")}{(isHidden ? " display=\"none\"" : "")}>");
        _depth++;
    }

    public void End()
    {
        _depth--;
        Write("</g>");
    }

    /// <summary>Takes over a picture up to the end of a group, which stays open for more, and returns the rest.</summary>
    public string Copy(string file, string group)
    {
        string picture = File.ReadAllText(file);
        int about = picture.LastIndexOf("</title>", StringComparison.Ordinal), story = picture.IndexOf("</desc>", StringComparison.Ordinal);
        int start = picture.IndexOf('\n', Math.Max(about, story)) + 1;
        int begin = picture.IndexOf($"<g id=\"{group}\"", StringComparison.Ordinal);
        int end = begin < 0 ? -1 : picture.IndexOf("\n  </g>\n", begin, StringComparison.Ordinal);
        if (end < 0)
            throw new FormatException($"{file} has no group \"{group}\".");
        _text.Append(picture, start, end + 1 - start);
        _depth++;
        return picture[(end + "\n  </g>\n".Length)..picture.LastIndexOf("</svg>", StringComparison.Ordinal)];
    }

    public void Add(string elements) => _text.Append(elements);

    public void Path(string outline, string fill, float ink = 0, float opacity = 1)
    {
        if (outline != "")
            Write($"<path d=\"{outline}\" fill=\"{fill}\"{Stroke(ink)}{Opacity(opacity)}/>");
    }

    public void Line(string path, string color, float width, float opacity = 1) =>
        Write($"<path d=\"{path}\" fill=\"none\"{Stroke(width, color)}{Opacity(opacity)}/>");

    public void Oval(SKPoint center, float halfWidth, float halfHeight, string fill, float ink = 0, float opacity = 1, string id = "")
    {
        string radius = Number(halfWidth) == Number(halfHeight) ? $"r=\"{Number(halfWidth)}\"" : $"rx=\"{Number(halfWidth)}\" ry=\"{Number(halfHeight)}\"";
        string name = id == "" ? "" : $" id=\"{id}\"";
        Write($"<{(radius[1] == '=' ? "circle" : "ellipse")}{name} cx=\"{Number(center.X)}\" cy=\"{Number(center.Y)}\" {radius} fill=\"{fill}\"{Stroke(ink)}{Opacity(opacity)}/>");
    }

    /// <param name="title">What is drawn.</param>
    /// <param name="story">One playful sentence about the picture.</param>
    public string Finish(float width, float height, string title, string story)
    {
        string about = story == "" ? "" : $"  <desc>{SecurityElement.Escape(story).Replace("&apos;", "'")}</desc>\n";
        return $"""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 {Number(width)} {Number(height)}" stroke-linejoin="round" stroke-linecap="round">
              <title>{SecurityElement.Escape(title).Replace("&apos;", "'")}</title>
            {about}{_text}</svg>

            """;
    }

    private string Stroke(float width, string? color = null) => width == 0 ? "" : $" stroke=\"{color ?? InkColor}\" stroke-width=\"{Number(width)}\"";
    private static string Opacity(float opacity) => opacity >= 1 ? "" : $" opacity=\"{Math.Round(opacity, 2).ToString(CultureInfo.InvariantCulture)}\"";
    private static string Number(float number) => (Math.Round(number, 1) + 0.0).ToString(CultureInfo.InvariantCulture);

    private void Write(string element) => _text.Append(' ', _depth * 2).Append(element).Append('\n');
}
