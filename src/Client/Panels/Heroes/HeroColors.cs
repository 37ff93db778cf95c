using Logic.Gameplay;
using SkiaSharp;

namespace Client.Panels;

/// <summary>The colour behind a hero's portrait: that of the kind of things the hero collects.</summary>
public static class HeroColors
{
    private const uint FirstUpgradeIcon = 201, IconsOfAKind = 10;

    // The grounds of the upgrade icons, kind after kind.
    private static readonly SKColor[] _kinds =
    [
        new(0xF2, 0xC0, 0x8E), // kitchen
        new(0x9C, 0xC3, 0xEE), // wardrobe
        new(0x7D, 0x92, 0xD6), // lights and camp
        new(0xA8, 0xD5, 0xA0), // travel
        new(0xF5, 0xB3, 0xAC), // tea table
        new(0xDD, 0xB9, 0x8C), // workshop
        new(0xED, 0xA5, 0x8E), // arms
        new(0xD2, 0xB2, 0xEE), // sewing basket
        new(0xB4, 0xDB, 0x93), // garden
        new(0xA1, 0x8D, 0xE0), // spells
        new(0xF4, 0xD6, 0x84), // play
        new(0x93, 0xD3, 0xCC), // treasures
        new(0xB5, 0xCD, 0xF4), // wild things
    ];

    public static SKColor GetPortraitGround(uint heroId)
    {
        foreach (var upgrade in Controllers.upgradesController.GetUpgradesForHeroWithID(heroId))
            if (upgrade.iconId >= FirstUpgradeIcon)
                return _kinds[(upgrade.iconId - FirstUpgradeIcon) / IconsOfAKind % _kinds.Length];
        return _kinds[0];
    }
}
