namespace TallowmereSdk;

/// <summary>Turns prices in US dollars into those of the player's country.</summary>
public class TallowmerePricesService
{
    private readonly string _url;

    internal TallowmerePricesService(TallowmereConfig config) => _url = config.GetServiceUrl("/prices");

    public async Task<LocalizationResult[]> LocalizeManyAsync(MultiLocalizationInfo info)
    {
        AssertUsd(info.Prices);
        var response = await TallowmereHttpClient.SendJsonAsync("POST", _url,
            new { info.Prices, info.ExpectedCountry, info.ExpectedCurrency, info.ProductType });
        var results = response.GetResult<ResourceCollection<LocalizationResult>>().Data;

        // Whoever shows a price needs to know how it is written there, and looking that up takes several frames.
        await Task.Run(() => Money.GetCultureForCurrency("USD"));
        return [.. results];
    }

    public async Task<LocalizationResult> LocalizeAsync(SingleLocalizationInfo info)
    {
        var results = await LocalizeManyAsync(new()
        {
            Prices = [info.Price],
            ExpectedCountry = info.ExpectedCountry,
            ExpectedCurrency = info.ExpectedCurrency,
            ProductType = info.ProductType,
        });
        return results.First();
    }

    internal static void AssertUsd(Money[] prices)
    {
        var other = prices.FirstOrDefault(price => price.Currency != "USD");
        if (other != null)
            throw new ArgumentException($"The price must be in USD. Received: {other}", nameof(prices));
    }
}
