using System.Text.Json;
using System.Text.Json.Nodes;

namespace Server.CloudSaves;

/// <summary>What a game notes about a cloud save: an object whose members only games know.</summary>
internal static class CloudSaveNotes
{
    private const int Largest = 16 * 1024;

    // Lists of saves hold them deeper, and an answer can be nested only so far.
    private const int Deepest = 16;

    /// <summary>Null when they are none that every game can read.</summary>
    public static JsonObject? TryRead(string text)
    {
        if (text.Length > Largest)
            return null;
        try
        {
            return JsonNode.Parse(text, documentOptions: new() { MaxDepth = Deepest, AllowDuplicateProperties = false }) as JsonObject;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
