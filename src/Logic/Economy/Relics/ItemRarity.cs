using Logic.Texts;

namespace Logic.Economy;

/// <param name="multiplier">What a relic of this rarity is worth when it is salvaged.</param>
/// <param name="chance">The weight of the rarity among all.</param>
public readonly record struct ItemRarity(float multiplier, uint chance, uint color, uint bgColor, GameText name);
