/*
 * Tells an `IStoreListener` why a purchase ended without goods.
 */
namespace Client.Services;

public enum PurchaseFailureReason
{
    Unknown,
    UserCancelled,
    PurchasingUnavailable,
    ProductUnavailable,
    PaymentDeclined,
    TimedOut,
}
