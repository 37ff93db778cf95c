using System.Text.Json;

namespace Server.Tests;

public sealed class CloudSaveTests : ServerTest
{
    private static readonly byte[] _game = [.. Enumerable.Range(0, 70_000).Select(i => (byte)(i * 31))];

    [Fact]
    public async Task A_save_comes_back_byte_for_byte_with_its_notes()
    {
        var ada = await NewMember("ada");
        var created = await ada.Save(_game, new { alias = "Größe <b>", activity_count = 1.5, auto_backup = true, none = (string?)null });
        long id = (long)created.Data["id"]!;

        Assert.Equal(_game, (await ada.Get($"/cloud-saves/{id}/file")).Bytes);
        var row = await ada.Get($"/cloud-saves/{id}");
        Assert.Equal(created.Text, row.Text);
        Assert.Equal(
            """{"alias":"Größe <b>","activity_count":1.5,"auto_backup":true,"none":null}""",
            row.Data["metadata"]!.ToJsonString(new() { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping }));
        Assert.Equal(
            (3600, "desktop", "auto-backup.txt", _game.Length, new DateTimeOffset(2024, 1, 2, 3, 4, 5, TimeSpan.Zero)),
            ((int)row.Data["play_time"]!, (string?)row.Data["platform"], (string?)row.Data["filename"], (int)row.Data["file_size"]!,
                (DateTimeOffset)row.Data["started_playing_at"]!));

        Assert.Equal(204, (await ada.Delete($"/cloud-saves/{id}")).Status);
        Assert.Empty((await ada.Get("/cloud-saves")).Data.AsArray());
    }

    [Fact]
    public async Task Somebody_elses_save_is_not_there()
    {
        Player ada = await NewMember("ada"), eve = await NewMember("eve");
        long id = (long)(await ada.Save(_game, new { })).Data["id"]!;

        Answer[] attempts =
        [
            await eve.Get($"/cloud-saves/{id}"), await eve.Get($"/cloud-saves/{id}/file"),
            await eve.Delete($"/cloud-saves/{id}"), await eve.Save([1], new { }, over: id),
        ];
        Assert.All(attempts, attempt => Assert.Equal(404, attempt.Status));
        Assert.Empty((await eve.Get("/cloud-saves")).Data.AsArray());
        Assert.Equal(_game, (await ada.Get($"/cloud-saves/{id}/file")).Bytes);
    }

    [Fact]
    public async Task An_unverified_address_keeps_cloud_saves_shut()
    {
        var ada = NewPlayer("ada");
        Assert.Equal(401, (await ada.Get("/cloud-saves")).Status);
        await ada.Register();
        var answer = await ada.Save(_game, new { });
        Assert.Equal((403, "auth:email-not-verified"), (answer.Status, answer.Reason));
    }

    [Fact]
    public async Task A_machine_that_was_away_does_not_overwrite_what_another_one_saved()
    {
        var ada = await NewMember("ada");
        long id = (long)(await ada.Save([1], new { local_timestamp = 100 })).Data["id"]!;

        Assert.Equal(200, (await ada.Save([2], new { local_timestamp = 200, builds_on = 100 }, id)).Status);
        var late = await ada.Save([3], new { local_timestamp = 300, builds_on = 100 }, id);
        Assert.Equal((409, "cloud-save:changed"), (late.Status, late.Reason));

        // The first answer was lost, and the same game comes again.
        Assert.Equal(200, (await ada.Save([2], new { local_timestamp = 200, builds_on = 100 }, id)).Status);
        Assert.Equal([2], (await ada.Get($"/cloud-saves/{id}/file")).Bytes);
    }

    [Theory]
    [InlineData("""{"alias":"a","alias":"b"}""")]
    [InlineData("""{"a":{"b":1,"b":2}}""")]
    [InlineData("""{"a":[[[[[[[[[[[[[[[[[[[[[[]]]]]]]]]]]]]]]]]]]]]]}""")]
    [InlineData("null")]
    public async Task Notes_that_no_game_could_read_are_refused(string notes)
    {
        var ada = await NewMember("ada");
        Assert.Equal(422, (await ada.Save(_game, JsonDocument.Parse(notes))).Status);
        Assert.Empty((await ada.Get("/cloud-saves")).Data.AsArray());
    }

    [Fact]
    public async Task What_is_no_game_or_too_large_is_refused_with_words()
    {
        var ada = await NewMember("ada");
        Answer[] attempts =
        [
            await ada.Save([], new { }), await ada.Save(new byte[9 << 20], new { }), await ada.Save(_game, "no object"),
            await ada.Post("/cloud-saves", new { file = "text" }),
        ];
        Assert.All(attempts, attempt => Assert.Equal(422, attempt.Status));
        Assert.All(attempts, attempt => Assert.NotEmpty(attempt.Message!));
        Assert.Equal(413, (await ada.Save(new byte[17 << 20], new { })).Status);
    }
}
