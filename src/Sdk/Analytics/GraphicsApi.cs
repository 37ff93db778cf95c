/*
 * Graphics interfaces with their JSON strings; EngineDataCollector picks one by the host's
 * graphics device, and never picks WebGL.
 */
using System.Text.Json.Serialization;

namespace TallowmereSdk;

public enum GraphicsApi
{
    [JsonStringEnumMemberName("opengl")] OpenGL,
    [JsonStringEnumMemberName("directx_11")] DirectX11,
    [JsonStringEnumMemberName("directx_12")] DirectX12,
    [JsonStringEnumMemberName("vulkan")] Vulkan,
    [JsonStringEnumMemberName("metal")] Metal,
    [JsonStringEnumMemberName("webgl")] WebGL,
}
