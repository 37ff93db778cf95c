using System.Diagnostics.CodeAnalysis;
using Logic.Core;
using Logic.Economy;
using TallowmereSdk;

namespace Client.Ui;

/// <summary>What the maker's services have for the player.</summary>
public static class TallowmereSDKEvents
{
    /// <summary>The announcement's picture is loaded.</summary>
    [AllowNull]
    public static Action<Announcement> ShowAnnouncement { get => _showAnnouncement.value; set => _showAnnouncement.value = value; }
    private static readonly EventWrapper<Action<Announcement>> _showAnnouncement = new(_ => { });

    /// <summary>Carries the price, the kind of product, the store's number for the purchase, and the store.</summary>
    [AllowNull]
    public static Action<SkuPricing, ProductType, string, PaymentGateway> LogPurchase { get => _logPurchase.value; set => _logPurchase.value = value; }
    private static readonly EventWrapper<Action<SkuPricing, ProductType, string, PaymentGateway>> _logPurchase = new((_, _, _, _) => { });
}
