/*
 * Loads videos for one ad unit and tells those who wait when one is there. Requests go through
 * RequestVideo, which answers at once or queues the callback and starts a load. The service
 * replies through OnReported, which moves the state on: loaded, failed with a retry planned, or
 * gone from the screen and due for the next load. Update has to be called regularly, or a planned
 * retry never starts.
 */
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Services;

/// <summary>Keeps one video loaded. After a failure it tries again, each time a little later.</summary>
public sealed class AppLovinRewardedVideoLoader(string adUnitId)
{
    private const int MostDoublings = 6;

    private readonly List<Action> _onVideoLoaded = [];
    private int _retryAttempts;
    /// <summary>
    /// Seconds left until the retry; zero or less means that none is planned.
    /// </summary>
    private double _retryDelay;

    static AppLovinRewardedVideoLoader() => FreshProcess.OnReset(MakeLoaders);

    public static AppLovinRewardedVideoLoader defaultVideoLoader { get; private set; } = new("default");
    public static AppLovinRewardedVideoLoader offlineProgressVideoLoader { get; private set; } = new("offlineProgress");

    public string AdUnitId => adUnitId;
    public bool initialized { get; private set; }

    /// <summary>From the question for a video until it has left the screen.</summary>
    public bool adLoading { get; private set; }
    public bool adReady { get; private set; }

    public void Init()
    {
        // Set first, because LoadNextRewardVideo does nothing without it. Init is meant to be
        // called once per loader, as each call subscribes to the reports again.
        initialized = true;
        Print("Initializing ad");
        Kits.Videos.Reported += OnReported;
        // Requests made before Init wait in the list, so they start a load even when preloading is
        // off.
        if (Controllers.settingsController.CanPreloadAds() || _onVideoLoaded.Count > 0)
            LoadNextRewardVideo();
    }

    public void Update()
    {
        if (!initialized || _retryDelay <= 0)
            return;
        _retryDelay -= Stage.Current.Time.UnscaledDelta;
        if (_retryDelay <= 0)
            LoadNextRewardVideo();
    }

    public void LoadNextRewardVideo()
    {
        if (!initialized)
            return;
        // Stays true while a loaded video waits to be shown, so there is one at a time. A retry
        // countdown that runs out after a request has already started a load also ends here.
        if (adLoading)
        {
            Print("Already loading ad video...");
            return;
        }
        adLoading = true;
        Print("Loading ad video");
        Kits.Videos.Load(adUnitId);
    }

    /// <param name="callback">Called at once when there is one already.</param>
    public void RequestVideo(Action callback)
    {
        if (adReady)
        {
            callback();
            return;
        }
        _onVideoLoaded.Add(callback);
        LoadNextRewardVideo();
    }

    public void ShowAd() => Kits.Videos.Show(adUnitId);

    private void OnReported(VideoStep step, VideoInfo video)
    {
        // Both loaders hear the reports of all ad units.
        if (video.AdUnit != adUnitId)
            return;
        switch (step)
        {
            case VideoStep.Loaded:
                adReady = true;
                // Copied and emptied before the calls, so each callback runs for one load only and
                // can't disturb the loop by changing the list.
                Action[] waiting = [.. _onVideoLoaded];
                _onVideoLoaded.Clear();
                foreach (var callback in waiting)
                    callback();
                break;
            case VideoStep.LoadFailed:
                Print("Ad load failed, scheduling retry");
                // Comes before the new delay is set, since Reset puts it to zero. It also drops
                // the waiting callbacks: a later retry doesn't call them, and they have to ask
                // again.
                Reset();
                _retryAttempts++;
                // The first failure waits 2 seconds, the second 4 and the sixth 64, where it
                // stays. The count goes back to zero only after a video was hidden or failed to
                // display.
                _retryDelay = Math.Pow(2, Math.Min(MostDoublings, _retryAttempts));
                break;
            case VideoStep.Hidden or VideoStep.DisplayFailed:
                Reset();
                _retryAttempts = 0;
                // Needs the Reset above, or adLoading would turn the load away.
                LoadNextRewardVideo();
                break;
        }
    }

    private void Reset()
    {
        adLoading = adReady = false;
        _retryDelay = 0;
        _onVideoLoaded.Clear();
    }

    private void Print(string message) => Log.Write($"[AppLovinRewardedVideoLoader] ::  {adUnitId} -> {message}");

    private static void MakeLoaders() => (defaultVideoLoader, offlineProgressVideoLoader) = (new("default"), new("offlineProgress"));
}
