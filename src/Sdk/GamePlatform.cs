/*
 * Ties each platform to its JSON text, so renaming a member here leaves that text unchanged.
 */
using System.Text.Json.Serialization;

namespace TallowmereSdk;

public enum GamePlatform
{
    [JsonStringEnumMemberName("other")] Other,
    [JsonStringEnumMemberName("web")] Web,
    [JsonStringEnumMemberName("desktop")] Desktop,
    [JsonStringEnumMemberName("android")] Android,
    [JsonStringEnumMemberName("ios")] Ios,
}
