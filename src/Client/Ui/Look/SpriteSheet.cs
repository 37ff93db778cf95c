using Engine.Graphics;

namespace Client.Ui;

/// <summary>The drawings of a folder as pictures by name. A drawing is read when its picture is first asked for.</summary>
public sealed class SpriteSheet
{
    private readonly Dictionary<string, Lazy<Picture>> _sprites = [];

    /// <param name="width">In canvas pixels; <see cref="Picture.At"/> gives other sizes.</param>
    /// <param name="variants">More pictures of each drawing: an ending of the name, and what changes.</param>
    public SpriteSheet(string folder, float width, params ReadOnlySpan<(string Ending, Func<Drawing, Drawing> Change)> variants)
    {
        if (!Directory.Exists(folder))
            return;
        foreach (string path in Directory.EnumerateFiles(folder, "*.svg"))
        {
            string name = Path.GetFileNameWithoutExtension(path);
            var drawing = new Lazy<Drawing>(() => Drawing.Load(path));
            _sprites[name] = new(() => new Picture(drawing.Value, width));
            foreach (var (ending, change) in variants)
                _sprites[name + ending] = new(() => new Picture(change(drawing.Value), width));
        }
    }

    public static SpriteSheet Empty { get; } = new("", 0);

    /// <exception cref="KeyNotFoundException">There is no such picture.</exception>
    public Picture this[string name] =>
        Find(name) ?? throw new KeyNotFoundException($"There is no picture \"{name}\".");

    public Picture? Find(string name)
    {
        if (!_sprites.TryGetValue(name, out var sprite))
            return null;
        _ = sprite.Value.Image; // Begins to render it, which the first frame that shows it need not wait for then.
        return sprite.Value;
    }
}
