/*
 * Parses text that may not be JSON: missing, empty or malformed text gives null, and so does the
 * JSON literal null.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Server.Hosting;

internal static class JsonText
{
    /// <summary>Null when it is none.</summary>
    public static JsonNode? TryParse(string? text)
    {
        try
        {
            return string.IsNullOrEmpty(text) ? null : JsonNode.Parse(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
