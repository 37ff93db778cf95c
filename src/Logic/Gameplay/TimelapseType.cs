namespace Logic.Gameplay;

/// <summary>Why time passed without being played.</summary>
public enum TimelapseType
{
    OfflineProgress,
    ShopPurchase,
    ReturnFromPause,
}
