/*
 * Names the occasion of a time lapse; HandleTimeLapse branches on it.
 */
namespace Logic.Gameplay;

public enum TimelapseType
{
    OfflineProgress,
    ShopPurchase,
    ReturnFromPause,
}
