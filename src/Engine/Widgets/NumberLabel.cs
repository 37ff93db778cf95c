using System.Globalization;
using System.Numerics;
using Engine.Graphics;
using Engine.Typography;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>
/// A short plain text that changes all the time, such as a counter or a flying number. Its letters come ready-made from
/// a picture, so a change costs no text work and makes no garbage. For the letters on an English keyboard only.
/// </summary>
public sealed class NumberLabel : Graphic
{
    private const int Capacity = 512;

    /// <summary>One picture of letters for all labels that look the same. Each thread has its own, as drawing fills them.</summary>
    [ThreadStatic]
    private static Dictionary<(TextStyle, Ink), (float Density, LetterAtlas Letters)>? s_atlases;

    private readonly (TextStyle Style, Ink Ink)? _looks;
    private LetterAtlas? _letters;
    private float _density;
    private readonly char[] _text = new char[32];
    private int _length;

    /// <summary>Labels with the same looks share their letters.</summary>
    public NumberLabel(TextStyle style, Ink ink) => _looks = (style, ink);

    /// <summary>With letters of the caller's own.</summary>
    public NumberLabel(LetterAtlas letters) => _letters = letters;

    public ReadOnlySpan<char> Text => _text.AsSpan(0, _length);

    /// <summary>Where the text stands in a wider box.</summary>
    public TextAlign Align { get; set; } = TextAlign.Center;

    public void SetText(ReadOnlySpan<char> text)
    {
        if (text.SequenceEqual(Text))
            return;
        _length = Math.Min(text.Length, _text.Length);
        text[.._length].CopyTo(_text);
        SizeChanged();
    }

    /// <summary>Writes a number without making a string of it.</summary>
    public void SetNumber<T>(T number, ReadOnlySpan<char> format = default) where T : ISpanFormattable
    {
        Span<char> text = stackalloc char[32];
        if (number.TryFormat(text, out int length, format, CultureInfo.InvariantCulture))
            SetText(text[..length]);
    }

    private LetterAtlas Letters
    {
        get
        {
            if (_letters != null && (_looks == null || _density == Rasters.Density))
                return _letters;
            _density = Rasters.Density;
            s_atlases ??= [];
            var (style, ink) = _looks!.Value;
            if (!s_atlases.TryGetValue((style, ink), out var known) || known.Density != _density)
            {
                // Finer than the screen at rest, since flying numbers grow.
                s_atlases[(style, ink)] = known = (_density, new LetterAtlas(style, ink, Capacity, _density * 1.5f));
            }
            return _letters = known.Letters;
        }
    }

    protected internal override Vector2 GetNaturalSize(float availableWidth) => new(Letters.WidthOf(Text), Letters.Height);

    /// <summary>Where the letters stand, in the units of the box from its top left corner.</summary>
    public SKRect TextArea => AreaIn(SKRect.Create(Object.Box.Width, Object.Box.Height));

    protected internal override void Draw(Painter painter, SKRect area) => painter.Write(Letters, Text, AreaIn(area).MidX, area.MidY, ShownColor.Alpha);

    private SKRect AreaIn(SKRect box)
    {
        float width = Letters.WidthOf(Text);
        float left = Align switch
        {
            TextAlign.Left or TextAlign.Start => box.Left,
            TextAlign.Right or TextAlign.End => box.Right - width,
            _ => box.MidX - width / 2,
        };
        return SKRect.Create(left, box.MidY - Letters.Height / 2, width, Letters.Height);
    }
}
