using Logic.Core;
using Logic.Machine;

namespace Logic.Gameplay;

/// <summary>
/// What happens while nobody watches. A phone pauses and gets the missed time in one piece. A web page simulates it
/// step by step, as fast as its few frames allow, and catches up afterwards. A desktop window just plays on.
/// </summary>
public sealed partial class Game
{
    private const int MIN_MS_TO_SHOW_CATCHUP_NOTICE = 1_800_000;

    private int _afkCyclesPerUpdate;
    private long _lastBGTimestamp;
    private float _pauseDuration;

    /// <summary>When the player last left, in server time.</summary>
    public long pauseTimestamp { get; private set; }

    /// <summary>How many steps a frame may catch up.</summary>
    public int GetAFKCycles() => _afkCyclesPerUpdate;

    private void OnBackgroundModeChanged(bool isBackgroundModeEnabled) => CheckUpdateSettings();

    private void CheckUpdateSettings()
    {
        if (!_canUpdate)
            return;
        if (SettingsController.IsBackgroundModeEnabled())
            EnterBackground();
        else
            LeaveBackground();
    }

    private void EnterBackground()
    {
        if (started)
            SaveNow();
        if (_state != GameState.Normal)
            return;

        Log.Write($"[Pause] Game entering pause from {_state} state");
        pauseTimestamp = ServerTimeKeeper.instance.timestamp;
        if (Platform.IsWebDisplay())
        {
            if (currentZone.isNormalZone)
                StartSimulation(GameState.InBackground);
            else
                _state = GameState.Paused;
        }
        else if (Platform.IsMobileDisplay())
        {
            if (Controllers.adController.IsShowingAd())
            {
                _state = GameState.WaitForAds;
                return;
            }
            Log.Write("GAME STATE = PAUSED");
            _state = GameState.Paused;
        }
    }

    private void LeaveBackground()
    {
        switch (_state)
        {
            case GameState.Paused:
                Log.Write("GAME STATE = UNPAUSED");
                ReturnFromPause();
                return;
            case GameState.WaitForAds:
                Log.Write("GAME STATE = AD FINISHED (background mode disabled), returning from pause");
                ReturnFromPause();
                return;
        }
        if (!started)
        {
            _state = GameState.Normal;
            ServerTimeKeeper.instance.ClearTimestampOverride();
            SettingsController.DisableGameLogicBackgroundMode();
            return;
        }

        _afkCyclesPerUpdate = CountStepsPerCatchupFrame();
        if (_state == GameState.Normal)
        {
            // The game played on, so only a clock that was set back leaves something to catch up.
            pauseTimestamp = ServerTimeKeeper.instance.timestamp;
            if (pauseTimestamp >= ServerTimeKeeper.instance.unmodifiedTimestamp)
                return;
            StartSimulation(GameState.ReturningToNormal);
        }
        _state = GameState.ReturningToNormal;
        if (ServerTimeKeeper.instance.unmodifiedTimestamp - pauseTimestamp >= MIN_MS_TO_SHOW_CATCHUP_NOTICE)
            GameEvents.ShowCatchupNotice();
    }

    /// <summary>From here on the clock shows the simulated time.</summary>
    private void StartSimulation(GameState state)
    {
        _state = state;
        _pauseDuration = 0;
        _lastBGTimestamp = pauseTimestamp;
        _afkCyclesPerUpdate = CountStepsPerCatchupFrame();
        ServerTimeKeeper.instance.OverrideTimestamp(pauseTimestamp);
        SettingsController.EnableGameLogicBackgroundMode();
    }

    /// <summary>The more autoclickers are at work, the more a step costs.</summary>
    private static int CountStepsPerCatchupFrame()
    {
        var autoclickers = Controllers.autoClickController;
        int burden = autoclickers.GetNumAutoclickersOnHeroes() switch
        {
            < 1 => 0,
            < 10 => 10,
            < 25 => 20,
            _ => 30,
        };
        if (autoclickers.usingUpgradesAutoZararid)
            burden += 10;
        if (autoclickers.NumAutoclickersOnMonster() >= 5)
            burden += 10;
        burden += autoclickers.GetNumAutoclickersOnSkills();
        return Math.Max(5000 - 100 * burden, 500);
    }

    private void ReturnFromPause()
    {
        _state = GameState.Normal;
        _lastFrame = Platform.GetMillisecondsSinceAppStarted();
        long elapsed = ServerTimeKeeper.instance.timestamp - pauseTimestamp;
        Log.Write($"ELAPSED TIME = {elapsed} ms");
        // A web page pauses for special fights alone, and nothing else goes on meanwhile.
        if (started && !Platform.IsWebDisplay() && elapsed >= MIN_MS_FOR_TIMELAPSE)
            PayForTimeAway(elapsed);
    }

    /// <returns>Whether the simulation has reached the present.</returns>
    private bool UpdateLogicInBackground()
    {
        var clock = ServerTimeKeeper.instance;
        long now = clock.unmodifiedTimestamp;
        long interval = (long)(_updateInterval * 1000);
        long target = Math.Min(now, clock.timestamp + _afkCyclesPerUpdate * interval);

        _pauseDuration += (target - _lastBGTimestamp) / 1000f;
        for (long stepTime = _lastBGTimestamp; _pauseDuration >= _updateInterval; stepTime += interval)
        {
            clock.OverrideTimestamp(stepTime);
            _pauseDuration -= _updateInterval;
            UpdateLogic(_updateInterval);
        }
        clock.OverrideTimestamp(target);
        _lastBGTimestamp = target;
        return target >= now;
    }

    private void FinishCatchingUp()
    {
        _state = GameState.Normal;
        ServerTimeKeeper.instance.ClearTimestampOverride();
        if (Controllers.monsterController.IsAlive(_currentMonster))
            MonsterEvents.ShowSpawnedMonster(_currentMonster);
        else
            MonsterEvents.ShowMonsterDeath(_currentMonster);
        SettingsController.DisableGameLogicBackgroundMode();
        UpdateSaveTimer((ServerTimeKeeper.instance.timestamp - pauseTimestamp) / 1000f);
        GameEvents.HideCatchupNotice();
    }

    private void OnHandleTimelapse(TimelapseInfo timelapse)
    {
        Log.Write("CURRENT ZONE: " + currentZone.level);
        Log.Write("TIMELAPSE ZONE: " + timelapse.currentZone);
        var zones = Controllers.zoneController;
        int reached = timelapse.currentZone;
        // Without progress mode nobody would lead the heroes back from where they got no further, or from a boss.
        if (timelapse.type == TimelapseType.ReturnFromPause && !Controllers.settingsController.IsProgressModeEnabled())
        {
            if (reached == timelapse.startingZone)
                reached = _ownZone.level;
            else if (zones.IsBossZone(reached))
                reached--;
        }
        if (_ownZone.level < reached)
            ChangeZone(reached);

        // A boss has to be beaten in person, and after a special fight the zone begins anew.
        if (!currentZone.isNormalZone || zones.IsBossZone(currentZone))
            return;
        int missing = zones.GetProgressGoal(currentZone) - currentZone.progress;
        int kills = Math.Min(timelapse.monstersKilledInCurrentZone, missing);
        if (kills > 0)
            zones.IncrProgress(currentZone, kills);
    }
}
