using System.Text.Json.Nodes;
using Server.Data;
using Server.Hosting;

namespace Server.Store;

/// <summary>
/// Special offers that run for a while. Games remember which ones they have had, and get each of them once. These answers
/// use the names and the shape that games know from the offers server.
/// </summary>
internal sealed class OfferEndpoints(Database database, ServerClock clock)
{
    private const int SecondsBetweenQuestions = 300;

    public void Map(IEndpointRouteBuilder site)
    {
        site.MapGet("/getgameskus.php", GetSkus);
        site.MapGet("/requestoffer.php", RequestOffer);
        site.MapPost("/logevent.php", () => Answer([]));
        site.MapGet("/gettranslatedtext.php", Translate);
        site.MapGet("/getdevicevalue.php", () => Answer(new JsonObject { ["value"] = 0 }));
    }

    private IResult GetSkus()
    {
        using var session = database.Open();
        var skus = session.Query($"SELECT DISTINCT sku FROM offers ORDER BY sku", row => row.Text("sku"));
        return Answer(new JsonObject { ["skus"] = new JsonArray([.. skus.Select(sku => JsonValue.Create(sku))]) });
    }

    /// <param name="offerHistory">The ids of all offers that the game has had, as a JSON list of texts.</param>
    private IResult RequestOffer(string? offerHistory)
    {
        using var session = database.Open();
        var offer = session.First(
            $"""
            SELECT * FROM offers WHERE CAST(id AS TEXT) NOT IN (
                SELECT atom FROM json_each(iif(json_valid({offerHistory}), {offerHistory}, '[]')) WHERE atom IS NOT NULL)
            ORDER BY random() LIMIT 1
            """,
            Start);
        return Answer(new JsonObject { ["success"] = true, ["nextOfferAvailable"] = SecondsBetweenQuestions, ["offer"] = offer });
    }

    private JsonObject Start(Row offer) => new()
    {
        ["price"] = offer.Number("price"),
        ["duration"] = offer.Number("seconds"),
        ["startTime"] = clock.Now / 1000,
        ["id"] = offer.Number("id").ToString(),
        ["sku"] = offer.Text("sku"),
        ["name"] = offer.Text("name"),
        ["imageUrl"] = offer.Text("image"),
        ["valueDescription"] = offer.Text("description"),
        ["rewards"] = JsonNode.Parse(offer.Text("rewards")),
        ["steamItemId"] = 0,
    };

    /// <summary>Offers are written in one language. Games show a text as it is when there is no translation.</summary>
    private IResult Translate() => Answer(new JsonObject { ["translatedText"] = new JsonObject() });

    private static IResult Answer(JsonObject data) =>
        Results.Json(new JsonObject { ["code"] = 0, ["message"] = "", ["data"] = data });
}
