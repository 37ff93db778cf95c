using System.Text.Json.Nodes;
using Logic.Texts;
using Server.Data;
using Server.Hosting;

namespace Server.CloudSaves;

/// <summary>The cloud saves of all accounts. Somebody else's answers like one that is not there.</summary>
internal sealed class CloudSaveStore(Database database, ServerClock clock)
{
    private const int MostOfAnAccount = 50; // The refusal names it, too.

    public List<CloudSaveRow> List(long account)
    {
        using var session = database.Open();
        return session.Query(
            $"SELECT cloud_saves.*, length(file) AS file_size FROM cloud_saves JOIN cloud_save_files USING (id) WHERE account_id = {account} ORDER BY id",
            CloudSaveRow.Read);
    }

    public CloudSaveRow Get(long account, long id)
    {
        using var session = database.Open();
        return Find(session, account, id);
    }

    public byte[] GetFile(long account, long id)
    {
        using var session = database.Open();
        return session.Bytes($"SELECT file FROM cloud_save_files JOIN cloud_saves USING (id) WHERE id = {id} AND account_id = {account}") ?? throw Refusal.NotFound();
    }

    public Task<CloudSaveRow> CreateAsync(long account, CloudSaveUpload upload) => database.WriteAsync(session =>
    {
        if (session.Number($"SELECT count(*) FROM cloud_saves WHERE account_id = {account}") >= MostOfAnAccount)
            throw Refusal.WrongInput("file", TTexts.there_are_50_cloud_saves_already);

        long id = session.Insert(
            $"""
            INSERT INTO cloud_saves
                (account_id, filename, platform, game_version, play_time, started_playing_at, metadata, created_at, updated_at)
            VALUES ({account}, {upload.Filename}, {upload.Platform}, {upload.GameVersion}, {upload.PlayTime},
                {upload.StartedPlayingAt}, {upload.Metadata.ToJsonString()}, {clock.Now}, {clock.Now})
            """);
        session.Execute($"INSERT INTO cloud_save_files (id, file) VALUES ({id}, {upload.File})");
        return Find(session, account, id);
    });

    public Task<CloudSaveRow> ReplaceAsync(long account, long id, CloudSaveUpload upload) => database.WriteAsync(session =>
    {
        var old = Find(session, account, id);
        RefuseLostProgress(old.Metadata, upload);

        // Always later than before: the game tells by this time whether a cloud save has changed.
        long now = Math.Max(clock.Now, old.UpdatedAt.ToUnixTimeMilliseconds() + 1);
        session.Execute(
            $"""
            UPDATE cloud_saves
            SET filename = {upload.Filename}, platform = {upload.Platform}, game_version = {upload.GameVersion},
                play_time = {upload.PlayTime}, started_playing_at = {upload.StartedPlayingAt},
                metadata = {upload.Metadata.ToJsonString()}, updated_at = {now}
            WHERE id = {id}
            """);
        session.Execute($"UPDATE cloud_save_files SET file = {upload.File} WHERE id = {id}");
        return Find(session, account, id);
    });

    public Task DeleteAsync(long account, long id) => database.WriteAsync(session =>
    {
        if (session.Execute($"DELETE FROM cloud_saves WHERE id = {id} AND account_id = {account}") == 0)
            throw Refusal.NotFound();
    });

    /// <summary>
    /// Another machine may have saved here since this one last did. An upload that says what it builds on is refused
    /// then. One that carries the very state that is here already is a repetition, or only changes the notes.
    /// </summary>
    private static void RefuseLostProgress(JsonNode old, CloudSaveUpload upload)
    {
        string? state = CloudSaveUpload.GetText(old, "local_timestamp");
        if (upload.BuildsOn is null || state is null || upload.BuildsOn == state || upload.State == state)
            return;
        throw new Refusal(StatusCodes.Status409Conflict, TTexts.this_cloud_save_changed_on_another_device_please_try_again) { Reason = "cloud-save:changed" };
    }

    private static CloudSaveRow Find(Session session, long account, long id) => session.First(
        $"SELECT cloud_saves.*, length(file) AS file_size FROM cloud_saves JOIN cloud_save_files USING (id) WHERE id = {id} AND account_id = {account}",
        CloudSaveRow.Read)
        ?? throw Refusal.NotFound();
}
