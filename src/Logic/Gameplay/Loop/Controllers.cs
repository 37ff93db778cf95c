/*
 * Builds one set of controllers over a save and offers them through static properties. Init lets
 * Create construct and list them, runs VersionChecker, prepares each controller in list order
 * unless ascending, and then tells the listeners. Import and Reset both go through Replace, which
 * calls Init and returns to the save played before if that fails. The properties are shared by the
 * whole process and overwritten one by one, so whatever is needed from the old controllers must be
 * read before Init.
 */
using Logic.Clans;
using Logic.Core;
using Logic.Economy;
using Logic.Progression;
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>
/// All rules of the game, one controller for each area, built together over one save.
/// Every ascension, import and reset builds them anew, so ask here each time and keep none.
/// </summary>
public static class Controllers
{
    /// <summary>
    /// Filled by Add in the order of construction, which is thereby also the order of Init. The
    /// capacity matches the 38 controllers that Create makes.
    /// </summary>
    private static readonly List<BaseController> _inInitOrder = new(38);
    /// <summary>
    /// Starts as an empty action, so Init can call it without a null check.
    /// </summary>
    private static Action _onInit = () => { };

    static Controllers() => FreshProcess.OnReset(Clear);

    /// <summary>How often the registry was built, successfully or not.</summary>
    public static int numTimesInitialized { get; private set; }

    /// <summary>A whole registry has been built at least once.</summary>
    public static bool initialized { get; private set; }

    /// <summary>The controllers at hand only serve to carry values over into the next ascension.</summary>
    public static bool isAscending { get; private set; }

    /// <summary>
    /// Null until the first build reaches it, although the type says otherwise; code that may run
    /// earlier needs a null check, as in ClearSessionPurchaseHistory.
    /// </summary>
    public static Comboer comboer { get; private set; } = null!;
    public static AdController adController { get; private set; } = null!;
    public static ClickCounter clickCounter { get; private set; } = null!;
    public static Tracker tracker { get; private set; } = null!;
    public static GoldController goldController { get; private set; } = null!;
    public static ZoneController zoneController { get; private set; } = null!;
    public static AudioController audioController { get; private set; } = null!;
    public static ItemsController itemsController { get; private set; } = null!;
    public static GuildController guildController { get; private set; } = null!;
    public static StatsController statsController { get; private set; } = null!;
    public static RubiesController rubiesController { get; private set; } = null!;
    public static SkillsController skillsController { get; private set; } = null!;
    public static HeroesController heroesController { get; private set; } = null!;
    public static LevelUpController levelUpController { get; private set; } = null!;
    public static MonsterController monsterController { get; private set; } = null!;
    public static AncientsController ancientsController { get; private set; } = null!;
    public static SettingsController settingsController { get; private set; } = null!;
    public static UserDataController userDataController { get; private set; } = null!;
    public static UpgradesController upgradesController { get; private set; } = null!;
    public static AscensionController ascensionController { get; private set; } = null!;
    public static AutoClickController autoClickController { get; private set; } = null!;
    public static HeroSoulsController heroSoulsController { get; private set; } = null!;
    public static MercenaryController mercenaryController { get; private set; } = null!;
    public static OutsidersController outsidersController { get; private set; } = null!;
    public static TimelapseController timelapseController { get; private set; } = null!;
    public static ClickablesController clickablesController { get; private set; } = null!;
    public static MinigameLootController minigameLootController { get; private set; } = null!;
    public static ShopPurchaseController shopPurchaseController { get; private set; } = null!;
    public static AchievementsController achievementsController { get; private set; } = null!;
    public static AncientSoulsController ancientSoulsController { get; private set; } = null!;
    public static ChristmasGiftController christmasGiftController { get; private set; } = null!;
    public static SessionNotificationsController sessionNotificationsController { get; private set; } = null!;
    public static FasterMonsterRespawnController fasterMonsterRespawnController { get; private set; } = null!;
    public static OffersController offersController { get; private set; } = null!;
    public static Attributes attributes { get; private set; } = null!;
    public static DamageController damageController { get; private set; } = null!;
    public static ClanRaidPoller clanRaidPoller { get; private set; } = null!;
    public static PremiumItems premiumItems { get; private set; } = null!;

    /// <summary>
    /// The listener stays registered after an immediate call and hears of later builds too. Adding
    /// it twice makes it run twice.
    /// </summary>
    public static void AddInitListener(Action callback, bool invokeIfAlreadyInitialized)
    {
        _onInit += callback;
        if (initialized && invokeIfAlreadyInitialized)
            callback();
    }

    /// <summary>
    /// Takes away one registration, the latest; a callback that was never added changes nothing.
    /// </summary>
    public static void RemoveInitListener(Action callback) => _onInit = (_onInit - callback) ?? (() => { });

    /// <summary>
    /// Builds all controllers over a save. A failure is reported by event and answered with false;
    /// the controllers built before it stay.
    /// </summary>
    public static bool Init(UserDataModel? userDataModel, bool dispatchInitializationEvent, bool isAscending)
    {
        numTimesInitialized++;
        Controllers.isAscending = isAscending;
        try
        {
            // Assigned back to the parameter, so that the error report below can include a save
            // created here.
            userDataModel ??= new UserDataModel();
            Create(userDataModel);
            // Runs between construction and Init: all controllers exist, and whatever it does to
            // the save is done before they prepare themselves.
            VersionChecker.Run(userDataModel);
            if (!isAscending)
            {
                // No controller may rebuild the registry from its Init: Create clears this list,
                // and the loop would throw on its next step.
                foreach (var controller in _inInitOrder)
                    controller.Init();
            }
            // Set before the listeners run, so one that adds another with
            // invokeIfAlreadyInitialized gets it called at once. A later failed build doesn't take
            // it back.
            initialized = true;

            // Asked while ascending too. If transcension is forced, this call does not go on to
            // tell the listeners.
            if (ascensionController.ShouldForceTranscension())
                ascensionController.ForceTranscension();
            else if (!isAscending && dispatchInitializationEvent)
                _onInit();
            return true;
        }
        catch (Exception failure)
        {
            // Exceptions from listeners and from ForceTranscension end here as well, so false can
            // come back although all controllers were built.
            Log.WriteError(failure.ToString());
            string report = Funcs.GenerateSaveDataErrorJsonMessage(failure, "Error initializing user data", userDataModel?.ToJsonString());
            GameEvents.ControllerInitializationError(report);
            return false;
        }
    }

    /// <summary>
    /// Goes on with an imported save. When its controllers can't be built, or the save played before can't be kept, that
    /// one goes on.
    /// </summary>
    public static bool Import(UserDataModel userDataModel)
    {
        // This and the next call need the controller of the save being left. Replace puts a new
        // one in its place, so they have to come first.
        userDataModel.offers.KeepPurchasesOf(userDataController.GetUserDataModel().offers);
        userDataController.HandOverClaims(userDataModel);
        if (!SaveManager.Replace(() => Replace(userDataModel)))
            return false;
        // The property now holds the controller built over the imported save.
        userDataController.RefreshLanguage();
        GameEvents.GameImported();
        SaveManager.Save(true);
        return true;
    }

    /// <summary>
    /// Starts over on a save. When its controllers can't be built, whoever changed the save puts it back.
    /// </summary>
    public static bool Reset(UserDataModel userDataModel)
    {
        // Unlike Import, this carries no purchases or claims over and doesn't call SaveManager
        // itself.
        if (!Replace(userDataModel))
            return false;
        GameEvents.GameReset();
        return true;
    }

    /// <summary>Forgets what was bought since the last purchase, so that the next confirmation shows only the new goods.</summary>
    public static void ClearSessionPurchaseHistory()
    {
        heroesController?.ClearEpicHeroPurchaseLog();
        itemsController?.ClearItemPurchaseLog();
        mercenaryController?.ClearMercenaryPurchaseLog();
        rubiesController?.ClearRubyPurchaseLog();
        timelapseController?.ClearTimelapsePurchaseLog();
        autoClickController?.ClearAutoclickerPurchaseLog();
        autoClickController?.ClearAutoclickerSkinPurchaseLog();
        heroSoulsController?.ClearSoulsPurchaseLog();
        ascensionController?.ClearQuickAscensionPurchaseLog();
    }

    /// <summary>
    /// With save A played and B failing, Init runs twice, first for B and then for A, and the
    /// answer is still false because B is not in play.
    /// </summary>
    private static bool Replace(UserDataModel save)
    {
        // Read before Init, since Create replaces the controller. Null when nothing has been built
        // yet.
        var played = userDataController?.GetUserDataModel();
        ClearSessionPurchaseHistory();
        if (!Init(save, true, false))
        {
            // If the played save itself was changed and failed, building over it again would meet
            // the same data, so restoring it is left to the caller.
            if (played is not null && played != save)
                Init(played, true, false);
            return false;
        }
        // These are static calls, not made on the new controllers, and are reached only when the
        // new save is in play.
        ClickablesController.Reset();
        ClickCounter.ForgetLastClicks();
        return true;
    }

    private static void Clear()
    {
        // Setting null by reflection gives value types their default, so the counter becomes 0 and
        // the flags false. Every public property here therefore needs a setter.
        foreach (var property in typeof(Controllers).GetProperties())
            property.SetValue(null, null);
        // Private fields aren't among the properties found above and have to be reset by hand.
        _inInitOrder.Clear();
        _onInit = () => { };
    }

    /// <summary>
    /// The order matters. A constructor that asks Controllers for one made further down gets that
    /// of the previous build, or null the first time: GoldController would find the new
    /// adController but the old zoneController.
    /// </summary>
    private static void Create(UserDataModel save)
    {
        // Otherwise Init would also prepare the controllers of the previous build.
        _inInitOrder.Clear();
        comboer = Add(new Comboer());
        adController = Add(new AdController(save));
        clickCounter = Add(new ClickCounter());
        tracker = Add(new Tracker());
        goldController = Add(new GoldController(save));
        zoneController = Add(new ZoneController());
        audioController = Add(new AudioController(save));
        itemsController = Add(new ItemsController(save.items));
        // Has to reach the old controller while the property still holds it; on the first build
        // there is none.
        guildController?.RemoveAllCallbacks();
        guildController = Add(new GuildController(save));
        statsController = Add(new StatsController(save.stats));
        rubiesController = Add(new RubiesController(save));
        skillsController = Add(new SkillsController(save));
        heroesController = Add(new HeroesController(save.heroCollection));
        levelUpController = Add(new LevelUpController());
        monsterController = Add(new MonsterController());
        ancientsController = Add(new AncientsController(save.ancients));
        settingsController = Add(new SettingsController(save));
        userDataController = Add(new UserDataController(save));
        upgradesController = Add(new UpgradesController(save.upgrades));
        ascensionController = Add(new AscensionController(save));
        autoClickController = Add(new AutoClickController(save));
        heroSoulsController = Add(new HeroSoulsController(save));
        mercenaryController = Add(new MercenaryController(save.mercenaries));
        outsidersController = Add(new OutsidersController(save.outsiders));
        timelapseController = Add(new TimelapseController());
        clickablesController = Add(new ClickablesController());
        minigameLootController = Add(new MinigameLootController(save));
        shopPurchaseController = Add(new ShopPurchaseController());
        achievementsController = Add(new AchievementsController(save));
        ancientSoulsController = Add(new AncientSoulsController(save));
        christmasGiftController = Add(new ChristmasGiftController(save));
        sessionNotificationsController = Add(new SessionNotificationsController());
        fasterMonsterRespawnController = Add(new FasterMonsterRespawnController());
        offersController = Add(new OffersController(save.offers));
        attributes = Add(new Attributes());
        damageController = Add(new DamageController());
        clanRaidPoller = Add(new ClanRaidPoller());
        premiumItems = Add(new PremiumItems());
    }

    /// <summary>
    /// Lists the controller and hands it back in its own type. One assigned without this would
    /// never have its Init called.
    /// </summary>
    private static T Add<T>(T controller) where T : BaseController
    {
        _inInitOrder.Add(controller);
        return controller;
    }
}
