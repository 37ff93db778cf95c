/*
 * Checks the server's prices, purchases, offers and announcements as players meet them. Each test,
 * and each row of a theory, gets its own server and data folder from ServerTest. Offers and
 * announcements are put in with Server.Run, then read back through a player's requests. The clock
 * is already held when a test begins, so times can be compared exactly.
 */
using System.Text.Json.Nodes;
using Server.Data;

namespace Server.Tests;

public sealed class StoreTests : ServerTest
{
    /// <summary>
    /// In the first row the number is kept, not converted: 4.99 EUR, worth 5.25 USD. In the second
    /// the country alone leads to yen, and 750 JPY are worth 5.00 USD. In the third XXX leads to no
    /// other money, so 4.99 USD stays as it is.
    /// </summary>
    [Theory]
    [InlineData("", "EUR", "4.99", "EUR", "5.25")]
    [InlineData("JP", "", "750", "JPY", "5.00")]
    [InlineData("", "XXX", "4.99", "USD", "4.99")]
    public async Task Prices_are_told_in_the_players_money(string country, string currency, string amount, string answered, string usd)
    {
        var price = new { amount = "4.99", currency = "USD" };
        var answer = await NewPlayer("ada").Post(
            "/prices", new { prices = new[] { price }, expected_country = country, expected_currency = currency });
        var localized = answer.Data[0]!;
        Assert.Equal("4.99", (string?)localized["requested"]!["amount"]);
        Assert.Equal((amount, answered), ((string?)localized["localized"]!["amount"], (string?)localized["localized"]!["currency"]));
        Assert.Equal(usd, (string?)localized["localized_usd"]!["amount"]);
    }

    [Fact]
    public async Task Prices_that_were_asked_for_long_ago_are_forgotten()
    {
        var ada = NewPlayer("ada");
        using var data = new Database(Path.Combine(DataFolder, "server.db"));
        // The days add up, so the requests fall on days 0, 29 and 31. On day 29 both rows are
        // kept, though the prices are equal. On day 31 the first row is gone and a third has come,
        // which makes 2 again.
        foreach (var (daysLater, kept) in new[] { (0, 1), (29, 2), (2, 2) })
        {
            Server.Clock.Advance(TimeSpan.FromDays(daysLater));
            await ada.Post("/prices", new { prices = new[] { new { amount = "4.99", currency = "USD" } } });
            using var session = data.Open();
            Assert.Equal(kept, session.Number($"SELECT count(*) FROM localized_prices"));
        }
    }

    [Fact]
    public async Task A_purchase_that_is_reported_twice_is_one_purchase_and_its_players_own()
    {
        Player ada = NewPlayer("ada"), eve = NewPlayer("eve");
        var purchase = new
        {
            sku = "rubies_5",
            price = new { amount = "4.99", currency = "USD" },
            transaction_id = "T1",
            product_type = "bundle",
            payment_gateway = "steam",
        };
        var first = await ada.Post("/purchases", purchase);
        Assert.Equal("unverified", (string?)first.Data["validation_status"]);
        // The whole text is compared, id included, so a second record with an id of its own would
        // fail here.
        Assert.Equal(first.Text, (await ada.Post("/purchases", purchase)).Text);
        Assert.Equal(first.Text, (await ada.Get($"/purchases/{first.Data["id"]}")).Text);

        // The id is not found for Eve, and T1 is a conflict for her because Ada has already
        // reported it.
        Assert.Equal(404, (await eve.Get($"/purchases/{first.Data["id"]}")).Status);
        Assert.Equal(409, (await eve.Post("/purchases", purchase)).Status);
    }

    [Fact]
    public async Task An_offer_starts_now_and_is_none_that_the_game_has_had()
    {
        // The third value is in hours: 24 comes back below as a duration of 86400 seconds.
        Server.Run("offer", "bundle_a", "499", "24", "ruby=500", "--name", "Chest & more");
        Server.Run("offer", "bundle_b", "999", "1", "ruby=900");
        Assert.Throws<FormatException>(() => Server.Run("offer", "bundle_c", "999", "1", "rubies=900")); // Rewards say it so, games show no such offer.
        var ada = NewPlayer("ada");
        Server.Clock.Hold();
        // The purchases of years stand in the address.
        string purchases = new('1', 60_000);
        // The history is a JSON list of offer ids, where 1 is bundle_a and 2 is bundle_b. Its
        // quotes and brackets must be escaped to stand in an address.
        async Task<JsonNode?> Ask(string history) => (await ada.Get(
            $"/requestoffer.php?gameId=vellmoor&uid=ada&offerHistory={Uri.EscapeDataString(history)}&purchaseHistory={purchases}")).Data["offer"];

        var first = (await Ask("""["2"]"""))!;
        // Clock.Now counts milliseconds and startTime seconds. They agree only because the clock
        // stands still between the request and this line.
        Assert.Equal(("bundle_a", "Chest & more", 499, 86400, Server.Clock.Now / 1000), (
            (string?)first["sku"], (string?)first["name"], (int)first["price"]!, (int)first["duration"]!, (long)first["startTime"]!));
        Assert.Equal(500, (double)first["rewards"]!["ruby"]!);
        Assert.Equal("bundle_b", (string?)(await Ask("""["1"]"""))!["sku"]);
        Assert.Null(await Ask("""["1","2"]"""));
        // A history that cannot be read does not cost the player the offer.
        Assert.NotNull(await Ask("nonsense"));

        var skus = await ada.Get("/getgameskus.php?gameId=vellmoor");
        // bundle_c is missing, so the refused command left no offer behind.
        Assert.Equal("""{"skus":["bundle_a","bundle_b"]}""", skus.Data.ToJsonString());
    }

    [Fact]
    public async Task The_latest_announcement_is_the_one_that_players_read()
    {
        var ada = NewPlayer("ada");
        Assert.Equal(204, (await ada.Get("/announcements/latest")).Status);
        Server.Run("announce", "Old", "Nothing new.");
        Server.Run("announce", "New land", "Go and see.", "--button", "Look", "--link", "https://example.org/land");
        var latest = (await ada.Get("/announcements/latest")).Body!;
        Assert.Equal(("New land", "https://example.org/land"), ((string?)latest["title"], (string?)latest["link"]));
        // Once Ada has reported on the newest, the older one does not take its place: she gets 204
        // again.
        Assert.Equal(204, (await ada.Post(
            "/announcements/interactions", new { announcement_id = (string?)latest["id"], read_time = 4200, clicked = true, locale = "en" })).Status);
        // Once is enough.
        Assert.Equal(204, (await ada.Get("/announcements/latest")).Status);
        // Reading counts for one player only, so Bob still gets the announcement.
        Assert.Equal(200, (await NewPlayer("bob").Get("/announcements/latest")).Status);
    }
}
