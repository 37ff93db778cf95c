using System.Globalization;
using Logic.Texts;
using Server.Accounts;
using Server.Hosting;

namespace Server.CloudSaves;

/// <summary>The cloud saves of whoever is signed in with a verified address.</summary>
internal sealed class CloudSaveEndpoints(AccountStore accounts, CloudSaveStore saves, Transfers transfers, Throttle throttle)
{
    public void Map(IEndpointRouteBuilder game)
    {
        var group = game.MapGroup("/cloud-saves");
        group.MapGet("", (HttpRequest request) => Answer(saves.List(GetOwner(request))));
        group.MapGet("/{id:long}", (long id, HttpRequest request) => Answer(saves.Get(GetOwner(request), id)));
        group.MapGet("/{id:long}/file", Download);
        group.MapDelete("/{id:long}", Delete);
        group.MapPost("", Create).WithMetadata(new LargestBody(Transfers.LargestRequest));
        group.MapPost("/{id:long}", Replace).WithMetadata(new LargestBody(Transfers.LargestRequest));
    }

    private async Task<IResult> Download(long id, HttpRequest request)
    {
        long owner = GetOwner(request);
        await WaitForTurn(request, owner, saves.Get(owner, id).FileSize);
        // As a stream, which is sent piece by piece: the connection would hold a second copy of the whole.
        return Results.Stream(new MemoryStream(saves.GetFile(owner, id)), "application/octet-stream");
    }

    private async Task<IResult> Create(HttpRequest request)
    {
        long owner = GetOwner(request);
        await WaitForTurn(request, owner, request.ContentLength);
        var upload = await CloudSaveUpload.ReadAsync(request);
        throttle.CountKept(request, upload.File.Length);
        return Answer(await saves.CreateAsync(owner, upload));
    }

    private async Task<IResult> Replace(long id, HttpRequest request)
    {
        long owner = GetOwner(request);
        await WaitForTurn(request, owner, request.ContentLength);
        var upload = await CloudSaveUpload.ReadAsync(request);
        // Forms cannot be sent with PUT everywhere, so the game says it in a field.
        if (request.Form["_method"] != "PUT")
            throw new Refusal(StatusCodes.Status405MethodNotAllowed, TTexts.the_server_could_not_read_the_request);
        throttle.CountKept(request, Math.Max(0, upload.File.Length - (int)saves.Get(owner, id).FileSize));
        return Answer(await saves.ReplaceAsync(owner, id, upload));
    }

    private async Task<IResult> Delete(long id, HttpRequest request)
    {
        await saves.DeleteAsync(GetOwner(request), id);
        return Results.NoContent();
    }

    /// <param name="length">Null when it is not known before.</param>
    private async Task WaitForTurn(HttpRequest request, long owner, long? length)
    {
        await transfers.WaitForTurnAsync(request, owner.ToString(CultureInfo.InvariantCulture));
        // One sender may have many accounts. This turn always comes second: nobody holds it who waits for another.
        if (length is not <= Transfers.OrdinarySize)
            await transfers.WaitForTurnAsync(request, request.GetSender());
    }

    private long GetOwner(HttpRequest request) => accounts.GetVerifiedAccount(request).Id;

    private static IResult Answer(object data) => Results.Json(new { data });
}
