/*
 * Stands in for the network once TallowmereHttpClient.Fake has installed it. Each request is
 * recorded, then compared with the patterns in order, and the first match supplies the answer.
 * Multipart requests take the same path, without their sections.
 */
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace TallowmereSdk;

/// <summary>Answers from a table, without any network. The first pattern that fits counts.</summary>
internal sealed class FakeTransport((string Pattern, FakeResponse Response)[] answers) : ITransport
{
    public List<TallowmereRequest> Recorded { get; } = [];

    public async Task<TallowmereResponse> SendJsonAsync(TallowmereRequest request)
    {
        // Recorded before the search, so a request that finds no answer is listed too.
        Recorded.Add(request);
        foreach (var (pattern, response) in answers)
        {
            if (!Fits(pattern, request.Url.AbsoluteUri))
                continue;
            // An unfinished Pause holds the answer back, which lets a test act while the request
            // is under way.
            await (response.Pause ?? Task.CompletedTask);
            return Answer(request, response);
        }
        throw new InvalidOperationException("TallowmereHttpClient: No fake response configured for " + request.Url);
    }

    public Task<TallowmereResponse> SendMultipartAsync(TallowmereRequest request, IReadOnlyList<FormSection> sections) => SendJsonAsync(request);

    private static bool Fits(string pattern, string url) => Regex.IsMatch(url, $"^{Regex.Escape(pattern).Replace("\\*", ".*")}$", RegexOptions.Singleline);

    private static TallowmereResponse Answer(TallowmereRequest request, FakeResponse response)
    {
        // Texts go out unchanged. Other bodies are serialized without Json's snake_case, so their
        // members must already bear the names the services use.
        string body = response.Body as string ?? (response.Body == null ? "" : JsonSerializer.Serialize(response.Body));
        var headers = new Dictionary<string, string>(response.Headers ?? new Dictionary<string, string>());
        headers.TryAdd("Content-Type", "application/json");
        return new(request, response.Status, Encoding.UTF8.GetBytes(body), headers);
    }
}
