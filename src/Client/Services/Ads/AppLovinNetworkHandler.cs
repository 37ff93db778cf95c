/*
 * Connects the video service with the rest of the game. The constructor registers the handler and
 * starts the service; OnInitialized then starts both loaders and tells the controllers what the
 * service found out. From there OnUpdate drives the loaders' retry countdowns, and OnReported
 * passes on what videos earn.
 */
using Client.Ui;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;

namespace Client.Services;

/// <summary>Rewarded videos: brings their service up and keeps one loaded for each place that shows them.</summary>
public sealed class AppLovinNetworkHandler : IAdNetworkHandler
{
    static AppLovinNetworkHandler() => FreshProcess.OnReset(() => isSDKInitialized = false);

    public AppLovinNetworkHandler()
    {
        // The setter disposes the handler held before, which takes its own OnUpdate off the event
        // before this one is added.
        AdNetworkHandler.rewardVideoHandler = this;
        AdNetworkHandler.onUpdate += OnUpdate;
        AdEvents.ShowPrivacyForm += ShowPrivacyForm;
        // The id is handed over only once the privacy policy is accepted; otherwise the service
        // starts with null.
        Kits.Videos.Initialize(Controllers.userDataController.HasAcceptedPrivacyPolicy() ? AnalyticsHandler.GetAtomicId() : null, OnInitialized);
    }

    public static bool isSDKInitialized { get; private set; }

    /// <summary>
    /// Says that the service is up, not that a video is loaded.
    /// </summary>
    public bool IsReady() => isSDKInitialized;
    public AdHandler GetAdHandler(AdRewardType adRewardType, string source) => new AppLovinVideoAdHandler(adRewardType, source);
    public void Dispose() => AdNetworkHandler.onUpdate -= OnUpdate;

    private static void OnInitialized(bool hasVideos, bool needsConsent)
    {
        isSDKInitialized = true;
        Log.Write("[AppLovinHandler] initialized");
        Kits.Videos.Reported += OnReported;
        AppLovinRewardedVideoLoader.defaultVideoLoader.Init();
        AppLovinRewardedVideoLoader.offlineProgressVideoLoader.Init();
        Controllers.adController.SetVideoAdsAvailable(hasVideos);
        Controllers.userDataController.SetIfPrivacyConsentIsRequired(needsConsent);
    }

    private static void OnReported(VideoStep step, VideoInfo video)
    {
        // Only paid steps with an amount above zero go on, so a report of 0 raises none of the
        // events below.
        if (step != VideoStep.RevenuePaid || video.Revenue <= 0)
            return;
        AdEvents.AdRevenueEvent(video.Network, video.Revenue, []);
        GameEvents.AdRevenueEarned(video.Revenue);
        GameEvents.RevenueEarned(video.Revenue);
    }

    private static void ShowPrivacyForm() => Kits.Videos.ShowPrivacyForm(error =>
    {
        if (error != null)
            Log.WriteError(error);
    });

    /// <summary>
    /// May run before OnInitialized: a loader returns from Update until its Init was called.
    /// </summary>
    private static void OnUpdate()
    {
        AppLovinRewardedVideoLoader.defaultVideoLoader.Update();
        AppLovinRewardedVideoLoader.offlineProgressVideoLoader.Update();
    }
}
