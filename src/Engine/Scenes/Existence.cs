using System.Diagnostics.CodeAnalysis;

namespace Engine.Scenes;

/// <summary>"Is it still there?" for references that may be empty or point to something destroyed.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this SceneObject? item) => item is { IsDestroyed: false };

    public static bool Exists([NotNullWhen(true)] this Component? item) => item is { IsDestroyed: false };
}
