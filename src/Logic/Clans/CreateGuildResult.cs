namespace Logic.Clans;

/// <summary>Why a clan was founded or not.</summary>
public readonly record struct CreateGuildResult(ClanNameResults nameResults, bool canAfford);
