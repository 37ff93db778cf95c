/*
 * Reads translations from a flat JSON object into the caller's dictionary and writes such a
 * dictionary back as indented JSON. The information dictionary stays untouched.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using Logic.Machine;

namespace Logic.Core;

/// <summary>One JSON object: English text to translation.</summary>
public sealed class JsonLocalizationReader : ILocalizationReader
{
    private static readonly JsonSerializerOptions _readable = new()
    {
        WriteIndented = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    public void Read(string filePath, Dictionary<string, string?> translations, Dictionary<string, string> information)
    {
        string json = Platform.GetFileContent(filePath);
        // An empty file means no translations; the deserializer would throw on it.
        if (json.Length == 0)
            return;

        foreach ((string text, string? translation) in JsonSerializer.Deserialize<Dictionary<string, string?>>(json)!)
        {
            if (text.Length > 0)
                translations[text] = translation;
        }
    }

    internal static string Write(Dictionary<string, string?> translations) =>
        JsonSerializer.Serialize(translations, _readable);
}
