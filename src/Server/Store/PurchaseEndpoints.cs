/*
 * Takes reports of purchases by POST and gives a stored one back by GET, both bound to the player
 * of the request. Store checks the report and then hands it to Insert, which runs inside one
 * database write. Insert adds the row unless it is there already and reads back the row that
 * counts, so a first and a repeated report get the same kind of answer. Both routes shape their
 * row with Describe.
 */
using Server.Data;
using Server.Hosting;

namespace Server.Store;

/// <summary>
/// The purchases that games report. This server has no store to ask about them, so it calls them "unverified", which
/// games take for good.
/// </summary>
internal sealed class PurchaseEndpoints(Database database, ServerClock clock, Throttle throttle)
{
    /// <summary>
    /// Counted in characters for each text; one of exactly 1000 still passes.
    /// </summary>
    private const int LongestText = 1000;

    /// <summary>
    /// Compared letter by letter, case included, so "Steam" is refused. A missing gateway is
    /// refused too, as null is not in the list.
    /// </summary>
    private static readonly string[] _gateways =
        ["steam", "google_play", "app_store", "paypal", "stripe", "veskara", "amazon_appstore"];

    /// <summary>
    /// Unlike a gateway, an unknown storefront is no reason to refuse: Store turns it into null and
    /// keeps the purchase.
    /// </summary>
    private static readonly string[] _storefronts =
    [
        "tallowmere_web", "steam", "app_store", "google_play", "amazon_appstore", "tindlewood", "veskara", "quorbit",
        "microsoft", "microsoft_store", "microsoft_start",
    ];

    public void Map(IEndpointRouteBuilder game)
    {
        game.MapPost("/purchases", Store);
        game.MapGet("/purchases/{id:guid}", Get);
    }

    private async Task<IResult> Store(Purchase purchase, HttpRequest request)
    {
        if (!_gateways.Contains(purchase.PaymentGateway))
            throw Refusal.WrongInput("payment_gateway", "The server does not know that way to pay.");
        if (string.IsNullOrEmpty(purchase.TransactionId) || purchase.Price is null)
            throw Refusal.WrongInput("transaction_id", "This purchase is incomplete.");
        // Price is read here, so the check for null has to come first. A missing text passes the
        // limit, because comparing null with a number gives false.
        string?[] texts = [purchase.Sku, purchase.TransactionId, purchase.ProductType, purchase.Price.Currency];
        if (texts.Any(text => text?.Length > LongestText))
            throw Refusal.Unreadable();
        // Counts the most that the texts may take, 4 * 1000 = 4000, whatever their real length. It
        // comes before the write, so if it throws, nothing has been stored.
        throttle.CountKept(request, texts.Length * LongestText);

        string player = request.GetPlayer(), platform = request.GetPlatform();
        string? storefront = _storefronts.FirstOrDefault(name => name == request.GetGameHeader("Game-Storefront"));
        object data = await database.WriteAsync(session => Insert(session, purchase, player, platform, storefront));
        return Results.Json(new { data });
    }

    private object Insert(Session session, Purchase purchase, string player, string platform, string? storefront)
    {
        // Store has refused a purchase without a price before it gets here.
        var price = purchase.Price!;
        // A purchase is reported again when the answer was lost. It stays one purchase.
        session.Execute(
            $"""
            INSERT OR IGNORE INTO purchases
                (id, player, sku, amount, currency, amount_usd, transaction_id, payment_gateway, product_type, platform, storefront, created_at)
            VALUES ({Guid.CreateVersion7(clock.Time).ToString()}, {player}, {purchase.Sku ?? ""},
                {Money.Of(price.Read(), price.Currency).Amount}, {price.Currency}, {GetDollars(session, purchase)},
                {purchase.TransactionId}, {purchase.PaymentGateway}, {purchase.ProductType ?? "general"},
                {platform}, {storefront}, {clock.Now})
            """);
        // The row is read back because an ignored insert leaves the earlier id and time in force,
        // not the new ones. If the insert was ignored and this player has no such row, the answer
        // is 409.
        return session.First(
            $"""
            SELECT * FROM purchases
            WHERE payment_gateway = {purchase.PaymentGateway} AND transaction_id = {purchase.TransactionId} AND player = {player}
            """, Describe) ?? throw new Refusal(StatusCodes.Status409Conflict, "This purchase belongs to another game.");
    }

    private IResult Get(Guid id, HttpRequest request)
    {
        // The player is part of the condition, so somebody else's purchase looks the same as one
        // that does not exist.
        using var session = database.Open();
        object data = session.First(
            $"SELECT * FROM purchases WHERE id = {id.ToString()} AND player = {request.GetPlayer()}", Describe) ?? throw Refusal.NotFound();
        return Results.Json(new { data });
    }

    /// <summary>
    /// Prefers the dollar price stored for the localized price that the game names. Without one it
    /// converts by the exchange rate, and a currency without a known rate gives 0 dollars rather
    /// than a refusal.
    /// </summary>
    private static string GetDollars(Session session, Purchase purchase)
    {
        var price = purchase.Price!;
        if (session.Text($"SELECT usd FROM localized_prices WHERE id = {purchase.PriceLocalizationId?.ToString()}") is { } known)
            return known;
        decimal dollars = ExchangeRates.IsKnown(price.Currency) ? ExchangeRates.ToDollars(price.Read(), price.Currency) : 0;
        return Money.Of(dollars, ExchangeRates.Dollar).Amount;
    }

    /// <summary>
    /// Both times come from created_at, since no later check sets a time of its own.
    /// </summary>
    private static object Describe(Row row) => new
    {
        Id = row.Text("id"),
        ValidationStatus = "unverified",
        ValidatedAt = row.Time("created_at"),
        Platform = row.TextOrNull("platform"),
        Storefront = row.TextOrNull("storefront"),
        PaymentGateway = row.Text("payment_gateway"),
        TransactionId = row.Text("transaction_id"),
        Price = new Money(row.Text("amount"), row.Text("currency")),
        PriceUsd = new Money(row.Text("amount_usd"), ExchangeRates.Dollar),
        CreatedAt = row.Time("created_at"),
    };

    private sealed record Purchase(
        string? Sku, Money? Price, string? TransactionId, string? ProductType, Guid? PriceLocalizationId, string? PaymentGateway);
}
