using Engine.Typography;
using SkiaSharp;

namespace Engine.Graphics;

/// <summary>Outlined letters drawn once into a picture: numbers that fly, grow and fade cost no text work.</summary>
public sealed class LetterAtlas
{
    private const char First = ' ', Last = '~';
    private const int RowWidth = 1024;

    private readonly SKRect[] _parts = new SKRect[Last - First + 1];
    private readonly SKPoint[] _offsets = new SKPoint[Last - First + 1];
    private readonly float[] _advances = new float[Last - First + 1];
    private readonly float _density;
    private readonly SpriteBatch _batch;

    /// <param name="capacity">Letters in a frame.</param>
    /// <param name="density">How finely the letters are drawn: the largest scale that they will be shown at.</param>
    public LetterAtlas(TextStyle style, Ink ink, int capacity, float density = 2)
    {
        _density = density;
        Capacity = capacity;
        float reach = MathF.Ceiling(ink.OutlineWidth) + 1;
        var letters = Enumerable.Range(First, _parts.Length).Select(c => TextBlock.Get(((char)c).ToString(), style with { ReadsTags = false })).ToArray();
        Height = letters[1].Height;
        float blank = TextBlock.Get("x x", style).Width - TextBlock.Get("xx", style).Width;
        int rowHeight = (int)MathF.Ceiling((Height + 2 * reach) * density);
        int x = 0, y = 0;
        var cells = new SKRectI[letters.Length];
        for (int i = 0; i < letters.Length; i++)
        {
            _advances[i] = i == 0 ? blank : letters[i].Width;
            int width = (int)MathF.Ceiling((letters[i].Width + 2 * reach) * density);
            if (x + width > RowWidth)
                (x, y) = (0, y + rowHeight);
            cells[i] = SKRectI.Create(x, y, width, rowHeight);
            x += width;
        }
        using var bitmap = new SKBitmap(RowWidth, y + rowHeight);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Scale(density);
        for (int i = 0; i < letters.Length; i++)
        {
            letters[i].Draw(canvas, cells[i].Left / density + reach, cells[i].Top / density + reach, ink);
            // A digit fills half of its line. What is empty need not be drawn.
            var ground = Pixels.Visible(bitmap, cells[i]);
            _parts[i] = ground;
            _offsets[i] = new((ground.Left - cells[i].Left) / density - reach, (ground.Top - cells[i].Top) / density - reach - Height / 2);
        }
        _batch = new(SKImage.FromBitmap(bitmap), capacity);
    }

    /// <summary>Letters that one <see cref="Draw"/> can take.</summary>
    public int Capacity { get; }

    /// <summary>Height of a line in canvas pixels.</summary>
    public float Height { get; }

    public float WidthOf(ReadOnlySpan<char> text)
    {
        float width = 0;
        foreach (char c in text)
            width += _advances[c - First];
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
            var offset = _offsets[c - First];
            if (c != ' ')
                _batch.Add(_parts[c - First], left + offset.X * scale, y + offset.Y * scale, scale / _density, 0, tint, default);
            left += _advances[c - First] * scale;
        }
    }

    /// <summary>Draws all texts that were added since the last call, at once.</summary>
    public void Draw(SKCanvas canvas) => _batch.Draw(canvas);
}
