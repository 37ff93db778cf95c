/*
 * Announces purchases of hero souls and timelapses through two static delegates.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Core;

namespace Client.Ui;

/// <summary>What the shop hands out.</summary>
public static class ShopPanelEvents
{
    /// <summary>
    /// The amount is a BigNumber, and the position tells listeners where in the world the purchase
    /// belongs.
    /// </summary>
    [AllowNull]
    public static ShopItemPurchasedDelegate HeroSoulsPurchased { get => _heroSoulsPurchased.value; set => _heroSoulsPurchased.value = value; }
    private static readonly EventWrapper<ShopItemPurchasedDelegate> _heroSoulsPurchased = new((_, _) => { });

    /// <summary>
    /// Shares its signature with HeroSoulsPurchased; only the property tells what the amount
    /// counts.
    /// </summary>
    [AllowNull]
    public static ShopItemPurchasedDelegate TimelapsePurchased { get => _timelapsePurchased.value; set => _timelapsePurchased.value = value; }
    private static readonly EventWrapper<ShopItemPurchasedDelegate> _timelapsePurchased = new((_, _) => { });
}
