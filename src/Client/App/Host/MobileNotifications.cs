using Engine.Scenes;
using Logic.Gameplay;
using Logic.Persistence;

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
            return;
        _paused = isPaused;
        if (isPaused)
            Game.Instance.Deactivate();
        else
            Game.Instance.Reactivate();
    }
}
