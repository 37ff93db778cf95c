/*
 * Keeps the modes of the running game and announces their changes. The two background modes and
 * the video option are static, so all instances share them, and the static constructor registers a
 * handler that puts them back to their defaults. Progress mode belongs to the instance. The
 * setters go through private methods that stay silent when nothing changes, while the toggles
 * always change something.
 */
using Logic.Core;

namespace Logic.Gameplay;

/// <summary>What the running game is in the middle of; none of it is saved.</summary>
public sealed partial class SettingsController
{
    private static bool _backgroundModeEnabled;
    private static bool _gameLogicBackgroundModeEnabled;
    private static bool disableVideoWhenMinimized = true;

    private bool _progressModeEnabled;

    public static bool IsBackgroundModeEnabled() => _backgroundModeEnabled;
    public static void EnableBackgroundMode() => SetBackgroundMode(true);
    public static void DisableBackgroundMode() => SetBackgroundMode(false);

    public static bool IsGameLogicInBackgroundMode() => _gameLogicBackgroundModeEnabled;
    public static void EnableGameLogicBackgroundMode() => SetGameLogicBackgroundMode(true);
    public static void DisableGameLogicBackgroundMode() => SetGameLogicBackgroundMode(false);

    public static bool IsDisableVideoWhenMinimizedEnabled() => disableVideoWhenMinimized;
    public static void ToggleDisableVideoWhenMinimized() => Flip(ref disableVideoWhenMinimized);

    public bool IsProgressModeEnabled() => _progressModeEnabled;
    public void EnableProgressMode() => SetProgressMode(true);
    public void DisableProgressMode() => SetProgressMode(false);

    /// <summary>
    /// Only switching on is counted in the save: off to on to off adds 1, not 2. The event follows
    /// the count, so listeners see the new number.
    /// </summary>
    public bool ToggleProgressMode()
    {
        if (Flip(ref _progressModeEnabled))
            userDataModel.numTimesProgressModeToggled++;
        BroadcastProgressModeChanged();
        return _progressModeEnabled;
    }

    /// <summary>
    /// Also usable without a change, to give a listener the present state.
    /// </summary>
    public void BroadcastProgressModeChanged() => ProgressModeEvents.ProgressModeUpdated(_progressModeEnabled);

    private void SetProgressMode(bool enabled)
    {
        if (_progressModeEnabled == enabled)
            return;
        _progressModeEnabled = enabled;
        BroadcastProgressModeChanged();
    }

    private static void SetBackgroundMode(bool enabled)
    {
        // Enabling twice raises one event, so calls aren't counted: a single disable ends the mode
        // however often it was enabled.
        if (_backgroundModeEnabled == enabled)
            return;
        _backgroundModeEnabled = enabled;
        UserDataEvents.BackgroundModeChanged(enabled);
    }

    private static void SetGameLogicBackgroundMode(bool enabled)
    {
        if (_gameLogicBackgroundModeEnabled == enabled)
            return;
        _gameLogicBackgroundModeEnabled = enabled;
        UserDataEvents.GameLogicModeChanged(enabled);
    }
}
