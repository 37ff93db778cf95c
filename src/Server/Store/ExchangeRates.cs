using System.Globalization;

namespace Server.Store;

/// <summary>
/// What a dollar is worth elsewhere, set by hand from time to time: prices should stay the same for months.
/// Players elsewhere pay in dollars.
/// </summary>
internal static class ExchangeRates
{
    public const string Dollar = "USD";

    private static readonly Dictionary<string, decimal> _rates = new()
    {
        [Dollar] = 1,
        ["EUR"] = 0.95m,
        ["GBP"] = 0.82m,
        ["CAD"] = 1.4m,
        ["AUD"] = 1.55m,
        ["NZD"] = 1.7m,
        ["CHF"] = 0.9m,
        ["PLN"] = 4,
        ["SEK"] = 10.5m,
        ["NOK"] = 11,
        ["DKK"] = 7,
        ["CZK"] = 23,
        ["BRL"] = 5.5m,
        ["MXN"] = 19,
        ["JPY"] = 150,
        ["KRW"] = 1400,
        ["TWD"] = 32,
        ["THB"] = 34,
    };

    public static bool HasCents(string currency) => currency is not ("JPY" or "KRW");

    public static bool IsKnown(string? currency) => currency is not null && _rates.ContainsKey(currency);

    /// <summary>The currency of "DE" or "de-DE". A language alone says nothing about the money.</summary>
    public static string OfCountry(string country)
    {
        string region = country[(country.LastIndexOf('-') + 1)..];
        if (region.Length != 2 || (region == country && region != region.ToUpperInvariant()))
            return Dollar;
        try
        {
            string currency = new RegionInfo(region).ISOCurrencySymbol;
            return IsKnown(currency) ? currency : Dollar;
        }
        catch (ArgumentException)
        {
            return Dollar;
        }
    }

    /// <summary>Rounded up to what shops there write: 4.99, or a full ten where there are no cents.</summary>
    public static decimal FromDollars(decimal dollars, string currency)
    {
        decimal amount = dollars * _rates[currency];
        if (currency == Dollar || dollars == 0)
            return amount;
        return HasCents(currency) ? decimal.Ceiling(amount) - 0.01m : decimal.Ceiling(amount / 10) * 10;
    }

    public static decimal ToDollars(decimal amount, string currency) => decimal.Round(amount / _rates[currency], 2);
}
