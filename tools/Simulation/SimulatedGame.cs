using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Simulation;

/// <summary>Runs the game frame by frame, as fast as the machine can, on a clock that the caller moves.</summary>
/// <param name="passTime">Moves the machine's clock by so many milliseconds.</param>
public sealed class SimulatedGame(Action<int> passTime)
{
    // Any fixed date does.
    private const long StartTime = 1_772_366_400_000;

    /// <summary>Long frames take less time to play, and little else changes.</summary>
    public int FrameMilliseconds { get; set; } = 40;

    /// <summary>A new game in this process. It repeats exactly when played again with the same seed.</summary>
    /// <param name="folder">Where the game saves.</param>
    /// <param name="arguments">As the game's own, <c>--display phone</c> for example.</param>
    public static SimulatedGame Create(int seed, string folder, params string[] arguments)
    {
        long now = 0;
        var clock = new FrameClock(() => now);
        Platform.Install(new FileBridge(new LaunchArguments([.. arguments, "--data", folder]), new HostServices { Clock = clock }));
        Rnd.Seed(seed);
        ServerTimeKeeper.synchronize(null, "", StartTime + seed, useLocal: false, null, 0);
        return new SimulatedGame(milliseconds =>
        {
            now += milliseconds;
            clock.Refresh();
        });
    }

    public void Start()
    {
        // The game must play the same on any day of the year.
        HolidayChecker.IS_ENABLED = false;
        Game.Instance.Init();
        Game.Instance.DoResumeFromPrevLogin();
        Game.Instance.Start();
    }

    /// <summary>The game is closed for a while. Its heroes go on.</summary>
    public void Rest(TimeSpan time)
    {
        Controllers.userDataController.UpdatePrevLoginTime();
        passTime((int)time.TotalMilliseconds);
        // The next frame must not pay the same time once more, as if the machine had slept.
        GameEvents.HaultUpdates();
        Game.Instance.Update(0);
        GameEvents.ResumeUpdates();
        Controllers.Init(Controllers.userDataController.GetUserDataModel(), dispatchInitializationEvent: true, isAscending: false);
        // Nobody will read the save that is due now.
        GameEvents.GameSaved();
        Game.Instance.DoResumeFromPrevLogin();
    }

    /// <param name="player">Nobody plays when left out.</param>
    public void Run(TimeSpan time, ScriptedPlayer? player = null)
    {
        float seconds = FrameMilliseconds / 1000f;
        for (double left = time.TotalMilliseconds; left > 0; left -= FrameMilliseconds)
        {
            passTime(FrameMilliseconds);
            player?.Play(seconds);
            Game.Instance.UpdateZoneReady(true);
            Game.Instance.Update(seconds);
        }
    }
}
