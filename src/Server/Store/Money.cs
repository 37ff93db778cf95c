/*
 * Carries an amount and its currency between requests, answers and calculations, written and read
 * the same way whatever the machine's culture.
 */
using System.Globalization;
using System.Text.Json.Serialization;
using Server.Hosting;

namespace Server.Store;

/// <summary>An amount as text, so that no cent is lost on the way.</summary>
internal sealed record Money([property: JsonRequired] string Amount, [property: JsonRequired] string Currency)
{
    public static Money Of(decimal amount, string currency) =>
        new(amount.ToString(ExchangeRates.HasCents(currency) ? "0.00" : "0", CultureInfo.InvariantCulture), currency);

    /// <summary>
    /// Signs, spaces, group separators and exponents are not accepted, so "-1" and "1,50" are
    /// refused, as is 1000000.
    /// </summary>
    public decimal Read() =>
        decimal.TryParse(Amount, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out decimal amount) && amount < 1_000_000
            ? amount
            : throw Refusal.WrongInput("price", "That is no price.");
}
