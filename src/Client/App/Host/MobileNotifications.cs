using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.App;

/// <summary>Tells the rules when the player leaves the game and comes back, so that the system can call for them meanwhile.</summary>
public sealed class MobileNotifications : Component
{
    private bool _paused;

    protected override void OnPauseChanged(bool isPaused) => HandlePause(isPaused);

    /// <summary>Phones report a lost focus, too, or that alone.</summary>
    protected override void OnFocusChanged(bool hasFocus)
    {
        if (Platform.IsMobileHardware())
            HandlePause(!hasFocus);
    }

    private void HandlePause(bool isPaused)
    {
        if (!Controllers.initialized || isPaused == _paused)
        {
            Write("Pause was not handled. Check values below: ");
            Write("Controllers state: " + Controllers.initialized);
            Write("Current pause state: " + _paused);
            Write("Pause request state: " + isPaused);
            return;
        }
        Write("Pause check passed thru verification.");
        _paused = isPaused;
        Write(isPaused ? "Deactivating..." : "Reactivating...");
        if (isPaused)
            Game.Instance.Deactivate();
        else
            Game.Instance.Reactivate();
    }

    private static void Write(string message) => Log.Debug("[MobileNotifications] [PauseCheck] " + message);
}
