namespace Client.Panels;

/// <summary>What a history tells of one ascension or transcension.</summary>
/// <param name="Ascensions">Empty for an ascension.</param>
sealed record StatsTableRow(uint Id, string Duration, int HighestZone, string HeroSouls, string Ascensions);
