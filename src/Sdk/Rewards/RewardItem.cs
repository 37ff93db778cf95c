/*
 * Carries a reward's value as text together with the type it should be read as. Value parses the
 * text when first asked, and the typed properties check that result and throw InvalidCastException
 * if it is of another type.
 */
using System.Globalization;
using System.Text.Json.Serialization;

namespace TallowmereSdk;

/// <summary>One thing that the player gets. The game knows what its type means.</summary>
public record RewardItem
{
    public string Type { get; set; } = "";

    [JsonPropertyName("value"), JsonConverter(typeof(TextValueConverter))]
    public string? RawValue { get; set; }

    [JsonPropertyName("data_type")] public RewardDataType ValueDataType { get; set; }
    public string? DisplayLabel { get; set; }

    /// <summary>
    /// A parsed result is kept, so RawValue and ValueDataType should be set before the first read.
    /// </summary>
    [JsonIgnore] public object? Value => field ??= Parse();
    [JsonIgnore] public int IntValue => Value is int value ? value : throw NoSuchValue("whole number");
    /// <summary>
    /// Nothing is converted between number types: an Int reward of "5" is a boxed int, so it throws
    /// here and can be read only through IntValue.
    /// </summary>
    [JsonIgnore] public double DoubleValue => Value is double value ? value : throw NoSuchValue("number");
    [JsonIgnore] public string? StringValue => RawValue;

    /// <summary>
    /// Null when there is no value; a number or a plain text throws.
    /// </summary>
    [JsonIgnore]
    public IReadOnlyDictionary<string, object?>? DictionaryValue =>
        Value is null or Dictionary<string, object?> ? (Dictionary<string, object?>?)Value : throw NoSuchValue("map");

    private object? Parse()
    {
        if (RawValue == null)
            return null;
        // Text that doesn't fit its type throws: "1.5" fails as Int but gives 1.5 as Double,
        // whatever the player's culture.
        return ValueDataType switch
        {
            RewardDataType.None => null,
            RewardDataType.Int => int.Parse(RawValue, NumberStyles.Integer, CultureInfo.InvariantCulture),
            RewardDataType.Double => double.Parse(RawValue, CultureInfo.InvariantCulture),
            RewardDataType.String => RawValue,
            RewardDataType.Json => Json.Read<Dictionary<string, object?>>(RawValue),
            _ => throw new InvalidOperationException($"Unknown reward data type: {ValueDataType}"),
        };
    }

    private InvalidCastException NoSuchValue(string kind) => new($"The reward \"{Type}\" holds no {kind}.");
}
