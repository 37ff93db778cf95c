namespace Logic.Economy;

/// <summary>Which advertisements the player is being offered.</summary>
public enum AdSegment
{
    /// <summary>The offer to double what the heroes have earned while the game was closed.</summary>
    OfflineProgress,
    Other,
}
