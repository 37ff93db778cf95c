namespace Client.App;

/// <summary>How far a sound has come, and who waits for it.</summary>
internal sealed class AudioLoadStatus(bool preload)
{
    public const int LOADING = 1;
    public const int LOADED = 2;
    public const int ERROR = 3;

    /// <summary>0 before it is asked for.</summary>
    public int status { get; set; }

    /// <summary>Loaded with the game instead of when it is first needed.</summary>
    public bool preload { get; } = preload;

    /// <summary>It was asked for, perhaps before anything could be loaded.</summary>
    public bool requested { get; set; }

    public List<Action> callbacks { get; } = [];
}
