using Logic.Texts;

namespace Logic.Economy;

/// <param name="chance">The weight of the rarity among all.</param>
/// <param name="multiplier">By how much the mercenary's talent counts.</param>
public readonly record struct MercenaryRarity(int color, int bgColor, uint chance, float multiplier, GameText name);
