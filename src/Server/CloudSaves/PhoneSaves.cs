/*
 * Answers two form posts: one stores a save as text under the id that the form names, the other
 * gives it back. Map settles, when the routes are made, whether they reach the database or only
 * report failure. Both handlers wait for a turn under the sender's key before they read the form,
 * so a waiting request has no parsed save in memory yet. Storing is a single database change, so
 * the sender's count and the save are kept or dropped together.
 */
using System.Globalization;
using Microsoft.AspNetCore.Http.Features;
using Server.Data;
using Server.Hosting;

namespace Server.CloudSaves;

/// <summary>
/// The older copies of phones, one for each id of the phone's game services. Whoever knows such an id reads and replaces
/// the save, so all this is off unless the server is started with it.
/// </summary>
internal sealed class PhoneSaves(Database database, ServerClock clock, Transfers transfers)
{
    private const int LongestId = 200;
    private const int MostOfASender = 50;

    /// <summary>
    /// The save is a plain form field here, not a file, and the default limit for such a field, 4
    /// MiB, is below the 8 MiB of LargestSave.
    /// </summary>
    private static readonly FormOptions _form = new()
    {
        ValueLengthLimit = Transfers.LargestSave,
        ValueCountLimit = 8,
        BufferBodyLengthLimit = Transfers.LargestRequest,
    };

    public void Map(IEndpointRouteBuilder site, bool isOn)
    {
        if (isOn)
        {
            site.MapPost("/saveMobile.php", Save).WithMetadata(new LargestBody(Transfers.LargestRequest));
            site.MapPost("/loadMobile.php", Load);
        }
        else
        {
            site.MapPost("/saveMobile.php", () => Results.Json(new { success = false }));
            site.MapPost("/loadMobile.php", () => AnswerLoad(null));
        }
    }

    private async Task<IResult> Save(HttpRequest request)
    {
        string sender = request.GetSender();
        await transfers.WaitForTurnAsync(request, sender);
        var form = await request.ReadFieldsAsync(_form);
        string? id = form["gameCenterId"], save = form["save"];
        if (string.IsNullOrEmpty(id) || id.Length > LongestId || string.IsNullOrEmpty(save))
            return Results.Json(new { success = false });

        // A missing, unreadable or infinite count is stored as 0, so without force it cannot
        // replace a save with a count above 0.
        bool isNumber = double.TryParse(form["activityCount"], NumberStyles.Float, CultureInfo.InvariantCulture, out double activity)
            && double.IsFinite(activity);
        bool isForced = form["forceCloudSave"] == "1";
        // With 120 stored, an upload with 90 changes no row, so Execute gives 0 and the game hears
        // false; 120 again, or 90 with force, replaces the save.
        bool isSaved = await database.WriteAsync(session =>
        {
            if (!session.Exists($"SELECT id FROM phone_saves WHERE id = {id}"))
            {
                // Only an id without a save counts here: a sender with 50 noted is refused
                // another, but can still replace existing ones.
                if (session.Number($"SELECT count(*) FROM phone_save_senders WHERE sender = {sender}") >= MostOfASender)
                    return false;
                session.Execute($"INSERT INTO phone_save_senders (id, sender) VALUES ({id}, {sender})");
            }
            // Unless the player wants it, a younger game does not replace one that was played for longer.
            return session.Execute(
                $"""
                INSERT INTO phone_saves (id, save, activity_count, saved_at) VALUES ({id}, {save}, {(isNumber ? activity : 0)}, {clock.Now})
                ON CONFLICT (id) DO UPDATE
                SET save = excluded.save, activity_count = excluded.activity_count, saved_at = excluded.saved_at
                WHERE {isForced} OR excluded.activity_count >= activity_count
                """) > 0;
        });
        return Results.Json(new { success = isSaved });
    }

    private async Task<IResult> Load(HttpRequest request)
    {
        await transfers.WaitForTurnAsync(request, request.GetSender());
        var form = await request.ReadFieldsAsync();
        // Opened after the last await, because the few reading sessions must not be held while a
        // slow body arrives.
        using var session = database.Open();
        return AnswerLoad(session.Text($"SELECT save FROM phone_saves WHERE id = {form["gameCenterId"].ToString()}"));
    }

    private static IResult AnswerLoad(string? save) => Results.Json(new { success = save is not null, response = save ?? "" });
}
