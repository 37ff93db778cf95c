namespace Logic.Economy;

/// <summary>What a rewarded advertisement grants.</summary>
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
