namespace TallowmereSdk;

/// <summary>A purchase as the game reports it.</summary>
public record PurchaseInfo
{
    public string Sku { get; set; } = "";
    public Money Price { get; set; } = Money.Zero("USD");

    /// <summary>The store's number for the purchase.</summary>
    public string TransactionId { get; set; } = "";

    public ProductType ProductType { get; set; }

    /// <summary>From <see cref="LocalizationResult"/>, when the price came from there.</summary>
    public Guid? PriceLocalizationId { get; set; }

    public PaymentGateway? PaymentGateway { get; set; }
}
