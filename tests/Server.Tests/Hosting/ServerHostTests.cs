/*
 * Tests the server as a whole: its clock, faults made on purpose, unreadable requests, its
 * commands, and what is left after a kill. Some tests talk to the `Server` of the base class
 * inside the test process, others start `Server.dll` with `dotnet` on the same data folder. Tests
 * that start a second server dispose the first one beforehand and call `InitializeAsync`
 * afterwards, which puts a server back in its place.
 */
using System.Diagnostics;
using System.Net.Http.Headers;
using System.Net.Sockets;
using Server.Data;
using Server.Hosting;

namespace Server.Tests;

public sealed class ServerHostTests : ServerTest
{
    [Fact]
    public async Task The_time_is_one_whole_number_and_can_be_moved()
    {
        var time = new DateTimeOffset(2030, 5, 6, 23, 54, 0, TimeSpan.Zero);
        Server.Clock.MoveTo(time);
        var answer = await NewPlayer("ada").PostForm("/timestamp.php", ("rnd", "1"));
        // The body must have exactly one field, whatever its name. The clock goes on after it was
        // moved, hence the thirty seconds of leeway.
        Assert.InRange((long)Assert.Single(answer.Body!.AsObject()).Value!, time.ToUnixTimeMilliseconds(), time.AddSeconds(30).ToUnixTimeMilliseconds());
    }

    [Fact]
    public async Task It_tells_why_it_cannot_listen()
    {
        // At home the public address is the router's.
        var failure = await Assert.ThrowsAsync<IOException>(() => ServerHost.StartAsync(Options with { Address = "http://203.0.113.7:8787" }));
        // The expected text comes from the system's own error, so the test holds in any language
        // and on any platform.
        Assert.Contains(new SocketException((int)SocketError.AddressNotAvailable).Message, failure.Message);
    }

    [Fact]
    public async Task Requests_go_wrong_on_purpose()
    {
        var ada = await NewMember("ada");
        Server.Faults.Add("/cloud-saves", Faults.LostAnswer, times: 1);
        Server.Faults.Add("/cloud-saves", Faults.CutConnection, times: 1);
        // Both requests look equally broken to the client, yet one save is there afterwards: work
        // whose answer is lost stays done, so a game can't tell from the failure alone.
        await Assert.ThrowsAnyAsync<HttpRequestException>(() => ada.Save([1], new { }));
        await Assert.ThrowsAnyAsync<HttpRequestException>(() => ada.Save([2], new { }));
        Assert.Single((await ada.Get("/cloud-saves")).Data.AsArray());

        Server.Faults.Add("/profile", Faults.Answer(503, """{"message":"Back soon"}"""), times: 1);
        var answer = await ada.Get("/profile");
        Assert.Equal((503, "Back soon"), (answer.Status, answer.Message));
        Server.Faults.Add("/profile", Faults.Slow(TimeSpan.FromMilliseconds(300)), times: 1);
        long start = Stopwatch.GetTimestamp();
        await ada.Get("/profile");
        // Ten milliseconds less than the delay, as timers are not exact.
        Assert.True(Stopwatch.GetElapsedTime(start).TotalMilliseconds >= 290);

        // The empty path also takes in an address outside the account API. `Answer` carries only
        // status and body, so a plain client is needed to see the content type.
        Server.Faults.Add("", Faults.WrongType);
        using var http = new HttpClient();
        var type = (await http.GetAsync(Server.Address + "/getgameskus.php")).Content.Headers.ContentType;
        Assert.Equal("text/html", type?.MediaType);
    }

    [Fact]
    public async Task What_it_cannot_read_is_answered_with_words()
    {
        // Each message names the spot that could not be read, as a path: a null currency in the
        // first price gives `prices[0].currency`. A null list entry gets a sentence of its own.
        var ada = NewPlayer("ada");
        (string Path, string Body, string Message)[] requests =
        [
            ("/v2/coupons/redeem", "{", "The server could not read the request."),
            ("/v2/coupons/redeem", """{"code":"A","code":"B"}""", "The server could not read this part of the request: code"),
            ("/prices", """{"prices":[null]}""", "One of the prices is missing."),
            ("/prices", """{"prices":[{"amount":"1","currency":null}]}""", "The server could not read this part of the request: prices[0].currency"),
            ("/v2/events", """{"events":[null],"session":{"id":"6f9619ff-8b86-d011-b42d-00c04fc964ff"}}""", "One of the events is missing."),
            ("/purchases", """{"price":{"amount":"1"},"transaction_id":"T","payment_gateway":"steam"}""", "The server could not read this part of the request: price"),
        ];
        foreach (var (path, body, message) in requests)
        {
            // The body is sent as raw text, since a serializer could not produce a lone brace or a
            // repeated name.
            using var content = new StringContent(body, new MediaTypeHeaderValue("application/json"));
            var answer = await ada.Send(HttpMethod.Post, path, content);
            Assert.Equal((400, message), (answer.Status, answer.Message));
        }
        // This older kind of address reports failure in the body, so `success` is checked and not
        // the status.
        Assert.False((bool)(await ada.Post("/clans/getGuildInfo.php", new { uid = "ada" })).Body!["success"]!);
        // 70,000 letters are too much for an ordinary request, though a game file of that size is
        // accepted as an upload.
        Assert.Equal(413, (await ada.Post("/login", new { email = new string('a', 70_000) })).Status);
    }

    [Fact]
    public async Task Phones_keep_nothing_here_unless_the_server_is_told_so()
    {
        // The options of this class leave phone saves off. Both answers still have the shape a
        // phone reads, with an empty `response` when loading.
        var ada = NewPlayer("ada");
        Assert.Equal("""{"success":false}""", (await ada.PostForm("/saveMobile.php", ("gameCenterId", "google_7"), ("save", "game"))).Text);
        Assert.Equal("""{"success":false,"response":""}""", (await ada.PostForm("/loadMobile.php", ("gameCenterId", "google_7"))).Text);
    }

    [Fact]
    public async Task Nothing_that_was_answered_is_lost_when_it_is_killed()
    {
        var ada = await NewMember("ada");
        string token = ada.Token!;
        long id = (long)(await ada.Save([0], new { })).Data["id"]!;
        // Stops the server in this process first, so that only the one to be killed serves the
        // data.
        await Server.DisposeAsync();

        byte answered = 0;
        using (var server = StartProcess(out string address))
        {
            using var http = new HttpClient { BaseAddress = new Uri(address) };
            http.DefaultRequestHeaders.Authorization = new AuthenticationHeaderValue("Bearer", token);
            var saving = Task.Run(async () =>
            {
                // Has no end of its own: it stops with the exception of the first request that
                // fails after the kill.
                for (byte next = 1; ; next++)
                {
                    using var form = new MultipartFormDataContent { { new ByteArrayContent([next]), "file", "x" }, { new StringContent("PUT"), "_method" } };
                    (await http.PostAsync($"/api/games/vellmoor-1/cloud-saves/{id}", form)).EnsureSuccessStatusCode();
                    // Counts a byte only after its successful answer. If this is 23 at the kill,
                    // the file must hold 23, or 24 when that was written but not yet answered.
                    // `Volatile` is needed because the test reads it from another thread.
                    Volatile.Write(ref answered, next);
                }
            });
            while (Volatile.Read(ref answered) < 20)
                await Task.Delay(5);
            // A kill leaves the process no chance to flush or close anything, so what counts must
            // be on the disk by then.
            server.Kill();
            await server.WaitForExitAsync();
            // Also observes the exception, and makes sure that `answered` no longer changes before
            // it is compared.
            await Assert.ThrowsAnyAsync<Exception>(() => saving);
        }

        await InitializeAsync();
        var again = NewPlayer("ada");
        // The token from before the kill must still be good, as nobody signs in again.
        again.Token = token;
        // The last one may have been written though its answer did not come out any more.
        Assert.InRange((await again.Get($"/cloud-saves/{id}/file")).Bytes[0], answered, answered + 1);
    }

    /// <summary>Not in the folder where it was started: that one may be replaced by the next version's.</summary>
    [Fact]
    public void The_data_lie_with_the_user_even_with_one_who_has_none_yet()
    {
        string program = Path.Combine(AppContext.BaseDirectory, "Server.dll");
        // The home folder is the test's own, so the path in the help text has to begin there. Only
        // its beginning is compared.
        using var server = Process.Start(new ProcessStartInfo("dotnet", [program, "--help"])
        {
            RedirectStandardOutput = true,
            Environment = { ["HOME"] = DataFolder, ["XDG_DATA_HOME"] = "" },
        })!;
        Assert.Contains($"everything is kept, {DataFolder}/", server.StandardOutput.ReadToEnd());
    }

    [Fact]
    public async Task A_command_that_the_disk_refuses_ends_with_one_line()
    {
        using var data = new Database(Path.Combine(DataFolder, "server.db"));
        // The trigger makes every insert into this table fail, which stands for a full disk
        // without filling one.
        await data.WriteAsync(session => session.Run(
            "CREATE TRIGGER full BEFORE INSERT ON announcements BEGIN SELECT RAISE(ABORT, 'no room'); END"));
        string program = Path.Combine(AppContext.BaseDirectory, "Server.dll");
        using var command = Process.Start(new ProcessStartInfo("dotnet", [program, "announce", "A", "B", "--data", DataFolder])
        {
            RedirectStandardError = true,
        })!;
        // One line only, so no stack trace may follow the message. It is read to the end before
        // waiting for the exit, as a full pipe would block the command.
        Assert.Contains("no room", Assert.Single((await command.StandardError.ReadToEndAsync()).TrimEnd().Split('\n')));
        await command.WaitForExitAsync();
        Assert.Equal(1, command.ExitCode);
    }

    [Fact]
    public async Task A_command_whose_words_the_disk_refuses_has_worked()
    {
        if (!OperatingSystem.IsLinux())
            return;
        string program = Path.Combine(AppContext.BaseDirectory, "Server.dll");
        // The shell takes the two paths as `$0` and `$1`, so blanks in them do no harm. Writing to
        // `/dev/full` fails for lack of space. The announcement itself is stored by then, so the
        // exit code must be 0: an error would invite a second try.
        using var command = Process.Start("sh", ["-c", "exec dotnet \"$0\" announce A B --data \"$1\" > /dev/full", program, DataFolder]);
        await command.WaitForExitAsync();
        Assert.Equal(0, command.ExitCode);
    }

    [Fact]
    public async Task A_mailed_link_that_fails_shows_a_page_and_leaves_its_secret_out_of_the_log()
    {
        await Server.DisposeAsync();
        using var server = StartProcess(out string address);
        // Without its table the look-up of the link fails inside the server, which is the error
        // that the page and the log have to handle.
        using (var data = new Database(Path.Combine(DataFolder, "server.db")))
            await data.WriteAsync(session => session.Run("DROP TABLE mail_links"));
        using var http = new HttpClient { DefaultRequestHeaders = { { "Accept", "text/html" } } };
        var page = await http.GetAsync(address + "/password/5ec4e7");
        string? first = null, line;
        // Keeps the first line to check the form of its time, and reads on until a line mentions
        // the link's path or the output ends. `StartProcess` has already consumed the line that
        // begins with "Serving".
        do
        {
            line = await server.StandardOutput.ReadLineAsync().WaitAsync(TimeSpan.FromMinutes(1));
            first ??= line;
        }
        while (line?.Contains("/password/", StringComparison.Ordinal) == false);
        server.Kill();
        await server.WaitForExitAsync();
        await InitializeAsync();

        Assert.Equal("text/html", page.Content.Headers.ContentType?.MediaType);
        Assert.Matches(@"^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d ", first);
        Assert.DoesNotContain("5ec4e7", line);
    }

    /// <summary>
    /// A server of its own process, with the data of the one that was there. Its port is a new one: any program may have taken
    /// the old one meanwhile.
    /// </summary>
    private Process StartProcess(out string address)
    {
        string program = Path.Combine(AppContext.BaseDirectory, "Server.dll");
        // Port 0 lets the system choose a free one. The caller has to kill the process, since
        // disposing a `Process` does not end it.
        var process = Process.Start(new ProcessStartInfo("dotnet", [program, "--data", DataFolder, "--address", "http://127.0.0.1:0"])
        {
            RedirectStandardOutput = true,
            Environment = { ["TMPDIR"] = DataFolder }, // What the killed process leaves behind goes with the folder.
        })!;
        // Waits until the server has announced itself; only then is the port known.
        string? line = process.StandardOutput.ReadLine();
        Assert.StartsWith("Serving", line);
        address = line!.Split(' ')[1].TrimEnd('.');
        return process;
    }
}
