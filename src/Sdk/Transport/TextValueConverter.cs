/*
 * Lets a string accept JSON of other kinds: strings are unescaped as usual, the rest keeps its raw
 * text, so 12 reads as "12".
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace TallowmereSdk;

/// <summary>Reads a value of any kind as its text.</summary>
internal sealed class TextValueConverter : JsonConverter<string>
{
    public override string? Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (reader.TokenType == JsonTokenType.String)
            return reader.GetString();
        // ParseValue also moves the reader to the end of an object or array, which a converter
        // must do.
        return JsonElement.ParseValue(ref reader).GetRawText();
    }

    public override void Write(Utf8JsonWriter writer, string value, JsonSerializerOptions options) => writer.WriteStringValue(value);
}
