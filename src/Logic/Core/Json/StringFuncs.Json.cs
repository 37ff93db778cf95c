using System.Diagnostics.CodeAnalysis;
using System.Text.Json;

namespace Logic.Core;

public static partial class StringFuncs
{
    private static readonly JsonSerializerOptions _plainRecords = new() { IncludeFields = true };

    /// <summary>Looks at the brackets only.</summary>
    public static bool IsPotentialJSON([NotNullWhen(true)] string? text) =>
        text is ['{', .., '}'] or ['[', .., ']'];

    public static T? DeserializeJson<T>(string text) => JsonSerializer.Deserialize<T>(text, _plainRecords);

    public static string SerializeJson<T>(T value) => JsonSerializer.Serialize(value, _plainRecords);

    /// <returns>Null when the text doesn't fit; in debug mode the failure reaches the host instead.</returns>
    public static T? ToModel<T>(string text) where T : Model, new()
    {
        T? model = new();
        Funcs.Execute<Exception>(
            () => model.SetValuesFromJsonString(text, raiseErrorOnFieldsMissingInJson: false),
            _ => model = null);
        return model;
    }
}
