/*
 * Carries the outcome of a request, whether or not a server answered. Without an answer the
 * transport sets status 0 and an ErrorMessage, so Ok is false. The answer is kept as bytes; its
 * text is decoded on demand, and the typed getters build on that text and on the content type.
 */
using System.Globalization;
using System.Text;

namespace TallowmereSdk;

/// <summary>An answer, or why there is none.</summary>
public class TallowmereResponse
{
    private static readonly Dictionary<string, string> _noHeaders = [];

    private readonly byte[] _bytes;
    private string? _body;

    public TallowmereResponse(TallowmereRequest request, int statusCode, byte[]? bytes = null, IReadOnlyDictionary<string, string>? headers = null,
        TimeSpan duration = default, string? errorMessage = null)
    {
        (Request, StatusCode, _bytes, Headers) = (request, statusCode, bytes ?? [], headers ?? _noHeaders);
        (Duration, ErrorMessage) = (duration, errorMessage);
    }

    public TallowmereRequest Request { get; }

    /// <summary>Why nothing was answered; null for every answer, also for refusals.</summary>
    public string? ErrorMessage { get; }

    public bool Ok => StatusCode is >= 200 and <= 299;

    /// <summary>0 when there was no answer.</summary>
    public int StatusCode { get; }

    public IReadOnlyDictionary<string, string> Headers { get; }
    /// <summary>
    /// Decoded on first use and kept; always as UTF-8, whatever charset the headers name.
    /// </summary>
    public string Body => _body ??= Encoding.UTF8.GetString(_bytes);
    public string ContentType => GetHeader("Content-Type") ?? "";
    public TimeSpan Duration { get; }

    public bool IsEmpty => string.IsNullOrWhiteSpace(Body);
    public bool IsJson => ContentType.Contains("application/json", StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// Ignores letter case whichever comparer the dictionary has. Without a match FirstOrDefault
    /// gives a default pair, whose Value is null.
    /// </summary>
    public string? GetHeader(string name) =>
        Headers.FirstOrDefault(header => header.Key.Equals(name, StringComparison.OrdinalIgnoreCase)).Value;

    /// <summary>Null when the answer is empty or no JSON.</summary>
    public T? GetResultOrDefault<T>() => IsJson && !IsEmpty ? Json.Read<T>(Body) : default;

    public T GetResult<T>() => GetResultOrDefault<T>() ?? throw new InvalidOperationException("Failed to deserialize the response body.");

    /// <summary>
    /// Hands out the kept array itself: changing it before Body is first read changes that text,
    /// too.
    /// </summary>
    public byte[] GetRawResult() => _bytes;

    public void Log()
    {
        Tallowmere.Log(string.Format(CultureInfo.InvariantCulture, "[Tallowmere] << {0} {1} ({2}) [{3:F0}ms]",
            Request.Method, Request.Url, StatusCode, Duration.TotalMilliseconds));
        if (Body != "")
            Tallowmere.Log("[Tallowmere] Body: " + Secrets.Mask(Body));
    }
}
