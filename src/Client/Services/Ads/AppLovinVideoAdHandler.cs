/*
 * Carries one AdHandler attempt through the video service. OnRequestAd asks the shared loader for
 * a video, whose callback sets the flag behind IsAdReadyToShow, and OnShowAd has the loader show
 * it. Everything after that arrives through OnReported, which logs start and finish, grants the
 * reward and marks the end. It listens only between OnInit and OnDispose.
 */
using System.Globalization;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Services;

/// <summary>One attempt to watch a video for a reward.</summary>
public sealed class AppLovinVideoAdHandler(AdRewardType adRewardType, string source) : AdHandler(adRewardType, source)
{
    /// <summary>
    /// Offline gold has its own loader, so its video is loaded and retried apart from that of all
    /// other rewards.
    /// </summary>
    private readonly AppLovinRewardedVideoLoader _loader = adRewardType == AdRewardType.DoubleOfflineGold
        ? AppLovinRewardedVideoLoader.offlineProgressVideoLoader
        : AppLovinRewardedVideoLoader.defaultVideoLoader;

    private bool _isAdReady;

    public override void LogError(string errorMessage)
    {
        Print(errorMessage);
        base.LogError(errorMessage);
    }

    protected override string GetSdkName() => "applovin";
    protected override void OnInit() => Kits.Videos.Reported += OnReported;
    /// <summary>
    /// The event would otherwise keep this handler alive and let it react to videos of later
    /// attempts.
    /// </summary>
    protected override void OnDispose() => Kits.Videos.Reported -= OnReported;
    /// <summary>
    /// Nothing to stop here: the loader goes on loading, and the video is left for the next
    /// attempt.
    /// </summary>
    protected override void OnCancel() { }
    protected override void OnError() { }
    protected override bool IsAdReadyToShow() => _isAdReady;
    protected override void OnShowAd() => _loader.ShowAd();

    protected override void OnRequestAd()
    {
        Print("Requesting ad...");
        // With a video already loaded the callback runs within this call, so the flag is true on
        // return. After a failed load the loader forgets the callback, and this attempt hears of
        // it only through LoadFailed below.
        _loader.RequestVideo(() => _isAdReady = true);
    }

    private void OnReported(VideoStep step, VideoInfo video)
    {
        if (video.AdUnit != _loader.AdUnitId)
            return;
        switch (step)
        {
            case VideoStep.LoadFailed:
                LogError("Failed to load ad");
                break;
            case VideoStep.DisplayFailed:
                LogError("Failed to display ad");
                break;
            case VideoStep.Displayed:
                Tell("AdShown", video);
                LogAdStarted(GetDetails(video));
                break;
            case VideoStep.Clicked:
                Tell("AdClicked", video);
                break;
            // The reward depends on this step alone. A video that is hidden without it is logged
            // and marked as finished but grants nothing here.
            case VideoStep.RewardReceived:
                Tell("AdReceived", video);
                GrantReward();
                break;
            case VideoStep.Hidden:
                Tell("AdDismissed", video);
                LogAdFinished(GetDetails(video));
                MarkAdFinished();
                break;
        }
    }

    private Dictionary<string, string> GetDetails(VideoInfo video)
    {
        long now = ServerTimeKeeper.instance.timestamp;
        Dictionary<string, string> details = new()
        {
            ["ad_session_id"] = video.AdUnit,
            ["secondsSinceAdRequested"] = ToSeconds(now - adRequestTime),
            ["adNetwork"] = video.Network,
            ["segmentName"] = video.Placement,
        };
        // Load and watch times are added only once the advertisement counts as shown; until then
        // the keys are missing.
        if (wasAdShown)
        {
            details["loadDuration"] = ToSeconds(adLoadDuration);
            details["watchDuration"] = ToSeconds(now - adShowTime);
        }
        details["revenue"] = video.Revenue.ToString(CultureInfo.InvariantCulture);
        if (Platform.IsIOS())
            details["attEnabled"] = Controllers.userDataController.HasAppTrackingApproval().ToString();
        return details;
    }

    /// <summary>
    /// The invariant culture keeps the decimal point in every language: 2500 milliseconds become
    /// 2.50.
    /// </summary>
    private static string ToSeconds(long milliseconds) => (milliseconds / 1000f).ToString("0.00", CultureInfo.InvariantCulture);

    private static void Tell(string what, VideoInfo video) => Print($"[{what}] Provider: {video.Network}, Placement: {video.Placement}");
    private static void Print(string message) => Log.Write("[AppLovinVideoAdHandler] :: " + message);
}
