using System.Globalization;
using Logic.Content;
using Logic.Core;
using Logic.Economy;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>
/// The game as the host drives it: <see cref="Init"/> and <see cref="Start"/> once, then <see cref="Update"/> every frame.
/// </summary>
public sealed partial class Game
{
    public const int UPDATE_CLAN_POLLER = 1;
    public const int UPDATE_MERCS = 2;
    public const int UPDATE_ACHIEVEMENTS = 4;
    public const int UPDATE_SESSION_NOTIFICATIONS = 8;
    public const int UPDATE_ADS = 16;
    public const int UPDATE_OFFERS = 32;

    private const float FPS_30_TIME = 0.0333f;
    private const float FPS_60_TIME = 0.0167f;
    private const float SecondsBetweenSaves = 30;
    private const float SecondsBetweenAchievementReports = 180;
    private const int UPDATE_ALL = 0xFFFFFF;

    private static Game? _instance;

    private readonly float _updateInterval = Platform.IsMobileDisplay() ? FPS_60_TIME : FPS_30_TIME;
    private readonly DelayedActions _delayedActions = new();

    private GameState _state = GameState.Normal;
    private bool _canUpdate = true;
    private bool _restart;
    private float _elapsed;
    private float _saveInterval;
    private float _saveDelay;
    private float _reportAchievementsDelay = SecondsBetweenAchievementReports;

    static Game() => FreshProcess.OnReset(() =>
    {
        _instance = null;
        isStaticDataLoaded = false;
    });

    private Game()
    {
        // Numbers and dates are written and read the same on every machine.
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        _zones.Push(new ZoneModel());
        LoadStaticData();
    }

    public static Game Instance => _instance ??= new Game();

    /// <summary>The controllers are there and the game has settled in with them.</summary>
    public bool isGameReady { get; private set; }

    public bool started { get; private set; }

    /// <summary>How many logic steps there have been.</summary>
    public long numUpdates { get; private set; }

    public EventTracker? eventTracker { get; private set; }

    public void Start()
    {
        if (started)
            return;
        started = true;
        GameEvents.GameStarted();
        HandleStartProcedures();
        PayForLongLoading();
        AudioEvents.PlayMusic(SoundIds.Journey);
    }

    /// <param name="dt">How long the frame took, in seconds.</param>
    public void Update(float dt)
    {
        EnterNewWorld();
        dt = PlayMissedTime(dt);
        if (!_canUpdate)
            return;
        if (Controllers.initialized)
            Controllers.userDataController.IncrementTotalTimePlayed(dt);

        GameEvents.FrameStarted();
        UpdateServices(UpdateState(dt));
        GameEvents.FrameEnded();
    }

    /// <summary>Tells whether the pictures of the current zone are loaded. Until then its monsters wait.</summary>
    public void UpdateZoneReady(bool isReady) => _isZoneReady = isReady;

    /// <param name="delay">In seconds of game time.</param>
    /// <param name="id">For <see cref="RemoveDelayedCall"/>; zero or less asks for a new one.</param>
    /// <returns>The id.</returns>
    public int AddDelayedCall(Action? callback, float delay, int id) => _delayedActions.Add(callback, delay, id);

    public void RemoveDelayedCall(int id) => _delayedActions.Remove(id);

    /// <summary>Until then a new world has no zone that could be played.</summary>
    private void EnterNewWorld()
    {
        if (!_restart || !_canUpdate)
            return;
        _restart = false;
        HandleStartProcedures();
    }

    /// <returns>Which of the services below run in this frame.</returns>
    private int UpdateState(float dt)
    {
        int services = Platform.IsMobileDisplay() ? UPDATE_ALL & ~UPDATE_MERCS : UPDATE_ALL;
        switch (_state)
        {
            case GameState.Normal:
                UpdateNormally(dt);
                return services;
            case GameState.Paused:
                return 0;
            case GameState.WaitForAds:
                if (!Controllers.adController.IsShowingAd())
                    ReturnFromPause();
                return UPDATE_ADS;
            case GameState.InBackground:
                UpdateLogicInBackground();
                return services & ~UPDATE_OFFERS;
            default:
                if (UpdateLogicInBackground() && !SettingsController.IsBackgroundModeEnabled())
                    FinishCatchingUp();
                return services & ~UPDATE_OFFERS;
        }
    }

    private static void UpdateServices(int services)
    {
        if ((services & UPDATE_CLAN_POLLER) != 0)
            Controllers.clanRaidPoller.Update();
        if ((services & UPDATE_MERCS) != 0)
            Controllers.mercenaryController.ShowMercenaryNotifications();
        if ((services & UPDATE_ACHIEVEMENTS) != 0)
            Controllers.achievementsController.Update();
        if ((services & UPDATE_SESSION_NOTIFICATIONS) != 0)
            Controllers.sessionNotificationsController.Update();
        if ((services & UPDATE_OFFERS) != 0)
            Controllers.offersController.Update();
        if ((services & UPDATE_ADS) != 0)
            Controllers.adController.Update();
    }

    private void UpdateNormally(float dt)
    {
        // First, so that the game is saved also when a view fails in every step.
        UpdateSaveTimer(dt);
        // Monsters fall as fast when few frames are drawn. More time than a frame can take is one long step.
        int steps = dt <= LongestFrameMS / 1000f ? Math.Max((int)(dt / _updateInterval), 1) : 1;
        for (int i = 0; i < steps; i++)
            UpdateLogic(dt / steps);

        _reportAchievementsDelay -= dt;
        if (_reportAchievementsDelay <= 0)
            ReportAchievements();
        eventTracker?.Update();
    }

    /// <summary>The only place where game time passes.</summary>
    private void UpdateLogic(float dt)
    {
        _elapsed += dt;
        if (_elapsed < _updateInterval)
            return;

        float step = _elapsed;
        _elapsed = 0;
        numUpdates++;

        GameEvents.UpdateCycleStarted(step);
        _delayedActions.Update(step);
        Controllers.mercenaryController.UpdateRecruitmentTimer();
        Controllers.comboer.Update(ServerTimeKeeper.instance.timestamp);
        if (currentZone.isNormalZone)
            Controllers.clickablesController.Update(currentZone);
        if (CanUpdateZone())
            Controllers.zoneController.Update(currentZone, step);
        Controllers.clickCounter.Update(step);
        UpdateMonster(step, Controllers.damageController.GetDPS());
        Controllers.autoClickController.Update(currentZone, step, false);
        ProcessClicksPerFrame();
        Controllers.goldController.UpdateGoldPerSecond(step);
        Controllers.skillsController.CheckIfActiveSkillsExpired();
        GameEvents.UpdateCycleEnded();
    }

    private void UpdateSaveTimer(float seconds)
    {
        if (!started)
            return;
        _saveDelay -= seconds;
        if (_saveDelay <= 0)
            SaveNow();
    }

    private void SaveNow()
    {
        _saveDelay = _saveInterval;
        SaveManager.Save(false);
        CheckIfClanNeedsUpdating();
    }

    private void ReportAchievements()
    {
        _reportAchievementsDelay = SecondsBetweenAchievementReports;
        Controllers.achievementsController.ReportAchievements();
    }

    private static void CheckIfClanNeedsUpdating()
    {
        if (!Controllers.guildController.DoesClanNeedUpdating())
            return;
        Controllers.guildController.ClearClanNeedsUpdating();
        Controllers.guildController.UpdatePlayer(null);
    }

    private void OnQueueAction(Action callback, float delay) => AddDelayedCall(callback, delay, 0);
    private void OnGameSaved() => _saveDelay = _saveInterval;
    private void OnHaultUpdates() => _canUpdate = false;
    private void OnResumeUpdates() => _canUpdate = true;
    private void OnNewAchievement(AchievementData achievement) => _reportAchievementsDelay = 3;
}
