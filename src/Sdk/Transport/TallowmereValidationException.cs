/*
 * Turns the "errors" object of an answer into a list of messages for each field, read on first use
 * and kept. Without such an object the dictionary is empty.
 */
using System.Text.Json.Nodes;

namespace TallowmereSdk;

public class TallowmereValidationException(TallowmereResponse response) : TallowmereNetworkException(response)
{
    /// <summary>What is wrong with each field.</summary>
    public IReadOnlyDictionary<string, IReadOnlyList<string>> Errors => field ??= ReadErrors();

    private Dictionary<string, IReadOnlyList<string>> ReadErrors()
    {
        if (ResponseData?["errors"] is not JsonObject fields)
            return [];
        // A field whose value is no array gets an empty list; nulls and nested objects or arrays
        // within one are dropped.
        return fields.ToDictionary(entry => entry.Key, entry => (IReadOnlyList<string>)[.. (entry.Value as JsonArray ?? []).OfType<JsonValue>().Select(text => text.ToString())]);
    }
}
