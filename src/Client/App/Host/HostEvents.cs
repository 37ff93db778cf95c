using Logic.Core;

namespace Client.App;

/// <summary>What becomes of the running game, for services and whoever else stands above the host.</summary>
public static class HostEvents
{
    static HostEvents() => FreshProcess.OnReset(Clear);

    /// <summary>The content is loaded, the controllers are not there yet.</summary>
    public static event Action? ContentLoaded;

    /// <summary>The controllers are there for the first time.</summary>
    public static event Action? ControllersReady;

    /// <summary>What the player has earned must reach the rules now: the save that follows may be the last.</summary>
    public static event Action? Leaving;

    /// <summary>A phone's game went to the background.</summary>
    public static event Action? Paused;

    /// <summary>The save is written and the window about to close.</summary>
    public static event Action? Quitting;

    internal static void RaiseContentLoaded() => ContentLoaded?.Invoke();
    internal static void RaiseControllersReady() => ControllersReady?.Invoke();
    internal static void RaiseLeaving() => Leaving?.Invoke();
    internal static void RaisePaused() => Paused?.Invoke();
    internal static void RaiseQuitting() => Quitting?.Invoke();

    private static void Clear() => ContentLoaded = ControllersReady = Leaving = Paused = Quitting = null;
}
