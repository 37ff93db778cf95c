/*
 * Sorts purchases into three kinds, numbered 0 to 2 by position, so inserting one renumbers those
 * after it.
 */
namespace Logic.Core;

public enum SteamPurchaseType
{
    Order,
    Offer,
    Other,
}
