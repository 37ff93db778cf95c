/*
 * Converts plain values between fields and save JSON, one converter for each type, with Write
 * handing the value to JsonText and Read taking a JsonElement. The readers are lenient about the
 * token, so a number may also arrive as a string and, for some types, as a boolean. DoubleKind and
 * BigNumberKind go through the text form that NumberForm makes, while the other readers switch on
 * the token themselves. None of the converters holds state.
 */
using System.Globalization;
using System.Numerics;
using System.Text.Json;

namespace Logic.Core;

internal sealed class BoolKind : JsonKind<bool>
{
    public override void Write(JsonText json, bool value) => json.Bool(value);

    /// <summary>
    /// Tokens other than booleans and strings read as true, even the number 0. Among strings, "", "
    /// - " and "False" give false, while "no" gives true.
    /// </summary>
    public override bool Read(JsonElement json) => json.ValueKind switch
    {
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        JsonValueKind.String => Read(json.GetString()!),
        _ => true,
    };

    /// <summary>Whatever says something counts as yes, "0" too: that is how flags of the first builds are to be read.</summary>
    private static bool Read(string text) =>
        !text.Equals("false", StringComparison.OrdinalIgnoreCase)
        && text.Any(c => !char.IsWhiteSpace(c) && c is not ('\0' or '.' or '-'));
}

internal sealed class TextKind : JsonKind<string>
{
    public override void Write(JsonText json, string value) => json.Text(value);

    /// <summary>
    /// A JSON null becomes "", but a number or boolean token makes GetString throw.
    /// </summary>
    public override string Read(JsonElement json) => json.GetString() ?? "";
}

internal sealed class WholeKind<T> : JsonKind<T> where T : struct, IBinaryInteger<T>
{
    public override void Write(JsonText json, T value) => json.Whole(value);

    /// <summary>
    /// The order of the cases matters: whole numbers stay exact as long, and the rest goes through
    /// a double, where Math.Round takes halves to the even neighbour, so 2.5 gives 2. CreateChecked
    /// throws an OverflowException when T is too small, as for 300 in a byte.
    /// </summary>
    public override T Read(JsonElement json) => json.ValueKind switch
    {
        JsonValueKind.Number when json.TryGetInt64(out long whole) => T.CreateChecked(whole),
        JsonValueKind.Number => T.CreateChecked(Math.Round(json.GetDouble())),
        JsonValueKind.String => T.Parse(json.GetString()!, NumberStyles.Integer, CultureInfo.InvariantCulture),
        JsonValueKind.True => T.One,
        JsonValueKind.False => T.Zero,
        _ => throw new FormatException("A number is expected."),
    };
}

internal sealed class FloatKind : JsonKind<float>
{
    /// <summary>
    /// JSON has no number form for NaN and the infinities, so the writer is told whether the value
    /// is finite.
    /// </summary>
    public override void Write(JsonText json, float value) => json.Real(value, float.IsFinite(value));

    public override float Read(JsonElement json) => json.ValueKind switch
    {
        JsonValueKind.Number => json.GetSingle(),
        JsonValueKind.String => float.Parse(json.GetString()!, NumberStyles.Float, CultureInfo.InvariantCulture),
        JsonValueKind.True => 1,
        JsonValueKind.False => 0,
        _ => throw new FormatException("A number is expected."),
    };
}

internal sealed class DoubleKind : JsonKind<double>
{
    public override void Write(JsonText json, double value) => json.Real(value, double.IsFinite(value));

    /// <summary>
    /// Booleans throw here, unlike in FloatKind. A stored 0.30000000000000004 comes back as 0.3.
    /// </summary>
    public override double Read(JsonElement json) =>
        double.Parse(NumberForm.Of(json), NumberStyles.Float, CultureInfo.InvariantCulture);
}

internal sealed class BigNumberKind : JsonKind<BigNumber>
{
    /// <summary>
    /// Written as a JSON string, because an exponent such as that of 1.5e400 is beyond a double.
    /// </summary>
    public override void Write(JsonText json, BigNumber value) => json.Text(value.ToString());

    public override BigNumber Read(JsonElement json) => new(NumberForm.Of(json));
}

internal static class NumberForm
{
    /// <summary>The number as a text. Fractions keep 15 digits, which drops the dust of earlier sums.</summary>
    public static string Of(JsonElement json) => json.ValueKind switch
    {
        JsonValueKind.String => json.GetString()!,
        JsonValueKind.Number when json.TryGetInt64(out long whole) => whole.ToString(CultureInfo.InvariantCulture),
        JsonValueKind.Number => NumberText.Of(json.GetDouble()),
        _ => throw new FormatException("A number is expected."),
    };
}
