/*
 * Builds addresses with a query string whose values look the same in every culture.
 */
using System.Globalization;

namespace TallowmereSdk;

internal static class UrlHelper
{
    /// <summary>Adds a query. What is null is left out.</summary>
    public static string BuildUrl(string url, IReadOnlyDictionary<string, object?>? query)
    {
        // Keys go in as they are, so they must be fit for a URL already. For "/items" with q = "a
        // b", page = 2 and x = null the result is "/items?q=a%20b&page=2".
        string[] entries = [.. from entry in query ?? new Dictionary<string, object?>()
                               where entry.Value != null
                               select $"{entry.Key}={EncodeQueryValue(entry.Value)}"];
        return entries.Length == 0 ? url : $"{url}?{string.Join('&', entries)}";
    }

    /// <summary>
    /// Bool has its own case because Convert would write "True".
    /// </summary>
    public static string EncodeQueryValue(object value) => value switch
    {
        string text => Uri.EscapeDataString(text),
        bool isTrue => isTrue ? "true" : "false",
        Enum member => EnumEncoder.EncodeEnumMemberValue(member),
        _ => Convert.ToString(value, CultureInfo.InvariantCulture)!,
    };
}
