/*
 * Holds one outgoing call: method, address, headers and body text. The body stays text for sending
 * and is parsed to JSON only on demand.
 */
using System.Text.Json.Nodes;

namespace TallowmereSdk;

public class TallowmereRequest(string method, Uri url, IReadOnlyDictionary<string, string> headers, string body)
{
    private JsonObject? _jsonBody;

    public string Method => method;
    public Uri Url => url;
    public IReadOnlyDictionary<string, string> Headers => headers;

    /// <summary>The JSON text, empty without a body.</summary>
    public string Body => body;

    /// <summary>
    /// Null for an empty body. The object is kept after the first parse, so readers share it, and
    /// changes to it don't reach Body.
    /// </summary>
    internal JsonObject? JsonBody => body == "" ? null : _jsonBody ??= Json.ParseObject(body);

    public void Log()
    {
        Tallowmere.Log($"[Tallowmere] >> {method} {url}");
        if (body != "")
            Tallowmere.Log("[Tallowmere] Body: " + Secrets.Mask(body));
    }
}
