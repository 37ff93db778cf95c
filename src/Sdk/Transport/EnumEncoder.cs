using System.Reflection;
using System.Text.Json.Serialization;

namespace TallowmereSdk;

/// <summary>How an enumeration's members are called in addresses and headers: as in JSON.</summary>
internal static class EnumEncoder
{
    public static string EncodeEnumMemberValue(Enum value)
    {
        string name = value.ToString();
        return value.GetType().GetField(name)?.GetCustomAttribute<JsonStringEnumMemberNameAttribute>()?.Name ?? name;
    }
}
