using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Engine.Graphics;

/// <summary>
/// A vector drawing whose groups and colours can be changed before it is turned into pictures.
/// Turning takes milliseconds: do it in the background and keep the result. Safe to use from any thread.
/// </summary>
public sealed class Drawing
{
    private readonly XElement _root;

    private Drawing(string name, XElement root)
    {
        Name = name;
        _root = root;
        string box = (string?)root.Attribute("viewBox") ?? throw new InvalidDataException($"The drawing \"{name}\" has no view box.");
        float[] numbers = DrawingPainter.Numbers(box);
        (Width, Height) = (numbers[2], numbers[3]);
    }

    public static Drawing Parse(string name, string svg) => new(name, XElement.Parse(svg));
    public static Drawing Load(string path) => Parse(Path.GetFileNameWithoutExtension(path), File.ReadAllText(path));

    public string Name { get; }

    /// <summary>Size of the view box.</summary>
    public float Width { get; }
    public float Height { get; }

    public bool Has(string group) => FindGroup(_root, group) != null;

    /// <summary>A copy with some groups shown, some hidden, and colours (#RRGGBB) exchanged.</summary>
    public Drawing With(IEnumerable<string>? shown = null, IEnumerable<string>? hidden = null, IReadOnlyDictionary<string, string>? colors = null)
    {
        var copy = new XElement(_root);
        foreach (string id in shown ?? [])
            Group(id).SetAttributeValue("display", null);
        foreach (string id in hidden ?? [])
            Group(id).SetAttributeValue("display", "none");
        if (colors != null)
        {
            foreach (var attribute in copy.DescendantsAndSelf().Attributes())
            {
                var match = colors.FirstOrDefault(c => c.Key.Equals(attribute.Value, StringComparison.OrdinalIgnoreCase));
                if (match.Key != null)
                    attribute.Value = match.Value;
            }
        }
        return new(Name, copy);

        XElement Group(string id) => FindGroup(copy, id) ?? throw new KeyNotFoundException($"The drawing \"{Name}\" has no group \"{id}\".");
    }

    /// <summary>A copy as if seen in coloured light: white takes on its colour, black stays.</summary>
    public Drawing Dyed(SKColor light)
    {
        var colors = _root.Descendants().Attributes().Select(attribute => attribute.Value).Where(value => value.StartsWith('#')).Distinct();
        return With(colors: colors.ToDictionary(color => color, color => Dye(SKColor.Parse(color))));

        string Dye(SKColor color) => $"#{color.Red * light.Red / 255:X2}{color.Green * light.Green / 255:X2}{color.Blue * light.Blue / 255:X2}";
    }

    /// <summary>A copy as if seen in the dark: a shape in one colour, in which only the bright colours of one group gleam.</summary>
    public Drawing InTheDark(SKColor dark, string gleaming)
    {
        var copy = new XElement(_root);
        // Green makes most of a colour's brightness.
        var bright = FindGroup(copy, gleaming)?.Descendants().Attributes()
            .Where(attribute => SKColor.TryParse(attribute.Value, out var color) && color.Green >= 0xE0) ?? [];
        foreach (var color in copy.Descendants().Attributes().Where(attribute => attribute.Value.StartsWith('#')).Except(bright))
            color.Value = $"#{dark.Red:X2}{dark.Green:X2}{dark.Blue:X2}";
        return new(Name, copy);
    }

    /// <summary>A copy with another drawing on top, such as a badge.</summary>
    public Drawing Under(Drawing other) => new(Name, new(_root.Name, _root.Attributes(), _root.Elements(), other._root.Elements()));

    /// <summary>A copy that holds another drawing somewhere, smaller and turned.</summary>
    /// <param name="middle">Where the middle of the other drawing comes to lie.</param>
    /// <param name="width">How wide the other drawing becomes, in units of this one's view box.</param>
    public Drawing With(Drawing other, SKPoint middle, float width, float degrees = 0)
    {
        string place = string.Create(CultureInfo.InvariantCulture,
            $"translate({middle.X} {middle.Y}) rotate({degrees}) scale({width / other.Width}) translate({-other.Width / 2} {-other.Height / 2})");
        return new(Name, new(_root.Name, _root.Attributes(), _root.Elements(),
            new XElement(_root.Name.Namespace + "g", new XAttribute("transform", place), other._root.Elements())));
    }

    /// <param name="width">Size on the canvas; the height follows.</param>
    /// <param name="density">Real pixels to a canvas pixel.</param>
    public SKImage ToImage(float width, float density = 1)
    {
        using var bitmap = Render(_root, width / Width * density);
        return Pixels.ToImage(bitmap);
    }

    /// <param name="density">Real pixels to a unit of the view box.</param>
    public Figure ToFigure(float density = 1) => new(Name, Width, Height, new FigureCutter(Name, _root, element => Render(element, density), density).Cut());

    private static XElement? FindGroup(XElement root, string id) => root.Descendants().FirstOrDefault(e => (string?)e.Attribute("id") == id);

    private SKBitmap Render(XElement svg, float scale)
    {
        var bitmap = new SKBitmap(new SKImageInfo((int)MathF.Ceiling(Width * scale), (int)MathF.Ceiling(Height * scale)));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Scale(scale);
        using var painter = new DrawingPainter(Name, canvas);
        painter.Draw(svg);
        return bitmap;
    }
}
