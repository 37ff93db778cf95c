using Logic.Texts;

namespace Logic.Clans;

/// <summary>One of the classes in which players fight immortals.</summary>
public readonly record struct GuildClassData(uint classId, uint iconId, GameText name, GameText description);
