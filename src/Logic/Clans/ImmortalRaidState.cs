namespace Logic.Clans;

/// <summary>What a player can do about today's immortal.</summary>
public enum ImmortalRaidState
{
    Unknown,
    Fight,
    RetryFight,
    CheckIn,
    CheckInBonus,
    PurchaseBonusFight,
    RetryBonusFight,
    BonusFight,
    Completed,
}
