using System.Text.RegularExpressions;

namespace TallowmereSdk;

/// <summary>Keeps passwords and tokens out of the log.</summary>
internal static partial class Secrets
{
    public static string Mask(string json) => SecretMember().Replace(json, "$1\"***\"");

    [GeneratedRegex("""("(?:password|password_confirmation|token)"\s*:\s*)(?:"(?:[^"\\]|\\.)*"?|[^",}\s]+)""")]
    private static partial Regex SecretMember();
}
