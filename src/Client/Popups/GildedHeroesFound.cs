namespace Client.Popups;

/// <summary>Gilds that the player has just got.</summary>
/// <param name="Heroes">Hero id to the number of new gilds.</param>
public sealed record GildedHeroesFound(Dictionary<uint, int> Heroes)
{
    public string? Message { get; init; }

    /// <summary>For a zone that was never reached before.</summary>
    public bool IsZoneReward { get; init; }

    public double RestoredGilds { get; init; }
}
