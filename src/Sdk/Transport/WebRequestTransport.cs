using System.Diagnostics;
using System.Net.Http.Headers;
using System.Net.Sockets;
using System.Text;

namespace TallowmereSdk;

/// <summary>The network.</summary>
public class WebRequestTransport : ITransport
{
    /// <summary>No cookies and no detours: the token is meant for the address that was asked, and for no other.</summary>
    private static readonly HttpClient _client = new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false })
    {
        MaxResponseContentBufferSize = 64 << 20,
    };

    public Task<TallowmereResponse> SendJsonAsync(TallowmereRequest request)
    {
        ByteArrayContent? body = null;
        if (request.Body != "")
        {
            body = new(Encoding.UTF8.GetBytes(request.Body));
            body.Headers.ContentType = new MediaTypeHeaderValue("application/json");
        }
        return SendAsync(request, body);
    }

    public Task<TallowmereResponse> SendMultipartAsync(TallowmereRequest request, IReadOnlyList<FormSection> sections)
    {
        var form = new MultipartFormDataContent();
        foreach (var section in sections)
            section.AddTo(form);
        return SendAsync(request, form);
    }

    internal static Task<byte[]> DownloadAsync(string url) => Task.Run(() => _client.GetByteArrayAsync(url));

    /// <summary>Apart from the caller's thread, which draws the game: the first request alone takes tens of milliseconds to get going.</summary>
    private static Task<TallowmereResponse> SendAsync(TallowmereRequest request, HttpContent? body) => Task.Run(async () =>
    {
        using var message = new HttpRequestMessage(new(request.Method), request.Url) { Content = body };
        foreach (var (name, value) in request.Headers)
            message.Headers.TryAddWithoutValidation(name, value);

        var watch = Stopwatch.StartNew();
        try
        {
            using var answer = await _client.SendAsync(message);
            byte[] bytes = await answer.Content.ReadAsByteArrayAsync();
            var headers = answer.Headers.Concat(answer.Content.Headers).ToDictionary(header => header.Key, header => string.Join(", ", header.Value));
            return new TallowmereResponse(request, (int)answer.StatusCode, bytes, headers, watch.Elapsed);
        }
        // A connection that breaks in the moment it opens fails with the bare error of its socket.
        catch (Exception failure) when (failure is HttpRequestException or OperationCanceledException or IOException or SocketException)
        {
            return new TallowmereResponse(request, 0, duration: watch.Elapsed, errorMessage: failure.Message);
        }
    });
}
