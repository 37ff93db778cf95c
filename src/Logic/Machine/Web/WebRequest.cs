namespace Logic.Machine;

/// <summary>Performs the loaders' requests over HTTP and answers them on the thread that asked.</summary>
internal static class WebRequest
{
    /// <summary>A connection that a sleep or another network has cut off never answers, and never fails either.</summary>
    private const int UsualTimeoutMS = 100_000;

    // Redirects are not followed: the form holds the player's credential.
    private static readonly HttpClient _client = new(new SocketsHttpHandler { AllowAutoRedirect = false })
    {
        // Each request brings its own time-out.
        Timeout = Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = 64 * 1024 * 1024,
    };

    public static async void Perform(DataLoader loader, int loadNumber, int timeoutMS)
    {
        using var timeout = new CancellationTokenSource(timeoutMS > 0 ? timeoutMS : UsualTimeoutMS);
        // On its way at once, as a phone that is laid aside has no next frame.
        var sending = Send(loader, timeout.Token);
        // Whoever asked may still want to attach listeners to the loader.
        await Task.Yield();

        string body;
        bool isError;
        try
        {
            (body, isError) = await sending;
        }
        catch (Exception error)
        {
            loader.HandleServerError(loadNumber, error, timeout.IsCancellationRequested);
            return;
        }
        loader.HandleServerResponse(loadNumber, body, isError);
    }

    private static async Task<(string Body, bool IsError)> Send(DataLoader loader, CancellationToken cancellation)
    {
        using var request = CreateRequest(loader);
        using var response = await _client.SendAsync(request, cancellation);
        string body = await response.Content.ReadAsStringAsync(cancellation);
        // An error without a word of explanation is no answer.
        if (body.Length == 0)
            response.EnsureSuccessStatusCode();
        return (body, !response.IsSuccessStatusCode);
    }

    private static HttpRequestMessage CreateRequest(DataLoader loader)
    {
        bool isGet = loader.method.Equals("GET", StringComparison.OrdinalIgnoreCase);
        string address = isGet ? loader.GetParameterizedUrl() : loader.url;
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || !uri.Scheme.StartsWith("http"))
            throw new InvalidOperationException("This game has no server for the request.");

        return isGet
            ? new HttpRequestMessage(HttpMethod.Get, uri)
            : new HttpRequestMessage(HttpMethod.Post, uri) { Content = new FormUrlEncodedContent(loader.GetParameters()) };
    }
}
