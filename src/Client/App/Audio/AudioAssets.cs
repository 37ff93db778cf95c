/*
 * Brings each sound from request to clip by way of its AudioLoadStatus. LoadAudio marks the
 * request, Load queues it once the download is complete, and LoadNext takes the queue one by one,
 * with Finish storing the clip and running the callbacks. Init must come first: until then the
 * arrays are empty and requests are dropped.
 */
using Engine.Audio;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;

namespace Client.App;

/// <summary>The sounds by their id. Each is loaded once and kept; those of monsters when the monster is, the others at the start.</summary>
public static class AudioAssets
{
    private static AudioLoadStatus?[] loadStatus = [];
    private static SoundClip?[] clips = [];
    /// <summary>
    /// The head is the sound being loaded; it stays in the queue until its load is done.
    /// </summary>
    private static readonly Queue<uint> _queue = [];

    static AudioAssets() => FreshProcess.OnReset(Clear);

    public static bool initialized { get; private set; }

    public static void Init()
    {
        if (initialized)
            return;
        initialized = true;
        // Ids serve as indices, so a highest id of 40 needs 41 places. Ids without a sound stay
        // null.
        uint count = StaticData.GetHighestID<SoundEffectData>() + 1;
        loadStatus = new AudioLoadStatus?[count];
        clips = new SoundClip?[count];
        foreach (var sound in StaticData.GetAllData<SoundEffectData>())
            loadStatus[sound.id] = new AudioLoadStatus(preload: sound.category != "monster");

        Controllers.AddInitListener(Preload, true);
        AddressablesDownloader.InvokeOnFinish(LoadRequested);
    }

    /// <summary>Null while the sound is not loaded.</summary>
    public static SoundClip? GetAudioClip(uint id) => id < clips.Length ? clips[id] : null;

    /// <param name="callback">Runs when the sound is there; never when it can't be loaded.</param>
    public static void LoadAudio(uint id, Action? callback)
    {
        // A sound that failed once is not tried again.
        if (id >= loadStatus.Length || loadStatus[id] is not { status: not AudioLoadStatus.ERROR } entry)
            return;
        if (entry.status == AudioLoadStatus.LOADED)
        {
            callback?.Invoke();
            return;
        }
        if (callback != null)
            entry.callbacks.Add(callback);
        // Already on its way: the callback was added above, and a second load would be
        // superfluous.
        if (entry.status != 0)
            return;
        // If the download is not complete yet, LoadRequested finds the sound by this mark later.
        entry.requested = true;
        if (AddressablesDownloader.downloadComplete)
            Load(id, entry);
    }

    public static void PreloadAudio(uint id) => LoadAudio(id, null);

    /// <summary>Null for a sound without a file.</summary>
    public static string? GetAudioURL(uint audioId) =>
        StaticData.GetData<SoundEffectData>(audioId) is { } sound && StaticData.GetData<AssetData>(sound.assetId) is { } asset
            ? $"Assets/Audio/{asset.fileName}.mp3"
            : null;

    private static void Preload()
    {
        Controllers.RemoveInitListener(Preload);
        for (uint id = 0; id < loadStatus.Length; id++)
            if (loadStatus[id] is { preload: true })
                PreloadAudio(id);
    }

    private static void LoadRequested()
    {
        for (uint id = 0; id < loadStatus.Length; id++)
            if (loadStatus[id] is { status: 0, requested: true } entry)
                Load(id, entry);
    }

    private static void Load(uint id, AudioLoadStatus entry)
    {
        if (!AssetURLs.IsValidURL(GetAudioURL(id)))
        {
            Fail(entry);
            return;
        }
        // Set before queueing, so that further requests only add their callbacks.
        entry.status = AudioLoadStatus.LOADING;
        _queue.Enqueue(id);
        // A count of 1 means that the queue was empty and nothing is loading. Otherwise the load
        // under way goes on to this sound when it is done.
        if (_queue.Count == 1)
            LoadNext();
    }

    /// <summary>Loads one sound after the other, so that the processors are left to the first monsters.</summary>
    private static void LoadNext()
    {
        if (!_queue.TryPeek(out uint id))
            return;
        GameAssets.Catalogue.Load<SoundClip>(GetAudioURL(id)!).WhenDone(load =>
        {
            // The sound leaves the queue only after its callbacks have run. If one of them asks
            // for another sound, the count is then 2 and Load starts no second chain; LoadNext
            // below takes it up.
            Finish(id, load.Result);
            _queue.Dequeue();
            LoadNext();
        });
    }

    private static void Finish(uint id, SoundClip? clip)
    {
        var entry = loadStatus[id]!;
        if (clip == null)
        {
            Fail(entry);
            return;
        }
        // Status and clip are set before the callbacks, which look the clip up again. A callback
        // that asks for the same sound is answered at once, without changing the list in mid-loop.
        entry.status = AudioLoadStatus.LOADED;
        clips[id] = clip;
        foreach (var callback in entry.callbacks)
            callback();
        entry.callbacks.Clear();
    }

    /// <summary>
    /// Callbacks are dropped without being run.
    /// </summary>
    private static void Fail(AudioLoadStatus entry)
    {
        entry.status = AudioLoadStatus.ERROR;
        entry.callbacks.Clear();
    }

    /// <summary>
    /// With initialized false, Init can build everything again.
    /// </summary>
    private static void Clear()
    {
        initialized = false;
        loadStatus = [];
        clips = [];
        _queue.Clear();
    }
}
