/*
 * Checks the requests that purchases and price localization send, what they refuse before sending,
 * and how their answers are read. Each story sets a canned answer and compares the SDK's result
 * with it and the sent body or line with the expected text.
 */
namespace Sdk.Tests.Store;

public sealed class StoreTests : SdkTest
{
    [Fact]
    public void A_purchase_is_reported_and_read_back() => Play(async () =>
    {
        const string Id = "0197a1b2-0000-7000-8000-000000000001";
        // Replace is case-sensitive, so it fills in the value "ID" and leaves the field name "id"
        // alone.
        Answer("""{"data":{"id":"ID","validation_status":"unverified","payment_gateway":"paypal","price":{"amount":"4.99","currency":"EUR"}}}""".Replace("ID", Id));

        // Both calls must fail before anything is sent, hence the check for no requests.
        await Assert.ThrowsAsync<InvalidOperationException>(() => Tallowmere.Purchases.StoreAsync(new()));
        await Assert.ThrowsAsync<ArgumentException>(() => Tallowmere.Purchases.GetAsync(Guid.Empty));
        Assert.Empty(Server.Requests);

        var purchase = (await Tallowmere.Purchases.StoreAsync(new() { Sku = "rubies", TransactionId = "T1", PaymentGateway = PaymentGateway.PayPal }))!;
        // A price that isn't set is sent as 0.00 USD and the product type as general.
        Assert.Equal("""{"sku":"rubies","price":{"amount":"0.00","currency":"USD"},"transaction_id":"T1","product_type":"general","payment_gateway":"paypal"}""", LastRequest.Body);
        // A purchase that is still "unverified" counts as valid.
        Assert.Equal((true, new Money(4.99m, "EUR")), (purchase.IsValid, purchase.Price));

        await Tallowmere.Purchases.GetAsync(purchase.Id);
        Assert.Equal("GET /api/games/game-1/purchases/" + Id, LastRequest.Line);
    });

    [Fact]
    public void Prices_in_dollars_are_turned_into_local_ones() => Play(async () =>
    {
        Answer("""{"data":[{"localized":{"amount":"4.99","currency":"EUR"}}]}""");
        var result = await Tallowmere.Prices.LocalizeAsync(new() { Price = new(5, "USD"), ExpectedCountry = "DE" });
        // A single price travels as a list of one, and a currency that isn't set as empty text.
        Assert.Equal("""{"prices":[{"amount":"5.00","currency":"USD"}],"expected_country":"DE","expected_currency":""}""", LastRequest.Body);
        Assert.Equal(new(4.99m, "EUR"), result.Localized);

        // One price that isn't in dollars refuses the whole list, and the message names it. The
        // only request is the one from above.
        var refused = await Assert.ThrowsAsync<ArgumentException>(() => Tallowmere.Prices.LocalizeManyAsync(new() { Prices = [new(1, "USD"), new(2, "EUR")] }));
        Assert.Contains("2 EUR", refused.Message);
        Assert.Single(Server.Requests);
    });
}
