using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.App;

/// <summary>Runs the game's rules in every frame, and tells them what becomes of the window.</summary>
public sealed partial class GameHandler : Component
{
    /// <summary>A minute. Who was gone for less needs no greeting.</summary>
    private const float ShortestAbsence = 1 / 60f;

    /// <summary>For so long whoever was warned may close the game without saving. Later there is more to lose.</summary>
    private const double SecondsWarned = 300;

    private static bool _initialized;
    private static bool _isSavedForLeaving;
    private static double _isWarnedUntil;

    /// <summary>What the heroes did while the game was closed, until it can be shown.</summary>
    private TimelapseInfo? _offlineProgress;

    static GameHandler() => FreshProcess.OnReset(Clear);

    public static GameHandler? instance { get; private set; }

    /// <summary>The controllers are there.</summary>
    public static bool IsReady { get; private set; }

    /// <summary>The first zone can be shown.</summary>
    public static bool initialAssetsLoaded { get; private set; }

    public static bool handlerStarted { get; private set; }

    /// <summary>Speed of looping animations of the interface: 0 while the game catches up in the background, otherwise 1.</summary>
    public static float animSpeed { get; private set; } = 1;

    /// <summary>Loads the content and the save. The stage, the platform and the preferences must be there.</summary>
    public static void Init()
    {
        if (_initialized)
            return;
        var stage = Stage.Current;
        GameEvents.VideoAdFinished += (_, _) => UpdateSleepSettings();
        GameEvents.GameImported += UpdateSleepSettings;
        UserDataEvents.DeviceSleepSettingsChanged += _ => UpdateSleepSettings();
        if (!Platform.IsMobileHardware() && !Platform.IsWeb())
            RestoreWindow(stage.Device);
        _initialized = true;

        Game.LoadStaticData();
        Sprites.Init();
        AudioAssets.Init();
        HostEvents.RaiseContentLoaded();

        instance = new GameHandler();
        stage.Add(new SceneObject("GameHandler", instance, new MobileNotifications(), new AudioPlaybackController()));
        InputContext.SetContext(GameContext.GAME);

        GameEvents.OfflineProgressPerformed += instance.OnOfflineProgressionPerformed;
        GameEvents.TimelapsePerformed += instance.OnTimelapsePerformed;
        if (Platform.IsDesktopDisplay())
            GameEvents.ExitFullscreen += ExitFullscreen;
        Controllers.AddInitListener(OnControllersInitialized, true);
        Game.Instance.Init();
    }

    /// <summary>Pays for the time since the game was last open.</summary>
    public static void StartHandler()
    {
        if (handlerStarted)
            return;
        handlerStarted = true;
        Game.Instance.DoResumeFromPrevLogin();
    }

    public static void LoadAssetsForCurrentZone()
    {
        int height = Controllers.userDataController.GetCurrentZoneHeight();
        ZoneAssets.LoadAssetsForZone(Controllers.zoneController.GetZoneByHeight(height, new ZoneModel()));
    }

    /// <summary>
    /// Saves before the window closes. When that fails it stays open, so that the player can read why and do something
    /// about it; whoever closes it again soon leaves without saving.
    /// </summary>
    public static bool MayClose()
    {
        if (!Game.Instance.started || SaveManager.loadError)
            return true;
        _isSavedForLeaving = SaveForLeaving().status != SaveDataResult.SAVE_ERROR;
        double now = Stage.Current.Time.RealNow;
        if (_isSavedForLeaving || now < _isWarnedUntil)
            return true;
        _isWarnedUntil = now + SecondsWarned;
        SaveTrouble.Tell(YTexts.your_game_could_not_be_saved_so_the_window_stays_open);
        return false;
    }

    protected override void OnStarted()
    {
        if (instance != this)
            Destroy();
    }

    protected override void OnUpdate()
    {
        animSpeed = IsReady && SettingsController.IsGameLogicInBackgroundMode() ? 0 : 1;
        ZoneAssets.Update();
        if (Platform.IsDesktopDisplay())
            UpdatePointer();

        var game = Game.Instance;
        bool isZoneReady = game.isGameReady && ZoneAssets.AssetsLoaded();
        initialAssetsLoaded |= isZoneReady;
        if (!game.started || !initialAssetsLoaded)
            return;

        game.UpdateZoneReady(isZoneReady);
        game.Update(Time.Delta);
        ShowOfflineProgress();
    }

    protected override void OnPauseChanged(bool isPaused) => HandlePause(isPaused);

    protected override void OnFocusChanged(bool hasFocus)
    {
        if (Platform.IsMobileHardware())
            HandlePause(!hasFocus);
    }

    protected override void OnQuit()
    {
        // Before the game has started and after MayClose there is nothing new to save; a slow disk takes seconds each time.
        if (Game.Instance.started && !_isSavedForLeaving)
            SaveForLeaving();
        if (!Platform.IsMobileHardware() && !Platform.IsWeb())
            SaveWindowSize();
        HostEvents.RaiseQuitting();
        // Where the system's session ends, it may end the program as soon as this returns.
        DevicePreferences.Current.Dispose();
    }

    private static SaveDataResult SaveForLeaving()
    {
        FinishEarning();
        return SaveManager.SaveAndWait();
    }

    private static void FinishEarning()
    {
        Game.Instance.FinishDecidedFight();
        HostEvents.RaiseLeaving();
    }

    private static void OnControllersInitialized()
    {
        Controllers.RemoveInitListener(OnControllersInitialized);
        UpdateSleepSettings();
        IsReady = true;
        HostEvents.RaiseControllersReady();
    }

    private static void UpdateSleepSettings() =>
        Stage.Current.Device.KeepsAwake = Controllers.settingsController.IsDisableSleepWhileActiveEnabled();

    private void OnOfflineProgressionPerformed(TimelapseInfo progress)
    {
        if (progress.hours >= ShortestAbsence)
            _offlineProgress = progress;
    }

    private void OnTimelapsePerformed(TimelapseInfo progress)
    {
        if (Platform.IsMobileDisplay() || progress.type == TimelapseType.ReturnFromPause)
            _offlineProgress = progress;
    }

    private void ShowOfflineProgress()
    {
        if (!Popup.initialized || _offlineProgress is not { } progress)
            return;
        _offlineProgress = null;
        UIEvents.ShowWelcomePopup(progress);
    }

    /// <summary>A phone stops the game that is not in front; on a desktop it goes on.</summary>
    private static void HandlePause(bool isPaused)
    {
        bool isShowingAd = Controllers.initialized && Controllers.adController.IsShowingAd();
        Log.Debug($"[GameHandler] [PauseCheck] HandlePause called: paused={isPaused}, isShowingAd={isShowingAd}, initialized={Controllers.initialized}");
        if (!Controllers.initialized || !Platform.IsMobileDisplay() || isShowingAd)
        {
            Log.Debug("[GameHandler] [PauseCheck] NOT handling pause - one of the conditions failed");
            return;
        }
        Log.Debug("[GameHandler] [PauseCheck] Pause/resume is being handled!");
        if (isPaused)
        {
            Log.Debug("[GameHandler] [PauseCheck] Enabling background mode.");
            FinishEarning();
            SettingsController.EnableBackgroundMode();
            HostEvents.RaisePaused();
        }
        else
        {
            Log.Debug("[GameHandler] [PauseCheck] Disabling background mode.");
            SettingsController.DisableBackgroundMode();
        }
    }

    private static void Clear()
    {
        _initialized = _isSavedForLeaving = false;
        IsReady = initialAssetsLoaded = handlerStarted = false;
        animSpeed = 1;
        _isWarnedUntil = 0;
        instance = null;
    }
}
