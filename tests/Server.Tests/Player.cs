/*
 * Wraps an `HttpClient` whose default headers say who is playing: the uid, the platform, the token
 * and, if set, the sender's address. Requests to the server's endpoints end in `Send`, which
 * completes the address and turns the response into an `Answer` without judging its status. A full
 * member comes about in two steps: `Register` stores the token, then `Verify` opens the link from
 * the mail in the server's outbox.
 */
using System.Net.Http.Headers;
using System.Net.Http.Json;
using System.Text.RegularExpressions;
using Server.Hosting;

namespace Server.Tests;

/// <summary>A game somewhere that talks to the server.</summary>
public sealed partial class Player : IDisposable
{
    private const string Password = "correct horse";

    private readonly HttpClient _http;
    private readonly ServerHost _server;

    public Player(ServerHost server, string name)
    {
        _server = server;
        Name = name;
        // The endless timeout belongs to the `ExpectContinue` in `Send`: with a finite one the
        // file would go out after a while without the server's go-ahead.
        _http = new HttpClient(new SocketsHttpHandler { Expect100ContinueTimeout = Timeout.InfiniteTimeSpan }) { BaseAddress = new Uri(server.Address) };
        _http.DefaultRequestHeaders.Add("X-Tallowmere-User-Uid", name);
        _http.DefaultRequestHeaders.Add("X-Tallowmere-Game-Platform", "desktop");
    }

    public string Name { get; }

    /// <summary>Where the player lives, as a proxy would tell it.</summary>
    public string Sender
    {
        set
        {
            // `Add` alone would append a second value to the header and leave the old sender in
            // it.
            _http.DefaultRequestHeaders.Remove("X-Forwarded-For");
            _http.DefaultRequestHeaders.Add("X-Forwarded-For", value);
        }
    }

    public string Email => Name + "@example.org";

    public string? Token
    {
        // The header is the only place where the token is kept, so a change counts from the next
        // request on, and null signs the player out.
        get => _http.DefaultRequestHeaders.Authorization?.Parameter;
        set => _http.DefaultRequestHeaders.Authorization = value is null ? null : new AuthenticationHeaderValue("Bearer", value);
    }

    /// <summary>
    /// Takes the first link, up to the next white space. A mail without one gives an empty string.
    /// </summary>
    public static string FindLink(string mail) => Link().Match(mail).Value;

    public async Task Register()
    {
        var answer = await Post("/register", new
        {
            username = Name,
            email = Email,
            password = Password,
            password_confirmation = Password,
            device_name = "Linux Desktop",
            terms_of_service = true,
        });
        // The token is there before the address is verified, which lets tests act as an unverified
        // account.
        Token = (string?)answer.Body!["token"];
    }

    public Task<Answer> SignIn(string password = Password) =>
        Post("/login", new { email = Email, password, device_name = "Linux Desktop" });

    /// <summary>
    /// Opens whatever mail is newest, so it has to come before another mail is sent to this
    /// address.
    /// </summary>
    public Task Verify() => OpenLink();

    /// <summary>Opens the link in the newest mail.</summary>
    public async Task<string> OpenLink() => await _http.GetStringAsync(FindLink(_server.Outbox.GetLastMail(Email)!));

    public Task<Answer> Get(string path) => Send(HttpMethod.Get, path);

    public Task<Answer> Post(string path, object? body = null) =>
        Send(HttpMethod.Post, path, body is null ? null : JsonContent.Create(body));

    public Task<Answer> Delete(string path) => Send(HttpMethod.Delete, path);

    /// <summary>Sends to the account API, or to a whole path when there is an extension in it.</summary>
    public async Task<Answer> Send(HttpMethod method, string path, HttpContent? content = null)
    {
        // "/profile" becomes "/api/games/vellmoor-1/profile", while "/timestamp.php" stays as it
        // is.
        string address = path.Contains(".php", StringComparison.Ordinal) ? path : "/api/games/vellmoor-1" + path;
        using var request = new HttpRequestMessage(method, address) { Content = content };
        // A server that refuses a file for its size hangs up while the file is still being sent.
        request.Headers.ExpectContinue = content is MultipartFormDataContent;
        using var response = await _http.SendAsync(request);
        // Reads the whole body before the response is disposed, so an `Answer` can be used at any
        // time later.
        return new Answer((int)response.StatusCode, await response.Content.ReadAsByteArrayAsync());
    }

    public Task<Answer> PostForm(string path, params (string Name, string Value)[] fields) => Send(
        HttpMethod.Post, path, new FormUrlEncodedContent(fields.Select(field => KeyValuePair.Create(field.Name, field.Value))));

    /// <summary>Makes a new cloud save, or saves over one that is there.</summary>
    public async Task<Answer> Save(byte[] file, object metadata, long? over = null)
    {
        // Tests compare the row with these constants. The form must outlive the request, which is
        // why the method awaits `Send` and does not just return its task.
        using var form = new MultipartFormDataContent
        {
            { new ByteArrayContent(file), "file", "auto-backup.txt" },
            { new StringContent("3600"), "play_time" },
            { new StringContent("2024-01-02T03:04:05.0000000+00:00"), "started_playing_at" },
            { JsonContent.Create(metadata), "metadata" },
        };
        // Saving over an existing one is still a POST; this field tells the server to treat it as
        // a PUT.
        if (over is not null)
            form.Add(new StringContent("PUT"), "_method");
        return await Send(HttpMethod.Post, over is null ? "/cloud-saves" : $"/cloud-saves/{over}", form);
    }

    public void Dispose() => _http.Dispose();

    [GeneratedRegex(@"http\S+")]
    private static partial Regex Link();
}
