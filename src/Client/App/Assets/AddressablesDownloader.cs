/*
 * Opens the asset catalogue, locates the addresses under four labels, hands them to AssetURLs and,
 * on mobile displays, fetches them before it reports the end. Init starts this once, and the steps
 * follow each other in callbacks. They lead to Complete, which releases the waiting callbacks, or
 * set a failure, which Retry needs to begin again. The state is static, and _attempt numbers the
 * runs so that opening and fetching can ignore answers meant for an older one.
 */
using Engine.Assets;
using Logic.Core;
using Logic.Machine;

namespace Client.App;

/// <summary>
/// Finds out which assets there are; on phones it fetches all of them, too. When that fails, <see cref="failure"/> says
/// why, and <see cref="Retry"/> tries again.
/// </summary>
public static class AddressablesDownloader
{
    private static readonly string[] _labels =
        [AssetGroupLabels.AUDIO, AssetGroupLabels.BACKGROUND, AssetGroupLabels.MONSTER, AssetGroupLabels.TILES];

    private static Action? onFinish;
    private static int totalAssets;
    private static int numAssetsDownloaded;
    private static int _attempt;

    static AddressablesDownloader() => FreshProcess.OnReset(Clear);

    public static bool initialized { get; private set; }
    public static bool errorInitializing { get; private set; }
    public static bool errorDownloading { get; private set; }

    /// <summary>Assets can be loaded now.</summary>
    public static bool downloadComplete { get; private set; }

    public static bool downloadAssetsFromRemoteServer { get; private set; }

    /// <summary>Null while all goes well.</summary>
    public static string? failure { get; private set; }

    public static void Init()
    {
        if (initialized)
            return;
        // This stays true after a failure, so another Init does nothing then; only Retry starts
        // again.
        initialized = true;
        downloadAssetsFromRemoteServer = Platform.IsMobileDisplay();
        Start();
    }

    public static void Retry()
    {
        if (failure == null)
            return;
        failure = null;
        errorInitializing = errorDownloading = false;
        totalAssets = numAssetsDownloaded = 0;
        Start();
    }

    /// <summary>Calls back once, at once when everything is there.</summary>
    public static void InvokeOnFinish(Action callback)
    {
        onFinish += callback;
        FinishIfComplete();
    }

    /// <summary>0 to 1.</summary>
    public static float GetProgress()
    {
        if (downloadComplete)
            return 1;
        // Before the addresses are located the total is 0, and dividing by it would give no
        // number.
        return totalAssets <= 0 ? 0 : (float)numAssetsDownloaded / totalAssets;
    }

    private static void Start()
    {
        // The callback keeps this number; once Retry or Clear has raised the field, the two differ
        // and the answer is dropped.
        int attempt = ++_attempt;
        var catalogue = GameAssets.Catalogue;
        catalogue.Initialise().WhenDone(opened =>
        {
            if (attempt != _attempt)
                return;
            if (opened.Failure != null)
                FailToInitialise(opened.Failure.Message);
            else
                catalogue.Locate(_labels).WhenDone(OnLocated);
        });
    }

    private static void OnLocated(AssetHandle<IReadOnlyList<string>> located)
    {
        if (located.Result is not { Count: > 0 } urls)
        {
            FailToInitialise(located.Failure?.Message ?? "There are no pictures and sounds.");
            return;
        }
        // This must come before Complete, whose callbacks may load assets at once: loaders refuse
        // addresses that AssetURLs doesn't know.
        AssetURLs.Init(urls);
        if (downloadAssetsFromRemoteServer)
            Download(urls);
        else
            Complete();
    }

    private static void Download(IReadOnlyList<string> urls)
    {
        int attempt = _attempt;
        // The total is set before the first fetch, because OnFetched compares its count with it
        // even if an answer comes at once.
        totalAssets = urls.Count;
        foreach (string url in urls)
        {
            GameAssets.Catalogue.Fetch(url).WhenDone(fetched =>
            {
                // After the first failure the other answers of the run are ignored, so failure
                // keeps the first reason and the count stands still until Retry.
                if (attempt == _attempt && !errorDownloading)
                    OnFetched(url, fetched.Failure);
            });
        }
    }

    private static void OnFetched(string url, Exception? problem)
    {
        if (problem != null)
        {
            errorDownloading = true;
            failure = problem.Message;
            Log.WriteError("!!! Error loading " + url);
            return;
        }
        if (++numAssetsDownloaded == totalAssets)
            Complete();
    }

    private static void Complete()
    {
        downloadComplete = true;
        FinishIfComplete();
    }

    private static void FinishIfComplete()
    {
        if (!downloadComplete)
            return;
        // The list is emptied before the call, so a callback runs only once for each time it was
        // added, even if it calls InvokeOnFinish itself.
        var callbacks = onFinish;
        onFinish = null;
        callbacks?.Invoke();
    }

    private static void FailToInitialise(string reason)
    {
        errorInitializing = true;
        failure = reason;
        Log.WriteError("The assets can't be found: " + reason);
    }

    private static void Clear()
    {
        _attempt++; // Answers to earlier attempts are ignored from now on.
        onFinish = null;
        failure = null;
        initialized = errorInitializing = errorDownloading = downloadComplete = downloadAssetsFromRemoteServer = false;
        totalAssets = numAssetsDownloaded = 0;
    }
}
