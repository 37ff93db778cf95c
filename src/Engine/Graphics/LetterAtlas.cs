using Engine.Typography;
using SkiaSharp;

namespace Engine.Graphics;

/// <summary>Outlined letters drawn once into a picture: numbers that fly, grow and fade cost no text work.</summary>
public sealed class LetterAtlas
{
    private const char First = ' ', Last = '~';
    private const int RowWidth = 1024;

    private readonly SKRect[] _parts = new SKRect[Last - First + 1];
    private readonly float[] _advances = new float[Last - First + 1];
    private readonly float _density;
    private readonly float _reach;
    private readonly SpriteBatch _batch;

    /// <param name="capacity">Letters in a frame.</param>
    /// <param name="density">How finely the letters are drawn: the largest scale that they will be shown at.</param>
    public LetterAtlas(TextStyle style, Ink ink, int capacity, float density = 2)
    {
        _density = density;
        Capacity = capacity;
        _reach = MathF.Ceiling(ink.OutlineWidth + Math.Max(Math.Abs(ink.ShadowOffset.X), Math.Abs(ink.ShadowOffset.Y))) + 1;
        var letters = Enumerable.Range(First, _parts.Length).Select(c => TextBlock.Get(((char)c).ToString(), style with { ReadsTags = false })).ToArray();
        Height = letters[1].Height;
        float blank = TextBlock.Get("x x", style).Width - TextBlock.Get("xx", style).Width;
        int rowHeight = (int)MathF.Ceiling((Height + 2 * _reach) * density);
        int x = 0, y = 0;
        for (int i = 0; i < letters.Length; i++)
        {
            _advances[i] = i == 0 ? blank : letters[i].Width;
            int width = (int)MathF.Ceiling((letters[i].Width + 2 * _reach) * density);
            if (x + width > RowWidth) (x, y) = (0, y + rowHeight);
            _parts[i] = SKRect.Create(x, y, width, rowHeight);
            x += width;
        }
        using var surface = SKSurface.Create(new SKImageInfo(RowWidth, y + rowHeight));
        surface.Canvas.Scale(density);
        for (int i = 0; i < letters.Length; i++) letters[i].Draw(surface.Canvas, _parts[i].Left / density + _reach, _parts[i].Top / density + _reach, ink);
        _batch = new(surface.Snapshot(), capacity);
    }

    /// <summary>Letters that one <see cref="Draw"/> can take.</summary>
    public int Capacity { get; }

    /// <summary>Whether every letter is in the atlas; other texts need a <see cref="TextBlock"/>.</summary>
    public static bool CanWrite(ReadOnlySpan<char> text) => !text.ContainsAnyExceptInRange(First, Last);

    /// <summary>Height of a line in canvas pixels.</summary>
    public float Height { get; }

    public float WidthOf(ReadOnlySpan<char> text)
    {
        float width = 0;
        foreach (char c in text) width += _advances[c - First];
        return width;
    }

    /// <param name="x">Middle of the text.</param>
    /// <param name="y">Middle of the text, in the canvas' own direction (y down).</param>
    public void Add(ReadOnlySpan<char> text, float x, float y, float scale = 1, float alpha = 1)
    {
        float left = x - WidthOf(text) / 2 * scale;
        var tint = SKColors.White.WithAlpha((byte)(alpha * 255));
        foreach (char c in text)
        {
            if (c != ' ') _batch.Add(_parts[c - First], left - _reach * scale, y - (Height / 2 + _reach) * scale, scale / _density, 0, tint, default);
            left += _advances[c - First] * scale;
        }
    }

    /// <summary>Draws all texts that were added since the last call, at once.</summary>
    public void Draw(SKCanvas canvas) => _batch.Draw(canvas);
}
