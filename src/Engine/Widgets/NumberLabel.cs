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
public sealed class NumberLabel(LetterAtlas letters) : Graphic
{
    private readonly char[] _text = new char[32];
    private int _length;

    public ReadOnlySpan<char> Text => _text.AsSpan(0, _length);

    /// <summary>Where the text stands in a wider box.</summary>
    public TextAlign Align { get; set; } = TextAlign.Center;

    public void SetText(ReadOnlySpan<char> text)
    {
        if (text.SequenceEqual(Text)) return;
        _length = Math.Min(text.Length, _text.Length);
        text[.._length].CopyTo(_text);
        SizeChanged();
    }

    /// <summary>Writes a number without making a string of it.</summary>
    public void SetNumber<T>(T number, ReadOnlySpan<char> format = default) where T : ISpanFormattable
    {
        Span<char> text = stackalloc char[32];
        if (number.TryFormat(text, out int length, format, CultureInfo.InvariantCulture)) SetText(text[..length]);
    }

    protected internal override Vector2 GetNaturalSize(float availableWidth) => new(letters.WidthOf(Text), letters.Height);

    protected internal override void Draw(Painter painter, SKRect area)
    {
        float width = letters.WidthOf(Text);
        float x = Align switch
        {
            TextAlign.Left or TextAlign.Start => area.Left + width / 2,
            TextAlign.Right or TextAlign.End => area.Right - width / 2,
            _ => area.MidX,
        };
        painter.Write(letters, Text, x, area.MidY, ShownColor.Alpha);
    }
}
