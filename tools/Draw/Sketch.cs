using SkiaSharp;

namespace Draw;

/// <summary>Turns the lines of a sketch into a picture. docs/art.md tells how they are written.</summary>
/// <param name="content">The folder with the sketches and the art.</param>
internal sealed class Sketch(Palette palette, string content)
{
    private readonly SvgText _svg = new();
    private readonly Dictionary<string, string> _names = [];
    private (float Width, float Height) _size = (320, 320);
    private string _title = "", _story = "";
    private float _ink = 5;
    private bool _isInGroup;

    /// <summary>What follows the open group in a copied picture.</summary>
    private string _rest = "";

    private Shape? _shape;
    private Tone _lastTone;
    private bool _isTwice;
    private SKMatrix _placing = SKMatrix.Identity;
    private float? _partAxis;

    private float Axis => _partAxis ?? _size.Width / 2;

    public static string PictureOf(string file, string content) =>
        Path.Combine(content, "Art", Path.ChangeExtension(Path.GetRelativePath(Path.Combine(content, "Sketches"), file), ".svg"));

    public static string Draw(string file, string content)
    {
        var sketch = new Sketch(new Palette(Path.Combine(content, "Sketches", "colors.txt")), content);
        sketch.Read(file);
        sketch.FinishShape();
        sketch.FinishGroup();
        return sketch._svg.Finish(sketch._size.Width, sketch._size.Height, sketch._title, sketch._story);
    }

    private void Read(string file)
    {
        int number = 0;
        foreach (string line in File.ReadLines(file))
        {
            number++;
            try
            {
                if (line.Trim() is { Length: > 0 } text && text[0] != '#')
                    Follow(text);
            }
            catch (Exception fault) when (fault is FormatException { Data.Count: 0 } or FileNotFoundException)
            {
                throw new FormatException($"{file}({number},1): error SKETCH: {fault.Message}") { Data = { ["line"] = number } };
            }
        }
    }

    private void Follow(string line)
    {
        if (line[0] is '+' or '-' or '&' && line[1] == ' ')
        {
            Change(line[0], new Stroke(line[2..]));
            return;
        }
        FinishShape();
        string rest = line[(line.IndexOf(' ') + 1)..];
        if (line.StartsWith("title "))
            _title = rest;
        else if (line.StartsWith("story "))
            _story = rest;
        else
            Follow(new Stroke(line), rest);
    }

    private void Follow(Stroke stroke, string rest)
    {
        switch (stroke.Kind)
        {
            case "size":
                _size = (stroke.Number(0), stroke.Number(1, stroke.Number(0)));
                break;
            case "ink":
                _ink = stroke.Number(0);
                if (stroke.Name != "")
                    _svg.InkColor = Find(stroke.Name).Color;
                break;
            case "color":
                if (rest.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var name, var color, var shade])
                    throw new FormatException("write a name, a colour and its shade, as in \"color dusk #AABBCC #8899AA\".");
                palette.Add(name, color, shade);
                break;
            case "group":
                FinishGroup();
                _svg.Begin(stroke.Name, stroke.Has("hidden"), stroke.Option("pivot", "").Replace(',', ' '));
                _isInGroup = true;
                break;
            case "tilt":
                var pivot = stroke.Points.Count > 0 ? stroke.Point(0) : new SKPoint(_size.Width / 2, _size.Height / 2);
                float size = stroke.Option("size", 1f);
                _placing = SKMatrix.CreateRotationDegrees(stroke.Number(0), pivot.X, pivot.Y).PreConcat(SKMatrix.CreateScale(size, size, pivot.X, pivot.Y));
                break;
            case "shadow":
                _svg.Oval(new(stroke.Number(0), stroke.Number(2, 290)), stroke.Number(1), Math.Min(13, stroke.Number(1) * 0.12f), SvgText.Ink, 0, 0.18f, "shadow");
                break;
            case "copy":
                _rest = _svg.Copy(Path.Combine(content, "Art", stroke.Name + ".svg"), stroke.Option("into", "body"));
                _isInGroup = true;
                break;
            case "part":
                DrawPart(stroke);
                break;
            case "eyes":
                string lid = stroke.Option("lid", ""), line = stroke.Option("line", "");
                var lidTone = lid == "" ? new(_lastTone.Shade, _lastTone.Shade) : Find(lid);
                new Face(_svg).DrawEyes(stroke, Place, Size, lidTone, line == "" ? SvgText.Ink : Find(line).Color);
                break;
            case "mouth":
                new Face(_svg).DrawMouth(Place(stroke.Point(0)), stroke.Number(0) * Size, stroke.Name);
                break;
            case "cheeks":
                foreach (float side in (float[])[-1, 1])
                    new Face(_svg).DrawCheek(Place(stroke.Point(0) + new SKPoint(side * stroke.Number(0), 0)), stroke.Number(1, 13) * Size);
                break;
            case "line":
                DrawLine(stroke);
                break;
            default:
                Begin(stroke);
                break;
        }
    }

    private void Begin(Stroke stroke)
    {
        _lastTone = Find(stroke.Name);
        _isTwice = stroke.Has("both");
        bool isSpeck = stroke.Kind == "dots";
        _shape = new(Outlines.Build(stroke, Axis), _lastTone, stroke.Has("bare") || isSpeck ? 0 : stroke.Option("ink", _ink))
        {
            IsFlat = stroke.Has("flat") || isSpeck,
            IsGlossy = stroke.Has("gleam"),
            Opacity = stroke.Option("fade", 1f),
        };
    }

    /// <summary>Paints something on the shape before, joins it to it, or cuts it out.</summary>
    private void Change(char how, Stroke stroke)
    {
        if (_shape == null)
            throw new FormatException($"\"{how}\" needs a shape before it.");
        var path = Outlines.Build(stroke, Axis);
        if (stroke.Has("both"))
            path = path.And(path.Moved(Mirror));
        if (how == '+')
            _shape.Paint(path, Find(stroke.Name), stroke.Has("flat"));
        else
            _shape.Silhouette = how == '&' ? _shape.Silhouette.And(path) : _shape.Silhouette.Without(path);
    }

    private void FinishShape()
    {
        if (_isTwice)
            _shape?.Draw(_svg, _placing.PreConcat(Mirror));
        _shape?.Draw(_svg, _placing);
        _shape = null;
    }

    private void FinishGroup()
    {
        if (_isInGroup)
            _svg.End();
        _svg.Add(_rest);
        _rest = "";
    }

    private void DrawLine(Stroke stroke)
    {
        using var path = Curves.Through(stroke.Points, isClosed: false);
        foreach (var matrix in stroke.Has("both") ? (SKMatrix[])[_placing.PreConcat(Mirror), _placing] : [_placing])
        {
            using var placed = path.Moved(matrix);
            _svg.Line(placed.ToText(), stroke.Name is "" or "both" ? _svg.InkColor : Find(stroke.Name).Color, stroke.Number(0, 4), stroke.Option("fade", 1f));
        }
    }

    /// <summary>A shared part is a sketch around 0,0, with the colours a, b and c for others to choose.</summary>
    private void DrawPart(Stroke stroke)
    {
        var place = stroke.Point(0);
        float size = stroke.Number(0, 1), turn = stroke.Option("turn", 0);
        (var placing, float? axis) = (_placing, _partAxis);
        foreach ((string name, string color) in stroke.Options.Where(option => option.Key.Length == 1))
            _names[name] = color;
        _placing = _placing.PreConcat(SKMatrix.CreateTranslation(place.X, place.Y)).PreConcat(SKMatrix.CreateRotationDegrees(turn))
            .PreConcat(SKMatrix.CreateScale(stroke.Has("flip") ? -size : size, size));
        _partAxis = 0;
        Read(Path.Combine(content, "Sketches", "Parts", stroke.Name + ".sketch"));
        FinishShape();
        (_placing, _partAxis) = (placing, axis);
    }

    private Tone Find(string color) => palette[_names.GetValueOrDefault(color, color)];

    private SKMatrix Mirror => new(-1, 0, 2 * Axis, 0, 1, 0, 0, 0, 1);
    private SKPoint Place(SKPoint point) => _placing.MapPoint(point);
    private float Size => MathF.Sqrt(MathF.Abs(_placing.ScaleX * _placing.ScaleY - _placing.SkewX * _placing.SkewY));
}
