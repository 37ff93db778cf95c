/*
 * Network states with their JSON strings; EngineDataCollector yields just Offline, Online and
 * Mobile of these.
 */
using System.Text.Json.Serialization;

namespace TallowmereSdk;

public enum ConnectionType
{
    [JsonStringEnumMemberName("offline")] Offline,
    [JsonStringEnumMemberName("online")] Online,
    [JsonStringEnumMemberName("wifi")] Wifi,
    [JsonStringEnumMemberName("ethernet")] Ethernet,
    [JsonStringEnumMemberName("mobile")] Mobile,
}
