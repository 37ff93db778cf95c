using Logic.Core;
using Logic.Machine;

namespace Logic.Gameplay;

/// <summary>Time that no frame has seen, because the machine slept or the process stood still.</summary>
public sealed partial class Game
{
    private const int MIN_MS_FOR_TIMELAPSE = 240_000;

    /// <summary>What a longer frame has missed is made up for.</summary>
    private const int LongestFrameMS = 1000;

    private long _lastFrame;

    /// <returns>What is left of the frame's time.</returns>
    private float PlayMissedTime(float dt)
    {
        long now = Platform.GetMillisecondsSinceAppStarted();
        long missed = _lastFrame == 0 ? 0 : now - _lastFrame;
        _lastFrame = now;
        if (missed <= LongestFrameMS || !_canUpdate || _state != GameState.Normal)
            return dt;

        if (missed >= MIN_MS_FOR_TIMELAPSE)
        {
            PayForTimeAway(missed);
        }
        else if (currentZone.isNormalZone)
        {
            pauseTimestamp = ServerTimeKeeper.instance.timestamp - missed;
            StartSimulation(GameState.ReturningToNormal);
        }
        // A special fight is won by clicks alone, so it waits for the player.
        return 0;
    }

    /// <summary>The machine may have slept, or the phone been laid aside, while the lands were loaded.</summary>
    private void PayForLongLoading()
    {
        long missed = ServerTimeKeeper.instance.timestamp - _paidUntil;
        if (_paidUntil > 0 && missed >= MIN_MS_FOR_TIMELAPSE)
            PayForTimeAway(missed);
    }

    /// <summary>The heroes go on from where the player left them.</summary>
    private void PayForTimeAway(long milliseconds)
    {
        EnterNewWorld();
        int zone = _ownZone.level;
        // A phone may close a game that is laid aside, so heroes there go on in any case, as in a closed game.
        bool goesOn = Platform.IsMobileDisplay() || Controllers.settingsController.IsProgressModeEnabled();
        if (goesOn)
            zone = Math.Max(zone, Controllers.userDataController.GetHighestAvailableZoneLevel());
        float progress = _ownZone.progress / (float)Controllers.zoneController.GetProgressGoal(_ownZone);
        bool isHalfDone = zone == _ownZone.level && progress < 1;
        Controllers.timelapseController.DoTimelapseAfterUnpause(TimeFormatter.MSToHours(milliseconds), zone, isHalfDone ? progress : 0, goesOn);
    }
}
