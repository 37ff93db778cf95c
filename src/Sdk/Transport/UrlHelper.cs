using System.Globalization;

namespace TallowmereSdk;

internal static class UrlHelper
{
    /// <summary>Adds a query. What is null is left out.</summary>
    public static string BuildUrl(string url, IReadOnlyDictionary<string, object?>? query)
    {
        var entries = (query ?? new Dictionary<string, object?>()).Where(entry => entry.Value != null)
            .Select(entry => $"{entry.Key}={EncodeQueryValue(entry.Value!)}").ToArray();
        return entries.Length == 0 ? url : $"{url}?{string.Join('&', entries)}";
    }

    public static string EncodeQueryValue(object value) => value switch
    {
        string text => Uri.EscapeDataString(text),
        bool isTrue => isTrue ? "true" : "false",
        Enum member => EnumEncoder.EncodeEnumMemberValue(member),
        _ => Convert.ToString(value, CultureInfo.InvariantCulture)!,
    };
}
