namespace Logic.Clans;

/// <summary>Hears how a request to the clan server ended.</summary>
public delegate void GuildServerResult(bool success);
