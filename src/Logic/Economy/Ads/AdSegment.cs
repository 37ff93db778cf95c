namespace Logic.Economy;

/// <summary>Which offers of advertisements the player is at.</summary>
public enum AdSegment
{
    /// <summary>The one to double what the heroes have earned while the game was closed.</summary>
    OfflineProgress,
    Other,
}
