namespace Logic.Economy;

/// <summary>What watching an advertisement pays.</summary>
public enum AdRewardType
{
    DoubleOfflineGold,
    BonusGold,
    PermaRubies,
    EventRubies,
    MainScreenRubies,
    OfferwallRubies,
    ExtendClickstorm,
}
