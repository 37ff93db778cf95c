/*
 * Exercises the cloud-save endpoints over HTTP, with `Player` as the client of the server that the
 * base class provides. Most tests make a member, upload with `Save`, and then read the row, the
 * list or the file back, so that a refusal is checked together with what is stored afterwards.
 * Statuses tell the cases apart: 404 for another account's save, 409 for a stale copy, 422 for bad
 * content or a full account, 413 for an oversized body. The last test builds its requests by hand,
 * because it has to decide when each upload ends.
 */
using System.IO.Pipelines;
using System.Net;
using System.Net.Http.Headers;
using System.Text.Json;

namespace Server.Tests;

public sealed class CloudSaveTests : ServerTest
{
    /// <summary>
    /// The cast keeps the low eight bits, so index 9 gives 279 - 256 = 23. As 31 is odd, each run
    /// of 256 bytes holds every byte value once, and a conversion to text on the way would show.
    /// </summary>
    private static readonly byte[] _game = [.. Enumerable.Range(0, 70_000).Select(i => (byte)(i * 31))];

    [Fact]
    public async Task A_save_comes_back_byte_for_byte_with_its_notes()
    {
        var ada = await NewMember("ada");
        var created = await ada.Save(_game, new { alias = "Größe <b>", activity_count = 1.5, auto_backup = true, none = (string?)null });
        long id = (long)created.Data["id"]!;

        Assert.Equal(_game, (await ada.Get($"/cloud-saves/{id}/file")).Bytes);
        var row = await ada.Get($"/cloud-saves/{id}");
        // Compares the raw text, so the upload's answer and the later row must agree in fields,
        // order and spelling.
        Assert.Equal(created.Text, row.Text);
        // The default encoder would escape the umlaut and the angle brackets, and the literal
        // would not match. Comparing text also pins the order of the notes, the number 1.5 and the
        // null that has to stay.
        Assert.Equal(
            """{"alias":"Größe <b>","activity_count":1.5,"auto_backup":true,"none":null}""",
            row.Data["metadata"]!.ToJsonString(new() { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping }));
        // All but the length are constants that `Player.Save` puts into its form; change both
        // together.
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

        // The calls run one after the other, the overwrite last. 404 is expected even for an id
        // that exists, so the answer does not reveal it; reading ada's file at the end shows that
        // neither the delete nor the overwrite took effect.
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
    public async Task Each_account_has_room_for_fifty()
    {
        Player ada = await NewMember("ada"), eve = await NewMember("eve");
        for (int i = 0; i < 50; i++)
            Assert.Equal(200, (await ada.Save([1], new { })).Status);
        // The 51st save is refused, while eve's first one passes: the count belongs to the
        // account, not to the address that both share.
        Assert.Equal(422, (await ada.Save([1], new { })).Status);
        Assert.Equal(200, (await eve.Save([1], new { })).Status);
    }

    [Fact]
    public async Task An_unverified_address_keeps_cloud_saves_shut()
    {
        // Without `Register` there is no token, hence 401. Registering sets the token but leaves
        // the mailed link unopened, hence 403 with a reason that the game can act on.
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

        // `builds_on` names the timestamp of the copy this machine last saw. It is 100, as stored,
        // so the save is accepted and the stored timestamp becomes 200. The next call still names
        // 100 and gets 409.
        Assert.Equal(200, (await ada.Save([2], new { local_timestamp = 200, builds_on = 100 }, id)).Status);
        var late = await ada.Save([3], new { local_timestamp = 300, builds_on = 100 }, id);
        Assert.Equal((409, "cloud-save:changed"), (late.Status, late.Reason));

        // The first answer was lost, and the same game comes again.
        Assert.Equal(200, (await ada.Save([2], new { local_timestamp = 200, builds_on = 100 }, id)).Status);
        // The repeat names 100 as well, but brings the timestamp and the byte that are already
        // stored, so it counts as done. The refused [3] has left no trace.
        Assert.Equal([2], (await ada.Get($"/cloud-saves/{id}/file")).Bytes);
    }

    /// <summary>
    /// The cases are a name given twice at the top, the same further down, arrays nested very
    /// deeply, and a null where an object belongs.
    /// </summary>
    [Theory]
    [InlineData("""{"alias":"a","alias":"b"}""")]
    [InlineData("""{"a":{"b":1,"b":2}}""")]
    [InlineData("""{"a":[[[[[[[[[[[[[[[[[[[[[[]]]]]]]]]]]]]]]]]]]]]]}""")]
    [InlineData("null")]
    public async Task Notes_that_no_game_could_read_are_refused(string notes)
    {
        var ada = await NewMember("ada");
        // `JsonDocument` keeps repeated names and writes them out again, so they reach the server;
        // an anonymous object could not hold them.
        Assert.Equal(422, (await ada.Save(_game, JsonDocument.Parse(notes))).Status);
        Assert.Empty((await ada.Get("/cloud-saves")).Data.AsArray());
    }

    [Fact]
    public async Task What_is_no_game_or_too_large_is_refused_with_words()
    {
        var ada = await NewMember("ada");
        // In order: an empty file, one of 9 MiB, notes that are a JSON string, and a JSON body
        // where a form with a file is expected.
        Answer[] attempts =
        [
            await ada.Save([], new { }), await ada.Save(new byte[9 << 20], new { }), await ada.Save(_game, "no object"),
            await ada.Post("/cloud-saves", new { file = "text" }),
        ];
        Assert.All(attempts, attempt => Assert.Equal(422, attempt.Status));
        Assert.All(attempts, attempt => Assert.NotEmpty(attempt.Message!));
        // 17 MiB get 413 where 9 MiB got 422, so the limit for the whole body lies between the
        // two. No message is asked for here.
        Assert.Equal(413, (await ada.Save(new byte[17 << 20], new { })).Status);
    }

    [Fact]
    public async Task Large_games_of_a_sender_wait_their_turn_whatever_the_account_and_hold_up_no_small_one()
    {
        var players = await Task.WhenAll(Enumerable.Range(0, 6).Select(number => NewMember("ada" + number)));
        // With a finite timeout the handler would send the body after a while even without the
        // server's go-ahead, and a waiting upload would no longer be told from one being read.
        using var http = new HttpClient(new SocketsHttpHandler { Expect100ContinueTimeout = Timeout.InfiniteTimeSpan });
        async Task<HttpStatusCode> Send(Player player, HttpContent game)
        {
            using var request = new HttpRequestMessage(HttpMethod.Post, Server.Address + "/api/games/vellmoor-1/cloud-saves")
            {
                Content = new MultipartFormDataContent { { game, "file", "x" } },
            };
            // The game is sent when the server begins to read it.
            request.Headers.ExpectContinue = true;
            request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", player.Token);
            using var answer = await http.SendAsync(request);
            return answer.StatusCode;
        }

        var end = new TaskCompletionSource();
        // Sends 100 bytes and leaves the pipe open, so the upload can't finish before `end` is
        // set. The length is unknown to the server, which therefore can't treat it as small. A
        // refusal completes `sending` early; without `WhenAny` on both, a refused upload would
        // wait for `end` too.
        async Task<HttpStatusCode> SendSlowly(Player player)
        {
            var game = new Pipe();
            await game.Writer.WriteAsync(_game.AsMemory(0, 100));
            var sending = Send(player, new StreamContent(game.Reader.AsStream()));
            await Task.WhenAny(sending, end.Task);
            await game.Writer.CompleteAsync();
            return await sending;
        }

        // Four are on their way, and sixteen wait.
        var uploads = players.SelectMany(player => Enumerable.Range(0, 4).Select(_ => SendSlowly(player))).ToList();
        // Six players with four uploads each make 24; less 4 running and 16 waiting, 4 are
        // refused. The others can't complete yet, so whatever `WhenAny` returns here must be a
        // refusal.
        for (int refused = 0; refused < 4; refused++)
        {
            var upload = await Task.WhenAny(uploads);
            Assert.Equal(HttpStatusCode.TooManyRequests, await upload);
            uploads.Remove(upload);
        }
        // This content states its length of 70,000 bytes. It passes while all places for large
        // games are taken, though it comes from the same address.
        Assert.Equal(HttpStatusCode.OK, await Send(await NewMember("bob"), new ByteArrayContent(_game)));

        end.SetResult();
        // The twenty that are left, running or waiting, must all succeed once their bodies may
        // end.
        Assert.All(await Task.WhenAll(uploads), status => Assert.Equal(HttpStatusCode.OK, status));
    }
}
