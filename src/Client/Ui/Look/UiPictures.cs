using System.Text.Json;
using Engine.Graphics;

namespace Client.Ui;

/// <summary>The signs and frames of <c>content/Art/Ui</c>. Each is loaded when it is first asked for, and kept.</summary>
public static class UiPictures
{
    private static readonly string _folder = Path.Combine(AppContext.BaseDirectory, "content", "Art", "Ui");
    private static readonly Dictionary<string, Drawing> _drawings = [];
    private static readonly Dictionary<(string, float), Picture> _signs = [];
    private static readonly Dictionary<string, Picture> _frames = [];
    private static readonly Lazy<Dictionary<string, float[]>> _borders = new(ReadBorders);

    /// <param name="width">In canvas pixels; the height follows.</param>
    public static Picture Sign(string name, float width)
    {
        if (_signs.TryGetValue((name, width), out var known))
            return known;
        return _signs[(name, width)] = Begin(new Picture(Load(name), width));
    }

    /// <summary>A picture that stretches between its borders.</summary>
    public static Picture Frame(string name)
    {
        if (_frames.TryGetValue(name, out var known))
            return known;
        var drawing = Load(name);
        float[] border = _borders.Value[name];
        return _frames[name] = Begin(new Picture(drawing, drawing.Width) { Border = (border[0], border[1], border[2], border[3]) });
    }

    public static Drawing Load(string name)
    {
        if (!_drawings.TryGetValue(name, out var drawing))
            _drawings[name] = drawing = Drawing.Load(Path.Combine(_folder, name + ".svg"));
        return drawing;
    }

    /// <summary>Asking for the image starts its rendering, so that a button's other faces are ready before they are needed.</summary>
    private static Picture Begin(Picture picture)
    {
        _ = picture.Image;
        return picture;
    }

    private static Dictionary<string, float[]> ReadBorders() =>
        JsonSerializer.Deserialize<Dictionary<string, float[]>>(File.ReadAllBytes(Path.Combine(_folder, "frames.json")))!;
}
