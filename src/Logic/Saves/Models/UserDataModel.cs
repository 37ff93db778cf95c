/*
 * The root of the save: plain fields for progress, settings and counters, and submodels for the
 * larger parts. The constructor runs Validate after the field initialisers, which dates a new save
 * and seeds its generators; it reaches into mercenaries and items, so these must not be null.
 * VersionChecker.Run later works on the same fields and raises latestBuildLoaded last. Beside
 * Saved, the marks Ascend, Transcend and Reset sort fields by which of these events they outlive:
 * gold has none of them, ancients has the first, rubies the first two, language all three.
 */
using Logic.Core;

namespace Logic.Saves;

/// <summary>
/// The whole saved state of one player. The order of the fields is the order of the keys in the save.
/// Points in time are milliseconds of the server clock, unless a comment says otherwise.
/// </summary>
/// <remarks>
/// Names never change: they are the keys of every save in the world. A number that an old save lacks
/// reads as 0 whatever its initialiser says, so a new number needs a migration.
/// Some members are only carried along for builds that still read them.
/// </remarks>
public sealed partial class UserDataModel : Model
{
    /// <summary>The root was built from the cloud copy.</summary>
    [Ascend, Transcend] public bool isCloudData { get; internal set; }

    [Saved] public bool isBanned;
    [Saved] public bool skillDouble;
    [Saved] public bool lastPrimalLevelResult;
    /// <summary>
    /// Marked Ascend but not Transcend, like the rest of what belongs to one transcension.
    /// </summary>
    [Saved, Ascend] public bool transcendent;
    [Saved, Ascend] public bool hasSeenZone100Tip;
    [Saved, Ascend] public bool isTestUser;
    [Saved, Ascend] public bool isCheater;
    [Saved, Ascend, Transcend] public bool cbr;
    [Saved, Ascend, Transcend] public bool isReadyToUpdatePlayer;
    /// <summary>
    /// The player's preferences carry Reset as well, so sound and display choices outlive even a
    /// full reset. A new preference needs all four marks to behave like its neighbours.
    /// </summary>
    [Saved, Ascend, Transcend, Reset] public bool clickSFXEnabled = true;
    [Saved, Ascend, Transcend, Reset] public bool uiSFXEnabled = true;
    [Saved, Ascend, Transcend, Reset] public bool monsterSFXEnabled = true;
    [Saved, Ascend, Transcend, Reset] public bool clickableSFXEnabled = true;
    [Saved, Ascend, Transcend, Reset] public bool soundsEnabled = true;
    [Saved, Ascend, Transcend, Reset] public bool musicEnabled = true;
    [Saved, Ascend, Transcend, Reset] public bool goldFloatersDisabled;
    [Saved, Ascend, Transcend, Reset] public bool transparentAutoclickerMode;
    [Saved, Ascend, Transcend, Reset] public bool damageFloatersDisabled;
    [Saved, Ascend, Transcend, Reset] public bool animatedAutoclickers = true;
    [Saved, Ascend, Transcend, Reset] public bool animatedLevelUps = true;
    [Saved, Ascend, Transcend, Reset] public bool animatedMonsters = true;
    [Saved, Ascend, Transcend, Reset] public bool critShakeEnabled = true;
    [Saved, Ascend, Transcend] public bool controllerRumbleEnabled = true;
    [Saved, Ascend, Transcend] public bool tinyMonsters;
    [Saved, Ascend, Transcend, Reset] public bool hideRelicPopups;
    [Saved, Ascend, Transcend, Reset] public bool buyExactQuantity;
    [Saved, Ascend, Transcend, Reset] public bool shouldShowHeroDps;
    [Saved, Ascend, Transcend] public bool didClickOnAncientsTab;
    [Saved, Ascend, Transcend] public bool didClickOnMercenaryTab;
    [Saved, Ascend, Transcend] public bool didClickOnTranscendenceTab;
    [Saved, Ascend, Transcend, Reset] public bool numberDisplayMode;
    [Saved, Ascend, Transcend] public bool loginValidated;
    [Saved, Ascend, Transcend] public bool paidForRubyMultiplier;
    [Saved, Ascend, Transcend, Reset] public bool debug;
    [Saved, Ascend, Transcend] public bool syncedGameServices;
    [Saved, Ascend, Transcend] public bool hasJoinedGuild;
    [Saved, Ascend, Transcend] public bool respondedToSurvey;
    [Saved, Ascend, Transcend] public bool respondedToEmailSequelPrompt;
    [Saved, Ascend, Transcend] public bool shouldAutoSetHeroDpsDisplay = true;
    [Saved, Ascend, Transcend] public bool hasSeenNewShopItems;
    [Saved, Ascend, Transcend] public bool isRazerChromaEnabled;
    [Saved, Ascend, Transcend] public bool clanPlayerNeedsUpdating;
    [Saved, Ascend, Transcend] public bool hasSeenVM2PreorderPrompt;
    [Saved, Ascend, Transcend] public bool hasSeenSecondEmailPrompt;
    [Saved, Ascend, Transcend, Reset] public bool showEnteringZoneText = true;
    [Saved, Ascend, Transcend] public bool showZoneCompleteText = true;
    [Saved, Ascend, Transcend] public bool shouldShowHZERoster;
    [Saved, Ascend, Transcend] public bool hasViewedRivenholdSite;
    [Saved, Ascend, Transcend] public bool hasViewedGrubhollowSite;
    [Saved, Ascend, Transcend] public bool stageQuality = true;
    [Saved, Ascend, Transcend] public bool appendTimestampToFiles = true;
    [Saved, Ascend, Transcend, Reset] public bool levelToNth;
    [Saved, Ascend, Transcend, Reset] public bool showNotifications;
    [Saved, Ascend, Transcend] public bool suppressPrimalSoulNotifications;
    [Saved, Ascend, Transcend] public bool didClickOnShopTab;
    /// <summary>
    /// VersionChecker.Run sets this to true near its end on every run, whatever it was before.
    /// </summary>
    [Saved, Ascend, Transcend] public bool checkedForFlashSave;
    /// <summary>
    /// The saved value doesn't last: Validate overwrites it with Platform.IsMobileDisplay() each
    /// time it runs.
    /// </summary>
    [Saved, Ascend, Transcend] public bool sortAncientsByName;
    [Saved, Ascend, Transcend] public bool communityLinkClicked;
    [Saved, Ascend, Transcend] public bool hasGildedHeroAtLeastOnce;
    [Saved, Ascend, Transcend] public bool hasMovedHeroGildsAtLeastOnce;
    [Saved, Ascend, Transcend] public bool hasToggledOffGoldNotifications;
    [Saved, Ascend, Transcend] public bool hasToggledOffBossFailureNotifications;
    [Saved, Ascend, Transcend] public bool hasToggledOffMercenaryNotifications;
    [Saved, Ascend, Transcend] public bool joinedClan;
    [Saved, Ascend, Transcend] public bool showClanTabRewardNotification = true;
    [Saved, Ascend, Transcend, Reset] public bool disableSleepWhileActive = true;
    [Saved, Ascend, Transcend] public bool usingFasterMonsterRespawn;
    [Saved, Ascend, Transcend] public bool isSteamPendingStatsOrAchievs;
    [Saved, Ascend, Transcend] public bool returnedAfterSevenDays;
    [Saved, Ascend, Transcend] public bool combinedBeginner;
    [Saved, Ascend, Transcend] public bool combinedIntermediate;
    [Saved, Ascend, Transcend] public bool combinedAdvanced;
    [Saved, Ascend, Transcend] public bool combinedTwoDayPlayer;

    /// <summary>
    /// Factors start at 1 and added shares at 0, so that a new save changes nothing in a product or
    /// a sum. A factor that a save lacks reads as 0 and would wipe out the whole product, which is
    /// why a new one needs a migration.
    /// </summary>
    [Saved] public float clickMultiplier = 1;
    [Saved] public float allDpsMultiplier = 1;
    [Saved] public float goldMultiplier = 1;
    [Saved] public float clickDpsPercent;
    [Saved] public float abaddonMultiplier = 1;
    [Saved] public float baseCriticalClickChance;
    /// <summary>
    /// The factor of a critical click, so it starts at 10 rather than at the neutral 1.
    /// </summary>
    [Saved] public float criticalMultiplier = 10;
    [Saved] public float worldGoldBonus;
    /// <summary>
    /// From here to skillClickMultiplier, the fields named for skills hold the strength of an
    /// effect; the moment it ends stands apart, in the field of the same name with End.
    /// </summary>
    [Saved] public float skillDpsMultiplier = 1;
    [Saved] public float skillCriticalClickChance;
    [Saved] public float skillGoldBonus;
    [Saved] public float skillWildGold;
    [Saved] public float skillClickMultiplier = 1;

    /// <summary>
    /// Without Ascend, this belongs to the current ascension. highestFinishedZonePersist below has
    /// the mark and keeps its value through ascensions until a transcension.
    /// </summary>
    [Saved] public int highestFinishedZone;
    /// <summary>
    /// Zones count from 1, so a new save stands in the first one.
    /// </summary>
    [Saved] public int currentZoneHeight = 1;
    [Saved] public int lastPrimalLevelChecked;
    [Saved, Ascend] public int highestFinishedZonePersist;
    [Saved, Ascend, Transcend] public int rarestMercenaryEver = 1;
    /// <summary>
    /// These two carry both marks and so outlive the per-run zone records above: one for the time
    /// before transcending, one for the time after.
    /// </summary>
    [Saved, Ascend, Transcend] public int pretranscendentHighestFinishedZone;
    [Saved, Ascend, Transcend] public int transcendentHighestFinishedZone;
    [Saved, Ascend, Transcend] public int numberOfTranscensions;
    [Saved, Ascend, Transcend] public int privacyPolicyStatus;
    [Saved, Ascend, Transcend] public int totalInAppPurchases;
    [Saved, Ascend, Transcend] public int totalClickstormsUsed;
    [Saved, Ascend, Transcend] public int fasterMonsterRespawns;
    [Saved, Ascend, Transcend] public int earliestVersion;
    [Saved, Ascend, Transcend] public int rubyConversion;
    [Saved, Ascend, Transcend] public int autoBackupCloudSaveId;
    [Saved, Ascend, Transcend] public int autoBackupAccountId;
    [Saved, Ascend, Transcend] public string? autoBackupAlias;
    /// <summary>
    /// The migrations don't look at this number; they go by latestBuildLoaded.
    /// </summary>
    [Saved] public uint version;
    [Saved] public uint currentActivityOrderNumber;
    [Saved] public uint revision;
    [Saved] public uint numPageLoads;
    [Saved] public uint totalCreditsPurchased;
    [Saved] public uint skillClickstormAutoclickers;
    [Saved] public uint lastSkillUsed;
    [Saved] public uint secondToLastSkillUsed;
    [Saved] public uint darkRitualClicks;
    [Saved, Ascend] public uint epicHeroReceivedUpTo;
    /// <summary>
    /// Decides which numbered migrations run: VersionChecker calls each one whose number is greater
    /// than this. A save at 107 gets 115, 112, 111, 110 and 108, but not 107 itself, and a save at
    /// 0 gets them all. Run raises it to the current build at the end and never lowers it, so a
    /// save from a later build keeps its higher number and IsFromNewerBuild stays true.
    /// </summary>
    [Saved, Ascend, Transcend] public uint latestBuildLoaded;
    [Saved, Ascend, Transcend] public uint totalMoneySpent;
    [Saved, Ascend, Transcend] public uint tutorialArrow;
    [Saved, Ascend, Transcend] public uint highestHistoricAncients;
    [Saved, Ascend, Transcend] public uint lifetimeDarkRitualClicks;
    [Saved, Ascend, Transcend] public uint totalRelicsReceived;
    [Saved, Ascend, Transcend] public uint numRaidsToday;
    [Saved, Ascend, Transcend] public uint totalMercenariesBuried;
    [Saved, Ascend, Transcend] public uint totalMercenariesRevived;
    [Saved, Ascend, Transcend] public uint goldQuestsCompleted;
    [Saved, Ascend, Transcend] public uint relicQuestsCompleted;
    [Saved, Ascend, Transcend] public uint rubyQuestsCompleted;
    [Saved, Ascend, Transcend] public uint skillQuestsCompleted;
    [Saved, Ascend, Transcend] public uint heroSoulQuestsCompleted;
    [Saved, Ascend, Transcend] public uint total5MinuteQuests;
    [Saved, Ascend, Transcend] public uint rushwickBuried;
    [Saved, Ascend, Transcend] public uint highestMercenaryLevelEver;
    [Saved, Ascend, Transcend] public uint mercenaryCount;
    /// <summary>
    /// Must name a skin the player owns; 1 is the one that autoclickerSkins contains from the
    /// start.
    /// </summary>
    [Saved, Ascend, Transcend] public uint currentAutoclickerSkin = 1;
    [Saved, Ascend, Transcend] public uint unopenedYulbrightPresents;
    [Saved, Ascend, Transcend] public uint openedYulbrightPresents;
    [Saved, Ascend, Transcend] public uint candyCanes;
    [Saved, Ascend, Transcend] public uint forgeCoals;
    [Saved, Ascend, Transcend] public uint candyCanesEarned;
    [Saved, Ascend, Transcend] public uint spikedNog;
    [Saved, Ascend, Transcend] public uint labelMakers;
    [Saved, Ascend, Transcend] public uint spikedNogStacks;
    [Saved, Ascend, Transcend] public uint spikedNogUsed;
    [Saved, Ascend, Transcend] public uint newClanRaidClassId;
    /// <summary>
    /// The class level counts from 1, while newClanRaidClassId starts at 0.
    /// </summary>
    [Saved, Ascend, Transcend] public uint newClanRaidClassLevel = 1;
    [Saved, Ascend, Transcend] public uint lastPromoSeen;

    [Saved] public long accountId;
    [Saved] public long lastPageLoadTime;
    [Saved] public long lastLoadTime;
    /// <summary>
    /// Ends of skill effects as points in time, not as lengths. The starting 0 lies in the past, so
    /// no effect runs in a new save.
    /// </summary>
    [Saved] public long skillClickstormEnd;
    [Saved] public long skillFreeClicksEnd;
    [Saved] public long skillDpsMultiplierEnd;
    [Saved] public long skillCriticalClickChanceEnd;
    [Saved] public long skillGoldBonusEnd;
    [Saved] public long skillWildGoldEnd;
    [Saved] public long skillClickMultiplierEnd;
    [Saved] public long totalHeroLevels;
    [Saved] public long skillFreeClicks;
    [Saved] public long rubyClickablesThisAscension;
    /// <summary>
    /// Doubles as the test for a usable save: IsWhole asks for more than 0. A new save has 1, while
    /// a text without this key reads as 0 and counts as a scrap. Never let a valid save reach 0
    /// here.
    /// </summary>
    [Saved] public long baseClickDamage = 1;
    [Saved] public long timelapses;
    [Saved, Ascend] public long relicsReceivedThisTranscension;
    /// <summary>
    /// From here on, the marks change within the block of long values: the ones above belong to a
    /// single ascension, those below mostly outlive a transcension too.
    /// </summary>
    [Saved, Ascend, Transcend] public long lastPurchaseTime;
    [Saved, Ascend, Transcend] public long epicHeroSeed;
    /// <summary>
    /// Validate sets this to the present when it is 0, separately from creationTimestamp, so the
    /// two can differ in an imported save that has only one of them.
    /// </summary>
    [Saved, Ascend, Transcend] public long startTimestamp;
    [Saved, Ascend, Transcend] public long transcensionTimestamp;
    [Saved, Ascend, Transcend] public long lastAdBonusTimestamp;
    [Saved, Ascend, Transcend] public long prevLoginTimestamp;
    /// <summary>
    /// 0 means not dated yet; Validate then puts in the present before it seeds anything. Most
    /// generators take their seed from this value, so it has to be set first. Changing it later
    /// doesn't move a generator that is already seeded.
    /// </summary>
    [Saved, Ascend, Transcend] public long creationTimestamp;
    [Saved, Ascend, Transcend] public long lastGuildRankUpdatedTime;
    [Saved, Ascend, Transcend] public long lastRaidTimestamp;
    [Saved, Ascend, Transcend] public long purchasedTitanFightExpTime;
    [Saved, Ascend, Transcend] public long spikedNogEndTime;
    [Saved, Ascend, Transcend] public long lastRaidAttemptTimestamp;
    [Saved, Ascend, Transcend] public long lastPromoTimestamp;
    [Saved, Ascend, Transcend] public long unixTimestamp;
    [Saved, Ascend, Transcend] public long adRetargetTime;
    [Saved, Ascend, Transcend] public long sessionCount;
    [Saved, Ascend, Transcend] public long numTimesOfferwallOpened;
    [Saved, Ascend, Transcend] public long numAdsWatched;
    [Saved, Ascend, Transcend] public long numTimesAutoclickerPlaced;
    [Saved, Ascend, Transcend] public long numTimesProgressModeToggled;
    [Saved, Ascend, Transcend] public long lastUniqueDayPlayed;
    [Saved, Ascend, Transcend] public long numUniqueDaysPlayed;
    /// <summary>
    /// Carries Reset, unlike the counters around it, so it outlives a full reset together with the
    /// preferences.
    /// </summary>
    [Saved, Ascend, Transcend, Reset] public long iapAutoZararids;
    [Saved, Ascend, Transcend] public long lastMiniGameStartTime;
    [Saved, Ascend, Transcend] public long totalUpgrades;
    [Saved, Ascend, Transcend] public long yulbrightRubiesEarned;
    [Saved, Ascend, Transcend] public long autoclickers;
    [Saved, Ascend, Transcend] public long dlcAutoclickers;
    /// <summary>
    /// A bool among the numbers. Leave it in place, since the order of the fields is the order of
    /// the keys in the save.
    /// </summary>
    [Saved, Ascend, Transcend] public bool runSteamDlcFix;

    /// <summary>
    /// Counts held as double stay exact for whole numbers up to 2^53, about 9 * 10^15; beyond that,
    /// adding 1 may change nothing.
    /// </summary>
    [Saved, Ascend] public double extraGildsAwarded;
    [Saved, Ascend] public double numAscensionsThisTranscension;
    [Saved, Ascend, Transcend] public double numWorldResets;
    [Saved, Ascend, Transcend] public double freeRespecs;
    [Saved, Ascend, Transcend, Reset] public double activityCount;
    [Saved, Ascend, Transcend] public double rubies;
    [Saved, Ascend, Transcend] public double historicRubies;
    [Saved, Ascend, Transcend] public double pendingRaidRubies;
    /// <summary>
    /// A new save starts at -1, which no real count can be, but a save without the key reads 0.
    /// Code that tells "not set" from "none" must allow for both. VersionChecker runs
    /// CheckPurchasedGilds over every save, whatever its build.
    /// </summary>
    [Saved, Ascend, Transcend] public double purchasedGilds = -1;
    [Saved, Ascend, Transcend] public double immortalSouls;
    [Saved, Ascend, Transcend] public double pendingImmortalSouls;
    [Saved, Ascend, Transcend] public double treasureChestsKilled;
    [Saved, Ascend, Transcend] public double totalBossKills;
    [Saved, Ascend, Transcend] public double totalKills;
    [Saved, Ascend, Transcend] public double totalPrimalsKilled;
    [Saved, Ascend, Transcend] public double totalCrits;
    [Saved, Ascend, Transcend] public double totalClicks;
    [Saved, Ascend, Transcend] public double ancientSouls;
    [Saved, Ascend, Transcend] public double ancientSoulsTotal;
    [Saved, Ascend, Transcend] public double mostClicksPerSecond;
    [Saved, Ascend, Transcend] public double mostCritsPerSecond;
    /// <summary>
    /// Multiply by 1000 before comparing this or the next field with the other timestamps: 1000
    /// here equals 1000000 there.
    /// </summary>
    [Saved, Ascend, Transcend] public double lastRaidRewardCheckTimestamp; // In seconds.
    [Saved, Ascend, Transcend] public double lastBonusRewardCheckTimestamp; // In seconds.
    [Saved, Ascend, Transcend, Reset] public double totalPlayTime;

    /// <summary>
    /// Texts stay null until something is stored, so readers must expect null as well as an empty
    /// text.
    /// </summary>
    [Saved, Ascend, Transcend] public string? uniqueId;
    [Saved, Ascend, Transcend] public string? passwordHash;
    [Saved, Ascend, Transcend] public string? tessikId;
    [Saved, Ascend, Transcend] public string? readPatchNumber;
    [Saved, Ascend, Transcend] public string? email;
    [Saved, Ascend, Transcend] public string? adCampaign;
    [Saved, Ascend, Transcend] public string? adRetargetId;
    [Saved, Ascend, Transcend] public string? ticketsUsed;
    [Saved, Ascend, Transcend, Reset] public string? language;
    [Saved, Ascend, Transcend] public string? saveOrigin;
    [Saved, Ascend, Transcend] public string? subscribedEmail;
    [Saved, Ascend, Transcend] public string? platform;
    [Saved, Ascend, Transcend] public string? storeUserId;
    [Saved, Ascend, Transcend] public string? lastPromoClickableClaimedYmd;

    /// <summary>
    /// Gold is tracked over three spans, told apart by their marks: gold and totalGoldThisGame for
    /// the ascension, highestGold for the transcension, totalGold for the whole life of the save.
    /// An income has to reach each of them that applies.
    /// </summary>
    [Saved] public BigNumber gold;
    [Saved] public BigNumber totalGoldThisGame;
    [Saved] public BigNumber heroSouls;
    [Saved] public BigNumber primalSouls;
    [Saved] public BigNumber goldSacrificedInWorldResets;
    [Saved] public BigNumber dpsSacrificedInWorldResets;
    /// <summary>
    /// Marked Ascend only: these records and sums start again with a transcension.
    /// </summary>
    [Saved, Ascend] public BigNumber highestGold;
    [Saved, Ascend] public BigNumber maxDps;
    [Saved, Ascend] public BigNumber heroSoulsSacrificed;
    [Saved, Ascend] public BigNumber soulsSpent;
    [Saved, Ascend] public BigNumber totalHeroSoulsFromAscensions;
    [Saved, Ascend, Transcend] public BigNumber totalGold;
    [Saved, Ascend, Transcend] public BigNumber totalHeroSouls;
    [Saved, Ascend, Transcend] public BigNumber titanDamage;

    [Saved] public Dictionary<uint, uint> outsiderEntrySizes = [];
    [Saved] public Dictionary<uint, long> skillCooldowns = [];
    /// <summary>
    /// An absent key and a key with false are two ways to say no. Read with a lookup that copes
    /// with missing keys; the same goes for the other dictionaries of bool.
    /// </summary>
    [Saved] public Dictionary<uint, bool> upgrades = [];
    [Saved] public Dictionary<uint, PrivateAdminMessageModel> privateAdminMessages = [];
    [Saved, Ascend] public Dictionary<uint, uint> heroEntrySizes = [];
    [Saved, Ascend] public Dictionary<uint, uint> ancientEntrySizes = [];
    /// <summary>
    /// Lasts for one transcension, whereas achievements below outlives it, so an entry can be
    /// present there and missing here.
    /// </summary>
    [Saved, Ascend] public Dictionary<uint, bool> collectedAchievements = [];
    /// <summary>
    /// The key carries the information and makes a repeated purchase recognisable, so entries must
    /// outlive ascensions and transcensions.
    /// </summary>
    [Saved, Ascend, Transcend] public Dictionary<string, bool> purchaseHashes = [];
    [Saved, Ascend, Transcend] public Dictionary<uint, bool> achievements = [];

    /// <summary>
    /// Stands among the dictionaries because the key order of the save follows the field order;
    /// don't group it with the other flags.
    /// </summary>
    [Saved, Ascend, Transcend] public bool hasLoggedIntoTallowmereAccount;

    [Saved, Ascend, Transcend] public Dictionary<uint, uint> titanTypesDefeated = [];
    /// <summary>
    /// Skin 1 is owned from the start and matches the initial currentAutoclickerSkin. Keep the two
    /// initial values in step.
    /// </summary>
    [Saved, Ascend, Transcend, Reset] public Dictionary<uint, bool> autoclickerSkins = new() { [1] = true };
    [Saved, Ascend, Transcend] public Dictionary<uint, uint> heroOrangeFishRewarded = [];
    [Saved, Ascend, Transcend] public Dictionary<string, uint> purchaseRecord = [];
    [Saved, Ascend, Transcend] public Dictionary<uint, uint> devGifts = [];
    [Saved, Ascend, Transcend] public Dictionary<string, bool> collectedRaidRewardDates = [];
    [Saved, Ascend, Transcend] public Dictionary<uint, bool> appliedDLC = [];
    [Saved, Ascend, Transcend] public Dictionary<string, string> settings = [];
    [Saved, Ascend, Transcend] public Dictionary<uint, bool> usedSkills = [];
    /// <summary>
    /// Null until set, unlike the dictionaries around it, so check before reading or adding;
    /// steamPendingAchievements is the same.
    /// </summary>
    [Saved, Ascend, Transcend] public Dictionary<string, int>? steamPendingStats;
    [Saved, Ascend, Transcend, Reset] public Dictionary<string, ControllerBindingModel> controllerBindings = [];

    [Saved, Ascend, Transcend] public List<string> couponsUsed = [];
    [Saved, Ascend, Transcend] public List<string>? steamPendingAchievements;

    [Saved] public AccountModel account = new();
    /// <summary>
    /// Its constructor fills in a locked record for each hero in the static data, so a fresh
    /// collection is complete but has no progress. Without Ascend, that is the state in which a new
    /// ascension begins.
    /// </summary>
    [Saved] public HeroesModel heroCollection = new();
    /// <summary>
    /// Validate seeds the three generators in here. The relics carry over an ascension but not a
    /// transcension, as the ancients do.
    /// </summary>
    [Saved, Ascend] public ItemsModel items = new();
    [Saved, Ascend] public AncientsModel ancients = new();
    [Saved, Ascend, Transcend] public PersistentVarsModel persistentVars = new();
    [Saved, Ascend, Transcend] public StatsModel stats = new();
    [Saved, Ascend, Transcend] public SalesModel personalSales = new();
    /// <summary>
    /// When another save replaces this one, OffersModel.KeepPurchasesOf brings over the purchases
    /// that are still undecided; call it on the new save's offers with the old ones as argument.
    /// </summary>
    [Saved, Ascend, Transcend] public OffersModel offers = new();
    [Saved, Ascend, Transcend] public OutsidersModel outsiders = new();
    /// <summary>
    /// Outlives both events. Two of its generators take their seed from epicRoller, so the order of
    /// seeding in Validate matters.
    /// </summary>
    [Saved, Ascend, Transcend] public MercenariesModel mercenaries = new();
    [Saved, Ascend, Transcend] public NewImmortalResults newImmortalResults = new();
    [Saved, Ascend, Transcend] public PurchaseHistoryModel purchaseHistory = new();

    /// <summary>
    /// Validate seeds this, the next two and the three relic generators from the same
    /// creationTimestamp, each only if it has no seed yet.
    /// </summary>
    [Saved] public Random activityRoller = new();
    [Saved] public Random primalNumberGenerator = new();
    /// <summary>
    /// Its seed plus 111111 starts both mercRoller and mercNameRoller, so Validate must seed this
    /// one before them; otherwise the mercenaries to come would not follow from it.
    /// </summary>
    [Saved] public Random epicRoller = new();
    /// <summary>
    /// Has the mobile marks in place of the plain ones, so check the platform when following it
    /// through an ascension. Its seed is creationTimestamp + 333333, which sets it apart from the
    /// generators that start from the bare timestamp.
    /// </summary>
    [Saved, MobileAscend, MobileTranscend] public Random yulbrightRoller = new();
}
