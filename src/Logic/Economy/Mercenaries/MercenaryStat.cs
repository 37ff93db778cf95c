using Logic.Texts;

namespace Logic.Economy;

/// <summary>A talent. Each mercenary has one.</summary>
public readonly record struct MercenaryStat(float baseValue, GameText description);
