namespace TallowmereSdk;

/// <summary>What the game draws with.</summary>
public enum GraphicsDevice
{
    Unknown,
    Direct3D11,
    Direct3D12,
    OpenGL,
    OpenGLES2,
    OpenGLES3,
    Metal,
    Vulkan,
}
