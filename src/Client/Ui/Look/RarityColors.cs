using SkiaSharp;

namespace Client.Ui;

/// <summary>
/// How rare a relic or a mercenary is, in colours that go with the rest of the interface. The rules have brighter ones of
/// the same hues, for texts.
/// </summary>
public static class RarityColors
{
    /// <summary>The colours from the most common rarity to the rarest.</summary>
    private static readonly (SKColor Ground, SKColor Text)[] _colors =
    [
        (new(0x77, 0x6C, 0x8E), Theme.TextSoft),
        (new(0x4F, 0x8F, 0x55), Theme.TextGood),
        (new(0x3F, 0x66, 0xC4), new(0xA5, 0xC8, 0xFF)),
        (new(0x93, 0x59, 0xC9), new(0xDE, 0xB4, 0xFF)),
        (new(0x2F, 0xA8, 0x9E), new(0x8F, 0xEB, 0xDD)),
        (new(0x93, 0xA4, 0xF0), new(0xC6, 0xCE, 0xFF)),
        (new(0xF2, 0xB5, 0x3A), Theme.TextGold),
        (new(0xE0, 0x5F, 0x9A), new(0xFF, 0xB0, 0xD6)),
    ];

    /// <param name="rarity">From 1 to 8, as the rules count them.</param>
    public static SKColor Ground(uint rarity) => _colors.ElementAtOrDefault((int)rarity - 1).Ground;

    /// <inheritdoc cref="Ground"/>
    public static SKColor Text(int rarity) => _colors.ElementAtOrDefault(rarity - 1).Text;
}
