/*
 * Converts a list of dollar prices into one currency and keeps what each converted price is worth
 * in dollars under a new id, which the answer names. Localize checks the whole list and picks the
 * currency before it writes. The same write first clears old rows, then Price adds one row for
 * each price.
 */
using System.Globalization;
using Server.Data;
using Server.Hosting;

namespace Server.Store;

/// <summary>Dollar prices in the player's own money.</summary>
internal sealed class PriceEndpoints(Database database, ServerClock clock, Throttle throttle)
{
    private const int MostPrices = 200;
    private const int BytesOfAPrice = 100;

    /// <summary>A purchase that is reported later is worth what its price is worth then.</summary>
    private static readonly TimeSpan _timeToBuy = TimeSpan.FromDays(30);

    public void Map(IEndpointRouteBuilder game) => game.MapPost("/prices", Localize);

    private async Task<IResult> Localize(PriceRequest wanted, HttpRequest request)
    {
        var prices = wanted.Prices ?? [];
        if (prices.Length > MostPrices)
            throw Refusal.WrongInput("prices", "Those are too many prices at once.");
        // Must come before the check of currencies, which reads each entry as not null.
        if (prices.Contains(null))
            throw Refusal.Unreadable("One of the prices is missing.");
        if (prices.Any(price => price!.Currency != ExchangeRates.Dollar))
            throw Refusal.WrongInput("prices", "Prices are asked for in USD.");

        string currency = GetCurrency(wanted, request);
        throttle.CountKept(request, prices.Length * BytesOfAPrice);
        object[] data = await database.WriteAsync(session =>
        {
            // Each start of a game leaves some behind. Their ids begin with the time.
            // Those of years go bit by bit: all at once they would hold everybody up.
            string oldest = Guid.CreateVersion7(clock.Time - _timeToBuy).ToString();
            // At most 1,000 rows go at a time, five times what one request can add, so a backlog
            // shrinks. Comparing ids as text works because version 7 ids sort by their time.
            session.Execute(
                $"DELETE FROM localized_prices WHERE id IN (SELECT id FROM localized_prices WHERE id < {oldest} LIMIT {5 * MostPrices})");
            // ToArray runs the inserts here, while the session is in use; a lazy list would run
            // them only when the answer is written.
            return prices.Select(price => Price(session, price!, currency)).ToArray();
        });
        return Results.Json(new { data });
    }

    /// <summary>
    /// The dollars kept are those of the rounded local price, not of the one asked for. 4.99 USD
    /// makes 4.7405 EUR, rounded up to 4.99 EUR, which is kept as 5.25 USD.
    /// </summary>
    private object Price(Session session, Money price, string currency)
    {
        decimal localized = ExchangeRates.FromDollars(price.Read(), currency);
        var usd = Money.Of(ExchangeRates.ToDollars(localized, currency), ExchangeRates.Dollar);
        var id = Guid.CreateVersion7(clock.Time);
        session.Execute($"INSERT INTO localized_prices (id, usd, created_at) VALUES ({id.ToString()}, {usd.Amount}, {clock.Now})");
        return new { PriceLocalizationId = id, Requested = price, Localized = Money.Of(localized, currency), LocalizedUsd = usd };
    }

    /// <summary>
    /// A known currency wins over the country, and the country over the browser's language. The
    /// country is put in capitals because OfCountry takes a lone "de" for a language and answers
    /// with dollars, but "DE" gives EUR.
    /// </summary>
    private static string GetCurrency(PriceRequest wanted, HttpRequest request)
    {
        if (ExchangeRates.IsKnown(wanted.ExpectedCurrency))
            return wanted.ExpectedCurrency!;
        return string.IsNullOrEmpty(wanted.ExpectedCountry)
            ? ExchangeRates.OfCountry(request.Headers.AcceptLanguage.ToString())
            : ExchangeRates.OfCountry(wanted.ExpectedCountry.ToUpper(CultureInfo.InvariantCulture));
    }

    private sealed record PriceRequest(Money?[]? Prices, string? ExpectedCountry, string? ExpectedCurrency);
}
