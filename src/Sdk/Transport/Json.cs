using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace TallowmereSdk;

/// <summary>JSON as the services speak it: snake_case, times in ISO 8601, nothing for what is absent.</summary>
internal static class Json
{
    private static readonly JsonSerializerOptions _format = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.SnakeCaseLower,
        PropertyNameCaseInsensitive = true,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        Converters = { new JsonStringEnumConverter(allowIntegerValues: false), new MoneyJsonConverter(), new PlainValueConverter() },
    };

    private static readonly JsonSerializerOptions _formatWithNulls = new(_format) { DefaultIgnoreCondition = JsonIgnoreCondition.Never };

    private static readonly JsonDocumentOptions _parsing = new() { AllowDuplicateProperties = false };

    public static string Write(object value) => JsonSerializer.Serialize(value, value.GetType(), _format);

    /// <summary>Absent members are written as null.</summary>
    public static string WriteWithNulls(object value) => JsonSerializer.Serialize(value, value.GetType(), _formatWithNulls);

    public static T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, _format);

    /// <summary>Null when the text is anything but a JSON object.</summary>
    public static JsonObject? ParseObject(string text)
    {
        try
        {
            return JsonNode.Parse(text, documentOptions: _parsing) as JsonObject;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>A text, number or boolean as text; null for anything else.</summary>
    public static string? GetText(this JsonObject? json, string member) =>
        json != null && json.TryGetPropertyValue(member, out var node) && node is JsonValue value ? value.ToString() : null;
}
