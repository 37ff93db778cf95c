/*
 * Hands out timed offers and records in offers_made when each one was started for a player, how
 * often it was clicked and when it was bought. RequestOffer returns the offer that is still
 * running or starts the next one by id; LogEvent later notes clicks and the purchase, which ends
 * the offer early. Answers share one envelope of code, message and data.
 */
using System.Text.Json.Nodes;
using Server.Data;
using Server.Hosting;

namespace Server.Store;

/// <summary>
/// Special offers that run for a while. Each player gets each of them once, one after the other. These answers use the
/// names and the shape that games know from the offers server.
/// </summary>
internal sealed class OfferEndpoints(Database database, ServerClock clock, Throttle throttle)
{
    /// <summary>
    /// Told to the game in nextOfferAvailable as the wait before it asks again.
    /// </summary>
    private const int SecondsBetweenQuestions = 300;
    private const int LongestPlayer = 100;
    /// <summary>
    /// Charged for each request, even if no row is added: the throttle's 100,000,000 bytes a day
    /// allow one sender 500,000 requests.
    /// </summary>
    private const int BytesOfAnOffer = 200;

    public void Map(IEndpointRouteBuilder site)
    {
        site.MapGet("/getgameskus.php", GetSkus);
        site.MapGet("/requestoffer.php", RequestOffer);
        site.MapPost("/logevent.php", LogEvent);
        site.MapGet("/gettranslatedtext.php", Translate);
        site.MapGet("/getdevicevalue.php", () => Answer(new JsonObject { ["value"] = 0 }));
    }

    private IResult GetSkus()
    {
        using var session = database.Open();
        var skus = session.Query($"SELECT DISTINCT sku FROM offers ORDER BY sku", row => row.Text("sku"));
        return Answer(new JsonObject { ["skus"] = new JsonArray([.. skus.Select(sku => JsonValue.Create(sku))]) });
    }

    private async Task<IResult> RequestOffer(string uid, HttpRequest request)
    {
        if (uid.Length is 0 or > LongestPlayer)
            throw Refusal.Unreadable();
        throttle.CountKept(request, BytesOfAnOffer);
        long second = clock.Now / 1000;
        // A running offer comes first, so asking again does not use up the next one. When there is
        // none left for the player, offer is null while success stays true.
        var offer = await database.AskAsync(session => FindRunning(session, uid, second) ?? MakeNext(session, uid, second));
        return Answer(new JsonObject { ["success"] = true, ["nextOfferAvailable"] = SecondsBetweenQuestions, ["offer"] = offer });
    }

    private static JsonObject? MakeNext(Session session, string player, long second)
    {
        // Takes the lowest id that this player has not been given yet. A row in offers_made counts
        // whether its offer was bought or ran out, so neither kind comes back.
        long? next = session.Number(
            $"SELECT id FROM offers WHERE id NOT IN (SELECT offer_id FROM offers_made WHERE player = {player}) ORDER BY id LIMIT 1");
        if (next is null)
            return null;
        session.Execute($"INSERT INTO offers_made (offer_id, player, started_at) VALUES ({next}, {player}, {second})");
        // Read back through the same query, so that a new offer has the same shape as a running
        // one.
        return FindRunning(session, player, second);
    }

    /// <summary>
    /// An offer of 600 seconds started at second 1000 still runs at 1599 and is gone at 1600. A
    /// purchase ends it at once, and if several are running, the one started last is taken.
    /// </summary>
    private static JsonObject? FindRunning(Session session, string player, long second) => session.First(
        $"""
        SELECT offers.*, started_at FROM offers JOIN offers_made ON offer_id = id
        WHERE player = {player} AND bought_at IS NULL AND started_at + seconds > {second} ORDER BY started_at DESC
        """,
        row => new JsonObject
        {
            ["price"] = row.Number("price"),
            ["duration"] = row.Number("seconds"),
            ["startTime"] = row.Number("started_at"),
            ["id"] = row.Number("id").ToString(),
            ["sku"] = row.Text("sku"),
            ["name"] = row.Text("name"),
            ["imageUrl"] = row.Text("image"),
            ["valueDescription"] = row.Text("description"),
            ["rewards"] = JsonNode.Parse(row.Text("rewards")),
            ["steamItemId"] = 0,
        });

    private async Task<IResult> LogEvent(HttpRequest request)
    {
        var form = await request.ReadFieldsAsync();
        string? player = form["uid"];
        if (JsonText.TryParse(form["eventData"]) is not { } data)
            throw Refusal.WrongInput("eventData", "The server could not read the request.");

        string? offer = data["offerId"]?.ToString();
        // An event other than a purchase counts as a click. bought_at is written in milliseconds,
        // while started_at is in seconds; FindRunning only looks at whether bought_at is null. A
        // player or offer without a row changes nothing and gets the same answer.
        await database.WriteAsync(session => data["eventKey"]?.ToString() == "purchase"
            ? session.Execute($"UPDATE offers_made SET bought_at = {clock.Now} WHERE player = {player} AND offer_id = {offer}")
            : session.Execute($"UPDATE offers_made SET clicks = clicks + 1 WHERE player = {player} AND offer_id = {offer}"));
        return Answer([]);
    }

    /// <summary>Offers are written in one language. Games show a text as it is when there is no translation.</summary>
    private IResult Translate() => Answer(new JsonObject { ["translatedText"] = new JsonObject() });

    private static IResult Answer(JsonObject data) =>
        Results.Json(new JsonObject { ["code"] = 0, ["message"] = "", ["data"] = data });
}
