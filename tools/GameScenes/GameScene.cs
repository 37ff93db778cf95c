using Client;
using Client.App;
using Client.Popups;
using Client.Ui;
using Engine.Hosts;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace GameScenes;

/// <summary>
/// The real game from a made-up save, without a window: for tests and pictures of views that need a running game.
/// <code>
/// using var game = new GameScene(save => save.gold = 1000);
/// game.Host.Click("LevelUp");
/// game.Host.Run(2);
/// game.Host.SavePng("/tmp/bought.png");
/// </code>
/// The game's clock goes by the frames of the host. Each scene puts the process back to new first, so there is one at a time.
/// </summary>
public sealed class GameScene : IDisposable
{
    /// <summary>Any fixed date does.</summary>
    public const long StartTime = 1_772_366_400_000;

    private static readonly TimeSpan _patience = TimeSpan.FromSeconds(60);

    private readonly string _folder;
    private readonly bool _ownsHost, _ownsFolder;
    private readonly SortedSet<string> _untranslated = new(StringComparer.Ordinal);

    /// <param name="makeUp">Changes the save of a new player before the game loads it.</param>
    /// <param name="buildView">What is shown instead of the whole screen of the game.</param>
    /// <param name="host">The host to play in, when there is one already.</param>
    /// <param name="folder">Where an earlier scene has played, to go on from there.</param>
    /// <param name="arguments">As the game's own, <c>--display phone</c> for example.</param>
    public GameScene(Action<UserDataModel>? makeUp = null, Func<SceneObject>? buildView = null, HeadlessHost? host = null, string? folder = null, params string[] arguments)
    {
        _ownsFolder = folder == null;
        _folder = folder ?? Directory.CreateTempSubdirectory("vellmoor-scene").FullName;
        FreshProcess.Reset();
        EventHubs.Clear(typeof(GameHandler).Assembly);
        _ownsHost = host == null;
        Host = host ?? new HeadlessHost();
        var window = Host.Device.PixelSize;
        PrepareMachine(arguments);
        if (Platform.LoadUserData().Length == 0)
            Platform.SaveUserData(MakeSave(makeUp).ToJsonString());

        // Popups have listened since the title, and so hear of each event before the game does.
        Host.Stage.Add(PopupRootTemplate.Build()).Destroy();
        GameClient.Begin(Host.Stage, SceneNames.Game, buildView == null ? null : () => PutOnCanvas(buildView()));
        WaitForStart();
        Host.Device.PixelSize = window; // The game has chosen one of its own.
        Host.Run(0.3f); // The land fades into the game.
    }

    public HeadlessHost Host { get; }

    /// <summary>Texts that were looked up without a translation so far.</summary>
    public IReadOnlyCollection<string> Untranslated => _untranslated;

    public void Dispose()
    {
        if (_ownsHost)
            Host.Dispose();
        SaveManager.WaitForDisk();
        DevicePreferences.Current.Dispose();
        if (_ownsFolder)
            Directory.Delete(_folder, recursive: true);
    }

    private void PrepareMachine(string[] arguments)
    {
        var stage = Host.Stage;
        var clock = new FrameClock(() => (long)(stage.Time.RealNow * 1000));
        Log.Write = _ => { };
        Localizer.LookedUpInVain += text => _untranslated.Add(text);
        Platform.Install(new FileBridge(new LaunchArguments([.. arguments, "--data", _folder]), new HostServices
        {
            Clock = clock,
            GetPreference = DevicePreferences.Get,
            SetPreference = DevicePreferences.Keep,
        }));
        DevicePreferences.Open(_folder);
        FrameCycle.Update += clock.Refresh;
        ServerTimeKeeper.synchronize(null, "", StartTime, useLocal: false, null, 0);
        // The game must play the same on any day of the year.
        HolidayChecker.IS_ENABLED = false;
        Rnd.Seed(1);
        Game.LoadStaticData();
    }

    private static UserDataModel MakeSave(Action<UserDataModel>? makeUp)
    {
        var save = new UserDataModel { latestBuildLoaded = BuildInfo.BUILD, language = "en-us" };
        makeUp?.Invoke(save);
        return save;
    }

    private static SceneObject PutOnCanvas(SceneObject view)
    {
        if (view.GetInChildren<Canvas>(withInactive: true) == null)
            view = new SceneObject("Canvas", new Canvas()) { Children = { view } };
        if (Platform.IsMobileDisplay() && view.GetInChildren<MobileDisplayScaler>(withInactive: true) == null)
            view.Add(new MobileDisplayScaler());
        return view;
    }

    /// <summary>Pictures load in real time, while the game's clock stands still.</summary>
    private void WaitForStart()
    {
        var latest = DateTime.UtcNow + _patience;
        while (!Game.Instance.started)
        {
            if (DateTime.UtcNow > latest)
                throw new TimeoutException($"The game does not start:\n{Host.Describe()}");
            Host.Step(0);
            Thread.Sleep(1);
        }
    }
}
