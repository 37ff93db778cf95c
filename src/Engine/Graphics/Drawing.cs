namespace Engine.Graphics;

/// <summary>
/// A vector drawing whose groups and colours can be changed before it is turned into pictures.
/// Turning takes milliseconds: do it in the background and keep the result. Safe to use from any thread.
/// </summary>
public sealed class Drawing
{
    public static Drawing Parse(string name, string svg) => throw new NotImplementedException();
    public static Drawing Load(string path) => Parse(Path.GetFileNameWithoutExtension(path), File.ReadAllText(path));

    public string Name => throw new NotImplementedException();

    /// <summary>Size of the view box.</summary>
    public float Width => throw new NotImplementedException();
    public float Height => throw new NotImplementedException();

    /// <summary>A copy with some groups shown, some hidden, and colours (#RRGGBB) exchanged.</summary>
    public Drawing With(IEnumerable<string>? shown = null, IEnumerable<string>? hidden = null, IReadOnlyDictionary<string, string>? colors = null) =>
        throw new NotImplementedException();

    /// <param name="width">Size on the canvas; the height follows.</param>
    /// <param name="density">Real pixels to a canvas pixel.</param>
    public Picture ToPicture(float width, float density = 1) => throw new NotImplementedException();

    /// <param name="density">Real pixels to a unit of the view box.</param>
    public Figure ToFigure(float density = 1) => throw new NotImplementedException();
}
