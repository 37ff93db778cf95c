namespace Logic.Economy;

/// <summary>What one product costs: in US dollars, and in the player's money once that is known.</summary>
public sealed class SkuPricing
{
    /// <summary>The price in the player's money is known, or it was decided to stay with dollars.</summary>
    public bool isLocalized { get; internal set; }
    public uint priceUSDCents { get; internal set; }
    public decimal localizedPrice { get; internal set; }
    public uint localizedPriceMinorUnits { get; internal set; }
    public string? sku { get; internal set; }
    public string? localizedPriceString { get; internal set; }
    public decimal priceUSD { get; internal set; }

    /// <summary>The currency of the price that applies.</summary>
    public string? currencyCode { get; internal set; }

    /// <summary>The pricing service's own name for its answer.</summary>
    public Guid? localizationId { get; internal set; }

    /// <summary>The price that applies.</summary>
    public decimal chosenPrice { get; internal set; }
    public uint chosenPriceMinorUnits { get; internal set; }

    public decimal mobileLocalizedPrice { get; internal set; }
    public string? mobileCurrencyCode { get; internal set; }
}
