/*
 * Brings the game from a fresh process to a loaded save and its first zone. Init sets the clock,
 * from the time server or else from the machine, and both ways end in OnTimeServerReady, which
 * loads the save. Loading subscribes the event handlers first and then sets up the controllers,
 * whereupon OnControllersInitialized clears what is left of the former world.
 * HandleStartProcedures then enters the saved zone: Start calls it the first time, and the next
 * Update that may run does so after a later set-up.
 */
using Logic.Content;
using Logic.Core;
using Logic.Economy;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>From content, clock and save to a running game, and again after each import or ascension.</summary>
public sealed partial class Game
{
    private const int TimeServerTimeoutMS = 3000;

    private bool _initialized;
    /// <summary>
    /// True from the beginning, so Reactivate does nothing until Deactivate has been called.
    /// </summary>
    private bool _active = true;

    public static bool isStaticDataLoaded { get; private set; }

    public static void LoadStaticData()
    {
        if (isStaticDataLoaded)
            return;
        // Set before the loading, so that a call made while it runs returns at once.
        isStaticDataLoaded = true;

        ContentTables.Load();
        foreach (var order in StaticData.GetAllData<OrderData>())
            PriceBook.RegisterSku(order.itemId, order.priceUsdCents);
        foreach (var skin in AutoZararidSkinData.ForSale)
            PriceBook.RegisterSku(skin.itemId, skin.priceInCents);
        // Only the paths are registered here. CanPlay loads the texts later, for the language of
        // the save.
        foreach (string language in LanguageManager.GetRegisteredLanguages())
        {
            string file = LanguageManager.GetFileNameForLanguage(language);
            Localizer.RegisterLocalizationFile(language, Platform.GetTranslationFilePath(file));
        }
    }

    /// <summary>Sets the clock, then loads the save. <see cref="GameEvents.GameReady"/> tells when that is done.</summary>
    public void Init()
    {
        if (_initialized)
            return;
        _initialized = true;

        if (ServerTimeKeeper.isInitialized)
        {
            OnTimeServerReady();
            return;
        }
        try
        {
            ServerTimeKeeper.synchronize(OnTimeServerReady, URLs.TIMESTAMP_URL, 0, useLocal: false, OnTimeServerError, TimeServerTimeoutMS);
        }
        catch (Exception failure)
        {
            Log.Write("The time server could not be asked: " + failure.Message);
            OnTimeServerError();
        }
    }

    /// <summary>The player has left the application.</summary>
    public void Deactivate()
    {
        if (!_active)
            return;
        _active = false;
        Log.Write(" >> Game.Deactivate()");
        Controllers.sessionNotificationsController.ScheduleMobileNotifications();
    }

    /// <summary>The player is back in the application.</summary>
    public void Reactivate()
    {
        if (_active)
            return;
        _active = true;
        Log.Write(" >> Game.Reactivate()");
        Platform.CancelScheduledNotifications();
    }

    /// <summary>
    /// Both outcomes lead to OnTimeServerReady, so a failure here can't come back to this method
    /// and the save is loaded in either case.
    /// </summary>
    private void OnTimeServerError() =>
        ServerTimeKeeper.synchronize(OnTimeServerReady, "", 0, useLocal: true, OnTimeServerReady, TimeServerTimeoutMS);

    private void OnTimeServerReady()
    {
        Log.Write("on TimeServerReady " + ServerTimeKeeper.instance.timestamp);
        LoadUserData();
    }

    /// <summary>
    /// To be called once, before the controllers are set up: a second call would add each handler
    /// again, and one death would then run OnMonsterKill twice.
    /// </summary>
    private void InitEventListeners()
    {
        ZoneEvents.ZoneSelected += OnZoneSelected;
        ZoneEvents.ZoneFailed += OnZoneFailed;
        ZoneEvents.ZoneFinished += OnZoneFinished;
        GameEvents.GameSaved += OnGameSaved;
        GameEvents.HaultUpdates += OnHaultUpdates;
        GameEvents.ResumeUpdates += OnResumeUpdates;
        GameEvents.TimelapsePerformed += OnHandleTimelapse;
        DamageEvents.ClickDamageUpdated += OnClickDamageUpdated;
        DamageEvents.CritClickDamageChanged += OnCritClickDamageChanged;
        MonsterEvents.MonsterDied += OnMonsterKill;
        GameEvents.GameImported += OnGameImported;
        GameEvents.GameReset += OnGameReset;
        GameEvents.PlayMinigame += StartMinigameFight;
        GameEvents.QueueAction += OnQueueAction;
        GuildEvents.StartRaidFight += StartRaidFight;
        UserDataEvents.BackgroundModeChanged += OnBackgroundModeChanged;
        UserDataEvents.CritDamageChanceChanged += OnCritChanceChanged;
        AchievementEvents.AchievementUnlocked += OnNewAchievement;
        SkillEvents.SkillActivationStatusChanged += OnSkillActivationStatusChanged;
        AncientEvents.AncientPurchased += OnAncientChanged;
        AncientEvents.AncientLeveledUp += OnAncientChanged;
        AncientEvents.AncientRespeced += OnAncientsRespeced;
        Controllers.AddInitListener(OnControllersInitialized, true);
    }

    private void OnControllersInitialized()
    {
        // Comes first, because it drops any special fight, so that currentZone below is the
        // player's own zone.
        ResetToNormalZone();
        isGameReady = true;
        // False during the first loading, where Start enters the zone itself. Later it makes
        // EnterNewWorld do so.
        _restart = started;
        // Makes the next normal frame save the new world, after EnterNewWorld has chosen its zone.
        // In the first loading SetUserData puts the full interval here afterwards.
        _saveDelay = 0;
        // So that entering the saved zone is a change of zone.
        currentZone.level = 0;
        // Lets the call below take over the save's highest zone even when it is 0 or lower than in
        // the former world.
        _previousHighestZonePersist = -1;
        _clickFlags = ~0;
        _delayedActions.Clear();
        foreach (var monster in _monsters)
            monster.level = 0;

        UpdatePrevHighestZonePersist();
        CheckIfClanNeedsUpdating();
        Controllers.sessionNotificationsController.Start(Platform.GetVersion());
    }

    private void HandleStartProcedures()
    {
        var player = Controllers.userDataController;
        if (player.GetPrevLoginTimestamp() <= 0)
        {
            Controllers.tracker.LogInstall();
            SaveManager.Save(false);
        }
        // Zone 80 is not enough but 81 is, and a transcendent player needs neither. The other
        // three conditions must hold as well.
        if ((player.GetHighestFinishedZonePersist() > 80 || player.IsTranscendent())
            && !Controllers.ascensionController.WasTranscensionForced()
            && !player.HasSeenSecondEmailPrompt()
            && Platform.CanShowEmailSubscriptionPopup())
        {
            UIEvents.ShowEmailSubscriptionPrompt();
        }
        ChangeZone(player.GetCurrentZoneHeight());
        Controllers.rubiesController.HandleRubyConversion();
    }

    private void OnGameImported()
    {
        // The save that follows an import gives the game a new date.
        DoResumeFromPrevLogin();
        Controllers.guildController.SetClanNeedsUpdating();
        // Comes last, so that achievements are reported after the time away is paid.
        OnGameReset();
    }

    private void OnGameReset()
    {
        ReportAchievements();
        Controllers.userDataController.ResetPreviousScoreSubmissionTime();
    }
}
