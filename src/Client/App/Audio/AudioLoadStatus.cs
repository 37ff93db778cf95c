namespace Client.App;

/// <summary>How far a sound has come, and who waits for it.</summary>
internal sealed class AudioLoadStatus(bool preload)
{
    public const int LOADING = 1;
    public const int LOADED = 2;
    public const int ERROR = 3;

    /// <summary>0 before the sound is asked for.</summary>
    public int status { get; set; }

    /// <summary>The sound is loaded with the game instead of when it is first needed.</summary>
    public bool preload { get; } = preload;

    /// <summary>The sound was asked for, perhaps before anything could be loaded.</summary>
    public bool requested { get; set; }

    public List<Action> callbacks { get; } = [];
}
