using Engine.Scenes;

namespace Client.App;

/// <summary>Runs the game's rules in every frame, and tells them what becomes of the window.</summary>
public sealed class GameHandler : Component
{
    public static GameHandler? instance { get; private set; }

    /// <summary>The controllers are there.</summary>
    public static bool IsReady { get; private set; }

    /// <summary>The first zone can be shown.</summary>
    public static bool initialAssetsLoaded { get; private set; }

    public static bool handlerStarted { get; private set; }

    /// <summary>Speed of looping animations of the interface: 0 while the game catches up in the background, otherwise 1.</summary>
    public static float animSpeed { get; private set; } = 1;

    public static void Init() { }
    public static void StartHandler() { }
    public static void LoadAssetsForCurrentZone() { }

    /// <summary>What was earned while the game was closed can be shown now.</summary>
    public static void MarkPopupsInitialized() { }

    public static void ToggleFullscreen() { }
    public static bool IsFullscreenEnabled() => false;
    public static void ExitFullscreen() { }
}
