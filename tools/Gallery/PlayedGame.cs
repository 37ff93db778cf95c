using Client.App;
using Engine.Hosts;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Gallery;

/// <summary>The real game, from its start, on a made-up save.</summary>
static class PlayedGame
{
    private const int Seed = 3;

    // Any day without a holiday.
    private static readonly long _startTime = new DateTimeOffset(2026, 5, 12, 12, 0, 0, TimeSpan.Zero).ToUnixTimeMilliseconds();

    /// <param name="fill">Makes a new save into the one to play.</param>
    /// <param name="buildScreen">What of the game is to be seen.</param>
    public static void Start(HeadlessHost host, Action<UserDataModel> fill, Func<SceneObject> buildScreen)
    {
        FreshProcess.Reset();
        Log.Write = _ => { };
        string folder = Directory.CreateTempSubdirectory("vellmoor-gallery-").FullName;
        var stage = host.Stage;
        var clock = new FrameClock(() => (long)(stage.Time.RealNow * 1000));
        Platform.Install(new FileBridge(new LaunchArguments(["--data", folder]), new HostServices { Clock = clock, GetScreenSize = () => stage.Device.PixelSize }));
        DevicePreferences.Open(folder);
        Rnd.Seed(Seed);
        FrameCycle.Update += clock.Refresh;
        Game.LoadStaticData();
        ServerTimeKeeper.synchronize(null, "", _startTime, useLocal: false, null, 0);
        var save = new UserDataModel();
        fill(save);
        Platform.SaveUserData(save.ToJsonString());

        StartSequence.Begin(stage, buildScreen);
        // Pictures are loaded in the background, on the time of the real clock.
        for (int frame = 0; frame < 3000 && !Game.Instance.started; frame++)
        {
            host.Step();
            Thread.Sleep(5);
        }
        if (!Game.Instance.started) throw new InvalidOperationException("The game did not start:\n" + host.Describe());
        Directory.Delete(folder, recursive: true);
    }
}
