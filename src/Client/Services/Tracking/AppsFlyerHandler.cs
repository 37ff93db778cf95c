/*
 * Runs the attribution kit for players who have agreed. TryInitAppsFlyer is tried from three
 * sides, the creation of the component, the controllers and the SDK, and goes through once both
 * controllers and SDK have reported. It subscribes to offers, ad revenue and consent, and from
 * then on InitSetup starts or stops the kit as consent changes. While authorized, OnUpdate empties
 * the event tracker into the kit. The conversion answer is kept for the offers, which wait for it.
 */
using System.Text.Json;
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;

namespace Client.Services;

/// <summary>
/// The attribution service: tells it of milestones and of what advertisements earn, and offers of where the player comes
/// from. It is only started for players who have agreed.
/// </summary>
public sealed class AppsFlyerHandler : Component, IOffersListener
{
    /// <summary>What the offers server learns of the answer.</summary>
    private static readonly string[] _conversionFields =
    [
        "media_source", "click_time", "is_first_launch", "af_status", "af_siteid", "adgroup_id", "adset", "adset_id", "agency",
        "campaign", "campaign_id", "http_referrer", "retargeting_conversion_type", "af_sub1", "af_sub2", "af_sub3", "af_sub4", "af_sub5",
    ];

    /// <summary>
    /// Shared by all calls that have no parameters, so nobody may write to it.
    /// </summary>
    private static readonly Dictionary<string, string> _emptyValues = [];
    private static AppsFlyerHandler? _instance;
    /// <summary>
    /// Static because the SDK may report before this component exists; OnCreated then finds the
    /// flag set.
    /// </summary>
    private static bool _tallowmereReady;

    private bool _initialized;
    private bool _controllersReady;
    /// <summary>
    /// The consent that the kit was last set up with. It can lag behind HasConsent, which reads the
    /// present answer.
    /// </summary>
    private bool _authorized;
    /// <summary>
    /// Set by an answer without data too, as it only ends the waiting of the offers.
    /// </summary>
    private bool _isConversionAnswered;
    private Dictionary<string, string> _conversionData = [];

    static AppsFlyerHandler() => FreshProcess.OnReset(() => (_instance, _tallowmereReady) = (null, false));

    private static bool HasConsent => Controllers.userDataController.HasAcceptedPrivacyPolicy();

    /// <summary>The maker's services are up, or it is settled that there are none.</summary>
    public static void OnTallowmereSdkInitialized()
    {
        _tallowmereReady = true;
        _instance?.TryInitAppsFlyer();
    }

    public bool IsAuthorized() => _authorized;

    /// <summary>Offers wait for the answer, but not for players who are never asked about.</summary>
    bool IOffersListener.IsReady() => !_authorized || _isConversionAnswered;

    protected override void OnCreated()
    {
        _instance = this;
        GameEvents.GameReset += OnReset;
        GameEvents.GameImported += OnReset;
        Controllers.AddInitListener(OnControllersInitialized, true);
        TryInitAppsFlyer();
    }

    protected override void OnUpdate()
    {
        var tracker = Game.Instance.eventTracker;
        // The pattern also catches a missing tracker. Until the player agrees, the entries stay in
        // the tracker and are not lost.
        if (!_authorized || !HasConsent || tracker is not { numEventsEntries: > 0 })
            return;
        var entries = tracker.GetEventEntries();
        tracker.ClearEventEntries();
        foreach (var entry in entries)
            Kits.Attribution.SendEvent(entry.eventName, entry.eventParameters ?? _emptyValues);
    }

    private void OnControllersInitialized()
    {
        Controllers.RemoveInitListener(OnControllersInitialized);
        _controllersReady = true;
        TryInitAppsFlyer();
    }

    private void TryInitAppsFlyer()
    {
        if (_initialized || !_controllersReady || !_tallowmereReady)
            return;
        // Set before subscribing, so that a later call cannot add the listeners a second time.
        _initialized = true;
        Controllers.offersController.AddListener(this);
        GameEvents.AddPlatformSpecificOfferData += OnAddOfferData;
        AdEvents.AdRevenueEvent += OnAdRevenueEvent;
        AdEvents.TapjoyOfferwallRewardsGranted += OnTapjoyOfferwallRewarded;
        UserDataEvents.PrivacyPolicyStatusChanged += InitSetup;
        // The event above tells of changes only; a consent given in an earlier session has to be
        // applied here.
        if (HasConsent)
            InitSetup(true);
    }

    private void InitSetup(bool authorized)
    {
        // Repeated news of the same answer is ignored, so the kit is not initialized twice in a
        // row.
        if (authorized == _authorized)
            return;
        _authorized = authorized;
        if (!authorized)
        {
            Kits.Attribution.Stop();
            return;
        }
        // The id is empty if the SDK did not come up; the kit is started all the same.
        Kits.Attribution.Initialize(AnalyticsHandler.GetAtomicId());
        ObservePurchases();
        Kits.Attribution.Start();
        Kits.Attribution.GetConversionData(OnConversionData);
        MAIDHandler.SendMAIDData(MAIDHandler.RetrieveMAID());
    }

    private static void ObservePurchases()
    {
        // A failure is caught here so that InitSetup still goes on to start the kit and ask for
        // the conversion data.
        try
        {
            Kits.Attribution.ObservePurchases();
        }
        catch (Exception failure)
        {
            Log.WriteError("Purchase connector failed to start; purchases will not be reported this session: " + failure.Message);
        }
    }

    private void OnReset()
    {
        // If the kit is not running there is nothing to stop, and a new consent arrives through
        // InitSetup. Setting _authorized below matters for that: left at true, it would make
        // InitSetup ignore the next agreement.
        if (!_authorized)
            return;
        Kits.Attribution.Stop();
        _authorized = HasConsent; // Another game has an answer of its own, and a new one has none yet.
        if (_authorized)
            Kits.Attribution.Start();
    }

    private void OnConversionData(string? json)
    {
        // Comes before the null check, or offers would wait forever after an empty answer.
        _isConversionAnswered = true;
        if (json == null)
            return;
        using var answer = JsonDocument.Parse(json);
        // Keeps the listed fields that are present, as text: {"campaign": "a", "other": 1} leaves
        // campaign alone. The values become strings here because the document is disposed at the
        // end of the method.
        _conversionData = _conversionFields
            .Where(field => answer.RootElement.TryGetProperty(field, out _))
            .ToDictionary(field => field, field => answer.RootElement.GetProperty(field).ToString());
    }

    private void OnAddOfferData(Dictionary<string, string> parameters)
    {
        // Consent is checked again, as the data stays in memory after it is withdrawn.
        if (_conversionData.Count > 0 && HasConsent)
            parameters["adConversionData"] = JsonSerializer.Serialize(_conversionData);
    }

    private void OnAdRevenueEvent(string network, double revenue, Dictionary<string, string> otherParams)
    {
        if (_authorized)
            Kits.Attribution.LogAdRevenue(network, revenue, otherParams);
    }

    private void OnTapjoyOfferwallRewarded(double revenue) => OnAdRevenueEvent("Tapjoy offerwall", revenue, _emptyValues);
}
