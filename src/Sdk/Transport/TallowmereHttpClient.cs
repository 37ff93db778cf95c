namespace TallowmereSdk;

/// <summary>The one road to the game services: every request gets the same headers, every refusal becomes a typed error.</summary>
public static class TallowmereHttpClient
{
    private const string MultipartMarker = "[multipart/form-data]";
    private const string TokenPrefix = "Bearer ";

    private static ITransport _transport = new WebRequestTransport();

    public static event EventHandler<RequestSendingEventArgs>? RequestSending;
    public static event EventHandler<ResponseReceivedEventArgs>? ResponseReceived;

    /// <returns>An answer with a status from 200 to 299.</returns>
    /// <exception cref="TallowmereNetworkException">The server refused, or there was no answer.</exception>
    public static async Task<TallowmereResponse> SendJsonAsync(string method, string url, object? body = null, IReadOnlyDictionary<string, string>? headers = null)
    {
        string text = body == null ? "" : Json.Write(body);
        var request = Announce(method, url, text, headers);
        return Finish(await _transport.SendJsonAsync(request));
    }

    /// <inheritdoc cref="SendJsonAsync"/>
    public static async Task<TallowmereResponse> PostMultipartAsync(string url, IReadOnlyList<FormSection> sections, IReadOnlyDictionary<string, string>? headers = null)
    {
        var request = Announce("POST", url, MultipartMarker, headers);
        return Finish(await _transport.SendMultipartAsync(request, sections));
    }

    /// <summary>From now on requests are answered from a table. In an address, "*" stands for anything.</summary>
    internal static FakeTransport Fake(params (string Pattern, FakeResponse Response)[] answers)
    {
        var transport = new FakeTransport(answers);
        _transport = transport;
        return transport;
    }

    internal static void StopFaking() => _transport = new WebRequestTransport();

    internal static void ResetForTesting()
    {
        StopFaking();
        RequestSending = null;
        ResponseReceived = null;
    }

    private static TallowmereRequest Announce(string method, string url, string body, IReadOnlyDictionary<string, string>? extraHeaders)
    {
        var request = new TallowmereRequest(method, new Uri(url, UriKind.Absolute), BuildHeaders(extraHeaders), body);
        RequestSending?.Invoke(null, new(request));
        return request;
    }

    private static TallowmereResponse Finish(TallowmereResponse response)
    {
        ResponseReceived?.Invoke(null, new(response));
        if (response.Ok)
            return response;

        // The services explain a refusal in JSON, whatever type they give it. A page or a bare text comes from a proxy on the
        // way, which knows nothing of accounts and what lies in them: that is as good as no answer.
        if (response.StatusCode is 401 or 403 or 404 && !response.IsJson && !response.IsEmpty && !response.Body.TrimStart().StartsWith('{'))
            response = new(response.Request, 0, duration: response.Duration, errorMessage: $"A proxy has answered with status {response.StatusCode}.");

        // A late refusal of an old token says nothing about the one that has taken its place.
        bool isCurrentToken = response.Request.Headers.GetValueOrDefault("Authorization") == TokenPrefix + Tallowmere.AuthToken;
        if (response.StatusCode == 401 && isCurrentToken)
            Tallowmere.AuthToken = null;
        throw TallowmereNetworkException.FromResponse(response);
    }

    private static Dictionary<string, string> BuildHeaders(IReadOnlyDictionary<string, string>? extraHeaders)
    {
        var config = Tallowmere.Config;
        var headers = new Dictionary<string, string>
        {
            ["Accept-Language"] = Tallowmere.Locale,
            ["Accept"] = "application/json",
            ["X-Tallowmere-Atomic-Id"] = Tallowmere.GetAtomicId(),
            ["X-Tallowmere-Game-Platform"] = EnumEncoder.EncodeEnumMemberValue(config.GamePlatform),
            ["X-Tallowmere-Sdk-Runtime"] = "dotnet",
            ["X-Tallowmere-Sdk-Version"] = Tallowmere.Version,
        };
        if (Tallowmere.AuthToken is { } token)
            headers["Authorization"] = TokenPrefix + token;
        if (!string.IsNullOrEmpty(config.UserUid))
            headers["X-Tallowmere-User-Uid"] = config.UserUid;
        if (!string.IsNullOrEmpty(config.GameVersion))
            headers["X-Tallowmere-Game-Version"] = config.GameVersion;
        if (config.GameStorefront is { } storefront)
            headers["X-Tallowmere-Game-Storefront"] = EnumEncoder.EncodeEnumMemberValue(storefront);

        foreach (var (name, value) in extraHeaders ?? new Dictionary<string, string>())
            headers[name] = value;
        return headers;
    }
}
