/*
 * Kinds of device with their JSON strings; EngineDataCollector never reports Tablet.
 */
using System.Text.Json.Serialization;

namespace TallowmereSdk;

public enum DeviceType
{
    [JsonStringEnumMemberName("desktop")] Desktop,
    [JsonStringEnumMemberName("mobile")] Mobile,
    [JsonStringEnumMemberName("tablet")] Tablet,
    [JsonStringEnumMemberName("console")] Console,
}
