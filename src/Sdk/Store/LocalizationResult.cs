namespace TallowmereSdk;

/// <summary>What a price in US dollars is elsewhere.</summary>
public record LocalizationResult
{
    /// <summary>The number to name when something is bought at this price.</summary>
    public Guid? PriceLocalizationId { get; set; }

    public Money Requested { get; set; } = Money.Zero("USD");
    public Money Localized { get; set; } = Money.Zero("USD");
    public Money LocalizedUsd { get; set; } = Money.Zero("USD");
}
