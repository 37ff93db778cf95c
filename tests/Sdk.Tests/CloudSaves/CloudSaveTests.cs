/*
 * Checks uploading, replacing, reading and downloading cloud saves against the test server.
 * Uploads are compared as the server's plain listing of the form, one line for each field, and
 * replies come from the Saved sample, whose metadata holds a value of each simple kind.
 */
namespace Sdk.Tests.CloudSaves;

public sealed class CloudSaveTests : SdkTest
{
    /// <summary>
    /// The player number is 2^53 + 1, which a double cannot hold; read through one, it would end in
    /// 2 instead of 3.
    /// </summary>
    private const string Saved = """{"data":{"id":12,"play_time":3600,"platform":"desktop","metadata":{"zone":3,"player":9007199254740993,"gold":1.5,"name":"a","done":true,"none":null}}}""";

    [Fact]
    public void An_upload_is_a_form() => Play(async () =>
    {
        Answer(Saved);
        // Play time is cut to whole seconds, not rounded: 59.9 is sent as 59. A file name that is
        // not given becomes save.dat.
        await Tallowmere.CloudSaves.CreateAsync(new() { File = "bytes"u8.ToArray(), PlayTime = TimeSpan.FromSeconds(59.9) });
        Assert.Equal("POST /api/games/game-1/cloud-saves", LastRequest.Line);
        Assert.Equal("file save.dat application/octet-stream bytes\nplay_time 59\nmetadata {}\n", LastRequest.Body);

        // An update travels as a POST with a _method field saying PUT. The start of play is sent
        // only when it is set, as here, while an entry that is null stays in the metadata.
        var save = await Tallowmere.CloudSaves.UpdateAsync(12, new()
        {
            FileName = "my.txt",
            StartedPlayingAt = new(2024, 1, 2, 3, 4, 5, TimeSpan.Zero),
            Metadata = { ["zone"] = 3, ["none"] = null },
        });
        Assert.Equal("POST /api/games/game-1/cloud-saves/12", LastRequest.Line);
        Assert.Equal("""
            file my.txt application/octet-stream 
            play_time 0
            started_playing_at 2024-01-02T03:04:05.0000000+00:00
            metadata {"zone":3,"none":null}
            _method PUT

            """, LastRequest.Body);
        Assert.Equal((12, TimeSpan.FromHours(1), GamePlatform.Desktop), (save!.Id, save.PlayTime, save.Platform));
    });

    /// <summary>
    /// Without an id, or with 0, a save is created straight away. With an id the update is tried
    /// first, and only 404 and 403, which say that the save is gone or not the player's, lead to a
    /// new one; after 409 or 500 the save may still exist, so the failure is passed on.
    /// </summary>
    [Theory]
    [InlineData(null, 200, "POST")]
    [InlineData(0, 200, "POST")]
    [InlineData(12, 200, "POST/12")]
    [InlineData(12, 404, "POST/12 POST")]
    [InlineData(12, 403, "POST/12 POST")]
    [InlineData(12, 409, "POST/12 failed")]
    [InlineData(12, 500, "POST/12 failed")]
    public void A_lost_cloud_save_is_made_anew(int? id, int updateStatus, string steps) => Play(async () =>
    {
        Server.Answers = request => request.Line.EndsWith("/12") ? new(Saved, updateStatus) : new(Saved);
        var failure = await Record.ExceptionAsync(() => Tallowmere.CloudSaves.UpdateOrCreateAsync(id, new()));
        var requests = Server.Requests.Select(request => request.Line.Replace(" /api/games/game-1/cloud-saves", ""));
        Assert.Equal(steps, string.Join(' ', requests) + (failure == null ? "" : " failed"));
    });

    /// <summary>
    /// The type of the fallback decides how a value is read, so 3 can come back as a long, a double
    /// or a text. The fallback itself is returned for null and for missing entries, but not for a
    /// text that is no number: that throws.
    /// </summary>
    [Fact]
    public void Metadata_is_read_as_what_the_game_needs() => Play(async () =>
    {
        Answer(Saved);
        var save = (await Tallowmere.CloudSaves.GetAsync(12))!;
        Assert.Equal((3L, 3.0, "3", 1.5, true),
            (save.GetMetadata("zone", 0L), save.GetMetadata("zone", 0.0), save.GetMetadata("zone", ""), save.GetMetadata("gold", 0.0), save.GetMetadata("done", false)));
        Assert.Equal(9007199254740993, save.GetMetadata("player", 0L));
        Assert.Equal((9L, "x"), (save.GetMetadata("none", 9L), save.GetMetadata("missing", "x")));
        Assert.Throws<FormatException>(() => save.GetMetadata("name", 0L));
    });

    [Fact]
    public void A_file_comes_back_byte_for_byte() => Play(async () =>
    {
        // Multiplying by 31 and keeping the low byte brings in every byte value, for example 9 *
        // 31 = 279 gives 23. Many do not form valid UTF-8, so treating the file as text on the way
        // would change it.
        byte[] file = [.. Enumerable.Range(0, 1 << 16).Select(i => (byte)(i * 31))];
        Server.Answers = _ => new(file, 200, "application/octet-stream");
        Assert.Equal(file, await Tallowmere.CloudSaves.DownloadAsync(12));
        Assert.Equal("GET /api/games/game-1/cloud-saves/12/file", LastRequest.Line);
    });
}
