namespace Logic.Economy;

/// <summary>Decides where the player meets the offerwall.</summary>
public enum SpendingStatus
{
    Unknown,
    SpendingPlayer,
    FreshPlayer,
    ExperiencedPlayer,
    ExpertPlayer,

    /// <summary>The player began before there was an offerwall.</summary>
    OldVersionPlayer,
}
