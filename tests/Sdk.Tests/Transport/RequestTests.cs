/*
 * Checks what TallowmereHttpClient sends and what it does with the answer, from headers and
 * threads to tokens, redirects and the log. Most stories call SendJsonAsync directly on the
 * TestServer's address and compare LastRequest, the thrown exception or what the SDK's events
 * reported. The last test needs neither server nor start, as it only builds an address.
 */
using System.Text;

namespace Sdk.Tests.Transport;

public sealed class RequestTests : SdkTest
{
    [Fact]
    public void Every_request_says_who_asks() => Play(async () =>
    {
        IReadOnlyDictionary<string, string> headers = new Dictionary<string, string>();
        // Each request replaces the variable, so it holds the headers of the latest one, in the
        // order in which the SDK added them.
        Tallowmere.RequestSending += (_, e) => headers = e.Request.Headers;
        await TallowmereHttpClient.SendJsonAsync("POST", Server.Address + "/first");
        // These six go out even when nothing optional is set. Without a body there is no
        // Content-Type.
        Assert.Equal(["Accept-Language", "Accept", "X-Tallowmere-Atomic-Id", "X-Tallowmere-Game-Platform", "X-Tallowmere-Sdk-Runtime", "X-Tallowmere-Sdk-Version"], headers.Keys);
        Assert.DoesNotContain("Content-Type", LastRequest.Headers.Keys);

        // Language, token and Config values may change after the start; the next request must
        // carry them.
        Tallowmere.Locale = "de-DE";
        Tallowmere.AuthToken = "abc";
        (Config.UserUid, Config.GameVersion, Config.GameStorefront) = ("player", "1.2", GameStorefront.GooglePlay);
        // A header given by the caller replaces the SDK's own Accept. Property names are written
        // in lower camel or snake form, and null ones are left out, so the body has "name" alone.
        await TallowmereHttpClient.SendJsonAsync("POST", Server.Address + "/second", new { Name = "Zoë", Gone = (string?)null },
            new Dictionary<string, string> { ["Accept"] = "text/plain" });

        // The first six are the same as before; Skip leaves the optional ones.
        Assert.Equal(["Authorization", "X-Tallowmere-User-Uid", "X-Tallowmere-Game-Version", "X-Tallowmere-Game-Storefront"], headers.Keys.Skip(6));
        var sent = LastRequest;
        Assert.Equal(("de-DE", "text/plain", "desktop", "Bearer abc", "google_play", "application/json"),
            (sent.Headers["Accept-Language"], sent.Headers["Accept"], sent.Headers["X-Tallowmere-Game-Platform"], sent.Headers["Authorization"],
            sent.Headers["X-Tallowmere-Game-Storefront"], sent.Headers["Content-Type"]));
        Assert.Equal("Zoë", sent.Json["name"]!.GetValue<string>());
        Assert.Single(sent.Json.AsObject());
    });

    [Fact]
    public void Answers_arrive_on_the_thread_that_asked() => Play(async () =>
    {
        // This is the thread on which FrameThread.Run calls back. Without its context the code
        // after the await could go on in a thread pool thread.
        int thread = Environment.CurrentManagedThreadId;
        int heardOn = 0;
        Tallowmere.ResponseReceived += (_, _) => heardOn = Environment.CurrentManagedThreadId;
        await TallowmereHttpClient.SendJsonAsync("GET", Server.Address);
        Assert.Equal((thread, thread), (heardOn, Environment.CurrentManagedThreadId));
    });

    /// <summary>
    /// A good answer is read only if it is labelled as JSON and isn't blank. Otherwise
    /// GetResultOrDefault gives null and GetResult throws.
    /// </summary>
    [Theory]
    [InlineData("{\"message\": \"hi\"}", "application/json", "hi")]
    [InlineData("{\"message\": \"hi\"}", "text/html", null)]
    [InlineData(" ", "application/json", null)]
    public void Only_json_is_read(string body, string contentType, string? message) => Play(async () =>
    {
        Server.Answers = _ => new(Encoding.UTF8.GetBytes(body), 200, contentType);
        var response = await TallowmereHttpClient.SendJsonAsync("GET", Server.Address);
        Assert.Equal(message, response.GetResultOrDefault<UserPasswordResetResponse>()?.Message);
        if (message == null)
            Assert.Throws<InvalidOperationException>(response.GetResult<UserPasswordResetResponse>);
    });

    [Fact]
    public void A_refused_token_signs_out_unless_another_has_taken_its_place() => Play(async () =>
    {
        List<string> order = [];
        Tallowmere.ResponseReceived += (_, _) => order.Add("answer");
        Tallowmere.AuthToken = "old";
        Tallowmere.AuthTokenChanged += (_, _) => order.Add("token");
        Answer("{}", 401);

        // Not awaited, so the request leaves with "old" and the token changes while it is under
        // way. Callbacks are only queued until the story awaits, so the refusal can't be handled
        // before "new" is set.
        var late = TallowmereHttpClient.SendJsonAsync("GET", Server.Address);
        Tallowmere.AuthToken = "new";
        await Assert.ThrowsAsync<TallowmereUnauthorizedException>(() => late);
        // The refusal was for "old", so "new" must survive it.
        Assert.Equal("new", Tallowmere.AuthToken);

        // This request carries "new" itself, so now its refusal signs out.
        await Assert.ThrowsAsync<TallowmereUnauthorizedException>(() => TallowmereHttpClient.SendJsonAsync("GET", Server.Address));
        Assert.Null(Tallowmere.AuthToken);
        // The first "token" is the change to "new", as "old" was set before the handler was added.
        // Then come the two answers, and last the sign-out, which is told after the answer that
        // caused it.
        Assert.Equal(["token", "answer", "answer", "token"], order);
    });

    [Fact]
    public void Nothing_is_sent_on_to_another_address() => Play(async () =>
    {
        Answer("{}", 302);
        var failure = await Assert.ThrowsAsync<TallowmereNetworkException>(() => TallowmereHttpClient.SendJsonAsync("GET", Server.Address));
        Assert.Equal(302, failure.Status);
        // Following the redirect would have left a second request here.
        Assert.Single(Server.Requests);
    });

    [Fact]
    public void Without_a_server_there_is_an_error_that_may_pass() => Play(async () =>
    {
        // Nothing is expected to listen on port 1, so the connection fails. Status 0 means that no
        // answer came, and trying again may help.
        var failure = await Assert.ThrowsAsync<TallowmereNetworkException>(() => TallowmereHttpClient.SendJsonAsync("GET", "http://127.0.0.1:1/"));
        Assert.Equal((0, true), (failure.Status, failure.ShouldRetry));
        Assert.NotEmpty(failure.Response.ErrorMessage!);
        Assert.Equal("/: " + failure.Response.ErrorMessage, failure.ToString());
    });

    [Fact]
    public void The_log_shows_no_secrets() => Play(async () =>
    {
        Tallowmere.RequestSending += (_, e) => e.LogRequest();
        Tallowmere.ResponseReceived += (_, e) => e.LogResponse();
        // The spaces around the colon and the escaped quote inside the token are there to make
        // hiding it harder.
        Answer("""{ "token" : "tok\"en", "name": "Ann" }""");
        await Tallowmere.Auth.RegisterAsync(new() { Password = "pass", PasswordConfirmation = "word", Username = "ann" });

        string log = string.Join('\n', Logged);
        // Looks for the value with its closing quote, because the field name "password" contains
        // "pass" too. The opening quote does the same for "word".
        Assert.DoesNotContain("pass\"", log, StringComparison.Ordinal);
        Assert.DoesNotContain("\"word", log, StringComparison.Ordinal);
        // The field's name may stay in the log, so it is removed before the search.
        Assert.DoesNotContain("tok", log.Replace("\"token\"", ""), StringComparison.Ordinal);
        Assert.Contains("\"username\":\"ann\"", log);
        Assert.Contains("\"name\": \"Ann\"", log);
    });

    [Fact]
    public void A_query_is_escaped_and_leaves_out_what_is_absent()
    {
        // Values are escaped as UTF-8, so ü becomes %C3%BC and a space %20, but names stay as they
        // are, even with a comma. Null drops the entry, true and the enum are written in small
        // letters, and 1.5 has a point.
        var query = new Dictionary<string, object?> { ["a,b"] = "x,ü &", ["none"] = null, ["yes"] = true, ["where"] = GamePlatform.Ios, ["n"] = 1.5 };
        Assert.Equal("u?a,b=x%2C%C3%BC%20%26&yes=true&where=ios&n=1.5", UrlHelper.BuildUrl("u", query));
        // When each entry drops out, the question mark goes too.
        Assert.Equal("u", UrlHelper.BuildUrl("u", new Dictionary<string, object?> { ["none"] = null }));
    }
}
