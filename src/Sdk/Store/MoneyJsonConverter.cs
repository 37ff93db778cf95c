/*
 * Turns money into JSON and back for the options in Json. Reading takes the whole object first and
 * picks out its members, so their order does not matter and unknown ones are ignored. Writing
 * leaves out the formatted text, which only ever comes in.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace TallowmereSdk;

/// <summary>Money travels as {"amount": "4.99", "currency": "USD"}.</summary>
internal sealed class MoneyJsonConverter : JsonConverter<Money>
{
    public override Money Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (JsonNode.Parse(ref reader) is not JsonObject json)
            throw new JsonException("Money must be a JSON object.");
        // GetText accepts a JSON number as well as a text. A missing amount counts as zero, but
        // "1,000" throws, because NumberStyles.Float allows no group separators.
        string amount = json.GetText("amount") ?? "0";
        if (!decimal.TryParse(amount, NumberStyles.Float, CultureInfo.InvariantCulture, out decimal number))
            throw new JsonException($"\"{amount}\" is no amount of money.");
        return new(number, json.GetText("currency") ?? "XXX", json.GetText("formatted"));
    }

    public override void Write(Utf8JsonWriter writer, Money value, JsonSerializerOptions options)
    {
        int digits = value.CurrencyMinorUnits;
        writer.WriteStartObject();
        // Halves go away from zero, so 4.995 with two digits becomes "5.00". The invariant culture
        // keeps the point whatever the player's language.
        writer.WriteString("amount", Math.Round(value.Amount, digits, MidpointRounding.AwayFromZero).ToString("F" + digits, CultureInfo.InvariantCulture));
        writer.WriteString("currency", value.Currency);
        writer.WriteEndObject();
    }
}
