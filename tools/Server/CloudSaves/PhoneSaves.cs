/*
 * Stores one save text for each id and gives it back by that id. Save inserts or replaces the row
 * and Load reads it; both tell the outcome in a success field rather than by an error status. The
 * timestamp route answers with the server clock in Unix milliseconds.
 */
using System.Globalization;
using Server.Data;
using Server.Hosting;

namespace Server.CloudSaves;

/// <summary>The older copies of phones, one for each id of the phone's game services, and the time of day.</summary>
internal sealed class PhoneSaves(Database database, ServerClock clock)
{
    private const int LongestId = 200;

    public void Map(IEndpointRouteBuilder site)
    {
        site.MapPost("/timestamp.php", () => Results.Json(new { timestamp = clock.Now }));
        site.MapPost("/saveMobile.php", Save);
        site.MapPost("/loadMobile.php", Load);
    }

    private async Task<IResult> Save(HttpRequest request)
    {
        var form = await request.ReadFieldsAsync();
        string? id = form["gameCenterId"], save = form["save"];
        if (string.IsNullOrEmpty(id) || id.Length > LongestId || string.IsNullOrEmpty(save))
            return Results.Json(new { success = false });

        // A missing or unreadable count is taken as 0, so without force it cannot replace a save
        // with a count above 0.
        bool isNumber = double.TryParse(form["activityCount"], NumberStyles.Float, CultureInfo.InvariantCulture, out double activity);
        bool isForced = form["forceCloudSave"] == "1";
        // One statement compares and writes, so no other save can slip in between. With a count of
        // 500 stored, an unforced 400 changes no row and success is false, while 500 or more
        // replaces the save. A new id is inserted whatever its count.
        using var session = database.Open();
        // Unless the player wants it, a younger game does not replace one that was played for longer.
        int changed = session.Execute(
            $"""
            INSERT INTO phone_saves (id, save, activity_count, saved_at) VALUES ({id}, {save}, {(isNumber ? activity : 0)}, {clock.Now})
            ON CONFLICT (id) DO UPDATE
            SET save = excluded.save, activity_count = excluded.activity_count, saved_at = excluded.saved_at
            WHERE {isForced} OR excluded.activity_count >= activity_count
            """);
        return Results.Json(new { success = changed > 0 });
    }

    private async Task<IResult> Load(HttpRequest request)
    {
        var form = await request.ReadFieldsAsync();
        using var session = database.Open();
        // A missing field becomes an empty id here. Save refuses empty ids, so the answer is then
        // success false with an empty response.
        string? save = session.Text($"SELECT save FROM phone_saves WHERE id = {form["gameCenterId"].ToString()}");
        return Results.Json(new { success = save is not null, response = save ?? "" });
    }
}
