using System.Text.Json;
using System.Text.Json.Nodes;

namespace Server.Hosting;

/// <summary>JSON that comes as a text within something else.</summary>
internal static class JsonText
{
    // Answers hold such texts deeper, and may be nested only so far themselves.
    private static readonly JsonDocumentOptions _options = new() { MaxDepth = 16, AllowDuplicateProperties = false };

    /// <summary>Null when it is no object, or one that not every reader would understand alike.</summary>
    public static JsonObject? TryParse(string? text)
    {
        try
        {
            var json = string.IsNullOrEmpty(text) ? null : JsonNode.Parse(text, documentOptions: _options) as JsonObject;
            // Half a character in a text shows only when somebody looks at it.
            _ = json?.ToJsonString();
            return json;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            return null;
        }
    }
}
