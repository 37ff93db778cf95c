using SkiaSharp;

namespace Engine.Graphics;

/// <summary>A picture ready to draw, with the size it is meant to have on the canvas, however finely it was rendered.</summary>
public sealed class Picture(string name, SKImage image, float width, float height) : IDisposable
{
    public string Name { get; } = name;
    public SKImage Image { get; } = image;

    /// <summary>Size in canvas pixels; a hundred of them are one world unit.</summary>
    public float Width { get; } = width;
    public float Height { get; } = height;

    /// <summary>The point that is placed at an object's position: 0, 0 is the bottom left, 1, 1 the top right.</summary>
    public (float X, float Y) Pivot { get; init; } = (0.5f, 0.5f);

    /// <summary>Edges that keep their size when the picture is stretched (left, top, right, bottom), in canvas pixels.</summary>
    public (float Left, float Top, float Right, float Bottom) Border { get; init; }

    /// <summary>Reads a PNG, JPEG or WebP file completely, so that the first frame that shows it does no work for it.</summary>
    /// <param name="density">Pixels of the file to a canvas pixel.</param>
    public static Picture Decode(string name, byte[] file, float density = 1)
    {
        using var bitmap = SKBitmap.Decode(file) ?? throw new InvalidDataException($"\"{name}\" is no picture that can be read.");
        return new(name, SKImage.FromBitmap(bitmap), bitmap.Width / density, bitmap.Height / density);
    }

    public void Dispose() => Image.Dispose();
}
