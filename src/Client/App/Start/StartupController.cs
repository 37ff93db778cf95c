using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Machine;

namespace Client.App;

/// <summary>
/// The steps from an open window to the running game, one after the other. Whoever owns it chooses the steps and calls
/// <see cref="Update"/> in every frame. What an earlier controller has done is not done again.
/// </summary>
public sealed class StartupController
{
    public const int SIGN_IN = 1, SET_LANG = 2, GET_PRIVACY_CONSENT = 4, CHECK_SAVING_ENABLED = 8, LOAD_ASSETS = 16, START_GAME = 32,
        REQUEST_NOTIFICATIONS = 64;

    private const int TimeServerTimeoutMS = 10_000;

    private readonly Queue<StartupProcedure> _procedures = [];
    private Action? _completionCallback;

    public StartupController() => AddressablesDownloader.Init();

    /// <summary>The step that can't go on; the game doesn't start then.</summary>
    public Exception? Failure { get; private set; }

    public bool IsFinished() => _procedures.Count == 0;

    /// <param name="flags">Which steps there are beside those that every start needs.</param>
    /// <param name="completionCallback">Called once, in the frame in which the last step ends.</param>
    public void Init(int flags, Action? completionCallback)
    {
        _completionCallback = completionCallback;
        _procedures.Clear();
        SynchronizeClock();
        // The updater stands before all views, so that they hear of this frame's keys and not of the last one's.
        if (FrameUpdater.instance == null)
            Stage.Current.Add(new SceneObject("Updater",
                new InputModeManager(), new InputChecker(), new ControllerNavigator(), new FrameUpdater(), new FontInitializer()));
        if (Platform.IsDesktopDisplay())
            AspectRatioMatcher.Init();

        bool Has(int flag) => flags.HasFlags(flag);
        Add(Has(SIGN_IN) ? StartupServices.SignIn : null);
        Add(() => new WaitForServerTimeKeeper());
        Add(() => new InitGameHandler());
        Add(() => new WaitForControllerInitialization());
        Add(Has(SET_LANG) ? () => new SetPlayerLanguage() : null);
        Add(Has(GET_PRIVACY_CONSENT) ? () => new GetGDPRConsent() : null);
        Add(StartupServices.ServiceClient);
        Add(Has(GET_PRIVACY_CONSENT) ? StartupServices.Attribution : null);
        if (Has(REQUEST_NOTIFICATIONS))
        {
            Add(() => new RequestNotifications());
            Add(() => new PauseForDramaticEffect(0.3f));
        }
        Add(Has(CHECK_SAVING_ENABLED) ? () => new CheckSavingEnabled() : null);
        if (Has(LOAD_ASSETS))
        {
            Add(() => new WaitForRemoteAssetsToDownload());
            Add(() => new WaitForGameLoad());
        }
        if (Has(START_GAME))
        {
            Add(() => new StartGame());
            StartupServices.AfterStart.ForEach(Add);
        }
    }

    public void Update()
    {
        if (Failure != null)
            return;
        try
        {
            while (_procedures.TryPeek(out var step))
            {
                step.Start();
                if (!step.finished)
                    step.Update();
                if (!step.finished)
                    return;
                _procedures.Dequeue();
            }
            var callback = _completionCallback;
            _completionCallback = null;
            callback?.Invoke();
        }
        catch (Exception failure)
        {
            Log.WriteError(failure.ToString());
            Failure = failure;
        }
    }

    private void Add(Func<StartupProcedure>? make)
    {
        if (make != null)
            _procedures.Enqueue(make());
    }

    /// <summary>Sets the clock by the server's date, or by the machine's own where there is no server or no answer.</summary>
    private static void SynchronizeClock()
    {
        if (ServerTimeKeeper.isInitialized)
            return;
        string server = URLs.TIMESTAMP_URL;
        if (server.Length == 0)
            UseOwnClock();
        else
            ServerTimeKeeper.synchronize(null, server, 0, useLocal: false, UseOwnClock, TimeServerTimeoutMS);
    }

    private static void UseOwnClock() => ServerTimeKeeper.synchronize(null, "", 0, useLocal: true, null, 0);
}
