/*
 * Acts as one player of the load test and checks afterwards that the server kept what it had
 * confirmed. RegisterAsync gives the player an account and a first cloud save, and JoinAsync
 * brings it into the clan. PlayAsync then alternates writes and reads at a steady pace. A
 * confirmed value moves only after a good answer, and HasEverythingAsync compares these values
 * with what the server holds, also after it was killed and started again.
 */
using System.Buffers.Binary;
using System.Diagnostics;
using System.Net.Http.Headers;
using System.Net.Http.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Server.Hosting;

namespace Server.Benchmarks;

/// <summary>
/// A player who asks and writes by turns, and remembers what was confirmed: each write carries the next number.
/// </summary>
internal sealed partial class LoadPlayer(int number)
{
    private const int SaveLength = 60_000;
    private const string Game = "/api/games/vellmoor-1";

    /// <summary>
    /// Shared by all players, so that they draw on one connection pool. Redirects are not followed,
    /// so one counts as a failed request in SendAsync.
    /// </summary>
    private static readonly HttpClient _http = new(new SocketsHttpHandler { AllowAutoRedirect = false });

    private readonly Guid _session = Guid.NewGuid();
    /// <summary>
    /// The confirmed values trail _lastNumber, which rises before a request is sent; a lost answer
    /// therefore leaves a gap and no false claim.
    /// </summary>
    private int _confirmedEvents, _confirmedSave, _confirmedZone, _lastNumber;
    private long _save;
    /// <summary>
    /// Stays null for a player that never registered; such a player skips the cloud saves and is
    /// known to the clan by its uid alone.
    /// </summary>
    private string? _token;

    public int Number => number;

    private string Uid => "player" + number;

    public async Task RegisterAsync(ServerHost server)
    {
        string email = Uid + "@example.org";
        var answer = await PostAsync(server.Address + Game + "/register", JsonContent.Create(new
        {
            username = Uid,
            email,
            password = "correct horse",
            password_confirmation = "correct horse",
            terms_of_service = true,
        }));
        _token = (string?)answer["token"];
        string mail = server.Outbox.GetLastMail(email)!;
        // Opens the first link in the mail, before the first upload.
        await SendAsync(new HttpRequestMessage(HttpMethod.Get, Link().Match(mail).Value));
        // Later uploads go to this id and replace the content of the same save.
        _save = (long)(await UploadAsync(server.Address, "/cloud-saves"))["data"]!["id"]!;
        _confirmedSave = _lastNumber;
    }

    /// <summary>The first to come founds the clan.</summary>
    public async Task JoinAsync(string address, string name)
    {
        // The answers are not looked at, so each player can make the same three calls, whether the
        // clan exists already or not.
        await AskClanAsync(address, "createGuild", ("guildName", name));
        await AskClanAsync(address, "acceptGuildAutoJoin");
        await AskClanAsync(address, "requestToAutoJoinGuild", ("guildName", name));
    }

    public async Task PlayAsync(string address, TimeSpan pause, Meter meter, CancellationToken end)
    {
        // Everybody begins at another moment.
        long start = Stopwatch.GetTimestamp();
        // The due times are spread over one pause, so that the players do not all ask at once.
        var next = pause * Random.Shared.NextDouble();
        // The random first turn mixes the kinds of request. The due time moves on by a fixed
        // pause, also after a failure, so a slow answer does not lower the rate asked for.
        for (int turn = Random.Shared.Next(8); !end.IsCancellationRequested; turn++, next += pause)
        {
            var wait = next - Stopwatch.GetElapsedTime(start);
            // A player that is behind does not wait at all. Cancelling ends the delay without an
            // exception, and the test below then leaves the loop.
            if (wait > TimeSpan.Zero)
                await Task.Delay(wait, end).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
            if (end.IsCancellationRequested)
                return;
            try
            {
                // Even turns write and odd ones read; half the turn number picks the kind, so
                // turns 6 and 7 both pass 3.
                await (turn % 2 == 0 ? WriteAsync(address, turn / 2) : ReadAsync(address, turn / 2));
                // Counted from the moment the request was due, not from when it was sent. Due at
                // 2.0 s, sent at 2.4 s and answered at 2.5 s, it counts as 500 ms.
                meter.Note(Stopwatch.GetElapsedTime(start) - next);
            }
            catch (HttpRequestException)
            {
                meter.NoteFailure();
            }
        }
    }

    /// <summary>Whether the server still has what it confirmed. It may have more, for which no confirmation arrived.</summary>
    /// <param name="events">How many events of each session there are.</param>
    public async Task<bool> HasEverythingAsync(string address, Dictionary<Guid, int> events)
    {
        // A session without any events counts as 0, which is enough only if nothing was confirmed.
        if (events.GetValueOrDefault(_session) < _confirmedEvents)
            return false;

        var clan = await AskClanAsync(address, "getGuildInfo");
        if ((int)clan["result"]!["user"]!["highestZone"]! < _confirmedZone)
            return false;
        if (_token is null)
            return true;
        byte[] save = await SendAsync(new HttpRequestMessage(HttpMethod.Get, $"{address}{Game}/cloud-saves/{_save}/file"));
        // The first four bytes hold the number that UploadAsync wrote. A higher one is fine: that
        // upload arrived, but its answer did not.
        return save.Length == SaveLength && BinaryPrimitives.ReadInt32LittleEndian(save) >= _confirmedSave;
    }

    private async Task WriteAsync(string address, int turn)
    {
        // Four writes make a round: zone, events, zone, save. Without a token the fourth falls
        // through to events, as 3 is odd.
        if (turn % 4 == 3 && _token is not null)
        {
            await UploadAsync(address, "/cloud-saves/" + _save);
            _confirmedSave = _lastNumber;
        }
        else if (turn % 2 == 1)
        {
            var events = Enumerable.Range(0, 5).Select(_ => new { id = Guid.NewGuid(), name = "zone_reached", t = DateTime.UtcNow, properties = new { zone = 7 } });
            await PostAsync(address + Game + "/v2/events", JsonContent.Create(new { events, session = new { id = _session, os_name = "Linux" } }));
            // Reached only if the post succeeded; each batch has five events with fresh ids.
            _confirmedEvents += 5;
        }
        else
        {
            // Taken before sending and not given back on failure, so each zone reported is higher
            // than the last.
            int zone = ++_lastNumber;
            if ((bool)(await AskClanAsync(address, "updatePlayer", ("highestZone", zone.ToString())))["success"]!)
                _confirmedZone = zone;
        }
    }

    /// <summary>
    /// Without a token, remainder 1 falls through to the clan request, as remainder 3 does.
    /// </summary>
    private Task ReadAsync(string address, int turn) => (turn % 4) switch
    {
        0 => PostAsync(address + "/timestamp.php", null),
        1 when _token is not null => SendAsync(new HttpRequestMessage(HttpMethod.Get, address + Game + "/cloud-saves")),
        2 => SendAsync(new HttpRequestMessage(HttpMethod.Get, address + Game + "/announcements/latest")),
        _ => AskClanAsync(address, "getGuildInfo"),
    };

    private async Task<JsonNode> UploadAsync(string address, string path)
    {
        byte[] save = new byte[SaveLength];
        // Only the first four bytes differ between saves; the rest stay zero.
        BinaryPrimitives.WriteInt32LittleEndian(save, ++_lastNumber);
        using var form = new MultipartFormDataContent
        {
            { new ByteArrayContent(save), "file", "auto-backup.txt" },
            { new StringContent("PUT"), "_method" },
        };
        // Awaited here, because the form is disposed when this method ends and must outlive the
        // sending.
        return await PostAsync(address + Game + path, form);
    }

    private async Task<JsonNode> AskClanAsync(string address, string script, params (string Name, string Value)[] fields)
    {
        var form = fields.Append(("uid", Uid)).Append(("passwordHash", Uid)).Select(field => KeyValuePair.Create(field.Item1, field.Item2));
        return await PostAsync($"{address}/clans/{script}.php", new FormUrlEncodedContent(form));
    }

    private async Task<JsonNode> PostAsync(string address, HttpContent? content)
    {
        byte[] answer = await SendAsync(new HttpRequestMessage(HttpMethod.Post, address) { Content = content });
        // Some answers have no body; an empty object stands in for them.
        return answer.Length == 0 ? new JsonObject() : JsonNode.Parse(answer)!;
    }

    private async Task<byte[]> SendAsync(HttpRequestMessage request)
    {
        using var sent = request;
        // Each player lives elsewhere, as a proxy would tell.
        request.Headers.Add("X-Forwarded-For", $"10.0.{number / 250}.{number % 250}");
        request.Headers.Add("X-Tallowmere-User-Uid", Uid);
        if (_token is not null)
            request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", _token);
        using var answer = await _http.SendAsync(request);
        // Throws HttpRequestException for a status outside 200 to 299, which PlayAsync counts as a
        // failure before any confirmed value moves.
        answer.EnsureSuccessStatusCode();
        return await answer.Content.ReadAsByteArrayAsync();
    }

    [GeneratedRegex(@"http\S+")]
    private static partial Regex Link();
}
