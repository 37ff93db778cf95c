/*
 * Maps the HTTP routes for listing, reading, creating, replacing and deleting cloud saves. Each
 * handler gets the account id through GetOwner and passes it to the store together with the save's
 * id, so that the store knows whose save is meant. JSON answers wrap their content in a data
 * member; a file goes out as plain bytes, and a deletion is answered without a body.
 */
using Server.Accounts;
using Server.Hosting;

namespace Server.CloudSaves;

/// <summary>The cloud saves of whoever is signed in with a verified address.</summary>
internal sealed class CloudSaveEndpoints(AccountStore accounts, CloudSaveStore saves)
{
    public void Map(IEndpointRouteBuilder game)
    {
        var group = game.MapGroup("/cloud-saves");
        group.MapGet("", (HttpRequest request) => Answer(saves.List(GetOwner(request))));
        group.MapGet("/{id:long}", (long id, HttpRequest request) => Answer(saves.Get(GetOwner(request), id)));
        group.MapGet("/{id:long}/file", (long id, HttpRequest request) =>
            Results.Bytes(saves.GetFile(GetOwner(request), id), "application/octet-stream"));
        group.MapDelete("/{id:long}", Delete);
        group.MapPost("", Create);
        // A POST to an existing id replaces the save only if the form's _method is exactly PUT;
        // otherwise it ends with 405 before the store is asked to change anything.
        group.MapPost("/{id:long}", Replace);
    }

    private async Task<IResult> Create(HttpRequest request)
    {
        // The owner is settled before the upload is read, so a failing account check ends the
        // request first.
        long owner = GetOwner(request);
        return Answer(saves.Create(owner, await CloudSaveUpload.ReadAsync(request)));
    }

    private async Task<IResult> Replace(long id, HttpRequest request)
    {
        long owner = GetOwner(request);
        var upload = await CloudSaveUpload.ReadAsync(request);
        // Forms cannot be sent with PUT everywhere, so the game says it in a field.
        if (request.Form["_method"] != "PUT")
            throw new Refusal(StatusCodes.Status405MethodNotAllowed, "The server could not read the request.");
        return Answer(saves.Replace(owner, id, upload));
    }

    private IResult Delete(long id, HttpRequest request)
    {
        saves.Delete(GetOwner(request), id);
        return Results.NoContent();
    }

    private long GetOwner(HttpRequest request) => accounts.GetVerifiedAccount(request).Id;

    private static IResult Answer(object data) => Results.Json(new { data });
}
