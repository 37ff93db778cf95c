/*
 * Renders a finished SVG at a fixed width and judges it by its pixels: whether it is cut at the
 * edge, how well its shut eyes show, and which bright lines have nothing behind them. The contrast
 * and line checks render the figure several times, with single elements hidden or thickened by
 * Only, and compare the same pixel across those pictures. The loaded tree is shared by all checks
 * and must stay unchanged, so each variant is made on a copy.
 */
using System.Xml.Linq;
using Engine.Graphics;
using SkiaSharp;

namespace Draw;

/// <summary>Looks at a finished figure as a player would: by its pixels.</summary>
internal sealed class FigureCheck(string file)
{
    public const double LeastContrast = 2;

    /// <summary>
    /// The limits in pixels, such as the 20 rows in IsCut, hold for this width and have to change
    /// along with it. The halo is added to the whole stroke width, so it reaches 5 units beyond
    /// either side of a line.
    /// </summary>
    private const float Width = 240, HaloOfLine = 10;
    private const byte Seen = 128;
    private const double LightLine = 0.35, LooseShare = 0.4;

    private readonly XElement _root = XElement.Load(file);

    public bool IsCut(bool isBust)
    {
        using var picture = Render(_root);
        int right = picture.Width - 1, bottom = picture.Height - 1;
        bool IsSeen(int x, int y) => picture.GetPixel(x, y).Alpha > Seen;
        // A bust may run out through the bottom, so its last row is left out, and so are the
        // lowest rows at both sides, where the shoulders may leave the picture.
        return Enumerable.Range(0, picture.Width).Any(x => IsSeen(x, 0) || !isBust && IsSeen(x, bottom))
            || Enumerable.Range(0, isBust ? bottom - 20 : bottom).Any(y => IsSeen(0, y) || IsSeen(right, y));
    }

    /// <summary>
    /// How the fainter shut eye stands out against what lies right beside it. Null for a figure that never shuts its
    /// eyes.
    /// </summary>
    public double? FindContrastOfShutEyes()
    {
        var shut = new XElement(_root);
        // A null takes the attribute away and so shows the hidden group, while the open eyes go,
        // as they would otherwise count as the surroundings of the line.
        foreach (var group in shut.Descendants().Where(element => Id(element) is "eyes" or "eyes-late" or "eyes-shut"))
            group.SetAttributeValue("display", Id(group) == "eyes-shut" ? null : "none");
        XElement[] lines = [.. shut.Descendants().Where(element => IsStroke(element) && element.Ancestors().Any(group => Id(group) == "eyes-shut"))];
        if (lines.Length == 0)
            return null;
        using var face = Render(shut);
        // Lines are told apart by reference, so they must come from the very tree that is handed
        // on, here the changed copy and not the root.
        return lines.Min(line => FindContrast(shut, line, face));
    }

    private double FindContrast(XElement figure, XElement line, SKBitmap face)
    {
        using var alone = Render(Only(figure, element => element == line));
        using var around = Render(Only(figure, element => element == line, HaloOfLine));
        List<double> ofLine = [], ofFace = [];
        foreach ((int x, int y) in Places(face))
        {
            // Only pixels that the line covers almost wholly count as ink, and only those it
            // doesn't touch count as surroundings. The soft rim in between is a mix of both and
            // would blur the result.
            byte cover = alone.GetPixel(x, y).Alpha;
            if (cover > 250)
                ofLine.Add(Brightness(face.GetPixel(x, y)));
            else if (cover == 0 && around.GetPixel(x, y).Alpha > Seen)
                ofFace.Add(Brightness(face.GetPixel(x, y)));
        }
        // A ratio of 1 means no contrast at all, so a line that can't be measured counts as
        // invisible, below LeastContrast.
        if (ofLine.Count == 0 || ofFace.Count == 0)
            return 1;
        double ink = ofLine.Average(), skin = ofFace.Average();
        // The ratio is the usual one for legibility: brightnesses of 0.65 and 0.02 give 0.70 /
        // 0.07 = 10. The order of the two doesn't matter.
        return (Math.Max(ink, skin) + 0.05) / (Math.Min(ink, skin) + 0.05);
    }

    /// <summary>Steam, strings and sparks that have the land right behind them.</summary>
    public IEnumerable<string> FindPaleLines()
    {
        foreach (var line in _root.Descendants().Where(element => IsStroke(element) && IsShown(element)))
        {
            if (!SKColor.TryParse((string?)line.Attribute("stroke"), out var color) || Brightness(color) < LightLine)
                continue;
            using var alone = Render(Only(_root, element => element == line));
            // The shadow is left out, since it would otherwise pass for something solid behind the
            // line.
            using var others = Render(Only(_root, element => element != line && Id(element) != "shadow"));
            int[] places = [.. Places(alone).Where(place => alone.GetPixel(place.X, place.Y).Alpha > Seen / 2).Select(place => (int)others.GetPixel(place.X, place.Y).Alpha)];
            // With 100 pixels in the line, 41 over nothing solid are reported and 40 are not.
            if (places.Length > 0 && places.Count(alpha => alpha < Seen) > places.Length * LooseShare)
                yield return $"{line.Attribute("stroke")!.Value} {line.Attribute("d")?.Value.Split('c', 'l')[0]}";
        }
    }

    /// <param name="wider">By how much the lines are thickened.</param>
    private static XElement Only(XElement root, Func<XElement, bool> isKept, float wider = 0)
    {
        // The copy lists its elements in the same order as the root, so one index finds both. The
        // question goes to the element of the root, which is the one that callers compare with.
        XElement[] all = [.. root.Descendants()], copies;
        var copy = new XElement(root);
        copies = [.. copy.Descendants()];
        for (int i = 0; i < all.Length; i++)
        {
            // Groups are passed over, since hiding one would hide the kept element within it.
            if (all[i].HasElements || all[i].Name.LocalName is "title" or "desc")
                continue;
            if (!isKept(all[i]))
                copies[i].SetAttributeValue("display", "none");
            else if (wider > 0)
                copies[i].SetAttributeValue("stroke-width", ((float?)all[i].Attribute("stroke-width") ?? 1) + wider);
        }
        return copy;
    }

    private SKBitmap Render(XElement root)
    {
        using var image = Drawing.Parse(Path.GetFileName(file), root.ToString()).ToImage(Width);
        return SKBitmap.FromImage(image);
    }

    private static IEnumerable<(int X, int Y)> Places(SKBitmap picture) =>
        from y in Enumerable.Range(0, picture.Height) from x in Enumerable.Range(0, picture.Width) select (x, y);

    private static bool IsStroke(XElement element) => (string?)element.Attribute("fill") == "none";
    private static bool IsShown(XElement element) => element.AncestorsAndSelf().All(each => (string?)each.Attribute("display") != "none");
    private static string? Id(XElement element) => (string?)element.Attribute("id");

    /// <summary>
    /// Relative luminance, from 0 for black to 1 for white. The parts are made linear first,
    /// because sRGB values don't grow evenly with light.
    /// </summary>
    private static double Brightness(SKColor color)
    {
        return 0.2126 * Linear(color.Red) + 0.7152 * Linear(color.Green) + 0.0722 * Linear(color.Blue);

        static double Linear(byte part) => part <= 10 ? part / 255.0 / 12.92 : Math.Pow((part / 255.0 + 0.055) / 1.055, 2.4);
    }
}
