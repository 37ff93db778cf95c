/*
 * Listens to game events and passes them on to the analytics service as named events with a few
 * properties. Init waits for the controllers, then OnControllersInitialized subscribes the
 * handlers; each handler shapes its data and calls SendEvent, which drops the event unless the
 * service is enabled and the player has accepted the privacy policy. Stop undoes the
 * subscriptions, after which Init may be called again. The one piece of state is _initialized,
 * which keeps Init from registering twice.
 */
using Client.Ui;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;
using TallowmereSdk;

namespace Client.Services;

/// <summary>Tells the maker what players do, by names and numbers. Nothing is told without the player's consent.</summary>
public static partial class AnalyticsHandler
{
    /// <summary>
    /// True from Init until Stop or a process reset. It says that Init has run, not that the
    /// controllers are ready or that events may be sent.
    /// </summary>
    private static bool _initialized;

    static AnalyticsHandler() => FreshProcess.OnReset(() => _initialized = false);

    /// <summary>
    /// IsInitialized is tested first, so the configuration is not read before the SDK is up. A
    /// missing Analytics section fails the pattern and counts as disabled.
    /// </summary>
    private static bool HasService => Tallowmere.IsInitialized && Tallowmere.Config.Analytics is { Enabled: true };
    /// <summary>
    /// Asked anew for every event, so a consent given or withdrawn counts from the next event on,
    /// without a new Init.
    /// </summary>
    private static bool MaySend => HasService && Controllers.userDataController.HasAcceptedPrivacyPolicy();

    /// <summary>To be called once the game has started.</summary>
    public static void Init()
    {
        if (_initialized)
            return;
        _initialized = true;
        Controllers.AddInitListener(OnControllersInitialized, true);
    }

    /// <summary>The number of this installation; empty where the game plays on its own.</summary>
    public static string GetAtomicId() => Tallowmere.IsInitialized ? Tallowmere.GetAtomicId() : "";

    public static void CopyUserAtomicIdToClipboard() => EngineFuncs.CopyToClipboard(GetAtomicId());

    /// <summary>
    /// A bool as second argument lands here and means immediately; it is not taken for properties.
    /// </summary>
    public static void SendEvent(string eventName, bool immediately = false) => SendEvent(eventName, null, immediately);

    /// <param name="properties">A map, or an object whose properties are meant.</param>
    /// <param name="immediately">Whether to send the event now instead of together with the next ones.</param>
    public static void SendEvent(string eventName, object? properties, bool immediately = false)
    {
        // An event that may not be sent is dropped, not kept until consent comes.
        if (!MaySend)
            return;
        // The parameter is a plain object, so the map has to be recognized at run time. Without
        // this test a dictionary would go to the overload for objects, whose own properties are
        // meant, instead of having its entries sent.
        if (properties is IReadOnlyDictionary<string, object?> map)
            Tallowmere.Analytics.SendEvent(eventName, map);
        else if (properties != null)
            Tallowmere.Analytics.SendEvent(eventName, properties);
        else
            Tallowmere.Analytics.SendEvent(eventName);
        // The flush is not awaited: the caller goes on at once and does not see whether it
        // succeeds.
        if (immediately)
            _ = Tallowmere.Analytics.FlushAsync();
    }

    /// <summary>
    /// Also works between Init and the start of the controllers: the init listener is removed, and
    /// taking off a handler that was not attached does nothing.
    /// </summary>
    public static void Stop()
    {
        if (!_initialized)
            return;
        _initialized = false;
        Controllers.RemoveInitListener(OnControllersInitialized);
        if (HasService)
            LeaveDelivery(Tallowmere.Analytics);
        // This list mirrors the one in OnControllersInitialized. A subscription left out here
        // would survive Stop, and its event would be sent twice after the next Init.
        GameEvents.IAPCanceled -= OnIAPCanceled;
        GameEvents.PurchasedItemWithRubies -= OnPurchasedItemWithRubies;
        UserDataEvents.RubiesAdded -= OnEarnedRubies;
        GameEvents.RubyIAPOpened -= OnRubyIAPOpened;
        GameEvents.OfferSKUViewed -= OnOfferViewed;
        GameEvents.PlayerAscended -= OnPlayerAscended;
        GameEvents.PlayerTranscended -= OnPlayerTranscendend;
        ZoneEvents.ZoneChunkFirstTime -= OnZoneFirstTime;
        CodeRedeemEvents.CodeSuccessfullyRedeemed -= OnCodeRedeemed;
        SkillEvents.SkillFirstTimeEverUsed -= OnSkillFirstTimeEverUsed;
        UIEvents.CommunityButtonClicked -= OnCommunityButtonClicked;
        GameEvents.GameImported -= OnGameImported;
        GameEvents.GameExported -= OnGameExported;
        GameEvents.OfferwallAdStarted -= OnAdStarted;
        GameEvents.OfferwallAdFinished -= OnAdFinished;
        GameEvents.OfferwallError -= OnAdFailed;
        GameEvents.VideoAdStarted -= OnAdStarted;
        GameEvents.VideoAdFinished -= OnAdFinished;
        GameEvents.VideoAdError -= OnAdFailed;
        GameEvents.RuntimeError -= OnRuntimeError;
        TallowmereSDKEvents.LogPurchase -= LogTallowmereSDKPurchase;
        GameEvents.LogSteamPurchase -= OnLogSteamPurchase;
    }

    private static void OnControllersInitialized()
    {
        // Removes itself first, so that the subscriptions below are made once for each Init.
        Controllers.RemoveInitListener(OnControllersInitialized);
        if (HasService)
            FollowDelivery(Tallowmere.Analytics);
        GameEvents.IAPCanceled += OnIAPCanceled;
        GameEvents.PurchasedItemWithRubies += OnPurchasedItemWithRubies;
        UserDataEvents.RubiesAdded += OnEarnedRubies;
        GameEvents.RubyIAPOpened += OnRubyIAPOpened;
        GameEvents.OfferSKUViewed += OnOfferViewed;
        GameEvents.PlayerAscended += OnPlayerAscended;
        GameEvents.PlayerTranscended += OnPlayerTranscendend;
        ZoneEvents.ZoneChunkFirstTime += OnZoneFirstTime;
        CodeRedeemEvents.CodeSuccessfullyRedeemed += OnCodeRedeemed;
        SkillEvents.SkillFirstTimeEverUsed += OnSkillFirstTimeEverUsed;
        UIEvents.CommunityButtonClicked += OnCommunityButtonClicked;
        GameEvents.GameImported += OnGameImported;
        GameEvents.GameExported += OnGameExported;
        // Offerwall and video ads share their handlers. These do not pass on the source, so the
        // events look alike for both.
        GameEvents.OfferwallAdStarted += OnAdStarted;
        GameEvents.OfferwallAdFinished += OnAdFinished;
        GameEvents.OfferwallError += OnAdFailed;
        GameEvents.VideoAdStarted += OnAdStarted;
        GameEvents.VideoAdFinished += OnAdFinished;
        GameEvents.VideoAdError += OnAdFailed;
        GameEvents.RuntimeError += OnRuntimeError;
        // Purchases from here already carry product type and gateway; those of Steam go through
        // OnLogSteamPurchase, which adds them.
        TallowmereSDKEvents.LogPurchase += LogTallowmereSDKPurchase;
        GameEvents.LogSteamPurchase += OnLogSteamPurchase;
    }

    /// <summary>
    /// In the anonymous objects of these handlers the member names are the property names of the
    /// event, so renaming one changes what the server receives.
    /// </summary>
    private static void OnPurchasedItemWithRubies(string itemId, BigNumber amount, double price) =>
        SendEvent("rubies_spent", new { name = itemId, amount = amount.ToInt(), price });

    /// <summary>
    /// The origin goes out as the name of its enum member; renaming a member changes the reported
    /// value.
    /// </summary>
    private static void OnEarnedRubies(double amount, RubiesOrigin origin) =>
        SendEvent("premium_currency_gained", new { amount = NumericFuncs.ToLong(amount), from = origin.ToString() });

    private static void OnRubyIAPOpened() => SendEvent("purchase_window_opened");
    /// <summary>
    /// The property takes its name, sku, from the member of the offer.
    /// </summary>
    private static void OnOfferViewed(OfferModel offer) => SendEvent("offer_viewed", new { offer.sku });
    /// <summary>
    /// Only the code is reported; the message is left out.
    /// </summary>
    private static void OnCodeRedeemed(string code, string message) => SendEvent("code_redeemed", new { code });
    private static void OnSkillFirstTimeEverUsed(SkillData skill) => SendEvent("skill_first_time_used", new { skill.id, skill = skill.name });
    private static void OnCommunityButtonClicked() => SendEvent("community_button_clicked");
    private static void OnGameImported() => SendEvent("game_imported");
    private static void OnGameExported() => SendEvent("game_exported");
    private static void OnZoneFirstTime(ZoneModel zone) => SendEvent("zone_first_time_reached", new { zone_level = zone.level });

    /// <param name="before">The save as it was until then.</param>
    private static void OnPlayerAscended(UserDataModel before) => SendEvent("player_ascended", new
    {
        highest_finished_zone = before.highestFinishedZone,
        total_hero_souls = before.heroSouls.ToLong(),
        current_ascension_number = before.numAscensionsThisTranscension + 1,
    });

    /// <summary>
    /// The save predates the transcension, so the current number is one higher: 0 in the save is
    /// reported as 1. The ascensions get no such addition, as they belong to the run that has just
    /// ended.
    /// </summary>
    private static void OnPlayerTranscendend(UserDataModel before) => SendEvent("player_transcended", new
    {
        total_ancient_souls = before.ancientSoulsTotal,
        world_ascensions = before.numAscensionsThisTranscension,
        highest_zone = before.highestFinishedZonePersist,
        highest_zone_ever = before.transcendentHighestFinishedZone,
        current_transcension_number = before.numberOfTranscensions + 1,
    });

    private static void OnAdStarted(string source, Dictionary<string, string> details)
    {
        // loadDuration wins over secondsSinceAdRequested. If both are missing, ad_loaded is not
        // sent and ad_started goes out alone.
        if ((details.GetValueOrDefault("loadDuration") ?? details.GetValueOrDefault("secondsSinceAdRequested")) is { } duration)
            SendEvent("ad_loaded", new { load_duration = duration });
        SendEvent("ad_started", AdInfo(details));
    }

    private static void OnAdFinished(string source, Dictionary<string, string> details) => SendEvent("ad_completed", AdInfo(details));
    private static void OnAdFailed(string source, string errorMessage) => SendEvent("ad_failed");

    /// <summary>
    /// Sends the message as it comes, and whether the Discord and Steam connections were up when
    /// the error happened.
    /// </summary>
    private static void OnRuntimeError(string message) => SendEvent("runtime_error", new
    {
        error_thrown = message,
        discord_enabled = DiscordHandler.initialized,
        steam_enabled = SteamController.initialized,
    });

    /// <summary>
    /// Translates the keys of the ad details into those of the event. A detail that is missing
    /// leaves its key out instead of giving null, so {adNetwork: "x"} becomes network "x" and
    /// tracking_disabled, nothing else.
    /// </summary>
    private static Dictionary<string, object?> AdInfo(Dictionary<string, string> details)
    {
        Dictionary<string, object?> info = [];
        Copy("ad_session_id", "ad_session_id");
        Copy("sdkName", "sdk");
        Copy("adNetwork", "network");
        Copy("revenue", "revenue");
        Copy("watchDuration", "completion_duration");
        // name is preferred; segmentName counts only where there is no name, even if that name is
        // empty.
        Copy(details.ContainsKey("name") ? "name" : "segmentName", "placement");
        // The approval turned round and written as text: a player who approved gives "False".
        info["tracking_disabled"] = (!Controllers.userDataController.HasAppTrackingApproval()).ToString();
        return info;

        void Copy(string key, string name)
        {
            if (details.TryGetValue(key, out string? value))
                info[name] = value;
        }
    }
}
