/*
 * Holds what TallowmerePurchasesService gets back from the server. The initial values stand
 * wherever the answer leaves a member out, so a missing status reads as Pending.
 */
using System.Text.Json.Serialization;

namespace TallowmereSdk;

/// <summary>A purchase as the server keeps it.</summary>
public record Purchase
{
    public Guid Id { get; set; }
    public PurchaseValidationStatus ValidationStatus { get; set; }
    public DateTime? ValidatedAt { get; set; }
    public GamePlatform? Platform { get; set; }
    public GameStorefront? Storefront { get; set; }
    public PaymentGateway PaymentGateway { get; set; }
    public string TransactionId { get; set; } = "";
    public Money Price { get; set; } = Money.Zero("XXX");
    public Money PriceUsd { get; set; } = Money.Zero("USD");
    public DateTime CreatedAt { get; set; } = DateTime.Now;

    /// <summary>
    /// Unverified passes too; Pending, Invalid, Canceled and Error do not. It is worked out from
    /// the status and kept out of JSON.
    /// </summary>
    [JsonIgnore] public bool IsValid => ValidationStatus is PurchaseValidationStatus.Valid or PurchaseValidationStatus.Unverified;
}
