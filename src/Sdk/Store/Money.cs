using System.Globalization;

namespace TallowmereSdk;

/// <summary>An amount in a currency.</summary>
public record Money
{
    /// <summary>For each currency the culture of the first region that pays with it.</summary>
    private static readonly Lazy<Dictionary<string, CultureInfo>> _cultures = new(FindCultures);

    private string? _formatted;

    /// <param name="currency">Three letters, like "USD".</param>
    /// <param name="formatted">How the server writes the amount.</param>
    public Money(decimal amount, string currency, string? formatted = null)
    {
        if (currency?.Length != 3)
            throw new ArgumentException("Currency code must be a 3-letter ISO 4217 currency code.", nameof(currency));
        (Amount, Currency, _formatted) = (amount, currency, formatted);
    }

    public decimal Amount { get; }
    public string Currency { get; }

    /// <summary>Digits after the point: 2 for most currencies.</summary>
    public int CurrencyMinorUnits => Currency switch
    {
        "CLF" or "UYW" => 4,
        "BHD" or "IQD" or "JOD" or "KWD" or "LYD" or "OMR" or "TND" => 3,
        "BIF" or "CLP" or "DJF" or "GNF" or "ISK" or "JPY" or "KMF" or "KRW" or "PYG" or
        "RWF" or "UGX" or "UYI" or "VND" or "VUV" or "XAF" or "XOF" or "XPF" => 0,
        _ => 2,
    };

    /// <summary>In cents, or whatever the currency's smallest unit is. What is less than one is cut off.</summary>
    public int MinorUnits => (int)(Amount * (decimal)Math.Pow(10, CurrencyMinorUnits));

    public string Formatted => _formatted ??= Amount.ToString("C", GetCultureForCurrency(Currency));

    public static Money Zero(string currency) => new(0, currency);

    public static CultureInfo GetCultureForCurrency(string code) => _cultures.Value.GetValueOrDefault(code, CultureInfo.CurrentCulture);

    /// <summary>How an amount was written says nothing about what it is worth.</summary>
    public virtual bool Equals(Money? other) => other != null && (Amount, Currency) == (other.Amount, other.Currency);
    public override int GetHashCode() => (Amount, Currency).GetHashCode();

    public override string ToString() => $"{Amount} {Currency}";

    private static Dictionary<string, CultureInfo> FindCultures()
    {
        var cultures = new Dictionary<string, CultureInfo>();
        foreach (var culture in CultureInfo.GetCultures(CultureTypes.SpecificCultures))
            cultures.TryAdd(new RegionInfo(culture.Name).ISOCurrencySymbol, culture);
        return cultures;
    }
}
