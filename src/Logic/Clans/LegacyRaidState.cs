namespace Logic.Clans;

/// <summary>What a player can do about a titan.</summary>
public enum LegacyRaidState
{
    Unknown,
    Fight,
    PurchaseRefight,
    CollectRewards,
    WaitForNextRaid,
    NotCompleted,
}
