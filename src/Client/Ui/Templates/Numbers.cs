using Engine.Graphics;
using Engine.Typography;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Ui;

/// <summary>Labels for numbers that change all the time: a new number costs no text work.</summary>
public static class Numbers
{
    private const int LettersInAFrame = 512;

    private static readonly Dictionary<(float, SKColor, float), LetterAtlas> _atlases = [];

    public static NumberLabel Body(TextAlign align = TextAlign.Right) => new(Letters(Theme.BodySize, Theme.Text)) { Align = align };

    public static NumberLabel Display(TextAlign align = TextAlign.Left) => new(Letters(Theme.DisplaySize, Theme.TextGold)) { Align = align };

    /// <summary>For the play field and for bars.</summary>
    public static NumberLabel Outlined(float size = Theme.BodySize, TextAlign align = TextAlign.Center) =>
        new(Letters(size, SKColors.White, outline: size >= Theme.TitleSize ? 2.5f : 1.5f)) { Align = align };

    /// <summary>Letters of a size and colour, drawn when they are first asked for.</summary>
    public static LetterAtlas Letters(float size, SKColor color, float outline = 0)
    {
        if (_atlases.TryGetValue((size, color, outline), out var letters)) return letters;
        var ink = new Ink(color) { Outline = Theme.Ink, OutlineWidth = outline };
        return _atlases[(size, color, outline)] = new LetterAtlas(Theme.Body with { Size = size }, ink, LettersInAFrame);
    }
}
