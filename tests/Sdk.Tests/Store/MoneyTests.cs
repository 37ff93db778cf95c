/*
 * Checks Money on its own, without SDK start or server: how it is written and read as JSON, its
 * minor units and its look.
 */
namespace Sdk.Tests.Store;

public sealed class MoneyTests
{
    /// <summary>
    /// Writing rounds but MinorUnits cuts off: 4.999 USD is written as 5.00 and still has 499
    /// cents. Halves round away from zero, so 1.2345 KWD becomes 1.235.
    /// </summary>
    [Theory]
    [InlineData("1.005", "BHD", "1.005", 1005)]
    [InlineData("4.999", "USD", "5.00", 499)]
    [InlineData("2.5", "USD", "2.50", 250)]
    [InlineData("150", "JPY", "150", 150)]
    [InlineData("1.2345", "KWD", "1.235", 1234)]
    public void Amounts_travel_in_the_currencys_digits(string amount, string currency, string written, int minorUnits)
    {
        // The amount comes as text because an attribute can't hold a decimal.
        var money = new Money(decimal.Parse(amount, System.Globalization.CultureInfo.InvariantCulture), currency);
        Assert.Equal($$"""{"amount":"{{written}}","currency":"{{currency}}"}""", Json.Write(money));
        Assert.Equal(minorUnits, money.MinorUnits);
    }

    [Fact]
    public void Money_is_read_from_texts_and_numbers()
    {
        Assert.Equal(new(4.5m, "EUR"), Json.Read<Money>("""{"amount":"4.5","currency":"EUR"}"""));
        var money = Json.Read<Money>("""{"amount":4.5,"formatted":"four and a half"}""")!;
        // A missing currency is read as XXX.
        Assert.Equal((4.5m, "XXX", "four and a half"), (money.Amount, money.Currency, money.Formatted));
        Assert.ThrowsAny<Exception>(() => Json.Read<Money>("""{"amount":1,"currency":"EURO"}"""));
    }

    [Fact]
    public void Money_looks_as_where_it_is_spent()
    {
        Assert.Contains("€", new Money(3, "EUR").Formatted);
        // Culture data may give the wide yen sign, so both forms are accepted.
        Assert.Contains("¥", new Money(3, "JPY").Formatted.Replace('￥', '¥'));
    }
}
