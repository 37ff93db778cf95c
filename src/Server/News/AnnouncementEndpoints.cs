/*
 * Shows each player the newest announcement until a reading of it is noted. The two handlers meet
 * only in the table announcement_readings: a row that NoteReading writes there makes GetLatest
 * answer without content for that player from then on.
 */
using Server.Data;
using Server.Hosting;

namespace Server.News;

/// <summary>The latest news for players, and how they took it.</summary>
internal sealed class AnnouncementEndpoints(Database database, ServerClock clock, Throttle throttle)
{
    private const int LongestLocale = 100;
    private const int BytesOfAReading = 300;

    public void Map(IEndpointRouteBuilder game)
    {
        game.MapGet("/announcements/latest", GetLatest);
        game.MapPost("/announcements/interactions", NoteReading);
    }

    /// <summary>Games show what they get. So whoever has read the latest news gets none, at the next start or on another machine.</summary>
    private IResult GetLatest(HttpRequest request)
    {
        using var session = database.Open();
        // The newest announcement is picked first and its readings are looked at after. With
        // announcements 1 to 3 and a reading of 3, the player gets nothing, even if 2 was never
        // read.
        object? latest = session.First(
            $"""
            SELECT * FROM (SELECT * FROM announcements ORDER BY id DESC LIMIT 1)
            WHERE NOT EXISTS (SELECT 1 FROM announcement_readings WHERE announcement_id = id AND player = {request.GetPlayer()})
            """, Describe);
        return latest is null ? Results.NoContent() : Results.Json(latest);
    }

    private async Task<IResult> NoteReading(Reading reading, HttpRequest request)
    {
        // A missing locale passes, since comparing null is false, and is kept as an empty text.
        if (reading.Locale?.Length > LongestLocale)
            throw Refusal.Unreadable();
        throttle.CountKept(request, BytesOfAReading);
        string player = request.GetPlayer();
        // Selecting from announcements means that an unknown or missing id adds no row, yet gets
        // the same answer.
        await database.WriteAsync(session => session.Execute(
            $"""
            INSERT INTO announcement_readings (announcement_id, player, read_time, clicked, locale, received_at)
            SELECT id, {player}, {reading.ReadTime}, {reading.Clicked}, {reading.Locale ?? ""}, {clock.Now}
            FROM announcements WHERE id = {reading.AnnouncementId}
            """));
        return Results.NoContent();
    }

    /// <summary>
    /// The id goes out as text, which is also how a Reading brings it back.
    /// </summary>
    private static object Describe(Row row) => new
    {
        Id = row.Number("id").ToString(),
        Locale = "en",
        Title = row.Text("title"),
        Body = row.Text("body"),
        Button = row.TextOrNull("button"),
        Link = row.TextOrNull("link"),
        Image = row.TextOrNull("image") is { } url ? new { Url = url, Alt = row.Text("title") } : null,
    };

    private sealed record Reading(string? AnnouncementId, long ReadTime, bool Clicked, string? Locale);
}
