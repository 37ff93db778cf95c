/*
 * Stores what games report: one row for the session and one for each of its events. Keep checks
 * the batch, counts its size with the throttle, and only then hands it to Insert, so a batch that
 * fails a check writes nothing. Insert puts all rows in through the one session that WriteAsync
 * gives it.
 */
using System.Text.Json;
using Server.Data;
using Server.Hosting;

namespace Server.Analytics;

/// <summary>What games report about how they are played, each event once and in the order of its session.</summary>
internal sealed class EventEndpoints(Database database, ServerClock clock, Throttle throttle)
{
    private const int MostEvents = 1000;

    public void Map(IEndpointRouteBuilder game) => game.MapPost("/v2/events", Keep);

    private async Task<IResult> Keep(Batch batch, HttpRequest request)
    {
        var description = JsonText.TryParse(batch.Session?.GetRawText());
        // A missing description or a missing id comes out as null, which is no Guid, so both end
        // in this refusal.
        if (!Guid.TryParse(description?["id"]?.ToString(), out var id))
            throw Refusal.WrongInput("session", "The events belong to no session.");
        var events = batch.Events ?? [];
        if (events.Length > MostEvents)
            throw Refusal.WrongInput("events", "Those are too many events at once.");
        if (events.Contains(null))
            throw Refusal.Unreadable("One of the events is missing.");

        string player = request.GetPlayer(), text = description!.ToJsonString();
        throttle.CountKept(request, text.Length + events.Sum(one => one!.Length));
        // The id goes in as the parsed Guid writes itself, so one id spelled in capitals or in
        // small letters names the same session.
        await database.WriteAsync(session => Insert(session, id.ToString(), player, text, events!));
        return Results.NoContent();
    }

    private void Insert(Session session, string sessionId, string player, string description, Event[] events)
    {
        // The first batch sets the player. Later ones replace only the description and the time.
        session.Execute(
            $"""
            INSERT INTO event_sessions (id, player, description, last_heard_at)
            VALUES ({sessionId}, {player}, {description}, {clock.Now})
            ON CONFLICT (id) DO UPDATE SET description = excluded.description, last_heard_at = excluded.last_heard_at
            """);
        // A batch comes again when its answer was lost.
        foreach (var one in events)
        {
            session.Execute(
                $"""
                INSERT OR IGNORE INTO events (id, session_id, name, happened_at, properties)
                VALUES ({one.Id.ToString()}, {sessionId}, {one.Name ?? ""}, {one.T ?? ""}, {one.Text})
                """);
        }
    }

    private sealed record Batch(Event?[]? Events, JsonElement? Session);

    private sealed record Event(Guid Id, string? Name, string? T, JsonElement? Properties)
    {
        /// <summary>
        /// A flat share for each event: one with a name of 5 letters, no time and no properties
        /// counts 100 + 2 for "{}" + 5 = 107.
        /// </summary>
        private const int LengthOfIds = 100;

        public string Text { get; } = Properties?.GetRawText() ?? "{}";
        public int Length => LengthOfIds + Text.Length + (Name?.Length ?? 0) + (T?.Length ?? 0);
    }
}
