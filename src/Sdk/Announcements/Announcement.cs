/*
 * Holds one news item and a stopwatch for it. Start takes a timestamp, ReadTime grows while the
 * item is shown, and MarkAsDismissed freezes it and notes whether the button was clicked. Starting
 * a running item or dismissing one that isn't running throws.
 */
using System.Text.Json.Serialization;

namespace TallowmereSdk;

/// <summary>News for the player. It knows for how long it was looked at.</summary>
public record Announcement
{
    /// <summary>
    /// Doubles as the running flag: set by Start, null before it and after dismissal.
    /// </summary>
    private TimeProvider? _clock;
    private long _startedAt;
    private long? _finalReadTime;

    public string Id { get; set; } = "";
    public string Locale { get; set; } = "en";
    public string? Title { get; set; }
    public string? Body { get; set; }
    public string? Button { get; set; }

    /// <summary>Where the button leads.</summary>
    public string? Link { get; set; }

    public ImageData? Image { get; set; }

    /// <summary>
    /// An image with only an alternative text and no address still counts as empty.
    /// </summary>
    [JsonIgnore] public bool IsEmpty => string.IsNullOrEmpty(Title) && string.IsNullOrEmpty(Body) && string.IsNullOrEmpty(Image?.Url);
    [JsonIgnore] public bool IsRunning => _clock != null;
    [JsonIgnore] public bool Clicked { get; private set; }

    /// <summary>In milliseconds.</summary>
    [JsonIgnore] public long ReadTime => _finalReadTime ?? Elapsed;

    private long Elapsed => _clock == null ? 0 : (long)_clock.GetElapsedTime(_startedAt).TotalMilliseconds;

    public void Start()
    {
        if (IsRunning)
            throw new InvalidOperationException("Announcement has already been started.");
        _clock = Tallowmere.Clock;
        _startedAt = _clock.GetTimestamp();
    }

    public void MarkAsDismissed(bool clicked)
    {
        if (!IsRunning)
            throw new InvalidOperationException("Announcement has not been started.");
        Clicked = clicked;
        // Read before the clock is dropped, because Elapsed is 0 without one. An item dismissed
        // 2.5 seconds after Start keeps 2500.
        _finalReadTime = Elapsed;
        _clock = null;
    }

    public void MarkAsClicked() => MarkAsDismissed(true);
}
