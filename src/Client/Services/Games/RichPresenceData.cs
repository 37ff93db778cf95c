namespace Client.Services;

/// <summary>What friends see of the game.</summary>
/// <param name="maxHero">The strongest hero's name, empty without one.</param>
/// <param name="transcendentPower">As a percentage.</param>
public sealed record RichPresenceData(int currentZone, string maxHero, string transcendentPower)
{
    public Dictionary<string, string> ToDictionary() => new()
    {
        ["currentZone"] = currentZone.ToString(),
        ["maxHero"] = maxHero,
        ["transcendentPower"] = transcendentPower,
    };
}
