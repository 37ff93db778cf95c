using System.Globalization;

namespace TallowmereSdk;

/// <summary>An amount in a currency.</summary>
public record Money
{
    private static readonly Dictionary<string, int> _minorUnits = new()
    {
        ["CLF"] = 4, ["UYW"] = 4,
        ["BHD"] = 3, ["IQD"] = 3, ["JOD"] = 3, ["KWD"] = 3, ["LYD"] = 3, ["OMR"] = 3, ["TND"] = 3,
        ["BIF"] = 0, ["CLP"] = 0, ["DJF"] = 0, ["GNF"] = 0, ["ISK"] = 0, ["JPY"] = 0, ["KMF"] = 0, ["KRW"] = 0, ["PYG"] = 0,
        ["RWF"] = 0, ["UGX"] = 0, ["UYI"] = 0, ["VND"] = 0, ["VUV"] = 0, ["XAF"] = 0, ["XOF"] = 0, ["XPF"] = 0,
    };

    /// <summary>For each currency the culture of the first region that pays with it.</summary>
    private static readonly Lazy<Dictionary<string, CultureInfo>> _cultures = new(FindCultures);

    private string? _formatted;

    /// <param name="currency">Three letters, like "USD".</param>
    /// <param name="formatted">How the server writes it.</param>
    public Money(decimal amount, string currency, string? formatted = null)
    {
        if (currency?.Length != 3) throw new ArgumentException("Currency code must be a 3-letter ISO 4217 currency code.", nameof(currency));
        (Amount, Currency, _formatted) = (amount, currency, formatted);
    }

    public decimal Amount { get; }
    public string Currency { get; }

    /// <summary>Digits after the point: 2 for most currencies.</summary>
    public int CurrencyMinorUnits => _minorUnits.GetValueOrDefault(Currency, 2);

    /// <summary>In cents, or whatever the currency's smallest unit is. What is less than one is cut off.</summary>
    public int MinorUnits => (int)(Amount * (decimal)Math.Pow(10, CurrencyMinorUnits));

    public string Formatted => _formatted ??= Amount.ToString("C", GetCultureForCurrency(Currency));

    public static Money Zero(string currency) => new(0, currency);

    public static CultureInfo GetCultureForCurrency(string code) => _cultures.Value.GetValueOrDefault(code, CultureInfo.CurrentCulture);

    /// <summary>How it was written says nothing about what it is worth.</summary>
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
